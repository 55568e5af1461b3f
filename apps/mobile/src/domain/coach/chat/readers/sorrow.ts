/*
 * Recognises shame or sorrow in a folded message and answers with words of comfort. Word signs are
 * tried first, and only when none fits is the message compared with learned examples. readSorrow
 * then picks the text by sorrow and by where the person trains; mourners may also be offered days
 * off, and a wish told beside the sorrow is left open for others to handle. comfortFor gives the
 * bare text for the same sorrow, and the time-off helpers are exported for use elsewhere.
 */
import { dayOrUtcDay, type LocalizedText, MAX_REST_DAYS, shiftDate } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { isGym } from '@velmo/planner';
import { tellsTogether } from '../danger/signs';
import { says } from '../denials';
import { anyOf } from '../phrases';
import { joinTexts, type Message, type Reader } from '../reading';
import { remembering } from '../remembering';
import { SORROWS, type Sorrow } from '../sorrow-words';
import { likeliestWish } from '../wishes/likeliest-wish';

/** What a folded message tells with shame or sorrow: by the words that it holds, or as others have told it. */
export const sorrowIn = (folded: string): Sorrow | undefined => findSorrow(folded) ?? undefined;

/**
 * The first sign that matches wins, so the order of SORROWS decides when a message fits several.
 * Finding nothing is null in here, and sorrowIn turns it back into undefined. TELLING is declared
 * further down, which works because it is read only when a message is looked up.
 */
const findSorrow = remembering(
  (folded): Sorrow | null => TELLING.find(([, tells]) => tells(folded))?.[0] ?? sorrowLike(folded) ?? null,
);

/**
 * The tests are built once, on loading, and keep the order of SORROWS.
 */
const TELLING = SORROWS.map(([sorrow, sign]) => [sorrow, tellsTogether([sign])] as const);

/** From here on a message sounds like the examples, and hardly any other does. */
const LEAST_SCORE = -0.45;

/**
 * Second chance for messages without a known sign. A score of -0.6 is dropped and -0.3 goes on;
 * then the wish must be "talk:sad:" followed by a name in LEARNED, for instance "talk:sad:food".
 * Any other wish gives undefined.
 */
function sorrowLike(folded: string): Sorrow | undefined {
  const { wish, score } = likeliestWish(folded);
  if (score < LEAST_SCORE) return undefined;
  const sorrow = LEARNED.find((each) => wish === `talk:sad:${each}`);
  // "Hopeless at pull-ups" gets the encouraging text in place of the one about therapists and
  // emergencies. "Hopeless at life" is kept out by the lookahead in HOPELESS_AT and stays 'low'.
  if (sorrow === 'low' && HOPELESS_AT.test(folded)) return 'discouraged';
  return sorrow === 'body' && WEAK.test(folded) ? undefined : sorrow;
}
/** Hopeless at pull-ups, not in life. */
const HOPELESS_AT = anyOf(
  /(?<!\p{L})(?:hopeless|hope) (?:at|with|in|of|for) (?!(?:life|everything|anything|it all|all|me|myself)(?!\p{L}))/u,
  /(?<!\p{L})(?:يا[يءئ]سه?|ي[ايءئ]ست|(?:ال)?امل) (?:من |في |اني )(?!(?:ال|ه(?:ال)?)?(?:حياه|دنيا|عيشه)|حياتي|عيشتي|كل |نفسي|روحي|شفا)/u,
);
/** A muscle that lags behind is trained. */
const WEAK = /ضعيف|weak|lagging/;
/**
 * Only these can come from the examples. The others, such as 'grief' or 'noFood', are found by
 * their word signs alone, so adding a name here needs a matching "talk:sad:" wish to have any
 * effect.
 */
const LEARNED: readonly Sorrow[] = ['food', 'body', 'remarks', 'watched', 'discouraged', 'low'];

/**
 * Leaves out what readSorrow adds: the texts for home, the check for "no regrets" and the special
 * answers to mourners. Without a sorrow it gives undefined.
 */
