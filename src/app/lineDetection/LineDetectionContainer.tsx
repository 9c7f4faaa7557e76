import { createContainer, type ScreenProps } from '@/containers/createContainer';
import { getHomePageDataNew } from '@/store/actions/homeActions';
import { checkActivity } from '@/store/actions/siteSwitches';

export type LineDetectionProps = ScreenProps<typeof LineDetectionContainer>;

/** Binds the start-up screen, which runs before anything of the site is known. */
export const LineDetectionContainer = createContainer({
  rebuild: 'never',
  actions: { checkActivity, getHomePageDataNew },
  services: (_, live) => ({
    /** Loads the site's switches, then its home data; false when the line can't deliver them. */
    async getFetchFn(): Promise<boolean> {
      await live().checkActivity();
      return live().getHomePageDataNew();
    },
  }),
});
