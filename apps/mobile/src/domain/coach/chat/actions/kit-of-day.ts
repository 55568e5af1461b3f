import type { LocalizedText } from '@velmo/contracts';
import { SCREENS } from '../../../basics/navigation/screens';
import { filledText } from '../../lines/filled-text';
import { equipmentIn } from '../equipment-names';
import { directions } from '../heard/directions';
import { whenMeant } from '../heard/when-meant';
import { anyOf } from '../phrases';
import type { Finding, Message } from '../reading';
import { AWAY_WORDS } from '../session-words';

/** Makes one workout for a place or for muscles, and leaves the plan alone. */
export const BUILDER: LocalizedText = SCREENS.generate.title;

/** The places that a workout can be made for, by what is there. */
const PLACES = {
  dumbbells: { ar: 'دمبل بس', en: 'Dumbbells only' },
  home: { ar: 'في البيت', en: 'At home' },
  travel: { ar: 'سفر', en: 'Travel' },
  bodyweight: { ar: 'وزن الجسم', en: 'Bodyweight' },
} as const satisfies Readonly<Record<string, LocalizedText>>;

/** "I have nothing but light weights at home." */
const ONLY_WEIGHTS =
  /(?<!\p{L})(?:only|just|nothing but|سوي|الا|(?<!من )غير)(?: \S+){0,3}? (?:weights|(?:ال)?(?:اثقال|اوزان))(?!\p{L})/u;
/** "عندي غير الدمبلز" has them and nothing more. */
const MOROCCAN_ONLY = /(?<!ما )(?<!\p{L})(عند(?:ي|نا)) غير(?= )/gu;
const OF_A_HOME = ['bands', 'kettlebell', 'bench'];

/** The one that asks for nothing that isn't there. */
function placeFor({ text, context }: Pick<Message, 'text' | 'context'>): keyof typeof PLACES {
  const availability = context.actionState?.().equipment?.availability;
  // "A workout without dumbbells."
  const { wanted } = directions(text.replace(MOROCCAN_ONLY, '$1 '), 'wanted', equipmentIn);
  const named = wanted.filter((id) => availability?.[id] !== 'absent');
  const hasMore = OF_A_HOME.some((id) => named.includes(id));
  if (named.includes('dumbbells') || ONLY_WEIGHTS.test(text)) return hasMore ? 'home' : 'dumbbells';
  if (named.includes('kettlebell')) return 'home';
  return named.includes('bands') ? 'travel' : 'bodyweight';
}

const ONLY_BARBELL =
  /(?<!pull.?up |dip |\p{L})(?:barbell|باربل|(?<!(?:من غير|بدون|بلا|مفيش|ما في) )(?:ال)?بار(?! (?:ال)?عقله))(?!\p{L})/u;
