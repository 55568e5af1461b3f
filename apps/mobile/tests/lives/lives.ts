/*
 * Describes invented people whose days are played through the app: who they are, when they train
 * and eat, and what befalls them on which day. The first half builds Change functions, which take
 * the state and the time and give back a new state. The table at the end keeps them by day number,
 * beside rules that turn a day number into a workout or a menu. One Ramadan window is shared, so a
 * life's first day, its fasting event and its menu have to agree. Nothing is played here; the
 * table only answers when asked about a day.
 */
import type { ProgramAdjustment, TrainingStyle } from '@velmo/contracts';
import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { type HybridPreset, hybridProfilePatch, withAdaptiveLimits } from '@velmo/training-engine';
import { plannedAnew } from '../../src/domain/basics/planned-anew';
import { withSetup } from '../../src/domain/nutrition/setup/save-setup';
import {
  prefsOfSetup,
  readSetup,
  type SetupForm,
  startingSetupForm,
} from '../../src/domain/nutrition/setup/setup-form';
import { latestBodyweightKg } from '../../src/domain/person/body/bodyweight';
import { newWeightGoal } from '../../src/domain/person/body/weight-goal';
import { withAnswer } from '../../src/domain/person/health/check-in';
import { addGym, switchGym } from '../../src/domain/person/places/gyms';
import { withPowerlifting } from '../../src/domain/training/powerlifting/change-settings';
import { meetDateIn } from '../../src/domain/training/powerlifting/meet-dates';
import { withAdjustment } from '../../src/domain/training/program/adjustment-changes';
import { daysPatch } from '../../src/domain/training/program/basics-changes';
import { applyHybrid } from '../../src/domain/training/style/reversible-change';
import { withPainfulExercise } from '../../src/domain/workout/live/replace-exercise';
import type { AppState } from '../../src/state/app-state';
import type { RamadanSettings } from '../../src/state/records/ramadan-settings';
import type { Strength, WorkoutDay } from './workouts';

/**
 * A step from one state to the next. The time comes in as an argument, so the played clock counts
 * and not the real one. Two steps join by giving the result of one to the other, as on days when
 * two things happen at once.
 */
type Change = (state: AppState, now: string) => AppState;

/**
 * Day numbers count from 0 at firstDay. The functions by day have to answer for days past the
 * stated length too, as a run can be made longer.
 */
export type Life = {
  /**
   * A plain ISO date. Menus that ask isRamadan repeat it as a literal, so the two have to change
   * together.
   */
  readonly firstDay: string;
  /**
   * The last day played is days - 1, so 120 ends with day 119. Events at later numbers wait for a
   * run with LIFE_DAYS set higher: day 320 needs at least 321.
   */
  readonly days: number;
  readonly firstName: string;
  readonly sex: 'male' | 'female';
  readonly birthYear: number;
  readonly heightCm: number;
  /** The weight, and how much of it comes or goes each week. */
  readonly weightKg: number;
  /**
   * Signed, and applied at the weekly weighing. With 118 kg, -0.5 a week and a lastWeightDay of
   * 70, the trend reaches 118 - 5 = 113 kg and stays there, which is what the question on day 100
   * about an unmoving weight rests on.
   */
  readonly weeklyKg: number;
  /** From then on it stays. */
  readonly lastWeightDay?: number;
  readonly place: EquipmentTemplate;
  /** Egypt, where nothing stands. */
  readonly country?: string;
  /** Kilograms, where nothing stands. */
  readonly unit?: 'lb';
  /** The phone has no network on such days. */
  readonly isOffline?: (day: number) => boolean;
  readonly goal: AppState['profile']['goal'];
  /** Lifting, where nothing stands. */
  readonly style?: TrainingStyle;
  readonly experience: AppState['profile']['experience'];
  /**
   * Their count becomes daysPerWeek at setup, so [0, 2, 4] asks for three days. An event that
   * changes the days changes the state and leaves this list as it was.
   */
  readonly weekdays: readonly number[];
  readonly minutes: number;
  /**
   * What the person can really do. It is handed to train for each workout and is not part of the
   * setup, so the app has to learn it from the logged sets.
   */
  readonly strength: Strength;
  /** They log their sets, and never say how hard one was. */
  readonly neverRates?: true;
  /**
   * A fixed time, or one by day for people whose weeks differ. On days for which the state gives a
   * Ramadan training time, that one goes first.
   */
  readonly trainsAt: string | ((day: number) => string);
  /** By day, from 0; as planned where nothing stands. */
  readonly workouts: (day: number) => WorkoutDay;
  /** What happens on a day, in the morning. */
  readonly events: Readonly<Record<number, readonly [string, Change]>>;
  /** What they write to the coach on a day, in the morning. They agree to what he proposes. */
  readonly writes?: Readonly<Record<number, string>>;
  /** The buttons that they press wherever they meet them, as they are printed. */
  readonly agreesTo?: RegExp;
  /**
   * The hour needs two digits, as the day is sorted by the text of its times. The food id has to
   * be in the food database or the day fails with an error. An empty list is a day on which
   * nothing is logged.
   */
  readonly eats: (day: number) => readonly (readonly [clock: string, food: string, grams: number])[];
};

/**
 * Both ends count: within(day, 10, 16) covers seven days.
 */
const within = (day: number, first: number, last: number): boolean => first <= day && day <= last;

/**
 * The id depends on the region alone, so a second pain in the same region carries the same id as
 * the first, however many days lie between them.
 */
const hurts =
  (region: 'knee' | 'shoulder' | 'lower_back', days: number): Change =>
  (state, now) => {
    // The end is counted from the moment of the event. Five days are 5 × 86,400,000 = 432,000,000
    // ms, so the injury ends at the UTC time of day at which it began.
    const injury: ProgramAdjustment = {
      id: `pain-${region}`,
      kind: 'injury',
      muscles: [],
      exerciseIds: [],
      regions: [region],
      startsAtUtc: now,
      endsAtUtc: new Date(Date.parse(now) + days * 86_400_000).toISOString(),
      source: 'user',
    };
    return { ...state, profile: withAdjustment(state.profile, injury, now) };
  };

/**
 * The trainingTime given here takes the place of the life's own trainsAt while the fast lasts.
 * Iftar is 17:40 for the whole month, and the fasting menus start at 17:50 or later to fit it.
 */
const fasts =
  (days: Pick<RamadanSettings, 'startDate' | 'endDate'>, trainingTime: string): Change =>
  (state) => ({
    ...state,
    ramadan: {
      enabled: true,
      ...days,
      iftarTime: '17:40',
      suhoorTime: '05:00',
      trainingTime,
      demand: 'lighter',
    },
  });

/**
 * Starts from the latest weight in the state. Without one the target itself becomes the start,
 * which makes a goal with nothing to gain or lose. The one goal that writes its start out by hand,
 * 86.6 kg on day 100, follows the trend of its life: 88 - 0.1 × 14 weeks.
 */
const aimsAt =
  (kg: number, weeks: number): Change =>
  (state, now) => ({
    ...state,
    weightGoal: newWeightGoal(latestBodyweightKg(state) ?? kg, kg, weeks, now),
  });

/**
 * Replaces the list of lift goals, so a person has one at a time. The load is in kilograms even
 * for someone who reads pounds: 250 lb is entered as 113.4 and 135 lb as 61.235.
 */
const aimsToLift =
  (exerciseId: string, loadKg: number, reps: number): Change =>
  (state, createdAtUtc) => ({
    ...state,
    liftGoals: [{ id: crypto.randomUUID(), exerciseId, loadKg, reps, createdAtUtc }],
  });

/**
 * Fills in the food form from the app's starting answers and lays the given ones over them. The
 * spread is shallow, so an answer that is itself an object, such as prefs, has to come complete.
 */
const setsUpFood =
  (answers: Partial<SetupForm>): Change =>
  (state, now) => {
    const form = { ...startingSetupForm(state, now), ...answers };
    const read = readSetup(form, state, now);
    const prefs = prefsOfSetup(form, undefined, now);
    // An incomplete form stops the life here, because the days after it would otherwise be played
    // without the setup that the story tells of.
    if (!read.body || !prefs) throw new Error('The food setup is not complete');
    // The check above has shown that body is there. Naming it again after the spread passes that
    // on to the type.
    return withSetup(state, form, { ...read, body: read.body }, prefs, {
      now,
      newId: () => crypto.randomUUID(),
    });
  };

/**
 * Changes a few fields on a copy of the starting prefs, so the others keep their values. The
 * caller's answers are spread last and would win even over the budget and prefs set here.
 */
const studentFood =
  (answers: Partial<SetupForm>): Change =>
  (state, now) => {
    const { prefs } = startingSetupForm(state, now);
    const poor = {
      ...prefs,
      diet: 'vegetarian',
      kitchen: 'microwave',
      eatingContext: 'dorm',
      budget: { ...prefs.budget, tier: 1 },
    } as const;
    // Both calls of startingSetupForm get the same state and time, so the copied prefs belong to
    // the same form that setsUpFood then starts from.
    return setsUpFood({ prefs: poor, budget: '3', ...answers })(state, now);
  };

