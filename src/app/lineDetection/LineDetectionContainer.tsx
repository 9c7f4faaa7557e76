import { type ComponentType, useState } from 'react';
import { type Bound, wispContext } from '@/containers/wispContext';
import type { CallOptions } from '@/core/http/types';
import { useHistory } from '@/core/navigation/useHistory';
import { getHomePageDataNew } from '@/store/actions/homeActions';
import { checkActivity } from '@/store/actions/siteSwitches';

const NOTHING = {};
const actions = { checkActivity, getHomePageDataNew };

function useStore(live: Bound<typeof actions>) {
  const history = useHistory();
  const [store] = useState(() => ({
    history,
    /** Loads the site's switches and its home data; "partly" when only the latter is missing. */
    async getFetchFn(options: CallOptions): Promise<boolean | 'partly'> {
      // Together: a line that says nothing is found out in the time of one call.
      const [isLoaded, switches] = await Promise.all([
        live.getHomePageDataNew(options),
        live.checkActivity(options),
      ]);
      const hasSwitches = switches.kind !== 'noAnswer';
      // Nobody waits for them any longer, but without them parts of the site are missing.
      if (isLoaded && !hasSwitches) void live.checkActivity({ isBackground: true });
      return isLoaded || (hasSwitches && 'partly');
    },
  }));
  return store;
}

export interface LineDetectionProps {
  store: ReturnType<typeof useStore>;
}

/**
 * Binds the start-up screen, which runs before anything of the site is known. Not by `createContainer`: with it come
 * all calls to the server, and the first picture would wait for them.
 */
export const LineDetectionContainer = (Screen: ComponentType<LineDetectionProps>) => {
  function Connected(live: Bound<typeof actions>) {
    return <Screen store={useStore(live)} />;
  }
  return wispContext(() => NOTHING, actions)(Connected);
};
