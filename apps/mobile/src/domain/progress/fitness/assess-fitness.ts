import type { LocalizedText, TrainingExperience, TrainingProfile } from '@velmo/contracts';
import type {
  FitnessBand,
  FitnessResult,
  FitnessTest,
  FitnessTestInput,
} from '../../../state/records/fitness-assessment';
import { bandOf, OLDER_AGE, plankBounds, pushupBounds, standBounds, USUAL_AGE } from './norms';

/** What each band is called. */
export const BAND_TEXT: Readonly<Record<FitnessBand, LocalizedText>> = Object.freeze({
  low: { ar: 'بداية هادية', en: 'Easy start' },
  average: { ar: 'المعتاد', en: 'Typical' },
  high: { ar: 'قوي', en: 'Strong' },
});

/** The most that a test can give; more is a slip of the finger. */
export const MOST: Readonly<Record<FitnessTest, number>> = Object.freeze({
  pushups: 200,
  sitToStand: 60,
  plank: 1800,
});

const SCORE: Readonly<Record<FitnessBand, number>> = { low: 0, average: 1, high: 2 };
/** A push-up on the knees, in full ones. */
const KNEE_PUSHUP = 0.625;
const STEP_DOWN: Readonly<Record<TrainingExperience, TrainingExperience>> = {
  beginner: 'beginner',
  intermediate: 'beginner',
  advanced: 'intermediate',
};

/** What the tests say about where to start. A missing or impossible value leaves its test out. */
export function assessFitness(input: FitnessTestInput, experience: TrainingExperience): FitnessResult {
  const age = isWithin(input.age, 14, 110) ? input.age : USUAL_AGE;
  const { pushups, sitToStand, plankSeconds, sex, stoppedForPain } = input;
  const hasStands = isWithin(sitToStand, 0, MOST.sitToStand);
  const bands: FitnessResult['bands'] = {
    ...(pushups &&
      isWithin(pushups.count, 0, MOST.pushups) && {
        pushups: bandOf(
          pushups.count * (pushups.variant === 'knee' ? KNEE_PUSHUP : 1),
          pushupBounds(age, sex),
        ),
      }),
    ...(hasStands && { sitToStand: bandOf(sitToStand, standBounds(age, sex)) }),
    ...(isWithin(plankSeconds, 0, MOST.plank) && { plank: bandOf(plankSeconds, plankBounds(age)) }),
  };
  const overall = overallBand(Object.values(bands));
  return {
    bands,
    overall,
    startingLoadMultiplier: startingLoad(overall, { age, experience, stoppedForPain }),
    suggestedExperience: overall === 'low' || stoppedForPain ? STEP_DOWN[experience] : experience,
    lowerBodyBelowNorm60: age >= OLDER_AGE && bands.sitToStand === 'low',
    suggestCare: stoppedForPain,
    testsDone: Object.keys(bands).length,
  };
}

/** Takes the result into the profile, whose very own record comes back when it says nothing. */
export function applyFitnessAssessment(
  profile: TrainingProfile,
  { startingLoadMultiplier, suggestCare, suggestedExperience, testsDone }: FitnessResult,
  { useSuggestedExperience, nowUtc }: { readonly useSuggestedExperience: boolean; readonly nowUtc: string },
): TrainingProfile {
  if (testsDone === 0 && !suggestCare) return profile;
  return {
    ...profile,
    ...(useSuggestedExperience && { experience: suggestedExperience }),
    trainingFormula: {
      ...profile.trainingFormula,
      startingLoadMultiplier: Math.min(1.2, Math.max(0.7, startingLoadMultiplier)),
    },
    trainingFormulaStartedAtUtc: nowUtc,
  };
}

function overallBand(bands: readonly FitnessBand[]): FitnessBand | null {
  if (bands.length === 0) return null;
  const mean = bands.reduce((sum, band) => sum + SCORE[band], 0) / bands.length;
  if (mean >= 1.5) return 'high';
  // One usual result among three leaves two low ones: that is a low start.
  return mean >= 0.67 ? 'average' : 'low';
}

function startingLoad(
  overall: FitnessBand | null,
  who: { readonly age: number; readonly experience: TrainingExperience; readonly stoppedForPain: boolean },
): number {
  if (who.stoppedForPain) return 0.8;
  if (overall === 'low') return 0.85;
  if (overall !== 'high' || who.age >= OLDER_AGE) return 1;
  return who.experience === 'beginner' ? 1.05 : 1.1;
}

const isWithin = (value: number | undefined, least: number, most: number): value is number =>
  value !== undefined && Number.isFinite(value) && value >= least && value <= most;
