import { MS_PER_HOUR } from '@velmo/contracts';
import { gettingFoodsReady } from '@velmo/nutrition';
import { deriveConsistency, findingRecords } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { TrainingNotice } from '../../../state/records/notices';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { inSlices, SLICE_OF_LONG_STEPS_MS } from '../../basics/in-slices';
import { activeWorkout } from '../../basics/log/active-workout';
import { physiqueNotices } from '../../progress/physique/physique-notices';
import { easySessions } from '../../progress/readiness/easy-sessions';
import { liftAssessments } from '../../progress/strength/lift-assessments';
import { lookingAtMuscles, weeklySetTargets } from '../../progress/strength/muscle-work';
import { musclesLackingSets } from '../../progress/strength/undertrained';
import { trainedDays } from '../../training/week/today';
import { adaptiveNotices } from './adaptive-notices';
import { coachNoticesDue } from './from-coach/notices-due';
import { historyNotices } from './history-notices';
import { todayOf } from './notice-days';
import { kindOf, withHeeded } from './notice-engagement';
import { kindRule } from './notice-kinds';
import { noticePrefs } from './notice-prefs';
import { outOfQuietHours } from './out-of-quiet-hours';
import { isRelevant, relevanceOf, rotationPenalty } from './relevance';
import { routineNotices } from './routine-notices';

export const DAILY_REMINDER_CAP = 2;

const isRecap = ({ id }: Pick<TrainingNotice, 'id'>): boolean => kindOf(id) === 'completed';

/** All notices that the phone is to show from now on, the most important first: few a day, each with its reason. */
export const deriveTrainingNotices = (state: AppState, now: string): TrainingNotice[] =>
  chosenFrom(
    searches(state, now).flatMap((search) => search()),
    state,
    now,
  );

/** The same with pauses: after years of training the summary of a workout would else stand still for it. */
export async function trainingNoticesInTurns(state: AppState, now: string): Promise<TrainingNotice[]> {
  const wanted = searches(state, now);
  if (wanted.length > 0) await inSlices(readingLog(state, now), () => undefined, SLICE_OF_LONG_STEPS_MS);
  const found = await inSlices(wanted, (search) => search(), SLICE_OF_LONG_STEPS_MS);
  return chosenFrom(found.flat(), state, now);
}

type Search = () => readonly TrainingNotice[];

function searches(state: AppState, now: string): readonly Search[] {
  if (!state.notifications || !state.onboardingDone || activeWorkout(state)) return [];
  const at = (day: string, clock: string) => localTimeOn(day, state.timezone, clock);
  return [
    () => historyNotices(state, now),
    () => routineNotices(state, now, noticePrefs(state)),
    ...adaptiveNotices(state, now, at).map((search) => () => [search()].flatMap((notice) => notice ?? [])),
    () => physiqueNotices(state, now, at),
  ];
}

/** What several notices ask of the log, step by step: it is remembered then. */
function* readingLog(state: AppState, now: string): Generator<unknown> {
  const { profile, sets: events, sessions, nutritionEnabled } = state;
  if (nutritionEnabled) yield* gettingFoodsReady();
  yield deriveConsistency({ profile, events, sessions, now });
  yield* findingRecords(events, now);
  yield easySessions(state, now);
  yield* lookingAtMuscles(state, now);
  yield liftAssessments(state, now);
  yield weeklySetTargets(state, now);
  yield musclesLackingSets(state, now);
}

function chosenFrom(found: readonly TrainingNotice[], state: AppState, now: string): TrainingNotice[] {
  if (found.length === 0) return [];
  const prefs = noticePrefs(state);
  const relevance = relevanceOf(withHeeded(state.noticeEngagement, trainedDays(state, now)), now);
  const scoreOf = ({ id }: TrainingNotice) => {
    const { priority } = kindRule(kindOf(id));
    return priority + rotationPenalty(id, priority, relevance);
  };
  const wanted = found
    .filter(({ id, category = 'workout' }) => prefs[category] && isRelevant(id, relevance))
    .map((notice) => ({ ...notice, reason: notice.reason ?? kindRule(kindOf(notice.id)).reason }))
    .flatMap((notice) => outOfQuietHours(notice, prefs, state.timezone, now) ?? [])
    .map((notice) => ({ notice, score: scoreOf(notice) }))
    .sort((a, b) => a.score - b.score || Date.parse(a.notice.atUtc) - Date.parse(b.notice.atUtc))
    .map(({ notice }) => notice);
  const cap = prefs.maxPerDay === 1 || relevance.tired ? 1 : DAILY_REMINDER_CAP;
  return withinCap(wanted, cap, state, now);
}

/** On a day with the reminder of a workout, or with one of the other kind, they repeat or contradict it. */
const SPARE_KINDS: readonly string[] = ['return', 'recovery'];
/** They call to move, and nobody needs two such calls within some hours. */
const CALLS: readonly string[] = ['workout-day', 'motivation', 'cardio'];
const BETWEEN_CALLS_MS = 3 * MS_PER_HOUR;

/** So many a day, with those that were shown today; the recap of a workout comes in any case. */
function withinCap(
  notices: readonly TrainingNotice[],
  cap: number,
  state: AppState,
  now: string,
): TrainingNotice[] {
  const days = new Map<string, Shown[]>();
  const usedOn = (atUtc: string): Shown[] => {
    const day = todayOf(state, atUtc);
    const used = days.get(day) ?? [];
    days.set(day, used);
    return used;
  };
  const entryOf = ({ id, atUtc }: Pick<TrainingNotice, 'id' | 'atUtc'>): Shown => ({
    kind: kindOf(id),
    atMs: Date.parse(atUtc),
  });
  for (const shown of state.noticeEngagement?.delivered ?? []) {
    if (!isRecap(shown) && Date.parse(shown.atUtc) <= Date.parse(now))
      usedOn(shown.atUtc).push(entryOf(shown));
  }
  // What the coach was asked for comes first.
  for (const due of coachNoticesDue(state, now)) usedOn(due.atUtc).push(entryOf(due));
  return notices.filter((notice) => {
    if (isRecap(notice)) return true;
    const used = usedOn(notice.atUtc);
    const entry = entryOf(notice);
    if (used.length >= cap || used.some((each) => repeats(entry, each))) return false;
    used.push(entry);
    return true;
  });
}

type Shown = { readonly kind: string; readonly atMs: number };

/** Whether a notice says what another one of its day does, or the contrary. */
function repeats(notice: Shown, other: Shown): boolean {
  if (SPARE_KINDS.includes(notice.kind)) {
    return other.kind === 'workout-day' || SPARE_KINDS.includes(other.kind);
  }
  const areCalls = CALLS.includes(notice.kind) && CALLS.includes(other.kind);
  return areCalls && Math.abs(notice.atMs - other.atMs) < BETWEEN_CALLS_MS;
}
