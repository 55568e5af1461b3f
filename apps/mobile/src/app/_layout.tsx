import { openStorage } from '../store/storage';

export { RootLayout as default } from '../screens/shell/RootLayout';

openStorage();

/** A link that opens the app at another screen still leads back to the five places. */
export const unstable_settings = { anchor: '(tabs)' };
