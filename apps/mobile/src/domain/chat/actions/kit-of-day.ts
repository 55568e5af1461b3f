import type { LocalizedText } from '@velmo/contracts';
import { says } from '../denials';
import { equipmentIn } from '../equipment-names';
import { anyOf } from '../phrases';
import { AWAY_WORDS } from '../session-words';
import { AT_HOME_PHRASES } from './place-requests';
import type { ClauseReader, RequestContext } from './reading';

const NO_GYM = anyOf(
  /gym (?:is |was )?(?:closed|shut)|(?:^| )no gym(?! (?:on|bag|clothes))/,
  /(?:جيم|نادي) (?:قافل|مقفول|مسكر|مغلق)|(?:مفيش|مافيش|ما في|بدون|من غير) (?:جيم|نادي)/,
  /(?:no|without any?) (?:equipment|kit)|(?:only|just) (?:my )?body ?weight/,
);
/** At home or on the road it is kit that is missing; elsewhere it may be anything. */
const NOTHING = anyOf(
  /(?:don'?t have|haven'?t got) anything|(?:have|got|there'?s) nothing/,
  /(?:معنديش|ما عندي|مفيش|مافيش|ما فيه?|ممعيش) (?:اي )?(?:حاجه|شي)(?! (?:اكل|للاكل))/,
);
const ONLY = anyOf(
  /(?<!\p{L})(?:only|just)(?: have| got| has)? |nothing but|all i have/u,
  /(?:معايا|معاي|معي|عندي) .*(?:بس|فقط)(?!\p{L})/u,
  /(?:معنديش|ممعيش|مفيش|مافيش|ما عندي|ليس لدي|معيش) (?:غير|الا|سوي)/,
);
const LACKS =
  /(?<!\p{L})(?:no|without|broken|missing|بدون|من غير|(?:مفيش|مافيش|معنديش|مفيهوش)(?! (?:غير|الا|سوي)))(?!\p{L})/u;
const FOR_GOOD = /from now on|always|every day|علي طول|دايما|من هنا ورايح/;
const TIME = /(?:[0-9٠-٩۰-۹]+ ?(?:min|m(?!\p{L})|دق)|(?:(?:half )?an |one )hour|(?:نص |ربع |تلت )?ساعه).*/u;

/**
 * "Hotel gym, 2 dumbbells". The kit of a place lasts, so the reply leads to the screen that makes a single workout for
 * another one.
 */
export const kitOfDayRequest: ClauseReader = (clause, context) => {
  const { message, state } = context;
  const isAway = says(message, AWAY_WORDS);
  if (FOR_GOOD.test(message) || (isAway && hasSavedHotel(context))) return undefined;
  const isHome = says(message, AT_HOME_PHRASES);
  const isOnly = ONLY.test(message);
  const hasNothing = NO_GYM.test(message) || ((isAway || isHome) && NOTHING.test(message));
  const isAboutKit =
    (NO_GYM.test(clause) && says(clause, NO_GYM)) ||
    (hasNothing && NOTHING.test(clause)) ||
    ((isAway || isOnly) && equipmentIn(clause).length > 0 && !LACKS.test(clause));
  const isWhere =
    says(clause, AWAY_WORDS) ||
    (AT_HOME_PHRASES.test(clause) && (hasNothing || (equipmentIn(message).length > 0 && isOnly)));
  if (!isAboutKit && !isWhere) return undefined;
  const reply = oneWorkoutWith(choiceFor(message, state));
  // How long the workout may take is read elsewhere.
  return TIME.test(clause) ? { reply, phrase: clause.replace(TIME, '') } : { reply };
};

const HOTEL = /hotel|فندق/;

const hasSavedHotel = ({ state, message }: RequestContext & { readonly message: string }): boolean =>
  HOTEL.test(message) && (state?.places.some(({ name }) => HOTEL.test(name.toLowerCase())) ?? false);

/** Of the places to choose from, the one that asks for nothing that isn't there. */
function choiceFor(message: string, state: RequestContext['state']): LocalizedText {
  const named = equipmentIn(message);
  const has = (id: string) => named.includes(id) && state?.equipment?.availability[id] === 'present';
  if (has('dumbbells')) return { ar: 'دمبل بس', en: 'Dumbbells Only' };
  return has('bands') ? { ar: 'سفر', en: 'Travel' } : { ar: 'وزن الجسم', en: 'Bodyweight' };
}

const oneWorkoutWith = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar: `لتمرين بره الجيم بتاعك: من صفحة التمرين اضغط «كيفو يكوّنلك» واختار «${ar}». خطتك زي ما هي. ولو عايزه على قد اللي معاك بالظبط، ضيف المكان بأجهزته من «الأماكن والأجهزة».`,
  en: `For a workout away from your gym: on the Workout tab, tap “Kivo builds one” and choose “${en}”. Your plan stays the same. To use exactly what you have there, add the place with its kit in Places & equipment.`,
});
