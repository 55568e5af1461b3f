/** A test may open an updated app. */
export const APP_VERSION = process.env.APP_VERSION ?? '1.0';
