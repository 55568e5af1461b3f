// A browser gets the app from the local server, which tells its settings in the page.

type PageSettings = { readonly planPublicKeys?: string };

const page = (globalThis as { velmo?: PageSettings }).velmo;
const address = globalThis.location?.origin ?? '';

export const MEDIA_BASE_URL = process.env.EXPO_PUBLIC_MEDIA_BASE_URL ?? (page ? address : '');
export const API_BASE_URL = process.env.EXPO_PUBLIC_API_BASE_URL ?? address;
export const PLAN_PUBLIC_KEYS = process.env.EXPO_PUBLIC_PLAN_PUBLIC_KEYS ?? page?.planPublicKeys ?? '';
export const ACCOUNT_PAGE_URL = process.env.EXPO_PUBLIC_ACCOUNT_PAGE_URL ?? `${address}/account`;
export const SITE_BASE_URL = process.env.EXPO_PUBLIC_SITE_BASE_URL ?? '';
/** Browsers get no pushes here. */
export const PUSH_PROJECT_ID = '';
export const ACCEPTS_LOCAL_HTTP = true;
