// Settings of the build, from its environment. Each is empty when this build has no such thing.

/** Where pictures, clips and language packs are fetched from. */
export const MEDIA_BASE_URL = process.env.EXPO_PUBLIC_MEDIA_BASE_URL ?? '';

/** The app's own server. */
export const API_BASE_URL = process.env.EXPO_PUBLIC_API_BASE_URL ?? '';

/** The keys that sign plans: base64, with commas between them. */
export const PLAN_PUBLIC_KEYS = process.env.EXPO_PUBLIC_PLAN_PUBLIC_KEYS ?? '';

/** The web site's page for links in account mails. */
export const ACCOUNT_PAGE_URL = process.env.EXPO_PUBLIC_ACCOUNT_PAGE_URL ?? '';

/** The app's web site, with its legal pages. */
export const SITE_BASE_URL = process.env.EXPO_PUBLIC_SITE_BASE_URL ?? '';

/** What friends' messages are pushed through. */
export const PUSH_PROJECT_ID = process.env.EXPO_PUBLIC_PUSH_PROJECT_ID ?? '';

/** A server on the developer's own computer has no certificate. */
export const ACCEPTS_LOCAL_HTTP = __DEV__;
