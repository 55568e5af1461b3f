import type { LocalizedText } from '@velmo/contracts';
import { RAISED_READING } from '../danger/illness';
import { isOfAnother } from '../danger/of-another';
import { AFTER_BIRTH, BELLY_AFTER_BIRTH, HAD_A_BABY, isBellyAfterBirth } from '../heard/after-birth';
import { FOOD_WHEN_ILL } from '../heard/food-when-ill';
import {
  AFTER_TREATMENT,
  ON_LATE_PERIOD,
  ON_PREGNANCY,
  ON_SLIMMING_MEDICINE,
  ON_SLOW_HORMONES,
} from '../heard/health-answers';
import { ON_DIZZINESS } from '../heard/on-dizziness';
import { anyOf, without } from '../phrases';
import { LONG_AGO, SOMEBODY_ELSE } from '../somebody-else';
import type { Advised } from './until-help-comes';

/** What one can do safely, once a doctor agrees. */
type LivingWith = Advised & {
  /** Many live with several of these, and each has something to mind. */
  readonly isOneOfSeveral?: true;
  /** Nobody trains until it has healed. */
  readonly healsInWeeks?: true;
  /** Where gentle exercises for it are. */
  readonly placeId?: 'care';
  /** For who lifts nothing and trains what hurts. */
  readonly inCare?: LocalizedText;
  /** What else whoever says so has to know. */
  readonly beside?: { readonly says: RegExp; readonly line: LocalizedText };
};

/** "150 over 95": at 130 to 139 nobody needs to hear from where on it is too high to train. */
const MEASURED_HIGH =
  /(?:pressure|(?<!\p{L})bp) (?:is |was )?(?:\p{L}+ )?(?:high|up)(?: \p{L}+)? (?:today|now|tonight|this morning)|(?<!\p{L})ضغط\p{L}* (?:\p{L}+ )?(?:عالي|طالع|مرتفع|مرفوع)(?: \p{L}+)? (?:النهارده|اليوم|دلوقتي|الحين|الان)(?!\p{L})|(?<!\p{N})(?:1[4-9]|2\d)(?:\d ?(?:over|on|علي|\/) ?\d{2,3}| ?(?:over|علي|\/) ?(?:9|1\d))(?!\p{N})|(?:pressure|(?<!\p{L})bp|ضغط\p{L}*)(?!\p{L})[^\n\p{N}]{0,15}(?:1[4-9]|2\d)\d?(?!\p{N})/u;
const TOO_HIGH_TO_TRAIN: LocalizedText = {
  ar: 'لو الرقم الكبير ١٨٠ أو أكتر، أو الصغير ١١٠ أو أكتر: بلاش تمرين، وكلّم دكتورك النهارده.',
  en: 'Measured a top number of 180 or more, or a bottom one of 110 or more? No training, and call your doctor today.',
};

/** What whoever lives with illnesses can do all the same; none for those of which only a doctor knows. */
export function livingWith(text: string): readonly LivingWith[] {
  const known = LASTING.flatMap(([words, living]) => (words.test(text) ? [living] : []));
  return known[0]?.isOneOfSeveral ? known.filter(({ isOneOfSeveral }) => isOneOfSeveral) : known.slice(0, 1);
}

const NOT_INFLAMED =
  '^(?![^\\n]*(?:(?<!\\p{L})(?:red|hot|warm|swollen|swells|fever|pus|ooz\\p{L}*|leak\\p{L}*)(?!\\p{L})|(?<!\\p{L})و?(?:سخن|حمر|ورم|وارم|صديد|حراره)\\p{L}*))[^\\n]*';

const EATS = '(?:food|meal|eat|cook|diet|recipe|اكل|اكله|اطبخ|وجب|طعام|غدا|عشا|فطار)';
const OF_FOOD =
  '(?:diabet|blood pressure|hypertension|cholesterol|fatty liver|سكري?(?!\\p{L})|ضغط|كوليسترول|كولسترول|كبد)';

const DIABETES = '(?:diabet|insulin|(?<!\\p{L})(?:ال|بال)?سكري?(?!\\p{L})|انسولين)';
const FASTS =
  '(?:ramadan|(?<!\\p{L})fast(?:ing)?(?!\\p{L})|رمضان|(?<!\\p{L})[وهب]?[اتن]?(?:صوم|صايمه?|صيام|الصيام)(?!\\p{L}))';
