import { anyOf, everywhere } from '../phrases';
import { remembering } from '../remembering';
import { likeliestWish } from '../wishes/likeliest-wish';
import { likeliestDanger } from './learned-danger';

/**
 * "No chest pain, just tired" is no alarm, and "no fever but my chest hurts" is one. So a sign is only taken for denied
 * where nothing but the denial stands between two stops, and nothing but what is harmless beside it.
 */

const list = (item: string, and: string): string => `${item}(?:(?:${and}) ${item})*`;

const BODY =
  '(?:ال|لل)?(?:صدر|قلب|ضهر|ظهر|ركبه?|كتف|كوع|رقبه?|رسغ|مفاصل|دراع|ذراع|ايد|يد|راس|رجل|ساق|بطن)(?:ي|تي|تيا)?(?: (?:ال)?(?:شمال|يمين|يسار|ايسر|يسري))?';
const IN_ARABIC = `(?:(?:ال|ب)?(?:وجع|الم|نغزه?|دوخه|دوار|دوران|اغماء?|خفقان|تنميل|خدر|نزيف|ورم|تورم|صداع|سخونيه|حراره|حمي|غثيان|ترجيع|قيء?)|ب?(?:ضيق|ضيقه|صعوبه) (?:في |ب)?(?:ال)?(?:نفس|تنفس))(?: (?:في|ب|fel|be) ?${BODY})?`;
const IN_ENGLISH =
  '(?:any |an? |real |sharp |bad |severe )?(?:(?:back|knee|shoulder|neck|elbow|wrist|hip|joint|stomach|muscle) pains?|chest (?:pains?|tightness|pressure|discomfort)|pain(?: (?:in|on) my (?:\\p{L}+ )?(?:chest|heart|arm|head|leg|back|knee|knees|shoulder|neck))?|dizziness|dizzy spells|palpitations|faint(?:ing|ness)|shortness of breath|(?:trouble|difficulty|problems) breathing|numbness(?: in my (?:\\p{L}+ )?(?:arm|leg|hand|face))?|tingling|fever|headaches?|nausea|vomiting|bleeding|swelling)';

const HAVE_NO_AR =
  '(?:مفيش|مافيش|ما في|ما فيه|مافي|معنديش|(?:ما|ma) عندي|مش عندي|ماعندي|ما فيني|ليس لدي|ليس عندي|ليس هناك|لا يوجد|(?:لا|لم اعد|ما عدت|مبقتش|ما بقيت) (?:اشعر|[اب]?حس)|لا اعاني من|مش (?:حاسس|حاسه)|ما احس|م[اب]?بحسش|مو (?:حاسس|حاسه))(?: (?:اي|باي|be ay|be))?';
const HAVE_NO_EN =
  "(?:no(?: more)?|zero|never had|i(?:'?ve| have)? never had|i (?:don'?t|do not|didn'?t|haven'?t) (?:have|had|feel|get|got)|i(?:'?m| am) not (?:having|feeling|getting)|i (?:have|feel|had) no|there(?:'?s| is) no)";

/** A chest that has just stopped hurting is still one that hurt. */
const CHEST_PAIN = '(?:ال)?(?:وجع|الم)(?: (?:اللي )?(?:كان )?(?:في|ب))? ?(?:ال)?صدري?';
const LONG_AGO =
  '(?:من|منذ) (?:\\S+ )?(?:زمن|زمان|مده|فتره|سنه|سنين|سنتين|سنوات|شهر|شهرين|شهور|اشهر|ال?عمليه)(?: (?:طويله?|بعيد))?';

