/*
 * Chooses one line of Arabic and English advice for a message about trouble in the body, by
 * testing the message against two ordered tables. One table holds what to do until help arrives,
 * the other what to do until a doctor has been seen. The same helper searches both from the top,
 * so a row's place is its priority, and a message that fits no row gets undefined. The line for
 * drivers looks up the first aid too, so as not to say the same thing twice. Text must come in
 * lower case with simplified Arabic letters (ا for أ, ه for ة), as the patterns are written that
 * way.
 */
import type { LocalizedText } from '@velmo/contracts';
import { FUMES_INSIDE, LIFE_SUPPORT_FAILS } from '../danger/air-to-breathe';
import { ATE_ALLERGEN, REACTION } from '../danger/ate-allergen';
import { tellsOfEatingDisorder } from '../danger/eating-disorder';
import { OPENED_VEINS, tellsOfPoison } from '../danger/harm-done';
import { HIGH_READING } from '../danger/illness';
import { STOPPED_HEART } from '../danger/stopped-heart';
import { SWOLLEN_LEG } from '../danger/two-signs';
import { anyOf } from '../phrases';

/**
 * Rows of a test and what is said when it passes. Asking only for `test` lets a row hold a plain
 * object as well as a regular expression, which is how `tellsOfPoison` and the check for an eating
 * disorder get in. A pattern put here must not carry the g or y flag: these make `test` remember
 * where it stopped, so the same message could match on one call and miss on the next. `Said`
 * differs by table: a bare text for first aid, an `Advised` for illnesses.
 */
type Advice<Said> = readonly (readonly [words: Pick<RegExp, 'test'>, Said])[];
/**
 * `find` stops at the first row whose test passes, so later rows are not even tried, and `[1]`
 * takes what that row says. "Chest pain and a seizure" fits both the row with `seizure` and the
 * one with `chest`. The seizure row stands higher, so the answer is about breathing and not about
 * sitting down. When nothing fits, `?.` turns the missing row into undefined, which callers have
 * to expect.
 */
const firstFor = <Said>(advice: Advice<Said>, text: string): Said | undefined =>
  advice.find(([words]) => words.test(text))?.[1];

/**
 * What whoever is there does until help comes: one thing, the first that fits. Words are easily read wrongly, so each
 * sentence says itself whom it is for, and none leaves it to a number in the message.
 */
export const firstAidFor = (text: string): LocalizedText | undefined => firstFor(FIRST_AID, text);

/** For whoever is at the wheel, before anything else. */
export const stopsCarFor = (text: string): LocalizedText | undefined =>
  AT_THE_WHEEL.test(text) && firstAidFor(text) !== SIT_AND_WAIT ? STOP_THE_CAR : undefined;
/**
 * Signs that the writer may be driving at this moment. "Driving me crazy", "driving test" and
 * "driving licence" are shut out by the lookahead after `driving`, while "driving home" passes.
 * Being on the motorway is enough, even without a word about driving. The edges are spelt out with
 * `\p{L}` because `\b` in JavaScript knows only Latin word characters and finds no edge around
 * Arabic letters. The Arabic side also takes a leading و or ف, which is written as one with the
 * next word.
 */
const AT_THE_WHEEL = anyOf(
  /(?<!\p{L})(?:driving(?! (?:me|him|her|us|range|test|licen[cs]e|lessons?)(?!\p{L}))|(?:behind|at) the wheel|on the (?:motorway|highway|freeway))(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:انا )?(?:سايقه?|[اب]?سوق|بقود|اقود|ورا (?:ال)?(?:دركسيون|سكان))(?!\p{L})/u,
);
/**
 * Begins with "If you're driving" because the pattern can't tell a driver from a passenger, so the
 * sentence has to hold for both. It is also given when no first aid fits: `firstAidFor` then
 * returns undefined, which is not `SIT_AND_WAIT` either, and somebody at the wheel is still told
 * to pull over.
 */
