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
    /** Loads the site's switches and its home data; "partly" when only the latter is missing. */
    async getFetchFn(options: CallOptions): Promise<boolean | 'partly'> {
      // Together: a line that says nothing is found out in the time of one call.
      const [isLoaded, switches] = await Promise.all([
        live().getHomePageDataNew(options),
        live().checkActivity(options),
      ]);
      const hasSwitches = switches.kind !== 'noAnswer';
      // Nobody waits for them any longer, but without them parts of the site are missing.
      if (isLoaded && !hasSwitches) void live().checkActivity({ isBackground: true });
      return isLoaded || (hasSwitches && 'partly');
    },
  }),
});