export function comfortFor(folded: string): LocalizedText | undefined {
  const sorrow = sorrowIn(folded);
  return sorrow && COMFORT[sorrow];
}

/** Whoever is ashamed or sad wants to be heard before anything is changed. */
export const readSorrow: Reader = (message) => {
  const { text } = message;
  const sorrow = sorrowIn(text);
  // "A crepe at 3 am, no regrets, log it."
  if (!sorrow || (sorrow === 'food' && NO_REGRETS.test(text))) return undefined;
  const { equipment } = message.context;
  // The home text is used only if the equipment is known, is no gym's, and the sorrow has such a
  // text. If one of these fails, the chain falls through to COMFORT, which has a text for each
  // sorrow.
  const lines = [(equipment && !isGym(equipment) && COMFORT_AT_HOME[sorrow]) || COMFORT[sorrow]];
  // The order matters: who speaks of health or of coming back is answered before the offer,
  // because days off would work against what they have just said. Both of those answers only
  // explain and give no restDays.
  if (sorrow === 'grief') {
    if (FOR_HEALTH.test(text)) return { kind: 'explain', lines: [SORRY_AND_HEALTHY] };
    if (says(text, BACK_TO_TRAINING)) return { kind: 'explain', lines: [SORRY_AND_BACK] };
    // The dates go along as a hint and the offer is added as the last line, so text and dates both
    // come from SOME_DAYS.
    return {
      kind: 'session',
      hints: { restDays: freeDays(message, SOME_DAYS) },
      lines: [...lines, SOME_DAYS.offer],
    };
  }
  // After a heavy meal nobody should be offered less food, nor more training.
  const isWishHeard = sorrow !== 'food' && ASKS.test(text);
  // With a wish beside the sorrow, no kind is set and tellsOfMood marks the lines as comfort, so
  // that "im too skinny, i want to gain weight" still leads to a change. Without one, or after a
  // heavy meal, the comfort is the whole answer.
  return isWishHeard ? { tellsOfMood: true, lines } : { kind: 'explain', lines };
};

/**
 * A denial has to be there: "مش ندمان" matches, while "ندمان" alone does not and keeps its
 * comfort. One other word may stand between the Arabic denial and the regret.
 */
const NO_REGRETS =
  /(?<!\p{L})(?:no regrets?|not (?:even )?(?:sorry|guilty)|و?(?:مش|مو|مب|ما|لا|غير) (?:\p{L}+ )?(?:ندمان\p{L}*|نادم\p{L}*|ندمت))(?!\p{L})/u;

/** "My father died of his heart, and I want to look after mine": who wants to begin needs no days off. */
const FOR_HEALTH = anyOf(
  /(?:tests?|check.?ups?|doctor|cardiologist)(?: (?!it|he|she|they|not)\p{L}+){0,5} (?:clean|clear(?:ed)?|fine|normal|ok(?:ay)?|good|healthy)(?!\p{L})/u,
  /(?:فحص|كشفت|فحوصات|تحاليل|الدكتور)\p{L}*(?: (?!ان|موت|وفا|كان|مات|مش|مو)\p{L}+){0,5} (?:سليمه?|تمام|كويسه?|طبيعيه?|عادي|نظيفه?)(?!\p{L})/u,
  /(?<!\p{L})(?:get|be|become|getting|stay|live) (?:\p{L}+ )?(?:fit(?:ter)?|health(?:y|ier)|in shape)(?!\p{L})|(?:take care of|look after|work on) (?:my (?:own )?(?:health|heart|body)|myself)|(?:tak(?:e|ing)|get(?:ting)?) (?:this|it|my health) serious(?:ly)?|where (?:do|should) i (?:start|begin)(?!\p{L})/u,
  /(?<!\p{L})(?:[اب]?(?:عتني|هتم|خلي بالي|حافظ|نتبه)\p{L}* (?:ب|من |علي |ل))(?:صحتي|قلبي|جسمي|نفسي)(?!\p{L})/u,
);
/**
 * Advises a check-up because whoever matches FOR_HEALTH may have lost someone to an illness that
 * runs in the family.
 */
