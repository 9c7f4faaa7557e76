import type { Sandbox } from '../sandbox/startSandbox.ts';

/** No advertisement at the start, and nothing that pops up over the lobby: a test could press nothing in peace. */
export function keepQuiet({ state }: Sandbox): void {
  state.settings.greetings = false;
  state.switches.signSwitch = { open: 0 };
}
