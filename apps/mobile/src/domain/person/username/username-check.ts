import {
  fixUsername,
  LONGEST_USERNAME,
  normalizeUsernameInput,
  type UsernameAvailability,
  usernameRule,
} from '@velmo/contracts';

/** What the server says of a username, or why it says nothing. */
export type AvailabilityAnswer = UsernameAvailability | 'offline' | 'rate_limited';

/** What is known of a typed username. */
export type UsernameCheck =
  | { readonly kind: 'idle' | 'checking' | 'available' | 'offline' | 'rate_limited' }
  | {
      readonly kind: 'invalid';
      readonly rule: NonNullable<UsernameAvailability['rule']>;
      /** The nearest name that would do. */
      readonly fix: string | null;
    }
  /** "reserved" is a name that nobody may take. */
  | { readonly kind: 'taken' | 'reserved'; readonly suggestions: readonly string[] };

/** What a field for usernames makes of its text with every key. A space at the end is the start of the next word. */
export const typedUsername = (text: string): string =>
  normalizeUsernameInput(text.trimStart().replace(/\s+$/, '_')).slice(0, LONGEST_USERNAME);

/** "@omar_7", in one piece inside Arabic text too. */
export const usernameInText = (username: string): string => `\u2066@${username}\u2069`;

/** What can be said of a username without asking anybody; null when only the server knows. */
export function localUsernameCheck(text: string): UsernameCheck | null {
  const name = normalizeUsernameInput(text);
  if (name === '') return { kind: 'idle' };
  const rule = usernameRule(name);
  return rule && { kind: 'invalid', rule, fix: fixUsername(name) };
}

/** What the server's answer means to the one who typed the name. */
export function toCheck(answer: AvailabilityAnswer): UsernameCheck {
  if (typeof answer === 'string') return { kind: answer };
  const { status, username, rule = 'chars', suggestions } = answer;
  switch (status) {
    case 'available':
      return { kind: status };
    case 'invalid':
      return { kind: status, rule, fix: fixUsername(username) };
    default:
      return { kind: status, suggestions };
  }
}
