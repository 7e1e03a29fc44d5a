import { Alert } from 'react-native';

/** The system's own alert. Only its button closes it. */
export function showSystemAlert(title: string, message: string, button: string, onPress?: () => void): void {
  Alert.alert(title, message, [{ text: button, onPress }], { cancelable: false });
}
