import { Alert } from 'react-native';

/** Tells something that the user has to close before going on. */
export const showAlert = (title: string, body: string): void => Alert.alert(title, body);
