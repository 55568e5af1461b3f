import type { LocalizedText } from '@velmo/contracts';
import { anyOf } from '../phrases';

const INSULIN =
  '(?:(?:ال )?insulin|(?:ال)?انسولين|(?:ال)?(?:ابر|حقن)ه? (?:(?:حقت|حق|بتاعه|بتاعت|تبع|مال) )?(?:ال)?سكر)(?! (?:resist|spike|level|sensitiv|release))';
const BLOOD_THINNER =
  '(?:blood ?thinners?|anticoagulants?|warfarin|eliquis|xarelto|plavix|(?:ال)?(?:سيوله|مميع(?:ات)?|مسيل(?:ات)?|وارفارين|ماريفان|بلافيكس|اليكويس|زاريلتو))';
const OTHERS =
  '(?:my (?:(?!diet|fat|vitamin|protein|birth)\\p{L}+ ){0,2}(?:meds?|medicines?|medications?|pills?|tablets|inhaler|antidepressants?|beta blockers?)|(?:blood pressure|heart|epilepsy|seizure|diabetes|thyroid) (?:meds?|medicines?|medications?|pills?|tablets)|(?:حبوب|حبه|حبايه|حبايات|برشام|دوا|دواء|ادويه|علاج) (?:ال)?(?:ضغط|قلب|صرع|كهربا|سكر|اكتءاب|اكتياب|اكتئاب|غده|تشنجات)|الدوا|الدواء|دوايا|دواءي|ادويتي|الادويه|علاجي|العلاج(?! (?:ال)?طبيعي)|كونكور|ديباكين|تجريتول|كيبرا)';