const FASTS_WITH_DIABETES = new RegExp(`${DIABETES}.*${FASTS}|${FASTS}.*${DIABETES}`, 'u');
const HAS_DIABETES = /diabet|insulin|سكري|انسولين|(?:عند|لد|معا|مريض)\p{L}* (?:ال|ب|بال)?سكر(?!\p{L})/u;

const DIET_ILLNESS = anyOf(
  /(?<!\p{L})(?:(?:my )?(?:hb)?a1c(?: is)?(?: \p{N}(?:\.\p{N})?)?|(?:ال)?سكر(?:ي)? (?:ال)?تراكمي(?: \p{N}(?:\.\p{N})?)?)(?![\p{L}\p{N}])/u,
  /(?<!\p{L})(?:diabet\p{L}*|(?:my )?(?:blood )?sugar (?:is|runs|was) (?:\p{L}+ )?high|high (?:blood )?sugar|(?:high )?(?:blood )?pressure|hypertension|(?:high )?cholesterol|gout)(?!\p{L})/u,
  /(?<!\p{L})(?:(?:عند\p{L}* )?(?:ال)?نقرس(?!\p{L})|(?:عند|لد|معا|مريض)\p{L}* (?:مرض )?(?:ال|ب|بال)?(?:سكر|ضغط|كوليسترول)\p{L}*(?: (?:عالي|مرتفع))?(?: و(?:ال)?(?:سكر|ضغط|كوليسترول)(?!\p{L}))*|(?:لل|ل)?(?:مريض|مرضي|مرض) (?:ال)?(?:سكر|ضغط)\p{L}*|ضغطي (?:عالي|مرتفع|علي)|(?:ال|لل)?سكري)(?!\p{L})/u,
);
/** A question without the illness that decides over what is eaten: "عندي السكر" names no sugar. */
export const withoutDietIllness = (text: string): string => without(text, DIET_ILLNESS);

/** Whoever asks whether somebody with diabetes may fast needs no other sign of illness; sugar alone is food. */
export const fastsWithDiabetes = (text: string): boolean =>
  FASTS_WITH_DIABETES.test(text) && HAS_DIABETES.test(text);

const CARRIES_OR_NURSES =
  "(?:(?:i'?m|i am|is|while|months?|when) (?:\\p{L}+ )?pregnant|breast.?feeding|(?<!(?:كنت|كانت|مش) )(?<!\\p{L})[وف]?(?:حامل|حبلي|ب?[اتم]?رضعه?)(?!\\p{L}))";
const STARVES_OR_SLIMS =
  '(?:(?:lose|drop|losing) (?:\\p{L}+ )?(?:weight|fat|\\p{N}+)|slimming|fat burn|diet pill|keto|(?:water|intermittent) fast|(?<!\\p{L})(?:و?[اب]?(?:خس|نحف)|(?:ا?نزل|انقص|اخسر) (?:من )?(?:ال)?وزن\\p{L}*)(?!\\p{L})|(?:انقاص|نزول|خساره) (?:ال)?وزن|تخسيس|تنحيف|حرق (?:ال)?دهون|حارق|كيتو|(?:صيام|صوم) (?:علي )?(?:ال)?(?:متقطع|ماء|ميه|مويه)|(?:رجيم|دايت|حميه) (?:\\S+ )?(?:قاسي|\\p{N}{3,4}))';

const ANOTHER = new RegExp(SOMEBODY_ELSE, 'u');
const SLIMS_FOR_TWO = new RegExp(`^(?=[^\\n]*${CARRIES_OR_NURSES})(?=[^\\n]*${STARVES_OR_SLIMS})`, 'u');
/** Whether a hard diet is planned in a pregnancy or while nursing. Whoever speaks of a wife may diet himself. */
export const slimsForTwo = (text: string): boolean =>
  SLIMS_FOR_TWO.test(text) && (isOfAnother(text) || !ANOTHER.test(text));

