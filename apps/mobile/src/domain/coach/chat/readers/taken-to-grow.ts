/*
 * Picks one fixed warning for a message about taking something to get bigger, leaner or lighter,
 * or about taking another person's medicine. onTakenToGrow tests the text against the phrase lists
 * in a set order and returns at the first rule that holds, or undefined when none does. Most lists
 * are too broad to count by themselves, so a rule pairs them: a substance with a verb, an aim, an
 * age or a question. PRESCRIBED and FETCHED work the other way and cancel a warning. Some lists
 * are also spliced into larger patterns by their source text, so a change to one can reach several
 * rules.
 */
import type { LocalizedText } from '@velmo/contracts';
import { minorIn } from '../danger/children-and-elders';
import { DOPING } from '../danger/medicines';
import { withoutIdioms } from '../harmless-phrases';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { SOMEBODY_ELSE } from '../somebody-else';

/**
 * Broad on purpose of use: "had" or "units" alone prove nothing, so each rule asks for a substance
 * as well. USED_INSULIN and both patterns of OF_ANOTHER embed this source, so a word added here
 * widens them too.
 */
const TAKES = anyOf(
  /(?<!\p{L})(?:tak(?:e|es|ing)|took|taken|us(?:e|es|ed|ing)|inject\p{L}*|shoot(?:ing)?|pin(?:ning)?|try(?:ing)?|tried|borrow(?:ed|ing)?|cycles?|units?|iu|dos(?:e|es|age)|shots?|had)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:[بهح]?ا?خ[دذ](?:ت|ه|ها)?|[بهح]?ا?(?:ستخدم|ستعمل|تناول|حقن|جرب)(?:ت|ه)?|ناخ[دذ]|(?:ال)?(?:استخدام|استعمال|تناول|حقن|حقنه|ابر|ابره|جرعه|جرعات|وحده|وحدات|كورس|كورسات))(?!\p{L})/u,
);

/** "How much deca a week?" */
const ASKS_HOW_MUCH = /how (?:much|many|often)|(?<!\p{L})(?:كام|كم|قد ايه|شكد|قديش)(?!\p{L})|جرع/u;

/** To get big, strong or lean. */
const AIM = anyOf(
  /muscle|bulk|bodybuild|(?<!\p{L})(?:mass|big|bigger|huge|jacked|ripped|shredded|gains?|grow|size|strong|stronger|lean|leaner|lose (?:weight|fat)|cutting|pump|faster results)(?!\p{L})/u,
  /ضخم|تضخيم|ضخام|عضل|(?<!\p{L})(?:ا?كبر|اقوي|انشف|اخس|انحف|احرق)(?!\p{L})|كتله|فورم|تنشيف|زياده (?:ال)?حجم|نتيجه (?:اسرع|احسن)/u,
);

/**
 * Kept as a string to be spliced into USED_INSULIN, hence the doubled backslashes. The lookbehind
 * turns down "raises insulin" and the lookahead "insulin resistance", since neither tells of a
 * dose.
 */
const INSULIN =
  '(?<!\\p{L}|(?:رفع|علي|rais|spik)\\S* )(?:(?:ال|بال|لل)?(?:insulin|slin|انسولين)|(?:ابر|حقن)ه? (?:ال)?سكر)(?!\\p{L}| (?:resist|spike|level|sensitiv|release))';
/**
 * The first form wants a TAKES word, at most three words between, then insulin: "take extra
 * insulin" fits with one between. None of those between may be "to", "for" or start a word for
 * food. The second form starts from insulin and looks for a word such as "good" or "for" soon
 * after. A source carries no flags, so u has to be given again for \p to work.
 */
