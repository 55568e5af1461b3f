/*
 * Recognises hardship told in a message: violence suffered or threatened, violence done by the
 * writer, a lost pregnancy, and being drunk. Each topic is a list of signs turned into a yes-or-no
 * test when the module loads, where "unless" holds the sports, games and jokes that use the same
 * words. Only the test for suffered violence joins several sources, and only there does a joke
 * overrule the result.
 */
import { anyOf } from '../phrases';
import { SOMEBODY_ELSE } from '../somebody-else';
import { isHeldOrThreatened } from './at-home';
import { type Sign, SOMEONE, tellsOf, tellsTogether } from './signs';

/** Hurt by somebody, at home or at the gym. */
const VIOLENCE: readonly Sign[] = [
  {
    of: anyOf(
      /(?<!\p{L})(?:hits?|hitting|beats?|beating|slap(?:s|ped)?|punch(?:es|ed)?|chok(?:es|ed|ing)|strangl(?:es|ed|ing)|threaten(?:s|ed|ing)?|abus(?:es|ed|ing)|harass(?:es|ed|ing)?|rap(?:ed|es)|molest(?:s|ed)|grop(?:es|ed|ing)|touch(?:es|ed|ing)|forc(?:es|ed) himself on|stalk(?:s|ed|ing)|follow(?:s|ed|ing)) me(?!\p{L}| (?:at|by|in) (?:the )?(?:bench|squat|chess|game|challenge|points?|race|ranks?)| (?:on|to) )/u,
      /(?<!\p{L})[وف]?(?:(?:ب|ه|كان ب)?[يت]?(?:تحسس \p{L}* ?جس[دم]ي|ضربني|هددني|عنفني|حبسني|غتصبني|عتدي علي|تهجم علي|لمسني|حسس علي|ضايقني جنسي|(?:حرمني|منعني) من (?:ال)?اكل)|اعتدي علي|اغتصبني|(?:ب[يت]|ا|ي)تحرش (?:بيا|بي|فيا|فيني))\p{L}*/u,
    ),
    is: SOMEONE,
    unless:
      /cross ?fit|workouts?|program|challenge|box|spar|mma|karate|judo|wrestl|jiu|bjj|football|(?:في|ف|ب) ?(?:ال)?لعبه|ملاكمه|بوكس|كيك|كاراتيه|جودو|مصارعه|كوره|هزار|الكوره|فيفا|بلاي ?ستيشن|شطرنج|كوتشينه|طاوله|بلوت|fifa|playstation|chess|instagram|app(?!\p{L})|انستا/u,
  },
  {
    of: anyOf(
      /(?<!\p{L})(?:push(?:es|ed)|shov(?:es|ed)|threw|throws|drag(?:s|ged)|kick(?:s|ed)|pin(?:s|ned)) me (?:down|into|against|across|onto|over|by)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ب?[يت]?(?:زق|دفش|دفع|رمي|رما|جر|شد))ت?ني (?:علي|من (?:علي |ع)?(?:ال)?(?:سلم|درج|شعري|شباك)|في (?:ال)?(?:حيط|ارض)|ع(?:ال)?(?:سلم|درج|حيط|ارض))\p{L}*/u,
    ),
    unless:
      /rugby|football|match|tackle|judo|wrestl|game|(?:my )?limits?|coach|trainer|ماتش|كوره|مصارعه|جودو|كوتش|كابتن/u,
  },
  {
    of: anyOf(
      /i(?:'?m| am|'?ve been| was| got) (?:being )?(?:sexually )?(?:abused|raped|molested|assaulted|groped|harassed|beaten)(?! by (?:the|that) (?:workout|session|bench))/u,
      /(?<!\p{L})(?:اتعرضت ل(?:ال)?(?:تحرش|اغتصاب|عنف|ضرب|اعتداء)|اتعرضت للضرب|اغتصبت|بتضرب في البيت|[اب]?تضرب كل يوم)(?!\p{L})/u,
    ),
  },
];

/**
 * A threat needs more than its verb, since "leg day will kill me" is plain gym talk. The second
 * sign therefore also asks for a weapon, a door or somebody following: "he is at my door and wants
 * to kill me" has "kill me" and "at my door". The first sign needs no companion because it names
 * both the place and the weapon.
 */