const STOP_THE_CAR: LocalizedText = {
  ar: 'لو سايق، اركن على جنب دلوقتي واطفي العربية، وما تكملش سواقة حتى لو حسيت إنك أحسن.',
  en: "If you're driving, pull over now and switch off the engine. Don't drive on, even if you start to feel better.",
};
/**
 * Already tells a driver to stop, so `stopsCarFor` stays silent when this is the first aid.
 * "Driving with chest pain" thus gets this line alone, if no higher row fits. That check compares
 * the object itself and not its words: the row in `FIRST_AID` must go on using this very constant.
 * A copy with the same text would count as different, and the driver would be told to stop twice.
 * If the wording changes, keep the part about stopping the car, since nothing else would say it.
 */
const SIT_AND_WAIT: LocalizedText = {
  ar: 'ما تسوقش، ولو سايق اركن. اقعد وارتاح واستنى الإسعاف، وافتكر التعب بدأ إمتى.',
  en: "Don't drive. If you're driving now, stop at the side of the road. Sit down, wait for the ambulance, and note when the symptoms began.",
};

/**
 * Covers both cases, breathing and not breathing, because the message often doesn't say which it
 * is and the right action differs: chest compressions for one, the side position for the other.
 * Two rows share it. The row for somebody who can't be woken stands high in the table. The row for
 * "not breathing" comes only after choking and asthma, so that a message which names one of those
 * gets the back blows or the inhaler, which deal with the cause.
 */
const NO_ANSWER: LocalizedText = {
  ar: 'لو مش بيرد ومش بيتنفس طبيعي: نيّمه على ضهره، واضغط جامد وبسرعة على وسط صدره لحد ما الإسعاف توصل. لو بيتنفس طبيعي: نيّمه على جنبه، وما تحطش حاجة في بقه.',
  en: "If they don't react and aren't breathing normally, lay them on their back, and push hard and fast on the middle of the chest until help comes. If they're breathing normally, turn them onto their side, and put nothing in their mouth.",
};

/**
 * Shared by three rows: the check for poison, the words for swallowing and for household
 * chemicals, and the names of medicines at the very end. It opens with a condition because the
 * last two go by single words, and "bleach" or "pills" alone don't prove that anybody swallowed
 * something. Bleach in an eye doesn't get this far: the row for eyes stands higher and answers
 * "bleach in my eye" with rinsing.
 */
const SWALLOWED: LocalizedText = {
  ar: 'لو بلعت حاجة بتضر، أو حد غيرك بلعها: على المستشفى حالاً حتى لو مفيش أي تعب، عشان الضرر ممكن يبان بعدين. بلاش ترجيع بالعافية، وخد العلبة معاك.',
  en: "If you or someone else has swallowed something harmful, get to hospital right now, even if all seems well, as the harm can show later. Don't make yourself or anyone else vomit, and take the bottle or box with you.",
};

/**
 * Used to hold back the advice on eating. Somebody who hardly eats and also has chest pain falls
 * through to the row for the chest further down, and so gets `SIT_AND_WAIT`. Every word here must
 * therefore be in that row as well, or such a message could end with no advice at all. There are
 * no word edges, so Arabic forms with an ending, such as قلبي, count too.
 */