/** There is more in it than nothing. */
const OF_HOTEL =
  /(?:hotel|resort)(?:'s| has (?:a|an|its own))?(?: (?:small|tiny|little|good|decent|nice))? gym|gym (?:at|in) (?:the|my) (?:hotel|resort)|(?:جيم|نادي|صاله) (?:\S+ )?(?:ال|في ال)?(?:فندق|اوتيل)|(?:فندق|اوتيل) (?:في|فيه|عنده) (?:جيم|نادي|صاله)/;
const FROM_NOW_ON =
  /(?<!\p{L})(?:from now on|always|permanently|for good|علي طول|دايما|من هنا ورايح|من (?:دلوقتي|الان|الحين) (?:و?رايح|فصاعدا|وطالع))(?!\p{L})/u;
const AS_A_PLACE: LocalizedText = {
  ar: 'ضيف المكان ده بأجهزته من «الأماكن والأجهزة»، وتمارينك هتمشي على اللي فيه بس.',
  en: "Add this place with its equipment in “Places & equipment”, and your workouts will use only what's there.",
};

const WHILE_THERE: LocalizedText = {
  ar: 'ضيف المكان ده من «الأماكن والأجهزة» باللي فيه، حتى لو مفيش أجهزة. ولما تتمرن هناك، اختاره من فوق في صفحة التمرين.',
  en: 'Add that place in “Places & equipment” and tick what it has, if anything. When you train there, choose it at the top of the Workout tab.',
};
const TODAY_AND_LATER: LocalizedText = {
  ar: 'هجهّزلك النهارده تمرين يناسب «{place}». ولو هتتمرن هناك أيام تانية، ضيف المكان ده من «الأماكن والأجهزة» واختاره من فوق في صفحة التمرين.',
  en: "I'll make today's workout for “{place}”. If you'll train there on other days too, add that place in “Places & equipment” and choose it at the top of the Workout tab.",
};
const TOMORROW: LocalizedText = {
  ar: `بكرة افتح صفحة التمرين، ودوس «${BUILDER.ar}» واختار «{place}». خطتك زي ما هي.`,
  en: `Tomorrow, open the Workout tab, tap “${BUILDER.en}” and choose “{place}”. Your plan stays the same.`,
};

/** "I only have a 3 kg dumbbell." */
const OWNS_ONLY = anyOf(
  /\p{N} ?(?:kgs?|kilos?|lbs?|pounds?) (?:dumb ?bells?|kettle ?bells?|weights?)|(?:dumb ?bells?|kettle ?bells?|weights?) (?:of |that (?:is|are) |at )?\p{N}+ ?(?:kgs?|kilos?|lbs?|pounds?)/u,
  /(?:دمبل|دمبلز|دامبل|دمبلين|كيتل ?بل|اوزان|وزن)\S* (?:\S+ )?\p{N}+ ?(?:كيلو|كجم|كغ|رطل)/u,
);
const OWN_WEIGHTS: LocalizedText = {
  ar: 'ينفع. تمارينك بتمشي على الأوزان اللي اخترتها في «الأماكن والأجهزة» بس، فراجعها هناك لو اتغيّرت. ولو خفيفة عليك، زوّد العدّات وانزل بالراحة.',
  en: 'That works. Your workouts use only the weights that you picked in “Places & equipment”, so change them there if you have others now. If they feel light, do more reps and take longer on the way down.',
};

/** "Hotel gym, 2 dumbbells": the kit of a place lasts, so a single workout is made for another one. */
export function workoutElsewhere(message: Message): Finding {
  const id = placeFor(message);
  const { ar, en } = PLACES[id];
  // Pull-ups with a bar are no workout with a barbell.
  const isKnownPlace =
    id === 'bodyweight' && (ONLY_BARBELL.test(message.text) || OF_HOTEL.test(message.text));
  const when = whenMeant(message);
  if (when === 'tomorrow' && !isKnownPlace)
    return { lines: [filledText(TOMORROW, { place: PLACES[id] })], isAboutSession: true };
  // One workout is made for today, and a place has them for as long as it takes.
  if (when === 'forSomeTime' && !isKnownPlace)
    return {
      lines: [filledText(TODAY_AND_LATER, { place: PLACES[id] })],
      place: `/generate?preset=${id}`,
      isAboutSession: true,
    };
  if (OWNS_ONLY.test(message.text) && !AWAY_WORDS.test(message.text) && when === undefined)
    return { lines: [OWN_WEIGHTS], place: '/equipment', isAboutSession: true };
  if (when) return { lines: [WHILE_THERE], place: '/equipment', isAboutSession: true };
  if (isKnownPlace || FROM_NOW_ON.test(message.text))
    return { lines: [AS_A_PLACE], place: '/equipment', isAboutSession: true };
  return {
    lines: [
      {
        ar: `هجهّزلك هنا تمرين «${ar}». خطتك زي ما هي. ولو هتتمرن في المكان ده كتير، ضيفه بأجهزته من «الأماكن والأجهزة».`,
        en: `I'll make you a workout for this place: “${en}”. Your plan stays the same. If you'll train there often, add the place with its equipment in “Places & equipment”.`,
      },
    ],
    place: `/generate?preset=${id}`,
    isAboutSession: true,
  };
}
