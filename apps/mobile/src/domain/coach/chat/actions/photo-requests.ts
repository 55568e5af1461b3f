import { parseNumeric } from '@velmo/localisation';
import { musclesIn } from '../body-words';
import { says } from '../denials';
import { anyOf, wordOf } from '../phrases';
import { STOP_PHOTO_REMINDERS } from './notice-words';
import type { ClauseReader, Reading, RequestContext } from './reading';

const PHOTO_WORDS = anyOf(/photo|picture|check-?in/, wordOf(/pics?/, /صور(?:ه|ي|تي)?/, 'متابعه', 'المتابعه'));

const PHOTO_CADENCE = anyOf(
  /(?:every|each) *([0-9]) *weeks?/,
  /كل *([0-9٠-٩۰-۹]|اسبوعين) *(?:اسابيع|اسبوع)?/,
  /(?:every|كل) (month|شهر)/,
);
const SPANS: Readonly<Record<string, number>> = { اسبوعين: 2, month: 4, شهر: 4 };
const WORK_ON_PHRASES = anyOf(/work on|focus on|bring up|(?<![a-z])fix/, /اشتغل علي|ركز علي|ظبط|عايز اشتغل/);
const WEAK_POINT_PHRASES = anyOf(
  /what (?:the |my )?(?:photos?|pictures?|check-?in) (?:said|showed|found)/,
  /weak|lagging|behind/,
  /اللي الصور (?:قالته|قالت عليه|طلعته)/,
  /نقط الضعف|العضلات الضعيفه|اللي ضعيف/,
  wordOf(/ضعيفه?/, 'متاخر'),
);

const MOST_MUSCLES = 3;

/** How often check-in photos are taken, and the work that they ask for. */
export const photoRequest: ClauseReader = (clause, context) => {
  if (!PHOTO_WORDS.test(clause)) return undefined;
  const cadence = PHOTO_CADENCE.exec(clause);
  if (cadence) {
    const [count = ''] = cadence.slice(1).filter(Boolean);
    const weeks = SPANS[count] ?? parseNumeric(count, 1, 12);
    return weeks ? checkIns({ everyWeeks: nearestCadence(weeks) }) : undefined;
  }
  if (STOP_PHOTO_REMINDERS.test(clause)) return checkIns({ reminders: false });
  return says(clause, WORK_ON_PHRASES) || says(clause, WEAK_POINT_PHRASES)
    ? focus(clause, context)
    : undefined;
};

export const checkIns = (change: { everyWeeks?: 2 | 3 | 4 | 6; reminders?: boolean }): Reading => ({
  actions: [{ kind: 'physiqueSettings', everyWeeks: null, reminders: null, ...change }],
});

export function nearestCadence(weeks: number): 2 | 3 | 4 | 6 {
  if (weeks >= 6) return 6;
  return weeks >= 4 ? 4 : weeks === 3 ? 3 : 2;
}

/** Extra work for the muscles that are named, or else for those that the last photos found behind. */
export function focus(clause: string, { state }: Pick<RequestContext, 'state'>): Reading {
  const named = musclesIn(clause);
  const muscles = (named.length > 0 ? named : (state?.physique?.lagging ?? [])).slice(0, MOST_MUSCLES);
  return muscles.length > 0
    ? { actions: [{ kind: 'physiqueFocus', muscles, weeks: null }] }
    : { reply: NO_PHOTOS };
}

const NO_PHOTOS = {
  ar: 'لسه مفيش صور أقدر أحكم منها. صوّر ٣ صور في «صور المتابعة» وأنا أقولك العضلات اللي محتاجة شغل.',
  en: "I don't have any photos of you yet. Take 3 in “Physique check-in” and I'll tell you which muscles need work.",
};
