import type { EntityType } from '@velmo/contracts';
import type * as z from 'zod/mini';

/**
 * How a new subject keeps something:
 *
 * 1. Beside the record's type, in a file of the subject's own in this folder, write the key and its entry:
 *
 *        export type StreakState = {
 *          readonly streakRepairs?: readonly StreakRepair[];
 *        };
 *        export const streakKeys = stateKeys<StreakState>({
 *          streakRepairs: { kind: 'records?', stored: 'record' },
 *        });
 *
 * 2. Add `streakKeys` to the list in `app-state.ts`.
 *
 * That is all: it is saved, checked when the app starts, and `state.streakRepairs` has its type everywhere. A key
 * without an entry doesn't compile. Make new keys optional, since the phones in use don't have them yet. Most need
 * no more than their `kind`; the rest is told here.
 */
export type StateKey<Value = unknown, Kind = string> = {
  /** What is stored under the key, with "?" for an optional one. What is of another kind is left out at the start. */
  readonly kind: Kind;
  /**
   * Whether a value of this kind makes sense; of a list, each item by itself. What doesn't is left out at the start too:
   * it would close the screens that read it, and come back each time. Only what they can't do without is asked for.
   */
  readonly isSound?: (
    value: Damaged<Value extends readonly (infer Item)[] ? Item : NonNullable<Value>>,
  ) => boolean;
  /**
   * Absent for small settings, which are saved together. A "record" is saved by itself: for what is large, or changes
   * on its own. "rows" save each item by itself, by its id: for lists that grow for years.
   */
  readonly stored?: 'record' | 'rows';
  /**
   * Of "rows": so many of the newest are read at first, and the others behind Home, whose first draw needs no more. For
   * what would take years to read. What is drawn later (`useLater`), other screens and every change wait for all of it.
   */
  readonly atFirst?: number;
  /** The user's account keeps it too, in its profile, if it fits this schema. Without one it stays on the phone. */
  readonly inProfile?: () => z.ZodMiniType<Value>;
  /**
   * The account takes only so many items of the list: the last ones. Every list in the profile tells it, since two
   * phones that join one account may have more together, and one list too long would hold back the whole profile.
   */
  readonly newest?: number;
  /** The account's records that `domain/cloud/entities.ts` makes from it. */
  readonly entities?: readonly EntityType[];
  /**
   * Brings what earlier versions stored, or still send to the account, into today's form: the one place that knows the
   * old one. It gets whatever is there, also damaged values, and returns what needs no change as it is. Of a list, it
   * leaves each item in its place.
   */
  readonly upgrade?: (stored: unknown) => Value;
  /** When the start of the app mends it, that is saved at once and not with the next change. */
  readonly savedWhenMended?: true;
};

/** Any part of it may be missing. */
export type Damaged<Value> = { readonly [Part in keyof Value]?: Damaged<Value[Part]> };

/** One entry for each key of a part of the state. */
export type StateKeys<State> = {
  readonly [Key in keyof State]-?: StateKey<State[Key], `${KindOf<State[Key]>}${MarkOf<State, Key>}`>;
};

type MarkOf<State, Key extends keyof State> = Partial<Pick<State, Key>> extends Pick<State, Key> ? '?' : '';

type KindOf<Value> = null extends Value
  ? `${KindOf<Exclude<Value, null>>} or null`
  : KindOfSome<NonNullable<Value>>;

type KindOfSome<Value> = [Value] extends [string]
  ? 'text'
  : [Value] extends [number]
    ? 'number'
    : [Value] extends [boolean]
      ? 'switch'
      : [Value] extends [readonly string[]]
        ? 'texts'
        : [Value] extends [readonly object[]]
          ? 'records'
          : 'record';

/** The keys of one subject. `state` is never there: it carries the type of the subject's part of the state. */
export type Subject<State> = { readonly keys: StateKeys<State>; readonly state?: (part: State) => void };

export const stateKeys = <State>(keys: StateKeys<State>): Subject<State> => ({ keys });

/** The state that has all the subjects' parts. */
export type StateOf<Subjects extends readonly { readonly state?: unknown }[]> =
  Subjects[number]['state'] extends ((part: infer All) => void) | undefined ? All : never;
