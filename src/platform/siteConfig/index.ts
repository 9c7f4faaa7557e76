import { NativeModules } from 'react-native';
import { settings } from '../settings';
import type { NativeSiteConfig } from './types';

export type { NativeSiteConfig };

/** The operator's shell answers with the record, on iOS inside a list. Without a shell the build tells. */
export async function siteConfigBack(): Promise<NativeSiteConfig> {
  const shell = NativeModules.RNSitesConfigModule as
    | { siteConfigBack(): Promise<NativeSiteConfig | NativeSiteConfig[]> }
    | undefined;
  if (!shell) return settings.siteConfig ? (JSON.parse(settings.siteConfig) as NativeSiteConfig) : {};
  const answer = await shell.siteConfigBack();
  return (Array.isArray(answer) ? answer[0] : answer) ?? {};
}
