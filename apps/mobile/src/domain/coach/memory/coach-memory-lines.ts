/*
 * Builds the lines in which the user reads what the coach remembers, in Arabic and English. They
 * are drawn straight from the user's state and not from the memory sent to the cloud, so the two
 * have separate limits and share little more than the list of absent equipment. The plan comes
 * first; lists of names pass through one helper that shortens them, and parts with nothing to tell
 * add no line. Once care comes first, the plan line changes its form and the variety line is left
 * out.
 */
import {
  type EquipmentProfile,
  type LocalizedText,
  resolveTrainingStyle,
  type TrainingProfile,
} from '@velmo/contracts';
import { arabicNumber, countedText, isCareFirst, resolveTrainingMix, textList } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { LiftGoal } from '../../../state/records/goals';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import type { LoadUnit } from '../../basics/units/load-units';
import { physiqueMemoryLine } from '../../progress/physique/physique-memory';
import { GOAL_WORDS, LEVEL_LABELS } from '../../training/style/training-labels';
import { limitLines } from '../actions/limits-action';
import { equipmentNames, exerciseNames, type LineOf } from '../actions/named-lines';
import type { OtherState } from '../actions/others-for-now';
import { runningChanges } from '../actions/running-changes';
import { loadText } from '../chat/load-words';
import { describeStyleChange } from '../lines/settings-lines';
import { absentEquipmentIds } from './coach-memory';

/**
 * A part of the app's state, with the optional fields free to be undefined. The caller passes the
 * time in, so the same input gives the same lines.
 */
type Remembered = Pick<AppState, 'changedByCoach'> &
  Partial<OtherState> & {
    readonly profile: TrainingProfile;
    readonly equipment: EquipmentProfile;
    readonly liftGoals?: readonly Pick<LiftGoal, 'exerciseId' | 'loadKg' | 'reps'>[] | undefined;
    readonly physiqueChecks?: readonly PhysiqueCheckRecord[] | undefined;
    readonly unit?: LoadUnit | undefined;
    readonly now: string;
  };

/**
 * Caps for reading, much lower than those of the cloud memory: of 40 excluded exercises four are
 * named and 36 counted.
 */
const MOST_NAMES = 4;
const MOST_GOALS = 3;

/** What the coach remembers, as the user reads it. */
export function coachMemoryLines(user: Remembered): LocalizedText[] {
  const { profile, equipment, liftGoals = [], physiqueChecks, now } = user;
  const { excludedExerciseIds, lockedExerciseIds = [], favoriteExerciseIds, careMode } = profile;
  // An exercise can be both locked and a favorite. The Set keeps the first mention, so locked ones
  // lead: locked b, c and favorites a, b read as b, c, a.
  const liked = [...new Set([...lockedExerciseIds, ...favoriteExerciseIds])];
  const physique = physiqueMemoryLine(physiqueChecks, now);
  // The order matters to the tests, which pick lines by position: the plan is at index 0, and
  // variety is last when there are neither lift goals nor a physique line.
  return [
    planLine(profile),
    ...styleLines(profile),
    ...runningChanges(user, now).map(({ name }) => name),
    ...limitLines(profile),
    ...shortLists(exerciseNames(excludedExerciseIds), ({ ar, en }) => ({
      ar: `تمارين شلناها من خطتك: ${ar}`,
      en: `Exercises left out: ${en}`,
    })),
    ...shortLists(equipmentNames(absentEquipmentIds(equipment)), ({ ar, en }) => ({
      ar: `مش موجود عندك: ${ar}`,
      en: `Equipment you don't have: ${en}`,
    })),
    ...shortLists(exerciseNames(liked), ({ ar, en }) => ({
      ar: `تمارين بتحبها: ${ar}`,
      en: `Exercises you like: ${en}`,
    })),
    ...(careMode?.enabled && careMode.areas.length > 0 ? [CARE_LINE] : []),
    // Its lifts and cardio wait for as long as care comes first.
    ...(isCareFirst(profile) ? [] : [varietyLine(user)]),
    ...liftGoals.slice(0, MOST_GOALS).map((goal) => goalLine(goal, user.unit)),
    ...(physique ? [physique] : []),
  ];
}

/**
 * One line for the plan, in one of two forms. The day count is shared by both, worded through
 * countedText because Arabic changes the noun with the number: one day, two days and three days
 * each take another form.
 */
function planLine(profile: TrainingProfile): LocalizedText {
  const { goal, daysPerWeek, durationMinutes, experience, careMode } = profile;
  const [aim, level] = [GOAL_WORDS[goal], LEVEL_LABELS[experience]];
  const days = countedText(daysPerWeek, 'days');
  // With care first, the goal, the level and the usual duration give way to the length of a care
  // session. The test of careMode itself is there for the type, so that sessionMinutes can be
  // read.
  if (careMode && isCareFirst(profile)) {
    const { sessionMinutes } = careMode;
    return {
      ar: `جلسات عناية · ${days.ar} في الأسبوع · ${countedText(sessionMinutes, 'minutes').ar}`,
      en: `Care sessions · ${days.en} a week · ${sessionMinutes} min`,
    };
  }
  // Only the Arabic half is used, as English writes the bare number with "min".
  const minutes = countedText(durationMinutes, 'minutes');
  return {
    ar: `الهدف: ${aim.ar} · ${days.ar} في الأسبوع · ${minutes.ar} · المستوى: ${level.ar}`,
    en: `Goal: ${aim.en} · ${days.en} a week · ${durationMinutes} min · ${level.en}`,
  };
}

