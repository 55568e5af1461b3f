import type { LocalizedText } from '@velmo/contracts';
import { FOODS } from '../actions/food-words';
import { HAS_ONLY_DUTIES } from '../duty-words';
import { PERIOD } from '../period-words';
import { anyOf } from '../phrases';
import type { Reader } from '../reading';
import { placeWith } from './app-places';
import { MAY_BE_UNWELL } from './diary-words';

type CommonQuestion = {
  readonly asks: RegExp;
  readonly about?: RegExp;
  readonly unless?: RegExp;
  readonly answer: LocalizedText;
  /** Where there is more of it. */
  readonly placeId?: string;
};

export const ON_PERIOD: LocalizedText = {
  ar: 'ينفع تتمرني في الدورة عادي، على قد طاقتك. لو اليوم تقيل، قوليلي «أنا تعبانة النهارده» وأخفف تمرينك. لو الوجع أو النزيف أشد من عادتك، اسألي دكتورة.',
  en: "You can train on your period, as you feel. On a bad day, tell me “I'm tired today” and I'll make the workout lighter. If pain or bleeding is stronger than usual for you, ask a doctor.",
};

const RESTS =
  /(?:مش|ما|مو|لن|لا) [هح]?(?:عايز|عاوز|قادر|قدر|اقدر|رايح|اروح|حاب|ناوي|اريد|ابي|ابغي|لعب|اتمرن|استطيع)|can't|won't|not (?:going|training)|skip|day off/;

const TRAINING = '(?:تمرن|تدرب|العب|تمرين|تدريب|رياضه|جيم|train|work ?out|exercis|gym)';
const EVENING = '(?:ليل|مسا|evening|night)';
const MORNING = '(?:صبح|صباح|morning)';
const OR = '\\S* (?:\\S+ )?(?:ولا|والا|ام|او|or) (?:\\S+ )?\\S*';
const WHICH_TIME = `(?:${EVENING}${OR}${MORNING}|${MORNING}${OR}${EVENING})`;

/** What nearly everybody asks a coach once. The first that fits is answered. */
const QUESTIONS: readonly CommonQuestion[] = [
  // Who has chosen to rest is told about that.
  { asks: PERIOD, unless: RESTS, answer: ON_PERIOD },
  {
    asks: anyOf(
      /(?:ال)?مشي (?:\S+ ){0,3}(?:كفايه|ب?يكفي|كافي|ب?يغني)|(?:يكفي|كفايه) (?:ال)?مشي/,
      /is (?:\S+ ){0,2}walking (?:\S+ ){0,3}enough/,
    ),
    answer: {
      ar: 'المشي السريع نص ساعة في أغلب الأيام مفيد جداً لقلبك. زوّد عليه تمارين قوة مرتين في الأسبوع، عشان عضلك وعضمك.',
      en: 'A brisk walk of half an hour on most days is great for your heart. Add strength training twice a week, for your muscles and bones.',
    },
  },
  {
    asks: anyOf(
      /(?:ال)?مشي (?:\S+ )?(?:ب?[يت]خسس|ب?[يت]نزل (?:ال)?وزن|ب?[يت]حرق)/,
      /(?:does|will|can) walking (?:\S+ )?(?:burn|make me lose|help me lose|lose)/,
    ),
    answer: {
      ar: 'المشي بيساعد، وكل يوم أحسن. بس وزنك بيتأثر أكتر بأكلك، فالاتنين مع بعض.',
      en: 'Walking helps, most of all every day. But your weight follows more from what you eat, so it takes both.',
    },
  },
  {
    asks: anyOf(
      /(?:ا?كل|ناكل|اتناول|افطر|اتغدي) (?:ايه|شو|وش|ايش) (?:\S+ )?قبل (?:ال|ما )?(?:\S*تمر|\S*تدر|رياضه|جيم)/,
      /(?:ايه|ماذا|شو|وش|ايش) (?:\S+ )?(?:ا?كل|اتناول) (?:\S+ )?قبل (?:ال|ان |ما )?(?:\S*تمر|\S*تدر|رياضه|جيم)/,
      /what (?:\S+ ){0,3}eat before (?:\S+ )?(?:train|work ?out|exercis|gym)/,
    ),
    placeId: 'foodPlan',
    answer: {
      ar: 'كُل وجبة عادية فيها كارب وبروتين قبل التمرين بساعتين أو تلاتة. لو الوقت ضيق، حاجة خفيفة زي موزة قبله بساعة. وخطة الأكل هنا:',
      en: 'Eat a normal meal with carbs and protein 2 to 3 hours before training. Short of time? Something light an hour before, such as a banana. The meal plan is here:',
    },
  },
  {
    asks: anyOf(
      /(?<!\p{L})[بم]?[يت]ت?خنن?(?!\p{L})|ب?[يت]زود (?:ال)?وزن|[يت]زيد (?:ال)?وزن/u,
      /(?:do|does|will|are|is) .*(?:make (?:you|me|u) (?:fat|gain weight)|fattening)/,
    ),
    about: anyOf(
      FOODS,
      /موز|مكرونه|حلويات|بلح|مانجو|بيتزا|شيكولا|شوكولا|فاكهه|عسل|مكسرات|كشري|pasta|bananas?|fruits?|nuts|honey|dates/,
    ),
    answer: {
      ar: 'مفيش أكلة بتزوّد الوزن لوحدها. الوزن بيزيد لما أكلك كله، يوم ورا يوم، يبقى أكتر من اللي جسمك بيحرقه.',
      en: 'No single food adds weight by itself. Weight goes up when all you eat, day after day, is more than your body uses.',
    },
  },
  {
    asks: HAS_ONLY_DUTIES,
    answer: {
      ar: 'لو وقتك ضيق، قولّي معاك كام دقيقة وأقصّر التمرين. ولو مش هتلحق، كمّل المرة الجاية من مكانك.',
      en: "Short of time? Tell me how many minutes you have and I'll shorten the workout. Can't make it? Next time you go on where you left off.",
    },
  },
  {
    asks: anyOf(
      `${TRAINING}.*${WHICH_TIME}`,
      `${WHICH_TIME}.*${TRAINING}`,
      /(?:احسن|افضل|انسب) وقت (?:\S+ )?(?:ال|لل)(?:تمرين|رياضه)|best time (?:of day )?(?:to|for) (?:train|work ?out|exercis)/,
    ),
    unless: /فكر|ذكر|نبه|remind|notif/,
    answer: {
      ar: 'الصبح كويس وبالليل كويس: أحسن وقت هو اللي تقدر تلتزم بيه. لو بالليل، خلّص قبل النوم بساعة أو اتنين.',
      en: 'Morning and evening are both fine: the best time is the one you can keep to. In the evening, finish an hour or two before bed.',
    },
  },
];

/** Questions of knowledge that have a short answer, true for everybody. */
export const readCommonQuestion: Reader = ({ text }, { readers }) => {
  if (readers.length > 0 || MAY_BE_UNWELL.test(text)) return undefined;
  const question = QUESTIONS.find(
    ({ asks, about, unless }) => asks.test(text) && about?.test(text) !== false && !unless?.test(text),
  );
  if (!question) return undefined;
  const place = question.placeId && placeWith(question.placeId);
  return { kind: 'explain', lines: [question.answer], ...(place && { place: place.href }) };
};
