/*
 * Handles a meet that is planned, moved or cancelled in a chat clause, and a change to its
 * federation. The date is worked out first, because the later branches depend on whether there is
 * one. Cancelling is looked at next, then a move without a date, and only what is left can plan a
 * meet. Results are returned as lines and changes to the meet settings, built on the stored meet
 * where one exists.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { olderAdult } from '@velmo/training-engine';
import { weeksToMeet } from '../../../training/powerlifting/meet-dates';
import { says } from '../denials';
import { anyOf, without, wordOf } from '../phrases';
import type { Clause, ClauseReader, Finding } from './clause-reader';
import { ATTEMPT_WORDS, MEET_WORDS } from './competition-words';
import { parseMeetDate } from './meet-date';

/** A meet of another sport makes nobody a powerlifter. */
const OTHER_SPORTS = anyOf(
  /football|soccer|tennis|padel|swim|running|marathon|race|boxing|judo|karate|jiu|basketball|volleyball|handball/,
  /crossfit|chess|bodybuilding|physique/,
  /كوره|تنس|بادل|سباح|جري|ماراثون|ملاكم|جودو|كاراتيه|سله|طايره|كروس ?في?ت|شطرنج|كمال اجسام|فيزيك/,
);

const CANCEL_WORDS = anyOf(
  /cancel|called off|not competing|won'?t compete|(?:pull|dropp?)(?:ed|ing)? out|withdr[ae]w/,
  /(?:not doing|skip|skipping) (?:the|my) (?:meet|comp)/,
  /(?<!\p{L})no (?:more )?(?:meet|comp)/u,
  wordOf(/اتلغت|اتلغي|الغيت|لغيت|الغي|الغاء|امسح|انسحبت/),
  /مش (?:هلعب|هدخل|هشارك|هعرف|هقدر|رايح|ناوي)/,
  /(?:مفيش|مافيش|بلاش|بدون|لا توجد) (?:ال)?(?:بطول|مسابق)/,
);
const POSTPONED_WORDS = anyOf(
  /postponed|delayed|(?:pushed|moved|put) (?:back|off)|moved by|rescheduled/,
  /(?<=(?:day|week|month)s? )later/,
  wordOf(/ا?ت[اء]?جلت?/, /اجلوه?ا?/, /ا?ت[اء]خرت?/, /اترحلت?/),
);
/** Without a time it may be another meet, "earlier this year". */
const EARLIER_WORDS = anyOf(
  /(?<=(?:day|week|month)s? )earlier|brought forward/,
  /(?<!\p{L})ا?ت[اء]?قدمت (?=(?:\S+ )?(?:يوم|ايام|اسبوع|اسابيع|شهر))/u,
);
/**
 * Whichever of these is named, the meet is saved with the federation 'ipf'.
 */
const FEDERATION_WORDS = /ipf|dpf|egyptian federation|اتحاد/;

/** A meet that is planned, moved or called off. */
export const readMeet: ClauseReader = (clause) => {
  const { text, settings, profile, now, isPowerlifter } = clause;
  // Other sports are ruled out only for users who aren't powerlifters yet. Somebody who is one may
  // mention running beside the meet.
  if (!MEET_WORDS.test(text) || (!isPowerlifter && OTHER_SPORTS.test(text))) return undefined;
  const dateUtc = says(text, POSTPONED_WORDS)
    ? postponedDate(clause)
    : parseMeetDate(text, now, profile.timezone);
  if (says(text, CANCEL_WORDS)) {
    // A date beside it may be the new one or that of another thing: neither is guessed.
    if (dateUtc) return undefined;
    return settings.meet ? { lines: [MEET_REMOVED], clear: ['meet'] } : { lines: [NO_MEET] };
  }
  // A move without a usable date asks for the new one. "Two weeks earlier" ends here as well,
  // since no date is counted backwards from the stored one.
  if (!dateUtc && (says(text, POSTPONED_WORDS) || says(text, EARLIER_WORDS)))
    return { lines: [settings.meet ? ASK_NEW_DATE : NO_MEET] };
  // Attempts may be spoken of together with the meet or its date, so such a clause plans nothing.
  // It stands below the cancel and move branches, which still answer.
  if (ATTEMPT_WORDS.test(text)) return undefined;
  const isFederation = FEDERATION_WORDS.test(text);
  if (dateUtc) return plannedMeet(clause, dateUtc, isFederation);
  // A federation without a date has nothing to attach to unless a meet is stored. In that case the
  // stored date stays as it is.
  if (!isFederation || !settings.meet) return undefined;
  return { lines: [IPF_RULES], set: { meet: { ...settings.meet, federation: 'ipf' } } };
};

