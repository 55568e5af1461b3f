import * as z from 'zod/mini';
import { closedRecord, listOf, text } from '../ground/schema';
import { usernameSchema } from '../social/social';

/** Names that nobody may take as a whole: the app's, the coach's and those that would mislead. */
export const RESERVED_USERNAMES: readonly string[] = Object.freeze([
  'velmo',
  'velmo_app',
  'velmoapp',
  'kivo',
  'coach_kivo',
  'captain_kivo',
  'kaptin_kivo',
  'coach',
  'captain',
  'admin',
  'administrator',
  'support',
  'help',
  'helpdesk',
  'official',
  'moderator',
  'mod',
  'staff',
  'team',
  'root',
  'system',
  'security',
  'privacy',
  'billing',
  'api',
  'app',
  'null',
  'undefined',
  'anonymous',
  'guest',
  'user',
  'username',
  'me',
  'you',
  'everyone',
  'friends',
  'leaderboard',
  'فيلمو',
]);

/** Words that reserve a name as soon as one stands between underscores. */
const RESERVED_WORDS: readonly string[] = ['admin', 'official', 'support', 'moderator', 'staff'];

export const LONGEST_USERNAME = 24;
/** Leaves room for the longest suffix, "_strong". */
const LONGEST_BASE = 17;

/** The rule of usernames that a text breaks. */
const usernameRuleSchema = z.enum(['chars', 'length', 'dot']);
export type UsernameRule = z.infer<typeof usernameRuleSchema>;

/** The server's answer to whether a name is free. */
export const usernameAvailabilitySchema = closedRecord({
  username: text(0, 64),
  status: z.enum(['available', 'taken', 'reserved', 'invalid']),
  rule: z.optional(usernameRuleSchema),
  suggestions: listOf(usernameSchema, 0, 3),
});
export type UsernameAvailability = z.infer<typeof usernameAvailabilitySchema>;

/** What the username field makes of typed text; the result may still break a rule. */
export function normalizeUsernameInput(input: string): string {
  return input.normalize('NFKC').trim().toLowerCase().replace(/\s+/g, '_').replace(/^@+/, '');
}

/** The rule that the text breaks as a username, or null. */
export function usernameRule(input: string): UsernameRule | null {
  const name = normalizeUsernameInput(input);
  if (name.includes('.')) return 'dot';
  if (/[^a-z0-9_]/.test(name)) return 'chars';
  return isUsername(name) ? null : 'length';
}

/** The nearest valid username, or null when too little is left. */
export function fixUsername(input: string): string | null {
  const name = normalizeUsernameInput(input)
    .replace(/[.-]+/g, '_')
    .replace(/[^a-z0-9_]/g, '')
    .replace(/_+/g, '_')
    .slice(0, LONGEST_USERNAME);
  return isUsername(name) ? name : null;
}

export function isReservedUsername(input: string): boolean {
  const name = normalizeUsernameInput(input);
  return RESERVED_USERNAMES.includes(name) || name.split('_').some((part) => RESERVED_WORDS.includes(part));
}

/** Usernames to propose to someone of this name, best first. */
export function usernameCandidates(name: string, random: () => number = Math.random): string[] {
  const numberFrom = (lowest: number, count: number) => Math.floor(random() * count) + lowest;
  const base = (fixUsername(name) ?? '').replace(/^_+|_+$/g, '').slice(0, LONGEST_BASE);
  if (base.length < 3) return [`velmo_${numberFrom(1000, 9000)}`];

  const twoDigits = numberFrom(10, 90);
  const threeDigits = numberFrom(100, 900);
  const suffixes = ['', '_fit', '_gym', '_lifts', '_strong', `_${twoDigits}`, `${threeDigits}`];
  return suffixes
    .map((suffix) => base + suffix)
    .filter((candidate) => isUsername(candidate) && !isReservedUsername(candidate));
}

const isUsername = (name: string) => usernameSchema.safeParse(name).success;
