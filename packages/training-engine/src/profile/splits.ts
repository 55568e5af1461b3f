import type { LocalizedText, MuscleId, TrainingProfile, TrainingSplit } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { type ReasonToken, token } from '../basics/reason-token';
import { liftingDays } from './lifting-days';

/** One kind of workout of a week, with the muscles that it trains. */
export type SplitSlot = { readonly id: string; readonly muscles: readonly MuscleId[] };

export type SplitId = Exclude<TrainingSplit, 'auto'>;

export type SplitChoice = {
  readonly id: SplitId;
  /** In the order of the week. */
  readonly slots: readonly SplitSlot[];
  readonly reasons: readonly ReasonToken[];
};

/** `kitLimited` tells that the user's kit can't train the split as it is. */
export type KitSplitChoice = SplitChoice & { readonly kitLimited: boolean };

type SplitSettings = Pick<TrainingProfile, 'split' | 'daysPerWeek' | 'customSlots' | 'goal' | 'style'>;

const muscles = (...ids: MuscleId[]): readonly MuscleId[] => Object.freeze(ids);
const slot = (id: string, trained: readonly MuscleId[]): SplitSlot => Object.freeze({ id, muscles: trained });

const upper = muscles(
  'chest',
  'lats',
  'upper_back',
  'deltoid_anterior',
  'deltoid_lateral',
  'deltoid_posterior',
  'biceps',
  'triceps',
);
export const lower = muscles('quadriceps', 'hamstrings', 'glutes', 'calves', 'abs');
export const push = muscles('chest', 'deltoid_anterior', 'deltoid_lateral', 'triceps');
export const pull = muscles('lats', 'upper_back', 'deltoid_posterior', 'biceps');
const wholeBody = muscles(...upper, ...lower);

export const SPLIT_TEMPLATES: Readonly<Record<Exclude<SplitId, 'custom'>, readonly SplitSlot[]>> =
  Object.freeze({
    full_body: Object.freeze([slot('full_body', wholeBody)]),
    upper_lower: Object.freeze([slot('upper', upper), slot('lower', lower)]),
    ppl: Object.freeze([slot('push', push), slot('pull', pull), slot('legs', lower)]),
    ppl_upper_lower: Object.freeze([
      slot('push', push),
      slot('pull', pull),
      slot('legs', lower),
      slot('upper', upper),
      slot('lower', lower),
    ]),
    anterior_posterior: Object.freeze([
      slot('anterior', muscles('chest', 'quadriceps', 'deltoid_anterior', 'triceps')),
      slot('posterior', muscles('lats', 'upper_back', 'hamstrings', 'glutes', 'biceps')),
    ]),
    chest_back_arms: Object.freeze([
      slot('chest_back', muscles('chest', 'lats', 'upper_back')),
      slot(
        'shoulders_arms',
        muscles('deltoid_anterior', 'deltoid_lateral', 'deltoid_posterior', 'biceps', 'triceps'),
      ),
      slot('legs', lower),
    ]),
    bro: Object.freeze([
      slot('chest', muscles('chest', 'triceps')),
      slot('back', muscles('lats', 'upper_back', 'biceps')),
      slot('legs', lower),
      slot('shoulders', muscles('deltoid_anterior', 'deltoid_lateral', 'deltoid_posterior')),
      slot('arms', muscles('biceps', 'triceps')),
    ]),
    minimalist: Object.freeze([slot('minimalist', wholeBody)]),
  });

/** What workouts are called by their focus: a slot's id or the kind of a day. */
export const focusNames: Readonly<Record<string, LocalizedText>> = Object.freeze({
  full_body: { ar: 'تمرين الجسم كله', en: 'Full body' },
  upper: { ar: 'الجزء العلوي', en: 'Upper body' },
  lower: { ar: 'الجزء السفلي', en: 'Lower body' },
  push: { ar: 'تمرين الدفع', en: 'Push day' },
  pull: { ar: 'تمرين السحب', en: 'Pull day' },
  legs: { ar: 'تمرين الرجلين', en: 'Leg day' },
  cardio: { ar: 'كارديو', en: 'Cardio' },
  stability: { ar: 'ثبات وتوازن', en: 'Stability and balance' },
  mobility: { ar: 'مرونة وتوازن', en: 'Mobility & balance' },
});

