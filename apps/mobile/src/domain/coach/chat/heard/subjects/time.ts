/*
 * Turns what a chat message says about training time into a change, a question or an explanation:
 * how long the next workout lasts, how long all of them last, how many days a week there are and
 * which weekdays they fall on. `TIME` holds one wish for each of these. Its `does` tests the
 * message text from the special readings to the plain one and returns the first that fits, or
 * undefined where it has nothing to offer, so the order of the tests is part of the meaning. Both
 * wishes about days go through `onWeekdays` for named weekdays and `withLength` for a length told
 * beside them. No state is kept between calls; a result depends on the details, the message and
 * its profile.
 */
import type { LocalizedText } from '@velmo/contracts';
import { filledText } from '../../../lines/filled-text';
import { workoutElsewhere } from '../../actions/kit-of-day';
import { NOTIFICATION_WORDS } from '../../actions/notice-words';
import { AT_GYM_PHRASES, AT_HOME_PHRASES } from '../../actions/place-requests';
import {
  ANY_WEEKDAY,
  isOneAbsence,
  ONE_TIME_EVENTS,
  trainingOn,
  trainsOnTheOthers,
  USUAL_WEEKEND,
  WEEKDAYS,
  without as withoutDays,
} from '../../actions/weekday-requests';
import { wishedWeek } from '../../actions/wished-week';
import { musclesIn } from '../../body-words';
import { clausesOf } from '../../clauses';
import { usualExercisesIn } from '../../exercise-nicknames';
import { countOf } from '../../number-words';
import { anyOf, everywhere } from '../../phrases';
import { foundAt, IN_ORDER, placeWith } from '../../readers/app-places';
import { longerLine, shorterLine, shorterThan } from '../../readers/length-lines';
import { explained } from '../../readers/questions';
import { allWorkoutsLast, daysFinding, nextWorkoutLasts, ONE_DAY_OFF } from '../../readers/schedule';
import type { Message } from '../../reading';
import { AWAY_WORDS } from '../../session-words';
import { NEXT_WEEK } from '../../spans';
import { SPLIT_WORDS } from '../../style-words';
import { onlyTellsLength, tellsLengthToo, trainingFrequencyIn } from '../../time-words';
import { MOVES_SHIFT } from '../../wishes/meaning';
import { dayWaysIn, tradesNearDay } from '../day-ways';
import { type Details, detailsOf, ENDS_OR_RESTS, OF_WEIGHT, subjectsOf, TOO_FEW, TOO_MANY } from '../details';
import { ON_ITS_OWN_DAY, wishesForOneWorkout } from '../when-meant';
import { type Done, idWithPart, question, wish } from '../wish';
import { howLongCareTakes } from './care-program';
import { trainedOnce, without } from './days';

const SHORTEST = 15;
const LONGEST = 120;
/**
 * A single workout may be set longer than the usual one: adding minutes for today stops at 180,
 * while `held` keeps a lasting length within 15 to 120.
 */
const LONGEST_TODAY = 180;
/**
 * Counts above this are brought down to 6, so that at least one day of the week stays free.
 */
const MOST_DAYS = 6;
const HURRIED_MINUTES = 30;
const A_BARE_NUMBER = 2;
/** Who names more than this beside "more" names the whole workout. */
const MOST_ADDED = 45;

/**
 * Needs a shortening verb and then "by" with a digit, so "shorten today's workout by 10 minutes"
 * fits and "shorten it to 30" doesn't. The patterns here use `(?<!\p{L})` and `(?!\p{L})` as word
 * edges because `\b` doesn't count Arabic letters as word characters. They also expect lower-case
 * English and Arabic spelt with a bare alef and a final ه, so new words must be added in that
 * spelling.
 */
const TAKEN_OFF =
  /(?<!\p{L})(?:shorten|cut|trim|shorter|less)(?!\p{L})[^\n]* by \p{N}|(?<!\p{L})[اتن]?(?:قصر|نقص|قلل)\p{L}* [^\n]*(?<!\p{L})ب ?\p{N}/u;

const isOneDay = (when: Details['when']) => when === 'today' || when === 'tomorrow';
/**
 * Clamps to 15 to 120: 5 becomes 15, 135 becomes 120, and 50 stays.
 */
const held = (minutes: number) => Math.min(LONGEST, Math.max(SHORTEST, minutes));

/** "5 days, 45 minutes each" is one wish with two numbers. */
const withLength = (
  done: Done,
  minutes: number | undefined,
  { profile: { durationMinutes: now } }: Message,
): Done => {
  // With no minutes, or where `allWorkoutsLast` gives nothing, the result for the days goes back
  // untouched, so callers may pass an undefined length.
  const length = minutes === undefined ? undefined : allWorkoutsLast(minutes);
  if (!length) return done;
  const { patch, lines = [] } = done;
  // The length is already so, and only a line says it. `...done` stands after `kind`, so a result
  // that brings its own kind, such as the question in `TOO_MANY_APART`, keeps it, and an empty one
  // becomes an explanation.
  if (minutes === now)
    return { kind: 'explain', ...done, lines: [...lines, filledText(NOT_LONGER, { now })] };
  // The patches are merged and not replaced, or a change of days would be lost beside the new
  // length. Lines about the days come first.
  return { ...done, patch: { ...patch, ...length.patch }, lines: [...lines, ...(length.lines ?? [])] };
};

