import { ELECTRON_TYPES } from '../actionTypes';
import type { ElectronState, GameSet } from '../slices/electron';

export const update_electron = (fields: Partial<ElectronState>) => ({
  type: ELECTRON_TYPES.UPDATE,
  payload: fields,
});

/** Chooses the provider and games that the lobby opens on. */
export const electronUpdate = (gameSet: GameSet) => update_electron({ currentGameSet: gameSet });
