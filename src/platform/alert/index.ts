import { Alert } from 'react-native';

/** The system's own dialog with one button; resolves once the member has dismissed it. */
export function systemAlert(title: string, message: string, button: string): Promise<void> {
  return new Promise((resolve) => {
    Alert.alert(title, message, [{ text: button, style: 'cancel', onPress: () => resolve() }], {
      cancelable: false,
    });
  });
}