/** "Half an hour, Monday to Thursday", "5 days, an hour each". */
function eachLasts(minutes: number, weekdays: readonly number[], message: Message): Done {
  // Asked before anything else: where it gives an answer, that stands in place of the length that
  // was asked for.
  const ofCare = howLongCareTakes(message.profile);
  if (ofCare) return ofCare;
  const { daysPerWeek } = message.profile;
  // One length holds for all workouts, so a length for a single weekday or just for weekends can't
  // be kept; the user hears why and nothing changes.
  if (weekdays.length === 1 || ON_WEEKENDS.test(message.text))
    return { kind: 'explain', lines: [ONE_LENGTH] };
  // Two or more named weekdays win over a mere count. The count matters only if it differs from
  // the present one: "5 days, an hour each" from someone on 5 days changes the length alone.
  const onDays = weekdays.length > 1 ? onWeekdays(message) : undefined;
  const counted = daysCountedIn(message.text) ?? trainingFrequencyIn(message.text)?.days;
  const days = counted && counted !== daysPerWeek ? daysFinding(counted, null, daysPerWeek) : undefined;
  return withLength(onDays ?? days ?? {}, minutes, message);
}

/** Whoever names no time wants it shorter than it is now, be it for the second time on a day. */
function shortenedWorkout({ context, day, profile }: Message): Done {
  // The length of the coming plan counts before the one in the profile, as that workout may
  // already have been shortened. For tomorrow, or without such a plan, the profile decides.
  const { durationMinutes: now } = (day !== 'tomorrow' && context.comingPlan?.()) || profile;
  // Never above 30, and never below 15. At a present length of 60 the result is 30 or less; at 15
  // it stays 15, which isn't shorter, so the user gets `NOT_SHORTER` and no change.
  const minutes = Math.min(HURRIED_MINUTES, held(shorterThan(now)));
  return minutes < now
    ? nextWorkoutLasts(minutes, day)
    : { kind: 'explain', lines: [filledText(NOT_SHORTER, { now })] };
}
const NOT_SHORTER = {
  ar: 'التمرين أصلاً {now} د بس. لو وقتك أقل، ابدأه، وفي آخر الصفحة دوس «وقتي ضيق».',
  en: 'Your workout only takes {now} minutes. If you have less, start it and tap “Short on time” at the end of the page.',
};

/**
 * The lookbehind drops negated forms: "under 40" sets a limit, "not under 40" doesn't. With a
 * limit in the text, "more" isn't read as minutes to add.
 */
const AT_MOST =
  /(?<!\p{L})(?<!(?:not|no|مش|مو|مب) )و?(?:under|below|less than|no (?:more|longer) than|at most|(?:اقل|مش اكتر|لا اكثر) من|تحت|[مل]ا [تي]زيد عن|ما?[تي]ز[وي]?دش عن|لا [تي]تجاوز|بالكتير)(?!\p{L})/u;
const NOT_LONGER = {
  ar: 'مدة تمرينك أصلاً {now} د.',
  en: 'Your workouts already take {now} minutes.',
};
/**
 * Takes in limits to working days too ("only weekdays", "on weeknights"), as a length for either
 * part of the week is refused alike.
 */
const ON_WEEKENDS =
  /weekends?|(?:on|only|during) (?:weekdays|weeknights|workdays)|(?:ايام|في) (?:ال)?(?:شغل|دوام)|وسط (?:ال)?اسبوع|ويك ?اند|ويكند|نهايه (?:ال)?اسبوع|(?:في|ب) ?(?:ال)?(?:عطله|اجازه)/;
const LONGER = /longer|اطول/;
/** "Let's go, a short one please." */
const A_SHORT_ONE = /(?<!\p{L})(?:short|quick|shorter|quicker|longer|long) one(?!\p{L})/u;
const SHORTER_OR_LONGER =
  /(?<!\p{L})(?:shorter|longer|the (?:short|long|quick) (?:one|day|workout)|اقصر|اطول|(?:ال)?يوم (?:ال)?(?:قصير|طويل))(?!\p{L})/u;
export const ONE_LENGTH = {
  ar: 'مدة التمرين واحدة في كل الأيام. لو عايز تمرين أطول أو أقصر، قولّي في اليوم نفسه، مثلاً «النهارده ٩٠ دقيقة».',
  en: 'All your workouts are the same length. For a longer or shorter one, tell me on the day itself: “90 minutes today”.',
};

/**
 * Someone may name the present count beside the new one. With 3 days now, [3, 5] gives 5 and [4,
 * 5] gives the later one, 5. If all equal the present count, that count comes back; an empty list
 * gives undefined.
 */
function countedDays(counts: readonly number[], now: number): number | undefined {
  const changed = counts.filter((count) => count !== now);
  return changed.length > 0 ? changed.at(-1) : counts[0];
}

/** "You put one on Saturday, and I'm only free from Monday to Thursday": those days, and no other. */
const daysLeftTo = (text: string): string =>
  clausesOf(text).find((clause) => ONLY_THEN.test(clause) && ANY_WEEKDAY.test(clause)) ?? text;
/**
 * Just the clause that matches this and also names a weekday is read by `daysLeftTo`, so the
 * Saturday that someone complains about isn't taken for a wished day. If no clause does both, the
 * whole text is read.
 */
const ONLY_THEN =
  /(?<!\p{L})(?:لا|ما|مش|مو|مب) (?:\p{L}+ ){1,2}(?:الا|غير) (?:من |يوم |ايام |في )?|(?:only|just) (?:free|available|able to train) |(?:فاضيه?|متفرغه?) (?:بس|فقط) /u;

/**
 * Gives the training week that the named weekdays ask for. With `isOff` the names are handed on as
 * days without training, for messages about fasting, night shifts or a day that is turned down.
 */
