import type { SocialAction } from '@velmo/contracts';

/** What the phone sends for one of the things that people do together. */
export type Action<Name extends SocialAction['action']> = Extract<SocialAction, { action: Name }>;
