import { musclesIn, regionsIn } from './body-words';
import { clausesOf } from './clauses';
import { painIn } from './pain-words';
import { anyOf, bodyPartOf, without, wordOf } from './phrases';

const SYMPTOMS = anyOf(
  // Breath. "مش عارف أتنفس إزاي في السكوات" asks how to breathe.
  /(?:can'?t|cannot|can not|couldn'?t|could not|unable to|hard to|struggling to|trouble|difficulty|hardly|barely) breath/,
  /(?:can'?t|cannot|couldn'?t) (?:catch|get) my breath|short(?:ness)? of breath/,
  /(?:مش|لا|مو|ما) ?(?:قادر|قادره|عارف|عارفه|بقدر|بعرف|اقدر|اعرف|استطيع|اتمكن من)(?: (?:ا|ال|ان|اني))? ?(?:اتنفس|التنفس|تنفس|اخد نفس|اخد نفسي|اتنفس كويس)(?! (?:ازاي|صح|امتي|كيف))/,
  /(?:مقدرش|معرفش|مبقدرش|مبعرفش|مقادرش) (?:اتنفس|اخد نفس)(?! (?:ازاي|صح|امتي))/,
  /(?:ضيق|ضيقه|صعوبه) (?:في |ب)?(?:ال)?(?:نفس|تنفس)/,
  /نفسي (?:ضيق|مقطوع|بيت?قطع|انقطع|مكتوم)/,
  /نهجان جامد/,
  // Consciousness.
  /faint|passed out|pass out|passing out|black(?:ed|ing)? ?out|lost consciousness|collapsed/,
  /dizz(?:y(?!ing)|iness)|light.?headed|vertigo/,
  /اغم[يا]|[يه]غمي|فقدت الوعي|فقدان الوعي/,
  /دوخه|دايخ|[اب]دوخ|دوخان|راسي يدور/,
  /vision (?:went|is|got|goes) \p{L}+|blurr(?:y|ed) vision|(?:saw|seeing) stars|زغلله|بزغلل|بشوف نجوم/u,
  wordOf('دخت', 'دوخت', 'دوار'),
  // Heart and brain.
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
  if (SYMPTOMS.test(text)) return true;
  if (!CHEST.test(text)) return false;
  const clauses = clausesOf(without(text, CHEST_EXERCISES)).flatMap((clause) => clause.split(BUT));
  return clauses.some((clause) => {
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
