import { Component } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { CrashPanel, keptText } from '@/containers/CrashPanel';
import { CacheTool } from '@/core/cache/CacheTool';
import { fetchCode } from '@/core/fetchCode';
import { lazyView } from '@/core/lazyView';
import { overlayHost } from '@/core/overlay/overlayHost';
import { session } from '@/core/session';
import { hideSplash } from '@/platform/splash';
import { type AppStore, createReduxStore } from '@/store/createReduxStore';
import { I18nProvider } from './I18nProvider';
import { FirstPicture } from './lineDetection/StartPicture';

/** What the app does runs once its first picture stands: a task of its own leaves the time to draw that. */
const Screens = lazyView(
  async () => {
    await new Promise((drawn) => setTimeout(drawn, 0));
    return require('./Screens') as typeof import('./Screens');
  },
  <FirstPicture />,
);

interface Props {
  /** Told of every store this component builds. */
  onStore: (store: AppStore) => void;
}

interface State {
  store: AppStore | undefined;
  error: string | undefined;
}

/** The app's whole tree on one store; after a crash it is built again from nothing, store included. */
export class AppRoot extends Component<Props, State> {
  override state: State = { store: undefined, error: undefined };

  static getDerivedStateFromError(failure: unknown): State {
    return { store: undefined, error: keptText(failure) };
  }

  override componentDidMount() {
    this.resetStore();
  }

  override componentDidCatch() {
    // The first picture may have failed, which would have ended the splash screen.
    hideSplash();
  }

  resetStore = () => {
    const store = createReduxStore();
    this.props.onStore(store);
    this.setState({ store, error: undefined });
  };

  restart = async () => {
    overlayHost.clear();
    session.end();
    // A game that the crash has cut off still has the member's money, and nobody gets past a lock by a crash: without the
    // code that knows the locks, all that is kept stays.
    const { credentials } =
      (await fetchCode(() => import('@/core/credentials')).catch(() => undefined)) ?? {};
    if (credentials) await CacheTool.clearAll(['inGame', ...(await credentials.lockEntries())]);
    this.resetStore();
  };

  override render() {
    const { store, error } = this.state;
    if (error !== undefined) {
      return (
        <CrashPanel message={error} buttons={[{ title: '重启应用', onPress: () => void this.restart() }]} />
      );
    }
    if (!store) return null;
    return (
      <SafeAreaProvider>
        <Provider store={store}>
          <I18nProvider>
            <Screens />
          </I18nProvider>
        </Provider>
      </SafeAreaProvider>
    );
  }
}
