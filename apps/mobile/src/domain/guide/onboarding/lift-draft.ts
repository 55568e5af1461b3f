import {
  type EquipmentProfile,
  remembered,
  type StartingLift,
  type TrainingExperience,
  type TrainingProfile,
} from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { parseNumeric } from '@velmo/localisation';
import { firstDose, soundRequest } from '@velmo/planner';
import {
  isEquipmentEligible,
  STARTING_LIFT_VARIATIONS,
  type StartingLiftPrescription,
  type StartingLiftSlot,
  startingLiftInputError,
  startingLiftPrescription,
  startingLiftUnusual,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { latestWeightKg } from '../../person/body/bodyweight';
import { buildStartingLift, type StartingLiftEntry, type StartingLiftFacts } from './starting-lifts';

/** A starting lift while it is entered. */
export type LiftDraft = Omit<StartingLiftEntry, 'value'> & {
  /** The weight as it is typed: "62.5". */
  readonly typed: string;
  /** The user said that an unlikely number is right. */
  readonly isConfirmed: boolean;
  readonly changedAtUtc: string;
};

export type JudgedLift = {
  readonly lift: StartingLift;
  /** Nobody lifts that, or not so. */
  readonly isWrong: boolean;
  /** Few of the user's level and weight lift that. */
  readonly isUnusual: boolean;
  /** What the first workout would start with. */
  readonly first?: StartingLiftPrescription;
};

const USUAL_REPS = 8;
const HEAVIEST = 900;

/** Whether a place has what a lift needs. Without a place everything goes. */
export function isLiftPossible(exerciseId: string, equipment: EquipmentProfile | undefined): boolean {
  const exercise = exerciseById(exerciseId);
  return !equipment || !exercise || isEquipmentEligible(exercise, equipment);
}

export type DraftSettings = Pick<AppState, 'unit'> & {
  readonly equipment: EquipmentProfile | undefined;
  readonly nowUtc: string;
};

/** The entry as it is opened: the stored lift, or an ordinary set of the first way to lift that the place allows. */
export function liftDraft(
  slot: StartingLiftSlot,
  existing: StartingLift | undefined,
  { unit, equipment, nowUtc }: DraftSettings,
): LiftDraft {
  const ways = STARTING_LIFT_VARIATIONS[slot].map(({ exerciseId }) => exerciseId);
  const [first = ''] = ways;
  return {
    slot,
    exerciseId:
      ways.find((way) => way === existing?.exerciseId) ??
      ways.find((way) => isLiftPossible(way, equipment)) ??
      first,
    typed: existing ? String(existing.entered.value) : '',
    unit: existing?.entered.unit ?? unit,
    reps: existing?.reps ?? USUAL_REPS,
    rir: existing?.rir ?? null,
    recency: existing?.recency ?? '2w',
    isConfirmed: existing?.unusualConfirmedAtUtc !== undefined,
    changedAtUtc: existing?.recordedAtUtc ?? nowUtc,
  };
}

/** What the app makes of an entry; nothing as long as it has no weight. */
export function judgeLift(
  { typed, isConfirmed, changedAtUtc, ...entry }: LiftDraft,
  { profile, equipment, bodyweights }: Pick<AppState, 'profile' | 'equipment' | 'bodyweights'>,
  { nowUtc, ...facts }: Pick<StartingLiftFacts, 'id' | 'source' | 'nowUtc'>,
): JudgedLift | undefined {
  const value = parseNumeric(typed, 0, HEAVIEST);
  if (value === null) return undefined;
  const lift = buildStartingLift(
    { ...entry, value },
    { ...facts, equipmentProfileId: equipment.id, nowUtc: changedAtUtc, unusualConfirmed: isConfirmed },
  );
  if (startingLiftInputError(lift)) return { lift, isWrong: true, isUnusual: false };
  const bodyweightKg = latestWeightKg({ bodyweights });
  const asked = askedAtFirst(profile, equipment, lift.exerciseId, nowUtc);
  return {
    lift,
    isWrong: false,
    isUnusual: startingLiftUnusual(lift, profile.experience, bodyweightKg),
    first: startingLiftPrescription(lift, { profile, equipment, now: nowUtc, bodyweightKg, ...asked }),
  };
}

/** What the first plan will ask for, which is looked up once for all that is typed. */
const askedAtFirst = remembered(
  (profile: TrainingProfile, equipment: EquipmentProfile, exerciseId: string, now: string) => {
    const dose = firstDose(exerciseId, soundRequest({ profile, equipment, now }));
    return dose && { reps: dose.repRange[0], rir: dose.targetRir };
  },
);

/** The level above, for who lifts more than theirs would. */
export const NEXT_LEVEL: { readonly [Level in TrainingExperience]?: TrainingExperience } = {
  beginner: 'intermediate',
  intermediate: 'advanced',
};