function onWeekdays(message: Message, isOff = false): Done {
  const { profile, context } = message;
  const text = daysLeftTo(message.text).replace(ENDS_OR_RESTS, ' ');
  // "الاتنين" is no 2.
  const numbers = { ...message, text: text.replace(everywhere(ANY_WEEKDAY), ' ') };
  const counted = countedDays(detailsOf(numbers).days, profile.daysPerWeek);
  // A number of rest days, or one above 6, is no count of training days and is left out here.
  const isOfTraining = counted !== undefined && counted <= MOST_DAYS && !REST_DAYS.test(text);
  // "One more day, but not Friday."
  const step = DAY_MORE.test(text) ? 1 : DAY_LESS.test(text) ? -1 : undefined;
  // One more or one less counts from the profile and stays within 1 to 6: from 3, "one more day,
  // but not Friday" gives 4, and from 6 it stays 6. This goes before any number found in the text.
  const stepped = step && Math.min(MOST_DAYS, Math.max(1, profile.daysPerWeek + step));
  const count = stepped ?? (isOfTraining ? counted : undefined);
  return changedDays(wishedWeek(text, { profile, weekend: context.weekend }, { count, isOff }));
}

/** Where the days stay, why is all there is to tell. */
const changedDays = ({ isGuess = false, reply, ...asks }: ReturnType<typeof wishedWeek>): Done =>
  reply ? { kind: 'explain', lines: [reply] } : { asks, isGuess };

/** "Don't change the days, just the time": an hour, or how long. */
const ONLY_NAMES_TIME =
  /^(?:(?:just|only|but|فقط|بس) )*(?:the |my )?(?:time|(?:ال)?وقت)(?: (?:فقط|بس|only))?[\s.!]*$/u;

/** Of more than three days in a week, two follow each other. */
const MOST_APART = 3;

function apart(count: number, { profile: { scheduledWeekdays: now } }: Message): Done {
  // Seven days have room for at most three that don't touch, as the last day of the week is
  // followed by the first. More than that can only be met with a question that offers 3.
  if (count > MOST_APART) return TOO_MANY_APART;
  // `% 7` makes day 6 and day 0 neighbours. Days 1, 3 and 5 pass for a count of 3 and are kept; 0,
  // 3 and 6 fail, and the week becomes 0, 2 and 4. For a count of 2 the slice leaves 0 and 2.
  const isSo = now.length === count && now.every((day) => !now.includes((day + 1) % 7));
  return isSo ? { kind: 'explain', lines: [ARE_APART] } : { asks: trainingOn([0, 2, 4].slice(0, count)) };
}
const TOO_MANY_APART: Done = {
  kind: 'clarify',
  clarification: {
    ar: 'يوم راحة بين كل تمرينين ينفع لحد ٣ أيام تمرين في الأسبوع. نخليهم ٣؟',
    en: 'You can rest the day after every workout if you train up to 3 days a week. Shall we make it 3?',
  },
  choices: [
    {
      id: idWithPart('days', '3 days a week not in a row'),
      name: { ar: '٣ أيام، وبين كل تمرينين يوم راحة', en: '3 days, with a rest day between workouts' },
    },
  ],
};
const ARE_APART = {
  ar: 'أيامك كده فعلاً: بين كل تمرينين يوم راحة على الأقل.',
  en: 'You already have at least one rest day between workouts.',
};

/** As many days as before, as far as the week has them. */
function notAtWeekends({ text, profile, context }: Message): Done {
  const free = context.weekend ?? USUAL_WEEKEND;
  const { scheduledWeekdays: now } = profile;
  // If all present days lie in the weekend, nothing is left to build on, so the days outside the
  // weekend are all taken. An empty schedule comes here too, since `every` is true for an empty
  // list.
  if (ONLY_WEEKDAYS.test(text) || now.every((day) => free.includes(day)))
    return { asks: trainingOn(WEEKDAYS.filter((day) => !free.includes(day))) };
  // This is the week function from `weekday-requests`, renamed on import because `without` from
  // `./days` takes a whole message and is used further down.
  return changedDays(withoutDays(free, now, true));
}
const ONLY_WEEKDAYS = /(?:only|just) (?:on )?weekdays|weekdays (?:only|please)/;

/**
 * The `does` functions read patterns declared below this array. That works because they run later,
 * after the module has loaded; a value passed straight to `wish` must be declared above it.
 */
