import type { LocalizedText } from '@velmo/contracts';
import { RIR_WORDS, RPE_WORD } from '../../actions/app-requests';
import type { Reading } from '../../actions/reading';
import { ANY_WEEKDAY } from '../../actions/weekday-requests';
import { anyOf } from '../../phrases';
import { foundAt, IN_ORDER, placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import { directions } from '../directions';
import { knownFoodsIn } from '../foods';
import { type Wish, wish } from '../wish';

type AppSettings = NonNullable<Reading['appSettings']>;
const SETTINGS: readonly (readonly [
  id: string,
  ar: string,
  en: string,
  AppSettings,
  /** In which words one wishes it to be as before. */
  back?: readonly [RegExp, AppSettings],
])[] = [
  ['voiceon', 'الصوت في التمرين', 'spoken cues', { voiceCues: true }],
  [
    'voiceoff',
    'صوت التمرين',
    'spoken cues off or on',
    { voiceCues: false },
    [
      /(?:not|isn'?t|doesn'?t|stopped|never) work|can'?t hear|(?:مش|مو|ما|لا) (?:شغال|[ا]?سمع|سامع|يعمل|يشتغل)|بطل يشتغل/,
      { voiceCues: true },
    ],
  ],
  [
    'largetext',
    'حجم الخط',
    'the size of the text',
    { largeMode: true },
    [
      /(?<!\p{L})(?:back|normal|usual|too (?:big|large|huge)|smaller|رجع\p{L}*|ارجع|صغر\p{L}*|اصغر|كبير (?:اوي|جدا|قوي|وايد|مره|واجد))(?!\p{L})/u,
      { largeMode: false },
    ],
  ],
  [
    'nomascot',
    'كيفو يختفي أو يرجع',
    'to hide the mascot or bring it back',
    { mascot: false },
    [
      /(?<!\p{L})(?:back|show|where(?:'?s| is| did)|miss|رجع\p{L}*|ارجع|اظهر\p{L}*|فين|وين|وحشني)(?!\p{L})/u,
      { mascot: true },
    ],
  ],
];

/** Each is a page of the app; `readers/app-places` knows the way. */
const PLACES =
  'account aiSharing barcode board care cycle deleteAccount export fitnessCheck food foodPhoto foodSearch formCheck friends games goals haptics health history humanCoach import insights language library media micros modes myDetails notifications numerals nutrition pantry pelvic photos portions privacyPolicy quickAdd ramadan ranks recipes recovery redoSetup region reset restaurant routines settings supplements support syncNow targets terminology theme tips tour units watch weight'.split(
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
        if (place === 'routines' && ANY_WEEKDAY.test(text)) return foundAt(found, IN_ORDER);
        return KEPT_THERE.includes(place) && TELLS.test(text) ? foundAt(found, LOGGED_HERE) : foundAt(found);
      },
    }),
  ];
}

const SCALES = [
  ['rpe', RPE_WORD],
  ['rir', RIR_WORDS],
] as const;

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
  ...SETTINGS.map(([id, ar, en, appSettings, back]) =>
    wish({
      ids: [id],
      name: { ar, en },
      uses: ['change'],
      does: (_, { text }) => ({ asks: { appSettings: back?.[0].test(text) ? back[1] : appSettings } }),
      turnedDown: id === 'voiceon' ? () => ({ asks: { appSettings: { voiceCues: false } } }) : undefined,
    }),
  ),
  ...[...PLACES.map((place) => [`place:${place}`, place] as const), ...CHANGED_AT].flatMap(([id, place]) =>
    wayTo(id, place),
  ),
  wish({
    ids: ['effortscale'],
    name: { ar: 'مقياس المجهود: RPE أو RIR', en: 'the scale of effort: RPE or RIR' },
    uses: ['change', 'amount'],
    does(_, { text }) {
      const { wanted, unwanted } = directions(text, 'wanted', (part) =>
        SCALES.flatMap(([scale, words]) => (words.test(part) ? scale : [])),
      );
      const [scale = unwanted[0] === 'rir' ? 'rpe' : 'rir'] = wanted;
      return { asks: { appSettings: { workoutEffortScale: scale } } };
    },
  }),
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
