/*
 * Turns messages about days without training into answers and into changes to which days are free
 * or trained. Each wish in DAYS tests the message text against patterns in a fixed order, and the
 * first match decides, so narrow meanings come before broad ones. What remains goes to without,
 * which works out the free days, a day to train in their place and the lines to say, or hands over
 * to trainedOn, workoutElsewhere or a question. Changes travel in hints, words in lines; undefined
 * means that the wish does not take the message.
 */
import { dayOrUtcDay, type LocalizedText, shiftDate } from '@velmo/contracts';
import { isPlanned } from '@velmo/training-engine';
import { workoutElsewhere } from '../../actions/kit-of-day';
import { ANY_WEEKDAY, daysIn } from '../../actions/weekday-requests';
import { NOTHING_TO_MOVE, TRAINS_THEN } from '../../actions/wished-week';
import { daysOff, isLeftForTomorrow } from '../../days-off';
import { PAUSED } from '../../long-term-plan/plan-words';
import { anyOf } from '../../phrases';
import { foundAt, IN_ORDER, placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import { nextWorkoutLasts } from '../../readers/schedule';
import {
  afterMissed,
  BACK_AFTER_WEEKS,
  extraDayLine,
  LONG_BREAK,
  MISSED_MEALS,
  NOTHING_LOST,
} from '../../readers/today';
import type { Message } from '../../reading';
import { AWAY_WORDS } from '../../session-words';
import { parseWeeks } from '../../time-words';
import {
  BROUGHT_FORWARD,
  datesOf,
  dayWaysIn,
  namesTomorrow,
  tradesDays,
  tradesNearDay,
  trainsOnce,
} from '../day-ways';
import { type Done, question, wish } from '../wish';
import { APP_PARTS } from './app-parts';
import { ON_THE_DAY } from './today';

/** Who asks what a missed day does hasn't missed one yet. */
const WHAT_IF =
  /what (?:happens|if)|if i (?:\p{L}+ )?(?:miss|skip)|(?:لو|اذا|ان) (?:\p{L}+ )?(?:ف[او]ت|فو[ت]|سيبت|ضيعت|طنشت|ما تمرنت|متمرنتش|غبت)\p{L}*|does it matter|(?:bad|problem) if|(?:وش|شو|ايش) ب?يصير|يصير شي|(?:ايه اللي |ايش |شو )?[هبي]{1,2}ي?حصل (?:\S+ )?(?:ايه|لو|اذا)|ماذا (?:ي|س?ي)حدث/u;

/** The days that are named are free, and nobody calls to train on them; one that is named in their place is for training. */
export function without(message: Message, isPutOff = false): Done {
  // The early returns below run from the most specific case to the most general. Days off are
  // worked out after the cases that need a question or name an exchange, so none of those reaches
  // the hints with a half-understood date.
  const { text, profile, now, span } = message;
  const { weekend, said = '' } = message.context;
  // "Away from the 3rd to the 9th, the hotel has dumbbells."
  if (AWAY_WORDS.test(text) && TRAINS_THERE.test(said)) return workoutElsewhere(message);
  // "I'm off from Sunday", but "from Tuesday to Thursday" has an end.
  const isFrom = span !== undefined && span.end === undefined && span.first > 0 && daysIn(text).length < 2;
  // An end counts as open if the reader said so, or if there is a start after today and fewer than
  // two weekdays in the text. With two weekdays the second may be the end, so nothing is asked.
  const isOpen = span?.end === 'open' || isFrom;
  // A number of weeks bounds the time off just as well as an end date, so then the question is
  // skipped.
  if (isOpen && parseWeeks(text) === undefined) return UNTIL_WHEN;
  const { wanted, unwanted } = dayWaysIn(text);
  const { timezone } = profile;
  const today = dayOrUtcDay(now, timezone);
  // Looks at the weekly pattern alone, by weekday number. Further down, isPlanned is asked about a
  // date instead.
  const isFree = (day: number) => !profile.scheduledWeekdays.includes(day);
  const named = [...wanted, ...unwanted];
  // A trade needs exactly one day on each side. With two wanted days and one unwanted it would be
  // unclear which pair to exchange, so such a message is read as ordinary days off.
  const areTraded = tradesDays(text) && wanted.length === 1 && unwanted.length === 1;
  const routines = placeWith('routines');
  // "Swap Thursday's session with Saturday's": on both they train.
  if (routines && areTraded && !named.some(isFree)) return foundAt(routines, IN_ORDER);
  // Neither of the two days has a workout, so an exchange would change nothing. If just one of
  // them is free, the code goes on and moves the workout to it.
  if (areTraded && named.every(isFree)) return { kind: 'explain', lines: [NOTHING_TO_MOVE] };
  // Here a day that is to be given up is free already, while another is wanted. Together with a
  // word for swapping this can be read both ways, so the user is asked instead of guessed at.
  const isEither = !areTraded && unwanted.some(isFree) && wanted.length > 0;
  if (isEither && SWAPS.test(text)) return WHICH_DAY;
  const restDays = daysOff(text, { timezone, now, weekend, profile });
  // "I want to train this Friday."
  const wantedDates = unwanted.length === 0 ? datesOf(wanted, today) : [];
  // The reader of days off can pick up the very day on which somebody wants to train. If each day
  // it found is also a wanted one, marking them as rest would do the opposite of the wish. The
  // length check matters, because every() is true for an empty list.
  if (restDays.length > 0 && restDays.every((day) => wantedDates.includes(day)))
    return trainedOn(message, restDays);
  const tomorrow = shiftDate(today, 1);
  // In a trade both dates are kept, although one of them has a workout already. The search for
  // makeUpDay skips that one: if Thursday is trained and Saturday is free, Saturday is found
  // whichever comes first.
  const told = areTraded ? datesOf(named, today) : trainsOnce(text, today).days;
  // Joining a list of one gives the bare date, so this holds for exactly one rest day that is
  // today. Two days give a text with a comma, and none gives an empty one.
  const isOnlyToday = restDays.join() === today;
  // Context.said is preferred over the text and, with ||, an empty one counts as absent too.
  const isLeft = isLeftForTomorrow(message.context.said || text);
  // The word for tomorrow counts as a new training day if the wish was to put the workout off and
  // no other day was told. In "off today and tomorrow" it is a day off, which is why isPutOff has
  // to come from the caller.
  const isForTomorrow = isLeft || (isPutOff && told.length === 0 && namesTomorrow(text));
  // A workout moves to tomorrow just when today is the sole day off. With more days off, the days
  // that were told stand as they are.
  const days = isOnlyToday && isForTomorrow ? [tomorrow] : told;
  // A day that is planned needs no hint. When today's workout goes to a tomorrow that has one
  // anyway, makeUpDay stays undefined, yet the reply still says that the workout is tomorrow.
  const makeUpDay = days.find((day) => !isPlanned(day, profile));
  // The offer of another day makes sense if one single workout is dropped. A rest day that was
  // free anyway loses nothing.
  const isOneWorkout = restDays.length === 1 && restDays.every((day) => isPlanned(day, profile));
  // The first line is always one of three, by the length of the break: four days off get
  // NOTHING_LOST, five get LONG_BREAK. The other two are added if they apply.
  const lines = [
    isOnlyToday && days.join() === tomorrow
      ? TRAINED_TOMORROW
      : restDays.length < LONG
        ? NOTHING_LOST
        : LONG_BREAK,
    ...(AWAY_WORDS.test(text) ? [OR_THERE] : []),
    ...(isOneWorkout && days.length === 0 ? [ANOTHER_DAY] : []),
  ];
  // Spreading an undefined makeUpDay adds no key, so the hints hold it just when there is a day to
  // add.
  return { hints: { restDays, ...(makeUpDay && { makeUpDay }) }, lines, isAboutSession: true };
}

/**
 * Answers for days that were found as days off but are wanted for training. One extra day is added
 * at most: the first that isn't planned.
 */
function trainedOn({ profile }: Message, days: readonly string[]): Done {
  const makeUpDay = days.find((day) => !isPlanned(day, profile));
  // Each of the days has a workout already, so this explains instead of adding a second one.
  if (makeUpDay === undefined) return { kind: 'explain', lines: [TRAINS_THEN] };
  return { hints: { makeUpDay }, lines: [extraDayLine(makeUpDay)], isAboutSession: true };
}

/** The day that is named beside today, in its place. */
export function trainedOnce(message: Message): Done {
  const { text, profile, now } = message;
  const { unwanted } = dayWaysIn(text);
  // As soon as a day is to be given up, this is more than one extra workout, and without handles
  // both sides.
  if (unwanted.length > 0) return without(message);
  // Takes the first date and ignores later ones; without a weekday in the text it is undefined,
  // and the answer then has no hints.
  const [makeUpDay] = datesOf(daysIn(text), dayOrUtcDay(now, profile.timezone));
  const isNew = makeUpDay !== undefined && !isPlanned(makeUpDay, profile);
  return { ...(isNew && { hints: { makeUpDay } }), lines: [NOTHING_LOST], isAboutSession: true };
}
/** Where the days off that are left can be ended; undefined without any. */
export function endOfDaysOff({ profile, now }: Pick<Message, 'profile' | 'now'>): Done | undefined {
  const today = dayOrUtcDay(now, profile.timezone);
  // Today still counts as a day off that is left. The days are compared as text, which needs a
  // form that sorts by date, such as year, month, day. Without a list of rest days there is no
  // place, and the result is undefined.
  const place = profile.restDays?.some((day) => day >= today) ? placeWith('program') : undefined;
  return place && foundAt(place, ENDS_THERE);
}
/**
 * The reply in quotes names one wanted day and one unwanted day and has none of the words in
 * SWAPS, so typing it back doesn't lead to the same question again.
 */
const WHICH_DAY = question(
  'عايز تتمرن في أنهي يوم فيهم؟ قولّي مثلاً «بدل السبت خليها الجمعة».',
  'On which of these days do you want to train? Say, for example, “Friday instead of Saturday”.',
);
/**
 * The English words match as beginnings, so "swapping" counts. The Arabic verb needs a second part
 * after it that starts with the letter for "with", since alone it also means "instead of".
 */
const SWAPS = /(?<!\p{L})(?:swap|switch|exchange|تبديل|[اتن]?بدل\p{L}* .* ب(?:ال|يوم|\p{L}))/u;
/**
 * The first length that gets the line about a long break.
 */
const LONG = 5;
/**
 * Said when today is the one day off and tomorrow the one day to train. Any other combination gets
 * a line that names no day.
 */
const TRAINED_TOMORROW: LocalizedText = {
  ar: 'ماشي، النهارده راحة، وتمرينك بكرة.',
  en: 'All right, rest today. Your workout is tomorrow.',
};
/**
 * Takes the place of the lines from without when a workout is brought forward; the hints of
 * without are kept, so the days themselves still change.
 */
const TRAINED_TODAY: LocalizedText = {
  ar: 'ماشي، تتمرن النهارده، وبكرة راحة.',
  en: 'All right: you train today and rest tomorrow.',
};
/** Days off ask for no catching up later, so who wants to has to say it. */
const ANOTHER_DAY: LocalizedText = {
  ar: 'ولو عايز تتمرن في يوم تاني بداله، قولّي مثلاً «انقل تمرين بكرة للسبت».',
  en: "Want to train on another day instead? Say, for example, “move tomorrow's workout to Saturday”.",
};
/**
 * Asked for two reasons: time off with a start and no end, and a pause of the plan without an end.
 */
const UNTIL_WHEN = question(
  'ماشي! لحد إمتى؟ قولّي يوم أو تاريخ، زي «لحد يوم ٢٠».',
  'All right! Until when? Name a day or a date, such as “until the 20th”.',
);
/**
 * Added to the other lines when somebody is away, as an offer; the days stay free.
 */
const OR_THERE: LocalizedText = {
  ar: 'لو عايز تتمرن وانت بعيد عن البيت: من صفحة التمرين دوس «كيفو يجهّزلك تمرين» واختار الأجهزة اللي عندك.',
  en: "Want to train while you're away? Under “Workout”, tap “Kivo builds a workout” and choose the equipment you have.",
};

/** "Was away for ten days": the days off are over. */
const IS_OVER = anyOf(
  /(?<!\p{L})(?:was|were|been|had|haven'?t|didn'?t|missed|back (?:from|after))(?!\p{L})/u,
  /(?<!\p{L})(?:كنت|كان|كانت|لم|منذ|بقالي|صارلي|صار لي|رجعت|راجعه?)(?!\p{L})/u,
);
/** "Exams for two weeks, make the program lighter": they still train. */
const LIGHTER =
  /(?<!\p{L})(?:lighten|(?:make|keep) (?:it|them|my \p{L}+|the \p{L}+) (?:lighter|easier|light))(?!\p{L})|(?<!\p{L})و?[اتن]?خفف\p{L}*/u;
/** "Make tomorrow's workout short." */
const SHORT =
  /(?<!\p{L})(?:make|keep) [^,.]*(?:short|shorter|quick|quicker)(?!\p{L})|(?<!\p{L})(?:خلي|خل|اجعل)\p{L}* [^،,.]*(?:قصيره?|قصيرا|اقصر|سريعه?)(?!\p{L})|(?<!\p{L})[اتن]?قصر\p{L}* (?:ال)?(?:تمرين|حصه)/u;
/**
 * Tells moving from mere shortening: with a word for moving, a wish for a short workout is still
 * treated as a move. Together with LIGHTER it gives a move plus a line about the day itself.
 */
const PUTS_OFF =
  /(?<!\p{L})(?:move|moving|push|postpone|shift|delay|[اتن]?نقل|[اتن]?ا?جل(?=لي |ي | (?:ال)?تمرين))(?!\p{L})/u;
/**
 * Takes the pattern of ANY_WEEKDAY by its source, which carries no flags; the u flag must be given
 * again for \p{L} to work. Backslashes are doubled because this is a template string.
 */
const COMES_BACK = new RegExp(
  `(?<!\\p{L})(?:و?راجعه?|و?[اه]ا?رجع|back(?: on)?) (?:يوم )?(?:${ANY_WEEKDAY.source})`,
  'u',
);
/** "Pause my plan." */
const OF_THE_PLAN = /(?<!\p{L})(?:plan|program(?:me)?|schedule)(?!\p{L})|برنامج|خطه|جدول/u;
/** "I want to train today although it's a rest day." */
const TRAINS_ANYWAY =
  /(?<!\p{L})(?<!(?:not|n't|مش|مو|ما|لا) )(?:want to|wanna|can i|could i|gonna|going to|عا[يو]زه?|ينفع|ممكن|حابه?|ابي|ابغي|بدي|اريد(?: ان)?) (?:still |just )?(?:ا?تمرن|ا?تدرب|العب|train|work ?out|lift|exercise)(?!\p{L}).*(?:rest day|day off|يوم (?:ال)?(?:راحه|اجازه))/u;
/**
 * Handed to foundAt together with the place that {path} refers to.
 */
const ON_A_REST_DAY: LocalizedText = {
  ar: 'أيوه، ينفع تتمرن في يوم راحة لو حاسس إنك فايق. اختار «كيفو يجهّزلك تمرين» من هنا: {path}.',
  en: 'Yes, you can train on a rest day if you feel rested. Choose “Kivo builds a workout” here: {path}.',
};
/** "I want to kill it in the gym tomorrow." */
const EAGER = anyOf(
  /(?<!\p{L})(?:to|gonna|i'?ll|we'?ll|let'?s|lets) (?:\p{L}+ )?(?:kill|crush|smash|destroy|nail|own|rock) (?:it|(?:my |the |that )?(?:\p{L}+ )?(?:workout|session|gym|legs?|chest|back|arms?))(?!\p{L})/u,
  /(?<!\p{L})(?:[هحب]|را[يح]ح? |س)ا?(?:كسر|فجر|دمر|فرتك) (?:ال)?(?:جيم|تمرين|دنيا|نادي)(?!\p{L})/u,
);
/** "In no mood for anything, but I'll go." */
const GOES_ANYWAY =
  /(?<!\p{L})(?:but|still|بس|لكن|برضه|برضو) (?:انا )?(?:i'?m |i'?ll |i am |i will |still |gonna |going to )*(?:go(?:ing)?(?: to train| anyway| to the gym)?|train(?:ing)?|(?:[هح]ا?|را[يو]?حه? )(?:نزل|روح|تمرن|تدرب|لعب)\p{L}*)(?! (?:away|home|out))(?!\p{L})/u;
/** "Make tomorrow's workout early." */
const AT_AN_HOUR =
  /(?<!\p{L})(?:make|have|put|do|خلي|خل|اجعل|حط)\p{L}* (?:my |the |todays?'?s? |tomorrows?'?s? )*(?:workout|session|training|(?:ال)?تمرين\p{L}*) (?:(?:بكره|الغد|غدا|باجر|النهارده|اليوم|tomorrow|today) )?(?:in the |at |في |ال)*(?:early|earlier|morning|evening|night|بدري|صبح|صباح\p{L}*|عصر|مغرب|بليل|بالليل|ليل|مساء?|ساعه)(?!\p{L})/u;
/**
 * Goes out without hints, so no day is marked as free.
 */
const READY: LocalizedText = {
  ar: 'عاش! تمرينك مستنيك.',
  en: 'Great! Your workout is waiting for you.',
};
const ENDS_THERE: LocalizedText = {
  ar: 'حلو! أيام الراحة اللي اتفقنا عليها تقدر تلغيها من هنا: {path}.',
  en: 'Good! To end the days off that we agreed on, go here: {path}.',
};
/** Who tells what there is to train with has no time off. */
const TRAINS_THERE = anyOf(
  /hotel|equipment|dumb ?bells?|bands?(?!\p{L})|small gym|no gym there|without a gym|(?:can|how do) i train|(?:something|anything) (?:i can |to )?do (?:there|in )/u,
  /فندق|اوتيل|معدات|ادوات|اجهزه|دمبل|استك|جيم صغير|(?:مفيش|ما في|مافي|ما معي|بدون|من غير) (?:جيم|نادي) هناك|(?:ازاي|كيف) اتمرن|(?:حاجه|شي) (?:تتعمل|اعملها|اسويها?)|تريدميل|مشايه|مساحه/u,
);

/** "Not going to the gym today, I'll train at home" is no day off. */
const TRAINS_AT_HOME = {
  trains: anyOf(
    /(?<!(?:not|n't|can't|no) (?:\p{L}+ )?)(?<!\p{L})(?:train|work ?out|exercise|home workout)(?!\p{L})/u,
    /(?<!(?:مش|مو|مب|ما|لا|لن) (?:\p{L}+ )?)(?<!\p{L})[هحبس]?ا?(?:تمرن|تدرب)(?!\p{L})/u,
  ),
  notThere: anyOf(
    /(?<!\p{L})(?:at|from) home|home workout|(?:not|n't|without) (?:go(?:ing)?|mak(?:e|ing) it) to the gym/u,
    /(?<!\p{L})(?:في|ف|ب) ?(?:ال)?بيت|(?:من غير|بدون) (?:ما |ان )?(?:ا?روح|انزل|ا?ذهب) (?:ال|لل|الي ال)(?:جيم|نادي)/u,
  ),
};

/** "Delete yesterday's workout" tells of one that was done. */
const ERASES = /(?<!\p{L})(?:delete|erase|remove|امسح\p{L}*|احذف\p{L}*|حذف|مسح)(?!\p{L})/u;

/** "Did all of it yesterday, but my phone was off." */
const DONE_NOT_LOGGED =
  /(?<!\p{L})(?:did|done|finished|completed|عملت\p{L}*|سويت\p{L}*|لعبت\p{L}*|خلصت\p{L}*|درت\p{L}*)(?!\p{L})[^\n]*(?:(?:forgot|didn'?t|never) (?:to )?(?:log|press|tap|save|finish)|phone was (?:off|dead)|(?:نسيت|ما) ?(?:ا?سجل|ا?دوس|ا?حفظ|سجلت)|(?:تلفوني|موبايلي|جوالي|الموبايل) (?:كان )?(?:طافي|مقفول|فاصل|فاضي)|(?:سجل|حط|ضيف|كتب)ه)/u;

/** Workouts that somebody can't do, or not where they usually do. */
export const DAYS = [
  wish({
    ids: ['dayoff', 'movetomorrow'],
    name: { ar: 'يوم من غير تمرين', en: 'a day without training' },
    uses: ['when', 'weeks', 'weekdays', 'days', 'hours'],
    isTold: true,
    // "I'm not away next week after all."
    turnedDown: endOfDaysOff,
    // The order of these tests carries the meaning. Many messages that reach this wish sound like
    // a day off and aren't one, so eagerness, a wished hour, training at home and mere questions
    // are sorted out first. Whatever gets to the last line is taken as real time off.
    does(_, message, id) {
      const { text } = message;
      // Comes before all else, because a workout brought forward also names a day to rest: train
      // today, rest tomorrow.
      if (BROUGHT_FORWARD.test(text)) return { ...without(message), lines: [TRAINED_TODAY] };
      if (EAGER.test(text)) return explained(READY);
      if (AT_AN_HOUR.test(text)) return undefined;
      if (GOES_ANYWAY.test(text)) return { ...explained(READY), tellsOfMood: true };
      if (TRAINS_ANYWAY.test(text)) {
        const place = placeWith('train');
        return place && foundAt(place, ON_A_REST_DAY);
      }
      // Both halves are needed. Training alone says nothing about the place, and "not going to the
      // gym" alone is a day off.
      if (TRAINS_AT_HOME.trains.test(text) && TRAINS_AT_HOME.notThere.test(text))
        return workoutElsewhere(message);
      // No hints here: a question about missing a day must not free one.
      if (WHAT_IF.test(text)) return { lines: [NOTHING_LOST], isAboutSession: true };
      // "Move it to tomorrow and make it lighter" holds two wishes. The move is done, and the line
      // about lightness is added after its own lines, which may be absent.
      if (LIGHTER.test(text) && id === 'movetomorrow' && PUTS_OFF.test(text)) {
        const moved = without(message, true);
        return { ...moved, lines: [...(moved.lines ?? []), ON_THE_DAY] };
      }
      if (LIGHTER.test(text) || (SHORT.test(text) && !PUTS_OFF.test(text))) return undefined;
      // A pause with no end at all is asked about here. If the end is "open", the message goes on
      // to without, which asks the same unless weeks are given.
      if (OF_THE_PLAN.test(text) && PAUSED.test(text) && !message.span?.end) return UNTIL_WHEN;
      // Needs a message without a day and without a number of weeks; with either of them the later
      // cases can say something more exact.
      if (message.isOfReturned && message.day === null && parseWeeks(text) === undefined)
        return { lines: [BACK_AFTER_WEEKS], isAboutSession: true };
      if (IS_OVER.test(text) && message.day === null) return afterMissed(message);
      // Tested before the equipment words, so that an exchange of days stays one even if the
      // message also mentions what there is to train with.
      if (tradesNearDay(text) || dayWaysIn(text).isExchange) return without(message);
      return TRAINS_THERE.test(text) ? workoutElsewhere(message) : without(message, id === 'movetomorrow');
    },
  }),
  wish({
    ids: ['missed'],
    name: { ar: 'تمرين فاتك', en: 'a workout you missed' },
    uses: ['when', 'weeks', 'weekdays', 'days', 'muscles'],
    isTold: true,
    // Sorts out messages that tell of no missed workout: missed meals, deletions, workouts done
    // but not logged, questions, and an absence still to come. The rest is answered as a missed
    // day.
    does(_, message) {
      if (MISSED_MEALS.test(message.text) || ERASES.test(message.text)) return undefined;
      const train = placeWith('train');
      if (train && DONE_NOT_LOGGED.test(message.text) && APP_PARTS.pastworkout)
        return foundAt(train, APP_PARTS.pastworkout.answer);
      if (WHAT_IF.test(message.text)) return { lines: [NOTHING_LOST], isAboutSession: true };
      // "Away on Wednesday and back on Saturday" is still to come.
      const isToCome = AWAY_WORDS.test(message.text) && COMES_BACK.test(message.text);
      return isToCome ? without(message) : afterMissed(message);
    },
  }),
  wish({
    ids: ['nokit', 'onlykit'],
    name: { ar: 'تمرين من غير جيم', en: 'a workout without a gym' },
    uses: ['when', 'weeks', 'kit', 'days', 'minutes'],
    isTold: true,
    // A pause is looked for first and anywhere in the text, since stopping everything leaves no
    // workout to build without equipment.
    does({ minutes }, message) {
      if (/pause|freeze|وقف (?:كل|ال)|اوقف (?:كل|ال)/.test(message.text))
        return { lines: [LONG_BREAK], isAboutSession: true };
      const there: Done = workoutElsewhere(message);
      // "A quick one without equipment, 15 minutes."
      const length = minutes === undefined ? undefined : nextWorkoutLasts(minutes, message.day);
      // The length comes first in the lines. Its hints replace those of the other answer instead
      // of being merged with them, so with 15 minutes named the hints are those of
      // nextWorkoutLasts.
      return length
        ? { ...there, hints: length.hints ?? {}, lines: [...(length.lines ?? []), ...(there.lines ?? [])] }
        : there;
    },
  }),
];