const sits: Change = (state) => withAdaptiveLimits(state, { seatedOnly: true, noLegWork: true });

const feels =
  (answer: Parameters<typeof withAnswer>[1]): Change =>
  (state, now) =>
    withAnswer(state, answer, now);

/** The first place has nothing but this. */
const hasOnly =
  (...kit: readonly string[]): Change =>
  (state) => {
    // Walks over the ids that the state already lists. Those in the kit become present and the
    // others unknown, not absent. An id has to be listed in the state to have an effect here.
    const { availability } = state.equipment;
    const present = Object.keys(availability).map((id) => [id, kit.includes(id) ? 'present' : 'unknown']);
    const equipment = { ...state.equipment, availability: Object.fromEntries(present) };
    // equipment comes after the spread, so the new list wins over the one that plannedAnew brings
    // along. Since no id leaves the list, a later call can name more of them, as the one that adds
    // a pull-up bar does.
    return { ...plannedAnew(state), equipment };
  };

/**
 * Takes the count from the list, so the two cannot disagree: trainsOn(1, 4) asks for two days. The
 * life with changing shifts calls it every 14 days, in step with the turns of its trainsAt.
 */
const trainsOn =
  (...weekdays: readonly number[]): Change =>
  (state) => ({
    ...state,
    profile: applyHybrid(state.profile, { daysPerWeek: weekdays.length, scheduledWeekdays: [...weekdays] })
      .profile,
  });

/**
 * The patch is worked out from the profile of that day and not from the one of the setup, so a
 * second preset builds on what the first one left.
 */
const runs =
  (preset: HybridPreset['id']): Change =>
  (state, now) => ({
    ...state,
    profile: applyHybrid(state.profile, hybridProfilePatch(preset, state.profile, now)).profile,
  });

const competesIn =
  (weeks: number): Change =>
  (state, now) => {
    // The date is counted in the time zone of the state. By plain count, eight weeks from day 63
    // come to day 119, the last one of a life of 120 days, and twelve weeks from day 5 come to day
    // 89.
    const meet = { dateUtc: meetDateIn(weeks, now, state.timezone), federation: 'other' as const };
    return withPowerlifting(state, { meet }, [], now);
  };

/**
 * Both ends belong to it, which makes 30 days. A life from 2027-01-09 reaches it on day 30 and one
 * from 2027-01-02 on day 37, and their fasts events stand at those numbers. Moving a firstDay
 * means moving the event as well.
 */
const RAMADAN = { startDate: '2027-02-08', endDate: '2027-03-09' };
/** Counted from the first day of a life. */
const isRamadan = (day: number, firstDay: string): boolean => {
  // A date without a time is read as midnight UTC, and whole days added to it stay at midnight, so
  // summer time cannot shift the result by a day.
  const date = new Date(Date.parse(firstDay) + day * 86_400_000).toISOString().slice(0, 10);
  // ISO dates sort as text in the order of time, so no parsing is needed to compare them.
  return RAMADAN.startDate <= date && date <= RAMADAN.endDate;
};

/**
 * The order matters, as the menus cut this list by position: slice(0, 2) leaves out the evening,
 * slice(1) leaves out the morning, slice(1, 2) is the midday meal alone and slice(2) the evening
 * meal alone.
 */
const USUAL_FOOD = [
  ['09:00', 'eg-ful-oil-lemon', 250],
  ['14:30', 'eg-koshary', 450],
  ['20:30', 'eg-chicken-grilled', 250],
] as const;
/**
 * The first dish comes ten minutes after the iftar of 17:40. Menus cut this list too: slice(1)
 * drops the soup and slice(0, 2) drops the rice.
 */
const FASTING_FOOD = [
  ['17:50', 'eg-lentil-soup', 250],
  ['18:10', 'eg-chicken-grilled', 250],
  ['18:15', 'eg-white-rice', 250],
] as const;

/**
 * The keys are the names that LIFE accepts. In a workouts rule the first test that fits decides,
 * and time away is tested before anything else. An event or message placed on an away day would
 * not happen, so keep the two apart. Words such as 'skips' or 'tired' show only on days for which
 * the app plans a workout.
 */
