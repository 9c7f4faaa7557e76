import { applyMiddleware, legacy_createStore as createStore, type Reducer, type UnknownAction } from 'redux';
import { type ThunkAction, type ThunkDispatch, thunk } from 'redux-thunk';
import { rootReducer } from './rootReducer';
import { stateLogger } from './stateLogger';

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

/** The app's one store. A restart builds another, which knows nothing of the first. */
export function createReduxStore(initState?: Partial<RootState>) {
  const isLogged = __DEV__ && process.env.NODE_ENV !== 'test';
  // The toolkit around this library would bring three times its size, of which nothing is used here.
  return createStore(
    rootReducer as Reducer<RootState, UnknownAction, Partial<RootState>>,
    initState,
    applyMiddleware<AppDispatch>(thunk, ...(isLogged ? [stateLogger] : [])),
  );
}

export type AppStore = ReturnType<typeof createReduxStore>;
/** What a deferred action creator makes: dispatched, it runs at once and gives its own result. */
export type Deferred<Result> = ThunkAction<Result, RootState, undefined, UnknownAction>;
