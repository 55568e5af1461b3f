import type { CalisthenicsLadderId, CalisthenicsSettings, TrainingProfile } from '@velmo/contracts';
import { ladderStepOf } from '@velmo/exercise-catalog';
import { olderAdult } from '../../profile/formula';
import { CALISTHENICS_V1_STEP_IDS } from './first-ladder-layout';

/** The settings with every default filled in and each level counted as the ladders count now. */
export type ResolvedCalisthenicsSettings = CalisthenicsSettings & { readonly ladderVersion: 2 };

type Levels = CalisthenicsSettings['levels'];

export function calisthenicsSettings(
  { calisthenics: stored, birthYear }: Pick<TrainingProfile, 'calisthenics' | 'birthYear'>,
  now = '1970-01-01T00:00:00.000Z',
): ResolvedCalisthenicsSettings {
  // Who begins late stands on their hands only if they ask for it.
  const usualSkills = olderAdult({ birthYear }, now) ? [] : (['handstand'] as const);
  const levels = stored?.levels ?? {};
  return {
    ...stored,
    skills: stored?.skills ?? [...usualSkills],
    levels: stored?.ladderVersion === 2 ? levels : migrateLevels(levels),
    weighted: stored?.weighted ?? false,
    startedAtUtc: stored?.startedAtUtc ?? now,
    ladderVersion: 2,
  };
}

function migrateLevels(levels: Levels): Levels {
  return Object.fromEntries(
    Object.entries(levels).map(([ladder, level]) => [
      ladder,
      { ...level, step: currentStep(ladder as CalisthenicsLadderId, level.step) },
    ]),
  );
}

/** Where the exercise that was at this step stands today; the step itself when that can't be told. */
function currentStep(ladder: CalisthenicsLadderId, firstStep: number): number {
  const exerciseId = CALISTHENICS_V1_STEP_IDS[ladder]?.[firstStep];
  const place = exerciseId === undefined ? undefined : ladderStepOf(exerciseId);
  return place?.ladder.id === ladder ? place.index : firstStep;
}
