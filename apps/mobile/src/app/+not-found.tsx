import { Redirect } from 'expo-router';

/** A link to a screen that this version doesn't have. */
export default () => <Redirect href="/" />;
