import type { ScreenProps } from '@/containers/createContainer';
import { createController } from '@/containers/createController';
import type { HomePageContainer } from '@/containers/HomePageContainer';
import type { HomePageHelper } from './HomePageHelper';

export type HomePageStore = ScreenProps<typeof HomePageContainer>['store'];

/** What the lobby shares with its parts. Dialogs drawn above the navigation are out of its reach. */
export const [HomePageContext, useHomePageController] = createController<
  HomePageStore & { helper: typeof HomePageHelper }
>();