/** The goal tells of lifting and of calisthenics already. */
function styleLines(profile: TrainingProfile): LocalizedText[] {
  const style = resolveTrainingStyle(profile);
  return style === 'weightlifting' || style === 'calisthenics' ? [] : [describeStyleChange(style)];
}

/** A line with the first names and the number of the others; none without names. */
function shortLists(names: readonly LocalizedText[], lineOf: LineOf): LocalizedText[] {
  // Without this, a heading such as "Exercises left out" would stand with nothing after it.
  if (names.length === 0) return [];
  const shown = textList(names.slice(0, MOST_NAMES));
  // Zero or less when all the names fit. Four names are listed without a tail; five end in "and 1
  // more".
  const others = names.length - MOST_NAMES;
  if (others <= 0) return [lineOf(shown)];
  return [lineOf({ ar: `${shown.ar} و${arabicNumber(others)} غيرها`, en: `${shown.en} and ${others} more` })];
}

function varietyLine({ profile, now }: Remembered): LocalizedText {
  // A profile without a preference reads as balanced, the same default that the cloud memory uses.
  const variety = VARIETY[profile.varietyPreference ?? 'balanced'];
  // The mix is resolved from the profile at this time instead of read from it raw, as the cloud
  // memory does too, so both tell of the same extras.
  const mix = resolveTrainingMix(profile, now);
  // An extra of zero is left out, and the others keep the order of the table. A warm-up of 5,
  // cardio of 2 and a block of 8 give "5-min warm-up, cardio 2× a week, functional circuit".
  const extras = EXTRAS.flatMap(([field, textOf]) => (mix[field] === 0 ? [] : [textOf(mix[field])]));
  const around = extras.length > 0 ? textList(extras) : NO_EXTRAS;
  return {
    ar: `التنويع: ${variety.ar} · ${around.ar}`,
    en: `Variety: ${variety.en} · ${around.en}`,
  };
}

/**
 * Goals are stored in kilograms and turned into the user's unit only as text: 99.79024 reads as
 * 99.8 kg, or as 220 lb.
 */
function goalLine(
  { exerciseId, loadKg, reps }: Pick<LiftGoal, 'exerciseId' | 'loadKg' | 'reps'>,
  unit: LoadUnit | undefined,
): LocalizedText {
  // The names come as a list even for one id, and textList makes a single text of it.
  const { ar, en } = textList(exerciseNames([exerciseId]));
  const load = loadText(loadKg, unit, 'كيلو');
  return {
    ar: `هدف: ${ar} ${load.ar} × ${arabicNumber(reps)}`,
    en: `Goal: ${en} ${load.en} × ${reps}`,
  };
}

const CARE_LINE: LocalizedText = {
  ar: 'وضع العناية شغّال: شلنا من برنامجك الحركات اللي بتضغط على المناطق اللي بتراعيها.',
  en: "Care mode is on: we leave out movements that load the parts of your body you're protecting.",
};

const VARIETY: Readonly<Record<NonNullable<TrainingProfile['varietyPreference']>, LocalizedText>> = {
  consistent: { ar: 'نفس التمارين أغلب الوقت', en: 'mostly the same exercises' },
  balanced: {
    ar: 'التمارين الأساسية ثابتة، والتمارين المساعدة بتتغيّر',
    en: 'main lifts stay, support exercises change',
  },
  varied: { ar: 'تنويع أكتر', en: 'more variety' },
};

const NO_EXTRAS: LocalizedText = { ar: 'من غير إضافات', en: 'no extras' };

/**
 * Names the fields of the mix that hold a number, which lets one loop compare them with zero and
 * pass them to their wording.
 */
type Extra =
  | 'warmupMinutes'
  | 'cooldownMinutes'
  | 'cardioDaysPerWeek'
  | 'mobilitySessionsPerWeek'
  | 'stretchSessionsPerWeek'
  | 'functionalBlockMinutes';

/**
 * For the Arabic texts alone, where the word for "times" changes with the count; English writes
 * "2×".
 */
const timesAWeek = (count: number) => `${countedText(count, 'times').ar} في الأسبوع`;

/** In the order in which they are read. */
const EXTRAS: readonly (readonly [Extra, (value: number) => LocalizedText])[] = [
  ['warmupMinutes', (n) => ({ ar: `تسخين ${arabicNumber(n)} د`, en: `${n}-min warm-up` })],
  ['cooldownMinutes', (n) => ({ ar: `تهدئة ${arabicNumber(n)} د`, en: `${n}-min cool-down` })],
  ['cardioDaysPerWeek', (n) => ({ ar: `كارديو ${timesAWeek(n)}`, en: `cardio ${n}× a week` })],
  ['mobilitySessionsPerWeek', (n) => ({ ar: `مرونة ${timesAWeek(n)}`, en: `mobility ${n}× a week` })],
  ['stretchSessionsPerWeek', (n) => ({ ar: `إطالة ${timesAWeek(n)}`, en: `stretching ${n}× a week` })],
  ['functionalBlockMinutes', () => ({ ar: 'دايرة فانكشنال', en: 'functional circuit' })],
];
