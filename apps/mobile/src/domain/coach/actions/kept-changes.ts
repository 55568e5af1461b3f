import { canonicalJson, isRecord, MS_PER_DAY, type TrainingProfile } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CoachsChange } from '../../../state/records/changed-by-coach';
import { type ProfilePatch, withProfilePatch } from '../../training/profile-patch';
import { withoutCoachNotices } from '../notices/from-coach/waiting-notices';
import { isCaredFor } from './protections';

type Changed = Pick<AppState, 'changedByCoach' | 'profile'>;
type Key = keyof TrainingProfile;

/** They are counted, or hold for single days. */
const APART: readonly Key[] = [
  'id',
  'preferenceVersion',
  'timezone',
  'equipmentProfileId',
  'restDays',
  'makeUpDays',
];

/** What "undo" brings back in a message; the rest has a button below its answer, and a page in the settings. */
const BY_WORD = [
  'scheduledWeekdays',
  'durationMinutes',
  'goal',
  'split',
  'adaptiveLimits',
  'restrictedPatterns',
  'programAdjustments',
  'excludedExerciseIds',
  'favoriteExerciseIds',
  'lockedExerciseIds',
] as const satisfies readonly Key[];

const MOST_KEPT = 4;

export type SettingsBefore = Pick<CoachsChange['was'], (typeof BY_WORD)[number]>;

/** What the coach changed last and nobody has since, as it was before. */
export function settingsToBringBack(state: Changed): SettingsBefore | undefined {
  const [last] = changesIn(state);
  const held = last ? heldKeys(last, state.profile) : [];
  const keys = BY_WORD.filter((key) => held.includes(key));
  return last && keys.length > 0
    ? Object.fromEntries(keys.map((key) => [key, last.was[key] ?? NONE[key]]))
    : undefined;
}

/** What was never set. */
const NONE: Readonly<Partial<Record<Key, object>>> = {
  adaptiveLimits: {},
  programAdjustments: [],
  lockedExerciseIds: [],
};

/** The weekdays of so many workouts that a change of his has replaced: who goes back to that number has them again. */
export const weekdaysBefore = (state: Changed, count: number): readonly number[] | undefined =>
  changesIn(state)
    .map(({ was }) => was.scheduledWeekdays)
    .find((days) => days?.length === count);

/** The goal that a change of his has replaced, with its split: who leaves calisthenics has them again. */
export function goalBefore(state: Changed): Partial<Pick<TrainingProfile, 'goal' | 'split'>> {
  const change = changesIn(state).find((each) => heldKeys(each, state.profile).includes('goal'));
  if (!change) return {};
  const held = heldKeys(change, state.profile);
  return picked(
    change.was,
    (['goal', 'split'] as const).filter((key) => held.includes(key)),
  );
}

/** Something was agreed to for single days, which "undo" doesn't reach. */
export function withOtherChange(state: AppState): AppState {
  const changes = changesIn(state);
  return changes[0] && !isOther(changes[0]) ? keeping(state, [OTHER, ...changes]) : state;
}

/** Whether anything that the coach changed is still so. */
export const holdsChanges = (state: Changed): boolean => changesIn(state).some((change) => !isOther(change));

export type ChangeForNow = CoachsChange &
  Required<Pick<CoachsChange, 'endsAtUtc'>> & {
    /** Several may end at the same moment, but each setting has one end. */
    readonly id: string;
  };

/** What was agreed to for some time and holds. */
export const changesForNow = (state: Changed): readonly ChangeForNow[] =>
  changesIn(state).flatMap((change) => {
    const { endsAtUtc } = change;
    const isLeft = Object.keys(changedBack(change, state.profile)).length > 0;
    if (endsAtUtc === undefined || !isLeft) return [];
    return { ...change, endsAtUtc, id: [endsAtUtc, ...keysIn(change)].join('-') };
  });

/** They end by themselves, and tell a while longer that they were. */
const DATED: readonly Key[] = ['programAdjustments', 'deloadWeek'];

