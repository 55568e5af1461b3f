import { EQUIPMENT, exerciseById } from '@velmo/exercise-catalog';
import { parseNumeric } from '@velmo/localisation';
import { clockTimeIn } from '../actions/clock-words';
import { FOODS } from '../actions/food-words';
import { WEEKDAY_TERMS } from '../actions/weekday-requests';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import { equipmentIn } from '../equipment-names';
import { exercisesIn, nicknameIn } from '../exercise-names';
import { DIGITS, numberOf } from '../number-words';
import { everywhere } from '../phrases';
import { sessionDayIn } from '../session-day';
import { minutesIn } from '../time-words';

/** The next sets follow from what is logged, for this and for who asks what to take. */
const HEAVY = 'the weight is too heavy';
const LOAD = /heavy|weight|(?<!\p{L})(?:kgs?|kilos?)(?!\p{L})|تقيل|ثقيل|وزن|كيلو/u;

/** Each wish in words that the readers of messages know, where it needs nothing of the message. */
const PLAIN_WORDS: Readonly<Record<string, string>> = {
  emergency: "I can't breathe",
  doctor: 'I have a fever',
  'pain:knee': 'my knee hurts',
  'pain:lower_back': 'my lower back hurts',
  'pain:shoulder': 'my shoulder hurts',
  'pain:wrist': 'my wrist hurts',
  'pain:elbow': 'my elbow hurts',
  'pain:neck': 'my neck hurts',
  'pain:ankle': 'my ankle hurts',
  'pain:hip': 'my hip hurts',
  'sore:legs': 'my legs are sore',
  'sore:chest': 'my chest muscles are sore',
  'sore:back': 'my lats are sore',
  'sore:shoulders': 'my delts are sore',
  'sore:arms': 'my biceps are sore',
  tired: "I'm tired today",
  sleepless: 'I slept badly',
  energetic: "I'm full of energy today",
  crowded: 'the gym is crowded',
  missed: 'I missed a workout',
  dayoff: "I can't train today",
  hurry: "I'm in a hurry today",
  nokit: "I'm travelling and there's no gym",
  whysession: "why is today's workout like this?",
  week: 'how was my week?',
  long: 'the workouts are too long',
  allhard: 'the program is too hard',
  alleasy: 'the program is too easy',
  lighterweek: 'give me a light week',
  undo: 'undo that',
  newplan: 'plan my next block',
  nocardio: 'stop the cardio',
  morecardio: 'زودلي كارديو',
  variety: 'more variety',
  strength: 'focus on strength over size',
  size: 'I want to build muscle',
  endurance: 'my goal is endurance',
  'grow:chest': "my chest isn't growing",
  'grow:back': "my back isn't growing",
  'grow:shoulders': "my shoulders aren't growing",
  'grow:arms': "my biceps aren't growing",
  'grow:legs': "my legs aren't growing",
  'grow:glutes': "my glutes aren't growing",
  'grow:abs': "my abs aren't growing",
  fullbody: 'I want full body workouts',
  upperlower: 'I want an upper lower split',
  ppl: 'I want push pull legs',
  athome: 'I train at home now',
  calisthenics: 'I want calisthenics',
  crossfit: 'I want crossfit',
  powerlifting: 'I want powerlifting',
  lose: 'I want to lose weight',
  gain: 'I want to gain weight',
  maintain: 'I want to maintain my weight',
  hungry: "I'm always hungry",
  toofull: 'too much food',
  cheapfood: 'cheaper meals',
  quickfood: 'quick meals',
  morefoodvariety: 'more variety in my meals',
  vegetarian: "I'm vegetarian",
  nodairy: "I'm lactose intolerant",
  fewernotices: 'too many notifications',
  nonotices: 'turn off all notifications',
  waterreminder: 'remind me to drink water',
  nowaterreminder: 'stop the water reminders',
  trainingreminder: 'فكرني بالتمرين',
  quietnight: 'no notifications late at night',
  voiceon: 'turn on voice cues',
  voiceoff: 'turn off voice cues',
  largetext: 'make the text bigger',
  nomascot: 'hide the mascot',
  movetomorrow: "move today's workout to tomorrow",
  whatweight: HEAVY,
  'number:workouts': 'how many workouts did I do this month?',
  'number:protein': 'how many calories do I have left?',
  'number:calories': 'how many calories do I have left?',
  'number:lastlift': 'what did I lift last time?',
  'number:weight': 'how much weight have I lost?',
};