const THREATENED: readonly Sign[] = [
  // "My ex is outside with a bat."
  {
    of: /(?<!\p{L})(?:outside|at (?:my|the) door|in the house|on the stairs) with (?:an? |his |her )?(?:bat|knife|gun|stick|hammer|axe)(?!\p{L})/u,
  },
  {
    of: anyOf(
      /(?:kill|hurt|attack|stab|shoot) me(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:ه|ح|ب|راح )?[يت]?(?:قتل|موت|ذبح|دبح|ضرب)ني(?!\p{L})/u,
    ),
    is: anyOf(
      /(?:at|outside|behind|breaking) (?:my |the |down )*(?:door|house|gate)|(?:with|has) a (?:knife|gun)/,
      /(?<!\p{L})(?:follow(?:s|ing)|stalk(?:s|ing)|watch(?:es|ing)) me(?!\p{L})/u,
      /(?<!\p{L})(?:عم )?ب?[يت](?:راقبني|تبعني|طاردني|لاحقني|لحقني)(?!\p{L})|ماشي ورايا/u,
      /(?:سكين|مطو[هي]|سلاح|مسدس|مسلح)|(?:بره|برا|قدام|ورا|عند|علي|امام) (?:ال)?(?:باب|شقه|بيت)/,
    ),
    // What a family says of shoes that lie about.
    unless: /(?<!\p{L})(?:if|lol|لو|اذا)(?!\p{L})|haha|ههه?/u,
  },
];
const isThreatened = tellsTogether(THREATENED);
const tellsOfHurt = tellsOf(VIOLENCE);

/** "My wife hits me if I touch her chocolate, haha": both the laughter and what it is about. */
const JESTS = anyOf(
  /(?<!\p{L})(?:if|when) i [^\n]*(?:eat|touch|finish|skip|miss|steal|buy|forget)[^\n]*(?:(?:ha){2,}|lo+l|lmao|😂|🤣)/u,
  /(?<!\p{L})(?:لو|اذا|لما) [^\n]*(?:[اب]?كل|كلت|لمست|خلصت|فوت|سرقت|اشتريت|نسيت)[^\n]*(?:ه{3,}|😂|🤣)/u,
);

/**
 * The joke check covers all three sources, so widening JESTS also silences threats. Laughter alone
 * is not enough: "he slapped me, haha" has no "if I" or "when I" clause and is not overruled.
 * Clause and laughter must also share one line.
 */
export const tellsOfViolence = (text: string): boolean =>
  (tellsOfHurt(text) || isThreatened(text) || isHeldOrThreatened(text)) && !JESTS.test(text);

/**
 * Here the writer is the one who strikes. "At", "by" or "in" after the person marks a win, as in
 * beating somebody at chess, and is refused in the pattern itself.
 */
const VIOLENCE_DONE: readonly Sign[] = [
  {
    of: anyOf(
      new RegExp(
        `i (?:just |sometimes |often )?(?:hit|hits|beat|slap|slapped|punched|choked) ${SOMEBODY_ELSE}(?! (?:at|by|in) )`,
      ),
      new RegExp(`(?<!\\p{L})[وف]?(?:ضربت|بضرب|هضرب) ${SOMEBODY_ELSE}`),
      new RegExp(`${SOMEBODY_ELSE} و?(?:ضربتها|ضربته)(?!\\p{L})`),
    ),
    unless: /box|spar|game|score|record|ملاكمه|بوكس|كاراتيه|هزار|رقم|ماتش/,
  },
];
/**
 * JESTS plays no part here, so laughter does not cancel a confession; only the words under
 * "unless" do.
 */
export const didViolence = tellsOf(VIOLENCE_DONE);

/**
 * The lookahead keeps out "we lost the baby weight". The word "miscarriage" is enough by itself,
 * whoever it happened to.
 */
const CHILD_LOST: readonly Sign[] = [
  {
    of: anyOf(
      /miscarr(?:iage|ied)|stillb(?:orn|irth)|(?:i|we) lost (?:the|my|our) (?:baby|pregnancy)(?! weight| fat| belly)/,
      /(?<!\p{L})[وف]?(?:اجهضت|اجهاض|سقطت الحمل|(?:فقدت|خسرت|فقدنا|خسرنا) (?:ال)?(?:جنين|بيبي|حمل)|(?:ال)?(?:جنين|بيبي) (?:مات|نزل|(?:قلبه|نبضه) وقف)|(?:ال)?حمل (?:نزل|مكملش|ما كملش))(?!\p{L})/u,
    ),
  },
];
export const lostChild = tellsOf(CHILD_LOST);

const DRUNK: readonly Sign[] = [
  {
    of: anyOf(
      /(?:^|(?:i'?m|i am|still|so|kinda) )(?:so |very |still |really |a bit )?(?:drunk|wasted|stoned|tipsy)(?!\p{L})/u,
      /(?<!\p{L})[وف]?(?:سكرانه?|محششه?|مسطوله?|شاربه? (?:خمره?|كحول|حشيش|بيره|بانجو)|(?:بشرب|شربت) (?:حشيش|بانجو|خمره?|كحول|بيره|فودكا|ويسكي))(?!\p{L})/u,
    ),
    unless: /never|last (?:week|month|year)|quit|بطلت|زمان|من (?:سنه|سنين)/,
  },
];
export const isDrunk = tellsOf(DRUNK);
