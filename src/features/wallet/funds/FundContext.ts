import type { ScreenProps } from '@/containers/createContainer';
import { createController } from '@/containers/createController';
import type { FundContainer } from '../walletContainers';
import type { FundHelper, FundProgress } from './FundHelper';

export type FundProps = ScreenProps<typeof FundContainer>;

type FundPage = FundProps['store'] & FundProgress & { helper: FundHelper };

const [Context, usePage] = createController<FundPage>();

/** What the parts of a fund page share. It doesn't reach into a dialog. */
export const FundContext = Context;

export function useFundController(): FundPage {
  const page = usePage();
  if (!page) throw new Error('only the fund pages provide this');
  return page;
}
