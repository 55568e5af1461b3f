// Settings of the build, from its environment.

/** Where pictures, clips and language packs are fetched from; empty when this build has no such host. */
export const MEDIA_BASE_URL = process.env.EXPO_PUBLIC_MEDIA_BASE_URL ?? '';
