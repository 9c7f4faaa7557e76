import { createContainer, type ScreenProps } from '@/containers/createContainer';
import type { CallOptions } from '@/core/http/types';
import { getHomePageDataNew } from '@/store/actions/homeActions';
import { checkActivity } from '@/store/actions/siteSwitches';

export type LineDetectionProps = ScreenProps<typeof LineDetectionContainer>;

/** Binds the start-up screen, which runs before anything of the site is known. */
export const LineDetectionContainer = createContainer({
  rebuild: 'never',
  actions: { checkActivity, getHomePageDataNew },
  services: (_, live) => ({
    /** Loads the site's switches and its home data; false when the line can't deliver the latter. */
    async getFetchFn(options: CallOptions): Promise<boolean> {
      // Together: a line that says nothing is found out in the time of one call.
      const [isLoaded] = await Promise.all([
        live().getHomePageDataNew(options),
        live().checkActivity(options),
      ]);
      return isLoaded;
    },
  }),
});
