import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type ComponentType, useState } from 'react';
import type { RootRoutes } from '@/core/navigation/routes';
import { getHomePageDataNew } from '@/store/actions/homeActions';
import { checkActivity } from '@/store/actions/siteSwitches';
import { wispContext } from './wispContext';

export interface LineDetectionProps {
  store: {
    history: NativeStackNavigationProp<RootRoutes, 'lineDetection'>;
    /** Loads the site's switches, then its home data; false when the line can't deliver them. */
    getFetchFn(): Promise<boolean>;
  };
}

interface BinderProps {
  Screen: ComponentType<LineDetectionProps>;
  navigation: unknown;
  checkActivity: () => Promise<unknown>;
  getHomePageDataNew: () => Promise<boolean>;
}

function Binder({
  Screen,
  navigation,
  checkActivity: loadSwitches,
  getHomePageDataNew: loadHome,
}: BinderProps) {
  const [store] = useState<LineDetectionProps['store']>(() => ({
    history: navigation as LineDetectionProps['store']['history'],
    async getFetchFn() {
      await loadSwitches();
      return loadHome();
    },
  }));
  return <Screen store={store} />;
}

const Bound = wispContext(() => ({}), { checkActivity, getHomePageDataNew })<{ Screen: BinderProps['Screen'] }>(Binder);

/** Binds the start-up screen, which runs before anything of the site is known. */
export function LineDetectionContainer(Screen: ComponentType<LineDetectionProps>) {
  return () => <Bound Screen={Screen} />;
}
