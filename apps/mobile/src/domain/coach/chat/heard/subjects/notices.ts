/*
 * Turns what somebody says about notifications into a change of their settings, a link to the
 * settings page, a spoken explanation or a question back. NOTICES lists the wishes; the `does` of
 * each reads the text and gives a `Done`, or undefined when the words turn out to mean something
 * else. `switchedOff` sorts the kinds of notice that are named into wanted and unwanted, `quietAt`
 * works out quiet hours for two of the wishes, and `changed` wraps the settings. Within each
 * `does` the order of the checks matters: the narrow cases stand before the broad ones, so that a
 * complaint or a wish for one quiet hour doesn't switch everything off. Many patterns stand below
 * the functions that use them, which works because those functions run after the module has
 * loaded.
 */
import type { CoachNotificationPrefs, LocalizedText } from '@velmo/contracts';
import { clockTimeIn, hourOf, hoursIn, type SpokenHour, shifted } from '../../actions/clock-words';
import {
  NO_SUCH_REMINDER,
  NOT_ONCE,
  onlyNotices,
  SUPPLEMENTS_OF_THE_DAY,
  whichHalfOfDay,
} from '../../actions/notice-requests';
import {
  ALL_BUT,
  LATE_WORDS,
  NOT_COMING,
  NOTHING_BUT,
  NOTIFICATION_CATEGORY_TERMS,
  NOTIFICATION_WORDS,
  ONE_DAY,
  REMIND_WORDS,
  SUPPLEMENTS,
} from '../../actions/notice-words';
import { says } from '../../denials';
import { usualExercisesIn } from '../../exercise-nicknames';
import { anyOf } from '../../phrases';
import { foundAt, placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import type { Message } from '../../reading';
import { minutesIn } from '../../time-words';
import { directions } from '../directions';
import { type Done, KEPT, question, wish } from '../wish';

/**
 * Stands in when no starting hour is named. Times are written with two digits for the hour,
 * because `quietAt` compares them as strings: '09:00' sorts before '21:00', but '9:00' would not.
 */
const USUAL_QUIET_START = '21:00';
const LATE_MORNING = '09:00';
const NOON = '12:00';
/**
 * Uses \p{L} for the edges of words, here and in the patterns below, because \b knows only Latin
 * letters, digits and the underscore and finds no edge around Arabic words.
 */
const ONLY = /(?<!\p{L})(?:only|just|فقط|بس)(?!\p{L})/u;
/**
 * The lookahead covers the whole text: a sentence that names both morning and evening does not
 * count as early.
 */
const EARLY = /^(?!.*(?:night|evening|ليل|مسا)).*(?:morning|early|dawn|الصبح|الصباح|بدري|الفجر)/;

/**
 * Pass just the settings that change; whatever is left out is not mentioned in the request.
 */
const changed = (prefs: CoachNotificationPrefs): Done => ({ asks: { notifications: { prefs } } });

/** "After 10" is in the evening, "until 7" in the morning. */
const wholeHour = (hour: SpokenHour | undefined, usual: 'at night' | 'in the morning') => {
  // The period that was spoken wins over the usual one. Minutes are not passed on, so half past
  // ten gives the same as ten: quiet hours start and end on the full hour.
  const time = hour && hourOf(hour.hour, undefined, hour.period ?? usual);
  return time ? `${time.slice(0, 2)}:00` : undefined;
};

/** "Only the water, not the rest." */
function onlyThese(text: string): Done | undefined {
  // Three things must hold: a kind is named, the sentence doesn't merely switch that kind off, and
  // it says that the others shall go. In “only the water, not the rest”, “not the rest” meets the
  // last one.
  const named = NOTIFICATION_CATEGORY_TERMS.filter(([, words]) => words.test(text));
  return named.length > 0 && !isOnlyThatOff(text) && (NOT_THE_REST.test(text) || NOTHING_BUT.test(text))
    ? changed(onlyNotices(named))
    : undefined;
}
const NOT_THE_REST =
  /(?<!\p{L})(?:(?:bin|ditch|kill|drop|stop|silence|mute|lose|turn off|not|no) (?:all )?(?:the )?(?:rest(?! day)|others?|everything else)|(?:the )?(?:rest|others) (?:off|can go|no|out)|و?(?:ال)?باقي (?:\p{L}+ )?(?:لا|اقفله|شيله|وقفه|مش عا[يو]زه|ما ابيه)|(?:اقفل|شيل|وقف|الغي?|سكر|بلاش|لا اريد) (?:ال)?باقي)(?!\p{L})/u;

/** "Turn off water reminders only" leaves the others, "turn it all off, only water" doesn't. */
function isOnlyThatOff(text: string): boolean {
  // With 'wanted' as the usual direction, a kind named without any word for off lands in `wanted`
  // and makes this false. So it takes a plain refusal of each kind that is named.
  const { wanted, unwanted } = switchedOff(text, 'wanted');
  return wanted.length === 0 && unwanted.length > 0 && !NOT_THE_REST.test(text) && !OF_ALL.test(text);
}
const OF_ALL = /(?<!\p{L})(?:all|every\p{L}*|any\p{L}*|(?:ال)?كل(?:ها|هم|ه)?|جميع|اي)(?!\p{L})/u;

/** Where they are set, or why none come. */
export function aboutNotices(text: string): Done | undefined {
  // Without a settings place, even a complaint that none arrive goes on to `onlyThese`, since
  // there is no page to lead to.
  const place = placeWith('notifications');
  return place && NOT_COMING.test(text) ? foundAt(place, ALLOW_THEM) : onlyThese(text);
}

/** "Stop the workout ones and leave the water": what is switched off. */
const switchedOff = (text: string, usual: 'wanted' | 'unwanted' = 'unwanted') =>
  directions(text, usual, (part) =>
    NOTIFICATION_CATEGORY_TERMS.flatMap(([category, words]) => (words.test(part) ? category : [])),
  );

/**
 * Gets back the pairs of category and pattern that `onlyNotices` takes. They come in the order of
 * the table, and a name that the table doesn't have is dropped.
 */
const termsOf = (categories: readonly string[]) =>
  NOTIFICATION_CATEGORY_TERMS.filter(([category]) => categories.includes(category));

/** "Remind me to drink, not to train." */
function eachItsWay(text: string): Done | undefined {
  // Needs something on both sides; with one side empty, the caller's later checks decide. Should a
  // kind be on both, it ends up off, because the second spread overwrites the first.
  const { wanted, unwanted } = switchedOff(text, 'wanted');
  return wanted.length > 0 && unwanted.length > 0
    ? changed({
        ...Object.fromEntries(wanted.map((category) => [category, true])),
        ...Object.fromEntries(unwanted.map((category) => [category, false])),
      })
    : undefined;
}

const BEFORE_NOON = /(?:before|until|till) noon|(?:قبل|لحد|لين) (?:ال)?(?:ضهر|ظهر)/;
/**
 * Has no word edges, so “tonight” and “midnight” count as night too.
 */
const AT_NIGHT = /night|ليل/;

/** From one hour to another, or from one on. */
/** "Turn off the morning ones only." */
const TURNS_OFF = /(?<!\p{L})(?:turn off|stop|no|mute|[اتن]?(?:شيل|وقف|قفل|لغي)\p{L}*|بلاش)(?!\p{L})/u;

/** "From 9 to 5" is when people work. */
const isWorkingDay = (first: SpokenHour, second: SpokenHour): boolean =>
  !first.period &&
  !second.period &&
  ['8', '9'].includes(first.hour) &&
  ['3', '4', '5', '6'].includes(second.hour);

/**
 * Takes the hours in the order they were spoken: the first is the start and the second the end,
 * unless a check below says otherwise. Expects at most two; further ones are ignored.
 */
function quietAt([first, second]: readonly SpokenHour[], text: string): Done {
  // There is one quiet period, kept for the night, so a span at work is explained and not set. “9
  // to 5” without a period counts as work; with “night” in the sentence it doesn't.
  if (first && second && (AT_WORK.test(text) || (isWorkingDay(first, second) && !AT_NIGHT.test(text))))
    return explained(ONE_QUIET_TIME);
  if (!first && BEFORE_NOON.test(text)) return changed({ quietEnd: NOON });
  // “Nothing until 8” names the end, not the start, so the lone hour must not reach the code
  // below, which would read it as an evening start. The start is left as it is.
  if (first && !second && ONLY_UNTIL.test(text))
    return changed({ quietEnd: wholeHour(first, 'in the morning') ?? '08:00' });
  // “Mornings only” wants notices in the morning, so quiet begins at noon. “Turn off the morning
  // ones only” has the same “only” but means the reverse, so quiet lasts until 09:00.
  if (!first && EARLY.test(text))
    return changed(
      ONLY.test(text) && !TURNS_OFF.test(text) ? { quietStart: NOON } : { quietEnd: LATE_MORNING },
    );
  const quietStart = wholeHour(first, 'at night') ?? USUAL_QUIET_START;
  // Has no fallback, unlike the start. In the case below, 6 in the morning and 3 give 06:00 and
  // 03:00, which are turned into 03:00 to 09:00. From 22:00 to 07:00 also ends on a smaller hour,
  // but starts after noon, so it stays a night across midnight.
  const quietEnd = wholeHour(second, 'in the morning');
  // "Nothing at 6 in the morning, I go to bed at 3": nobody is left alone all day.
  if (quietEnd && quietEnd < quietStart && quietStart < NOON)
    return changed({ quietStart: quietEnd, quietEnd: LATE_MORNING });
  // Without a second hour the key is left out altogether, so the request says nothing about the
  // end.
  return changed({ quietStart, ...(quietEnd && { quietEnd }) });
}

/** "Send me the workout by mail" asks for no notice. */
const BY_MAIL = /(?<!\p{L})e-?mail|whats ?app|(?<!\p{L})(?:ال|بال)?(?:ايميل|بريد|واتس)/u;

/**
 * Wider than the words for notifications, with “send”, “noise” and the like. It serves just to
 * tell “mornings only” said of notices from the same words said of training.
 */
const OF_NOTICES = anyOf(
  NOTIFICATION_WORDS,
  REMIND_WORDS,
  /(?<!\p{L})(?:quiet|silent|silence|mute|bother|disturb|buzz|ping|send|messages?|noise)(?!\p{L})|هدوء|ازعاج|ازعج|تزعج|صوت|ابعت|تبعت|ترسل|رسا[يئ]ل/u,
);

const ENDS_QUIET =
  /(?<!\p{L})(?:no|cancel|end|stop|remove|delete|disable|without|don'?t (?:want|need)|(?:turn|switch) off) (?:\p{L}+ )?quiet (?:hours?|time)|quiet (?:hours?|time) (?:\p{L}+ )?off(?!\p{L})|(?<!\p{L})(?:[اتن]?(?:لغ|شيل|وقف|قفل|بطل|حذف)\p{L}*|الغاء|بلاش|بدون|من غير|(?:مش|ما|مو|لا) \p{L}+) (?:ال)?(?:ساعات|وقت) (?:ال)?هدوء/u;
/**
 * The slot {path} belongs to texts that go through `foundAt` with a place; texts for `explained`,
 * such as ONE_QUIET_TIME, have none.
 */
const ALWAYS_QUIET: LocalizedText = {
  ar: 'ساعات الهدوء مش بتتقفل، بس تقدر تغيّر ميعادها من هنا: {path}.',
  en: "Quiet hours can't be turned off, but you can change them here: {path}.",
};

/** "Not in the morning, evenings are fine." */
const FINE_THEN =
  /(?<!\p{L})(?:(?:the )?(?:mornings?|afternoons?|evenings?|nights?) (?:is|are) (?:fine|ok|okay|good)|(?:الصبح|الضهر|الظهر|العصر|المغرب|المسا|بالليل|الليل) (?:عادي|تمام|ماشي|كويس|اوكي|زين))(?!\p{L})/u;

export const NOTICES = [
  wish({
    ids: ['quietnight'],
    name: { ar: 'ساعات الهدوء', en: 'quiet hours' },
    uses: ['hours', 'subject', 'when'],
    // Undefined here means that the sentence isn't about quiet hours after all. The tests for
    // meals, training and reminders therefore come before `quietAt`, which gives a result for
    // whatever it gets.
    does({ hours, subject, when }, { text }) {
      const place = placeWith('notifications');
      if (place && hours.length === 0 && ENDS_QUIET.test(text)) return foundAt(place, ALWAYS_QUIET);
      if (WHILE_WORKING.test(text) && !AT_NIGHT.test(text)) return explained(ONE_QUIET_TIME);
      // They can't pause for a day.
      if (when === 'today' && hours.length === 0 && !AT_NIGHT.test(text)) return undefined;
      // "No food after 9", "make it today after dinner".
      if ((subject !== undefined || when === 'today') && !NOTIFICATION_WORDS.test(text)) return undefined;
      // "Mornings only" tells when somebody trains.
      if (hours.length === 0 && ONLY.test(text) && !OF_NOTICES.test(text)) return undefined;
      // "Remind me at 7 in the evening" is no wish for silence.
      if (says(text, REMIND_WORDS)) return undefined;
      // The part about when notices are fine has to go first. In “not in the morning, evenings are
      // fine”, the word “evenings” would keep EARLY from matching, and quiet would start at 21:00
      // instead of ending at 09:00.
      return quietAt(hours, text.replace(FINE_THEN, ' '));
    },
  }),
  wish({
    ids: ['fewernotices'],
    name: { ar: 'تنبيهات أقل', en: 'fewer notifications' },
    uses: ['change', 'amount', 'when'],
    does({ amount }, { text }) {
      // "Fewer squats."
      if (usualExercisesIn(text).length > 0 && !NOTIFICATION_WORDS.test(text)) return undefined;
      // "Too many notifications, keep the workout one."
      const { wanted } = switchedOff(text);
      // A kind that is merely named counts as unwanted here, so `wanted` holds what they expressly
      // keep, and the others go.
      if (wanted.length > 0) return changed(onlyNotices(termsOf(wanted)));
      if (OF_CHEER.test(text)) return changed({ motivation: false });
      // The limit is one or two a day: 1 stays 1, and 2 or 5 both become 2. Without a number it is
      // 1, and the motivating ones are switched off as well.
      return changed(
        amount === undefined ? { maxPerDay: 1, motivation: false } : { maxPerDay: amount > 1 ? 2 : 1 },
      );
    },
  }),
  wish({
    ids: ['noticedays'],
    name: { ar: 'تنبيهات في أيام معيّنة بس', en: 'notifications on some days only' },
    uses: ['when', 'days', 'weekdays', 'amount', 'hours', 'weeks', 'change'],
    does({ weekdays }, { text }) {
      const place = placeWith('notifications');
      // The one for the workout comes on training days alone. Whoever asks for it gives up no other.
      if (OF_TRAINING.test(text) && says(text, REMIND_WORDS)) return changed({ workout: true });
      // "No workout reminder on Fridays."
      if (REMIND_WORDS.test(text) && !ONLY.test(text))
        return weekdays.length > 0 ? place && foundAt(place, NOT_BY_DAYS) : undefined;
      // Training days can be had without choosing days, by leaving the workout notice as the only
      // one. For other days there is just the explanation and the link.
      return OF_TRAINING.test(text)
        ? changed(onlyNotices(NOTIFICATION_CATEGORY_TERMS.filter(([category]) => category === 'workout')))
        : place && foundAt(place, NOT_BY_DAYS);
    },
  }),
  wish({
    ids: ['otherreminder'],
    name: { ar: 'تذكير بحاجة تانية', en: 'a reminder for something else' },
    uses: ['when', 'hours', 'days', 'weeks', 'weekdays', 'foods', 'amount', 'exercises', 'muscles'],
    // The order decides when several patterns match: a supplement on one particular day gets the
    // answer about supplements, not the one about single days. A bare “remind me in the evening”
    // names no thing, so it is asked for an hour first.
    does: (_, { text }) =>
      ONLY_A_TIME.test(text)
        ? AT_WHAT_TIME
        : {
            asks: {
              reply: SUPPLEMENTS.test(text)
                ? SUPPLEMENTS_OF_THE_DAY
                : ONE_DAY.test(text)
                  ? NOT_ONCE
                  : NO_SUCH_REMINDER,
            },
          },
  }),
  wish({
    ids: ['nonotices'],
    name: { ar: 'قفل التنبيهات كلها', en: 'all notifications off' },
    uses: ['when', 'hours', 'weekdays'],
    // Switching everything off is the last resort here. Each check before it catches a sentence
    // that sounds like “no notifications” but means less.
    does({ when, hours, weekdays }, { text }) {
      // They can't pause for some days, and shall not stop for good.
      const place = placeWith('notifications');
      // Whoever complains that none arrive wants more of them, so this has to come before anything
      // that switches off.
      if (place && NOT_COMING.test(text)) return foundAt(place, ALLOW_THEM);
      if (WHILE_WORKING.test(text)) return explained(ONE_QUIET_TIME);
      const isOfDays = weekdays.length > 0 || (when !== undefined && when !== 'always');
      // Returns even when there is no place to lead to. Going on would switch notices off for good
      // for somebody who wanted a few days without them.
      if (isOfDays) return place && foundAt(place, NOT_BY_DAYS);
      // "Nothing from 2 to 4", "stop them at night".
      if (hours.length > 0 || AT_NIGHT.test(text)) return quietAt(hours, text);
      const only = onlyThese(text);
      if (only) return only;
      const { wanted, unwanted } = switchedOff(text);
      // With both sides named, just the refused kinds change and the kept ones are not touched.
      // With a kept kind alone, the next step switches off the others.
      if (wanted.length > 0 && unwanted.length > 0)
        return changed(Object.fromEntries(unwanted.map((category) => [category, false])));
      // "All off, but keep the workout one."
      if (wanted.length > 0) return changed(onlyNotices(termsOf(wanted)));
      const named = NOTIFICATION_CATEGORY_TERMS.filter(([, words]) => words.test(text));
      // "Remind me to drink, and mute everything else": with all off, none comes.
      if (named.length === 0 && THE_REST.test(text)) return place && foundAt(place);
      if (named.length === 0) return { asks: { notifications: { enabled: false } } };
      // Reached when no kind was expressly kept. “All but the water” names what stays, while “no
      // water ones” names what goes, so the same list is used in opposite ways.
      return changed(
        ALL_BUT.test(text)
          ? onlyNotices(named)
          : Object.fromEntries(named.map(([category]) => [category, false])),
      );
    },
  }),
  wish({
    ids: ['noticeon'],
    name: { ar: 'تشغّل نوع من التنبيهات', en: 'turning on one kind of notification' },
    uses: ['when', 'weekdays', 'hours', 'change'],
    does({ weekdays, hours }, { text }) {
      // Here a kind that is merely named counts as wanted, the reverse of the wishes above. A
      // single refusal makes this the wrong wish.
      const { wanted, unwanted } = switchedOff(text, 'wanted');
      if (unwanted.length > 0 || (wanted.length === 0 && !NOTIFICATION_WORDS.test(text))) return undefined;
      const place = placeWith('notifications');
      // "My weekly summary on Fridays": their time is the app's own.
      if (weekdays.length + hours.length > 0) return place && foundAt(place, NOT_BY_TIME);
      return wanted.length > 0
        ? changed(Object.fromEntries(wanted.map((category) => [category, true])))
        : { asks: { notifications: { enabled: true } } };
    },
  }),
  wish({
    ids: ['waterreminder', 'nowaterreminder'],
    name: { ar: 'تذكير المية', en: 'water reminders' },
    uses: ['change', 'when', 'amount', 'days', 'hours'],
    // A chain of `??`: each step gives undefined when it doesn't apply, and the first result wins.
    // An hour comes first, then “every hour”, then sentences that treat several kinds differently,
    // and the plain switch comes last. There, being asked for more turns the reminder on even
    // under 'nowaterreminder'. `drinkingAt` is also undefined without a settings place, and then
    // the later steps still get their turn.
    does: ({ when, change, hours }, { text }, id) =>
      (id === 'waterreminder' && hours.length > 0 && !EVERY_HOUR.test(text) && !LATE_WORDS.test(text)
        ? drinkingAt()
        : undefined) ??
      (id === 'waterreminder' && EVERY_HOUR.test(text)
        ? { ...changed({ hydration: true }), lines: [ONCE_A_DAY] }
        : undefined) ??
      onlyThese(text) ??
      (REMIND_WORDS.test(text) ? eachItsWay(text) : undefined) ??
      (id === 'nowaterreminder' &&
      switchedOff(text).wanted.includes('hydration') &&
      switchedOff(text).unwanted.length > 0
        ? changed(Object.fromEntries(switchedOff(text).unwanted.map((category) => [category, false])))
        : id === 'nowaterreminder' && LATE_WORDS.test(text)
          ? changed({ quietStart: USUAL_QUIET_START })
          : id === 'nowaterreminder' && ALL_BUT.test(text)
            ? changed(
                onlyNotices(NOTIFICATION_CATEGORY_TERMS.filter(([category]) => category === 'hydration')),
              )
            : // "Leave the water reminder on."
              id === 'nowaterreminder' && STAYS.test(text)
              ? KEPT
              : // They can't pause for one day.
                !OF_WATER.test(text) ||
                  (id === 'nowaterreminder' && (when === 'today' || when === 'tomorrow'))
                ? undefined
                : changed({ hydration: id === 'waterreminder' || change === 'more' })),
  }),
  wish({
    ids: ['trainingreminder', 'reminderat'],
    // "Don't remind me in the morning" leaves open when.
    turnedDown: ({ text }) => (partOfDay(text) ? AT_WHAT_TIME : changed({ workout: false })),
    name: { ar: 'تذكير بالتمرين', en: 'a reminder to train' },
    uses: ['hours', 'when', 'minutes'],
    does(_, { text: said }, id) {
      if (BY_MAIL.test(said)) return undefined;
      // “At 7, not 5” would otherwise hold two hours and be given up below as unclear. The refused
      // hour is cut out before the hours are read.
      const text = said.replace(GIVEN_UP, ' ');
      const hours = hoursIn(text);
      // "Not at 6, make it 8."
      const wanted = (hours.length > 1 && MADE.exec(text)?.[1]) || text;
      // The words after “make it” count just where several hours are left. When nothing was cut
      // down, the hours already read are used again.
      const [hour, ...others] = wanted === text ? hours : hoursIn(wanted);
      const place = placeWith('notifications');
      // A meal makes it another reminder by itself, water only together with an hour. If training
      // is named too, the next line lets it pass.
      const isOfOther = OF_MEAL.test(text) || (hour !== undefined && OF_WATER.test(text));
      if (isOfOther && !OF_TRAINING.test(text)) return place && foundAt(place, NOT_BY_TIME);
      // "Half an hour before I train."
      if (!hour && BEFORE_IT.test(text)) return AT_WHAT_TIME;
      if (ALARM.test(text) && !OF_TRAINING.test(text) && !HIS_ALARM.test(text))
        return { asks: { reply: NO_ALARM } };
      if (ONE_DAY.test(text)) return { asks: { reply: NOT_ONCE } };
      // An hour may be the new time for the reminder, so with one in the sentence the refusal
      // counts only if it ends in words like “turn it off”.
      if (NO_REMINDER.test(text) && (!hour || IT_IS_OFF.test(text))) return changed({ workout: false });
      if (!hour && AT_NOON.test(text)) return changed({ reminderTime: '12:00', smartTime: false });
      // Both ids share this code, but 'reminderat' is about a time and has to ask for the missing
      // one, while the other can simply switch the reminder on.
      if (!hour) return id === 'reminderat' ? AT_WHAT_TIME : changed({ workout: true });
      if (others.length > 0) return undefined;
      // The hour's own period goes first, then a part of the day named anywhere, then the period
      // of the first hour. With 6 in the evening changed to 8, the 8 is taken for the evening too.
      const period = hour.period ?? partOfDay(text) ?? hours[0]?.period;
      const told = clockTimeIn(wanted)?.time ?? hourOf(hour.hour, hour.minutes, period);
      const ahead = AHEAD.exec(text)
        ?.slice(1)
        .find((words) => words !== undefined);
      // AHEAD has four ways to match, each with its own group, so the one that isn't undefined
      // holds the span. “Before that” without a span means 30 minutes; without either, nothing is
      // taken off.
      const before = ahead ? minutesIn(ahead) : BEFORE_THAT.test(text) ? USUAL_AHEAD : undefined;
      // Training at 18:00 with “half an hour before” gives 17:30. If the half of the day is
      // unknown, `told` is undefined, nothing is shifted, and the next step asks which half is
      // meant.
      const time = told && shifted(told, -(before ?? 0));
      return time
        ? changed({ reminderTime: time, smartTime: false })
        : { kind: 'clarify', clarification: whichHalfOfDay(clockTimeIn(wanted)?.named ?? hour.hour) };
    },
  }),
];

/** "Can my workouts be at half past five?": the one hour that somebody plainly wishes for can be that of the reminder. */
export function reminderThen({ text }: Message): Done | undefined {
  const [hour, ...others] = hoursIn(text);
  // Stricter than the wish for a reminder: exactly one hour, a word of wishing, and nothing that
  // makes the hour a limit or a refusal, as in “not 5” or “until 6”.
  if (!hour || others.length > 0 || !WISHES_THEN.test(text) || NOT_THEN.test(text) || ONE_DAY.test(text))
    return undefined;
  const time = clockTimeIn(text)?.time ?? hourOf(hour.hour, hour.minutes, hour.period ?? partOfDay(text));
  // Where the half of the day can't be told, this gives up and asks nothing, since nobody spoke of
  // a reminder.
  return time ? changed({ reminderTime: time, smartTime: false }) : undefined;
}
const WISHES_THEN =
  /(?<!\p{L})(?:make|move|put|set|want|prefer|train|i'?d like|عا[يو]زه?|ابي|ابغي|بدي|ودي|اريد|[اتن]?(?:خلي|حط|نقل|غير)\p{L}*|خل|خله|انقل|اجعل\p{L}*|هتمرن)(?!\p{L})/u;
/** An hour that doesn't suit, or at which something else begins or ends. */
const NOT_THEN =
  /[?؟]|(?<!\p{L})(?:not|n'?t|before|until|till|from|have|مش|مو|ما|لا|قبل|لحد|لين|حتي|من|عندي) (?:(?:at|الساعه|ساعه) )?(?:\p{L}+ )??\p{N}/u;

/** "Remind me to drink at 7": it comes, though not then. */
function drinkingAt(): Done | undefined {
  const place = placeWith('notifications');
  if (!place) return undefined;
  const { lines, place: href } = foundAt(place, NOT_BY_TIME);
  // Switches the reminder on and, in the same answer, says that its hour can't be chosen, with the
  // link. Just the lines and the place are taken from `foundAt`, so that its result can't displace
  // the change.
  return { ...changed({ hydration: true }), lines, place: href };
}

const EVERY_HOUR =
  /(?<!\p{L})(?:every|each|كل) (?:(?:\p{N}+|two|three|four|half an?|few|نص|كام|كم) )?(?:hours?|ساعه|ساعتين|ساعات)(?!\p{L})|(?<!\p{L})hourly(?!\p{L})/u;
const ONCE_A_DAY: LocalizedText = {
  ar: 'تذكير المية بييجي مرة واحدة في اليوم.',
  en: 'The water reminder comes once a day.',
};

const ALLOW_THEM: LocalizedText = {
  ar: 'لو التنبيهات مش بتوصلك: اسمح لفيلمو بيها من إعدادات موبايلك. وبعدين اتأكد إنها شغّالة وإن ميعادها برا ساعات الهدوء، من هنا: {path}.',
  en: "If notifications don't reach you, allow them for Velmo in your phone's settings. Then check here that they're on, and that their times are outside your quiet hours: {path}.",
};

const MADE = /(?:make (?:it|that)|change (?:it|that)? ?to|(?<!\p{L})(?:خليه?ا?|خله|خلها|اجعله?ا?)) (.+)$/u;
/**
 * The lookbehind leaves out “after dinner” and “before lunch”, which tell a time and not what the
 * reminder is for.
 */
const OF_MEAL =
  /(?<!(?:after|before|بعد|قبل) (?:ال)?)(?:dinner|lunch|breakfast|snack|(?<!\p{L})(?:to eat|(?:ال)?(?:عشا|غدا|فطار|فطور|وجبه|سناك|وجباتي)|اكل)(?!\p{L}))/u;
const BEFORE_IT =
  /(?:minutes?|mins?|hours?|دقيق\p{L}*|دقايق|ساع\p{L}*) (?:before|قبل)|(?:before|قبل) .*(?:minutes?|mins?|hours?|ب ?(?:\p{N}+|ربع|نص|نصف|ساع))/u;
/** "I train at 6, remind me half an hour before." */
const AHEAD =
  /((?:half an?|an?|1|2|3|\p{N}{2}|quarter of an) ?-?(?:minutes?|mins?|hours?|hrs?)) (?:before|ahead|earlier|early)|قبل(?:ها|ه| (?:ال)?(?:تمرين|ميعاد)\p{L}*)? ب ?((?:\p{N}+ |(?:نص|نصف|ربع|تلت|ثلث) )?(?:دقيق|دقاي|ساع)\p{L}*)|((?:\p{N}+ |(?:نص|نصف|ربع|تلت|ثلث) )(?:دقيق|دقاي|ساع)\p{L}*) قبل|قبل (?:\S+ ){1,4}ب ?((?:\p{N}+ |(?:نص|نصف|ربع|تلت|ثلث) )(?:دقيق|دقاي|ساع)\p{L}*)/u;
/** "Workout for the back" has the same word. */
const AT_NOON =
  /(?<!\p{L})(?:noon|midday)(?!\p{L})|(?<!(?:تمرين|تمارين|تمرينه|عضله|عضلات) )(?<!\p{L})(?:ال)?(?:ضهر|ظهر|ظهرا)(?!\p{L})/u;
const IT_IS_OFF = /(?:ها|ه|هم|(?:it|them) off) *$/;
const NO_REMINDER =
  /(?<!\p{L})(?:اقفل|سكر|وقف|بطل|الغي)(?:ها|ه|هم)(?= *$)|(?<!\p{L})(?:turn|switch) (?:it|them) off(?= *$)|(?<!\p{L})(?:no|without|stop|cancel|turn off|don'?t need|بلاش|بدون|من غير|الغي?|وقف|شيل|اقفل) (?:\S+ ){0,2}(?:remind\p{L}*|(?:ال)?(?:تذكير|تنبيه)\p{L}*)(?!\p{L})/u;
/** "I train at 8, remind me before." */
const BEFORE_THAT = /(?<!\p{L})(?:قبل(?:ها|ه)|before(?= *$| (?:that|it|then)(?!\p{L})))(?!\p{L})/u;
const USUAL_AHEAD = 30;
/** "At 7, not 5." */
const GIVEN_UP =
  /(?<!\p{L})(?:not|instead of|rather than|مش|مو|مب|بدل|بدال|بدلا من) (?:at |ال)?(?:ساعه )?\p{N}{1,2}(?::\p{N}{2})?(?! ?\p{L}*(?:min|دقي))/u;
const ALARM =
  /(?<!\p{L})(?:alarms?|wake me)(?!\p{L})|(?<!\p{L})(?:ال)?منبه(?!\p{L})|صحيني|صحني|قومني|قوميني|ايقظني|ايقظيني/u;
/** "Your alarm woke the baby at 5": his reminder. */
const HIS_ALARM = /(?<!\p{L})your alarm|(?<!\p{L})(?:ال)?منبه ?(?:ك(?!\p{L})|بتاعك|تبعك|حقك|ديالك|مالك)/u;
/** "Enough with the pep talks." */
const OF_CHEER = /motivat|encourag|pep talks?|cheer|تشجيع|تحفيز|حماس/;
const OF_TRAINING = /تمرين|تمرن|تدرب|تدريب|train|work ?out|gym|جيم|نادي|session/;
const NO_ALARM: LocalizedText = {
  ar: 'مقدرش أظبط منبّه؛ ده من تطبيق الساعة على موبايلك. أقدر أفكّرك بالتمرين بس. قولّي مثلاً «فكّرني أتمرن الساعة ٦».',
  en: "I can't set an alarm; your phone's clock does that. I can only remind you to train. Say, for example, “remind me to train at 6”.",
};

const WHILE_WORKING =
  /(?:during|while|when|at) (?:i'?m |am |my |the )*(?:at )?(?:work|office|school|class|prayers?|pray(?:ing)?|(?:in )?(?:an? )?meetings?)(?!\p{L})|(?:اثناء|خلال|وقت|في|وانا في|ب)(?: |(?=ال))(?:ال)?(?:عمل|شغل|دوام|مدرسه|محاضر\p{L}*|صلاه|صلوات|اجتماع\p{L}*|ميتي?ن[جغق]\p{L}*)/u;
/**
 * Broader than WHILE_WORKING, as the bare word “work” is enough. `quietAt` therefore uses it only
 * when two hours are named.
 */
const AT_WORK =
  /(?<!\p{L})(?:in the day|during the day|daytime|nap|siesta|office|القيلوله|قيلوله|بالنهار|النهار|work(?:ing)?|driv\p{L}*|school|college|class\p{L}*|(?:ال|بال|في ال)?(?:شغل|دوام|كليه|مدرسه|جامعه|محاضر\p{L}*)|سايق\p{L}*)(?!\p{L})/u;
const ONE_QUIET_TIME: LocalizedText = {
  ar: 'ساعات الهدوء فترة واحدة في اليوم، بالليل. لو عايز هدوء في وقت تاني، اقفل تنبيهات الموبايل، أو اختار تنبيه واحد في اليوم في ميعاد يناسبك.',
  en: 'Quiet hours are one period each night. For other times, silence your phone, or choose to get just one notification a day, at a time that suits you.',
};
/** "Remind me in the afternoon": of training, where nothing else is named. */
const ONLY_A_TIME =
  /^(?:remind me|(?:فكر|ذكر|نبه)\p{L}*ني)(?: (?:in the|at|every|كل|في|ب))* ?(?:morning|afternoon|evening|night|noon|(?:ال|بال)?(?:صبح|ضهر|ظهر|عصر|مغرب|عشا|ليل|مساء?|صباح))$/u;
const AT_WHAT_TIME = question('أفكّرك بالتمرين الساعة كام؟', 'What time should I remind you to train?');
/**
 * A single word for stopping anywhere in the text blocks the match. “no ” and “not ” carry a space
 * so that “notification” isn't taken for a refusal.
 */
const STAYS =
  /^(?!.*(?:stop|off|no |not |remove|شيل|وقف|اقفل|بلاش|الغ|سكر|sheel|2efel|e2fel|wa2)).*(?:keep|leave|سيب|خلي|خله|5al|khal)/;
/**
 * The two-letter «مي» needs word edges, because it occurs inside many other words; the longer ones
 * may match within a word, as in “drinking”.
 */
const OF_WATER =
  /(?<!\p{L})(?:ال)?مي(?!\p{L})|water|hydrat|drink|cups?|ميه|ميا|مياه|مويه|ماء|ماي|شرب|كوب|mayy|maya|ashrab|moya/u;
const NOT_BY_TIME: LocalizedText = {
  ar: 'غيّر ميعاد تذكير التمرين وساعات الهدوء، وشغّل باقي التنبيهات أو اقفلها من هنا: {path}.',
  en: 'Here you can set the time of the workout reminder and the quiet hours, and turn the other notifications on or off: {path}.',
};
const NOT_BY_DAYS: LocalizedText = {
  ar: 'مقدرش أختار أيام للتنبيهات. تقدر تخلّيها تنبيه واحد في اليوم، وتقفل الأنواع اللي مش عايزها، من هنا: {path}.',
  en: "I can't choose days for notifications. Here you can limit them to one a day and turn off the kinds you don't want: {path}.",
};

/** "After dinner, at nine", "عصرًا الساعة ٤". */
const PARTS_OF_DAY = [
  [
    'in the afternoon',
    /(?<!\p{L})(?:after (?:dinner|work|lunch)|afternoon|evening|بعد (?:ال)?(?:عشا|عشاء|شغل|دوام|مغرب|غدا|صلاه العشا)|(?:ال)?(?:مغرب|مسا|مساء|عصر|عصرا))(?!\p{L})/u,
  ],
  ['at night', /(?<!\p{L})(?:بالليله?|ليلا|(?:(?:ب|ال|بال) ?)?ليل)(?!\p{L})/u],
  [
    'in the morning',
    /(?<!\p{L})(?:before (?:work|breakfast|school)|قبل (?:ال)?(?:فطار|فطور|شغل|دوام|مدرسه)|(?:ال)?(?:فجر|صبح|صباح|صباحا)|morning|wake me|صح[يّ]?ني|صحيني)(?!\p{L})/u,
  ],
] as const;
/**
 * The first row that matches wins, so the order of the table matters: “in the evening, before
 * work” gives 'in the afternoon', though “before work” stands in the row for the morning.
 */
const partOfDay = (text: string) => PARTS_OF_DAY.find(([, words]) => words.test(text))?.[0];

const ONLY_UNTIL = /(?<!\p{L})(?:before|until|till|قبل(?:ها|ه)?|لحد|لغايه|حتي)(?!\p{L})/u;

/**
 * Tested in 'nonotices' when no kind is recognised. It shows that something was to be kept, so the
 * answer is the settings page and not everything off.
 */
const THE_REST =
  /(?<!\p{L})(?:(?:everything|all|anything) else|the (?:rest|others?)|all others?|و?(?:ال)?باقي\p{L}*|و?غير(?:ه|ها|هم|هن)|el ba2y)(?!\p{L})/u;