/** A slot fits a kit that trains at least this share of its muscles. */
const LEAST_COVERAGE = 0.5;

/** How the user's week is divided: as chosen, or by the number of workouts. */
export function selectSplit(profile: SplitSettings): SplitChoice {
  const id =
    profile.split === 'auto' ? splitForDays(liftingDays(profile, profile.daysPerWeek)) : profile.split;
  return {
    id,
    slots: id === 'custom' ? (profile.customSlots ?? []) : templateOf(id),
    reasons: [token('PREFERRED_SPLIT_SLOT')],
  };
}

/** The split, changed where the exercises that the user has the kit for can't train it. */
export function selectSplitForKit(
  profile: SplitSettings,
  exercises: readonly Pick<ExerciseRecord, 'muscles'>[],
): KitSplitChoice {
  const choice = selectSplit(profile);
  const liftsWeights = profile.goal !== 'cardio' && profile.goal !== 'stability';
  if (!liftsWeights || choice.slots.length === 0) return { ...choice, kitLimited: false };

  const trainable = directlyTrained(exercises);
  return profile.split === 'auto'
    ? fitAutomaticSplit(choice, profile.daysPerWeek, trainable)
    : fitChosenSplit(choice, trainable);
}

function splitForDays(daysPerWeek: number): SplitId {
  if (daysPerWeek <= 3) return 'full_body';
  if (daysPerWeek === 4) return 'upper_lower';
  return daysPerWeek === 5 ? 'ppl_upper_lower' : 'ppl';
}

/** A stored split that this version doesn't know trains the whole body. */
const templateOf = (id: Exclude<SplitId, 'custom'>): readonly SplitSlot[] =>
  SPLIT_TEMPLATES[id] ?? SPLIT_TEMPLATES.full_body;

function directlyTrained(exercises: readonly Pick<ExerciseRecord, 'muscles'>[]): ReadonlySet<MuscleId> {
  const trained = new Set<MuscleId>();
  for (const exercise of exercises) {
    for (const { muscleId, role } of exercise.muscles) if (role === 'direct') trained.add(muscleId);
  }
  return trained;
}

/** Keeps the user's split; days that the kit can't train at all become whole-body days. */
function fitChosenSplit(choice: SplitChoice, trainable: ReadonlySet<MuscleId>): KitSplitChoice {
  const canTrain = (day: SplitSlot) => coverage(day, trainable) > 0;
  if (choice.slots.every(canTrain)) return { ...choice, kitLimited: false };
  const slots = choice.slots.flatMap((day) => (canTrain(day) ? day : SPLIT_TEMPLATES.full_body));
  return { ...choice, slots, kitLimited: true };
}

function fitAutomaticSplit(
  choice: SplitChoice,
  daysPerWeek: number,
  trainable: ReadonlySet<MuscleId>,
): KitSplitChoice {
  const fits = (slots: readonly SplitSlot[]) =>
    slots.every((day) => coverage(day, trainable) >= LEAST_COVERAGE);
  if (fits(choice.slots)) return { ...choice, kitLimited: false };
  const canHalve = choice.id !== 'upper_lower' && daysPerWeek >= 4 && fits(SPLIT_TEMPLATES.upper_lower);
  const id = canHalve ? 'upper_lower' : 'full_body';
  return { ...choice, id, slots: SPLIT_TEMPLATES[id], kitLimited: id !== choice.id };
}

/** Share of a slot's muscles that can be trained, 0 to 1. */
function coverage({ muscles: wanted }: SplitSlot, trainable: ReadonlySet<MuscleId>): number {
  return wanted.length === 0 ? 1 : wanted.filter((muscle) => trainable.has(muscle)).length / wanted.length;
}
