import { canonicalJson, isRecord, type LocalizedText, MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { ChangedForNow, OtherSettings } from '../../../state/records/changed-for-now';
import { withNewWeek } from '../../nutrition/planning/new-week';
import { withSafeMeals } from '../../nutrition/planning/unsafe-meals';
import { withoutCoachNotices } from '../notices/from-coach/waiting-notices';

const OF_FOOD = ['nutritionPrefs', 'nutritionFormula', 'nutritionBody', 'targets'] as const;
const RECORDS = [...OF_FOOD, 'notificationPrefs'] as const;
type Part = (typeof RECORDS)[number];
type Members = Readonly<Record<string, unknown>>;

/** The time of a change is none, and nobody is given back a food that may harm them. */
const APART: ReadonlySet<string> = new Set(['version', 'updatedAtUtc', 'allergies', 'intolerances']);

export type OtherState = Pick<AppState, Part | 'notifications' | 'changedForNow'>;

type Agreed = { readonly days: number | null; readonly name: LocalizedText; readonly now: string };

/** Keeps what a change of food or notices for some time replaces: it is listed, and can be taken back. */
export function withOthersKept(after: AppState, before: AppState, { days, name, now }: Agreed): AppState {
  const kept = othersForNow(after);
  const over = (after.changedForNow ?? []).filter((change) => !kept.includes(change));
  // Nobody is asked about what they have just taken back.
  const ofThose = over.flatMap(({ noticeIds }) => noticeIds);
  const state = over.length > 0 ? withoutCoachNotices(keeping(after, kept), ofThose) : after;
  const { was, became } = changedParts(before, after);
  if (days === null || Object.keys(became).length === 0) return state;
  const known = before.coachNotices ?? [];
  const noticeIds = (after.coachNotices ?? [])
    .map(({ id }) => id)
    .filter((id) => !known.some((notice) => notice.id === id));
  const endsAtUtc = new Date(Date.parse(now) + days * MS_PER_DAY).toISOString();
  // What is changed again for some time goes back to how it was before the first.
  const first = othersForNow(before).reduce((soFar, change) => asBefore(soFar, change), was);
  const change = { id: `others-${endsAtUtc}`, name, endsAtUtc, noticeIds, was: first, became };
  return keeping(state, [change, ...kept]);
}

function asBefore(was: OtherSettings, earlier: ChangedForNow): OtherSettings {
  const records = RECORDS.flatMap((part) => {
    const members = was[part];
    const replaced = members && earlier.became[part];
    return replaced ? [[part, putBack(members, replaced, earlier.was[part])]] : [];
  });
  const isReplaced = was.notifications !== undefined && earlier.was.notifications !== undefined;
  return {
    ...was,
    ...Object.fromEntries(records),
    ...(isReplaced && { notifications: earlier.was.notifications }),
  };
}

/** Whether a message was to ask about a change that no longer holds. */
export const isAboutEnded = (state: Partial<OtherState>, noticeId: string): boolean => {
  const change = state.changedForNow?.find(({ noticeIds }) => noticeIds.includes(noticeId));
  return change !== undefined && !othersForNow(state).includes(change);
};

/** Those that still hold, in part at least: also after their time, until somebody changes them back. */
export const othersForNow = (state: Partial<OtherState>): readonly ChangedForNow[] =>
  (state.changedForNow ?? []).filter(({ became }) => Object.keys(heldIn(state, became)).length > 0);

/** Puts back what nobody has changed since, with new meals where food changes. */
export function withOtherEnded(state: AppState, id: string, now: string, planId: string): AppState {
  const change = othersForNow(state).find((each) => each.id === id);
  if (!change) return state;
  const held = heldIn(state, change.became);
  const records = RECORDS.flatMap((part) => {
    const members = held[part];
    return members ? [[part, putBack(state[part], members, change.was[part])]] : [];
  });
  const back: AppState = { ...state, ...Object.fromEntries(records) };
  const { notifications = back.notifications } = held.notifications === undefined ? {} : change.was;
  const others = othersForNow({ ...back, notifications }).filter((each) => each.id !== id);
  const ended = withoutCoachNotices({ ...keeping(back, others), notifications }, change.noticeIds);
  const isOfFood = OF_FOOD.some((part) => held[part]);
  return isOfFood && ended.nutritionPlan
    ? withSafeMeals(withNewWeek(ended, now, planId).state, now, () => planId)
    : ended;
}

/** The members of each record that differ, on both sides. */
function changedParts(before: OtherState, after: OtherState): Pick<ChangedForNow, 'was' | 'became'> {
  const was: Record<string, unknown> = {};
  const became: Record<string, unknown> = {};
  for (const part of RECORDS) {
    const [old, fresh] = [membersOf(before[part]), membersOf(after[part])];
    const keys = [...new Set([...Object.keys(old), ...Object.keys(fresh)])].filter(
      (key) => !APART.has(key) && !isSame(old[key], fresh[key]),
    );
    if (keys.length === 0) continue;
    was[part] = picked(old, keys);
    became[part] = Object.fromEntries(keys.map((key) => [key, fresh[key] ?? null]));
  }
  if (before.notifications !== after.notifications) {
    was.notifications = before.notifications;
    became.notifications = after.notifications;
  }
  return { was, became };
}

/** What of a change is still so. */
function heldIn(state: Partial<OtherState>, became: OtherSettings): OtherSettings {
  const held = RECORDS.flatMap((part) => {
    const now = membersOf(state[part]);
    const keys = Object.entries(became[part] ?? {}).flatMap(([key, value]) =>
      isSame(now[key] ?? null, value) ? key : [],
    );
    return keys.length > 0 ? [[part, picked(became[part] ?? {}, keys)]] : [];
  });
  const isHeld = became.notifications !== undefined && became.notifications === state.notifications;
  return { ...Object.fromEntries(held), ...(isHeld && { notifications: state.notifications }) };
}

/** What wasn't set before isn't set again. */
function putBack(now: object | undefined, held: Members, was: Members = {}): Members {
  const others = Object.entries(membersOf(now)).filter(([key]) => !(key in held));
  return { ...Object.fromEntries(others), ...picked(was, Object.keys(held)) };
}

const membersOf = (value: unknown): Members => (isRecord(value) ? value : {});
const isSame = (one: unknown, other: unknown): boolean =>
  one === other || (one !== undefined && other !== undefined && canonicalJson(one) === canonicalJson(other));
const picked = (members: Members, keys: readonly string[]): Members =>
  Object.fromEntries(keys.flatMap((key) => (members[key] === undefined ? [] : [[key, members[key]]])));

const keeping = ({ changedForNow: _, ...state }: AppState, changes: readonly ChangedForNow[]): AppState =>
  changes.length > 0 ? { ...state, changedForNow: changes } : state;
