import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface NativeClipboard extends TurboModule {
  setString(text: string): void;
}

/** Puts a text on the clipboard. Resolves to whether it is there. */
export async function copyText(text: string): Promise<boolean> {
  const clipboard = TurboModuleRegistry.get<NativeClipboard>('Clipboard');
  clipboard?.setString(text);
  return clipboard !== null;
}