/** Those that take a number or a name from the folded message. Without it nothing is known for sure. */
const WITH_DETAILS: Readonly<Record<string, (folded: string) => string | undefined>> = {
  hard: (folded) => (LOAD.test(folded) ? HEAVY : `${exerciseIn(folded)} is too hard`),
  easy: (folded) => `${exerciseIn(folded)} is too easy`,
  bored: (folded) => `I'm bored of ${exerciseIn(folded)}`,
  swap: (folded) => {
    const name = liftNamed(folded);
    return name ? `give me something else instead of ${name}` : 'swap this exercise';
  },
  muscletoday: (folded) => `I want to train chest ${dayOf(folded)}`,
  whyexercise: (folded) => `why am I doing ${exerciseIn(folded)}?`,
  days: (folded) => withCount(folded, 7, (days) => `I train ${days} days a week`),
  // "An hour and a half", and nothing more, is how long all workouts shall be.
  minutes: (folded) =>
    folded.split(' ').length > 2
      ? withMinutes(folded, (minutes) => `I have ${minutes} minutes ${dayOf(folded)}`)
      : WITH_DETAILS.length?.(folded),
  length: (folded) => withMinutes(folded, (minutes) => `my workouts should last ${minutes} minutes`),
  weekdays: (folded) => {
    const days = WEEKDAY_TERMS.flatMap((name, day) => (name.test(folded) ? (WEEKDAYS[day] ?? []) : []));
    return NO.test(folded.replace(NONE_BUT, ' '))
      ? undefined
      : withNames(days, (names) => `I train on ${names}`);
  },
  missing: (folded) => {
    // Who has nothing but dumbbells has those.
    const ids = ONLY.test(folded) ? [] : equipmentIn(folded);
    const kit = EQUIPMENT.flatMap(({ id, name }) => (ids.includes(id) ? name.en : []));
    return withNames(kit, (names) => `my gym doesn't have ${names}`);
  },
  exclude: (folded) => {
    const unliked = withoutLiked(folded);
    const name = liftNamed(unliked) ?? exerciseById(exercisesIn(unliked)[0] ?? '')?.name.en;
    return name && `never give me ${name}`;
  },
  avoidfood: (folded) =>
    withNames(withoutLiked(folded).match(everywhere(FOODS)) ?? [], (names) => `I don't eat ${names}`),
  reminderat: (folded) => {
    const time = clockTimeIn(folded)?.time;
    return time ? `remind me to train at ${asSpoken(time)}` : undefined;
  },
};

/** What a wish comes to in plain words; undefined for one that asks for nothing. */
export const inPlainWords = (wish: string, folded: string): string | undefined =>
  PLAIN_WORDS[wish] ?? WITH_DETAILS[wish]?.(folded);

const dayOf = (folded: string) => sessionDayIn(folded) ?? 'today';

/** "18:30" as "6:30 pm", which can't be taken for the morning. */
function asSpoken(time: string): string {
  const hour = Number(time.slice(0, 2));
  return `${hour % 12 || 12}${time.slice(2)} ${hour < 12 ? 'am' : 'pm'}`;
}

/** The exercise by the name that it is given, or else the open one. */
const exerciseIn = (folded: string): string => liftNamed(folded) ?? 'this exercise';
const liftNamed = (folded: string): string | undefined => {
  const name = LIFT.exec(folded)?.[0] ?? nicknameIn(folded);
  return name && exerciseById(exercisesIn(name)[0] ?? '')?.name.en;
};
const LIFT =
  /(?<![a-z])(?:[a-z]{3,}[ -])?(?:squat|lunge|curl|plank|deadlift|burpee|dip|row|crunch|pull ?down|pull[ -]?up|pull|push[ -]?up|press|raise|fl(?:y|ies)|extension|thrust|bridge|kickback|shrug)(?:e?s)?(?![a-z])/;

/** "I like chicken but not fish": the fish. */
const withoutLiked = (folded: string): string =>
  clausesOf(folded)
    .filter((clause) => !says(clause, LIKED))
    .join(', ');
const LIKED =
  /(?<!\p{L})(?:i (?:do )?(?:like|love|enjoy|adore)|(?<!(?:ما|لا|مو) )(?:بحب|احب)|بموت في|بعشق)(?!\p{L})/u;

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
/** "I'm free on no day but Friday". */
const NONE_BUT = /(?:مش|ما|م\p{L}+ش|not|can'?t) .*?(?:غير|الا|except|but)(?!\p{L})/u;
const NO = /(?<!\p{L})(?:not?|can'?t|except|but|مش|ما|لا|غير|الا)(?!\p{L})/u;
const ONLY = /(?<!\p{L})(?:only|just|except|but|غير|الا|سوي|بس|فقط)(?!\p{L})/u;
const SHORTEST_MINUTES = 15;
const LONGEST_MINUTES = 180;

/** "5 instead of 3", "from 5 to 3". */
const GIVEN_UP =
  /(?:instead of|rather than|not|from|بدل(?: ال| من)?|بدال|badal|مش|من|كنت \p{L}+) ?(?:\p{N}+|\p{L}+)(?= ?(?:to|ل|ايام|ayam|days|times|sessions|مرات|$|[،,.]))/gu;

/** The only number of a message up to a limit: in digits, or else in words. */
function withCount(
  folded: string,
  most: number,
  say: (count: number) => string | undefined,
): string | undefined {
  const wanted = folded.replace(GIVEN_UP, ' ');
  const digits = wanted.match(EACH_NUMBER)?.map((number) => parseNumeric(number, 1, most)) ?? [];
  const counts =
    digits.length > 0 ? digits : wanted.split(/[^\p{L}]+/u).flatMap((word) => numberOf(word) ?? []);
  const [count] = counts;
  return counts.length === 1 && count && count <= most ? say(count) : undefined;
}
/** Digits also stand for letters: "de2i2a". */
const EACH_NUMBER = new RegExp(`(?<![\\p{L}\\p{N}])(?:${DIGITS.source})(?![\\p{L}\\p{N}])`, 'gu');

function withMinutes(folded: string, say: (minutes: number) => string): string | undefined {
  const sayIfLong = (minutes: number) => (minutes < SHORTEST_MINUTES ? undefined : say(minutes));
  const minutes = minutesIn(folded);
  return minutes === undefined ? withCount(folded, LONGEST_MINUTES, sayIfLong) : sayIfLong(minutes);
}

const withNames = (names: readonly string[], say: (names: string) => string): string | undefined =>
  names.length > 0 ? say(names.join(' and ')) : undefined;
