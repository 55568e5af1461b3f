import type { UsernameAvailability } from '@velmo/contracts';

/** The user's first name, and the community name chosen on this phone. */
export type UsernameDraft = {
  readonly firstName?: string;
  /** Without "@". */
  readonly usernameDraft?: string;
  /** "reserved" once the user's community profile holds the name. */
  readonly usernameStatus?: 'draft' | 'reserved';
  readonly usernameLastCheck?: {
    /** The service's "reserved" is a name that nobody may take. */
    readonly status: UsernameAvailability['status'] | 'offline' | 'rate_limited';
    readonly atUtc: string;
  };
  readonly usernameSuggestions?: readonly string[];
};
