import { Alert } from 'react-native';
import type { ShowSystemAlert } from './systemAlert';

export const showSystemAlert: ShowSystemAlert = (title, text, buttons, onDismiss) =>
  Alert.alert(
    title,
    text,
    buttons?.map(({ text: label, onPress, isCancel }) => ({
      text: label,
      onPress,
      style: isCancel ? 'cancel' : 'default',
    })),
    { cancelable: onDismiss !== undefined, onDismiss },
  );