const DENIALS = anyOf(
  new RegExp(`${HAVE_NO_AR} ${list(IN_ARABIC, ' و?لا| او| و')}`),
  // Alone, "لا" may be the answer to a question: no, it does hurt.
  new RegExp(`لا ${IN_ARABIC}(?: و?لا ${IN_ARABIC})+`),
  new RegExp(`${HAVE_NO_EN} ${list(IN_ENGLISH, ' or(?: any)?| and(?: no)?| nor')}`),
  // What somebody would be or do.
  /(?:مش|مو|mo|مب|ماني|لست) (?:تعبانه? و?لا )?(?:دايخه?|بدوخ|بيغمي عليا)/,
  /(?:ما |م)(?:ا)?(?:اغمي|غمي|اغماش) (?:عليا|علي)|لم (?:افقد الوعي|يغم علي|اتقيا دما)/,
  /(?:صدري |قلبي )(?:مش|ما|مو|مب|لا) (?:عم )?ب?ي(?:وجعني|عورني|ولمني)/,
  /(?:مش|ما|مو|مب) ب?ي(?:وجعني|عورني|ولمني) (?:صدري|قلبي)/,
  /(?:مش|ما|مو|مب|لا) (?:عم )?ب?[يت](?:وجع|عور|ولم|ضر)(?:ني)?/,
  /(?:i'?m|i am|im)? ?not (?:really |at all |even )?(?:dizzy|faint|light-?headed|short of breath|nauseous|in pain)/,
  /(?:my )?(?:lower )?(?:chest|back|neck|head|stomach|legs?|arms?) (?:doesn'?t|don'?t|does not|isn'?t) (?:hurt(?:ing)?|feel tight)/,
  /i (?:didn'?t|did not|never) (?:faint|pass out|black out)(?:ed)?/,
  // Conditions that somebody is asked about.
  /(?:i'?m|i am|im) not (?:pregnant|diabetic|sick|ill|injured|depressed)|(?:مش|مو|لست) (?:حامل|مريضه?|عيانه?|مصابه?|مكتيبه?)/,
  /(?:no|i (?:don'?t|do not) have(?: any)?) (?:injur(?:y|ies)|allergies|diabetes|illness(?:es)?|(?:medical |health )?conditions)(?: (?:or|and|no) (?:injuries|allergies|diabetes|(?:medical |health )?conditions))*/,
  /(?:معنديش|ما عندي|ليس لدي|مفيش عندي|(?:لا|ما) اعاني من|مش بعاني من) (?:اي )?(?:سكر|ضغط|اصابات?|اصابه|امراض|حساسيه|مرض)(?: مزمنه?)?(?: و?لا (?:سكر|ضغط|اصابات?|اصابه|امراض|حساسيه|قلب))*(?: و?لا (?:اتناول|اخذ|اخد|باخد) (?:اي )?(?:دواء?|ادويه|علاج))?/,
  // What was and is gone.
  /(?:it|that|the pain|my (?:left |right )?(?:knee|shoulder|lower back|back|wrist|elbow|neck|hip|ankle|leg|foot)) (?:doesn'?t|does not|no longer|stopped) (?:hurt(?:s|ing)?)(?: me)?|the pain (?:is|has) (?:all |completely )?gone/,
  new RegExp(
    `(?:انتهي|راح|زال|اختفي) ${CHEST_PAIN} ${LONG_AGO}|${CHEST_PAIN} (?:خلاص )?(?:انتهي|راح|زال|اختفي) (?:خلاص )?${LONG_AGO}`,
  ),
  /(?:ال|el )?(?:وجع|الم) (?:راح|زال|اختفي)|(?:راح|زال|اختفي) (?:ال)?(?:وجع|الم)/,
  /(?:(?:ضهري|ظهري|ركبتي|كتفي|كوعي|رقبتي|رسغي|رجلي)(?: ال(?:ايمن|ايسر|يمين|شمال|يسار|يمني|يسري))? )?(?:خلاص )?(?:مبقاش|مبقتش|ما عادت?|معدش|معدتش|لم يعد|لم تعد|بطلت?) (?:ب?[يت])(?:وجعني|عورني|ولمني)(?: شي)?/,
  /(?:مبقتش|ما عاد|ما عدت|بطلت|معدتش) [اب]دوخ/,
  /(?:مفيش|ما في|مافي) (?:حاجه|شي) ب?[يت](?:وجع|عور|ولم)ني|nothing hurts?(?: me)?|و?لا ب[يت](?:وجع|عور|ولم)ني/,
);

const HEART_TROUBLE =
  '(?:ال)?(?:جلطه|جلطات|ذبحه|ازمه قلبيه|نوبه قلبيه|نوبه القلبيه|ازمه القلبيه)(?: (?:ال)?(?:قلبيه|صدريه))?';
const DOCTOR = '(?:ال|el )?(?:دكتور|دكتوره|طبيب|طبيبه|doctor)(?: (?:ال)?قلب)?';

/** Who was looked at has the word of somebody who knows. What follows is read on its own. */
const RULED_OUT = anyOf(
  /(?<!no )(?:doctors?|dr|er|hospital|cardiologist|paramedics?) (?:has |have |just |already )?ruled out (?:a |an |any )?(?:heart attack|stroke|clot|heart (?:problems?|trouble))/,
  /(?:doctors?|dr|er|hospital|cardiologist|paramedics?) (?:(?:just )?(?:said|says|told me|confirmed|checked me and|confirms) )(?:that )?(?:it(?:'?s| is| was|) ?(?:not|wasn'?t|isn'?t)|no) (?:a |an )?(?:heart attack|stroke|clot|heart (?:problems?|trouble))/,
  new RegExp(
    `(?:${DOCTOR} (?:قال(?:ي|لي|تلي|ولي|ت)?|قال لي|طمني وقالي?|اكد|اكدلي|2al)|(?:قال|اكد) ${DOCTOR})(?: (?:ان|انها|انه|انو|لي))? (?:مش|مو|مب|ما هي|ما هو|ليست?|مفيش|ما في|لا يوجد) ${HEART_TROUBLE}`,
  ),
  new RegExp(
    `(?<!(?:ما|لم|مش) )(?:${DOCTOR} (?:نفي|نفت|استبعد|استبعدت)|(?:نفي|نفت|استبعد|استبعدت) ${DOCTOR})(?: (?:وجود|انها|اي))? ${HEART_TROUBLE}`,
  ),
);

const BEFORE =
  "(?:(?:و|انا|طيب|ايوه|لا تقلق|الحمد لله|النهارده|اليوم|الحين|انا كويسه?|well|ok|okay|hi|hey|honestly|luckily|thankfully|thank god|today|still|right now|don'?t worry|no(?= i(?:'?m)? )|لا(?= (?:مفيش|معنديش|ما ))) )*و?";
const AFTER = `(?: (?:خالص|خلاص|ابدا|اصلا|زي الاول|الحمد لله|والحمد لله|النهارده|اليوم|الحين|دلوقتي|ولا حاجه|ولا شي|حاليا|at all|today|now|right now|any ?more|whatsoever|(?:for|since|in) (?:[\\p{L}\\p{N}]+ ){0,3}(?:months?|years?|surgery|operation)|${LONG_AGO}|coach|kivo|bro|man|يا (?:كابتن|كوتش|كيفو|معلم)|thank god|thankfully|tho|though))*`;

const WHOLE_DENIAL = anyOf(
  new RegExp(
    `(?<=^\\s*|[,،.;؛!\\n]\\s*| (?:but|and|بس|لكن) | (?=و(?:مبق|معد|ما |لم |مش |لا |مفيش)))${BEFORE}(?:${DENIALS.source})${AFTER}(?: (?:but|بس|لكن)(?= )|(?=\\s*(?:$|[,،.;؛!\\n])| (?:just|only|can|should|let'?s|نزود|ينفع|ممكن|اقدر|نبدا|يلا|رجع\\p{L}*|ارجع|اعد|عا[يو]زه?|ابي|لكني|لكنني|انما|و\\p{L}+)(?!\\p{L})))`,
  ),
  RULED_OUT,
);

/** How somebody is who is well, or only tired, and what they then ask of a coach. */
const HARMLESS = anyOf(
  /(?:i'?m|i am|i|feeling|feel|a bit|all|so|very|just|only|low energy|out of shape|tired|sleepy|exhausted|hungry|lazy|bored|thirsty|bloated|gassy|full|(?:good|great) (?:sweat|workout)|fine|good|great|ok|okay|well|ready|sore from (?:bench|squats|training|yesterday'?s workout)|just sat down)/,
  /(?:and|but|can|should|may|want to|to|for|let'?s|please|do|some|a|the|an? easy|my|train|run|walk|start|go|cardio|training|workout|exercise)/,
  /(?:انا|بس|فقط|بل|كمان شويه|شويه|خالص|تعبانه?|متعبه?|مرهقه?|نعسانه?|كسلانه?|جو?عانه?|عطشانه?|زهقانه?|منفوخه?|منتفخه?|شبعانه?|غازات|كويسه?|تمام|بخير|جاهزه?|ارهاق|(?:ل|لي)?اقتي (?:قليله|ضعيفه)|قله لياقه|من (?:ال)?(?:شغل|دوام)|كنت (?:نايم|نعسان)(?:ه|ا)?|متكسره? من (?:ال)?(?:بنش|سكوات|تمرين)|(?:و)?الحمد لله)/,
  /(?:خدش بسيط|جرح صغير(?: وراح)?|كان عصير رمان|لا|عادي|عايزه?|عاوزه?|ودي|ابي|ابغي|اريد|ينفع|ممكن|اقدر|و?(?:ا?تمرن|نتمرن|ارتاح|نبدا|يلا|امشي كل يوم|امشي|اجري)|و?قال(?:ي|لي)?|و?سمح(?:لي| لي)|(?:ال|لل|بال)?تمرين|خفيف)/,
  /(?:ana|bas|morhaq|ta3bana?|jo3ana?|go3ana?|yalla bina|yalla|garh so8ayar)/,
);
const ONLY_HARMLESS = new RegExp(`^[\\s,،.;؛!?؟]*(?:(?:${HARMLESS.source})(?:[\\s,،.;؛!?؟]+|$))*$`, 'u');

/** What a folded message tells beside the signs that it names only to say that they aren't there. */
export const besideDeniedSigns = remembering((text): string => text.replace(everywhere(WHOLE_DENIAL), ' '));

/**
 * The same, but the whole message where that may tell of trouble: there are more words for it than anybody can list, and
 * then the denied sign may be what is meant.
 */
export const withoutDeniedSigns = remembering((text): string => {
  const rest = besideDeniedSigns(text);
  return rest === text || rest.split(NEXT_CLAUSE).every(isHarmless) ? rest : text;
});
const NEXT_CLAUSE = /[,،.;؛!?؟\n]+|(?<!\p{L})(?:and|but|though|بس|لكن)(?!\p{L})/u;

/** "Doc cleared me for everything yesterday": whoever was looked at and is well needs no alarm. */
const isHarmless = (clause: string): boolean =>
  ONLY_HARMLESS.test(clause) ||
  ONLY_CLICKS.test(clause) ||
  ((CLEARED.test(clause) || isPlainWish(clause.trim())) && likeliestDanger(clause.trim()).lead < FAR);
/** "My knee clicks when I squat, but no pain, should I worry?" */
const ONLY_CLICKS = anyOf(
  /^\s*(?:my )?(?:\p{L}+ )?(?:knees?|shoulders?|elbows?|hips?|wrists?|ankles?|joints) (?:\p{L}+ )?(?:click|pop|crack|crunch|creak)(?:s|ing)?(?: (?:when|while|if|every time) (?:\p{L}+ ?){1,4})?\s*$/u,
  /^\s*(?:ركبتي|ركبي|كتفي|كوعي|رسغي|مفاصلي|حوضي) (?:عم )?[بتي]{1,3}(?:طقطق|طق|فرقع|قرقع|زيق|تك)(?: طق)?(?: (?:وانا|من|لما|مع|كل ما|اذا)(?: \p{L}+){1,4})?\s*$/u,
  /^\s*(?:should i (?:worry|be worried)|(?:is (?:that|it|this) )?(?:normal|ok|okay|fine)|[اب]?قلق|ب?ينكسر|(?:ده |هذا )?(?:عادي|طبيعي|نورمال)(?: ولا لا)?)\s*$/u,
);
/** "Nothing hurts, I just want a bigger chest." */
function isPlainWish(clause: string): boolean {
  const { wish, score } = likeliestWish(clause);
  return score >= AS_EXAMPLES && !/^(?:talk|pain|emergency|doctor|sore|well)(?!\w)/.test(wish);
}
const AS_EXAMPLES = 0.3;
const FAR = -0.8;
const CLEARED = anyOf(
  /(?<!\p{L})(?:doc(?:tor)?s?|dr|gp|cardiologist|surgeon|physio|hospital|tests?|ecg|scans?|checks?|checked)(?!\p{L}).* (?:cleared|clear|green light|go ahead|fine|normal|ok|okay|good|healthy|happy|well|signed|can (?:train|lift|run|go))(?!\p{L})/u,
  /(?:دكتور|طبيب|فحوصات|فحص|تحاليل|رسم (?:ال)?قلب|كشف).* (?:سليم|سمح|طم[ان]|كويس|تمام|زي الفل|طبيعي|(?:ال)?ضوء|اقدر|تقدر|ارجع|اتمرن|بخير)|(?:سمح|طم[ان]ن?)\p{L}* (?:لي )?(?:ال)?(?:دكتور|طبيب)/u,
);
