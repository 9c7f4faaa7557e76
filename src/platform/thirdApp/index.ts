import * as Application from 'expo-application';
import { Linking, Platform } from 'react-native';
import type { ThirdApps } from './types';

/** Apps that the phone may or may not have. */
export const thirdApps: ThirdApps = {
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  ownName: Application.applicationName ?? '',
  open: (link) =>
    Linking.openURL(link).then(
      () => true,
      () => false,
    ),
};
