/*
 * Turns a plain number into sample values for the app state and the training profile. Four tables
 * hold functions under the state's own field names; a test picks a field, calls it with a number
 * and gets a value of that field's type. Two mapped types tie the tables to AppState and
 * TrainingProfile, so a changed field there fails type checking here. Ids and times come from two
 * small helpers, which keeps related samples in step. Remainders hold many of the numeric values
 * within a range, so distant numbers can give equal values.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { NUTRITION_FORMULA_DEFAULTS, savedMealFrom } from '@velmo/nutrition';
import type { AppState } from './app-state';
import { sampleFood, sampleId, sampleMeal } from './samples';

// What a user can have beside workouts, sets and meals: for tests that must leave nothing out.

const AT = '2026-01-01T08:00:00.000Z';
/**
 * Adds the number as seconds: 0 gives AT itself and 90 gives 08:01:30. NaN makes toISOString throw
 * a RangeError.
 */
const timeOf = (number: number) => new Date(Date.parse(AT) + number * 1000).toISOString();
/**
 * The first argument is the same for all tables here, so routines and liftGoals ask for the same
 * id when given the same number.
 */
const id = (number: number) => sampleId(5, number);

/**
 * Keeps the AppState keys whose value, once null and undefined are removed, is an array of items
 * with a string id; the others map to never and drop out. Each entry returns one item, not the
 * array. The keys are optional, so a list without a sample still compiles, while an unknown key
 * does not.
 */
type Lists = {
  readonly [Key in keyof AppState as NonNullable<AppState[Key]> extends readonly { readonly id: string }[]
    ? Key
    : never]?: (number: number) => NonNullable<AppState[Key]> extends readonly (infer Item)[] ? Item : never;
};
/**
 * Here the function returns the whole value of the field, not an item of it, and may not return
 * null or undefined. The parameter named Record hides TypeScript's built-in Record inside this
 * type.
 */
type Settings<Record> = { readonly [Key in keyof Record]?: (number: number) => NonNullable<Record[Key]> };

/** An item of each list in the account's profile; another number gives another item. */
export const ACCOUNT_ITEMS = {
  // The weight runs from 60 to 99 and then repeats: 1 and 41 both give 61 kg, but their dates
  // differ by 40 seconds.
  bodyweights: (number) => ({ id: id(number), date: timeOf(number), kg: 60 + (number % 40) }),
  bodyMeasurements: (number) => ({
    id: id(number),
    date: timeOf(number),
    site: 'waist',
    cm: 70 + (number % 40),
  }),
  routines: (number) => ({
    id: id(number),
    name: `Push ${number}`,
    durationMinutes: 45,
    updatedAtUtc: timeOf(number),
    blocks: [
      { exerciseId: 'barbell_bench', sets: 3, repRange: [6, 10], restSeconds: 120, durationSeconds: null },
    ],
  }),
  liftGoals: (number) => ({
    id: id(number),
    exerciseId: 'barbell_bench',
    loadKg: 60 + (number % 40),
    reps: 5,
    createdAtUtc: timeOf(number),
  }),
  muscleGoals: (number) => ({
    id: id(number),
    muscleId: 'chest',
    weeklySets: 1 + (number % 30),
    createdAtUtc: timeOf(number),
  }),
  // The id must come after the spread, or the one in sampleFood would replace it.
  customFoods: (number) => ({ ...sampleFood, id: id(number) }),
  userRecipes: (number) => ({
    id: id(number),
    revision: 1,
    names: { ar: 'كشري البيت', en: 'Home koshari' },
    ingredients: [{ food: sampleFood, grams: 100 + (number % 400) }],
    cookedYieldG: 900,
    servings: 3,
    note: '',
    updatedAtUtc: timeOf(number),
  }),
  // Each item names id(1) as its recipe, the id that userRecipes(1) asks for, so a test that needs
  // the link must add recipe 1. Even numbers give a checked item.
  groceryItems: (number) => ({
    id: id(number),
    foodId: sampleFood.id,
    foodVersion: sampleFood.version,
    state: sampleFood.state,
    names: sampleFood.names,
    grams: 100 + (number % 400),
    checked: number % 2 === 0,
    recipeId: id(1),
  }),
  customSupplements: (number) => ({
    id: id(number),
    names: { ar: 'فيتامين د', en: 'Vitamin D' },
    unit: 'drop',
    perUnit: { vitDUg: 1 + (number % 25) },
    custom: true,
  }),
  supplementSchedules: (number) => ({
    id: id(number),
    supplementId: 'vitamin_d',
    unitsPerDose: 1 + (number % 5),
    days: [0, 3],
    startDay: '2026-01-01',
    time: 'morning',
    active: true,
  }),
  // The local day stays fixed while the time moves, so the two agree in UTC only for numbers from
  // 0 to 57599, before midnight.
  supplementLogs: (number) => ({
    id: id(number),
    supplementId: 'vitamin_d',
    localDay: '2026-01-01',
    units: 1 + (number % 5),
    takenAtUtc: timeOf(number),
  }),
} satisfies Lists;

