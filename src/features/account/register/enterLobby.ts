import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { openShell } from '@/core/navigation/openShell';

/** By then the new lobby is there to hear it. */
const LOBBY_LISTENS = 500;

/** Where a new member goes from the register page; `isUpgrade` has the lobby tell a former guest of it. */
export async function enterLobby(isUpgrade = false): Promise<void> {
  // The lobby looks for them as soon as it shows: new members get news of their own. The next sweep takes them away.
  await CacheTool.set('fromRegisterLogin', true, 1);
  await CacheTool.set('fromLogin', true, 1);
  openShell({ shouldLogin: false });
  if (isUpgrade) setTimeout(() => appEvents.emit('upgradeSuccess'), LOBBY_LISTENS);
}
