import type { LiveStream } from './types';

/** Live rooms need the phone's shell. */
export const liveStream: LiveStream | undefined = undefined;