/** What puts a change back, as far as nobody has changed it since. */
export function changedBack(change: CoachsChange, profile: TrainingProfile): ProfilePatch {
  const keys = heldKeys(change, profile).filter((key) => !DATED.includes(key));
  const patch: ProfilePatch = Object.fromEntries(keys.map((key) => [key, change.was[key]]));
  const { scheduledWeekdays, adaptiveLimits } = patch;
  return {
    ...patch,
    // Earlier versions kept the weekdays without their number, and no limits as an empty record.
    ...(scheduledWeekdays && { daysPerWeek: scheduledWeekdays.length }),
    ...(adaptiveLimits && !hasAny(adaptiveLimits) && { adaptiveLimits: undefined }),
  };
}

/** What was agreed to for some time is as before once that is over; what spares a body that heals waits for it. */
export function withChangesEnded(state: AppState, now: string): AppState {
  const isOver = (change: CoachsChange) =>
    Date.parse(change.endsAtUtc ?? '') <= Date.parse(now) &&
    !(LIMITS.some((key) => key in change.became) && isCaredFor(state.profile, now));
  const changes = changesIn(state);
  const over = changes.filter(isOver);
  if (over.length === 0) return state;
  const patch: ProfilePatch = Object.assign({}, ...over.map((change) => changedBack(change, state.profile)));
  const others = changes.filter((change) => !over.includes(change));
  return keeping(withProfilePatch(state, patch), others);
}

const LIMITS: readonly Key[] = ['adaptiveLimits', 'restrictedPatterns'];

type Wanted = {
  /** What the user agreed to, also where it was so already. */
  readonly keys: readonly Key[];
  /** For how long; null for good. */
  readonly days: number | null;
  readonly now: string;
};

/** Keeps what a change replaces, and forgets what it changes back. */
export function withChangeKept(after: AppState, before: AppState, { keys, days, now }: Wanted): AppState {
  const changed = changedKeys(after.profile, before.profile);
  const same = keys.filter((key) => !changed.includes(key));
  const end = days === null ? {} : { endsAtUtc: new Date(Date.parse(now) + days * MS_PER_DAY).toISOString() };
  const isRunning = ({ endsAtUtc = '' }: CoachsChange) => Date.parse(endsAtUtc) > Date.parse(now);
  const held = changesIn(before);
  const kept = held.flatMap((change) => (isRunning(change) ? withNewEnd(change, same, end) : change));
  if (changed.length === 0) {
    const isRenewed = kept.some((change) => !held.includes(change));
    return after === before || isRenewed ? keeping(after, kept) : withOtherChange(after);
  }

  const asked = newQuestions(after, before);
  const takenBack = kept.filter((change) =>
    changed.every((key) => keysIn(change).includes(key) && isSame(change.was, after.profile, key)),
  );
  if (takenBack.length > 0) {
    const left = kept.flatMap((change) =>
      takenBack.includes(change) ? stillToEnd(change, changed) : change,
    );
    // Nobody is asked how it goes with what they have just taken back.
    const ofThose = takenBack.flatMap(({ noticeIds = [] }) => noticeIds);
    return keeping(withoutCoachNotices(after, [...asked, ...ofThose]), left);
  }

  const change = {
    was: picked(before.profile, changed),
    became: picked(after.profile, changed),
    ...end,
    ...(asked.length > 0 && { noticeIds: asked }),
  };
  if (days === null) return keeping(after, [change, ...kept]);
  // What is changed again for some time goes back to how it was before the first.
  const firstWas = kept.filter(isRunning).map(({ was }) => picked(was, changed));
  return keeping(after, [
    { ...change, was: Object.assign({}, change.was, ...firstWas) },
    ...kept.flatMap((each) => (isRunning(each) ? stillToEnd(each, changed) : each)),
  ]);
}