export const TIME = [
  wish({
    ids: ['minutes', 'hurry', 'moretime'],
    name: { ar: 'مدة تمرين النهارده بس', en: "how long today's workout is" },
    uses: ['minutes', 'amount', 'weekdays', 'change', 'isAll', 'isOfWeeks', 'when'],
    needs: 'minutes',
    does({ minutes, amount, weekdays, change, isAll, isOfWeeks, when }, message, id) {
      const { profile, day, text } = message;
      if (OF_A_PART.test(text) || ONLY_NAMES_TIME.test(text)) return undefined;
      // Half of the usual length, rounded to five minutes: 60 gives 30, and 45 gives 25, since 4.5
      // rounds up to 5. It is the last resort, after told minutes and a bare number from 10 to
      // 180.
      const half = HALF.test(text) ? Math.round(profile.durationMinutes / 10) * 5 : undefined;
      const named =
        minutes ?? (amount && amount >= 10 && amount <= LONGEST_TODAY ? amount : undefined) ?? half;
      // "An hour and a half", and nothing more, is how long all workouts shall be.
      const isLength = isOfWeeks || (isAll && day === null && text.split(' ').length < 3);
      // An explicit time, such as today, beats the guess from a short message: `isLength` counts
      // only where `when` is undefined.
      const isForGood = when === 'always' || (when === undefined && isLength);
      if (isForGood && named !== undefined) return eachLasts(named, weekdays, message);
      // A number beside "more" is added only up to 45. At 60 minutes now, "30 more" gives 90,
      // while 75 is taken as the length of the whole workout.
      const isAdded =
        (id === 'moretime' || change === 'more') && !AT_MOST.test(text) && (named ?? 0) <= MOST_ADDED;
      if (isAdded && named !== undefined)
        return nextWorkoutLasts(Math.min(LONGEST_TODAY, profile.durationMinutes + named), day);
      // "Shorten today's workout by 10 minutes."
      if (named !== undefined && named <= MOST_ADDED && TAKEN_OFF.test(text))
        return nextWorkoutLasts(held(profile.durationMinutes - named), day);
      if (id === 'moretime' && named === undefined)
        return question('حلو! كام دقيقة زيادة؟', 'Great! How many more minutes?');
      // A length for this week is treated as one for all workouts; being in a hurry without a
      // number means 30 minutes.
      if (when === 'thisWeek' && (id === 'hurry' || named !== undefined))
        return eachLasts(named ?? HURRIED_MINUTES, weekdays, message);
      // Without a number, the id decides what is left: `minutes` has nothing to go by, while
      // `hurry` still gets a shorter workout.
      if (named === undefined && id === 'minutes') return undefined;
      return named === undefined ? shortenedWorkout(message) : nextWorkoutLasts(named, day);
    },
  }),
  wish({
    ids: ['length', 'long', 'longer'],
    name: { ar: 'مدة كل تمارينك', en: 'how long every workout takes' },
    uses: ['minutes', 'amount', 'weekdays', 'change', 'isOfToday', 'when'],
    needs: 'minutes',
    does({ minutes, amount, weekdays, change, isOfToday, when }, message, id) {
      const { profile, day, text } = message;
      const { durationMinutes: now } = profile;
      if ((id === 'length' && onlyTellsLength(text)) || GREW_SHORTER.test(text)) return undefined;
      // "Only 10 minutes each": no workout is shorter than a quarter of an hour.
      const least = text.split(' ').length > A_BARE_NUMBER ? SHORTEST : 0;
      const counted = amount && amount >= SHORTEST && amount <= LONGEST ? amount : undefined;
      const told = minutes === undefined ? counted : Math.max(least, minutes);
      if (told !== undefined && told >= now && tellsLengthToo(text))
        return { kind: 'explain', lines: [filledText(NOT_LONGER, { now })] };
      // "An hour is too much" names what is given up.
      const named = id === 'long' && told !== undefined && told >= now ? undefined : told;
      // "Shorter on workdays, longer at the weekend."
      const isOfSomeDays = weekdays.length > 0 && told !== undefined && LONGER.test(text);
      if ((ON_WEEKENDS.test(text) && LONGER.test(text)) || isOfSomeDays || weekdays.length === 1)
        return { kind: 'explain', lines: [ONE_LENGTH] };
      const isLess = SHORTENS_BY.test(text);
      const isMore = !isLess && LENGTHENS_BY.test(text) && !AT_MOST.test(text);
      // Tells a difference from a goal. Up to 30 minutes, a number beside words of change is a
      // difference. A bigger one is so only if the text lengthens by it and it lies below the
      // present length: at 60 now, extending by 45 gives 105.
      const isStep =
        named !== undefined &&
        // Nobody gets longer workouts by a length that is below theirs.
        (named <= 30 || (isMore && named < now)) &&
        (isLess || isMore || id === 'longer' || (id === 'long' && change !== undefined));
      if (named !== undefined && named >= now && AT_MOST.test(text))
        return { kind: 'explain', lines: [filledText(NOT_LONGER, { now })] };
      // Only today, tomorrow or words such as "a short one" limit the change to the next workout.
      // Otherwise it holds for all of them, and then the answer of `howLongCareTakes` goes first.
      const isForNow = isOneDay(when) || (when === undefined && (isOfToday || A_SHORT_ONE.test(text)));
      if (named !== undefined && !isStep) {
        if (isForNow) return nextWorkoutLasts(named, day);
        return eachLasts(named, weekdays, message);
      }
      if (id === 'length' && !isStep) return undefined;
      // Uses the raw `minutes`, as `told` may have been raised to 15. "Shorten it by 10 minutes"
      // at 60 takes off 10 and gives 50, not 45. A number dropped as given up leaves no step at
      // all.
      const step = named === undefined && told !== undefined ? undefined : (minutes ?? named);
      const shorter = step === undefined ? shorterThan(now) : now - step;
      // Without a number, longer means 15 minutes more, so 60 becomes 75, and `shorterThan` picks
      // the shorter length. `held` limits both ways.
      const next = held(isLess || (id === 'long' && !isMore) ? shorter : now + (step ?? SHORTEST));
      // At a limit nothing moves: longer at 120 is still 120, so no change is offered.
      if (next === now) return undefined;
      if (isForNow && step === undefined && next < now) return shortenedWorkout(message);
      if (isForNow) return nextWorkoutLasts(next, day);
      const ofCare = howLongCareTakes(profile);
      if (ofCare) return ofCare;
      // Only the length carries a value here; the number of days and the weekdays are null. The
      // line names both the new and the old length.
      return {
        asks: {
          actions: [{ kind: 'schedule', daysPerWeek: null, weekdays: null, durationMinutes: next }],
          lines: [(next < now ? shorterLine : longerLine)(next, now)],
        },
      };
    },
  }),
  wish({
    ids: ['days'],
    name: { ar: 'عدد أيام التمرين', en: 'how many days you train' },
    uses: ['days', 'minutes', 'weekdays', 'change', 'when', 'subject', 'isAll', 'areApart'],
    needs: 'days',
    does({ days, minutes: told, weekdays, change: named, when, subject, isAll, areApart }, message) {
      const { profile, text } = message;
      // "One day less but ten minutes more."
      const change = DAY_LESS.test(text) ? 'less' : DAY_MORE.test(text) ? 'more' : named;
      const { daysPerWeek: now } = profile;
      // "An hour for the whole week, over 4 days."
      const each =
        told && days[0] && OF_ALL_WEEK.test(text) ? Math.max(SHORTEST, Math.round(told / days[0])) : told;
      const minutes = each === undefined ? undefined : lengthWith(each, message);
      const isOfPart =
        OF_A_PART.test(text) || usualExercisesIn(text).length > 0 || musclesIn(text).length > 0;
      // "Cheaper food, and switch me to 5 days."
      const isOfFood =
        (subject === 'food' && (isAll || ONLY_DAYS.test(text))) ||
        (ONLY_DAYS.test(text) && isBesideFood(message));
      // These messages hold numbers of days or times that don't count training days: time away, a
      // part of the workout, meals, or rest after so many workouts.
      if (AWAY_WORDS.test(text) || isOfPart || isOfFood || IN_TURN.test(text) || EATS_SO_OFTEN.test(text))
        return undefined;
      const places = HOME.test(text) && GYM.test(text) ? placeWith('equipment') : undefined;
      if (places) return foundAt(places, PLACE_BY_DAY);
      const counted = countedDays(days, now);
      // "Lose 5 kg in 60 days."
      if (counted === undefined && OF_WEIGHT.test(text)) return undefined;
      // Named or unwanted weekdays go before the plain count, because `onWeekdays` reads the count
      // from the same text itself.
      const isOnDays = weekdays.length > 1 || dayWaysIn(text).unwanted.length > 0;
      const done = isOnDays ? onWeekdays(message) : undefined;
      if (done) return withLength(done, minutes, message);
      // "One day less" counts from those of now.
      const isStep =
        change !== undefined &&
        (counted === undefined || counted === 1) &&
        [ONE_DAY, MORE_OF_REST, DAY_LESS, DAY_MORE].some((words) => words.test(text));
      // One more day of rest is one less of training.
      const isMore = (change === 'more') !== OF_REST.test(text);
      // Days of rest are turned into days of training: 2 rest days make 7 - 2 = 5.
      const isOfRest = counted !== undefined && REST_DAYS.test(text);
      const two = TWO_DAYS_MORE.test(text) ? 2 : TWO_DAYS_LESS.test(text) ? -2 : undefined;
      const step = two ?? (isStep ? (isMore ? 1 : -1) : undefined);
      // "3 days are too few, add one" counts from those that are named.
      const [, known = ''] = (TOO_FEW.exec(text) ?? TOO_MANY.exec(text)) || [];
      const from = countOf(known, 7) ?? now;
      // A step wins over days of rest, and those over a plain count. Otherwise the 1 in "1 more
      // day" would be taken for one training day a week.
      const wanted = step !== undefined ? from + step : isOfRest ? 7 - counted : counted;
      // Wishing for rest between workouts without a number keeps the present number of days and
      // only spreads them.
      if (wanted === undefined && areApart && when !== 'thisWeek') return apart(now, message);
      if (wanted === undefined)
        return question('كام يوم في الأسبوع يناسبك؟', 'How many days a week suit you?');
      // This local number hides the function `held` within this `does`. 7 becomes 6, and
      // `ONE_DAY_OFF` is then added to the lines; 0 becomes 1.
      const held = Math.min(MOST_DAYS, Math.max(1, wanted));
      if (areApart && when !== 'thisWeek') return withLength(apart(held, message), minutes, message);
      const counts = daysFinding(held, weekMeant(when, message), now);
      const { lines = [] } = counts;
      const more = wanted > MOST_DAYS ? [ONE_DAY_OFF] : [];
      return withLength({ ...counts, lines: [...lines, ...more] }, minutes, message);
    },
  }),
  wish({
    ids: ['weekdays'],
    name: { ar: 'أنهي أيام تتمرن فيها', en: 'which days you train on' },
    uses: ['weekdays', 'minutes', 'when', 'subject'],
    needs: 'weekdays',
    // Turning down named weekdays reads the same text with the names taken as days off.
    turnedDown: (message) => onWeekdays(message, true),
    does({ weekdays, minutes, when, subject }, message) {
      // "Swap Tuesday's meals with Wednesday's."
      if (subject === 'food') return undefined;
      // "Cardio on Fridays" is no new day of training.
      if ([NOTIFICATION_WORDS, OF_CARDIO, MOVES_SHIFT].some((words) => words.test(message.text)))
        return undefined;
      // Fasting days are no training days by themselves. With words against training they are kept
      // free; otherwise reading goes on only if the text says that training is on the other days.
      const isOfFasting = OF_FASTING.test(message.text);
      if (isOfFasting && NOT_TRAINED.test(message.text)) return onWeekdays(message, true);
      if (isOfFasting && !trainsOnTheOthers(message.text)) return undefined;
      // "On nights Sunday, Tuesday and Thursday, put the workouts on the other days."
      if (WORKS_THEN.test(message.text) && OTHER_DAYS.test(message.text)) return onWeekdays(message, true);
      const [places, routines] = [placeWith('equipment'), placeWith('routines')];
      // "Bench only on Mondays", "legs on Wednesday".
      const isOfPart = usualExercisesIn(message.text).length + message.muscles.length > 0;
      // Exercises or muscles tied to weekdays are answered with the place for routines in the app,
      // unless the words are about a split, which goes on as a wish for days.
      if (routines && isOfPart && !SPLIT_WORDS.test(message.text)) return foundAt(routines, IN_ORDER);
      if (places && isOfBothPlaces(message.context.said || message.text))
        return foundAt(places, PLACE_BY_DAY);
      // Must come before the days are changed: "half an hour on work days, an hour on Fridays"
      // names weekdays but asks for two lengths.
      if (SHORTER_OR_LONGER.test(message.text) || TWO_LENGTHS.test(message.text))
        return { kind: 'explain', lines: [ONE_LENGTH] };
      if (NO_WEEKENDS.test(message.text)) return notAtWeekends(message);
      if (wishesForOneWorkout(message.text)) return explained(ON_ITS_OWN_DAY);
      // "I work nights Thursday to Saturday, so keep those free."
      const isTaken = weekdays.length === 0 && dayWaysIn(message.text).unwanted.length > 0;
      if (weekdays.length === 0 && !isTaken) return question('أنهي أيام تناسبك؟', 'Which days suit you?');
      const { text, span } = message;
      // A span from today to at most seven days ahead counts as this week. An undefined end
      // becomes NaN, and the comparison is then false.
      const isOfWeek = when === 'thisWeek' || (span?.first === 0 && Number(span.end) <= 7);
      // "I'm only free on Saturday this week."
      if (isOfWeek && weekdays.length === 1 && ONLY_FREE.test(text)) return { asks: trainingOn(weekdays) };
      // For the one week only the number of named days is used: three names ask for 3 days in that
      // week.
      if (when === 'thisWeek' && dayWaysIn(message.text).unwanted.length === 0)
        return daysFinding(weekdays.length, weekNamedIn(message.text), message.profile.daysPerWeek);
      if (AWAY_WORDS.test(text) && TO_TRAIN.test(text) && dayWaysIn(text).unwanted.length === 0)
        return workoutElsewhere(message);
      // An absence, a trip, a swap or an event that happens once mustn't alter the lasting
      // schedule, so these end in `without` from `./days`. A word such as "every" lifts that for
      // events.
      const isOnce =
        AWAY_WORDS.test(text) ||
        isOneAbsence(text) ||
        tradesNearDay(text) ||
        (ONE_TIME_EVENTS.test(text) && !EACH_WEEK.test(text));
      // "Slow day today, I want to train on Sunday, Tuesday and Friday."
      const isOfOneDay = isOneDay(when) && (weekdays.length < 2 || dayWaysIn(text).unwanted.length > 0);
      if ((isOfWeek && dayWaysIn(text).unwanted.length > 0) || isOfOneDay || isOnce) return without(message);
      // "Not today, Friday is free."
      if (message.day !== null && when === undefined && weekdays.length === 1) return trainedOnce(message);
      if (weekdays.length === 1 && minutes !== undefined) return { kind: 'explain', lines: [ONE_LENGTH] };
      // Reached only when no reading for a single day or week fitted, so from here the lasting
      // weekdays change.
      const done = onWeekdays(message);
      return done && withLength(done, minutes, message);
    },
  }),
];

