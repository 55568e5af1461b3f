import { Alert } from 'react-native';

/** What the user can do about it at once. */
export type AlertAction = { readonly title: string; readonly onPress: () => void; readonly cancel: string };

/** Tells something that the user has to close before going on. */
export const showAlert = (title: string, body: string, action?: AlertAction): void =>
  Alert.alert(
    title,
    body,
    action && [{ text: action.cancel }, { text: action.title, onPress: action.onPress }],
  );
