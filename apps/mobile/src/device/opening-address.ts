import { Linking } from 'react-native';

/** The address that opened the app, if a link did. A browser tells the page's own. */
export const openingAddress = (): Promise<string | null> => Linking.getInitialURL();
