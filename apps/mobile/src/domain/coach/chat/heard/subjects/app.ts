/*
 * Answers messages about the app itself with a setting to change, a line to say or a page to open.
 * APP, the exported list of wishes, is built when the module loads: one for each row of SETTINGS,
 * one through wayTo for each page that placeWith knows, and three written out by hand. A does
 * receives what was recognised in the message together with the message itself; its checks run
 * from the top, and returning undefined gives no answer from that wish. Some patterns are declared
 * below the closures that read them, so no does may run while the module is still loading.
 */
import type { LocalizedText } from '@velmo/contracts';
import { RIR_WORDS, RPE_WORD } from '../../actions/app-requests';
import type { Reading } from '../../actions/reading';
import { ANY_WEEKDAY } from '../../actions/weekday-requests';
import { regionsIn } from '../../body-words';
import type { AskedFigure } from '../../figures/asked-figure';
import { howItIsDone } from '../../how-it-is-done';
import { anyOf } from '../../phrases';
import { asksWhether, isQuestion, wantsAnswer } from '../../questions';
import { ASKS_WHAT, partAsked, toldAbout, toldOnTheWay } from '../../readers/app-guide';
import { foundAt, IN_ORDER, LOOKS_FOR, placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import type { Message } from '../../reading';
import { ASKS_WHY } from '../../telling';
import { directions } from '../directions';
import { knownFoodsIn } from '../foods';
import { type Wish, wish } from '../wish';
import { APP_PARTS } from './app-parts';
import { HAS_NO_MAIL, ON_NEW_PHONE, WITHOUT_MAIL } from './app-questions';
import { answerAbout } from './common-questions';
import { goodPlate, placeOfDishes, weightInFigures } from './food';
import { aboutNotices } from './notices';
import { PRACTICAL_QUESTIONS } from './practical-questions';
import { SET_THERE } from './questions';

type AppSettings = NonNullable<Reading['appSettings']>;
/**
 * The fourth item is what the wish asks for by default. The optional fifth pairs a pattern with
 * the opposite value: "the voice is annoying", heard as voiceon, matches it and so asks for
 * voiceCues false, not true.
 */
const SETTINGS: readonly (readonly [
  id: string,
  ar: string,
  en: string,
  AppSettings,
  /** In which words one wishes it to be as before. */
  back?: readonly [RegExp, AppSettings],
])[] = [
  [
    'voiceon',
    'الصوت في التمرين',
    'spoken help in workouts',
    { voiceCues: true },
    // "The voice is too loud."
    [
      /(?<!out |\p{L})loud|annoying|noisy|(?<!\p{L})less(?!\p{L})|quieter|عالي|مزعج|بيزعق|يزعج|ازعاج|(?<!\p{L})اقل(?!\p{L})/u,
      { voiceCues: false },
    ],
  ],
  [
    'voiceoff',
    'تشغيل صوت التمرين أو قفله',
    'turning spoken help on or off',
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
    'hiding Kivo or bringing him back',
    { mascot: false },
    [
      /(?<!\p{L})(?:back|show|where(?:'?s| is| did)|miss|رجع\p{L}*|ارجع|اظهر\p{L}*|فين|وين|وحشني)(?!\p{L})/u,
      { mascot: true },
    ],
  ],
];

/** Each is a page of the app; `readers/app-places` knows the way. */
const PLACES =
  'account aiSharing barcode board care cycle deleteAccount export fitnessCheck food foodPhoto foodPlan foodSearch formCheck friends games goals haptics health history humanCoach import insights language library media micros modes myDetails notifications numerals nutrition pantry pelvic photos portions privacyPolicy quickAdd ramadan ranks recipes recovery redoSetup region reset restaurant routines settings supplements support syncNow targets terminology theme tips tour units watch weight'.split(
    ' ',
  );
/** What no message can change is changed there. */
const CHANGED_AT: readonly (readonly [id: string, place: string])[] = [
  ['whattoeat', 'foodPlan'],
  ['mealswap', 'foodPlan'],
  ['wrongset', 'history'],
];

/**
 * Kept as a string so that EATEN can set it between its own word limits. In JavaScript \b knows
 * only Latin letters, digits and the underscore, so Arabic words need the \p{L} lookarounds and
 * the u flag.
 */
const ATE =
  '(?:ا?كلت|ا?تغديت|ا?تعشيت|ا?فطرت|تسحرت|اتسحرت|تناولت|شربت|اكلنا|تغدينا|طلبت|ضربت (?:ال)?(?:ساندوتش|وجبه|بيتزا))';

const EATEN = anyOf(
  new RegExp(`(?<!\\p{L})و?${ATE}(?!\\p{L})`, 'u'),
  /(?<!\p{L})(?:i (?:just )?(?:ate|had|drank|ordered)|just (?:ate|had|drank)|(?:had|ate|drank) (?:a|an|some|two|three|[0-9]+|\p{L}+) )/u,
);

/** What has been eaten or weighed is told to have it kept. */
const TELLS = anyOf(EATEN, /(?<!\p{L})(?:وزني|im|i'm|i am|i weigh|weighed) (?:\S+ )?[0-9٠-٩]|اتوزنت/u);

/** "Swap leg day and push day", "يوم الرجل قبل الصدر". */
const MOVES_PART =
  /(?<!\p{L})(?:swap|switch|move|shift|put|do|can) .*(?:day|before|after|weekend)(?!\p{L})|(?<!\p{L})(?:[اتن]?(?:بدل|نقل|غير)|خلي|حط|ابدا)\p{L}* .*(?:يوم|قبل|بعد)(?!\p{L})/u;
/**
 * For foodSearch, a text that matches EATEN has already been answered by the quick-log branch in
 * wayTo, so TELLS can add only its weight half there.
 */
const KEPT_THERE = ['foodSearch', 'weight'];
const LOGGED_HERE: LocalizedText = { ar: 'تقدر تسجّله هنا: {path}.', en: 'You can log it here: {path}.' };
/**
 * It has no {path}, because it goes out through explained with a place of its own, not through
 * foundAt.
 */
const LOGGED_AS_TOLD: LocalizedText = {
  ar: 'تقدر تسجّله من هنا. كلامك هيبقى مكتوب، راجعه بس.',
  en: 'You can log it here. What you wrote will be filled in, so you only need to check it.',
};

const SENDS =
  /e-?mail|whats ?app|(?<!\p{L})(?:send|share)(?!\p{L})|ارسل|ابعت|ابعث|(?<!\p{L})(?:دز|طرش)|ايميل|بريد|واتس/u;
const SEND_IT_YOURSELF: LocalizedText = {
  ar: 'مقدرش أبعت حاجة لحد. صدّر بياناتك من هنا وابعتها بنفسك: {path}.',
  en: "I can't send anything to anybody. Export your data here and send it yourself: {path}.",
};

/** Whoever asks who sees their things wants to know that, not to read a policy or the list of their friends. */
const SEEN_BY_OTHERS =
  /(?<!\p{L})(?:who|anyone|anybody|people|others|friends?)(?: can| could| will| able to)? (?:see|read|look)s?(?!\p{L})|(?<!\p{L})(?:مين|حد|احد|الناس|صحابي|اصحابي|اصدقايي|ربعي|غيري)(?: تاني| ممكن| يقدر\p{L}*)? [هحبي][يت]?(?:شوف|قر[اي])/u;
/**
 * These words ask for the policy itself or for what is done with the data. "Do you sell my data?"
 * contains "sell", so asksWhoSees is false and WHO_SEES is not the answer.
 */
const OF_POLICY =
  /polic|terms|compan|advert|(?<!\p{L})ads?(?!\p{L})|sell|gdpr|analytics|سياس|شروط|شرك|اعلان|بيع|تباع|اقرا|s[ei]ya[es]|khosos/u;
/**
 * On privacyPolicy any text without a policy word counts as asking who sees things. On the three
 * pages in OTHERS_MATTER the text must also name people who look, as "can others see my photos"
 * does; otherwise the plain page is wanted.
 */
const asksWhoSees = (place: string, text: string): boolean =>
  !OF_POLICY.test(text) &&
  (place === 'privacyPolicy' || (OTHERS_MATTER.has(place) && SEEN_BY_OTHERS.test(text)));
const OTHERS_MATTER: ReadonlySet<string> = new Set(['friends', 'photos', 'myDetails']);
const WHO_SEES: LocalizedText = {
  ar: 'صحابك بيشوفوا اللي تختاره بس، وعمرهم ما بيشوفوا وزنك ولا صورك ولا أكلك ولا كلامنا. صور المتابعة بتفضل على موبايلك، إلا لو وافقت إن الـAI يحلّلها. لو عندك حساب، السيرفر بتاعنا بيحفظ نسخة من تمارينك وأكلك ووزنك. والـAI بتوصله رسايلك وصورك لو وافقت بس؛ غيّر ده من هنا: {path}.',
  en: 'Friends see only what you choose, never your weight, photos, food or our chats. Your progress photos stay on this phone unless you let the AI analyse them. With an account, our server keeps a backup of your workouts, food and weight. The AI gets messages and photos only if you agree; change that here: {path}.',
};

const OF_FOOD: ReadonlySet<string> = new Set(['food', 'foodSearch', 'quickAdd', 'foodPlan', 'history']);

const LISTENS = /listen|record|hear me|spy|سمع|تجسس|مايك|ميكروفون|sma3/u;
const NO_MICROPHONE: LocalizedText = {
  ar: 'لأ، فيلمو مش بيسمعك ومش بيستخدم المايك. لما تتكلم بدل ما تكتب، كيبورد موبايلك هو اللي بيكتب كلامك.',
  en: "No, Velmo doesn't listen and doesn't use the microphone. If you talk instead of typing, your phone's own keyboard writes it down.",
};

/** In Arabic a circuit is a circle too. */
const CIRCLES_IN_AIR =
  /(?<!\p{L})(?:دواير|دوائر) (?:كامله )?(?:ب|لل?)?(?:ال)?(?:[دذ]راع|ا?كتاف|كتف|ايد|يد|رسغ|كاحل)/u;
const OF_TRAINER = /trainer|coach|dietitian|مدرب|كابتن|كوتش|اخصائي/;
/** Their workouts come with the account; no file is read into another phone. */
const KEEPS_DATA: ReadonlySet<string> = new Set(['export', 'import', 'syncNow', 'account']);
/**
 * Up to two words may stand between the change and the device, so "lost my old phone" matches. The
 * last Arabic branch takes the other order, with the noun before "new" or "other".
 */
const NEW_PHONE =
  /(?:new|another|other|chang\p{L}*|switch\p{L}*|lost|broke\p{L}*|stolen|replac\p{L}*) (?:\S+ ){0,2}(?:phone|device|mobile|iphone)|(?:غير|بدل|ضاع|اتسرق|انسرق|اتكسر|انكسر|جبت|اشتريت|شريت)\p{L}* (?:\S+ )?(?:ال)?(?:موبايل|هاتف|جوال|تلفون|تليفون|فون)|(?:موبايل|هاتف|جوال|تلفون|تليفون)\p{L}* (?:ال)?(?:جديد|تاني|ثاني|اخر)/u;
/** "I deleted my breakfast by accident." */
const DELETED =
  /(?<!\p{L})(?:deleted?|removed|erased|lost)(?!\p{L})|(?<!\p{L})(?:مسحت|حذفت|شلت|اتمسح|انمسح|انحذف|اتشال)\p{L}*/u;
/**
 * Two digits are the least that counts as an amount to set: "150 grams" does, "2 meals" does not.
 */
const SETS_IT = /[0-9]{2,}|(?<!\p{L})(?:ارفع|رفع|خفض|اخفض)(?!\p{L})/u;
const OF_MEAL =
  /meal|breakfast|lunch|dinner|snack|food|(?<!\p{L})(?:ال)?(?:وجب|فطار|فطور|غدا|عشا|سحور|سناك|اكل)\p{L}*/u;
const OF_EXERCISE = /work ?out|session|training|exercise|gym|تمرين|تمارين|حصه|جيم/;
const LOG_AGAIN: LocalizedText = {
  ar: 'بعد ما تمسح أكلة، «تراجع» بيفضل ظاهر كام ثانية بس. لو راح، سجّلها تاني من هنا: {path}.',
  en: "After you delete a food, “Undo” shows for a few seconds only. If it's gone, log the food again here: {path}.",
};

/**
 * Returns a list so that flatMap can drop an id that placeWith doesn't know: such a page gets no
 * wish and raises no error. The page and the consent page are looked up once, when APP is built;
 * the other pages are looked up while answering, and each of those branches is skipped if its page
 * is unknown.
 */
function wayTo(id: string, place: string): Wish[] {
  const found = placeWith(place);
  if (!found) return [];
  const consent = placeWith('aiSharing');
  return [
    wish({
      ids: [id],
      name: found.title,
      uses: ['foods', 'amount', 'when', 'exercises', 'muscles', 'kit', 'minutes', 'days', 'weeks', 'change'],
      // "Can others see my photos?" speaks of others and asks for the page all the same.
      isTold: true,
      // The order of the checks decides the answer. Refusals come first, then special answers for
      // a page, and the bare way to the page is what remains. A new check must stand above any
      // broader one that would take the same text.
      does({ exercises, change }, { text, context, profile }) {
        // "Who won, Qadsia or Al-Arabi?"
        if (OF_ELSEWHERE.test(text)) return undefined;
        // "Swap Sunday's workout with Monday's."
        if (id === 'mealswap' && OF_EXERCISE.test(text) && !OF_MEAL.test(text)) return undefined;
        if (place === 'modes' && CIRCLES_IN_AIR.test(text)) return undefined;
        // The first exercise of the first group. The default keeps the destructuring from throwing
        // when no exercise was recognised.
        const [[exerciseId] = []] = exercises;
        // "How do I do a dead bug?" reports none.
        const isOfSteps = place === 'library' || (place === 'support' && exerciseId === 'dead_bug');
        const steps = isOfSteps && exerciseId ? howItIsDone(exerciseId) : undefined;
        if (steps) return steps;
        // What is at hand goes along to the page that cooks with it.
        const isOfKitchen = place === 'pantry' || place === 'foodPlan';
        if (isOfKitchen && knownFoodsIn(text).length > 0) return undefined;
        // Must stay above the asksWhoSees check, which takes any privacyPolicy text without a
        // policy word and would answer "do you listen to me" with who sees what.
        if (place === 'privacyPolicy' && LISTENS.test(text)) return explained(NO_MICROPHONE);
        // The link goes to the aiSharing page, not to the page that was asked for, because the end
        // of WHO_SEES speaks of changing that consent.
        if (consent && asksWhoSees(place, text)) return foundAt(consent, WHO_SEES);
        const breakfast = OF_BREAKFAST.test(text) ? PRACTICAL_QUESTIONS.whichbreakfast : undefined;
        if (id === 'whattoeat' && breakfast) return { ...explained(breakfast.answer), place: found.href };
        // For whattoeat the order is breakfast, protein, a sore region, then goodPlate. If the
        // context has no proteinFoods or it gives nothing, a question about protein falls through
        // to the last two.
        const foods =
          id === 'whattoeat' && /protein|بروتين/.test(context.said || text)
            ? context.proteinFoods?.()
            : undefined;
        if (foods) return { ...explained(foods), place: (placeOfDishes(context) ?? found).href };
        const ofJoint = id === 'whattoeat' && regionsIn(context.said || text).length > 0;
        if (ofJoint) return answerAbout('jointfood', profile);
        // Ends every whattoeat message that got this far, so the checks below never see that id.
        if (id === 'whattoeat') return goodPlate(context);
        if (place === 'notifications') return aboutNotices(text) ?? foundAt(found);
        const account = placeWith('account');
        // Stands above the export check on sending: "send my workouts to my new phone" needs the
        // account, not a file to send.
        if (account && KEEPS_DATA.has(place) && NEW_PHONE.test(text))
          return { ...explained(ON_NEW_PHONE), place: account.href };
        if (place === 'account' && HAS_NO_MAIL.test(context.said || text))
          return { ...explained(WITHOUT_MAIL), place: found.href };
        const trainer = placeWith('humanCoach');
        if (trainer && place === 'friends' && OF_TRAINER.test(text)) return foundAt(trainer);
        const search = placeWith('foodSearch');
        if (search && OF_FOOD.has(place) && DELETED.test(text) && OF_MEAL.test(text))
          return foundAt(search, LOG_AGAIN);
        const food = placeWith('food');
        const otherDay = place === 'foodSearch' && BEFORE_TODAY.test(text) ? APP_PARTS.otherday : undefined;
        if (food && otherDay) return { ...explained(otherDay.answer), place: food.href };
        const part = toldOnTheWay(place, text);
        if (part) return part;
        // "150 grams of protein", or less of it, is set there.
        if (place === 'targets' && (change !== undefined || SETS_IT.test(text)) && !isQuestion(text))
          return foundAt(found, SET_THERE);
        // Reached only when the message sets nothing, since an amount or a change told as a
        // statement has returned above. If the context has no figures for today, the page alone is
        // the answer in the end.
        const told = place === 'targets' ? context.foodToday?.() : undefined;
        if (told) return { ...explained(told), place: found.href };
        if (place === 'export' && SENDS.test(text)) return foundAt(found, SEND_IT_YOURSELF);
        if (place === 'routines' && (ANY_WEEKDAY.test(text) || MOVES_PART.test(text)))
          return foundAt(found, IN_ORDER);
        if (place === 'weight' && /goal|target|هدف/.test(text) && /[0-9]/.test(text))
          return weightInFigures(found, { text, context });
        if (place === 'foodSearch' && EATEN.test(text))
          return { ...explained(LOGGED_AS_TOLD), place: '/quick-log' };
        if (KEPT_THERE.includes(place) && TELLS.test(text)) return foundAt(found, LOGGED_HERE);
        const about = ASKS_WHAT.test(text) ? toldAbout(place, found) : undefined;
        // What the page is for wins over a number on it. When neither gives a text, foundAt still
        // shows the way, so a page that reaches this point gets an answer.
        const shown =
          about ?? (asksForNumber(text) ? numberOn(place, exercises, { text, context }) : undefined);
        return shown ? { ...explained(shown), place: found.href } : foundAt(found);
      },
    }),
  ];
}

/** What a page shows first: who asks for it needn't go there to read it. */
const NUMBERS: Readonly<Record<string, AskedFigure>> = {
  ranks: { kind: 'bests' },
  weight: { kind: 'weightChange' },
  goals: { kind: 'weightGoal' },
  history: { kind: 'training' },
};
const OF_DIARY: ReadonlySet<string> = new Set(['food', 'insights', 'nutrition']);

/**
 * Returns undefined when the page has no number of its own, when badges are asked for on the goals
 * page, or when the context can't supply figures. The caller then falls back to the way there.
 */
function numberOn(
  place: string,
  [exerciseIds = []]: readonly (readonly string[])[],
  { text, context }: Pick<Message, 'text' | 'context'>,
): LocalizedText | undefined {
  if (OF_DIARY.has(place)) return context.foodToday?.(text);
  if (place === 'goals' && BADGES.test(text)) return undefined;
  // On ranks, named exercises ask for their last sets; with none named, NUMBERS gives the general
  // bests.
  const asked =
    place === 'ranks' && exerciseIds.length > 0 ? { kind: 'lastSets' as const, exerciseIds } : NUMBERS[place];
  return asked && context.figure?.(asked, text);
}
/** The page of goals has them too. */
const BADGES = /badge|medal|achievement|(?<!\p{L})(?:ال)?(?:شار(?:ه|ات)|وسام|اوسمه|ميدالي|انجازات)/u;
const asksForNumber = (text: string): boolean =>
  (wantsAnswer(text) || asksWhether(text) || BEFORE_TODAY.test(text)) &&
  !LOOKS_FOR.test(text) &&
  !HOW_TO.test(text);
/** "Where do I add my weight?" */
const HOW_TO =
  /(?<!\p{L})(?:where|how (?:do|can|to)|can i|فين|وين|اين|منين|ازاي|كيف|شلون|ازا?ي|azay|fen|feen|ممكن|ينفع)(?!\p{L})/u;

/** The search logs for today. */
const BEFORE_TODAY = /yesterday|(?:ا?م|ال)بارح|(?<!\p{L})امس(?!\p{L})|2?e?mbare7/u;
const OF_ELSEWHERE = /(?<!\p{L})(?:who won|فاز|كسب|ماتش)(?!\p{L})|^و?لا العربي$/u;
/** "I can't train legs today, give me something else." */
const CANT = /can'?t|cannot|not able|(?:مش|مو|مب|ما|لا) ?(?:ا|ب)?(?:قادر|قدر|اقدر|ستطيع|استطيع)/;
/** Of the workout that is going on. */
const AT_THE_END =
  /at the end|(?<!\p{L})(?:now|too|after)(?!\p{L})|(?:في|ب) ?(?:ال)?(?:اخر|نهايه)|(?<!\p{L})(?:كمان|بعد|دلوقتي|الحين)(?!\p{L})/u;
const SCALES = [
  ['rpe', RPE_WORD],
  ['rir', RIR_WORDS],
] as const;

/**
 * The keys serve as the ids of a wish in APP as well, read by Object.keys at load time, so this
 * must stay above APP. A key added here becomes an id that the same does answers.
 */
const ON_THE_PAGE: Readonly<Record<string, LocalizedText>> = {
  skipexercise: {
    ar: 'في صفحة التمرين: دوس «بدّل» تحت الحركة، أو دوس على التلات نقط جنب اسمها وشيلها.',
    en: 'On the workout page: tap “Swap” below the exercise, or the three dots beside its name to remove it.',
  },
  addexercise: {
    ar: 'من آخر صفحة التمرين: دوس «ضيف تمرين».',
    en: 'Tap “Add exercise” at the end of the workout page.',
  },
};

/** Louder or quieter, and neither on nor off. */
const OF_LOUDNESS = anyOf(
  /(?<!\p{L})(?:volume|louder|quieter|softer|(?:too|so|a bit|very) (?:loud|quiet|soft|low)|turn (?:\p{L}+ ){1,3}(?:up|down)|(?:speak|talk) up)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:[اتن]?(?:علي|وطي|خفض|ارفع|رفع|اخفض))(?:ي|لي|يلي|ه)? (?:(?:من|في) )?(?:ال)?صوت|صوت\p{L}* (?:\p{L}+ ){0,2}(?:واطي|عالي|اعلي|اوطي|اهدي|منخفض|ضعيف)|(?:واطي|عالي|اعلي|اوطي) (?:\p{L}+ )?صوت/u,
);
const AS_LOUD_AS_PHONE: LocalizedText = {
  ar: 'صوتي على قد صوت الموبايل: علّيه أو وطّيه من زراير الجنب. ولو مش عايزه خالص، قولّي «اقفل الصوت».',
  en: "My volume is your phone's volume: turn it up or down with the buttons on its side. To hear nothing from me, say “voice off”.",
};

/** How the app looks and sounds, and where one finds what only a page of it can do. */
export const APP: readonly Wish[] = [
  ...SETTINGS.map(([id, ar, en, appSettings, back]) =>
    wish({
      ids: [id],
      name: { ar, en },
      uses: ['change'],
      // Loudness is checked first, for the voice settings only. "Make the voice quieter" also
      // matches the back pattern of voiceon, and without this check it would turn the voice off. A
      // row without a match in back asks for its default value.
      does: (_, { text }) =>
        appSettings.voiceCues !== undefined && OF_LOUDNESS.test(text)
          ? explained(AS_LOUD_AS_PHONE)
          : { asks: { appSettings: back?.[0].test(text) ? back[1] : appSettings } },
      turnedDown: id === 'voiceon' ? () => ({ asks: { appSettings: { voiceCues: false } } }) : undefined,
    }),
  ),
  ...[...PLACES.map((place) => [`place:${place}`, place] as const), ...CHANGED_AT].flatMap(([id, place]) =>
    wayTo(id, place),
  ),
  wish({
    ids: ['talk:ask:apppart'],
    name: { ar: 'حاجة في صفحة من التطبيق', en: 'something on a page of the app' },
    uses: ['when', 'amount', 'weekdays', 'foods', 'exercises', 'muscles', 'kit', 'change'],
    isTold: true,
    // "Log 45 minutes of spinning."
    does: (_, { text }) => partAsked(text.replace(AMOUNTS, ' ')),
  }),
  wish({
    ids: ['effortscale'],
    name: { ar: 'مقياس المجهود: RPE أو RIR', en: 'the effort scale: RPE or RIR' },
    uses: ['change', 'amount'],
    does(_, { text }) {
      const { wanted, unwanted } = directions(text, 'wanted', (part) =>
        SCALES.flatMap(([scale, words]) => (words.test(part) ? scale : [])),
      );
      // The first scale wanted wins. With none wanted, turning down "rir" gives "rpe"; turning
      // down "rpe", or naming neither scale, gives "rir". So there is always one scale to set.
      const [scale = unwanted[0] === 'rir' ? 'rpe' : 'rir'] = wanted;
      return { asks: { appSettings: { workoutEffortScale: scale } } };
    },
  }),
  wish({
    ids: Object.keys(ON_THE_PAGE),
    name: { ar: 'تمارين النهارده', en: "the exercises in today's workout" },
    uses: ['exercises', 'muscles', 'kit', 'when', 'amount', 'change'],
    does({ change, exercises }, { text, day, muscles }, id) {
      // "Too many sets of curls", "why did you add a shoulder exercise?"
      if (id === 'addexercise' && (change === 'less' || ASKS_WHY.test(text) || CANT.test(text)))
        return undefined;
      // "Add pull-ups" and "add something for my calves" ask for more than the workout that is open.
      const isNamed = muscles.length + exercises.length > 0;
      // With no day given, "add pull-ups" is declined here, while "add pull-ups at the end" gets
      // the line about the open workout. Without a named exercise or muscle the line is given as
      // well.
      if (id === 'addexercise' && day === null && isNamed && !AT_THE_END.test(text)) return undefined;
      const line = ON_THE_PAGE[id];
      return line && explained(line);
    },
  }),
];

/**
 * The g flag makes replace take out every amount, so "log 45 minutes of spinning" reaches
 * partAsked without "45 minutes". Don't use this pattern with test: with g it would keep its
 * lastIndex from one call to the next.
 */
const AMOUNTS =
  /\p{N}+ *-?(?:min(?:ute)?s?|hours?|hrs?|h|km|k|دقيقه|دقايق|دقائق|ساعه|ساعات|كيلو|كم)(?!\p{L})|(?<!\p{L})(?:half an|an?) hour(?!\p{L})|(?<!\p{L})(?:نص |نصف )?ساعه(?!\p{L})/gu;

/** In Ramadan the same word breaks the fast. */
const OF_BREAKFAST = /^(?!.*(?:رمضان|صايم|مغرب)).*(?:breakfast|فطار|فطور|(?<!\p{L})افطر(?!\p{L}))/u;
