import type { LocalizedText } from '@velmo/contracts';
import type { Reading } from '../../actions/reading';
import { anyOf } from '../../phrases';
import { foundAt, placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import { knownFoodsIn } from '../foods';
import { type Wish, wish } from '../wish';

const SETTINGS: readonly (readonly [id: string, ar: string, en: string, Reading['appSettings']])[] = [
  ['voiceon', 'الصوت في التمرين', 'spoken cues', { voiceCues: true }],
  ['voiceoff', 'تقفل الصوت', 'no spoken cues', { voiceCues: false }],
  ['largetext', 'خط أكبر', 'larger text', { largeMode: true }],
  ['nomascot', 'تخفي كيفو', 'to hide the mascot', { mascot: false }],
];

/** Each is a page of the app; `readers/app-places` knows the way. */
const PLACES =
  'account aiSharing barcode board care deleteAccount export food foodPhoto foodSearch formCheck friends games goals haptics health history humanCoach import insights language library media micros modes myDetails notifications numerals nutrition pantry pelvic photos portions privacyPolicy ramadan ranks recipes recovery region reset restaurant routines supplements support targets theme tour units watch weight'.split(
    ' ',
  );
/** What no message can change is changed there. */
const CHANGED_AT: readonly (readonly [id: string, place: string])[] = [
  ['whattoeat', 'foodPlan'],
  ['mealswap', 'foodPlan'],
  ['wrongset', 'history'],
];

const ATE =
  '(?:ا?كلت|ا?تغديت|ا?تعشيت|ا?فطرت|تسحرت|اتسحرت|تناولت|شربت|اكلنا|تغدينا|طلبت|ضربت (?:ال)?(?:ساندوتش|وجبه|بيتزا))';

const EATEN = anyOf(
  new RegExp(`(?<!\\p{L})و?${ATE}(?!\\p{L})`, 'u'),
  /(?<!\p{L})(?:i (?:just )?(?:ate|had|drank|ordered)|just (?:ate|had|drank)|(?:had|ate|drank) (?:a|an|some|two|three|[0-9]+|\p{L}+) )/u,
);

/** What has been eaten or weighed is told to have it kept. */
const TELLS = anyOf(EATEN, /(?<!\p{L})(?:وزني|im|i'm|i am|i weigh|weighed) (?:\S+ )?[0-9٠-٩]|اتوزنت/u);

const KEPT_THERE = ['foodSearch', 'weight'];
const LOGGED_HERE: LocalizedText = { ar: 'تقدر تسجّله هنا: {path}.', en: 'You can log it here: {path}.' };

const SENDS =
  /e-?mail|whats ?app|(?<!\p{L})(?:send|share)(?!\p{L})|ارسل|ابعت|ابعث|(?<!\p{L})(?:دز|طرش)|ايميل|بريد|واتس/u;
const SEND_IT_YOURSELF: LocalizedText = {
  ar: 'مقدرش أبعت حاجة لحد. نزّل بياناتك من هنا وابعتها بنفسك: {path}.',
  en: "I can't send anything to anybody. Export your data here and send it yourself: {path}.",
};

function wayTo(id: string, place: string): Wish[] {
  const found = placeWith(place);
  if (!found) return [];
  return [
    wish({
      ids: [id],
      name: found.path,
      uses: ['foods', 'amount', 'when', 'exercises', 'muscles', 'kit', 'minutes', 'days', 'weeks', 'change'],
      // "Can others see my photos?" speaks of others and asks for the page all the same.
      isTold: true,
      does(_, { text, context }) {
        // What is at hand goes along to the page that cooks with it.
        const isOfKitchen = place === 'pantry' || place === 'foodPlan';
        if (isOfKitchen && knownFoodsIn(text).length > 0) return undefined;
        const told = place === 'targets' ? context.foodToday?.() : undefined;
        if (told) return { ...explained(told), place: found.href };
        if (place === 'export' && SENDS.test(text)) return foundAt(found, SEND_IT_YOURSELF);
        return KEPT_THERE.includes(place) && TELLS.test(text) ? foundAt(found, LOGGED_HERE) : foundAt(found);
      },
    }),
  ];
}

const ON_THE_PAGE: Readonly<Record<string, LocalizedText>> = {
  skipexercise: {
    ar: 'من صفحة التمرين: دوس على التمرين واختار تفوّته أو تبدّله.',
    en: 'On the workout page: tap the exercise, then skip or swap it.',
  },
  addexercise: {
    ar: 'من آخر صفحة التمرين: دوس «ضيف تمرين».',
    en: 'At the end of the workout page: tap “Add Exercise”.',
  },
};

/** How the app looks and sounds, and where one finds what only a page of it can do. */
export const APP: readonly Wish[] = [
  ...SETTINGS.map(([id, ar, en, appSettings = {}]) =>
    wish({
      ids: [id],
      name: { ar, en },
      uses: ['change'],
      does: () => ({ asks: { appSettings } }),
      turnedDown: id === 'voiceon' ? () => ({ asks: { appSettings: { voiceCues: false } } }) : undefined,
    }),
  ),
  ...[...PLACES.map((place) => [`place:${place}`, place] as const), ...CHANGED_AT].flatMap(([id, place]) =>
    wayTo(id, place),
  ),
  wish({
    ids: Object.keys(ON_THE_PAGE),
    name: { ar: 'تمارين تمرينك النهارده', en: "the exercises of today's workout" },
    uses: ['exercises', 'muscles', 'kit', 'when', 'amount', 'change'],
    does(_, _message, id) {
      const line = ON_THE_PAGE[id];
      return line && explained(line);
    },
  }),
];
