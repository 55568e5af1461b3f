/*
 * Rates how well one exercise is practised from the sets logged for it. Completed sets are grouped
 * into sessions, whose number gives a level; beyond level 3 it also takes progress, and recent
 * pain cancels that. Progress compares the best of the first three sessions with the best of the
 * last three, within the one measure that most sessions share. The sessions must be in order of
 * time, because both pain and progress are read from the ends of the list.
 */
import { groupBy, type LocalizedText, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { countedText } from '../../basics/counted-text';
import { estimatedOneRepMax } from '../../load/one-rep-max';
import { loadToKg } from '../../set-log/set-log';
import { setsOfExercise } from '../../set-log/sets-by-exercise';
import { isCompletedWork } from '../../set-log/strength-history';
import { movedKg } from '../strength/assessment';
import { MASTERY_LEVELS, type MasteryLevel } from './mastery-levels';

export type ExerciseMastery = {
  readonly exerciseId: string;
  readonly level: MasteryLevel;
  readonly title: LocalizedText;
  readonly sessions: number;
  /** From the best of the first three sessions to that of the last three; null where they can't be compared. */
  readonly progressPercent: number | null;
  /** What the next level asks for; null at the last one. */
  readonly next: LocalizedText | null;
};

/** Only what was measured alike can be compared: kilograms read one way, repetitions, or seconds. */
type Performance = { readonly measure: string; readonly value: number };

/** By level. */
const SESSIONS = [0, 1, 3, 6, 12, 24] as const;
/** The last level that practice alone can reach. */
const LEVEL_BY_PRACTICE = 3;
const STRONG_PROGRESS_PERCENT = 5;
const MASTERED_PROGRESS_PERCENT = 10;

const COMPARED_SESSIONS = 3;
const PAIN_SESSIONS = 6;

/** How practised an exercise is. The upper levels ask for progress without pain as well. */
export function exerciseMastery({
  exercise,
  events,
  now,
  userId,
}: {
  readonly exercise: Pick<ExerciseRecord, 'id'>;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly userId?: string | undefined;
}): ExerciseMastery {
  const sets = setsOfExercise(events, now, exercise.id).filter(
    (set) => isCompletedWork(set) && (!userId || set.userId === userId),
  );
  const sessions = [...groupBy(sets, ({ sessionId }) => sessionId).values()];
  const progressPercent = progressOf(sessions);
  const hurts = sessions.slice(-PAIN_SESSIONS).some((session) => session.some((set) => set.painReported));
  // Pain counts as no progress for the level only; the result still reports the real percentage.
  const level = levelOf(sessions.length, hurts ? 0 : (progressPercent ?? 0));
  return {
    exerciseId: exercise.id,
    level,
    title: MASTERY_LEVELS[level],
    sessions: sessions.length,
    progressPercent,
    next: nextStep(level, sessions.length),
  };
}

function levelOf(sessions: number, progressPercent: number): MasteryLevel {
  // The first entry is 0, so an index is always found: 11 sessions give 3, and 12 give 4.
  const practised = SESSIONS.findLastIndex((needed) => needed <= sessions) as MasteryLevel;
  if (practised <= LEVEL_BY_PRACTICE) return practised;
  if (progressPercent < STRONG_PROGRESS_PERCENT) return LEVEL_BY_PRACTICE;
  // With 24 sessions, 9 % stops at level 4 and 10 % reaches 5. With 12 sessions even 20 % gives 4,
  // as practice sets the limit.
  return progressPercent < MASTERED_PROGRESS_PERCENT ? 4 : practised;
}

function nextStep(level: MasteryLevel, sessions: number): LocalizedText | null {
  const needed = SESSIONS[level + 1];
  if (needed === undefined) return null;
  const missing = needed - sessions;
  // Happens when progress, not practice, holds the level back: 12 sessions without progress stay
  // at level 3, whose next level needs just those 12.
  if (missing <= 0) {
    return {
      ar: 'عشان تطلع مستوى، أرقامك لازم تزيد من غير ألم',
      en: 'You reach the next level when your numbers go up without pain',
    };
  }
  return {
    ar: `فاضل ${countedText(missing, 'workouts').ar} للمستوى الجاي`,
    en: missing === 1 ? '1 more workout to the next level' : `Workouts to the next level: ${missing}`,
  };
}

/**
 * If two measures are shared by equally many sessions, the one met first is used.
 */
function progressOf(sessions: readonly (readonly SetEvent[])[]): number | null {
  const bests = mostCommon(sessions.flatMap(bestPerformances)).map(({ value }) => value);
  // Four sessions are enough, though the two groups then share two of them; they stand apart from
  // six on. The best of three keeps a single weak day from deciding: bests of 100, 95, 98 count as
  // 100.
  if (bests.length <= COMPARED_SESSIONS) return null;
  const first = Math.max(...bests.slice(0, COMPARED_SESSIONS));
  const latest = Math.max(...bests.slice(-COMPARED_SESSIONS));
  return first > 0 ? Math.round((latest / first - 1) * 100) : null;
}

/** Those of the measure that most sessions share. */
const mostCommon = (performances: readonly Performance[]): readonly Performance[] =>
  [...groupBy(performances, ({ measure }) => measure).values()].reduce(
    (most, alike) => (alike.length > most.length ? alike : most),
    [],
  );

/** A session's best in each measure. */
function bestPerformances(sets: readonly SetEvent[]): readonly Performance[] {
  // A session may hold several measures, and each keeps its own best. Starting from -1 lets a
  // value of zero count too, so that the session isn't lost.
  const bests = new Map<string, Performance>();
  for (const set of sets) {
    const performance = performanceOf(set);
    if (performance && performance.value > (bests.get(performance.measure)?.value ?? -1)) {
      bests.set(performance.measure, performance);
    }
  }
  return [...bests.values()];
}

function performanceOf(set: SetEvent): Performance | null {
  const { reps, durationSeconds, load } = set;
  // Assistance is left out because more of it makes the lift easier, so a higher number would look
  // like progress. Such sets, and those without a load, are measured by their repetitions.
  if (reps && loadToKg(load) && load.semantics !== 'assistance') {
    const loadKg = movedKg(set);
    // Without a known moved load the set is dropped, not measured by repetitions instead.
    if (loadKg === null) return null;
    return { measure: load.semantics, value: estimatedOneRepMax(loadKg, reps) };
  }
  return reps === null
    ? { measure: 'seconds', value: durationSeconds ?? 0 }
    : { measure: 'reps', value: reps };
}