const changedKeys = (after: TrainingProfile, before: TrainingProfile): readonly Key[] =>
  [...new Set([...keysOf(after), ...keysOf(before)])].filter(
    (key) => !APART.includes(key) && !isSame(after, before, key),
  );

/** Who wants the same again has said anew for how long; the rest of the change ends when it would have. */
function withNewEnd(
  change: CoachsChange,
  same: readonly Key[],
  end: Pick<CoachsChange, 'endsAtUtc'>,
): readonly CoachsChange[] {
  const rest = without(change, same);
  const others = keysIn(rest);
  if (others.length === keysIn(change).length) return [change];
  const { endsAtUtc: _, ...again } = without(change, others);
  return [{ ...again, ...end }, ...(others.length > 0 ? [rest] : [])];
}

/** Of a change that no longer holds in part, what still has its end to come. */
function stillToEnd(change: CoachsChange, replaced: readonly Key[]): readonly CoachsChange[] {
  const rest = without(change, replaced);
  return rest.endsAtUtc !== undefined && keysIn(rest).length > 0 ? [rest] : [];
}

/** The questions that came with a change. */
const newQuestions = (after: AppState, before: AppState): readonly string[] =>
  (after.coachNotices ?? [])
    .filter(({ id, topic }) => topic === 'checkin' && !before.coachNotices?.some((known) => known.id === id))
    .map(({ id }) => id);

const without = ({ was, became, ...change }: CoachsChange, keys: readonly Key[]): CoachsChange => {
  const left = keysIn({ was, became }).filter((key) => !keys.includes(key));
  return { ...change, was: picked(was, left), became: picked(became, left) };
};

/** Those that still hold, the last first. */
function changesIn({ changedByCoach, profile }: Changed): readonly CoachsChange[] {
  if (!changedByCoach) return [];
  const { earlier = [], ...last } = changedByCoach;
  return [last, ...earlier].filter((change) => isOther(change) || heldKeys(change, profile).length > 0);
}

/** "Undo" is said of the last change, and brings back none before it. */
const isOther = (change: CoachsChange): boolean => keysIn(change).length === 0;
const OTHER: CoachsChange = { was: {}, became: {} };

const keysOf = (settings: object) => Object.keys(settings) as Key[];
const keysIn = ({ was, became }: CoachsChange): readonly Key[] => [
  ...new Set([...keysOf(was), ...keysOf(became)]),
];
const heldKeys = (change: CoachsChange, profile: TrainingProfile): readonly Key[] =>
  keysIn(change).filter((key) => isSame(change.became, profile, key));

const isSame = (one: CoachsChange['was'], other: CoachsChange['was'], key: Key): boolean =>
  one[key] === other[key] || comparable(one[key]) === comparable(other[key]);

/** Of a list only what it holds counts: what is brought back stands at its end. */
function comparable(value: unknown): string {
  if (value === undefined) return '';
  if (Array.isArray(value)) return value.map(canonicalJson).sort().join();
  return isRecord(value) && !hasAny(value) ? '' : canonicalJson(value);
}

/** Whoever had one limit that is off has none. */
const hasAny = (value: object): boolean =>
  Object.values(value).some((member) => member !== false && member !== undefined);

const picked = <Picked extends Key>(
  settings: CoachsChange['was'],
  keys: readonly Picked[],
): Pick<CoachsChange['was'], Picked> =>
  Object.fromEntries(
    keys.flatMap((key) => (settings[key] === undefined ? [] : [[key, settings[key]]])),
  ) as Pick<CoachsChange['was'], Picked>;

/** What has an end is never forgotten before it. */
function keeping({ changedByCoach: _, ...state }: AppState, changes: readonly CoachsChange[]): AppState {
  const [last, ...earlier] = changes.filter(
    ({ endsAtUtc }, place) => place < MOST_KEPT || endsAtUtc !== undefined,
  );
  return last ? { ...state, changedByCoach: { ...last, ...(earlier.length > 0 && { earlier }) } } : state;
}