/** A value of each other setting in the account's profile. */
export const ACCOUNT_SETTINGS = {
  // Where only parity counts, as here, 1 and 3 give the same value; use neighbouring numbers, such
  // as 1 and 2, to get a change.
  nutritionEnabled: (number) => number % 2 === 0,
  targets: (number) => ({ energyKcal: 1800 + number, proteinG: 120, carbG: 200, fatG: 60 }),
  allergies: (number) => (number % 2 ? ['milk'] : ['sesame', 'egg']),
  unit: (number) => (number % 2 ? 'kg' : 'lb'),
  lengthUnit: (number) => (number % 2 ? 'metric' : 'imperial'),
  region: (number) => ({ country: 'EG', foodPacks: ['EG'], englishExerciseSubtitles: number % 2 === 0 }),
  // Ignores the number, so two calls give equal values and cannot show that an update arrived.
  bodyFacts: () => ({ sex: 'female', heightCm: 165 }),
  ramadan: (number) => ({
    enabled: true,
    startDate: '2026-02-18',
    endDate: '2026-03-19',
    iftarTime: '18:00',
    suhoorTime: '04:30',
    trainingTime: '20:30',
    demand: number % 2 ? 'usual' : 'lighter',
  }),
  nutritionBody: (number) => ({
    sex: 'female',
    heightCm: 165,
    birthYear: 1960 + (number % 40),
    context: 'none',
    goal: 'maintain',
    targetsMode: 'smart',
  }),
  // Ranges from 0 to 399; 400 gives 0 again.
  nutritionFormula: (number) => ({ trainingDayKcalShift: number % 400 }),
  nutritionPrefs: (number) => ({
    version: 1,
    diet: 'omnivore',
    excludePork: true,
    excludeAlcohol: true,
    allergies: [],
    intolerances: [],
    dislikedFoodIds: [],
    dislikedKeywords: [],
    likedFoodIds: [],
    cuisines: [],
    country: 'EG',
    mealsPerDay: 3,
    snacks: 1,
    fasting: 'none',
    kitchen: 'full',
    maxPrepMinutes: number % 240,
    eatingContext: 'family_home',
    packedLunch: false,
    shoppingReach: 'supermarket',
    budget: { tier: 2, currency: 'EGP' },
    proteinPowder: false,
    jobActivity: 'desk',
    updatedAtUtc: timeOf(number),
  }),
  // Only the id and creation time depend on the number. The formula is the shared defaults object
  // itself, not a copy, so changing it in place would reach its other users.
  nutritionPlan: (number) => ({
    id: id(number),
    version: 1,
    createdAtUtc: timeOf(number),
    engineVersion: '1',
    country: 'EG',
    currency: 'EGP',
    preferencesFingerprint: '',
    formula: NUTRITION_FORMULA_DEFAULTS,
    days: [],
    weekCost: null,
    gaps: [],
    notes: ['over_budget'],
  }),
  nutritionReview: (number) => ({
    confirmations: { '2026-01-01': { fingerprint: String(number), confirmedAtUtc: AT } },
    settings: {
      goal: 'maintain',
      pause: false,
      fasting: false,
      specialContext: false,
      manualTargets: false,
      eligibleAdult: true,
    },
    adjustments: [],
  }),
  // The key is the id of sampleFood, so another number changes the price of the same food and does
  // not add a second entry.
  priceOverrides: (number) => ({ [sampleFood.id]: number }),
} satisfies Settings<AppState>;

