import { PermissionsAndroid, Platform } from 'react-native';

interface Reason {
  title: string;
  message: string;
  button: string;
}

/** From this one on (Android 13) the system lets every app add pictures, and grants nobody the right asked for here. */
const ASKS_NOBODY = 33;

/** Whether the app may write to the phone's shared storage. Only Android asks, and shows the reason if it likes. */
export async function requestStorage({ title, message, button }: Reason): Promise<boolean> {
  // A question in vain would take the app away for a moment all the same, and bring the gesture lock up.
  if (Platform.OS !== 'android' || Platform.Version >= ASKS_NOBODY) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
    title,
    message,
    buttonPositive: button,
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