/** "Hotel breakfast for 7 days": said of neither days nor weights of training. */
export const isBesideFood = ({ context: { said = '' } }: Message): boolean =>
  subjectsOf(said).join() === 'food';
const ONLY_FREE =
  /(?<!\p{L})(?:only|just|nothing but)(?!\p{L})|(?<!\p{L})(?:مش|مو|مب|ما|م\p{L}+ش)(?: \p{L}+){1,3} (?:غير|الا)(?!\p{L})|(?<!\p{L})(?:بس|فقط)(?!\p{L})/u;
/** "Half an hour on work days, an hour on Fridays." */
const TWO_LENGTHS =
  /(?<!\p{L})(?:hours?|min(?:ute)?s?|ساعه|ساعتين|دقيقه|دقايق)(?!\p{L}).*(?<!\p{L})(?:hours?|min(?:ute)?s?|ساعه|ساعتين|دقيقه|دقايق)(?!\p{L})/u;
/** "Home on weekdays, gym on Saturdays." */
const HOME = new RegExp(`${AT_HOME_PHRASES.source}|(?<![a-z])home(?![a-z])`);
/**
 * Only `source` is taken over, not the flags, and the new pattern has no `u` flag. Hence the edges
 * use `[a-z]`; `\p{L}` wouldn't mean a letter here.
 */