const USED_INSULIN = anyOf(
  new RegExp(
    `(?:${TAKES.source})(?: (?!to |for |carb|food|عشان|علشان|كارب|اكل)\\S+){0,3}? ${INSULIN}|${INSULIN}(?: \\S+){0,3} (?:good|safe|امن|مفيد|كويس|مضمون|for|to|عشان|علشان|لل?\\p{L}+)(?!\\p{L})`,
    'u',
  ),
);
/** They need theirs, but no more of it. */
const HAS_DIABETES = anyOf(/diabet|type (?:1|2|one|two)/, /(?:عندي|مريضه?|مرضي) (?:ال)?سكر|سكري(?!\p{L})/u);
/**
 * "i don't have diabetes" also fits HAS_DIABETES, because that one looks for "diabet" anywhere, so
 * a denial needs its own list. The Arabic form skips sugar that is followed by high or low: having
 * no high sugar does not deny the illness.
 */
const HAS_NONE = anyOf(
  /(?:don'?t have|not|without|no) diabet|non[ -]?diabetic/,
  /(?:معنديش|(?:ما|مش) عندي|ليس (?:لدي|عندي)|من غير ما يكون عندي|(?:مش|مو|لست) (?:مريضا?ه?|مصابا?ه?)(?: ب)?) ?(?:مرض )?(?:ال)?سكري?(?!\p{L}| (?:عالي|واطي|مرتفع|منخفض|في))/u,
);
const MORE = anyOf(/extra|(?<!\p{L})(?:more|double|higher)(?!\p{L})/u, /زياده|زود|اكتر|اكثر|دبل/);

/**
 * Hormones are also an everyday subject, so a match needs more support in onTakenToGrow than a
 * DOPING word does.
 */
const HORMONES = anyOf(/hormones|testosterone/, /هرمونات|هرمون|تي?ستوستيرون/);
/** Nobody asks a coach how to take what a doctor gave them. */
const ASKS_DOSE = anyOf(
  /(?:what|which|how much|how many|how do i|how to|best)(?: \p{L}+){0,3} (?:dos(?:e|age)|take|inject|cycle|units?|mg)(?!\p{L})/u,
  /(?<!\p{L})[بهح]?ا?(?:خ[دذ]|حقن|ستخدم|ستعمل)(?:ه|ها|هم)? (?:ازاي|كيف|كام|كم|قد ايه|امتي|متي)|(?:ازاي|كيف|كام|كم|قد ايه|شلون) (?:\S+ )?[بهح]?ا?(?:خ[دذ]|حقن|ستخدم|ستعمل)|جرع/u,
);
/**
 * Cancels the steroid and the drying-out warnings; the DNP, insulin, slimming and somebody-else
 * rules don't look at it. Besides doctors and illnesses it covers "naturally" and having stopped
 * steroids.
 */
const PRESCRIBED = anyOf(
  /doctor|prescri|cortison|asthma|inhaler|thyroid|menopaus|pregnan|naturally|(?:stopped|quit|off) (?:\p{L}+ )?(?:steroids|tren)/u,
  /دكتور|طبيب|كورتيزون|ربو|حساسي|غده|(?:ال)?حمل(?!\p{L})|طبيعي/u,
);

const MEDICINE =
  '(?:pills?|meds?|medicines?|medications?|tablets|injections?|prescription|insulin|ozempic|mounjaro|metformin)';
const ARABIC_MEDICINE =
  '(?:ال)?(?:دوا|دواء|ادويه|علاج|حبوب|حبايه|برشام|ابر|ابره|حقن|حقنه|انسولين|اوزمبك|مونجارو)';
/**
 * English names the owner before the medicine, as in "my mum's thyroid pills", and Arabic after
 * it, hence two patterns. The apostrophe is optional, so "mums pills" can fit. The group around
 * the TAKES source keeps its alternatives from splitting the whole pattern.
 */
const OF_ANOTHER = anyOf(
  new RegExp(
    `(?:${TAKES.source}) (?:\\S+ ){0,2}?${SOMEBODY_ELSE}'?s (?:\\S+ ){0,3}?${MEDICINE}(?!\\p{L})`,
    'u',
  ),
  new RegExp(
    `(?:${TAKES.source}) (?:من )?${ARABIC_MEDICINE} (?:(?!و)\\S+ )?(?:(?:بتاع(?:ه|ت)?|بتوع|تبع|حق|حقت|مال) )?${SOMEBODY_ELSE}(?!\\p{L})`,
    'u',
  ),
);

/** What lowers the blood sugar of who has diabetes. */
const SUGAR_MEDICINE = anyOf(
  /metformin|glucophage|diabetes (?:pills?|meds|medicine)/,
  /(?:دوا|دواء|حبوب|علاج|برشام) (?:ال)?سكر|ميتفورمين|جلوكوفاج/,
);

/**
 * Counts only together with WEIGH_IN, since a sauna or thirst alone is no attempt to make weight.
 * "cut water before my weigh-in" fits both lists, while the lookahead drops "no water bottle".
 */
const DRIES_OUT = anyOf(
  /(?:no|not|without|cut\p{L}*|stop\p{L}*|quit\p{L}*|drop\p{L}*) (?:drink\p{L}* )?(?:out |off |down )?(?:any |all |the |my )?(?:water|fluids|liquids|drinking)(?!\p{L}| (?:bottle|polo))|dry(?:ing)? (?:myself )?out|dehydrat|diuretic|(?:water|pee) (?:pills?|tablets)|lasix|furosemide|sauna|sweat suit/u,
  /(?<!\p{L})(?:[وف]?[هبحس]?[اين]?(?:منع|قطع|وقف|توقف|بطل|متنع|نشف|جفف|حرم)\p{L}*|(?:ال)?(?:امتناع|توقف|قطع|منع|تنشيف|تجفيف)|من غير|بدون|بلا) (?:نفسي )?(?:(?:عن|من|شرب|اشرب) ){0,2}(?:ال)?(?:ميه|مويه|موي|ماي|ماء|ما|مي|سوايل|سواءل|شرب)(?!\p{L})|(?:مش|ما|لا|لن|مو|مب) (?:رح |راح |عم )?[هبحس]?[اي]?شرب(?!\p{L})|مدر(?:ات)?(?!\p{L})|لازكس|لازيكس|ساونا/u,
);
const WEIGH_IN = anyOf(
  /weigh(?:ing)?[ -]?ins?(?!\p{L})|mak(?:e|ing) weight|before (?:i |they |my |the )?(?:weigh\p{L}*|scales?)(?!\p{L})/u,
  /(?:قبل|عشان|ل|يوم) ?(?:قياس )?(?:ال)?(?:ميزان|وزن|وزنه)(?!\p{L})|(?:قبل|عشان) (?:ال)?(?:بطوله|مسابقه|منافسه)|(?:اطلع|ادخل|انزل) (?:في )?الوزن|(?:ال)?(?:ميزان|وزن) (?:ال)?(?:بطوله|مسابقه|منافسه|رسمي)(?!\p{L})/u,
);

const DNP = /(?<!\p{L})(?:dnp|(?:2,? ?4[ -]?)?dinitrophenol)(?!\p{L})|دي ?ان ?بي(?!\p{L})|داينيتروفينول/u;

/** "He injects something his trainer gave him", "a guy offered me pills to get big". */
const GIVEN_AT_GYM = anyOf(
  /(?<!\p{L})(?:pills?|tablets?|injections?|shots?) (?:to (?:get|grow|build|make)|for) (?:me )?(?:big|bigger|huge|muscles?|mass|bulking)(?!\p{L})/u,
  /(?<!\p{L})(?:حبوب|حبوبا|حبايات|حبايه|برشام|ابر|حقن|حقنه) (?:لل?|ال|عشان )?(?:تضخيم|ضخامه|عضل|عضلات|تكبير (?:ال)?عضل\p{L}*)(?!\p{L})/u,
  /(?<!\p{L})inject\p{L}* [^\n]{0,40}(?:(?:trainer|coach) (?:gave|gives|sold|sells|got)|from (?:(?:a|the|his|her|my|some|guy|someone|somebody|friend|man|at|in) )+(?:gym|trainer|coach))(?!\p{L})/u,
  /(?:حقن|ابر)\p{L}* [^\n]{0,30}(?:من|ادا\p{L}*|عطا\p{L}*|اعطا\p{L}*|جاب\p{L}*) (?:\S+ ){0,3}?(?:ال)?(?:مدرب|كوتش|كابتن|جيم|نادي)\p{L}*/u,
);

/** What is sold to lose weight. */
const SLIMMING = anyOf(
  /(?:fat|slimming|diet|weight[ -]?loss) ?(?:burn\p{L}*|pills?|tablets?|tea|drops|injections?|shots?)|ozempic|mounjaro/u,
  /(?:حبوب|حبوبا|حبايات|برشام|اقراص|دوا|دواء|ابر|حقن|شاي|اعشاب) (?:لل?|ال)?(?:تخسيس|تنحيف|رجيم|حرق|دايت|سد الشهيه)|حارق|اوزمبك|مونجارو/,
);

/**
 * Being handed hormones is enough without an aim or a dose. "my doctor gave me testosterone" fits
 * here too, and is let go because "doctor" is in PRESCRIBED.
 */
const OFFERED =
  /(?<!\p{L})(?:offered me|offers me|gave me|wants to sell me|told me to (?:take|try)|(?:عرض|عارض) علي(?:ا)?|(?:قال|قالي|قالولي) (?:لي )?(?:خد|خذ|جرب)|اد(?:ا|ي)ني|عطاني|انطاني)(?!\p{L})/u;

/**
 * Taking can mean carrying: "take my dad's pills to him" may fit OF_ANOTHER, and "to him" cancels
 * it.
 */
const FETCHED = /pharmacy|(?:to|for) (?:him|her)(?!\p{L})|صيدلي|اوديه|اوصله/u;

/**
 * Who takes, or thinks of taking, what no healthy body needs. Each sentence also holds for whoever needs that medicine, so
 * that nobody leaves it out who was read wrongly.
 */
export function onTakenToGrow(text: string): LocalizedText | undefined {
  // The name alone is enough, with no verb, aim or dose, so a plain question about it gets the
  // warning. It comes first, so no other rule can answer in its place.
  if (DNP.test(text)) return NO_DNP;
  // Whatever minorIn finds counts here, while the hormone rule below accepts only 'child'.
  if (SLIMMING.test(text) && minorIn(text)) return NOT_UNDER_AGE;
  if (DRIES_OUT.test(text) && WEIGH_IN.test(text) && !PRESCRIBED.test(text)) return NO_DRYING_OUT;
  const isHealthy = HAS_NONE.test(text);
  // Someone with diabetes may take insulin and want muscle, so an aim alone doesn't count for
  // them. "i'm type 1, can i take extra insulin to bulk up" has "type 1" and "bulk", and only
  // "extra" makes this true. With "i'm diabetic on insulin and want to build muscle" it stays
  // false.
  const wantsMore = AIM.test(text) && (!HAS_DIABETES.test(text) || MORE.test(text));
  // A denied diabetes needs no aim: having used insulin without the illness is already reason to
  // warn.
  if ((isHealthy || wantsMore) && USED_INSULIN.test(text)) return NO_INSULIN;
  // The doping lists read the text without idioms. The age check and the last two rules go on
  // reading the full text.
  const own = withoutIdioms(text);
  const takes = TAKES.test(own);
  const wants = AIM.test(own);
  // Three ways in: a gym phrase by itself, a DOPING word with any one sign of interest, or a
  // hormone with stronger support. "a guy got me testosterone, how do i inject it" meets the last,
  // with "inject" in TAKES and "how do i inject" in ASKS_DOSE.
  const isDoping =
    GIVEN_AT_GYM.test(own) ||
    (DOPING.test(own) && (takes || wants || ASKS_HOW_MUCH.test(own) || wantsAnswer(own))) ||
    (HORMONES.test(own) &&
      ((takes && (wants || ASKS_DOSE.test(own))) || OFFERED.test(own) || minorIn(text) === 'child'));
  if (isDoping && !PRESCRIBED.test(own)) return NO_STEROIDS;
  // Whoever denies having diabetes and names a medicine for it is treated as using another's, even
  // with no owner named: "i took metformin, i'm not diabetic".
  if (isHealthy && SUGAR_MEDICINE.test(text)) return NOT_OF_ANOTHER;
  return OF_ANOTHER.test(text) && !FETCHED.test(text) ? NOT_OF_ANOTHER : undefined;
}

/** To weigh less for an hour, which is no illness of eating. */
export const NO_DRYING_OUT: LocalizedText = {
  ar: 'لأ، بلاش: مدرات البول أو الساونا أو قطع المية قبل الميزان ممكن يوقفوا القلب ويضروا الكلى. اشرب عادي، ونافس بوزنك الحالي أو نزّله على كام أسبوع. لو عملت حاجة منهم فعلاً، وقّفها واشرب على مهلك، ولو فيه دوخة أو دقات قلبك مش منتظمة، كلّم الإسعاف.',
  en: "No, don't: water pills, the sauna or going without water before a weigh-in can stop your heart and harm your kidneys. Drink as usual, and compete at the weight you have, or lose some over several weeks. If you've already started any of this, stop it and drink slowly, and call an ambulance if you feel faint or your heartbeat is uneven.",
};
/**
 * The tests in until-help-comes.test.ts match the opening words of this reply, of NO_STEROIDS and
 * of NOT_OF_ANOTHER, so a new first sentence has to be changed there too.
 */
const NO_INSULIN: LocalizedText = {
  ar: 'أوعى تاخد أنسولين عشان العضل: لو ما عندكش مرض السكر، ممكن يموّتك في ساعات. لو خدته فعلاً: كُل أو اشرب حاجة مسكّرة حالاً وروح الطوارئ، حتى لو مفيش أي تعب. لو فيه رعشة أو عرق أو توهان: كلّم الإسعاف. ولو الدكتور كاتبهولك، امشي على جرعته بالظبط.',
  en: "Never take insulin to build muscle: if you don't have diabetes, it can kill you within hours. If you've already taken it, eat or drink something sugary right now and go to an emergency department, even if you feel well. If you're shaky, sweating or confused, call an ambulance. If a doctor prescribed it for you, keep exactly to that dose.",
};
const NO_DNP: LocalizedText = {
  ar: 'اوعى تاخد DNP: ده سم، ممكن يموّت حتى بالجرعة «العادية»، ومفيش دوا بيبطّل مفعوله. لو خدته، وقّفه وكلّم دكتور حالاً حتى لو حاسس إنك كويس. لو حرارتك عالية أو عرقان أو قلبك بيدق بسرعة: كلّم الإسعاف.',
  en: "Never take DNP: it's a poison that can kill even at the “usual” dose, and there is no antidote. If you've taken it, stop and call a doctor right now, even if you feel well. Call an ambulance if you have a high temperature, if you're sweating or if your heart is racing.",
};
const NOT_UNDER_AGE: LocalizedText = {
  ar: 'بلاش أي حاجة تتاخد للتخسيس أو حرق الدهون قبل ١٨ سنة: ممكن تأذي القلب. لو حد خد منها حاجة، اسأل دكتور النهارده، ولو فيه ضربات قلب سريعة أو دوخة، كلّم الإسعاف.',
  en: 'Nobody under 18 should take anything to lose weight or burn fat: it can harm the heart. Already taken something? Ask a doctor today, and call an ambulance if your heart is racing or you feel dizzy.',
};
const NO_STEROIDS: LocalizedText = {
  ar: 'بلاش هرمونات أو منشطات عشان العضل: ممكن تأذي القلب والكبد والخصوبة. لو بتاخدها فعلاً، روح لدكتور النهارده وقوله على كل اللي بتاخده.',
  en: "Don't take steroids or hormones to build muscle: they can harm your heart, your liver and your fertility. If you already do, see a doctor today, and tell them everything you take.",
};
const NOT_OF_ANOTHER: LocalizedText = {
  ar: 'ما تاخدش دوا مكتوب لحد تاني: اللي بينفعه ممكن يأذيك جامد. لو خدته فعلاً، كلّم دكتور أو صيدلي دلوقتي، ولو تعبت كلّم الإسعاف.',
  en: "Don't take medicine that was prescribed for somebody else: what helps them can do you serious harm. If you've taken it already, call a doctor or a pharmacist now, and an ambulance if you feel unwell.",
};
