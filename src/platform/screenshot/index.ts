import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface ViewShot extends TurboModule {
  captureScreen(options: {
    format: 'jpg';
    quality: number;
    result: 'base64';
    /** Android fails without it. */
    snapshotContentContainer: boolean;
  }): Promise<string>;
}

/** What the screen shows now, as a JPEG in Base64. Rejects where the phone's shell can't take pictures of it. */
export async function captureScreen(): Promise<string> {
  const shell = TurboModuleRegistry.get<ViewShot>('RNViewShot');
  if (!shell) throw new Error('the shell has no module for pictures of the screen');
  return shell.captureScreen({
    format: 'jpg',
    quality: 0.8,
    result: 'base64',
    snapshotContentContainer: false,
  });
}
