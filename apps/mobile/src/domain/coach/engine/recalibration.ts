/*
 * Gathers what the training engine needs to compare the plan with the logged workouts, and turns a
 * resulting proposal into a draft to read. Sets are grouped by session, each completed session is
 * summed up as planned against done, and the summaries go to `planRecalibration` together with the
 * events and the dismissed kinds. A direct request and the unasked path share that call; the
 * unasked one then also holds back advice that rests on weekdays chosen too recently.
 */
import { type LocalizedText, remembered, type SetEvent } from '@velmo/contracts';
import {
  arabicNumber,
  countedText,
  isWorkSet,
  planRecalibration,
  type RecalibrationProposal,
  type RecalibrationSession,
  resolveTrainingFormula,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { endWithoutPauses } from '../../basics/log/session-clock';
import { plannedEffort } from '../../progress/readiness/easy-sessions';
import type { LiftingLog } from '../../progress/strength/lift-assessments';
import { haveWeekdaysStood } from '../../training/program/weekdays-stood';
import { RECALIBRATION_CARD_PREFIX } from '../cards/recommendation-card';
import type { CoachEngineDraft } from './engine-draft';

export type RecalibratedState = LiftingLog & Pick<AppState, 'recommendationsDismissed'>;

/** What would bring the plan closer to what the user really does, but for what they have waved off. */
export function recalibrationProposals(
  state: RecalibratedState,
  now: string,
  isUnasked = false,
): RecalibrationProposal[] {
  const { profile, sets, recommendationsDismissed } = state;
  const { targetRir } = resolveTrainingFormula(profile, now);
  // Dismissed ids are narrowed to those of recalibration cards, then cut to the part between the
  // prefix and the first colon. After the prefix, `fewerDays:abc` becomes `fewerDays`, so whatever
  // follows the colon plays no part. The `s` flag lets the dot match line breaks too, so the whole
  // tail goes.
  return planRecalibration({
    profile,
    sessions: recalibrationSessions(state),
    events: sets,
    now,
    isUnasked,
    targetRir,
    plannedEffort: plannedEffort(state.sessions),
    dismissed: recommendationsDismissed
      .filter((id) => id.startsWith(RECALIBRATION_CARD_PREFIX))
      .map((id) => id.slice(RECALIBRATION_CARD_PREFIX.length).replace(/:.*/s, '')),
  });
}

/** As long as the weeks that are compared. */
const SETTLED_DAYS = 28;

/** Those to make without being asked. Who has just chosen more days hears nothing of the weeks before. */
export function unaskedRecalibration(state: RecalibratedState, now: string): RecalibrationProposal[] {
  // Only `fewerDays` waits for this; the other kinds pass at once. Someone who went from 3 to 5
  // days ten days ago would otherwise be judged partly on weeks that were planned with 3.
  const isSettled = haveWeekdaysStood(state, SETTLED_DAYS, now);
  return recalibrationProposals(state, now, true).filter(({ kind }) => kind !== 'fewerDays' || isSettled);
}

/** The finished workouts, each with what was planned and done. */
export function recalibrationSessions({
  sets,
  sessions,
}: Pick<AppState, 'sets' | 'sessions'>): RecalibrationSession[] {
  const exercisesOf = exercisesBySession(sets);
  return sessions
    .filter(({ status }) => status === 'completed')
    .map((session): RecalibrationSession => {
      const { id, startedAt, plan } = session;
      // A session that isn't in the map has no completed set of kind `working`, so it counts 0
      // exercises and becomes `other`.
      const completedExercises = exercisesOf.get(id)?.size ?? 0;
      // The estimate uses `||` and not `??`, so that 0 also turns into null and isn't taken for a
      // workout planned to last no time. The planned exercises are the number of blocks, the
      // completed ones the number of distinct exercise ids.
      return {
        kind: completedExercises > 0 ? 'lift' : 'other',
        startedAtUtc: startedAt,
        // A pause for prayer makes no workout longer.
        finishedAtUtc: endWithoutPauses(session),
        plannedSeconds: plan.estimatedSeconds || null,
        chosenMinutes: plan.durationMinutes,
        plannedExercises: plan.blocks.length,
        completedExercises,
      };
    });
}

/** A change as the user gets to see it before they decide. */
export const recalibrationDraft = (proposal: RecalibrationProposal): CoachEngineDraft => ({
  action: { kind: 'recalibrate', proposal },
  lines: linesOf(proposal),
  explanation: proposal.message,
});

/** What was done in each workout that held lifting. */
const exercisesBySession = remembered(
  (sets: readonly SetEvent[]): ReadonlyMap<string, ReadonlySet<string>> => {
    // One pass fills both collections: the distinct exercises of each session, and the sessions
    // that count as lifting. Three sets of one exercise and two of another make a size of 2.
    const exercises = new Map<string, Set<string>>();
    const lifted = new Set<string>();
    for (const set of sets) {
      const { sessionId, exerciseId, kind, completion, deletedAtUtc } = set;
      if (deletedAtUtc || completion !== 'completed' || !isWorkSet(set)) continue;
      // A set that got this far adds its exercise whatever its kind, but only `working` marks the
      // session as lifting.
      if (kind === 'working') lifted.add(sessionId);
      const known = exercises.get(sessionId);
      if (known) known.add(exerciseId);
      else exercises.set(sessionId, new Set([exerciseId]));
    }
    // The sessions are filtered after the loop because a session's `working` set may come later in
    // the list than its other sets.
    return new Map([...exercises].filter(([sessionId]) => lifted.has(sessionId)));
  },
);

/**
 * Missing patches default to empty objects, so a proposal with neither still gives a valid list,
 * which may be empty.
 */
function linesOf({ kind, profilePatch = {}, formulaPatch = {} }: RecalibrationProposal): LocalizedText[] {
  const { daysPerWeek, durationMinutes } = profilePatch;
  const lines: LocalizedText[] = [];
  // Compared with undefined, since a missing field means that the proposal leaves the days alone.
  if (daysPerWeek !== undefined) {
    lines.push({
      ar: `أيام التمرين: ${arabicNumber(daysPerWeek)} في الأسبوع`,
      en: `Training days: ${daysPerWeek} a week`,
    });
  }
  if (durationMinutes !== undefined) {
    lines.push({
      ar: `مدة التمرين: ${countedText(durationMinutes, 'minutes').ar}`,
      en: `Duration: ${durationMinutes} min`,
    });
  }
  if (kind === 'comeback') lines.push(COMEBACK_LINE);
  const { progressionPace } = formulaPatch;
  // Any pace other than `fast` gets the gentler line; no pace gives no line.
  if (progressionPace) lines.push(progressionPace === 'fast' ? FASTER_LINE : GENTLER_LINE);
  return lines;
}

const COMEBACK_LINE: LocalizedText = {
  ar: 'أسبوع خفيف للرجوع (بيخلص لوحده بعد ٧ أيام)',
  en: 'A lighter comeback week (ends by itself after 7 days)',
};
const FASTER_LINE: LocalizedText = { ar: 'زيادة أسرع في الأوزان', en: 'The weights you lift go up faster' };
const GENTLER_LINE: LocalizedText = {
  ar: 'زيادة أبطأ في الأوزان',
  en: 'Your weights go up more slowly',
};
