import type { LocalizedText } from '@velmo/contracts';
import { says } from '../denials';
import { equipmentIn } from '../equipment-names';
import { anyOf, wordOf } from '../phrases';
import { AWAY_WORDS } from '../session-words';
import { AT_HOME_PHRASES } from './place-requests';
import type { ClauseReader } from './reading';
import { DAY_WORDS } from './request-words';

const NO_GYM = anyOf(
  /gym (?:is |was )?(?:closed|shut)|(?:^| )no gym(?! (?:on|bag|clothes))/,
  /(?:اغلاق|اغلق|قفلوا|سكروا) (?:ال)?(?:جيم|نادي)|(?:جيم|نادي) (?:\p{L}+ )?(?:قافل|قفل|مقفول|مسكر|مغلق)|(?:مفيش|مافيش|ما في|بدون|من غير) (?:جيم|نادي)/u,
  /(?:بدون|من غير) (?:اي )?(?:ال)?(?:اجهزه|معدات|ادوات)/,
  /(?:no|without any?) (?:equipment|kit)|(?:only|just) (?:do |use )?(?:my )?body ?weight/,
);
/** At home or on the road it is kit that is missing; elsewhere it may be anything. */
const NOTHING = anyOf(
  /(?:don'?t have|haven'?t got) anything|(?:have|got|there'?s) nothing/,
  /(?:معنديش|ما عندي|مفيش|مافيش|ما فيه?|ممعيش) (?:اي )?(?:حاجه|شي)(?! (?:اكل|للاكل))/,
);
const ONLY = anyOf(
  /(?:dumbbells?|barbells?|bands|kettlebells?) only/,
  /(?:only|just) (?:have|has)|(?:have|has|got) (?:only|just)|only got|nothing but|all i have/,
  // Where a message begins: "just bands and a pull-up bar".
  /(?:^|and |, )(?:only|just) (?!(?:did|done|finished|got|bought|want|like|love|hate|said|say|saying|asking|curious|a)(?!\p{L}))/u,
  /(?:معايا|معاي|معي|عندي|لدي|املك) .*(?:بس|فقط)(?!\p{L})/u,
  /(?:معنديش|ممعيش|مفيش|مافيش|ما عندي|ليس لدي|معيش|لا املك|لا يوجد) (?:عندي |معايا |هنا |لدي |معي )?(?:غير|الا|سوي)/,
);
/** Stands in every home. */
const FURNITURE = anyOf(/chair|wall|towel|backpack/, wordOf('كرسي', 'حيطه', 'سجاده', 'فوطه', 'شنطه'));
const LACKS =
  /(?<!\p{L})(?:no|without|broken|missing|بدون|من غير|(?:مفيش|مافيش|معنديش|مفيهوش)(?! (?:غير|الا|سوي)))(?!\p{L})/u;
/** Who is back, or tells of somebody else. */
const NOT_NOW =
  /(?:بسبب|عشان كنت) |because |رجعت|راجع|كنت|بيشتغل|(?:got|came|back) (?:back|from)|works? (?:at|in)/;
const FOR_GOOD = /from now on|always|every day|علي طول|دايما|من هنا ورايح/;
const TIME = /(?:[0-9٠-٩۰-۹]+ ?(?:min|m(?!\p{L})|دق)|(?:(?:half )?an |one )hour|(?:نص |ربع |تلت )?ساعه).*/u;

type Context = Parameters<ClauseReader>[1];

/** What a message tells of the place. It is the same for all its clauses. */
type Place = {
  readonly isAway: boolean;
  readonly isHome: boolean;
  readonly hasOnly: boolean;
  readonly hasNothing: boolean;
};

const places = new WeakMap<Context, Place | null>();

function placeIn(context: Context): Place | null {
  const known = places.get(context);
  if (known !== undefined) return known;
  const place = newPlace(context);
  places.set(context, place);
  return place;
}

/** None where the reply would be of no use. */
function newPlace(context: Context): Place | null {
  const { message } = context;
  const isHome = says(message, AT_HOME_PHRASES);
  const trainsHome = isHome && DAY_WORDS.test(message) && TRAINING.test(message);
  const isAway = trainsHome || HOME_WORKOUTS.test(message) || says(message, AWAY_WORDS);
  const hasOnly = ONLY.test(message);
  const hasNothing = says(message, NO_GYM) || ((isAway || isHome) && NOTHING.test(message));
  if (!isAway && !hasOnly && !hasNothing) return null;
  if (FOR_GOOD.test(message) || NOT_NOW.test(message) || hasSavedPlace(context)) return null;
  // The gym of a hotel may have everything.
  if (HOTEL.test(message) && !hasNothing && equipmentIn(message).length === 0) return null;
  return { isAway, isHome, hasOnly, hasNothing };
}

const TRAINING = /train|work ?out|تمرن|تمرين|هلعب|العب/;
const HOME_WORKOUTS = /home workouts? with|تمارين (?:منزليه|بيتيه)|تمرين (?:منزلي|بيتي)/;
const HOTEL = /hotel|فندق|اوتيل/;
const HOME = /home|بيت|منزل/;

/** Who has saved the place can switch to it. */
const hasSavedPlace = ({ state, message }: Context): boolean =>
  [HOTEL, HOME].some(
    (named) => named.test(message) && state?.places.some(({ name }) => named.test(name.toLowerCase())),
  );

/**
 * "Hotel gym, 2 dumbbells". The kit of a place lasts, so the reply leads to the screen that makes a single workout for
 * another one.
 */
export const kitOfDayRequest: ClauseReader = (clause, context) => {
  const place = placeIn(context);
  if (!place || !(isWhere(clause, place) || isAboutKit(clause, place))) return undefined;
  const reply = oneWorkoutWith(choiceFor(context));
  // How long the workout may take is read elsewhere.
  return TIME.test(clause) ? { reply, phrase: clause.replace(TIME, '') } : { reply };
};

const isWhere = (clause: string, { isHome }: Place): boolean =>
  says(clause, AWAY_WORDS) || (isHome && AT_HOME_PHRASES.test(clause));

const isAboutKit = (clause: string, { isAway, hasOnly, hasNothing }: Place): boolean =>
  (hasNothing && (says(clause, NO_GYM) || NOTHING.test(clause))) ||
  ((isAway || hasOnly) && !LACKS.test(clause) && equipmentIn(clause).length > 0) ||
  (hasOnly && FURNITURE.test(clause));

/** Of the places to choose from, the one that asks for nothing that isn't there. */
function choiceFor({ message, state }: Pick<Context, 'message' | 'state'>): LocalizedText {
  const named = equipmentIn(message);
  const has = (id: string) => named.includes(id) && state?.equipment?.availability[id] === 'present';
  if (has('dumbbells')) return { ar: 'دمبل بس', en: 'Dumbbells only' };
  return has('bands') ? { ar: 'سفر', en: 'Travel' } : { ar: 'وزن الجسم', en: 'Bodyweight' };
}

/** Makes one workout for a place or for muscles, and leaves the plan alone. */
export const BUILDER: LocalizedText = { ar: 'كيفو يجهّزلك تمرين', en: 'Kivo builds one' };

export const workoutElsewhere = (context: Pick<Context, 'message' | 'state'>): LocalizedText =>
  oneWorkoutWith(choiceFor(context));

const oneWorkoutWith = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar: `لتمرين برا الجيم بتاعك: من صفحة التمرين دوس «${BUILDER.ar}» واختار «${ar}». خطتك زي ما هي. ولو عايزه على قد اللي معاك بالظبط، ضيف المكان بأجهزته من «الأماكن والأجهزة».`,
  en: `For a workout away from your gym: under “Training”, tap “${BUILDER.en}” and choose “${en}”. Your plan stays the same. To use exactly what you have there, add the place with its equipment in Places & equipment.`,
});