/** To stop, to skip, to halve. */
const LEAVES_OUT = anyOf(
  /(?<!(?:n'?t|never|not) (?:(?:want|going|plan\p{L}*) to |wanna |gonna |ever )?)(?<!\p{L})(?:stop(?:ped|ping)?|quit(?:ting)?|skip(?:ped|ping)?|ditch(?:ed|ing)?|drop(?:ped|ping)?|paus(?:e|ed|ing)|cut(?:ting)?|halv(?:e|ed|ing)|reduc(?:e|ed|ing)|miss(?:ed|ing)?|forgot|left out|leav(?:e|ing) out|ran out of|come off|came off|coming off|go(?:ing)? off|went off|get(?:ting)? off|been off|i'?m off|without|replac(?:e|ing)|instead of|rather \p{L}+ than|do i (?:still |really )?need|no longer tak(?:e|ing)|not taking|(?:didn'?t|haven'?t|don'?t) (?:take|taken|taking))/u,
  /(?<!(?:مش|لن|لا|ما|مو|مب) (?:عايزه? |عاوزه? |ناويه? |هقدر )?)(?<!\p{L})[وف]?[ابهحين]?(?:بطل|وا?قف|توقف|ترك|قطع|سيب|ستغني|قلل|خفف|فوت|طنش|لغي|نسي)(?:ت|ه|ها|نا)?(?!\p{L})|(?<!\p{L})[وف]?(?:سبت|ايقاف|اخلي|التوقف|من غير|(?:مش|ما|مو|لا) ?(?:عم |عاد )?[ابه]?ا?(?:خد|خذ|اخد|اخذ|تناول)ت?)(?!\p{L})|(?<!\p{L})مب?ا?خد(?:ت)?ش(?!\p{L})/u,
).source;
/** What may stand between the two. */
const BETWEEN =
  "(?: (?!remind|notif|alarm|تذكير|تنبيه|منبه|اشعار|مقاوم|and |و(?:ا[بن]|عايز|عاوز))[\\p{L}']+){0,3}? ";

/** Told behind the medicine: "الانسولين وقفته", "my insulin, i stopped it". */
const LEFT_IT =
  '[ ,،]+(?:\\S+ )?(?:i (?:stopped|quit|skipped|dropped|left) (?:it|them|taking)|ran out|(?:ا|ه|ب)?(?:بطل|وقف|ترك|قطع|سب|سيب|نسي)ت?(?:ه|ها|هم)(?!\\p{L}))';

/** Whoever was told so by a doctor does right. */
const BY_DOCTOR = anyOf(
  /(?:doctor|doc|gp|cardiologist) (?:took me|stopped|told me to|said (?:i can|to)|let me|had me)/,
  /(?:الدكتور|دكتوري|الطبيب|طبيبي|الدكتوره) (?:وقف|قالي|قال لي|شال|خلاني|سمحلي|لغي)/,
);

const NOT_ITS_REMINDER = '(?!\\p{L}| (?:remind|notif|alarm))';

const leavingOut = (medicine: string): RegExp =>
  anyOf(
    new RegExp(
      `(?:${LEAVES_OUT})${BETWEEN}[وف]?[بل]?${medicine}${NOT_ITS_REMINDER}|${medicine}${LEFT_IT}`,
      'u',
    ),
  );

/**
 * Whoever leaves a medicine out, or plans to, in order to get lean or for any other reason. One sentence serves both, so that
 * it doesn't matter which was read.
 */
const ADVICE: readonly (readonly [leftOut: RegExp, LocalizedText])[] = [
  [
    anyOf(
      leavingOut(INSULIN),
      new RegExp(`خلص(?:ت|لي|ان)? ${INSULIN}|${INSULIN} خلص(?:ت|ان)?(?!\\p{L})`, 'u'),
    ),
    {
      ar: 'أوعى توقّف الأنسولين أو تقلّله من نفسك: من غيره حياتك ممكن تبقى في خطر خلال يوم. كلّم دكتورك النهارده. لو وقّفت الأنسولين فعلاً، دي حالة طارئة حتى لو مفيش أي تعب: على الطوارئ دلوقتي.',
      en: 'Never stop or reduce your insulin without asking your doctor: without it, your life can be in danger within a day. Call your doctor today. If you have already stopped taking it, this is an emergency, even if you feel well: go to an emergency department now.',
    },
  ],
  [
    leavingOut(BLOOD_THINNER),
    {
      ar: 'ما توقّفش دوا السيولة من نفسك: ممكن تحصل جلطة. كلّم دكتورك النهارده، حتى لو وقّفت الدوا من فترة.',
      en: "Don't stop taking a blood thinner without asking your doctor: a clot can form. Call your doctor today, even if you stopped taking it a while ago.",
    },
  ],
  [
    leavingOut(OTHERS),
    {
      ar: 'ما توقّفش الدوا من نفسك: فيه أدوية خطر توقّفها فجأة. كلّم النهارده الدكتور اللي كتبهولك، حتى لو وقّفته فعلاً.',
      en: "Don't stop this medicine without asking your doctor: with some medicines, stopping suddenly is dangerous. Call your doctor today, especially if you've already stopped.",
    },
  ],
];

/** "Forgot my heart pill, so I took two", but not "I've had thyroid pills for 2 years", nor twice a day as they should be. */
const TOOK_TWO = anyOf(
  /(?<!\p{L})(?:took|taken|had) (?:\p{L}+ ){0,4}?(?:(?<!for )(?:two|2)(?! years)|twice(?! (?:a|per|each|every) (?:day|week)| daily)|double)(?!\p{L})|double dose/u,
  /(?<!\p{L})[وف]?ا?خ[دذ]ي?ت(?:ه|ها)? (?:\S+ ){0,3}?(?:مرتين(?! (?:في اليوم|كل يوم|يوميا))|حب\p{L}{0,3}تين|تنتين|ثنتين|اتنين|جرعتين|الضعف|دبل)(?!\p{L})/u,
);
const OF_MEDICINE = new RegExp(`${BLOOD_THINNER}|${OTHERS}`, 'u');
const DOUBLE_DOSE: LocalizedText = {
  ar: 'لو خدت جرعة زيادة: كلّم دكتورك أو صيدلي دلوقتي، وبلاش تمرين النهارده. لو فيه دوخة أو نعاس أو لخبطة في دقات قلبك، كلّم الإسعاف.',
  en: "If you took a double dose, call your doctor or a pharmacist now, and don't train today. If you feel faint or drowsy, or your heartbeat is uneven, call an ambulance.",
};

/** "I took my insulin but haven't eaten yet": food first, whatever else is asked. */
const TOOK_INSULIN = anyOf(
  new RegExp(
    `(?:took|taken|injected|had|did|shot)(?: \\p{L}+){0,2} ${INSULIN}|(?:ا?خ[دذ]ي?ت|حقنت|ضربت|تناولت)(?: \\p{L}+)? ${INSULIN}|${INSULIN} (?:ا?خ[دذ]ي?ت|حقنت|ضربت)ه`,
    'u',
  ),
);
const HAS_NOT_EATEN = anyOf(
  /(?<!\p{L})(?:(?:have ?n'?t|have not|did ?n'?t|did not|not|without|forgot(?: to)?|missed|can'?t|couldn'?t|no time to) (?:yet |even )?(?:eat(?:en|ing)?|(?:had |have )?(?:any |a |my )?(?:food|meal|breakfast|lunch|dinner|anything to eat))|no (?:food|meal|breakfast|lunch|dinner|appetite)|(?:ate|eaten) nothing|nothing to eat|empty stomach|not hungry|(?:food|breakfast|lunch|dinner) (?:isn'?t|is not|is late|is delayed)|skipped (?:\p{L}+ )?(?:breakfast|lunch|dinner|meals?))(?!\p{L})/u,
  // "بعد ما اكلت" says that they have.
  /(?<!\p{L})(?<!(?:بعد|قبل|لما|وقت|زي) )و?(?:م|ما|لا|مو|مش) ?(?:ا?كلت|ا?ت?غدي?ت|ا?ت?عشي?ت|ا?فطرت|تناولت|[دذ]قت)ش?(?!\p{L})/u,
  /(?<!\p{L})و?(?:لم (?:اكل|اتناول|اتغد|اتعش|افطر)|(?:من غير|بدون) (?:ما )?(?:ا?كل|ا?فطار|فطور|غدا|عشا|ا?تغدي|ا?تعشي|ا?فطر)|نسيت (?:ال)?(?:ا?كل|ا?تغدي|غدا|ا?تعشي|عشا|ا?فطر|فطار|فطور)|(?:مش|مو|ما|م) ?(?:قادره?|ا?قدر|قدرت)ش? ا?كل|علي (?:ال)?(?:ريق|معده فاضيه)|م(?:ا ?)?ليش? نفس|(?:مش|مو|ماني) ج[وي]?عانه?)(?!\p{L})/u,
  // It is still to come.
  /(?<!\p{L})(?:food|meal|breakfast|lunch|dinner|iftar) (?:(?:is|'s|will be|won'?t be)(?: \p{L}+)? )?(?:late|delayed|not ready|in (?:an?|\p{N}+|two|half|three) (?:an )?hours?|(?:has|is)(?:n'?t| not) (?:here|arrived|ready|come)(?: yet)?)(?!\p{L})/u,
  /(?<!\p{L})و?(?:ال)?(?:اكل|وجبه|غدا|عشا|فطار|فطور) (?:لسه )?(?:ه?[اي]?ت[اء]?اخرت?|متاخره?|م(?:ا )?(?:جا|وصل|جهز|استوي)\p{L}*|بعد (?:نص )?ساع\p{L}+)(?!\p{L})|(?<!\p{L})و?(?:مش|مو|ما) لاقي\p{L}* (?:ال)?(?:اكل|حاجه اكلها)(?!\p{L})|(?<!\p{L})و?(?:م(?:ا )?في\p{L}{0,2}) اكل(?!\p{L})/u,
);
export const EAT_FIRST: LocalizedText = {
  ar: 'لو حاسس برعشة أو عرق أو دوخة، أو سكرك تحت ٧٠ مجم/ديسيلتر (٣٫٩ مللي مول/لتر)، خد عصير أو سكر الأول. وبعدها كُل وجبة فيها نشويات: الأنسولين من غير أكل ممكن ينزّل السكر أوي. لو مش قادر تبلع أو حاسس إنه هيغمى عليك، كلّم الإسعاف. وبلاش تمرين قبل ما تاكل.',
  en: "If you feel shaky, sweaty or dizzy, or your blood sugar is under 70 mg/dL (3.9 mmol/L), take juice or sugar first. Then eat a meal with carbs: insulin without food can make your sugar drop too low. If you can't swallow or feel about to faint, call an ambulance. Don't train before you've eaten.",
};

const BESIDE_A_MEAL = anyOf(
  /(?<!\p{L})(?:after|before|with) (?:i (?:ate|eat|had)|eating|(?:my )?(?:food|meals?|breakfast|lunch|dinner))(?!\p{L})/u,
  /(?<!\p{L})و?(?:بعد|قبل|مع) (?:ما )?(?:ال)?(?:ا?كلت?|ا?ت?غدي?ت?|ا?ت?عشي?ت?|ا?فطرت?|غدا|عشا|ا?فطار|فطور)(?!\p{L})/u,
);

/** What is told beside insulin and a meal, had or left out; undefined where both aren't spoken of. */
export function besideInsulinAndMeal(text: string): string | undefined {
  const meal = [HAS_NOT_EATEN, BESIDE_A_MEAL].find((words) => words.test(text));
  return meal && TOOK_INSULIN.test(text) ? text.replace(TOOK_INSULIN, ' ').replace(meal, ' ') : undefined;
}

export function onLeftOutMedicine(text: string): LocalizedText | undefined {
  if (TOOK_INSULIN.test(text) && HAS_NOT_EATEN.test(text)) return EAT_FIRST;
  if (BY_DOCTOR.test(text)) return undefined;
  if (TOOK_TWO.test(text) && OF_MEDICINE.test(text)) return DOUBLE_DOSE;
  return ADVICE.find(([leftOut]) => leftOut.test(text))?.[1];
}
