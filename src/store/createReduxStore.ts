import { configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { rootReducer } from './rootReducer';
import { stateLogger } from './stateLogger';

export type RootState = ReturnType<typeof rootReducer>;

/** The app's one store. A restart builds another, which knows nothing of the first. */
export function createReduxStore(initState?: Partial<RootState>) {
  return configureStore({
    reducer: rootReducer,
    preloadedState: initState,
    // The checks walk the whole state at every action, and this state holds whatever the server sends.
    middleware: (defaults) => {
      const middleware = defaults({ serializableCheck: false, immutableCheck: false });
      return __DEV__ && process.env.NODE_ENV !== 'test' ? middleware.concat(stateLogger) : middleware;
    },
  });
}

export type AppStore = ReturnType<typeof createReduxStore>;
export type AppDispatch = AppStore['dispatch'];
/** What a deferred action creator makes: dispatched, it runs at once and gives its own result. */
export type Deferred<Result> = ThunkAction<Result, RootState, undefined, UnknownAction>;
