import { NativeModules } from 'react-native';

/** Push notices are delivered by the operator's shell, which knows a member's phone by this name. */
export function setPushAlias(alias: string): void {
  const shell = NativeModules.PushNotices as { setAlias(alias: string): void } | undefined;
  shell?.setAlias(alias);
}