export const LIVES: Readonly<Record<string, Life>> = {
  /** Two months at sea without a network, with the dumbbells of the ship. */
  lina: {
    firstDay: '2026-03-01',
    days: 70,
    firstName: 'Lina',
    sex: 'female',
    birthYear: 1994,
    heightCm: 168,
    weightKg: 63,
    weeklyKg: 0,
    place: 'home',
    // Day 0 is still played with a network; from day 1 on there is none until the end.
    isOffline: (day) => day > 0,
    goal: 'hypertrophy',
    experience: 'intermediate',
    weekdays: [0, 2, 4],
    minutes: 45,
    strength: { ofBarbell: 60, perDumbbell: 26, ofMachine: 60, bodyweightReps: 14, weeklyGain: 0.008 },
    trainsAt: '18:00',
    // The app stays shut for the 14 days from 44 to 57, and the remaining days up to 69 show how
    // it takes her back. Day 23 is the one missed workout before that.
    workouts: (day) => (within(day, 44, 57) ? 'away' : day === 23 ? 'skips' : 'asPlanned'),
    events: {
      9: ['is tired', feels({ energy: 'low' })],
      16: ['the Romanian deadlift hurts', (state, now) => withPainfulExercise(state, 'db_rdl', now)],
    },
    eats: () => [],
  },

  month: {
    firstDay: '2027-01-09',
    days: 37,
    firstName: 'كريم',
    sex: 'male',
    birthYear: 1996,
    heightCm: 176,
    weightKg: 82,
    weeklyKg: -0.3,
    place: 'gym',
    goal: 'hypertrophy',
    experience: 'intermediate',
    weekdays: [0, 2, 4],
    minutes: 60,
    strength: { ofBarbell: 90, perDumbbell: 30, ofMachine: 80, bodyweightReps: 14, weeklyGain: 0.01 },
    trainsAt: '18:30',
    workouts: (day) => {
      if (within(day, 10, 16)) return 'away';
      // A table for single days: 5 is tired and 22 ends early. Other numbers give undefined and
      // fall through to 'asPlanned'.
      return ({ 5: 'tired', 22: 'endsEarly' } as const)[day] ?? 'asPlanned';
    },
    events: {
      6: ['slept badly', (state, now) => withAnswer(state, { sleep: 'poor', energy: 'low' }, now)],
      18: ['a knee hurts', hurts('knee', 14)],
      23: ['travels to a hotel', (state) => addGym(state, crypto.randomUUID(), 'فندق شرم', 'hotel')],
      27: ['comes home', (state) => switchGym(state, state.gymProfiles?.[0]?.id ?? state.equipment.id)],
      30: ['Ramadan begins', fasts(RAMADAN, '20:30')],
    },
    eats: (day) => {
      if (isRamadan(day, '2027-01-09')) return FASTING_FOOD;
      // Days such as 3, 8 and 18 leave a remainder of 3 and stay empty. From day 30 on the fast
      // answers first and this line is no longer reached.
      return day % 5 === 3 ? [] : USUAL_FOOD;
    },
  },
  sam: {
    firstDay: '2027-01-09',
    days: 35,
    firstName: 'Sam',
    sex: 'male',
    birthYear: 1990,
    heightCm: 182,
    weightKg: 84,
    weeklyKg: 0,
    place: 'gym',
    unit: 'lb',
    // The shoulder pain of day 8 lasts five days, so it both begins and ends within the days 4 to
    // 16 without a network.
    isOffline: (day) => within(day, 4, 16),
    goal: 'hypertrophy',
    experience: 'intermediate',
    weekdays: [0, 2, 4],
    minutes: 60,
    strength: { ofBarbell: 100, perDumbbell: 32, ofMachine: 90, bodyweightReps: 15, weeklyGain: 0.02 },
    // Each workout ends on the next day.
    trainsAt: '23:20',
    workouts: () => 'asPlanned',
    events: {
      8: ['a shoulder hurts, without a network', hurts('shoulder', 5)],
      20: ['trains at home', (state) => addGym(state, crypto.randomUUID(), 'Home', 'home')],
    },
    eats: () => [],
  },
  mona: {
    firstDay: '2027-01-02',
    days: 120,
    firstName: 'منى',
    sex: 'female',
    birthYear: 2001,
    heightCm: 162,
    weightKg: 71,
    weeklyKg: -0.35,
    lastWeightDay: 105,
    place: 'home',
    goal: 'general',
    experience: 'beginner',
    weekdays: [0, 2, 4],
    minutes: 30,
    strength: { ofBarbell: 40, perDumbbell: 16, ofMachine: 40, bodyweightReps: 10, weeklyGain: 0.02 },
    trainsAt: '19:00',
    workouts: (day) => {
      // The second range lies beyond day 119 and counts only in a longer run, like the days 150 to
      // 154 below, which go with the illness of days 150 to 152.
      if (within(day, 44, 56) || within(day, 200, 213)) return 'away';
      if (within(day, 150, 154)) return 'skips';
      // Skips on days such as 4, 13 and 22, and ends early on 5, 16 and 27. Day 148 fits both, and
      // the skip wins because it is tested first.
      return day % 9 === 4 ? 'skips' : day % 11 === 5 ? 'endsEarly' : 'asPlanned';
    },
    events: {
      2: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.35, trend: true })],
      3: ['wants to weigh 66 kg', aimsAt(66, 16)],
      9: ['period, moderate', feels({ cycleSymptoms: 'moderate' })],
      37: [
        'Ramadan begins, period strong',
        (state, now) => fasts(RAMADAN, '20:30')(feels({ cycleSymptoms: 'strong' })(state, now), now),
      ],
      70: ['joins a gym', (state) => addGym(state, crypto.randomUUID(), 'الجيم', 'gym')],
      93: ['period, strong', feels({ cycleSymptoms: 'strong' })],
      110: ['wants to keep the weight', setsUpFood({ goal: 'maintain' })],
      150: ['is ill', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      151: ['is ill', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      152: ['is ill', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      177: ['period, strong', feels({ cycleSymptoms: 'strong' })],
      230: ['a shoulder hurts', hurts('shoulder', 21)],
      260: [
        'wants four days',
        (state) => ({ ...state, profile: applyHybrid(state.profile, daysPatch(state.profile, 4)).profile }),
      ],
      320: ['is pregnant', setsUpFood({ context: 'pregnancy' })],
    },
    eats: (day) => {
      if (isRamadan(day, '2027-01-02')) return FASTING_FOOD;
      // Outside the fast, days 2, 5, 8 and so on are empty and the others have two meals without
      // the evening one. During the fast there are no gaps.
      return day % 3 === 2 ? [] : USUAL_FOOD.slice(0, 2);
    },
  },
  omar: {
    firstDay: '2027-01-02',
    days: 120,
    firstName: 'عمر',
    sex: 'male',
    birthYear: 1994,
    heightCm: 180,
    weightKg: 90,
    weeklyKg: 0.1,
    place: 'gym',
    goal: 'strength',
    experience: 'advanced',
    weekdays: [0, 1, 3, 4],
    minutes: 75,
    strength: { ofBarbell: 140, perDumbbell: 45, ofMachine: 120, bodyweightReps: 22, weeklyGain: 0.003 },
    trainsAt: '18:00',
    workouts: (day) => {
      if (within(day, 200, 211)) return 'away';
      // Skips on days 6, 19, 32 and so on, and is tired on 8, 18, 28 and so on. Day 58 fits both
      // and is skipped.
      return day % 13 === 6 ? 'skips' : day % 10 === 8 ? 'tired' : 'asPlanned';
    },
    agreesTo: /^\[(ابدأ أسبوع تخفيف|Start a lighter week)\]$/,
    events: {
      10: ['wants to gain two kilos', aimsAt(92, 24)],
      12: ['wants to squat 120 kg five times', aimsToLift('barbell_squat', 120, 5)],
      37: ['Ramadan begins', fasts(RAMADAN, '21:00')],
      270: ['a shoulder hurts', hurts('shoulder', 14)],
    },
    // Logs every day without a gap: fasting food on days 37 to 66 and all three usual meals
    // otherwise.
    eats: (day) => (isRamadan(day, '2027-01-02') ? FASTING_FOOD : USUAL_FOOD),
  },
  hassan: {
    firstDay: '2027-01-02',
    days: 120,
    firstName: 'حسن',
    sex: 'male',
    birthYear: 1959,
    heightCm: 172,
    weightKg: 88,
    weeklyKg: -0.1,
    place: 'gym',
    goal: 'general',
    experience: 'beginner',
    weekdays: [0, 3],
    minutes: 45,
    strength: { ofBarbell: 40, perDumbbell: 12, ofMachine: 45, bodyweightReps: 8, weeklyGain: 0.008 },
    trainsAt: '10:30',
    workouts: (day) => {
      if (within(day, 150, 163)) return 'away';
      // Every seventeenth day from day 8 on is skipped: 8, 25, 42. The range from 209 on starts
      // with the cold of that day and needs a longer run.
      return within(day, 209, 214) || day % 17 === 8 ? 'skips' : 'asPlanned';
    },
    events: {
      0: ['a knee hurts', hurts('knee', 80)],
      37: ['Ramadan begins', fasts(RAMADAN, '20:30')],
      60: [
        'wants three days',
        (state) => ({ ...state, profile: applyHybrid(state.profile, daysPatch(state.profile, 3)).profile }),
      ],
      100: [
        'wants to weigh 85 kg',
        (state, now) => ({ ...state, weightGoal: newWeightGoal(86.6, 85, 16, now) }),
      ],
      209: ['has a cold', (state, now) => withAnswer(state, { sleep: 'poor', energy: 'low' }, now)],
      250: ['the knee hurts again', hurts('knee', 21)],
    },
    eats: (day) => {
      if (isRamadan(day, '2027-01-02')) return FASTING_FOOD;
      // Odd days are empty and even days have the first two meals. The fast is tested before this,
      // so days 37 to 66 are logged one after the other.
      return day % 2 ? [] : USUAL_FOOD.slice(0, 2);
    },
  },
  nadia: {
    firstDay: '2027-01-16',
    days: 120,
    firstName: 'نادية',
    sex: 'female',
    birthYear: 1975,
    heightCm: 158,
    weightKg: 63,
    weeklyKg: 0.02,
    place: 'home_gym',
    goal: 'hypertrophy',
    experience: 'intermediate',
    weekdays: [0, 2, 4, 6],
    minutes: 45,
    strength: { ofBarbell: 48, perDumbbell: 15, ofMachine: 40, bodyweightReps: 9, weeklyGain: 0.006 },
    neverRates: true,
    trainsAt: '06:45',
    // The flu of days 71 to 73 leads straight into the days 74 to 80 away, and days 81 to 84 are
    // the tired way back. Days 100 to 104 are tired as well, beginning with the bad nights of 100
    // to 103.
    workouts: (day) => {
      if (within(day, 74, 80)) return 'away';
      if (within(day, 71, 73) || day === 15 || day === 96) return 'skips';
      return within(day, 81, 84) || within(day, 100, 104) ? 'tired' : 'asPlanned';
    },
    events: {
      4: ['sets up food, to keep the weight', setsUpFood({ goal: 'maintain', trend: true })],
      23: ['Ramadan begins', fasts(RAMADAN, '16:15')],
      71: ['has the flu', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      72: ['has the flu', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      73: ['has the flu', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      100: ['slept badly', feels({ sleep: 'poor' })],
      101: ['slept badly', feels({ sleep: 'poor' })],
      102: ['slept badly', feels({ sleep: 'poor', energy: 'low' })],
      103: ['slept badly', feels({ sleep: 'poor' })],
    },
    // Lunch, or iftar, and seldom anything else.
    eats: (day) => {
      // During the fast odd days have chicken and rice without the soup, and even days are not
      // logged.
      if (isRamadan(day, '2027-01-16')) return day % 2 ? FASTING_FOOD.slice(1) : [];
      // Days 1, 5, 9 and so on add the morning meal; the others have the midday meal alone.
      return day % 4 === 1 ? USUAL_FOOD.slice(0, 2) : USUAL_FOOD.slice(1, 2);
    },
  },
  adam: {
    firstDay: '2027-06-06',
    days: 120,
    firstName: 'Adam',
    sex: 'male',
    birthYear: 2004,
    heightCm: 178,
    weightKg: 70,
    weeklyKg: 0.05,
    place: 'calisthenics_park',
    unit: 'lb',
    goal: 'calisthenics',
    experience: 'beginner',
    weekdays: [1, 2, 4, 5],
    minutes: 60,
    strength: { ofBarbell: 60, perDumbbell: 20, ofMachine: 50, bodyweightReps: 12, weeklyGain: 0.02 },
    trainsAt: '17:30',
    workouts: (day) => {
      if (within(day, 62, 75)) return 'away';
      // During the exams just the multiples of 3 are trained, and tired: 24, 27 and 30. Both
      // events about the exams, on days 22 and 26, fall on skipped days.
      if (within(day, 22, 31)) return day % 3 === 0 ? 'tired' : 'skips';
      // Ends early on every sixteenth day from day 3 on: 3, 19, 35, 51. Day 67 would be next, but
      // it lies in the time away.
      return day % 16 === 3 ? 'endsEarly' : 'asPlanned';
    },
    events: {
      22: ['exams', feels({ sleep: 'poor', energy: 'low' })],
      26: ['exams', feels({ sleep: 'poor', energy: 'low' })],
      92: ['a shoulder hurts', hurts('shoulder', 10)],
    },
    eats: () => [],
  },
  tarek: {
    firstDay: '2027-01-30',
    days: 120,
    firstName: 'Tarek',
    sex: 'male',
    birthYear: 1986,
    heightCm: 183,
    weightKg: 96,
    weeklyKg: -0.25,
    place: 'crossfit_box',
    unit: 'lb',
    goal: 'general',
    style: 'crossfit',
    experience: 'intermediate',
    weekdays: [0, 1, 3, 5],
    minutes: 60,
    strength: { ofBarbell: 110, perDumbbell: 32, ofMachine: 90, bodyweightReps: 20, weeklyGain: 0.006 },
    trainsAt: '06:15',
    workouts: (day) => {
      if (within(day, 58, 66)) return 'away';
      // Skips on days 9, 23, 37 and so on, and is tired on 7, 16, 25 and so on. Day 79 fits both
      // and counts as skipped.
      return day % 14 === 9 ? 'skips' : day % 9 === 7 ? 'tired' : 'asPlanned';
    },
    events: {
      2: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.5, trend: true })],
      5: ['wants to weigh 90 kg', aimsAt(90, 24)],
      9: ['Ramadan begins', fasts(RAMADAN, '22:00')],
      20: ['wants to squat 100 kg five times', aimsToLift('barbell_squat', 100, 5)],
      80: ['a knee hurts', hurts('knee', 14)],
    },
    // The fast covers days 9 to 38 without a gap. Before and after it, every day with a remainder
    // of 3 is empty, such as 3, 7, 39 and 43.
    eats: (day) => (isRamadan(day, '2027-01-30') ? FASTING_FOOD : day % 4 === 3 ? [] : USUAL_FOOD),
  },
  dina: {
    firstDay: '2027-03-14',
    days: 120,
    firstName: 'Dina',
    sex: 'female',
    birthYear: 1992,
    heightCm: 170,
    weightKg: 57,
    // She wants to gain, and loses.
    weeklyKg: -0.08,
    place: 'gym',
    goal: 'endurance',
    experience: 'advanced',
    weekdays: [0, 1, 2, 4, 5],
    minutes: 60,
    strength: { ofBarbell: 70, perDumbbell: 20, ofMachine: 65, bodyweightReps: 18, weeklyGain: 0.004 },
    trainsAt: '21:00',
    // Skips on days 7, 19, 31 and so on, and is tired on 9, 24, 39 and so on. The two never meet:
    // the first numbers leave 1 when divided by 3 and the second leave 0, so the order of the
    // tests does not matter here.
    workouts: (day) => (day % 12 === 7 ? 'skips' : day % 15 === 9 ? 'tired' : 'asPlanned'),
    agreesTo: /^\[(Apply change|Start a lighter week)\]$/,
    events: {
      1: ['sets up food, to gain weight', setsUpFood({ goal: 'gain', rateKgPerWeek: 0.25, trend: true })],
      3: ['wants to weigh 60 kg', aimsAt(60, 16)],
      8: ['wants to bench 45 kg eight times', aimsToLift('barbell_bench', 45, 8)],
      30: ['travels for work', (state) => addGym(state, crypto.randomUUID(), 'Hotel', 'hotel')],
      37: ['comes home', (state) => switchGym(state, state.gymProfiles?.[0]?.id ?? state.equipment.id)],
      58: ['the lower back hurts', hurts('lower_back', 12)],
      85: [
        'wants three days',
        (state) => ({ ...state, profile: applyHybrid(state.profile, daysPatch(state.profile, 3)).profile }),
      ],
    },
    // Full meals every day beside a falling weight: day 7 weighs 57 - 0.08 - 0.2 = 56.72 kg, while
    // her goal is 60.
    eats: () => USUAL_FOOD,
  },
  hala: {
    firstDay: '2027-01-23',
    days: 120,
    firstName: 'هالة',
    sex: 'female',
    birthYear: 1993,
    heightCm: 165,
    weightKg: 69,
    weeklyKg: -0.3,
    lastWeightDay: 95,
    place: 'gym',
    goal: 'hypertrophy',
    experience: 'intermediate',
    weekdays: [0, 2, 4],
    minutes: 45,
    strength: { ofBarbell: 60, perDumbbell: 18, ofMachine: 55, bodyweightReps: 9, weeklyGain: 0.012 },
    // A nurse: two weeks of early shifts, then two of late ones.
    trainsAt: (day) => (day % 28 < 14 ? '17:30' : '09:30'),
    workouts: (day) => {
      if (within(day, 90, 99)) return 'away';
      // Days 66 to 69 go with the fever that begins on day 66. Apart from them every nineteenth
      // day is skipped: 11, 30, 49, 87.
      if (within(day, 66, 69) || day % 19 === 11) return 'skips';
      // Six tired days follow the fever, 70 to 75. Otherwise days 5, 13, 21 and so on fail.
      return within(day, 70, 75) ? 'tired' : day % 8 === 5 ? 'fails' : 'asPlanned';
    },
    events: {
      1: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.3, trend: true })],
      2: ['wants to weigh 66 kg', aimsAt(66, 14)],
      6: ['wants to squat 45 kg eight times', aimsToLift('barbell_squat', 45, 8)],
      14: ['late shifts: other days', trainsOn(1, 3, 6)],
      16: ['Ramadan begins', fasts(RAMADAN, '21:30')],
      28: ['early shifts: other days', trainsOn(0, 2, 4)],
      33: ['slept after a night shift', feels({ sleep: 'poor' })],
      42: ['late shifts: other days', trainsOn(1, 3, 6)],
      56: ['early shifts: other days', trainsOn(0, 2, 4)],
      66: ['has a fever', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      67: ['has a fever', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      68: ['has a fever', feels({ energy: 'low', restRequested: true })],
      70: ['late shifts: other days', trainsOn(1, 3, 6)],
      84: ['early shifts: other days', trainsOn(0, 2, 4)],
      105: ['wants to keep the weight', setsUpFood({ goal: 'maintain' })],
    },
    eats: (day) => {
      // During the fast, days 16 to 45, the days with a remainder of 3 are empty: 19, 23, 27 and
      // so on.
      if (isRamadan(day, '2027-01-23')) return day % 4 === 3 ? [] : FASTING_FOOD;
      // Days 2, 7, 12 and so on are empty. Of the others, multiples of 3 leave out the morning
      // meal. Day 12 is such a multiple too, but the empty day is tested first.
      return day % 5 === 2 ? [] : day % 3 ? USUAL_FOOD : USUAL_FOOD.slice(1);
    },
  },
  george: {
    firstDay: '2027-05-30',
    days: 120,
    firstName: 'George',
    sex: 'male',
    birthYear: 1967,
    heightCm: 177,
    weightKg: 87,
    weeklyKg: -0.2,
    place: 'home',
    goal: 'general',
    experience: 'beginner',
    weekdays: [1, 3, 5],
    minutes: 30,
    strength: { ofBarbell: 45, perDumbbell: 12, ofMachine: 45, bodyweightReps: 7, weeklyGain: 0.012 },
    trainsAt: '08:45',
    workouts: (day) => {
      if (within(day, 55, 67)) return 'away';
      // Skips from day 30 on, when the cold begins. Its last event is on day 32, and one more day
      // is skipped after it.
      if (within(day, 30, 33)) return 'skips';
      // Ends early on days 10, 52, 73 and so on, and fails on 8, 21, 34 and so on. Day 73 fits
      // both and ends early.
      return day % 21 === 10 ? 'endsEarly' : day % 13 === 8 ? 'fails' : 'asPlanned';
    },
    events: {
      0: [
        'has bands alone, and a new knee',
        (state, now) => hurts('knee', 56)(hasOnly('bodyweight', 'wall', 'bands')(state, now), now),
      ],
      3: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.25 })],
      4: ['wants to weigh 85 kg', aimsAt(85, 12)],
      30: ['has a cold', feels({ energy: 'low', sleep: 'poor' })],
      31: ['has a cold', feels({ energy: 'low', restRequested: true })],
      32: ['has a cold', feels({ energy: 'low' })],
      95: ['wants two days', trainsOn(1, 4)],
    },
    // Days 5, 11, 17 and so on are empty. The other odd days have the first two meals, and even
    // days all three.
    eats: (day) => (day % 6 === 5 ? [] : day % 2 ? USUAL_FOOD.slice(0, 2) : USUAL_FOOD),
  },
  yassin: {
    firstDay: '2027-01-25',
    days: 120,
    firstName: 'ياسين',
    sex: 'male',
    birthYear: 2006,
    heightCm: 174,
    weightKg: 64,
    weeklyKg: 0.2,
    place: 'home_bar',
    goal: 'calisthenics',
    experience: 'intermediate',
    weekdays: [0, 2, 3, 5],
    minutes: 45,
    strength: { ofBarbell: 60, perDumbbell: 20, ofMachine: 50, bodyweightReps: 24, weeklyGain: 0.015 },
    trainsAt: '16:00',
    workouts: (day) => {
      if (within(day, 78, 88)) return 'away';
      // Two days longer than the illness itself, whose events run from day 52 to day 55.
      if (within(day, 52, 57)) return 'skips';
      // The tired days go before the rule for failing: day 61 leaves 6 when divided by 11 and
      // would fail, but it is still tired. Days 6, 17, 28 and so on do fail.
      return within(day, 58, 61) ? 'tired' : day % 11 === 6 ? 'fails' : 'asPlanned';
    },
    events: {
      5: ['sets up food, to gain weight', setsUpFood({ goal: 'gain', rateKgPerWeek: 0.2 })],
      6: ['wants to weigh 66 kg', aimsAt(66, 14)],
      14: ['Ramadan begins', fasts(RAMADAN, '16:30')],
      52: ['is ill', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      53: ['is ill', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      54: ['is ill', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      55: ['is ill', feels({ energy: 'low', restRequested: true })],
      100: ['travels', (state) => addGym(state, crypto.randomUUID(), 'بيت جدي', 'bodyweight')],
      107: ['comes home', (state) => switchGym(state, state.gymProfiles?.[0]?.id ?? state.equipment.id)],
    },
    // Every other time he forgets.
    eats: (day) => {
      // The pattern repeats every five days. Day 3 gives 21 % 5 = 1 and is empty, day 4 gives 28 %
      // 5 = 3 and is logged; the empty ones are 0, 3, 5, 8, 10 and so on. This comes before the
      // fast, so fasting days can be empty too.
      if ((day * 7) % 5 < 2) return [];
      // On even days of the fast the rice is left out.
      if (isRamadan(day, '2027-01-25')) return day % 2 ? FASTING_FOOD : FASTING_FOOD.slice(0, 2);
      // Even days have the midday meal alone.
      return day % 2 ? USUAL_FOOD : USUAL_FOOD.slice(1, 2);
    },
  },
  ruth: {
    firstDay: '2027-08-01',
    days: 120,
    firstName: 'Ruth',
    sex: 'female',
    birthYear: 1996,
    heightCm: 168,
    weightKg: 78,
    weeklyKg: 0.03,
    place: 'powerlifting_gym',
    unit: 'lb',
    goal: 'strength',
    style: 'powerlifting',
    experience: 'intermediate',
    weekdays: [1, 2, 4, 6],
    minutes: 90,
    strength: { ofBarbell: 95, perDumbbell: 22, ofMachine: 75, bodyweightReps: 10, weeklyGain: 0.007 },
    trainsAt: '19:30',
    workouts: (day) => {
      // Ten days, as the message of day 46 announces: ten days of holiday from the next day on.
      // The message has to stay on the day before, since nothing is written while away.
      if (within(day, 47, 56)) return 'away';
      // Days 90 to 92 follow the message of day 90, in which she gives up training for some days.
      if (day === 17 || within(day, 90, 92)) return 'skips';
      // Fails on days 8, 27, 46 and so on, and is tired on 11, 27, 43 and so on. Day 27 fits both
      // and fails.
      return day % 19 === 8 ? 'fails' : day % 16 === 11 ? 'tired' : 'asPlanned';
    },
    agreesTo: /^\[Start a lighter week\]$/,
    events: {
      24: ['wants to deadlift 250 lb five times', aimsToLift('barbell_deadlift', 113.4, 5)],
      63: ['enters a meet in eight weeks', competesIn(8)],
    },
    writes: {
      33: 'my shoulder hurts when I bench press',
      44: 'my shoulder is fine again',
      46: "I'm on holiday for ten days from tomorrow",
      90: 'I have a migraine, no training until Sunday',
    },
    eats: () => [],
  },
  sherif: {
    firstDay: '2027-09-04',
    days: 120,
    firstName: 'شريف',
    sex: 'male',
    birthYear: 1988,
    heightCm: 179,
    weightKg: 83,
    weeklyKg: -0.15,
    place: 'gym',
    goal: 'general',
    experience: 'intermediate',
    weekdays: [0, 3],
    minutes: 45,
    strength: { ofBarbell: 75, perDumbbell: 24, ofMachine: 65, bodyweightReps: 16, weeklyGain: 0.01 },
    // Counts from the first day and not by the calendar's own numbers: 6, 13, 20 and so on are the
    // seventh day of each week of this life and have the morning time.
    trainsAt: (day) => (day % 7 === 6 ? '07:45' : '18:45'),
    workouts: (day) => {
      if (within(day, 82, 91)) return 'away';
      // One week, beginning with the message of day 40 that there is too much work to train. The
      // app is still opened on these days, unlike on those away.
      if (within(day, 40, 46)) return 'skips';
      // Ends early on days 12, 29, 63 and so on, and is tired on 9, 24, 39 and so on. Day 114 fits
      // both and ends early.
      return day % 17 === 12 ? 'endsEarly' : day % 15 === 9 ? 'tired' : 'asPlanned';
    },
    events: {
      0: ['runs three times a week beside two days of lifting', runs('hybrid_run_focus')],
      15: ['sets up food, to keep the weight', setsUpFood({ goal: 'maintain', trend: true })],
      110: ['wants to lift more', runs('hybrid_balanced')],
    },
    writes: {
      40: 'الأسبوع ده عندي شغل كتير ومش هقدر أتمرن',
      61: 'كاحلي بيوجعني بعد الجري',
      72: 'كاحلي بقى كويس',
    },
    // Five days of full meals, then two without any, counted from the first day: 5 and 6 are
    // empty, then 12 and 13.
    eats: (day) => (day % 7 < 5 ? USUAL_FOOD : []),
  },
  fathy: {
    firstDay: '2027-01-11',
    days: 120,
    firstName: 'فتحي',
    sex: 'male',
    birthYear: 1956,
    heightCm: 170,
    weightKg: 76,
    weeklyKg: 0,
    place: 'home',
    goal: 'general',
    experience: 'beginner',
    weekdays: [1, 3, 6],
    minutes: 30,
    strength: { ofBarbell: 35, perDumbbell: 9, ofMachine: 35, bodyweightReps: 6, weeklyGain: 0.01 },
    trainsAt: '11:00',
    workouts: (day) => {
      // Three weeks of illness in which the app is opened only on multiples of 4: 64, 68, 72, 76
      // and 80. Day 64 has to be one of them, because his message about the illness is sent on it
      // and would be lost on an away day.
      if (within(day, 63, 83)) return day % 4 ? 'away' : 'skips';
      // The tired days begin with the message of day 84 that he is back. Outside both ranges days
      // 7, 30, 53 and 99 are skipped.
      return within(day, 84, 95) ? 'tired' : day % 23 === 7 ? 'skips' : 'asPlanned';
    },
    events: {
      28: ['Ramadan begins', fasts(RAMADAN, '16:00')],
      7: ['sets up food, to keep the weight', setsUpFood({ goal: 'maintain', trend: true })],
    },
    writes: {
      64: 'عندي التهاب رئوي والدكتور قال راحة أسبوعين',
      84: 'رجعت بعد المرض، عايز أبدأ بالراحة',
    },
    eats: (day) => {
      // During the fast multiples of 3 are empty, such as 30 and 33, and the other days have the
      // whole fasting menu.
      if (isRamadan(day, '2027-01-11')) return day % 3 ? FASTING_FOOD : [];
      // Even days have the morning meal alone, odd days the midday meal as well.
      return day % 2 ? USUAL_FOOD.slice(0, 2) : USUAL_FOOD.slice(0, 1);
    },
  },
  greta: {
    firstDay: '2027-04-12',
    days: 120,
    firstName: 'Greta',
    sex: 'female',
    birthYear: 1978,
    heightCm: 171,
    weightKg: 68,
    weeklyKg: -0.05,
    place: 'home',
    goal: 'general',
    experience: 'intermediate',
    weekdays: [1, 3, 6],
    minutes: 45,
    strength: { ofBarbell: 45, perDumbbell: 13, ofMachine: 45, bodyweightReps: 9, weeklyGain: 0.008 },
    // Days 5, 12, 19 and so on have the morning time, and from day 38 on the same days are those
    // of her run.
    trainsAt: (day) => (day % 7 === 5 ? '08:30' : '17:45'),
    workouts: (day) => {
      if (within(day, 74, 84)) return 'away';
      // The cold of day 50 and the four days after it.
      if (within(day, 50, 54)) return 'skips';
      // She runs whatever the plan says, until her back talks her into lifting.
      if (day < 38) return [0, 2, 5].includes(day % 7) ? 'runs' : 'skips';
      // From day 38 on one day a week stays a run: 40, 47, 61 and so on. Day 103 also fits the
      // rule for tired days, and the run wins.
      return day % 7 === 5 ? 'runs' : day % 16 === 7 ? 'tired' : 'asPlanned';
    },
    events: {
      20: ['slept badly', feels({ sleep: 'poor' })],
      50: ['has a cold', feels({ energy: 'low', sleep: 'poor', restRequested: true })],
      60: ['sets up food, to keep the weight', setsUpFood({ goal: 'maintain' })],
      100: ['wants four days', trainsOn(1, 3, 5, 6)],
    },
    writes: {
      10: 'I prefer running to weights',
      37: 'My back is stiff from sitting, I want to get stronger',
      95: 'my knee hurts when I run downhill',
      106: 'the knee is fine now',
    },
    // Nothing is logged before the food setup of day 60, nor on that day, as 60 is a multiple of
    // 4. After it come three full days and an empty one: 61 to 63 are full and 64 is empty.
    eats: (day) => (day >= 60 && day % 4 ? USUAL_FOOD : []),
  },
  tyler: {
    firstDay: '2027-02-20',
    days: 120,
    firstName: 'Tyler',
    sex: 'male',
    birthYear: 2008,
    heightCm: 181,
    weightKg: 66,
    weeklyKg: 0.2,
    place: 'home_gym',
    unit: 'lb',
    country: 'US',
    goal: 'hypertrophy',
    experience: 'beginner',
    weekdays: [1, 2, 3, 4, 5],
    minutes: 60,
    strength: { ofBarbell: 65, perDumbbell: 18, ofMachine: 55, bodyweightReps: 18, weeklyGain: 0.02 },
    // Multiples of 3 have the later time: 0, 3, 6 and so on.
    trainsAt: (day) => (day % 3 ? '16:30' : '20:15'),
    workouts: (day) => {
      if (within(day, 35, 41)) return 'away';
      // Five days from the message of day 82 on, which says that finals leave no room for
      // workouts.
      if (within(day, 82, 86)) return 'skips';
      // Skips on days 5, 17, 29 and so on, ends early on 8, 18, 28 and so on, and fails on 6, 23,
      // 57 and so on. Day 108 fits the last two and ends early.
      return day % 12 === 5 ? 'skips' : day % 10 === 8 ? 'endsEarly' : day % 17 === 6 ? 'fails' : 'asPlanned';
    },
    agreesTo: /^\[(Apply change|Start a lighter week)\]$/,
    events: {
      3: ['wants to bench 135 lb five times', aimsToLift('barbell_bench', 61.235, 5)],
      6: ['sets up food, to gain weight', setsUpFood({ goal: 'gain', rateKgPerWeek: 0.2, trend: true })],
      26: ['wants three days', trainsOn(1, 3, 5)],
      48: [
        'wants strength',
        (state) => ({ ...plannedAnew(state), profile: { ...state.profile, goal: 'strength' } }),
      ],
      60: ['joins a gym', (state) => addGym(state, crypto.randomUUID(), 'School gym', 'gym')],
      66: ['wants four days', trainsOn(1, 2, 4, 5)],
      75: ['reads kilos from now on', (state) => ({ ...state, unit: 'kg' })],
      90: [
        'wants muscle again',
        (state) => ({ ...plannedAnew(state), profile: { ...state.profile, goal: 'hypertrophy' } }),
      ],
    },
    writes: {
      14: 'I sprained my wrist playing basketball',
      25: 'wrist is ok again',
      82: 'finals this week, no workouts until Saturday',
      97: 'can we do more arms?',
    },
    // Days 1, 4, 7 and so on are empty. Of the others, odd days have all three meals and even days
    // leave out the morning one.
    eats: (day) => (day % 3 === 1 ? [] : day % 2 ? USUAL_FOOD : USUAL_FOOD.slice(1)),
  },
  manar: {
    firstDay: '2027-06-13',
    days: 120,
    firstName: 'منار',
    sex: 'female',
    birthYear: 1996,
    heightCm: 163,
    weightKg: 70,
    weeklyKg: 0.25,
    place: 'gym',
    goal: 'general',
    experience: 'intermediate',
    weekdays: [0, 2, 4],
    minutes: 45,
    strength: { ofBarbell: 50, perDumbbell: 14, ofMachine: 48, bodyweightReps: 8, weeklyGain: 0.004 },
    trainsAt: '10:00',
    workouts: (day) => {
      // Nine days away, as the message of day 59 says, starting with the day after it.
      if (within(day, 60, 68)) return 'away';
      // A mixed stretch in a fixed turn: day 22 gives 22 % 3 = 1 and is tired, 23 ends early and
      // 24 is skipped. The cast is needed because the array is typed as plain strings.
      if (within(day, 22, 40)) return ['skips', 'tired', 'endsEarly'][day % 3] as WorkoutDay;
      // Skips on days 9, 54, 69 and so on. From day 90 on, each multiple of 5 is tired: 90, 95,
      // 100. The two cannot meet, as the skipped numbers leave 4 when divided by 5.
      return day % 15 === 9 ? 'skips' : day >= 90 && day % 5 === 0 ? 'tired' : 'asPlanned';
    },
    events: {
      1: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.3, trend: true })],
      2: ['wants to weigh 65 kg', aimsAt(65, 18)],
      5: ['wants to squat 40 kg eight times', aimsToLift('barbell_squat', 40, 8)],
      19: ['tells it in her data', setsUpFood({ context: 'pregnancy' })],
      24: ['feels sick', feels({ energy: 'low', sleep: 'poor' })],
      31: ['feels sick', feels({ energy: 'low' })],
      72: ['trains at home from now on', (state) => addGym(state, crypto.randomUUID(), 'البيت', 'home')],
      98: ['slept badly', feels({ sleep: 'poor' })],
    },
    writes: {
      18: 'عرفت إني حامل',
      59: 'مسافرين الساحل ٩ أيام من بكرة',
      80: 'الحوض بيوجعني وأنا بتمرن',
    },
    // In the same days 22 to 40 as the mixed stretch of training she has only the morning meal.
    // This goes first, so day 24 is logged although 24 % 5 is 4, which leaves a day empty at other
    // times.
    eats: (day) => (within(day, 22, 40) ? USUAL_FOOD.slice(0, 1) : day % 5 === 4 ? [] : USUAL_FOOD),
  },
  /** Brittle bones and high blood pressure; she comes for her balance. */
  widad: {
    firstDay: '2027-03-21',
    days: 120,
    firstName: 'وداد',
    sex: 'female',
    birthYear: 1964,
    heightCm: 156,
    weightKg: 70,
    weeklyKg: -0.15,
    place: 'hotel',
    country: 'JO',
    goal: 'stability',
    experience: 'beginner',
    weekdays: [1, 4],
    minutes: 30,
    strength: { ofBarbell: 30, perDumbbell: 8, ofMachine: 32, bodyweightReps: 5, weeklyGain: 0.01 },
    trainsAt: '09:30',
    workouts: (day) => {
      if (within(day, 46, 52)) return 'away';
      // Together with the days away this makes one gap without training from day 38, when she
      // writes about her ankle, to day 60.
      if (within(day, 38, 45) || within(day, 53, 60)) return 'skips';
      // The tired return starts with the message of day 61 that the ankle is better. Beyond it
      // days 14, 34, 74 and so on are tired.
      return within(day, 61, 68) || day % 20 === 14 ? 'tired' : 'asPlanned';
    },
    events: {
      4: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.25, trend: true })],
      5: ['wants to weigh 67 kg', aimsAt(67, 24)],
      53: ['sleeps badly', feels({ sleep: 'poor' })],
      56: ['sleeps badly', feels({ sleep: 'poor', energy: 'low' })],
      75: ['wants three days', trainsOn(1, 3, 6)],
      103: ['trains at home', (state) => addGym(state, crypto.randomUUID(), 'البيت', 'bodyweight')],
    },
    writes: {
      2: 'عندي هشاشة عظام وضغط مرتفع',
      38: 'التوى كاحلي على الدرج',
      45: 'زوجي في المستشفى ولا أستطيع التمرين هذا الأسبوع',
      61: 'تحسّن كاحلي وأريد العودة إلى التمرين',
      90: 'أشعر بدوار عندما أقف',
      112: 'كيف أحسّن توازني؟',
    },
    eats: (day) => {
      if (day % 6 === 5) return [];
      // The midday dish changes between odd and even days. The evening one is missing on multiples
      // of 3, where an empty list is spread and adds nothing.
      return [
        ['08:00', 'ps-zeit-zaatar-bread', 120],
        ['14:00', day % 2 ? 'ps-maqluba-chicken' : 'eg-vegetable-soup', 300],
        ...(day % 3 ? [['20:00', 'eg-yogurt-cucumber', 200] as const] : []),
      ];
    },
  },
  /** She breastfeeds, sleeps when the baby does, and has two kettlebells. */
  megan: {
    firstDay: '2027-04-05',
    days: 120,
    firstName: 'Megan',
    sex: 'female',
    birthYear: 1993,
    heightCm: 174,
    weightKg: 81,
    weeklyKg: -0.2,
    place: 'home',
    country: 'US',
    unit: 'lb',
    goal: 'hypertrophy',
    style: 'hybrid_calisthenics',
    experience: 'intermediate',
    weekdays: [0, 2, 4, 6],
    minutes: 40,
    strength: { ofBarbell: 60, perDumbbell: 22, ofMachine: 55, bodyweightReps: 11, weeklyGain: 0.012 },
    // Three times in turn: day 0 at 13:10, day 1 at 20:40 and day 2 at 10:15. The remainder is 0,
    // 1 or 2, so there is an entry for each, and the cast tells the type so.
    trainsAt: (day) => ['13:10', '20:40', '10:15'][day % 3] as string,
    workouts: (day) => {
      // Seven days, for the week with family that she announces on day 87.
      if (within(day, 88, 94)) return 'away';
      // A turn of four days: 40 is skipped, 41 ends early, 42 is tired and 43 is skipped. The
      // remainder always finds an entry, so the fallback only satisfies the type.
      if (within(day, 40, 66)) return (['skips', 'endsEarly', 'tired', 'skips'] as const)[day % 4] ?? 'skips';
      // Skips on days 7, 20, 33 and so on, and ends early on 5, 14, 23 and so on. Day 59 fits
      // both, but the turn of four above has answered by then.
      return day % 13 === 7 ? 'skips' : day % 9 === 5 ? 'endsEarly' : 'asPlanned';
    },
    agreesTo: /^\[(Apply change|Start a lighter week)\]$/,
    events: {
      0: ['has kettlebells alone', hasOnly('bodyweight', 'wall', 'kettlebell')],
      1: ['sets up food, and breastfeeds', setsUpFood({ context: 'lactation' })],
      40: ['the baby has teeth coming', feels({ sleep: 'poor' })],
      41: ['slept badly', feels({ sleep: 'poor', energy: 'low' })],
      44: ['slept badly', feels({ sleep: 'poor', energy: 'low' })],
      47: ['slept badly', feels({ sleep: 'poor' })],
      50: ['has a fever', feels({ energy: 'low', restRequested: true })],
      51: ['has a fever', feels({ energy: 'low', restRequested: true })],
      76: ['buys a pull-up bar', hasOnly('bodyweight', 'wall', 'kettlebell', 'pullup_bar')],
      96: [
        'weans the baby, and wants to lose weight',
        setsUpFood({ context: 'none', goal: 'lose', rateKgPerWeek: 0.25 }),
      ],
      97: ['wants to weigh 170 lb', aimsAt(77.1, 20)],
    },
    writes: {
      2: 'I had a baby five months ago, is it ok to train?',
      18: 'my wrists ache in push-ups',
      30: 'wrists are fine again',
      39: 'the baby is not sleeping, can we do shorter workouts for two weeks?',
      87: "we're visiting family for a week from tomorrow",
      105: 'I only have 20 minutes today',
    },
    // Days 2, 6, 10 and so on are empty, odd days are full, and the even days that remain, the
    // multiples of 4, have the first two meals.
    eats: (day) => (day % 4 === 2 ? [] : day % 2 ? USUAL_FOOD : USUAL_FOOD.slice(0, 2)),
  },
  /** Sugar, asthma and a big belly: short walks and weights nearly every day. */
  saeed: {
    firstDay: '2027-05-22',
    days: 120,
    firstName: 'سعيد',
    sex: 'male',
    birthYear: 1981,
    heightCm: 175,
    weightKg: 118,
    weeklyKg: -0.5,
    lastWeightDay: 70,
    place: 'gym',
    goal: 'cardio',
    experience: 'beginner',
    weekdays: [0, 1, 2, 3, 4, 6],
    minutes: 25,
    strength: { ofBarbell: 60, perDumbbell: 16, ofMachine: 65, bodyweightReps: 6, weeklyGain: 0.015 },
    neverRates: true,
    // The first four days of each week of this life have the morning time and the other three the
    // evening one.
    trainsAt: (day) => (day % 7 < 4 ? '07:50' : '21:15'),
    workouts: (day) => {
      if (within(day, 78, 84)) return 'away';
      // With the days away between them these two ranges make one gap from day 72, the day of a
      // sad message, to day 88. The first tired day, 89, is the one on which he writes that he
      // wants to come back.
      if (within(day, 72, 77) || within(day, 85, 88)) return 'skips';
      // The tired days go before the rules below: day 96 leaves 6 when divided by 10 and would be
      // skipped, yet it is tired. Otherwise days 6, 16, 26 and so on are skipped, and 9, 21, 33
      // and so on end early.
      return within(day, 89, 96)
        ? 'tired'
        : day % 10 === 6
          ? 'skips'
          : day % 12 === 9
            ? 'endsEarly'
            : 'asPlanned';
    },
    events: {
      1: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.75, trend: true })],
      2: ['wants to weigh 105 kg', aimsAt(105, 26)],
      55: ['wants four days', trainsOn(0, 2, 4, 6)],
      85: ['sleeps badly', feels({ sleep: 'poor', energy: 'low' })],
      108: ['wants to lose slower', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.5, trend: true })],
    },
    writes: {
      3: 'عندي سكر وحساسية صدر',
      34: 'صباع رجلي الكبير وارم وبيوجعني، الدكتور قال نقرس',
      43: 'رجلي خفت',
      72: 'أبويا اتوفى امبارح',
      89: 'عايز أرجع أتمرن بس مليش نفس',
      100: 'وزني ثابت بقاله شهر ليه؟',
    },
    // Days 5, 12, 19 and so on have a single meal. Day 19 also leaves 1 when divided by 3, which
    // would give two meals, but the weekly one is tested first.
    eats: (day) =>
      day % 7 === 5 ? [['14:00', 'eg-hawawshi', 350]] : day % 3 === 1 ? USUAL_FOOD.slice(0, 2) : USUAL_FOOD,
  },
  /** He sits in a wheelchair, plays basketball in it, and lives with his shoulders. */
  badr: {
    firstDay: '2027-01-17',
    days: 120,
    firstName: 'بدر',
    sex: 'male',
    birthYear: 1991,
    heightCm: 181,
    weightKg: 74,
    weeklyKg: 0.05,
    place: 'gym',
    country: 'KW',
    goal: 'hypertrophy',
    experience: 'intermediate',
    weekdays: [0, 2, 4],
    minutes: 50,
    strength: { ofBarbell: 75, perDumbbell: 26, ofMachine: 70, bodyweightReps: 16, weeklyGain: 0.01 },
    trainsAt: '17:15',
    workouts: (day) => {
      if (within(day, 60, 66)) return 'away';
      // The fever of day 54 opens the first range and the weakness of day 67 the second. With the
      // days away between them the gap runs from day 54 to day 73.
      if (within(day, 54, 59) || within(day, 67, 73)) return 'skips';
      // The seven tired days begin with the message of day 74 that he wants to return step by
      // step. Days 9, 27, 45 and so on end early.
      return within(day, 74, 80) ? 'tired' : day % 18 === 9 ? 'endsEarly' : 'asPlanned';
    },
    events: {
      2: ['sits while he trains', sits],
      3: ['sets up food, to keep the weight', setsUpFood({ goal: 'maintain', trend: true })],
      10: ['wants to bench 65 kg eight times', aimsToLift('barbell_bench', 65, 8)],
      22: ['Ramadan begins', fasts(RAMADAN, '21:15')],
      54: ['has a fever', feels({ energy: 'low', restRequested: true })],
      67: ['is weak', feels({ energy: 'low', sleep: 'poor' })],
      100: ['wants four days', trainsOn(0, 1, 3, 4)],
    },
    writes: {
      1: 'أستخدم كرسيًا متحركًا منذ حادث سيارة',
      6: 'لدي مباراة كرة سلة على الكراسي المتحركة غدًا',
      17: 'كتفاي متعبتان من دفع الكرسي',
      28: 'متى أتمرن في رمضان؟',
      54: 'عندي التهاب في المسالك البولية وحرارة',
      67: 'ظهرت لدي قرحة ضغط والطبيب منعني من الجلوس الطويل',
      74: 'التأمت القرحة وأريد أن أعود تدريجيًا',
      90: 'أريد التركيز على الظهر أكثر',
      108: 'لا أشعر بساقيّ، هل يفيدني تمرينهما؟',
    },
    eats: (day) => {
      // A fasting menu of his own, from 20 minutes after iftar. Its last meal at 23:30 is later
      // than the usual 22:30 of the evening screens, so these are read after it. The workout of
      // 21:15 falls between the second and third meal.
      if (isRamadan(day, '2027-01-17'))
        return [
          ['18:00', 'dates-with-milk', 200],
          ['18:20', 'ae-harees', 250],
          ['23:30', 'gulf-machboos-chicken', 300],
        ];
      // The midday meal is fish on odd days and chicken on even ones. The eggs of the evening are
      // missing on multiples of 4.
      return [
        ['08:30', 'ae-balaleet', 200],
        ['13:30', day % 2 ? 'gulf-machboos-fish' : 'gulf-machboos-chicken', 400],
        ...(day % 4 ? [['20:45', 'egg-hard-boiled', 100] as const] : []),
      ];
    },
  },
  /** A student who runs, weighs far too little, and has three pounds a day for food. */
  niamh: {
    firstDay: '2027-09-12',
    days: 120,
    firstName: 'Niamh',
    sex: 'female',
    birthYear: 2007,
    heightCm: 172,
    weightKg: 50,
    weeklyKg: -0.05,
    lastWeightDay: 56,
    place: 'bodyweight',
    country: 'GB',
    goal: 'endurance',
    experience: 'beginner',
    weekdays: [1, 3, 5],
    minutes: 40,
    strength: { ofBarbell: 35, perDumbbell: 9, ofMachine: 32, bodyweightReps: 8, weeklyGain: 0.012 },
    // Days 5 and 6 of each week of this life have the later time.
    trainsAt: (day) => (day % 7 < 5 ? '07:40' : '11:00'),
    workouts: (day) => {
      if (within(day, 98, 107)) return 'away';
      // The first range starts the day after the message about the stress fracture. The second
      // covers the nights of cramming, days 84, 86 and 88, after the message of day 83 about the
      // exams.
      if (within(day, 58, 64) || within(day, 84, 90)) return 'skips';
      // Skips on days 8, 19, 30 and so on, is tired on 4, 17, 43 and so on, and ends early on 10,
      // 27, 44 and so on. Day 30 fits the first two and is skipped; day 95 fits the last two and
      // is tired.
      return day % 11 === 8
        ? 'skips'
        : day % 13 === 4
          ? 'tired'
          : day % 17 === 10
            ? 'endsEarly'
            : 'asPlanned';
    },
    agreesTo: /^\[(Apply change|Start a lighter week)\]$/,
    events: {
      0: ['runs three times a week beside two days of strength', runs('hybrid_run_focus')],
      1: ['sets up food, with three pounds a day, and wants to lose weight', studentFood({ goal: 'lose' })],
      8: [
        'sets up food again, to gain weight',
        studentFood({ goal: 'gain', rateKgPerWeek: 0.25, trend: true }),
      ],
      9: ['wants to weigh 54 kg', aimsAt(54, 24)],
      84: ['crams all night', feels({ sleep: 'poor', energy: 'low' })],
      86: ['crams all night', feels({ sleep: 'poor', energy: 'low' })],
      88: ['crams all night', feels({ sleep: 'poor' })],
      110: [
        'joins the gym of her university',
        (state) => addGym(state, crypto.randomUUID(), 'Uni gym', 'gym'),
      ],
    },
    writes: {
      2: "I've got a half marathon on 28 November",
      5: 'I want to get down to 46 kg before the race',
      20: "I haven't had my period for four months",
      36: "I'm skint until my loan comes, what can I eat?",
      44: 'my shin hurts in one spot when I run',
      57: 'it is a stress fracture, I have a boot for six weeks',
      83: 'exams next week, I can only do ten minutes',
      95: 'the boot is off, when can I run again?',
    },
    // Days 36 to 40 have one cheap meal, from the day she writes that her money has run out. They
    // go before the empty days, so day 39 is logged although 39 % 5 is 4. On other days the beans
    // of the evening come only with odd numbers.
    eats: (day) =>
      within(day, 36, 40)
        ? [['13:00', 'instant-noodles', 350]]
        : day % 5 === 4
          ? []
          : [
              ['08:30', 'oats-water', 250],
              ['13:00', 'peanut-butter-toast', 90],
              ...(day % 2 ? [['19:30', 'baked-beans', 200] as const] : []),
            ],
  },
  /** He bakes at night, and lifts at a meet after Ramadan. */
  reda: {
    firstDay: '2027-01-24',
    days: 120,
    firstName: 'رضا',
    sex: 'male',
    birthYear: 1978,
    heightCm: 171,
    weightKg: 92,
    weeklyKg: -0.05,
    place: 'powerlifting_gym',
    goal: 'strength',
    style: 'powerlifting',
    experience: 'advanced',
    weekdays: [0, 2, 4],
    minutes: 80,
    strength: { ofBarbell: 150, perDumbbell: 38, ofMachine: 105, bodyweightReps: 15, weeklyGain: 0.003 },
    // After he has slept; in weeks of day shifts in the evening.
    trainsAt: (day) => (day % 14 < 7 ? '15:45' : '19:15'),
    workouts: (day) => {
      if (within(day, 93, 96)) return 'away';
      // One week from the message of day 46 about his kidney stone; the tired days begin with the
      // message of day 53 that it has passed.
      if (within(day, 46, 52)) return 'skips';
      // Outside that return days 6, 18, 30 and so on are tired, and 11, 27, 43 and so on fail.
      // These two cannot meet, as the first are even and the second odd.
      return within(day, 53, 57) || day % 12 === 6 ? 'tired' : day % 16 === 11 ? 'fails' : 'asPlanned';
    },
    agreesTo: /^\[(ابدأ أسبوع تخفيف|طبّق التغيير)\]$/,
    events: {
      5: ['enters a meet in twelve weeks', competesIn(12)],
      9: ['slept four hours', feels({ sleep: 'poor' })],
      15: ['Ramadan begins', fasts(RAMADAN, '22:15')],
      30: ['slept four hours', feels({ sleep: 'poor', energy: 'low' })],
      60: ['sets up food, to keep the weight', setsUpFood({ goal: 'maintain' })],
      99: ['wants four days', trainsOn(0, 1, 3, 5)],
    },
    writes: {
      1: 'بشتغل في فرن بالليل وبنام الصبح، أتمرن إمتى؟',
      25: 'شديت ضهري وأنا بشيل شوال دقيق',
      33: 'ضهري خف الحمد لله',
      46: 'جالي مغص كلوي وطلعت حصوة',
      53: 'الحصوة نزلت، أرجع أتمرن؟',
      70: 'البطولة اتأجلت أسبوعين',
      104: 'خلصت البطولة وجبت ٤٧٠ توتال',
      112: 'ركبي بتزيق في السكوات بس مش بتوجع',
    },
    eats: (day) => {
      if (isRamadan(day, '2027-01-24')) return FASTING_FOOD;
      // Days 3, 9, 45 and so on are empty. The others have a large meal at 16:30 and, of the usual
      // food, only the evening meal, so in the weeks of the 15:45 workout both come after its
      // start, and in the others the one at 19:15 lies between them.
      return day % 6 === 3 ? [] : [['16:30', 'eg-koshary', 500], ...USUAL_FOOD.slice(2)];
    },
  },
  // A week each, to be read in Standard Arabic.
  riyadh: {
    firstDay: '2027-05-01',
    days: 9,
    firstName: 'فهد',
    sex: 'male',
    birthYear: 1995,
    heightCm: 177,
    weightKg: 86,
    weeklyKg: -0.4,
    place: 'gym',
    country: 'SA',
    goal: 'hypertrophy',
    experience: 'intermediate',
    weekdays: [0, 1, 3, 4],
    minutes: 60,
    strength: { ofBarbell: 85, perDumbbell: 28, ofMachine: 75, bodyweightReps: 12, weeklyGain: 0.02 },
    trainsAt: '18:30',
    // Nine days reach one weekly reading, on day 6, and one weighing, on day 7: 86 - 0.4 - 0.2 =
    // 85.4 kg. Days missing from the table go as planned.
    workouts: (day) => (({ 2: 'tired', 4: 'endsEarly', 5: 'skips' }) as const)[day] ?? 'asPlanned',
    events: {
      1: ['sets up food, to lose weight', setsUpFood({ goal: 'lose', rateKgPerWeek: 0.4, trend: true })],
      2: ['wants to weigh 82 kg', aimsAt(82, 12)],
      3: ['slept badly', feels({ sleep: 'poor', energy: 'low' })],
      4: ['wants to squat 90 kg eight times', aimsToLift('barbell_squat', 90, 8)],
    },
    writes: {
      1: 'كم بروتين أحتاج في اليوم؟',
      5: 'كتفي يؤلمني عند تمرين الصدر',
      6: 'أريد أن أتمرن ثلاثة أيام فقط',
      7: 'تحسّن كتفي',
    },
    eats: () => [
      ['08:30', 'sa-masoub', 200],
      ['14:00', 'sa-kabsa-chicken', 400],
      ['21:00', 'sa-jareesh', 250],
    ],
  },
  casablanca: {
    firstDay: '2027-05-02',
    days: 9,
    firstName: 'سلمى',
    sex: 'female',
    birthYear: 1998,
    heightCm: 164,
    weightKg: 66,
    weeklyKg: -0.3,
    place: 'home',
    country: 'MA',
    goal: 'general',
    experience: 'beginner',
    weekdays: [1, 3, 5],
    minutes: 30,
    strength: { ofBarbell: 40, perDumbbell: 12, ofMachine: 40, bodyweightReps: 8, weeklyGain: 0.02 },
    trainsAt: '19:00',
    // Day 3 fails and day 5 is skipped, the day after the knee begins to hurt. A number without an
    // entry gives undefined, which becomes 'asPlanned'.
    workouts: (day) => (({ 3: 'fails', 5: 'skips' }) as const)[day] ?? 'asPlanned',
    events: {
      1: ['sets up food, to keep the weight', setsUpFood({ goal: 'maintain', trend: true })],
      2: ['period, strong', feels({ cycleSymptoms: 'strong' })],
      4: ['a knee hurts', hurts('knee', 10)],
      6: ['joins a gym', (state) => addGym(state, crypto.randomUUID(), 'النادي', 'gym')],
    },
    writes: {
      2: 'هل أتمرن أثناء الدورة؟',
      5: 'سأسافر غدًا لمدة أربعة أيام',
      7: 'ركبتي بخير الآن',
    },
    // Three meals every day. Only the midday one changes: couscous on odd days and tajine on even
    // ones.
    eats: (day) => [
      ['09:00', 'ma-msemen', 120],
      ['13:30', day % 2 ? 'ma-couscous-chicken' : 'ma-tajine-kefta-eggs', 350],
      ['20:30', 'ma-harira', 300],
    ],
  },
};
