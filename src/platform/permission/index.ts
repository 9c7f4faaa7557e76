import { PermissionsAndroid, Platform } from 'react-native';

interface Reason {
  title: string;
  message: string;
  button: string;
}

/** Whether the app may write to the phone's shared storage. Only Android asks, and shows the reason if it likes. */
export async function requestStorage({ title, message, button }: Reason): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
    title,
    message,
    buttonPositive: button,
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
