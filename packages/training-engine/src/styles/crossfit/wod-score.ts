import type { CrossfitSettings, WodScore } from '@velmo/contracts';
import type { WodScoring } from './wod-formats';

const MOST_WOD_SCORES = 200;

/** Above any number of reps, so that whoever finishes ranks before those whom the time cap stopped. */
const CAPPED_PENALTY = 1_000_000;
const ROUND_VALUE = 1000;

type Result = Pick<WodScore, 'capped' | 'reps' | 'timeSeconds' | 'rounds' | 'loadKg'>;

/** Ranks results of the same workout, the higher the better; null when the score tells none. */
export function wodScoreValue(
  { capped, reps, timeSeconds, rounds, loadKg }: Result,
  scoring: WodScoring,
): number | null {
  if (scoring === 'time') {
    if (capped) return reps === undefined ? null : reps - CAPPED_PENALTY;
    return timeSeconds === undefined ? null : -timeSeconds;
  }
  if (scoring === 'rounds_reps') {
    if (rounds === undefined && reps === undefined) return null;
    return (rounds ?? 0) * ROUND_VALUE + (reps ?? 0);
  }
  return reps ?? loadKg ?? null;
}

/** The settings with a score added. It replaces an earlier one of the same workout. */
export function withWodScore(settings: CrossfitSettings | undefined, score: WodScore): CrossfitSettings {
  const isReplaced = ({ id, planId }: WodScore) =>
    id === score.id || (score.planId !== undefined && planId === score.planId);
  const others = (settings?.scores ?? []).filter((stored) => !isReplaced(stored));
  return { ...settings, scores: [...others, score].slice(-MOST_WOD_SCORES) };
}

/**
 * The settings that were chosen of two phones', with the scores of both: who chooses settings gives up no results.
 * Of one workout's two scores, the one in the chosen settings counts.
 */
export function withScoresOf(
  chosen: CrossfitSettings | undefined,
  other: CrossfitSettings | undefined,
): CrossfitSettings | undefined {
  const scores = chosen?.scores ?? [];
  const ids = new Set(scores.map(({ id }) => id));
  const planIds = new Set(scores.map(({ planId }) => planId));
  const added = (other?.scores ?? []).filter(
    ({ id, planId }) => !ids.has(id) && (planId === undefined || !planIds.has(planId)),
  );
  if (added.length === 0) return chosen;
  const all = [...scores, ...added].sort((one, next) => Date.parse(one.atUtc) - Date.parse(next.atUtc));
  return { ...chosen, scores: all.slice(-MOST_WOD_SCORES) };
}
