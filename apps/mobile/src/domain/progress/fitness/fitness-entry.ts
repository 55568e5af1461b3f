/*
 * Turns the texts typed for a fitness check into test input, and stores a finished assessment in
 * the app state. The entry holds raw text, and countOf reads it both for the input and for the
 * check of impossible numbers, so the two agree on what is readable. The input leaves out an
 * unreadable number just like an empty field; only hasImpossibleNumber tells them apart.
 */
import { parseNumeric } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import type {
  FitnessAssessment,
  FitnessTest,
  FitnessTestInput,
} from '../../../state/records/fitness-assessment';
import { plannedAnew } from '../../basics/planned-anew';
import { typedWeightKg, withBodyweight } from '../../person/body/measures';
import { applyFitnessAssessment, MOST } from './assess-fitness';

/** In the order in which they are done. */
export const FITNESS_TESTS: readonly FitnessTest[] = Object.freeze(['pushups', 'sitToStand', 'plank']);

/** What the user has entered so far; numbers stay as they are typed. */
export type FitnessEntry = Pick<FitnessTestInput, 'sex' | 'stoppedForPain'> &
  Readonly<Record<FitnessTest, string>> & {
    /**
     * Reaches the input only along with a push-up count.
     */
    readonly variant: 'full' | 'knee';
    readonly bodyweight: string;
  };

export const emptyFitnessEntry = ({
  bodyFacts,
  nutritionBody,
}: Pick<AppState, 'bodyFacts' | 'nutritionBody'>): FitnessEntry => ({
  sex: bodyFacts?.sex ?? nutritionBody?.sex ?? 'unspecified',
  variant: 'full',
  pushups: '',
  sitToStand: '',
  plank: '',
  bodyweight: '',
  stoppedForPain: false,
});

export function fitnessTestInput(entry: FitnessEntry, age: number | null): FitnessTestInput {
  const pushups = countOf(entry, 'pushups');
  const sitToStand = countOf(entry, 'sitToStand');
  const plankSeconds = countOf(entry, 'plank');
  // A null adds no key at all. The tests are against null and not for truth, so a typed 0 stays in
  // as a result of zero.
  return {
    ...(age !== null && { age }),
    sex: entry.sex,
    stoppedForPain: entry.stoppedForPain,
    ...(pushups !== null && { pushups: { count: pushups, variant: entry.variant } }),
    ...(sitToStand !== null && { sitToStand }),
    ...(plankSeconds !== null && { plankSeconds }),
  };
}

/** Whether something was typed that can't be. */
export const hasImpossibleNumber = (entry: FitnessEntry, unit: AppState['unit']): boolean =>
  typedWeightKg(entry.bodyweight, unit) === null ||
  FITNESS_TESTS.some((test) => entry[test].trim() !== '' && countOf(entry, test) === null);

/** Keeps the assessment, and starts what was never trained by it. */
export function withFitnessCheck(
  state: AppState,
  assessment: FitnessAssessment,
  {
    bodyweightKg,
    bodyweightId,
    useSuggestedExperience,
  }: {
    readonly bodyweightKg: number | undefined;
    readonly bodyweightId: string;
    readonly useSuggestedExperience: boolean;
  },
): AppState {
  const { atUtc, result } = assessment;
  const weighed =
    bodyweightKg === undefined ? state : withBodyweight(state, bodyweightKg, atUtc, bodyweightId);
  // The order matters: the assessment and the profile come after the spread and so win over what
  // plannedAnew returns. The profile is worked out from the one in the incoming state.
  return {
    ...plannedAnew(weighed),
    fitnessAssessment: assessment,
    profile: applyFitnessAssessment(state.profile, result, { useSuggestedExperience, nowUtc: atUtc }),
  };
}

function countOf(entry: FitnessEntry, test: FitnessTest): number | null {
  // The limit applies to the number as typed, before rounding. So 12.4 stands for 12, and 0.4 for
  // 0.
  const value = parseNumeric(entry[test], 0, MOST[test]);
  return value === null ? null : Math.round(value);
}