/** What the app keeps in the training profile by itself. */
type NoSetting =
  | 'id'
  | 'preferenceVersion'
  | 'adult'
  | 'timezone'
  | 'weekStarts'
  | 'equipmentProfileId'
  | 'approvedSpecialPopulation';

/** Everything that the user sets in the training profile. */
export const TRAINING_SETTINGS = {
  // Required, below, removes the optional marks: a field added to TrainingProfile fails type
  // checking until it gets a sample here or its name joins NoSetting.
  goal: (number) => (number % 2 ? 'strength' : 'hypertrophy'),
  experience: (number) => (number % 2 ? 'beginner' : 'advanced'),
  split: (number) => (number % 2 ? 'ppl' : 'custom'),
  customSlots: (number) => [{ id: id(number), muscles: ['chest', 'triceps'] }],
  // Adding 1 after the remainder gives 1 to 7, never 0: 6 gives 7 and 7 gives 1. The weekday below
  // has no such shift and runs from 0 to 6.
  daysPerWeek: (number) => 1 + (number % 7),
  scheduledWeekdays: (number) => [number % 7],
  // The first ten characters are the UTC day. Numbers from 0 to 57599 all give 2026-01-01, and
  // 57600 gives 2026-01-02; the next two fields work alike.
  makeUpDays: (number) => [timeOf(number).slice(0, 10)],
  restDays: (number) => [timeOf(number).slice(0, 10)],
  movedDays: (number) => [timeOf(number).slice(0, 10)],
  durationMinutes: (number) => 15 + (number % 100),
  minimumRestHours: (number) => number % 72,
  birthYear: (number) => 1940 + (number % 60),
  musclePriority: (number) => ({ chest: number % 5 }),
  weeklyTargets: (number) => ({ chest: number % 20 }),
  // Even numbers give an empty list, so going from 1 to 2 tests that a filled list can be cleared.
  restrictedMuscles: (number) => (number % 2 ? ['calves'] : []),
  favoriteExerciseIds: (number) => (number % 2 ? ['barbell_bench'] : []),
  lockedExerciseIds: (number) => (number % 2 ? ['barbell_bench'] : []),
  varietyPreference: (number) => (number % 2 ? 'consistent' : 'varied'),
  tempoPreference: (number) => (number % 2 ? 'slow' : 'off'),
  preferUnilateral: (number) => number % 2 === 0,
  // The number is the length in seconds: 0 ends at the moment it starts, and 604800 lasts seven
  // days.
  deloadWeek: (number) => ({ startsAtUtc: AT, endsAtUtc: timeOf(number), source: 'user' }),
  blockPlanStartedAtUtc: timeOf,
  trainingTuningStartedAtUtc: timeOf,
  trainingFormulaStartedAtUtc: timeOf,
  adaptiveLimits: (number) => ({ seatedOnly: number % 2 === 0 }),
  trainingMix: (number) => ({
    warmupMinutes: 5,
    cooldownMinutes: 0,
    cardioDaysPerWeek: number % 4,
    cardioStyle: 'zone2',
    cardioSessionMinutes: 30,
    mobilityBlockMinutes: 0,
    mobilitySessionsPerWeek: 1,
    mobilitySessionMinutes: 15,
    stretchSessionsPerWeek: 0,
    stretchSessionMinutes: 15,
    functionalBlockMinutes: 0,
    functionalSessionsPerWeek: 0,
    functionalSessionMinutes: 20,
    weeklyCardioMinutes: 90,
    weeklyMobilitySessions: 1,
    nudges: true,
  }),
  excludedExerciseIds: (number) => (number % 2 ? ['barbell_bench'] : []),
  painfulExercises: (number) => [{ exerciseId: 'barbell_bench', atUtc: timeOf(number) }],
  restrictedPatterns: (number) => (number % 2 ? ['hinge'] : []),
  // The load and the entered value are both 60 because the entry is in kg; change them together.
  startingLifts: (number) => [
    {
      id: id(number),
      slot: 'bench',
      exerciseId: 'barbell_bench',
      loadKg: 60,
      entered: { value: 60, unit: 'kg' },
      reps: 5,
      rir: 2,
      recency: '2w',
      equipmentProfileId: 'gym',
      source: 'onboarding_self_report',
      confidence: 'medium',
      recordedAtUtc: AT,
    },
  ],
  trainingTuning: (number) => ({
    focusMuscles: ['chest'],
    preferredStimulus: 'volume',
    volumeStep: 1,
    reviewAfterDays: 28 + (number % 28),
  }),
  trainingFormula: (number) => ({ targetRir: number % 4 }),
  programAdjustments: (number) => [
    {
      id: String(number),
      kind: 'avoidExercise',
      muscles: [],
      exerciseIds: ['barbell_bench'],
      regions: [],
      startsAtUtc: AT,
      endsAtUtc: null,
      source: 'user',
    },
  ],
  // The same area, knee, must stand in areas, stages and stageStartedAtUtc for the sample to agree
  // with itself. Sessions run from 1 to 4.
  careMode: (number) => ({
    enabled: true,
    areas: ['knee'],
    stages: { knee: 1 },
    stageStartedAtUtc: { knee: AT },
    plan: 'alongside',
    sessionsPerWeek: 1 + (number % 4),
    sessionMinutes: 15,
    acknowledgedAtUtc: AT,
    screenedAtUtc: AT,
    startedAtUtc: AT,
  }),
  style: (number) => (number % 2 ? 'crossfit' : 'powerlifting'),
  calisthenics: (number) => ({
    skills: [],
    levels: { push: { step: number % 8, atUtc: timeOf(number), source: 'user' } },
    weighted: number % 2 === 0,
    startedAtUtc: AT,
    ladderVersion: 2,
  }),
  hybridCalisthenics: (number) => ({ layout: number % 2 ? 'mixed' : 'alternating' }),
  // Adding 1 keeps the time above zero when the number is 0.
  crossfit: (number) => ({
    scores: [
      { id: id(number), atUtc: timeOf(number), format: 'for_time', tier: 'rx', timeSeconds: 1 + number },
    ],
  }),
  powerlifting: (number) => ({ maxes: { squat: { kg: 100 + (number % 90), source: 'user', atUtc: AT } } }),
} satisfies Required<Settings<Omit<TrainingProfile, NoSetting>>>;

