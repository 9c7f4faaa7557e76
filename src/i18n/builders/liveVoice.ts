/** The live-streaming app greets its members in a hostess's voice, where the language has one. */
export const liveVoice =
  (plain: string, hostess = plain) =>
  (appName?: string): string =>
    appName === 'live_stream' ? hostess : plain;
