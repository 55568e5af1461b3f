import Constants from 'expo-constants';

/** The version of this build, as its store page names it. */
export const APP_VERSION = Constants.expoConfig?.version;
