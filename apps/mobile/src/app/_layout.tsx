export { RootLayout as default } from '../screens/shell/RootLayout';

/** A link that opens the app at another screen still leads back to the five places. */
export const unstable_settings = { anchor: '(tabs)' };
