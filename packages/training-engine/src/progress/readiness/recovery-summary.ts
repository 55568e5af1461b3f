import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { type MuscleReadiness, RECOVERY_RANKED_MUSCLES, type ReadinessBand } from './readiness';

export type MuscleRecovery = {
  readonly id: MuscleId;
  readonly name: LocalizedText;
  readonly score: number | null;
  readonly band: ReadinessBand;
};

export type RecoverySummary = {
  readonly ready: readonly MuscleRecovery[];
  /** The most tired first. */
  readonly recovering: readonly MuscleRecovery[];
  /**
   * Those of the ready ones that a workout can aim at and that have been trained. What the last workouts were about
   * comes first: a muscle that they hardly touched is fresh, but nobody wonders about it.
   */
  readonly trainedReady: readonly MuscleRecovery[];
  /** Something is known of at least one muscle. */
  readonly hasData: boolean;
  /** Something is known, and nothing of it speaks against training. */
  readonly allFresh: boolean;
};

type KnownReadiness = Readonly<
  Partial<Record<MuscleId, Pick<MuscleReadiness, 'score' | 'band'> & Tiredness>>
>;

type Tiredness = Partial<Pick<MuscleReadiness, 'score' | 'residual'>>;

/** Muscles by what can be asked of them today; equals stand in the catalog's order. */
export function recoverySummary(readiness: KnownReadiness): RecoverySummary {
  const tiredFirst = (muscles: readonly MuscleRecovery[]) =>
    [...muscles].sort((a, b) => byTiredness(readiness[a.id], readiness[b.id]));
  const muscles = MUSCLES.map(({ id, name }): MuscleRecovery => {
    const { score = null, band = 'unknown' } = readiness[id] ?? {};
    return { id, name, score, band };
  });
  const inBand = (wanted: ReadinessBand) => muscles.filter(({ band }) => band === wanted);
  const ready = inBand('likelyReady');
  const recovering = [...tiredFirst(inBand('preferLighter')), ...tiredFirst(inBand('somewhatTaxed'))];
  const hasData = ready.length + recovering.length > 0;
  return {
    ready,
    recovering,
    trainedReady: tiredFirst(
      ready.filter(({ id, score }) => score !== null && RECOVERY_RANKED_MUSCLES.includes(id)),
    ),
    hasData,
    allFresh: hasData && recovering.length === 0,
  };
}

/**
 * The most tired first; before them what hurts without having been trained. Muscles of the same day may have one score,
 * however much each has done.
 */
export const byTiredness = (a: Tiredness | undefined, b: Tiredness | undefined): number =>
  (a?.score ?? 0) - (b?.score ?? 0) || (b?.residual ?? 0) - (a?.residual ?? 0);