/** Some of what stays on the phone, however the account's data changes. */
export const PHONE_RECORDS = {
  exerciseNotes: (number) => ({ barbell_bench: `Grip ${number}` }),
  // The id is the key here, so another number can give another entry rather than a new rating for
  // the same session.
  sessionRatings: (number) => ({ [id(number)]: { rating: 3, reason: 'enjoyed' } }),
  // The target runs from 60 to 99 kg against a fixed start of 80, so it lies below the start for 0
  // to 19, equals it at 20 and lies above it for 21 to 39.
  weightGoal: (number) => ({ targetKg: 60 + (number % 40), startKg: 80, startDate: AT, targetDate: AT }),
  savedMeals: (number) => [
    savedMealFrom([sampleMeal(number)], { id: id(number), name: 'Lunch', now: timeOf(number) }),
  ],
  careCheckIns: (number) => [
    { sessionId: id(number), atUtc: timeOf(number), painBefore: 3, painAfter: 2, redFlag: false },
  ],
  physiqueSettings: (number) => ({ everyWeeks: number % 2 ? 2 : 4, reminders: true }),
  // Only the score changes, and it takes the number as it is, without a limit.
  gameSaves: (number) => ({
    math: {
      board: [],
      fixed: [],
      solution: [],
      score: number,
      round: 1,
      guesses: [],
      target: '1 + 1',
      choices: [2, 3],
      answer: 2,
      elapsed: 0,
      size: 0,
    },
  }),
} satisfies Settings<AppState>;