/**
 * Takes the article along with the noun, so that removing the meet from a clause leaves no stray
 * "the" between the verb and the time.
 */
const MEET = new RegExp(`(?:the |my |ال)?(?:${MEET_WORDS.source})`, 'u');

/** "Postponed by a month" counts from the day that was set, "postponed to May 5" names a new one. */
function postponedDate({ text, settings: { meet }, profile, now }: Clause): string | undefined {
  const from = meet?.dateUtc;
  // "Two weeks later"; in Arabic the meet may stand between the verb and the weeks.
  const told = without(text, MEET).replace(/(?<= )later/, 'away');
  // Rewrites the move as a span that parseMeetDate can read: "is postponed by 2 weeks" becomes "is
  // in by 2 weeks" and then "is in 2 weeks". Counted from a meet on 1 August, that gives 15
  // August.
  const span = told.replace(POSTPONED_WORDS, 'in').replace(/(?<= in )(?:by|for|لمده|ل) ?/, '');
  const named = parseMeetDate(text, now, profile.timezone);
  // A date that can be read from today comes first. The span needs a stored meet to count from, so
  // without one there is no date and the user hears that no meet is saved.
  return named ?? (from === undefined ? undefined : parseMeetDate(span, from, profile.timezone));
}

function plannedMeet(
  { settings, profile, now, isPowerlifter }: Clause,
  dateUtc: string,
  isFederation: boolean,
): Finding {
  // Whoever is 60 or older confirms each date anew.
  const { confirmedAtUtc: _outdated, ...meet } = settings.meet ?? { federation: 'other' as const };
  return {
    set: { meet: { ...meet, dateUtc, ...(isFederation && { federation: 'ipf' as const }) } },
    lines: [
      meetLine(weeksToMeet(dateUtc, now, profile.timezone)),
      ...(olderAdult(profile, now) ? [ASK_DOCTOR] : []),
    ],
    switchesStyle: !isPowerlifter,
  };
}

function meetLine(weeks: number): LocalizedText {
  // Zero weeks is told as today, for "0 weeks to go" would make no sense.
  if (weeks === 0) return { ar: 'البطولة اتسجّلت: النهارده.', en: 'Meet saved for today.' };
  return {
    ar: `البطولة اتسجّلت: فاضل ${countMessage('weeks', weeks, 'ar-EG')}. البرنامج هيجهّزك ليومها (قوة ← ذروة ← تخفيف).`,
    en: `Meet saved: ${countMessage('weeks', weeks, 'en')} to go. The plan now counts down to it (strength → peak → taper).`,
  };
}

const MEET_REMOVED: LocalizedText = {
  ar: 'البطولة اتمسحت. البرنامج هيرجع لمراحله العادية.',
  en: 'Meet removed; the plan goes back to the regular cycle.',
};
const ASK_NEW_DATE: LocalizedText = {
  ar: 'البطولة بقت إمتى؟ قولّي التاريخ الجديد.',
  en: "What's the new date of the meet?",
};
/**
 * Serves both a cancel and a move when no meet is stored, and changes nothing.
 */
const NO_MEET: LocalizedText = { ar: 'مفيش بطولة متسجّلة أصلاً.', en: "There's no meet saved." };
const IPF_RULES: LocalizedText = {
  ar: 'البطولة بقت على قوانين الاتحاد الدولي (IPF).',
  en: 'Your meet now follows IPF rules.',
};
const ASK_DOCTOR: LocalizedText = {
  ar: 'لو سنك ٦٠ أو أكتر، اسأل دكتورك قبل ما تأكّد البطولة من صفحة الباور ليفتنج.',
  en: 'From age 60, check with your doctor first. Then confirm the meet on the Powerlifting page.',
};
