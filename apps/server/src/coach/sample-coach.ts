/*
 * Reads a message to the coach with patterns and muscle names, and replies in one of three
 * locales. The message is normalized once, and each later check works on that text. Pain is looked
 * for first and ends the search; then come figures and muscles, and if there are none, the reply
 * asks for what can be understood.
 */
import {
  type AppLocale,
  type CoachAction,
  type CoachActionPlan,
  type CoachUserContext,
  type LocalizedText,
  latinDigits,
} from '@velmo/contracts';
import { MUSCLES, normalizeSearch } from '@velmo/exercise-catalog';

const FOCUS_WEEKS = 4;
const MOST_MUSCLES = 3;

const DAYS = /([2-7]) ?(?:days|training days|ايام|يوم)/;
const MINUTES = /(\d{2,3}) ?(?:min|دقيق|دقايق)/;
/** «ألم», but no «المندي». */
const PAIN = /pain|hurt|injur|(?<!\p{L})[وب]?(?:ال)?الم[يهك]?(?!\p{L})|تالم|وجع|اصاب/u;

/** Stands in for a model: it finds days, minutes and muscles in a message, and makes nothing up. */
export function sampleCoach(prompt: string, { languageTag = 'ar-EG' }: CoachUserContext): CoachActionPlan {
  // No tag counts as 'ar-EG'. A tag such as 'ar-SA' would become 'ar', and one that doesn't start
  // with 'ar' becomes 'en'.
  const locale = languageTag === 'ar-EG' ? languageTag : languageTag.startsWith('ar') ? 'ar' : 'en';
  const say = (reply: Reply) => reply[locale];
  const told = { needsClarification: false, clarification: null, safetyFlags: [], actions: [] };
  // The patterns match only the digits 0 to 9, so others have to be turned into these first.
  const wish = latinDigits(normalizeSearch(prompt));
  // This stands before the search for actions: a message with both pain and "4 days" gets the flag
  // and no change.
  if (PAIN.test(wish)) return { ...told, reply: say(SEE_A_PROFESSIONAL), safetyFlags: ['pain'] };
  const actions = actionsIn(wish);
  if (actions.length > 0) return { ...told, reply: say(UNDERSTOOD), actions };
  return { ...told, reply: say(SAMPLE), needsClarification: true, clarification: say(WHAT_IT_READS) };
}

function actionsIn(wish: string): CoachAction[] {
  // "4 days 45 min" gives 4 and 45. A figure that isn't found is null, as with "5 min", since
  // MINUTES wants two or three digits.
  const [daysPerWeek, durationMinutes] = [DAYS, MINUTES].map((figure) => {
    const found = figure.exec(wish)?.[1];
    return found === undefined ? null : Number(found);
  });
  // The order is that of the catalog, not of the message, and it decides which three stay when
  // more are named.
  const muscles = MUSCLES.filter(({ name }) => says(wish, name)).map(({ id }) => id);
  // One figure is enough for a schedule, with the other left null. Without figures and muscles the
  // list is empty, which makes sampleCoach ask back.
  return [
    ...(daysPerWeek || durationMinutes
      ? [
          {
            kind: 'schedule',
            daysPerWeek: daysPerWeek ?? null,
            weekdays: null,
            durationMinutes: durationMinutes ?? null,
          } as const,
        ]
      : []),
    ...(muscles.length > 0
      ? [{ kind: 'physiqueFocus', muscles: muscles.slice(0, MOST_MUSCLES), weeks: FOCUS_WEEKS } as const]
      : []),
  ];
}

/**
 * The names are normalized like the message, or the two spellings might not meet. Either language
 * counts, whatever the user's locale is.
 */
const says = (wish: string, { ar, en }: LocalizedText): boolean =>
  [ar, en].some((name) => wish.includes(normalizeSearch(name)));

type Reply = Readonly<Record<AppLocale, string>>;

const UNDERSTOOD: Reply = {
  'ar-EG': 'فهمت طلبك كده. راجعه قبل ما توافق.',
  ar: 'هكذا فهمت طلبك. راجعه قبل أن توافق.',
  en: 'This is how I understood you. Check it before you confirm.',
};
const SEE_A_PROFESSIONAL: Reply = {
  'ar-EG': 'الألم ده محتاج دكتور يشوفه. ما غيّرتش حاجة في برنامجك.',
  ar: 'يجب أن يفحص طبيب هذا الألم. لم أغيّر شيئًا في برنامجك.',
  en: "A doctor should look at this pain. I haven't changed anything in your program.",
};
const SAMPLE: Reply = {
  'ar-EG': 'أنا رد تجريبي من سيرفر التجربة، مش ذكاء اصطناعي حقيقي.',
  ar: 'أنا رد تجريبي من الخادم التجريبي، ولست ذكاءً اصطناعيًا حقيقيًا.',
  en: "I'm a sample answer from the test server, not a real AI.",
};
const WHAT_IT_READS: Reply = {
  'ar-EG': 'بفهم أيام التمرين ومدته وأسماء العضلات بس. نغيّر إيه منهم؟',
  ar: 'لا أفهم إلا أيام التمرين ومدته وأسماء العضلات. ماذا تريد أن تغيّر منها؟',
  en: 'I only understand training days, minutes and the names of muscles. Which would you like to change?',
};