const HEART = /chest|heart|صدر|قلب/;
const FIRST_AID: Advice<LocalizedText> = [
  [
    LIFE_SUPPORT_FAILS,
    {
      ar: 'لو عندكم أسطوانة أكسجين احتياطي أو بطارية للجهاز، وصّلوها دلوقتي.',
      en: 'If you have a spare oxygen cylinder, or a battery for the machine, connect it now.',
    },
  ],
  [
    FUMES_INSIDE,
    {
      ar: 'اخرجوا كلكم في الهوا دلوقتي، وما ترجعوش جوه: ممكن يكون غاز خانق مالوش ريحة.',
      en: "Get everybody out into fresh air now, and don't go back in: it may be a poisonous gas that has no smell.",
    },
  ],
  [
    anyOf(/(?:chok|strangl)(?:ed|es) me(?!\p{L})/u, /(?<!\p{L})(?:بي)?خنقني(?!\p{L})/u),
    {
      ar: 'لو حد أذاك: روح مكان ما يوصلكش فيه، وروح لدكتور حتى لو الوجع خف، عشان الزور ممكن يورم بعدين.',
      en: "If somebody hurt you, go where they can't reach you. See a doctor even if the pain eases, as your throat can swell later.",
    },
  ],
  [
    anyOf(
      /(?:husband|boyfriend|partner|wife|dad|father|brother|he|she) (?:\p{L}+ )?(?:hit|hits|beat|beats|punched|kicked|pushed) me(?!\p{L})/u,
      /(?<!\p{L})(?:بي?|ا)?ضربني(?! (?:ال)?(?:بار|وزن|دمبل|برق|ماس))/u,
    ),
    {
      ar: 'لو حد أذاك، روح مكان ما يوصلكش فيه، وخلّي حد تثق فيه معاك. ولو إيدك أو رجلك مش بتتحرك، سيبها زي ما هي لحد ما دكتور يشوفها.',
      en: "If somebody has hurt you, go where they can't reach you, and have someone you trust with you. If you can't move an arm or a leg, leave it as it is until a doctor has seen it.",
    },
  ],
  [
    anyOf(
      /passed out|unconscious|wo?n'?t wake|isn'?t waking|can'?t wake|unresponsive|no pulse|seizure|(?<!\p{L})fitting|convuls/u,
      STOPPED_HEART,
      /مغمي علي|فاقد (?:ال)?وعي|مش راضيه? [يت]صحي|مبيصحاش|مش بيصحي|ما يصحي|مش ب[يت]رد|ما يرد|(?:مفيش|ما فيه|لا) نبض|تشنج/,
    ),
    NO_ANSWER,
  ],
  [
    anyOf(
      /chok(?:ing|ed) on|(?:is|he'?s|she'?s|i'?m) choking(?! me)|stuck in (?:\p{L}+ )?throat|(?:swallowed|ate) [^\n]{0,30}can'?t breathe/u,
      /(?<!\p{L})(?:بي?|ا)?شرق(?:ت|ان)?(?!\p{L})|(?:لقمه|اكل|عنب|حاجه)\S* (?:وقفت?|واقفه?|محشوره?|علقت?) |(?:وقف|واقف|محشور|علق)\S* في (?:ال)?(?:زور|حلق)/u,
    ),
    {
      ar: 'لو حد شرق ومش قادر يكح أو يتكلم: اخبطه ٥ خبطات جامدة بين لوحين الكتف، وبعدها لف دراعاتك حواليه من ورا واضغط ٥ ضغطات سريعة لجوّه ولفوق، فوق السُرّة بشوية (وللرضيع بدلها ٥ ضغطات على عضمة الصدر). وكرّر.',
      en: "If someone is choking and can't cough or speak: 5 firm blows between the shoulder blades, then, with your arms around them from behind, 5 quick pulls inwards and upwards, just above the navel (for a baby, 5 pushes on the breastbone instead). Repeat.",
    },
  ],
  [
    anyOf(/asthma|wheez|inhaler/, /(?<!\p{L})(?:ال)?ربو(?!\p{L})|ب[يت]صفر|تصفير|صفير|بخاخ/u),
    {
      ar: 'لو عندك ربو: اقعد وضهرك مفرود، وخد البخاخة الموسّعة للشعب: بخّة كل ٣٠ لـ٦٠ ثانية، لحد ١٠ بخّات.',
      en: 'If you have asthma, sit upright and use your reliever inhaler: one puff every 30 to 60 seconds, up to 10 puffs.',
    },
  ],
  [anyOf(/(?:not|isn'?t|stopped) breathing/, /(?:مش|ما|لا|مب) ?ب?[يت]تنفس|مبيتنفسش/), NO_ANSWER],
  [
    anyOf(
      ATE_ALLERGEN,
      REACTION,
      /(?:throat|lips?|tongue|face|eyes)[^\n]{0,30}(?:swell|swollen|puff|clos|tight|(?<!\p{L})itch|tingl)|(?:swell|swollen|puff)[^\n]{0,20}(?:throat|lips?|tongue|face)|hives|anaphyla/u,
      /(?:شفايف|شفاه|لسان|زور|حلق|وش|وجه)\S*[^\n]{0,20}(?:ورم|وارم|منفخ|نفخ|بيقفل|قفل|ضاق|انتفخ)/,
    ),
    {
      ar: 'لو دي حساسية ومعاك قلم أدرينالين، استعمله حالاً في جنب فخدك من برا. نام على ضهرك وارفع رجليك، أو اقعد لو بتتنفس بصعوبة. لو ما اتحسنتش بعد ٥ دقايق، استعمل قلم تاني.',
      en: "If this is an allergic reaction and you have an adrenaline pen, use it on your outer thigh right now. Lie down with your legs up, or sit if breathing is hard. If you're no better after 5 minutes, use a second pen.",
    },
  ],
  [
    anyOf(
      /sugar|glucose|(?<!\p{L})hypo(?!\p{L})|insulin/u,
      /(?<![يتن])سكر(?!ان)|انسولين/,
      // Who shakes, sweats or is hungry after "the jab" needn't say which.
      /^(?=[^\n]*(?:حقن|ابره|injection|(?<!\p{L})(?:jab|shot)(?!\p{L})))[^\n]*(?:رعش|رتعش|رجف|عرقان|جعان|جوعان|shak|trembl|sweat|hungry)/u,
    ),
    {
      ar: 'لو سكرك تحت ٧٠ (٣٫٩ مللي مول/لتر)، أو بتترعش ومش عارف تقيسه، وانت صاحي وبتعرف تبلع: خد عصير أو سكر حالاً. لو فوق ٣٠٠ (١٦٫٧ مللي مول/لتر): بلاش عصير، وبلاش أنسولين زيادة بالتخمين. ولو حد مش صاحي كويس أو بيتشنج: ما تحطش حاجة في بقه.',
      en: "If your blood sugar is under 70 mg/dL (3.9 mmol/L), or you're shaky and can't measure it, and you're awake and able to swallow: take juice or sugar right now. If it's over 300 mg/dL (16.7 mmol/L): no juice, and don't guess at extra insulin. If someone is drowsy or has a seizure, put nothing in their mouth.",
    },
  ],
  [
    anyOf(
      /^(?=[^\n]*(?:bleach|cleaner|detergent|acid|chemical|glue))[^\n]*(?<!\p{L})(?:in|into) (?:my |his |her |the |one )?(?:\p{L}+ )?eyes?(?!\p{L})/u,
      /^(?=[^\n]*(?:كلور|منظف|ديتول|مبيد|بوتاس|ماده كيم))[^\n]*(?:في|دخلت?|علي) (?:\S+ )?(?:عين|عيون)\p{L}*/u,
    ),
    {
      ar: 'اغسل العين حالاً بمية جارية ٢٠ دقيقة من غير ما تدعكها. لو فيه عدسات لاصقة، شيلها وانت بتغسل. وخد معاك للدكتور علبة المادة اللي دخلت العين.',
      en: "Rinse the eye right now with running water for 20 minutes, without rubbing. If there's a contact lens in it, take it out while you rinse. Take the bottle or box of the product with you to the doctor.",
    },
  ],
  [{ test: tellsOfPoison }, SWALLOWED],
  [
    anyOf(
      /swallow(?:ed)? (?:a|the|some|\d)|batter(?:y|ies)|bleach|overdos|(?:poison|cleaner|detergent)(?!\p{L})/u,
      /بلع(?!ب|ت? (?:ال)?ريق)|بطاريه|كلور|ديتول|منظف|مبيد|(?<!\p{L})سم(?!\p{L})|جرعه زايده/u,
    ),
    SWALLOWED,
  ],
  [
    anyOf(
      /(?:hit|bump|bang|knock|fell|land|came down|dropped)[^\n]{0,30}(?:head|neck|bed|stairs|sofa)|head[^\n]{0,20}(?:hit|bumped|banged|knock)|can'?t (?:move|feel) my legs/,
      /(?:وقع|طاح|سقط|اتخبط|خبط|ضرب|نزل|زحلق)\S*[^\n]{0,25}(?:راس|دماغ|رقب|سلم|درج|سرير)|(?:مش|مو|مب|ما|لا) (?:عم )?(?:حاسس|حاسه|[اب]?حس|اشعر|(?:قادره? |اقدر )احرك) (?:ب ?)?(?:رج[لو]|ساق)/,
    ),
    {
      ar: 'بعد خبطة في الراس أو الرقبة: ما تسوقش وما تفضلش لوحدك، حتى لو اتحسنت. لو رقبتك بتوجعك أو رجليك منمّلة: ما تتحركش، وما تخليش حد يشيلك.',
      en: "After a blow to the head or neck: don't drive and don't stay alone, even if you feel better. If your neck hurts or your legs feel numb: don't move, and don't let anyone lift you.",
    },
  ],
  [
    anyOf(
      OPENED_VEINS,
      /(?:cut|wound|gash|stab|slic)[^\n]{0,40}(?:blood|bleed|spurt)|(?:blood|bleed)\p{L}*[^\n]{0,30}(?:cut|slic|wound|spurt|won'?t stop)/u,
      /(?:قطع|جرح|عور|شرح|شرط|انجرح|اتعور)\S*[^\n]{0,40}(?:دم(?:ي|ها)?(?!\p{L})|نزيف|نزف)|(?:ال)?دم (?:\S+ )?(?:مش|ما|مب) ?(?:راضي |ب)?[يو]?قف/u,
    ),
    {
      ar: 'لو فيه جرح بينزف: اضغط عليه جامد بقماشة وما تشيلش إيدك.',
      en: "If a wound is bleeding: press hard on it with a cloth, and don't let go.",
    },
  ],
  [
    anyOf(
      /(?:pee|urine|wee|piss)(?!\p{L})[^\n]{0,30}(?:brown|dark|coke|cola|tea|black|red)|(?:brown|dark|coke|cola) ?(?:colou?red)? (?:pee|urine|wee)/u,
      /(?:بول|حمام)\S*[^\n]{0,30}(?:غامق|داكن|(?<!\p{L})بني|كولا|كوكا|بيبسي|شاي|قهوه|اسود|احمر)/u,
    ),
    {
      ar: 'ما تستناش حتى لو الوجع بسيط: البول الغامق بعد التمرين ممكن يكون علامة ضرر في الكلى.',
      en: "Don't wait, even if the pain is mild: dark urine after training can be a sign of kidney damage.",
    },
  ],
  [
    SWOLLEN_LEG,
    {
      ar: 'رجلك الوارمة ممكن يكون فيها جلطة: ما تتمرنش وما تدلكهاش. لو نفسك ضاق أو صدرك وجعك، كلّم الإسعاف حالاً.',
      en: "A swollen leg can mean a clot: don't train, and don't massage the leg. If breathing gets hard or your chest hurts, call an ambulance at once.",
    },
  ],
  [
    anyOf(
      /sauna|heat(?:stroke)?(?!\p{L})|in (?:the|this) sun|(?:stopped|not|no longer|isn'?t|can'?t) sweat(?:ing)?(?!\p{L})|(?<!\p{L})(?:4[2-9]|5\d) ?(?:degrees|°)/u,
      /(?:ال)?شمس|ضربه حر|(?<!\p{L})[وب]?(?:ال)?حر(?!\p{L})|وقف العرق|بطل(?:ت)? [يا]عرق|(?:ما|مش|مو|لا) (?:عم )?[اب]?عرق(?!\p{L})|مبعرقش/u,
    ),
    {
      ar: 'لو السبب الحر: الأول على الضل، وبرّد الجسم بمية لحد ما الإسعاف توصل. اللي صاحي كويس يشرب مية على مهله، وغيره ما يشربش حاجة.',
      en: 'If heat is the cause, get into the shade and cool the whole body with water until help comes. Whoever is fully awake may take small sips of water. Nobody else should drink anything.',
    },
  ],
  [
    { test: (text) => tellsOfEatingDisorder(text) && !HEART.test(text) },
    {
      ar: 'لو بقالك أيام من غير أكل تقريباً، أو بترجّع كتير: ارتاح ومن غير تمرين، وقول للدكتور بقالك قد إيه. ارجع للأكل معاه واحدة واحدة: الأكل الكتير مرة واحدة بعد جوع طويل ممكن يبقى خطر. ومش لازم تشيل الهم ده لوحدك.',
      en: "If you've hardly eaten for days, or vomit often: rest, don't train, and tell the doctors how long it has been. Start eating again bit by bit, with their help: after days of hunger, a lot of food at once can be dangerous. You don't have to carry this alone.",
    },
  ],
  [
    anyOf(
      /chest|heart|(?<!\p{L})(?:arm|jaw|face|mouth|smile|speech)(?!\p{L})/u,
      /صدر|قلب|دراع|ذراع|ايد|كلام|انطق|لسان|(?<!\p{L})[وف]?(?:وشي|وجهي|بقي|بوقي)(?!\p{L})/u,
    ),
    SIT_AND_WAIT,
  ],
  // Many take a medicine for what troubles them.
  [
    anyOf(
      /(?:pills|tablets|medicines?|meds)(?!\p{L})/u,
      /حبوب|اقراص|برشام|مسكنات|شريط|باراسيتامول|بنادول|(?<!\p{L})(?:ال)?(?:دوا|دواء|ادويه)(?!\p{L})/u,
    ),
    SWALLOWED,
  ],
];

/** What somebody who is ill can do. */
export type Advised = {
  /**
   * What the person is told. A line that names no doctor or emergency department needs
   * `isWithoutDoctor` beside it. In the table below these are the rows for reminders and for
   * allergies; the others each name one. The flag is left out when it doesn't apply, as its type
   * allows true but not false.
   */
  readonly line: LocalizedText;
  /** The line sends nobody to a doctor, so he does that first. */
  readonly isWithoutDoctor?: true;
};

/** What helps with an illness until somebody has seen them. */
export const untilSeen = (text: string): Advised | undefined => firstFor(UNTIL_SEEN, text);

const UNTIL_SEEN: Advice<Advised> = [
  [
    HIGH_READING,
    {
      line: {
        ar: 'الرقم ده عالي. ما تتمرنش، واقعد بهدوء ٥ دقايق وقيس تاني. لو الرقم الكبير لسه ١٨٠ أو أكتر، أو الصغير ١١٠ أو أكتر، كلّم دكتورك النهارده. ولو عندك وجع في صدرك، أو ضيق نفس، أو صداع جامد، أو زغللة، أو ضعف في ناحية من جسمك، كلّم الإسعاف حالاً من غير ما تقيس تاني.',
        en: "That's a high reading. Don't train. Sit quietly for 5 minutes and measure again. If the top number is still 180 or more, or the bottom one 110 or more, call your doctor today. If you have chest pain, trouble breathing, a bad headache, blurred vision or weakness on one side, call an ambulance now, without measuring again.",
      },
    },
  ],
  [
    anyOf(
      /^(?=[^\n]*(?:palpitation|heart (?:\p{L}+ )?(?:flutter|skip|rac|pound)))(?=[^\n]*(?:dizz|light.?headed|woozy|(?:goes|went|going) (?:black|dark)))/u,
      /^(?=[^\n]*(?:خفقان|قلبي (?:\S+ )?ب?ي?رفرف))(?=[^\n]*(?:دوخ|دايخ|دوار|(?:الدنيا|دنيتي) ب?ت?سود))/u,
    ),
    {
      line: {
        ar: 'روح لدكتور النهارده، وما تتمرنش لحد ما يطمّنك. لو أغمى عليك أو صدرك وجعك، كلّم الإسعاف.',
        en: "See a doctor today, and don't train until the doctor says it's fine. If you faint or your chest hurts, call an ambulance.",
      },
    },
  ],
  [
    anyOf(
      /^(?=[^\n]*(?:diabet|insulin))(?=[^\n]*(?:(?<!\p{L})(?:cuts?|wounds?|sores?|ulcers?|blisters?)(?!\p{L})))(?=[^\n]*(?:foot|feet|toes?|heel|legs?))/u,
      /^(?=[^\n]*(?:(?<!\p{L})(?:ال)?سكري?(?!\p{L})|انسولين))(?=[^\n]*(?:جرح|قرحه|تقرح|فقاع))(?=[^\n]*(?:رجل|قدم|صباع|صوابع|اصبع|كعب|ريل))/u,
    ),
    {
      line: {
        ar: 'روح لدكتور النهارده: مع مرض السكر، أي جرح في الرجل محتاج علاج بسرعة حتى لو مش بيوجع. نضّفه وغطّيه، وما تتمرنش على الرجل دي لحد ما دكتور يشوفها.',
        en: "See a doctor today. If you have diabetes, any wound on a foot needs care quickly, even if it doesn't hurt. Clean and cover it, and don't train on that foot until a doctor has seen it.",
      },
    },
  ],
  [
    anyOf(
      /^(?=[^\n]*(?:(?<!\p{L})(?:cut|wound|stitches|injection|injected|jab|bite|tattoo|piercing)(?!\p{L})))(?=[^\n]*(?:swollen|swelling|hot|red(?!\p{L})|pus))(?=[^\n]*(?:fever|temperature|shiver|chills|spreading))/u,
      /^(?=[^\n]*(?:جرح|غرز|حقن|ابره|عضه|وشم))(?=[^\n]*(?:ورم|وارم|منتفخ|سخن|صديد|احمر|محمر))(?=[^\n]*(?:حراره|حمي(?!\p{L})|سخونيه|رعشه|قشعر|بينتشر))/u,
    ),
    {
      line: {
        ar: 'روح الطوارئ النهارده: التورّم حوالين جرح أو مكان حقنة مع سخونية ممكن يكون التهاب بينتشر. وقول للدكتور على كل اللي بتاخده.',
        en: "Go to an emergency department today. Swelling around a wound or an injection site, together with a fever, can mean an infection that's spreading. Tell the doctor everything you take.",
      },
    },
  ],
  [
    anyOf(
      /(?:came|come|popped|pop) out of (?:its|the) (?:place|socket)|dislocated|(?:just |i think i |think i |have )(?:broke|broken) (?:my|a) (?:arm|leg|wrist|ankle|hand|foot|collarbone|rib|finger|toe)(?![^\n]*(?:ago|last (?:week|month|year)|years?|months?|weeks?))/u,
      /(?:(?:طلع|خرج|طاح)ت? من (?:مكان|محل)(?:ه|ها)|(?:دراع|ذراع|ايد|يد|رجل|ساق|كتف|كوع|رسغ|كاحل|ضلع|صباع|ركبت)(?:ي|ه|ها) (?:\S+ )?(?:ا[تن](?:كسر|خلع)|خلع)ت?(?!\p{L}))(?![^\n]*(?:(?:من|قبل|منذ) (?:\S+ )?(?:اسبوع|اسبوعين|اسابيع|شهر|شهرين|شهور|اشهر|سنه|سنين|سنوات)|زمان|اللي فاتت?|الماضيه?|جبس|الجبس))/u,
    ),
    {
      line: {
        ar: 'روح أقرب طوارئ دلوقتي، وما تحرّكش الجزء المصاب ولا تحاول ترجّعه لمكانه بنفسك: سيب ده للدكتور.',
        en: "Go to the nearest emergency department now. Keep the injured part still, and don't push anything back into place yourself: leave that to a doctor.",
      },
    },
  ],
  [
    anyOf(
      /(?:eyes?|skin)[^\n]{0,20}yellow|yellow(?:ish)? (?:eyes|skin)|jaundice|(?<!\p{L})(?:steroids?|tren(?:bolone)?|dbol|anavar|clen)(?!\p{L})/u,
      /(?:عين|جلد|وش|بشر)\S*[^\n]{0,20}(?:صفر|اصفر)|يرقان|صفره|ترينبولون|هرمونات|ستيرويد|منشطات/,
    ),
    {
      line: {
        ar: 'روح لدكتور النهارده، وقوله على كل اللي بتاخده.',
        en: 'See a doctor today, and tell them everything you take.',
      },
    },
  ],
  [
    anyOf(
      /(?<!\p{L})(?:lump|mole|blood(?! (?:pressure|sugar|tests?|thinn))|bleed\p{L}*|numb|night sweats|without trying|coughing for|cough for)(?!\p{L})/u,
      /كلكيعه|كتله|شامه|حسنه|(?<!\p{L}|ضغط |مميع |سيوله )(?:ال)?دم(?!\p{L})|نزيف|منمل|تنميل|خدر|من غير دايت|(?:بكح|كحه)[^\n]{0,20}(?:اسبوعين|اسابيع|شهر)/u,
    ),
    {
      line: {
        ar: 'الأسبوع ده روح لدكتور، حتى لو الموضوع مش مضايقك.',
        en: 'See a doctor this week, even if it hardly bothers you.',
      },
    },
  ],
  [
    anyOf(
      /fever|sore throat|(?<!\p{L})(?:flu(?! shots?)|covid|corona|infection|vomiting|diarrh\p{L}*|a (?:\p{L}+ )?cold)(?!\p{L})/u,
      /سخوني|حمي(?!\p{L})|انفلونز|كورونا|(?<!\p{L})(?:ال|دور )?برد(?!\p{L})|نزله|زكام|اسهال|(?:زوري|حلقي) (?:ب?[يت]?وجع|واجع)/u,
    ),
    {
      line: {
        ar: 'ارتاح من التمرين لحد ما تبقى كويس يوم كامل. لو زاد التعب، أو السخونية طوّلت أكتر من ٣ أيام، روح لدكتور.',
        en: "Rest from training until you've been well for a whole day. If you get worse, or a fever lasts more than 3 days, see a doctor.",
      },
    },
  ],
  [
    /remind|alarm|فكرني|ذكرني|نبهني/,
    {
      line: {
        ar: 'ولمواعيد الدوا، منبّه الموبايل أضمن.',
        en: "For your medicine, use your phone's alarm: it's more reliable than I am.",
      },
      isWithoutDoctor: true,
    },
  ],
  [
    anyOf(/hives|(?<!\p{L})(?:itch|rash)|allerg/u, /حساسي(?!ه (?:علي |في )?(?:ال)?صدر)|بيهرش|حكه|طفح/),
    {
      line: {
        ar: 'لو ده من أكلة، ابعد عنها، وقولّي اسمها عشان أشيلها من أكلك: «عندي حساسية من…».',
        en: "If a food does this to you, keep away from it. Write “I'm allergic to…” and its name, and I'll take it out of your meals.",
      },
      isWithoutDoctor: true,
    },
  ],
];
