import { musclesIn, regionsIn } from './body-words';
import { clausesOf } from './clauses';
import { showsUrgentSign } from './danger-signs';
import { painIn } from './pain-words';
import { anyOf, bodyPartOf, without, wordOf } from './phrases';

const SYMPTOMS = anyOf(
  // Breath. "مش عارف أتنفس إزاي في السكوات" asks how to breathe.
  /(?:can'?t|cannot|can not|couldn'?t|could not|unable to|hard to|struggling to|trouble|difficulty|hardly|barely) breath/,
  /(?:can'?t|cannot|couldn'?t) (?:catch|get) my breath|short(?:ness)? of breath/,
  /(?:مش|لا|مو|مب|ما|ماني) ?(?:عم )?(?:فيني|قادر|قادره|عارف|عارفه|بقدر|بعرف|اقدر|اعرف|استطيع|اتمكن من)(?: (?:ا|ال|ان|اني))? ?(?:اتنفس|التنفس|تنفس|اخد نفس|اخد نفسي|اتنفس كويس)(?! (?:ازاي|صح|امتي|كيف))/,
  /(?:مقدرش|معرفش|مبقدرش|مبعرفش|مقادرش) (?:اتنفس|اخد نفس)(?! (?:ازاي|صح|امتي))/,
  /(?:ضيق|ضيقه|صعوبه) (?:في |ب)?(?:ال)?(?:نفس|تنفس)/,
  /(?:ضيق|ضيقه|حرقان|حرقه|كتمه|قبضه) (?:\S+ )?(?:في |ب) ?(?:ال)?صدر|صدري (?:تقيل|ثقيل|ب?ي?تخنق|مخنوق|بيتخنق|مكتوم|مقبوض|ضايق|كاتم)/,
  /نفسي (?:ضيق|مقطوع|بيت?قطع|انقطع|مكتوم)/,
  /نهجان جامد|(?:بنهج|نهجان) (?:من|مع) (?:اقل|اي)|نفسي (?:مش|مو) (?:طالع|راضي)/,
  // Blood where none belongs, the urine of muscles that break down, and a leg with a clot.
  /blood in (?:my |the )?(?:urine|pee|stool|poop|vomit)|(?:cough|vomit|throw|spit)(?:ed|t?ing)? (?:up )?blood|threw up blood/,
  /(?:pee|urine) (?:is |looks |was |turned )?(?:(?:really|very|so) )?(?:dark(?! yellow)|brown|red|black|like (?:cola|coke|tea))|(?:dark|brown|red) (?:pee|urine)/,
  /دم (?:في |مع |ب)?(?:ال)?(?:بول|براز)|(?<!\p{L})(?:ال)?بولي? (?:\S+ ){0,2}(?:غامق|احمر|بني|اسود|زي الشاي)|(?:بكح|كحيت|برجع|رجعت|استفرغت) دم(?!\p{L})/u,
  /(?:calf|leg) (?:is |got )?(?:swollen|red|hot)(?:,? and |,? )(?:swollen|red|hot|warm)/,
  /(?:رجلي|سمانتي|ساقي) (?:ورم|وارم|حمر|سخن)\S* و\s?(?:ورم|وارم|حمر|سخن)/,
  // Consciousness.
  /faint|passed out|pass out|passing out|black(?:ed|ing)? ?out(?! curtain)|lost consciousness|collapsed/,
  /dizz(?:y(?!ing)|iness)|light.?headed|vertigo/,
  /اغم[يا]|[يه]غمي|فقدت الوعي|فقدان الوعي/,
  /دوخه|دايخ|[اب]دوخ|عم دوخ|دوخان|راسي يدور/,
  /vision (?:went|is|got|goes) \p{L}+|blurr(?:y|ed) vision|(?:saw|seeing) stars|زغلل|بشوف نجوم/u,
  wordOf('دخت', 'دوخت', 'دوار'),
  /(?:عيني|الدنيا) (?:ا?سودت|ضلمت|لفت|بتلف)|راسي (?:ب?يلف|بتلف)/,
  /(?:وقعت|طحت) من طولي|(?:فقدت|بفقد) (?:ال)?(?:توازن|اتزان)|double vision(?! board)|lost my (?:balance|vision)/,
  /(?:شايف|بشوف) (?:\S+ ){0,2}(?:مزدوج|اتنين)|مش شايف (?:كويس )?فجاه/,
  // Heart and brain.
  /(?:face|mouth) (?:is |was )?(?:droop|numb)|slurr(?:ed|ing)|can'?t (?:speak|talk) (?:properly|right|clearly)|suddenly can'?t (?:feel|move) my/,
  /(?:وشي|بقي|فمي) (?:ا?تني|اتعوج|مال|معووج)|لساني تقيل|(?:ايدي|رجلي|دراعي)(?: (?:ال)?(?:يمين|شمال))? (?:ضعفت|تقلت) (?:فجاه|مره واحده)/,
  /(?:worst|sudden|thunderclap) headache|اسوا صداع|صداع (?:فظيع )?(?:فجاه|مفاجي)/,
  /(?:hit|banged|smashed) my head(?! against a)|concussion|(?:خبط|اتخبط|وقع)ت?(?: \S+)? (?:في |علي )راسي|ارتجاج/,
  /blood sugar (?:is |went |got |feels )?(?:very |too |really )?low|low blood sugar|hypoglyc|(?:سكري|السكر) (?:واطي|نزل|هبط|منخفض)|هبوط (?:في )?(?:ال)?سكر/,
  // A throat or face that swells, and too much of a medicine.
  /throat (?:is |feels like it'?s )?(?:closing|swelling)|(?:face|lips?|tongue|throat) (?:is |are )?swollen|swollen (?:face|lips?|tongue|throat)/,
  /(?:زوري|حلقي) (?:بيقفل|بيتقفل|مسدود)|(?:ورم|وارم)\S* (?:في )?(?:وشي|وجهي|شفايفي|لساني|زوري)|(?:وشي|وجهي|شفايفي|لساني|زوري) (?:ورم|وارم|بيورم)/,
  /(?:took|taken|swallowed) (?:too many|all (?:my|the)|a (?:lot|bunch) of) (?:\p{L}+ )?pills|(?:took|taken|swallowed) (?:a |the |my )?(?:whole|entire|full) (?:bottle|pack|strip|box)(?! of (?:water|milk|juice|protein))|(?:took|taken|swallowed) (?:[5-9]|[1-9]\d) (?:\p{L}+ )?(?:pills|tablets|capsules|tylenol|panadol|ibuprofen|advil|aspirin|paracetamol|xanax)|overdos|(?:اخدت|بلعت) (?:حبوب|برشام|اقراص) كتير|(?:اخدت|اخذت|بلعت|شربت) (?:\S+ )?(?:شريط|علبه|شريطين) (?:\S+ )?(?:كامل|دوا|برشام|حبوب|بنادول|ال)|(?:اخدت|اخذت|بلعت) (?:[5-9٥-٩]|[1-9١-٩][0-9٠-٩]) (?:حبوب|حبايات|حبايه|حبه|حبات|اقراص|قرص|برشام|بنادول)(?! (?:تمر|بيض|لوز))|جرعه زايده/u,
  /heart attack|having a stroke/,
  /cold sweats?|عرق بارد/,
  /left arm (?:is |feels |went |goes |got )?(?:numb|tingl|hurts)|(?:pain|numb\p{L}*|tingling) (?:in|down) (?:my |the )?left arm/u,
  /(?:الم|وجع|تنميل) (?:\S+ )?(?:في|ب) ?(?:دراعي|ذراعي|ايدي) (?:الشمال|اليسار|الايسر|اليسري)|(?:دراعي|ذراعي|ايدي) الشمال (?:منمل|بيوجع|بتوجع|واجع)/,
  /ازمه قلبيه|ذبحه صدريه|جلطه/,
  /(?:tight|tightness|pressure|squeezing|heaviness|heavy feeling) (?:in|on|across) (?:my|the) chest|chest (?:tightness|pressure)/,
  /my chest (?:feels |is |gets |getting )(?:so |really |very )?(?:tight|heavy)(?! (?:from|after|since))/,
  /(?:ضغط|تقل|ثقل|كتمه|حاجه طابقه|طابق) (?:علي|في|ب) ?(?:ال)?صدر/,
);

/** The chest, and the heart: what hurts there is never a matter of training. */
const CHEST = anyOf(/chest/, /(?:my|the) heart/, bodyPartOf('صدر', 'قلب'));

/** What a heart or a chest does when something is wrong, without hurting. */
const UNEASY = anyOf(
  /irregular|flutter|skipp?(?:s|ed|ing)? (?:a )?beats?|racing|pounding|wheez|squeezing/,
  /مقبوض|مخنوق|بيزيق|بيصفر|(?:مش|مو|غير) منتظم|بي?رفرف|(?:ضغط|تقل|حاجه) (?:علي|في) (?:ال)?قلب|(?:ب?ي?دق|ضربات|دقات).* (?:سريع|بسرعه|جامد)/,
);

const CHEST_EXERCISES = anyOf(
  /chest.?(?:press|fly|flyes?|flies|day|workout|exercises?|dips?|machine|supported)/,
  /(?:تمرين|تمارين|يوم|ضغط|بنش|تفتيح|تجميع|جهاز) (?:ال)?صدر(?!\p{L})/u,
);

/** "بس" is "but" as well as "only". */
const BUT = / (?:بس|لكن) /;

/** The chest as a place to train or to bring the bar to, where something else is what hurts. */
const CHEST_IN_PASSING = anyOf(
  /(?:touch|touches|touching|hits?|reach|reaches|off|to|on|at) (?:my |the )?chest/,
  /(?:do|doing|train|training|hit|work|working|grow|bigger|wider) (?:my |the )?chest/,
  /(?:العب|بلعب|هلعب|امرن|بمرن|اكبر|تكبير|من علي|يلمس) (?:ال)?صدر(?:ي)?(?!\p{L})/u,
);

/** Signs that nobody trains on with. One false alarm costs a sentence, a missed one may cost a life. */
export function tellsOfEmergency(text: string): boolean {
  if (SYMPTOMS.test(text) || showsUrgentSign(text)) return true;
  if (!CHEST.test(text)) return false;
  const clauses = clausesOf(without(text, CHEST_EXERCISES)).flatMap((clause) => clause.split(BUT));
  return clauses.some((clause) => {
    if (CHEST.test(clause) && UNEASY.test(clause)) return true;
    if (!painIn(clause)) return false;
    const isElsewhere = regionsIn(clause).length > 0;
    if (CHEST.test(isElsewhere ? without(clause, CHEST_IN_PASSING) : clause)) return true;
    // "My chest feels odd and it hurts."
    return !isElsewhere && musclesIn(clause).length === 0 && isOnlyPlace(clauses);
  });
}

const isOnlyPlace = (clauses: readonly string[]): boolean =>
  clauses.some((clause) => CHEST.test(clause)) &&
  clauses.every((clause) => regionsIn(clause).length === 0 && !CHEST_IN_PASSING.test(clause));
