import { type CoachSettingsChange, clamp, type TrainingMix } from '@velmo/contracts';
import { anyOf, without, wordOf } from '../phrases';
import { countIn } from './count-in';
import {
  BLOCK_WORDS,
  CARDIO,
  COOL_DOWN,
  EASY_PACE_WORDS,
  EXTRAS,
  FINISHER_WORDS,
  FUNCTIONAL,
  INSIDE_THE_TIME,
  INTERVAL_WORDS,
  JUST_LIFTING,
  MINUTE_WORDS,
  MOBILITY,
  ON_TOP_OF_THE_TIME,
  PER_WEEK_WORDS,
  SET_WORDS,
  STRETCH,
  WARM_UP,
} from './settings-words';

export type Switch = 'on' | 'off' | null;
export type MixPatch = NonNullable<CoachSettingsChange['trainingMix']>;

type Reader = (piece: string, turned: Switch, current: TrainingMix) => MixPatch | undefined;

const NO_EXTRAS: MixPatch = {
  warmupMinutes: 0,
  cooldownMinutes: 0,
  cardioDaysPerWeek: 0,
  mobilityBlockMinutes: 0,
  mobilitySessionsPerWeek: 0,
  stretchSessionsPerWeek: 0,
  functionalBlockMinutes: 0,
  functionalSessionsPerWeek: 0,
};

/** What a text says of the extras around lifting, once it is known whether it wants them. */
export function readExtras(text: string, turned: Switch, current: TrainingMix): MixPatch {
  const named = EXTRA_READERS.find(([phrase]) => phrase.test(text))?.[1];
  return {
    ...(JUST_LIFTING.test(text) && NO_EXTRAS),
    ...readWarmUp(text, turned, current),
    ...named?.(text, turned, current),
    ...readPlacement(text),
  };
}

const readWarmUp: Reader = (text, turned) => {
  if (!WARM_UP.test(text) || SET_WORDS.test(text)) return undefined;
  const minutes = blockMinutes(text, turned);
  return minutes === undefined ? undefined : { warmupMinutes: minutes };
};

/** Of a warm-up or a cool-down: the minutes that are named, else the usual ones. */
function blockMinutes(text: string, turned: Switch): number | undefined {
  if (turned === 'off') return 0;
  const minutes = countIn(text, 1, 20);
  return turned || minutes !== undefined ? clamp(minutes ?? 5, 3, 8) : undefined;
}

const readCoolDown: Reader = (text, turned) => {
  const minutes = blockMinutes(text, turned);
  return minutes === undefined ? undefined : { cooldownMinutes: minutes };
};

const MINUTES = anyOf(/[0-9٠-٩۰-۹]+ ?(?:-? ?min\p{L}*|دقيق\p{L}*|دقايق)/u);

const EVERY_DAY = anyOf(/every ?day|daily/, wordOf('كل يوم', 'يوميا'));
const EVERY_OTHER_DAY = anyOf(/every (?:other|second) day/, /يوم و ?يوم/);
/** "Train 5 days a week with cardio": the days aren't the cardio's. */
const TRAINING_DAYS =
  /(?:days|times|ايام|مرات)\s(?:\p{L}+\s){0,3}(?:with|plus|مع|و)\s*(?:some |a bit of |ال)?(?:cardio|كارديو)/u;

function timesPerWeek(text: string): number | undefined {
  if (EVERY_OTHER_DAY.test(text)) return 3;
  return EVERY_DAY.test(text) ? 7 : countIn(without(text, MINUTES), 0, 7);
}

const LESS_OF_IT = /(?<!\p{L})(?:less|fewer|reduce|اقل|قلل)(?!\p{L})/u;

const readCardio: Reader = (text, turned, current) => {
  const isWeekly = PER_WEEK_WORDS.test(text);
  // Minutes after lifting belong to the workout's formula.
  if (FINISHER_WORDS.test(text) || (MINUTE_WORDS.test(text) && !isWeekly)) return undefined;
  if (TRAINING_DAYS.test(text)) return undefined;
  if (turned === 'off') return { cardioDaysPerWeek: 0, ...(!isWeekly && { weeklyCardioMinutes: 0 }) };
  const days = isWeekly ? timesPerWeek(text) : undefined;
  const pace = INTERVAL_WORDS.test(text) ? 'intervals' : EASY_PACE_WORDS.test(text) ? 'zone2' : undefined;
  const isAdded = days === undefined && turned === 'on' && !pace && !LESS_OF_IT.test(text);
  return {
    ...(days !== undefined && { cardioDaysPerWeek: clamp(days, 0, 4) }),
    ...(isAdded && { cardioDaysPerWeek: Math.max(1, current.cardioDaysPerWeek) }),
    ...(pace && { cardioStyle: pace }),
  };
};

const isAsked = (text: string, turned: Switch) => turned !== null || PER_WEEK_WORDS.test(text);
const sessions = (text: string) => clamp(timesPerWeek(text) ?? 1, 0, 3);

const readMobility: Reader = (text, turned) => {
  if (!isAsked(text, turned)) return undefined;
  if (turned === 'off') return { mobilityBlockMinutes: 0, mobilitySessionsPerWeek: 0 };
  return BLOCK_WORDS.test(text)
    ? { mobilityBlockMinutes: clamp(countIn(text, 1, 20) ?? 5, 3, 8) }
    : { mobilitySessionsPerWeek: sessions(text) };
};

const readStretching: Reader = (text, turned) =>
  isAsked(text, turned) ? { stretchSessionsPerWeek: turned === 'off' ? 0 : sessions(text) } : undefined;

const readFunctional: Reader = (text, turned) => {
  if (!isAsked(text, turned)) return undefined;
  if (turned === 'off') return { functionalBlockMinutes: 0, functionalSessionsPerWeek: 0 };
  return PER_WEEK_WORDS.test(text) && !BLOCK_WORDS.test(text)
    ? { functionalSessionsPerWeek: sessions(text) }
    : { functionalBlockMinutes: clamp(countIn(text, 1, 30) ?? 10, 8, 15) };
};

/** The first that a text names is meant: "stretching after training" is a cool-down. */
const EXTRA_READERS: readonly (readonly [RegExp, Reader])[] = [
  [COOL_DOWN, readCoolDown],
  [CARDIO, readCardio],
  [MOBILITY, readMobility],
  [STRETCH, readStretching],
  [FUNCTIONAL, readFunctional],
];

function readPlacement(text: string): MixPatch | undefined {
  if (INSIDE_THE_TIME.test(text)) return { extrasInsideDuration: true };
  return ON_TOP_OF_THE_TIME.test(text) && EXTRAS.test(text) ? { extrasInsideDuration: false } : undefined;
}

/** "بلاش كارديو وإطالة" names two things, and only the first one's clause ends at a gap. */
const NEXT_EXTRA = new RegExp(`\\s*[&/+]\\s*|\\s+(?:or|او|ولا)\\s+|\\s+(?=و)(?=${EXTRAS.source})`, 'u');
/** Most clauses name one thing, and it takes long to part them. */
const MAY_LIST = /[&/+]| (?:or |او|و)/;
export const extrasApart = (clause: string): string[] =>
  MAY_LIST.test(clause) ? clause.split(NEXT_EXTRA) : [clause];

const SMALL_WORDS = wordOf('a', 'the', 'my', 'also', 'too', 'as well', 'either', 'كمان', 'برضه', 'ايضا', 'و');

/** Whether nothing is said but the names of extras, so that what was said before holds for them. */
export const isBareExtra = (text: string): boolean =>
  [EXTRAS, SMALL_WORDS].reduce(without, text).trim() === '';