const SORRY_AND_HEALTHY: LocalizedText = {
  ar: 'البقاء لله، ربنا يصبّرك. اهتمامك بصحتك خطوة جميلة: ابدأ بتمرينك الجاي على مهلك. ولو في عيلتك مرض في القلب أو غيره، اكشف عند دكتور الأول.',
  en: "I'm so sorry for your loss. Looking after your health is a good step: start gently with your next workout. If heart disease or another illness runs in your family, see a doctor for a check-up first.",
};

/** "Ready to train again after my dog died." */
const BACK_TO_TRAINING = anyOf(
  /(?<!\p{L})(?:ready|fine|ok|okay|able|want|wanna|time|keen|going|happy) (?:to )?(?:\p{L}+ )?(?:train(?:ing)?|work(?:ing)? ?out|lift(?:ing)?|exercis(?:e|ing)|start|return|get(?:ting)? back|go(?:ing)? back|come back|be back)(?!\p{L})|(?<!\p{L})back (?:in|at|to) (?:the gym|training|lifting|it)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:جاهزه?|مستعده?|عا[يو]زه?|حابه?|ناويه?|نفسي|ا?ب[يغ][يا]?|بدي|ودي|اريد|قررت|لازم) (?:ان )?(?:ا?رجع|لل|ا?بدا|ا?تمرن|العب|اتدرب)(?:ل\p{L}+)?(?!\p{L})|(?<!\p{L})[وف]?(?:جاهزه?|مستعده?|راجعه?|رجعت) (?:\p{L}+ )?(?:لل?|ال?)(?:تمرين|تمارين|تدريب|جيم|نادي|تمرن|لعب|تدرب)(?!\p{L})/u,
);
const SORRY_AND_BACK: LocalizedText = {
  ar: 'البقاء لله، ربنا يصبّرك. كويس إنك رجعت. تمرينك مستنيك، ابدأ على مهلك.',
  en: "I'm so sorry for your loss. It's good that you're back. Start gently with your next workout.",
};

/**
 * The number of days and the sentence that offers them belong together; freeDays reads only days,
 * so a sentence that names another number would go unnoticed.
 */
type TimeOff = { readonly days: number; readonly offer: LocalizedText };

/**
 * The 3 is also written out in both texts, in Arabic digits in one of them. Change all three
 * together.
 */
export const SOME_DAYS: TimeOff = {
  days: 3,
  offer: {
    ar: 'لو تحب، ٣ أيام راحة من غير تذكير بالتمرين.',
    en: "If you like, take 3 days off, and I won't remind you to train.",
  },
};
/**
 * Seven days for each week, but never more than MAX_REST_DAYS: two weeks ask for 14 and get the
 * smaller of the two.
 */
export const weeksOff = (weeks: number): TimeOff => ({
  days: Math.min(MAX_REST_DAYS, 7 * weeks),
  offer: {
    ar: `لو تحب، ${countMessage('weeks', weeks, 'ar-EG')} راحة من غير تذكير بالتمرين.`,
    en: `If you like, take ${countMessage('weeks', weeks, 'en')} off, and I won't remind you to train.`,
  },
});
export const TWO_WEEKS = weeksOff(2);

/** For who mourns or has fallen ill: else the phone would call them to train on the same evening. */
export function freeDays({ profile, now }: Pick<Message, 'profile' | 'now'>, { days }: TimeOff): string[] {
  // Taken in the profile's timezone, since late in the evening the UTC date can already be another
  // day.
  const today = dayOrUtcDay(now, profile.timezone);
  // Counts from 0, so today is included: with 3 days from 2026-06-10 the list is the 10th, 11th
  // and 12th.
  return Array.from({ length: days }, (_, each) => shiftDate(today, each));
}

/**
 * Tells only that something is asked for, not what. The Arabic is spelled the folded way, as in
 * "ابغي", so it has to be tested against folded text.
 */