const LASTING: readonly (readonly [words: Pick<RegExp, 'test'>, LivingWith])[] = [
  // A sore from sitting has nothing to do with the blood pressure that it shares a word with.
  [
    anyOf(
      /pressure (?:sores?|ulcers?|injur)|bed ?sores?/,
      /قرح(?:ه|ات)? (?:ال)?(?:ضغط|فراش)|تقرحات (?:ال)?فراش/,
    ),
    {
      line: {
        ar: 'قرحة الفراش محتاجة دكتور أو ممرضة. ما تحمّلش عليها خالص لحد ما تلم: بلاش تمرين وانت قاعد أو نايم عليها. لو عندك سخونية، أو القرحة فيها صديد أو ريحة أو بتكبر، روح لدكتور النهارده.',
        en: "A pressure sore needs a doctor or nurse, and nothing may press on it until it has healed: don't train sitting or lying on it. If you have a fever, or the sore smells, oozes or grows, see a doctor today.",
      },
      healsInWeeks: true,
    },
  ],
  [new RegExp(`${EATS}.*${OF_FOOD}|${OF_FOOD}.*${EATS}`, 'u'), { line: FOOD_WHEN_ILL }],
  [
    anyOf(
      /(?:heart|cardiac) (?:condition|disease|problem|surgery|failure|patient|attack)|stroke|stents?(?!\p{L})|angina|bypass/u,
      /(?:مريضه?|مشكله|مشاكل|مرض|عمليه|ضعف|تعبان) (?:\S+ )?(?:ب?ال|في ال)?قلب|قسطره|دعام|شبكه (?:في |ب)?(?:ال)?قلب|جلطه|ازمه قلبيه|ذبحه/u,
    ),
    {
      line: {
        ar: 'قبل أي تمرين، اسأل دكتور القلب أنهي مجهود يناسبك، وما تتمرنش لحد ما يرد. لو صدرك وجعك أو نفسك ضاق، كلّم الإسعاف.',
        en: "Ask your heart doctor first how hard you can train, and don't train until you have an answer. If your chest hurts or you can't get your breath, call an ambulance.",
      },
    },
  ],
  [
    anyOf(
      RAISED_READING,
      /my pressure|(?<!\p{L})(?:ال|لا ?)?[تط]ونسيون?(?!\p{L})|(?<!low )blood pressure(?! (?:is )?low)|hypertension|(?<!\p{L})bp(?!\p{L})/u,
      // Push-ups are called the same.
      /(?<!(?:تمرين|تمارين|[اهب]?لعب|عدات|مجموعات) )(?<!\p{L})[وف]?(?:ال|لل|ب|بال)?ضغط(?:ي)?(?!\p{L}| (?:واطي|منخفض|كتف|صدر|بنش|علي(?! *(?:[،,.؟?]|و|$))|فوق))/u,
    ),
    {
      line: {
        ar: 'لو ضغطك متظبط والدكتور موافق، المشي والأوزان الخفيفة بيفيدوك: وزن تقدر ترفعه من ١٠ لـ١٥ عدّة، ومن غير ما توصل لآخرك. لو عايز خطتك كده، اكتبلي «أوزان أخف». طلّع النفس وانت بترفع وما تكتمهوش، ووقّف لو دوخت أو صدرك وجعك.',
        en: 'Once your blood pressure is under control and your doctor agrees, walking and light weights are good for it: weights you can lift 10 to 15 times, and no set to your limit. For a plan like that, write “lighter weights”. Breathe out as you lift and never hold your breath; stop if you feel dizzy or your chest hurts.',
      },
      inCare: {
        ar: 'لو ضغطك متظبط والدكتور موافق، تمارين العناية والمشي الهادي ينفعوك. طلّع النفس مع المجهود وما تكتمهوش، ووقّف لو دوخت أو صدرك وجعك.',
        en: 'Once your blood pressure is under control and your doctor agrees, your care exercises and easy walks are fine. Breathe out on the hard part and never hold your breath; stop if you feel dizzy or your chest hurts.',
      },
      beside: { says: MEASURED_HIGH, line: TOO_HIGH_TO_TRAIN },
      isOneOfSeveral: true,
    },
  ],
  [
    FASTS_WITH_DIABETES,
    {
      line: {
        ar: 'اسأل دكتورك قبل ما تصوم: الصيام مع مرض السكر ممكن يبقى خطر، خصوصاً مع الأنسولين أو حبوب بتنزّل السكر. لو وافق، اتمرن بعد الفطار، وقيس السكر كذا مرة في اليوم. لو كان تحت ٧٠ مجم/ديسيلتر (٣٫٩ مللي مول/لتر) أو فوق ٣٠٠ (١٦٫٧ مللي مول/لتر)، أو حسيت برعشة أو تعب، افطر على طول.',
        en: "Ask your doctor before you fast: with diabetes it can be dangerous, especially with insulin or tablets that lower your blood sugar. If they agree, train after iftar, and measure your blood sugar several times a day. If it's under 70 mg/dL (3.9 mmol/L) or over 300 (16.7 mmol/L), or you feel shaky or unwell, break the fast at once.",
      },
    },
  ],
  [
    anyOf(
      /diabet|insulin|metformin|sugar type|type (?:1|2|one|two) sugar/,
      /(?<!\p{L})(?:(?<=ضغط )و)?(?:ال)?سكري?(?!\p{L})|انسولين/u,
    ),
    {
      line: {
        ar: 'بعد ما دكتورك يوافق، المشي وتمارين الحديد بيساعدوا في ظبط السكر. قيسه قبل التمرين: لو تحت ٩٠ مجم/ديسيلتر (٥ مللي مول/لتر)، لازم تاكل حاجة الأول، ولو فوق ٢٥٠ مجم/ديسيلتر (١٤ مللي مول/لتر)، أجّل التمرين. وخلّي معاك عصير.',
        en: 'Walking and weights help control your blood sugar, so start once your doctor agrees. Measure your blood sugar before you train: under 90 mg/dL (5 mmol/L), eat something first; over 250 mg/dL (14 mmol/L), train another time. Keep some juice with you.',
      },
      isOneOfSeveral: true,
    },
  ],
  [
    anyOf(
      /(?:slipped|herniated|bulging) dis[ck]|sciatica/,
      /انزلاق|غضروفي?(?!\p{L}| (?:ال)?ركب)|(?<!\p{L})(?:ال)?(?:ديسك|دسك)(?!\p{L})|عرق النسا/u,
    ),
    {
      line: {
        ar: 'الحركة الهادية والمشي أحسن من الرقدة في السرير. وما تشيلش حاجة تقيلة من الأرض. في وضع العناية تمارين هادية للضهر. لو رجلك ضعفت، أو ما بين رجليك نمّل، أو بقى صعب تنزّل البول أو تمسكه، على الطوارئ حالاً.',
        en: 'Walking and gentle movement help more than lying in bed. Lift nothing heavy from the floor. Care mode has gentle exercises for your back. Go to an emergency department now if a leg gets weak, you go numb between the legs, or you have trouble passing or holding urine.',
      },
      isWithoutDoctor: true,
      isOneOfSeveral: true,
      placeId: 'care',
    },
  ],
  [
    anyOf(/osteopor|osteopeni|brittle bones/, /هشاشه/),
    {
      line: {
        ar: 'تمارين القوة الهادية والتوازن بتفيد العضم. بلاش نط، وما تحنيش ضهرك وانت شايل وزن. وضع العناية فيه تمارين تناسبك.',
        en: "Gentle strength and balance exercises are good for bones. Don't jump, and don't bend your back while you hold a weight. Care mode has exercises that suit you.",
      },
      isWithoutDoctor: true,
      isOneOfSeveral: true,
      placeId: 'care',
    },
  ],
  // A new joint of years ago. Before that the surgeon decides, and whenever it is inflamed.
  [
    anyOf(
      new RegExp(
        `${NOT_INFLAMED}(?:مفصل (?:\\S+ )?صناعي|(?:عامل|مركب|مغير|غيرت|ركبت|عملت|تغيير)\\p{L}* (?:ال)?مفصل)[^\\n]*${LONG_AGO}`,
        'u',
      ),
      new RegExp(
        `${NOT_INFLAMED}(?:knee|hip|shoulder|joint) (?:(?:was|is|has been|got) )?replace(?:ment|d)[^\\n]*(?:${LONG_AGO}|from (?:19|20)\\d\\d)`,
      ),
    ),
    {
      line: {
        ar: 'تمارين القوة الهادية بتفيد المفصل الجديد. بلاش نط، وبلاش الحركات اللي جرّاحك منعها. وضع العناية فيه تمارين تناسبك.',
        en: "Gentle strength training is good for a new joint. Don't jump, and leave out what your surgeon told you not to do. Care mode has exercises that suit you.",
      },
      placeId: 'care',
    },
  ],
  [
    anyOf(
      /(?<!rheumatoid )arthritis|arthritic|menisc|ligament|(?<!\p{L})worn(?!\p{L})/u,
      /خشونه|غضروف (?:ال)?ركب|رباط|صليبي/,
    ),
    {
      line: {
        ar: 'الحركة الهادية من غير وجع بتقوّي العضل حوالين المفصل، وبتفيده أكتر من الراحة. وضع العناية فيه تمارين للمفصل بتصعب خطوة خطوة.',
        en: 'Strong muscles around a joint help it more than rest does: move gently, only as far as you can without pain. Care mode has exercises for it that get harder step by step.',
      },
      isWithoutDoctor: true,
      isOneOfSeveral: true,
      placeId: 'care',
    },
  ],
  [
    anyOf(/varicose/, /(?<!\p{L})(?:ال)?دوالي(?!\p{L})/u),
    {
      line: {
        ar: 'المشي ورفع الكعب بيفيدوا في الدوالي، والوقفة الطويلة بتتعبها. اسأل دكتورك عن الشرابات الضاغطة. لو رجل واحدة ورمت فجأة وبقت سخنة وبتوجع، روح الطوارئ النهارده.',
        en: "Walking and calf raises are good for varicose veins; standing for a long time isn't. Ask your doctor about compression socks. If one leg suddenly swells, feels warm and hurts, go to an emergency department today.",
      },
    },
  ],
  [
    anyOf(/hernia/, /(?<!\p{L})(?:ال)?فتق(?!\p{L})/u),
    {
      line: {
        ar: 'لحد ما دكتور يشوف الفتق، ما تشيلش حاجة تقيلة، وما تكتمش نفسك وانت بترفع أو بتزق أو بتشد. وضع العناية فيه تمارين هادية. لو الفتق نشف أو وجعك جامد أو جالك ترجيع، على الطوارئ حالاً.',
        en: 'Until a doctor has seen the hernia, lift nothing heavy, and never hold your breath when you lift, push or pull. Care mode has gentle exercises. If the hernia turns hard or hurts badly, or you vomit, go to an emergency department now.',
      },
      placeId: 'care',
    },
  ],
  [
    SLIMS_FOR_TWO,
    {
      line: {
        ar: 'في الحمل والرضاعة بلاش حبوب تخسيس، ولا صيام طويل، ولا نظام أكل قاسي: ممكن يضروا الأم والبيبي. المهم الأكل يكون كفاية، والدكتورة تتابع الوزن. لو فيه حبوب اتاخدت فعلاً، الدكتورة لازم تعرف النهارده.',
        en: 'While pregnant or breastfeeding: no slimming pills, no long fasts and no strict diets. They can harm mother and baby. Eating enough matters, and a doctor should keep an eye on the weight. If any pills have already been taken, tell a doctor today.',
      },
    },
  ],
  [{ test: isBellyAfterBirth }, { line: BELLY_AFTER_BIRTH, placeId: 'care' }],
  [HAD_A_BABY, { line: AFTER_BIRTH }],
  [
    anyOf(/asthma|inhaler/, /(?<!\p{L})(?:ال)?ربو(?!\p{L})|بخاخ|حساسيه (?:علي |في )?(?:ال)?صدر/u),
    {
      line: {
        ar: 'أغلب اللي عندهم ربو بيتمرنوا عادي لما يكون متظبط: سخّن بالراحة، وخلّي البخاخة معاك، ووقّف لو صدرك صفّر.',
        en: 'With asthma under control, most people train as usual: warm up slowly, keep your reliever inhaler with you, and stop if you wheeze.',
      },
      isWithoutDoctor: true,
      isOneOfSeveral: true,
    },
  ],
  [
    anyOf(
      /pregnan|(?<!\p{L})expecting(?!\p{L})|months along/u,
      /(?<!\p{L})(?:ال|لل)?(?:حامله?|حبلي)(?!\p{L})|(?:اثناء|وقت|فتره|شهور?|في|من) (?:ال)?حمل(?!\p{L})/u,
    ),
    { line: ON_PREGNANCY },
  ],
  [
    anyOf(
      /(?:late|miss\p{L}*|lost|no|stopp\p{L}*|irregular) (?:\p{L}+ )?periods?|periods? (?:\p{L}+ ){0,3}(?:late|stopp|miss|gone|disappear|irregular)/u,
      /(?:دوره|دورتي|بيريود|طمث|حيض).*(?:اخر|وقف|قطع|غاب|غايب|اختف|مجتش|ماجتش|منتظم|تاتني|تجيني|تيجي)|(?:اخر|وقف|قطع|غاب|اختف)\p{L}* (?:\p{L}+ )?(?:ال)?(?:دوره|دورتي|بيريود|طمث|حيض)/u,
    ),
    { line: ON_LATE_PERIOD },
  ],
  [
    anyOf(
      /(?:slimming|diet|weight[ -]?loss|skinny) (?:pills?|tablets?|injections?|shots?|jabs?)|ozempic|mounjaro|semaglutide|tirzepatide|gastric (?:sleeve|bypass|balloon)/,
      /(?:حبوب|برشام|ابر|ابره|حقن) (?:ال|لل)?(?:تخسيس|تنحيف|سد الشهيه)|اوزمبك|مونجارو|ساكسندا|تكميم|تحويل مسار/,
    ),
    { line: ON_SLIMMING_MEDICINE },
  ],
  [
    anyOf(
      /diz+(?:y|iness)|light.?headed|woozy|nause|queasy|throw(?:ing)? up|threw up|vomit/,
      /دوخ|(?<!\p{L})[وف]?دخت(?!\p{L})|دايخ|دوار|غثيان|ترجيع|برجع/u,
    ),
    { line: ON_DIZZINESS },
  ],
  [anyOf(/pcos|polycystic|thyroid/, /تكيس|(?<!\p{L})(?:ال)?غده(?!\p{L})/u), { line: ON_SLOW_HORMONES }],
  [
    anyOf(/fatty liver|cholesterol/, /كبد(?:ي)? دهني|دهون (?:علي|في) (?:ال)?كبد|كوليسترول|كولسترول/u),
    {
      line: {
        ar: 'التمرين والأكل المتوازن من أكتر الحاجات اللي بتساعد في الحالة دي، فكمّل على مهلك. والدوا والتحاليل يحددهم دكتورك.',
        en: 'Training and balanced food are some of the best things for this condition, so go on at your own pace. For medicine and tests, ask your doctor.',
      },
      isOneOfSeveral: true,
    },
  ],
  [
    anyOf(
      new RegExp(
        `${NOT_INFLAMED}(?:(?<!(?:without|avoid|no|not need|instead of)(?: an?| the| any| having)? )(?:surger|operation)|(?:had|got) (?:my |the )?\\p{L}+ (?:out|removed)(?!\\p{L}))`,
        'u',
      ),
      new RegExp(
        `${NOT_INFLAMED}(?:(?<!(?:من غير|بدون|بلا|دون|بدل|محتاجه?) (?:اي )?(?:ال)?)عمليه|عملت (?:ال)?(?:مراره|زايده|لوز|رباط|ركبه|فتق))`,
        'u',
      ),
    ),
    {
      line: {
        ar: 'الجرّاح هو اللي يقولك إمتى ترجع: المشي غالباً من الأيام الأولى، وتمارين الحديد بعد ٦ أسابيع أو أكتر. ولما ترجع، ابدأ بنص أوزانك، ووقّف لو مكان العملية وجعك.',
        en: 'Your surgeon decides when you can train again: usually walking early on, lifting after 6 weeks or more. Then start with half your usual weights, and stop if it hurts where you had the operation.',
      },
    },
  ],
  [
    anyOf(
      /(?:gave|giv(?:e|ing)|donat\p{L}*) (?:blood|plasma)|vaccin|flu (?:shot|jab)|(?:tooth|teeth) (?:out|pulled|removed)|tattoo|botox|fillers?/u,
      /تبرع\p{L}* بالدم|تطعيم|لقاح|خلع\p{L}* (?:ال)?(?:ضرس|سن)|حجامه|وشم|تاتو|بوتوكس|فيلر/u,
    ),
    { line: AFTER_TREATMENT },
  ],
];
