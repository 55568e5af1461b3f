import {
  isReservedUsername,
  normalizeUsernameInput,
  type SocialProfile,
  type UsernameAvailability,
  usernameCandidates,
  usernameRule,
} from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import { sampleProfiles } from './samples';

const MOST_SUGGESTIONS = 3;
const LONGEST_ECHO = 64;

export type Profiles = ReturnType<typeof createProfiles>;

/** What users show to each other. Each username belongs to one of them. */
export function createProfiles(database: Database) {
  for (const [accountId, profile] of sampleProfiles()) {
    database.run('INSERT OR REPLACE INTO social_profiles (account_id, username, profile) VALUES (?, ?, ?)', [
      accountId,
      profile.username,
      JSON.stringify(profile),
    ]);
  }

  const holderOf = (username: string): string | undefined =>
    database.get<{ account_id: string }>('SELECT account_id FROM social_profiles WHERE username = ?', [
      username,
    ])?.account_id;

  const isFree = (username: string): boolean =>
    !isReservedUsername(username) && holderOf(username) === undefined;

  /** A name that is reserved stays so, whoever asks. */
  function statusOf(username: string, accountId: string | undefined): 'available' | 'taken' | 'reserved' {
    if (isReservedUsername(username)) return 'reserved';
    const holder = holderOf(username);
    return holder === undefined || holder === accountId ? 'available' : 'taken';
  }

  return {
    holderOf,

    profileOf(accountId: string): SocialProfile | undefined {
      const row = database.get<{ profile: string }>(
        'SELECT profile FROM social_profiles WHERE account_id = ?',
        [accountId],
      );
      return row && JSON.parse(row.profile);
    },

    /** Whether somebody may take a name. Their own is free to them. */
    availabilityOf(input: string, accountId: string | undefined): UsernameAvailability {
      const name = normalizeUsernameInput(input);
      const username = name.slice(0, LONGEST_ECHO);
      const rule = usernameRule(name);
      if (rule) return { username, status: 'invalid', rule, suggestions: [] };
      const status = statusOf(name, accountId);
      const suggestions =
        status === 'available' ? [] : usernameCandidates(name).filter(isFree).slice(0, MOST_SUGGESTIONS);
      return { username, status, suggestions };
    },

    save(accountId: string, profile: SocialProfile): void {
      if (statusOf(profile.username, accountId) !== 'available') throw new Refusal(409, 'USERNAME_TAKEN');
      database.run(
        `INSERT INTO social_profiles (account_id, username, profile) VALUES (?, ?, ?)
         ON CONFLICT (account_id) DO UPDATE SET username = excluded.username, profile = excluded.profile`,
        [accountId, profile.username, JSON.stringify(profile)],
      );
    },
  };
}