const GYM = new RegExp(`${AT_GYM_PHRASES.source}|(?<![a-z])gym(?![a-z])|جيم|نادي`);
export const isOfBothPlaces = (text: string): boolean => HOME.test(text) && GYM.test(text);
export const PLACE_BY_DAY: LocalizedText = {
  ar: 'أيام تمرينك مش مربوطة بمكان. قبل ما تبدأ، اختار المكان من فوق في صفحة التمرين، والتمرين بيتظبط على أجهزته. ضيف أماكنك هنا: {path}.',
  en: "Your training days aren't tied to a place. Before you start, choose the place at the top of the workout page, and the workout will use the equipment there. Add your places here: {path}.",
};
/** "I want to train in the park on Saturday." */
const TO_TRAIN =
  /(?<!\p{L})(?:train|work ?out|lift|exercise)(?:ing)?(?!\p{L})|(?<!\p{L})(?:[اهبن]?تمرن|[اهبن]تدرب|(?:ال)?تدرب|العب|التمرين)(?!\p{L})/u;
const OF_CARDIO = /cardio|كارديو/;
/** "Fasting on Mondays and Thursdays." */
const OF_FASTING =
  /(?<!\p{L})(?:i )?fast(?:ing|s)?(?!\p{L})|(?<!\p{L})(?:ال|ب|ه)?(?:صايمه?|صيام|اصوم|صوم)(?!\p{L})/u;
