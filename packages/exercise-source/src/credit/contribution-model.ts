import { type MuscleId, round2 } from '@velmo/contracts';
import type { MovementFamilyId, MuscleContribution, MuscleCredit } from '@velmo/exercise-catalog/making';
import {
  type ClassifiedExercise,
  CREDITED_MODALITIES,
  classifyFamily,
  isDrill,
  plainName,
} from '@velmo/exercise-catalog/making';
import { FAMILY_TABLE } from './family-table';
import { VARIANT_RULES } from './variant-rules';

/** Credit by role for exercises that load muscles but belong to no family. */
export const FALLBACK_CREDIT = Object.freeze({
  direct: { set: 1, fatigue: 1, note: '' },
  indirect: {
    set: 0.4,
    fatigue: 0.5,
    note: 'Unclassified movement: indirect ≈0.3–0.5 of a set.',
  },
  stabilizer: { set: 0, fatigue: 0.15, note: 'Stabilizer: fatigue only.' },
});

const DRILL_RATIONALE =
  'Stretch, mobility or technique drill: prepares, does not load (no training exposure).';

/** The exercise with its final muscle credits in place of those that its author or source gave it. */
export function applyContributionModel<Exercise extends ClassifiedExercise>(exercise: Exercise): Exercise {
  const { modality, muscles } = exercise;
  if (!CREDITED_MODALITIES.has(modality)) return { ...exercise, muscles: muscles.map(withoutCredit) };
  if (muscles.length > 0 && muscles.every(isUncredited)) return exercise;

  const name = plainName(exercise.name.en);
  if (isDrill(name)) return { ...exercise, muscles: muscles.map(drillContribution) };

  const family = classifyFamily(exercise);
  if (family === null) return { ...exercise, muscles: muscles.map(fallbackContribution) };
  const contributions = familyContributions(family, name);
  return {
    ...exercise,
    // Holds and balance work tire a muscle without building it.
    muscles: modality === 'stability' ? contributions.map(withoutSetCredit) : contributions,
  };
}

const isUncredited = (muscle: MuscleContribution) => muscle.setCredit === 0 && muscle.fatigueCredit === 0;

const withoutSetCredit = (muscle: MuscleContribution): MuscleContribution => ({ ...muscle, setCredit: 0 });

const withoutCredit = (muscle: MuscleContribution): MuscleContribution => ({
  ...muscle,
  setCredit: 0,
  fatigueCredit: 0,
});

const drillContribution = (muscle: MuscleContribution): MuscleContribution => ({
  ...withoutCredit(muscle),
  rationale: DRILL_RATIONALE,
});

function fallbackContribution(muscle: MuscleContribution): MuscleContribution {
  const { set, fatigue, note } = FALLBACK_CREDIT[muscle.role];
  return {
    ...muscle,
    setCredit: set,
    fatigueCredit: fatigue,
    rationale: `${note} ${muscle.rationale}`.trim(),
  };
}

function familyContributions(familyId: MovementFamilyId, name: string): MuscleContribution[] {
  const { label, lead, why } = FAMILY_TABLE[familyId];
  const leadFirst = (muscleId: MuscleId) => (muscleId === lead ? 0 : 1);
  return [...variantCredits(familyId, name)]
    .sort(
      ([a, creditA], [b, creditB]) =>
        leadFirst(a) - leadFirst(b) || creditB.set - creditA.set || creditB.fatigue - creditA.fatigue,
    )
    .map(([muscleId, credit]) => ({
      muscleId,
      role: muscleId === lead ? 'direct' : roleOf(credit.set),
      setCredit: round2(credit.set),
      fatigueCredit: round2(credit.fatigue),
      confidence: credit.confidence,
      reviewerId: null,
      rationale: `${label}: ${credit.why ?? why}`,
    }));
}

/** The family's credits with the corrections of every variant that the name tells. */
function variantCredits(familyId: MovementFamilyId, name: string): Map<MuscleId, MuscleCredit> {
  const credits = new Map(entriesOf(FAMILY_TABLE[familyId].muscles));
  for (const { families, match, patch } of VARIANT_RULES) {
    if (!families.includes(familyId) || !match.test(name)) continue;
    for (const [muscleId, change] of entriesOf(patch)) {
      if (change === null) credits.delete(muscleId);
      else credits.set(muscleId, { ...(credits.get(muscleId) ?? NO_CREDIT), ...change });
    }
  }
  return credits;
}

const NO_CREDIT: MuscleCredit = { set: 0, fatigue: 0, confidence: 'low' };

const entriesOf = <Value>(byMuscle: Readonly<Partial<Record<MuscleId, Value>>>) =>
  Object.entries(byMuscle) as [MuscleId, Value][];

function roleOf(set: number): MuscleContribution['role'] {
  if (set >= 0.75) return 'direct';
  return set >= 0.2 ? 'indirect' : 'stabilizer';
}