const ASKS = anyOf(
  /(?<!\p{L})(?:i want|wanna|i need|make (?:me|it|the)|give me|help me|change|please|remove|close|switch|gonna|i'?ll|so i)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:عا[يو]ز(?:ه|ين)?|ابي|ابغي|اريد|بدي|ودي|محتاجه?|ساعدني|زودني|زودلي|غيرلي|خليه?ا?|اعملي|امسح|شيل|هخلي\p{L}*|هتمرن|هلعب)(?!\p{L})/u,
);

/**
 * The Record type demands a text for each Sorrow, so a new sorrow does not compile until it has
 * one. The braces in noFood are a placeholder that is not filled here; keep it the same in both
 * languages. The 'low' text has to end with the emergency number, as the tests check. The
 * sentences in quotes about training at home are meant to be typed back, so reword them only
 * together with what understands them.
 */
export const COMFORT: Readonly<Record<Sorrow, LocalizedText>> = {
  grief: {
    ar: 'البقاء لله، ربنا يصبّرك. التمرين يستنى، وخطتك مكانها. كُل ونام على قد ما تقدر، وخلّي حد من حبايبك جنبك.',
    en: "I'm so sorry for your loss. Training can wait, and your plan stays where it is. Eat and sleep as well as you can, and keep someone close.",
  },
  parting: {
    ar: 'ده وقت صعب، وأنا معاك. خطتك مكانها وقت ما ترجع. لو تحب، اتمشى النهارده عشر دقايق بس. ولو الدنيا تقلت عليك، احكي لحد بتثق فيه.',
    en: "This is a hard time, and I'm with you. Your plan is there whenever you come back. If you like, just walk for ten minutes today. If it gets too much, talk to someone you trust.",
  },
  noFood: joinTexts([
    { ar: 'الأكل أهم من أي تمرين، فارتاح النهارده.', en: 'Food comes before any training, so rest today.' },
    { ar: 'أرخص أكل بيشبّع: {cheapFoods}.', en: 'The cheapest food that fills you up: {cheapFoods}.' },
    {
      ar: 'ولو مفيش أكل في البيت، كلّم حد قريب أو جمعية خيرية جنبك؛ مفيهاش كسوف.',
      en: "If there's no food at home, call someone close or a charity near you; there's no shame in it.",
    },
  ]),
  fasting: {
    ar: 'صحتك الأول. كُل واشرب وارتاح النهارده. ولو التعب بيتكرر وانت صايم، اسأل دكتور.',
    en: 'Your health comes first. Eat, drink and rest today. If you often feel unwell while fasting, ask a doctor.',
  },
  food: {
    ar: 'أكلة واحدة مش بتبوّظ حاجة. كُل وجبتك الجاية عادي، من غير صيام ولا تمرين زيادة تعوّض بيه. ولو الإحساس ده بيتكرر، احكي لحد بتثق فيه أو لدكتور.',
    en: "One meal doesn't undo anything. Eat your next one as usual: no fasting or extra training to make up for it. If this feeling keeps coming back, talk to someone you trust or to a doctor.",
  },
  comfortFood: {
    ar: 'ناس كتير بتاكل لما تزعل، وده مش عيب. وجبات في ميعادها بتساعد، وكلمة مع حد قريب كمان. ولو بيتكرر وبيضايقك، كلّم دكتور أو أخصائي تغذية.',
    en: "Many people eat when they're sad, and there's no shame in it. Regular meals help, and so does talking to someone close to you. If it keeps happening and bothers you, talk to a doctor or a dietitian.",
  },
  remarks: {
    ar: 'الكلام ده بيوجع، ومش ذنبك. ينفع ترد: «الكلام ده بيضايقني، نغيّر الموضوع». ولو بيتكرر، احكي لحد بتثق فيه. وأنا معاك وقت ما تحب تتكلم.',
    en: "Words like that hurt, and it's not your fault. You can say: “That bothers me, let's talk about something else.” If it goes on, tell someone you trust. I'm with you whenever you're ready.",
  },
  watched: {
    ar: 'الإحساس ده بييجي لناس كتير. في البيت: اقفل باب أوضتك، أو استنى ساعة محدش فيها حواليك. وفي الجيم: أغلب اللي هناك مركّزين في تمرينهم. جرّب ساعة هادية، أو اكتبلي «هتمرن في البيت».',
    en: "Many people feel that way. At home, close your door, or pick a time when nobody's around. At a gym, most people are busy with their own workout: try a quiet hour, or tell me “I train at home now”.",
  },
  scale: {
    ar: 'الميزان بيطلع وينزل من المية والملح والنوم. رقم يوم واحد مش حكم عليك. بص على متوسط الأسبوع، ولو الرقم بيضايقك، سيب الميزان شوية.',
    en: "The scale goes up and down with water, salt and sleep. One day's number says little about you. Look at the week's average, and if the number upsets you, leave the scale alone for a while.",
  },
  body: {
    ar: 'الإحساس ده تقيل، وانت مش لوحدك فيه. لو مضايقك كتير، احكي لحد بتثق فيه. ولو تحب تتحرك شوية، أنا معاك.',
    en: "That's a heavy feeling, and you're not alone in it. If it troubles you a lot, talk to someone you trust. If you'd like to move a little, I'm here.",
  },
  discouraged: {
    ar: 'ده مش كسل ولا فشل، دي أيام تقيلة وبتعدّي. نبدأ بحاجة بسيطة: عشر دقايق النهارده كفاية، وكل مرة بترجع فيها بتفرق.',
    en: "That's neither laziness nor failure: some days are hard, and they pass. Let's start small: ten minutes is enough today, and every time you come back counts.",
  },
  low: {
    ar: 'واضح إن الأيام دي تقيلة عليك، وأنا سامعك. مش لازم تشيل الهم ده لوحدك: احكي النهارده لحد بتثق فيه، ولو الهم طوّل، احكي لدكتور نفسي. التمرين يستنى. ولو جه في بالك إنك تأذي نفسك، كلّم الإسعاف حالاً (١٢٣ في مصر).',
    en: "That sounds really hard, and I'm listening. You don't have to carry this alone: talk to someone you trust today, and to a therapist if it lasts. Training can wait. If you ever think of hurting yourself, call emergency services right away (123 in Egypt).",
  },
  lonely: {
    ar: 'الإحساس بالوحدة تقيل، وأنا سامعك. كلّم النهارده حد بترتاحله، أو انزل اتمشى وسط الناس. ولو طوّل معاك، دكتور نفسي ممكن يساعدك.',
    en: 'Being alone is hard, and I hear you. Today, call one person you feel at ease with, or take a walk where there are people. If the feeling stays, a therapist can help.',
  },
  gymMoney: {
    ar: 'ينفع جداً من غير جيم: تمارين بوزن جسمك في البيت، ببلاش. اكتبلي «هتمرن في البيت» وأظبط خطتك.',
    en: "You can train well without a gym: bodyweight training at home costs nothing. Tell me “I train at home now”, and I'll adapt your plan.",
  },
};

/** Nobody who trains at home is sent there. */
const COMFORT_AT_HOME: Readonly<Partial<Record<Sorrow, LocalizedText>>> = {
  watched: {
    ar: 'الإحساس ده بييجي لناس كتير. وتمرينك في البيت كفاية: بيقوّيك، وبيساعدك تخس. اقفل باب أوضتك، أو استنى ساعة محدش فيها حواليك.',
    en: "Many people feel that way. Training at home, as you do, is enough: it makes you stronger and helps you lose weight. Close your door, or pick a time when nobody's around.",
  },
  gymMoney: {
    ar: 'مش محتاج جيم: تمرينك في البيت كفاية، بيقوّيك وبيساعدك تخس.',
    en: 'You need no gym: training at home, as you do, is enough to get stronger and lose weight.',
  },
};