/** "I fast on Mondays, no gym then." */
const NOT_TRAINED =
  /(?<!\p{L})(?:no|not|without|don'?t|can'?t|won'?t|skip)(?: \p{L}+){0,3} (?:train\p{L}*|gym|work ?outs?|lift\p{L}*|exercis\p{L}*)(?!\p{L})|(?<!\p{L})(?:بلاش|مش|مو|ما|لا|بدون|من غير|مفيش|م(?:ا)?ت\p{L}+ش)(?: \p{L}+){0,2} (?:ال)?(?:تمرين\p{L}*|تمارين|[اهب]?تمرن|اتدرب|جيم|نادي|حديد)(?!\p{L})/u;
/**
 * "Half my workout" fits; "half an hour" doesn't, as "an" isn't among the words that may follow,
 * and so it stays a plain number of minutes.
 */
const HALF =
  /(?<!\p{L})(?:in half|half (?:of )?(?:the |my |a |today|it|this)(?!\p{L}*hour))|(?<!\p{L})(?:نص|نصف) (?:ال)?(?:تمرين|حصه|وقت)|(?:اقسم\p{L}*|قسم\p{L}*) (?:نص|نصين|بالنص)/u;

/** They have minutes and days of their own. */
const OF_A_PART = anyOf(
  /(?:after|beside) (?:lifting|weights|(?:the |my |each |every )?(?:workout|training))|warm ?up|cool ?down|(?<!\p{L})rest(?!\p{L}| days?(?!\p{L}))|stretch|yoga|pilates|swim|cardio|mobility|plank|done in|finished in/u,
  /بعد (?:ال)?(?:تمرين|حديد|اوزان)|تسخين|احماء|تهدئ|راحه بين|اطاله|يوجا|يوغا|بيلاتس|سباحه|كارديو|مرونه|بلانك|خلصت في/,
);

/**
 * Anchored at both ends: the whole message is a count, such as "5 days a week". Such a bare count
 * says nothing of its subject, so the talk about food before it may decide.
 */
const ONLY_DAYS =
  /^(?:(?:on|for|only|just|بس|في|كل|لمده) )*\p{N}+ (?:days?|times|ايام|مرات)(?: (?:a|per|each|في|كل)? ?(?:week|ال?اسبوع))?(?: (?:only|بس))?$/u;
const daysCountedIn = (text: string): number | undefined =>
  countOf(/([1-6١-٦]) ?(?:days|times|ايام|مرات)(?!\p{L})/u.exec(text)?.[1] ?? '', MOST_DAYS);
const NO_WEEKENDS =
  /(?:only|just) (?:on )?weekdays|weekdays only|(?:no|not|except) (?:on |at |the )?weekends?|(?:مش|ما|غير|الا|بلاش|بدون) (?:\S+ ){0,4}(?:ال)?(?:ويك ?اند|ويكند)/u;
/** The one week that a number of days is for; another part of the message may name it. */
function weekMeant(when: Details['when'], { text, span }: Message): 'this' | 'next' | null {
  // Words for next week in the text go before the detail. Without that detail the span decides, if
  // it covers seven days or less: 0 to 7 is this week, 7 to 14 the next. Null stands for no single
  // week.
  if (when === 'thisWeek') return weekNamedIn(text);
  if (when !== undefined || typeof span?.end !== 'number' || span.end - span.first > 7) return null;
  return span.first > 0 ? 'next' : 'this';
}
const weekNamedIn = (text: string): 'this' | 'next' => (NEXT_WEEK.test(text) ? 'next' : 'this');
/**
 * Turns an event that would count as happening once into a lasting wish, as with "every" or
 * "always".
 */
const EACH_WEEK = /every|each|always|كل|دايما/;
/** The others are for training. */
const REST_DAYS =
  /(?:\p{N}|two|three) (?:rest days|days (?:of )?(?:rest|off))(?!\p{L})|(?:\p{N} ايام|يومين) (?:راحه|اجازه)(?!\p{L})/u;
/** "Who has time to eat 5 times?" */
const EATS_SO_OFTEN = /(?<!\p{L})(?:eat(?:ing|s)?|[اتنيب]{0,2}ا?كل) (?:\S+ )?\p{N}+ (?:times|مرات)(?!\p{L})/u;
/** "More rest days." */
const MORE_OF_REST =
  /(?:more|extra|fewer|less) (?:rest days|days off)|ايام (?:ال)?راحه (?:اك[تث]ر|اقل|زياده)|(?:زيد|زود|قلل)\p{L}*(?: لي)? ايام (?:ال)?راحه/u;
/**
 * "Take a day off" means one training day less, so that "off" is kept out. If it counted as rest,
 * `isMore` would turn around and a day would be added.
 */
const OF_REST = /rest|(?<!(?:take|knock) (?:one|a day) )off(?!\p{L})|راحه|اجازه/u;
/** "Ten minutes more" counts from the length of now. */
function lengthWith(minutes: number, { text, profile: { durationMinutes: now } }: Message): number {
  // More or less is turned into a full length: at 45 now, "10 minutes more" gives 55. At 20, 10
  // less would be 10 and is raised to 15. A plain number is passed on unclamped.
  if (MINUTES_MORE.test(text)) return held(now + minutes);
  return MINUTES_LESS.test(text) ? held(now - minutes) : minutes;
}
const OF_ALL_WEEK =
  /(?:hours?|minutes?) (?:for|in|over) (?:the )?(?:whole|entire) week|(?:ساعه|ساعتين|ساعات|دقيقه) (?:في |ب|بال|ف)?(?:ال)?اسبوع كله/u;
const MINUTES_MORE =
  /\p{N} (?:(?:more|extra) min|(?:minutes?|mins?) (?:more|longer|extra)|(?:دقيقه|دقايق|دقائق) (?:اكتر|اكثر|زياده|اطول|كمان))/u;
const MINUTES_LESS =
  /\p{N} (?:(?:fewer|less) min|(?:minutes?|mins?) (?:less|fewer|shorter)|(?:دقيقه|دقايق|دقائق) (?:اقل|اقصر))/u;
/** "Shorten it by 10 minutes", and not to them. */
const SHORTENS_BY =
  /(?:shorter|less) by (?:an?|\p{N}|half|a quarter)|(?<!\p{L})(?:اقصر|اقل) ب(?:\p{N}|ربع|نص|نصف|تلت|ثلث|عشر|خمس)|(?:shorten|cut|trim|reduce)(?: \p{L}+){0,3} (?:by )?(?<!to )\p{N}|(?:قصر|نقص|قلل|خفض)\p{L}*(?: (?!ل |الي|لحد)\p{L}+){0,3} \p{N}/u;
/** "زود التمرين ربع ساعة", but "طول التمرين" is its length. */
const LENGTHENS_BY =
  /(?<!\p{L})(?:extend|lengthen)(?: \p{L}+){0,3} (?:by )?(?<!to )\p{N}|(?<!\p{L})(?:زود|زيد|زد|[اي]زيد|اطل|مدد)(?:لي|لنا|وا)?(?: (?!ل |الي|لحد|عن)\p{L}+){0,3} \p{N}/u;
/**
 * After "drop one" and the like the message or clause must end, or "please" must follow. "Drop
 * one" is then a day less, while "drop one set" isn't.
 */
const DAY_LESS =
  /(?:one|1|a) (?:\p{L}+ )?day (?:less|fewer)|(?:one|1) (?:less|fewer) (?:\p{L}+ )?day|(?:take|drop|cut|knock) (?:one|a day)(?: of them)?(?: off| out)?(?= *(?:$|[,.!]|please|pls))|(?<!\p{L})يوم (?:واحد )?اقل|اقل (?:بيوم|يوم)|(?<!\p{L})(?:شيل|قلل|نقص|الغي)\p{L}* (?:لي )?يوم(?: واحد)?(?= *(?:$|[،,.!]|من|لو))/u;
/**
 * "Add one" has the same need for an end behind it, and "another day off" is kept out, since it
 * would otherwise add a training day.
 */
const DAY_MORE =
  /(?:one|1|a) (?:\p{L}+ )?day more|(?:one|1) more (?:\p{L}+ )?day|(?:another|extra) (?:training |workout )?day(?!\p{L}| off)|add (?:one|1)(?: more)?(?= *(?:$|[,.!]|please|pls))|(?<!\p{L})يوم (?:واحد )?(?:اكتر|اكثر|زياده|كمان)|اكتر بيوم|(?<!\p{L})(?:زود|زيد|ضيف|اضف)\p{L}* (?:لي )?يوم(?: واحد)?(?= *(?:$|[،,.!]|لو))/u;
/** "A rest day after every two workouts" names no days of a week. */
const IN_TURN =
  /(?:after|between) (?:every |each )?(?:two|three|2|3) (?:workouts|sessions|training days|days of training)|بعد كل (?:تمرينين|يومين|[23] (?:تمارين|ايام))/u;
/** "Two more days a week" counts from those of now too. */
const TWO_DAYS_MORE =
  /(?<!\p{L})(?:two|2) (?:more|extra|additional) (?:\p{L}+ )?days(?! off|\p{L})|(?<!\p{L})(?:زود|زيد|ضيف|اضف)\p{L}* (?:لي )?يومين(?= *(?:$|[،,.]|تمرين|في|بالاسبوع))|(?<!\p{L})يومين (?:زياده|كمان|اكتر|اكثر)(?!\p{L})/u;
const TWO_DAYS_LESS =
  /(?<!\p{L})(?:two|2) (?:fewer|less) (?:\p{L}+ )?days(?!\p{L})|(?<!\p{L})(?:two|2) days (?:fewer|less)(?!\p{L})|(?<!\p{L})(?:شيل|قلل|نقص)\p{L}* (?:لي )?يومين(?= *(?:$|[،,.]|تمرين|في|بالاسبوع))|(?<!\p{L})يومين اقل(?!\p{L})/u;
/**
 * Loose by itself, as it fits nearly any mention of a single day; `isStep` therefore asks for a
 * change in number as well.
 */
const ONE_DAY = /(?<!\p{L})(?:one|a|an|1|extra) (?:\p{L}+ )?day|(?<!\p{L})يوما?(?!\p{L})/u;

/** "My son says the squats made me shorter." */
const GREW_SHORTER =
  /(?<!\p{L})(?:(?:i (?:look|got|became|am getting)|made? me|makes me) shorter|(?:صرت|بقيت|شكلي) (?:\p{L}+ )?اقصر)(?!\p{L})/u;
/**
 * Words for shifts or work alone don't free a day. Only together with `OTHER_DAYS` are the named
 * weekdays taken as days without training.
 */
const WORKS_THEN =
  /(?<!\p{L})(?:night shifts?|on nights|nights?|shifts?|on call|working|سهر(?:ان)?ه?|نب[طت]شي\p{L}*|شيفت\p{L}*|ورديت?\p{L}*|مناوب\p{L}*|دوام|ليل)(?!\p{L})/u;
const OTHER_DAYS = /other days|(?:ال)?ايام (?:ال)?(?:تانيه|ثانيه|اخري|باقيه)|باقي (?:ال)?ايام/;
