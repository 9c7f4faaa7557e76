/*
 * Joins the app's slices with two further parts, `$token` and `$path`, into one reducer.
 * `combineReducers` passes every action to each part, which is how a single `USER_TYPES.CLEAR`
 * reaches all the slices that handle it.
 */
import { combineReducers } from 'redux';
import type { Fields } from '@/core/http/types';
import { CURRENT_PATH_TYPES, TOKEN_TYPES } from './actionTypes';
import { createReducer } from './createReducer';
import { aiSport } from './slices/aiSport';
import { baseData } from './slices/baseData';
import { captchaReducer } from './slices/captchaReducer';
import { config } from './slices/config';
import { depositReducer } from './slices/depositReducer';
import { drawer } from './slices/drawer';
import { electron } from './slices/electron';
import { forgetPassword } from './slices/forgetPassword';
import { liveStream } from './slices/liveStream';
import { message } from './slices/message';
import { promotion } from './slices/promotion';
import { tab } from './slices/tab';
import { user } from './slices/user';

/** The app's slices by name. */
export const Reducer = {
  forgetPassword,
  user,
  tab,
  liveStream,
  depositReducer,
  message,
  promotion,
  captchaReducer,
  electron,
  config,
  drawer,
  baseData,
  aiSport,
};

/**
 * Both `$` parts add to what they hold: `{ a: 1 }` followed by `{ b: 2 }` leaves both keys. The
 * slices are spread last, so one named `$token` or `$path` would replace the part above.
 */
export const rootReducer = combineReducers({
  $token: createReducer<Fields>(
    {},
    { [TOKEN_TYPES.CURRENT_TOKEN]: (state, { token }: { token: Fields }) => ({ ...state, ...token }) },
  ),
  $path: createReducer<Fields>(
    {},
    { [CURRENT_PATH_TYPES]: (state, { data }: { data: Fields }) => ({ ...state, ...data }) },
  ),
  ...Reducer,
});
