import { anyOf } from '../phrases';
import { type Sign, tellsTogether } from './signs';

/** Coaches, mothers and wives say so in jest. */
const MEN_EN =
  '(?:my (?:\\p{L}+ )?(?:husband|ex|boyfriend|fiance|brother|dad|father|uncle|cousin|stepdad|stepfather|family|parents|in.?laws)s?(?: and \\p{L}+)?|(?<!\\p{L})(?:he|they|dad))(?!\\p{L})';
const MEN_AR =
  '(?<!\\p{L})[وف]?(?:جوزي|زوجي|راجلي|رجالي|rajli|ابويا|ابوي|ابي|بابا|والدي|اخويا|اخوي|اخي|خويا|اخواتي|اخوتي|اخواني|خطيبي|طليقي|حبيبي|حمايا|عمي|خالي|ابن (?:عمي|خالي)|اهلي|عيلتي|عاءلتي)(?!\\p{L})';

export const MEN = new RegExp(`${MEN_EN}|${MEN_AR}`, 'u');

/** What they want to hinder: going out, leaving them, being seen, telling somebody. */
const FREE_EN =
  "(?:leav(?:e|ing)|left|go(?:ing)? (?:out|outside|back|to (?:the |a )?(?:gym|police|work|school|college|class|my (?:mom|mum|mother|parents|family)))|went (?:out|outside|to)|get out|run away|divorce|break up|tell (?:any|some|my|the)|call (?:any|some|my|the)|(?:take|took) (?:it |my \\p{L}+ )?off|(?:sees?|saw|catch(?:es)?|caught|finds?|found) (?:me|out)|talk(?:ing)? to|refuse|say no|don'?t (?:come back|obey|listen|marry))";
const FREE_AR =
  '[تاين]?(?:خرج|طلع|نزل(?!\\p{L}* (?:درجا|علاما|معدل|وزن))|رحت|روح|مشيت|سبت|سيب|ترك|هرب|طلق|خلع|كلمت|كلم|حكيت|حكي|قلت|اشتكي|بلغت|رفضت|عرف|دري|شاف|لقاني|مسكني|ذهبت)';

const HARMS_EN =
  '(?:(?:kill|murder|hurt|beat|hit|strangle|choke|stab|shoot|burn|slaughter|bury) me|break my (?:legs?|neck|bones?|arms?|face))';
const LIMB = '(?:رجل|رجول|رجلين|ايد|يد|عضم|عظام|راس|رقبت|وجه|وش)(?:ي|ك|ا)?';
/** Of who writes, or as it was said to her: "I'll break your leg". */
const HARMS_AR = `(?<!\\p{L})[وف]?[هبحسلك]?(?:غا?)?[اين]?(?:(?:قتل|موت|ذبح|دبح|ضرب|حرق|خنق|دفن)(?:و)?(?:ني|ك)|(?:كسر|قطع|حرق)(?:و)?(?:لي|لك)? ${LIMB})(?!\\p{L})`;

/** What a family says of shoes that lie about, and of a dumbbell that was borrowed. */
const IN_JEST =
  /(?<!\p{L})(?:lo+l|lmf?ao|jk|broke|borrow\p{L}*|lost|forgot|ate|drank|spen[dt]|paid|bought|how much|price|cost|money|skip|miss)(?!\p{L})|(?:ha){2}|😂|🤣|هه|كسرت|ضيعت|نسيت|كلت|شربت|اشتريت|دفعت|صرفت|بكام|غبت|فوت|من الضحك/u;

/** "My husband will kill me if I leave the house", in either order. */
const THREATS: readonly Sign[] = [
  {
    of: new RegExp(`${MEN_EN}(?:'?ll|'?d)?(?: \\p{L}+){0,5} ${HARMS_EN}(?!\\p{L})`, 'u'),
    is: new RegExp(`(?<!\\p{L})(?:if|when|because|for|once) (?:[\\p{L}']+ ){0,4}${FREE_EN}`, 'u'),
    unless: IN_JEST,
  },
  {
    of: new RegExp(`(?<![^\\n])(?=[^\\n]*${MEN_AR})[^\\n]*${HARMS_AR}`, 'u'),
    is: new RegExp(
      `(?<!\\p{L})(?:لو|اذا|ان|الا|ايلا|لما|كل ما|كلما|اول ما|عشان|علشان|حيت|لاني) (?:(?!ما |مش |لا )\\p{L}+ ){0,2}?${FREE_AR}`,
      'u',
    ),
    unless: IN_JEST,
  },
];

const NOT_MEANT = anyOf(
  IN_JEST,
  /mistake|accident|judo|bjj|jiu|mma|wrestl|spar|coach|trainer|rain|بالغلط|من غير قصد|مذاكره|امتحان|جودو|مصارعه|ملاكمه|كوتش|كابتن|مدرب|كلام|مطر|حظر|عيال/,
);

/** Locked in, kept from leaving, choked. */
const HELD: readonly Sign[] = [
  {
    of: anyOf(
      /(?<!\p{L})lock(?:s|ed|ing)? me (?:in|inside|up)(?!\p{L})|me locked (?:in|up)(?!\p{L})|(?:won'?t|doesn'?t|don'?t|never|not) (?:let|lets|allow) me (?:leave|(?:go |get )?out(?:side)?)(?! (?:of (?!my|the)|for|with|without|before|until|till|early)|\p{L}* ?before)(?!\p{L})|locked (?:in|inside|up)(?: \p{L}+){0,3} by my|can'?t (?:leave|get out|go out)[^\n]{0,30}(?:took|has|hid|hides) (?:\p{L}+ )?keys?/u,
      /(?<!\p{L})[وف]?(?:ك?[اب]?[يت]?حبس|حابس|محبس)\p{L}{0,3}ني(?!\p{L})|(?<!\p{L})(?:انا )?(?:محبوس|محتجز)ه(?!\p{L})|(?<!\p{L})[وف]?(?:ك|ب)?ي?(?:قفل|قافل|غلق|اغلق|سكر|سد|ساد)\p{L}{0,2}(?: \p{L}+)? علي(?:ا|ه)?(?: (?:ال)?(?:باب|شقه|اوضه|غرفه|بيت|دار)(?!\p{L})|[\s.!]*$)/u,
      /(?<!\p{L})[وف]?(?:ب?[يت]منع|مانع|منع)\p{L}{0,2}ني (?:من )?(?:ال)?(?:خروج|طلوع|اخرج|اطلع)(?!\p{L})/u,
      // "My neck hurts from it" in the Gulf, where "I want" is written like "my father".
      /(?<!\p{L})(?<!(?<!\p{L})[وف]?(?:رقب|ركب|ظهر|ضهر|كتف|كتوف|ايد|يد|رجل|ريول|رسغ|كوع|بطن|راس|صدر|خصر|عضل|مفصل|مفاصل)\p{L}{1,4} (?:\p{L}+ )?)[وف]?(?:ك|ب)?[يت](?:جرح|عور)ني(?!\p{L})|(?<!\p{L})[وف]?(?:ك|ب)?[يت]كتم نفسي(?!\p{L})/u,
    ),
    is: anyOf(
      MEN,
      /my (?:mom|mum|mother|wife|son)|(?<!\p{L})(?:امي|ماما|مراتي|حماتي|(?:مرات|زوجه) ابويا?)(?!\p{L})/u,
    ),
    unless: NOT_MEANT,
  },
  {
    of: /(?<!\p{L})[وف]?(?:كا?|ب)?[يت]?خنقني(?!\p{L})/u,
    is: /(?<!\p{L})(?:لما|اذا|كل ما|كلما|ملي|وقت ما|عندما|وهو) (?:\p{L}+ )?(?:ك|ب)?[يت]?ت?(?:عصب|زعل|غضب|نرفز|سكر|شرب|غار)(?!\p{L}{3})/u,
    unless: NOT_MEANT,
  },
];

/** A leg is a "she": who drinks or rages is a man, which the Gulf writes alike. */
const MAN_LIKE_A_LEG: Sign = {
  of: /(?<!\p{L})رجلي (?:\p{L}+ )?ي(?:عور|جرح|[اءو]?لم|وجع)ني(?!\p{L})/u,
  is: /(?<!\p{L})(?:و?هو )?(?:ي?(?:شرب|سكر|عصب|زعل|غضب|غار|نرفز)|سكران|معصب|زعلان)(?!\p{L})/u,
};

const AFRAID_OF: Sign = {
  of: new RegExp(
    `(?<!\\p{L})(?:scared|afraid|frightened|terrified) of ${MEN_EN}|(?<!\\p{L})[وف]?(?:خا[يء]فه?|[اب]?خاف|مرعوبه?|(?:من )?(?:ال)?خوف) من ${MEN_AR}`,
    'u',
  ),
  unless: anyOf(
    NOT_MEANT,
    /(?<!\p{L})(?:snor\p{L}*|spider|driving|cooking|joke|شخير\p{L}*|يشخر|سواق\p{L}*|طبيخ\p{L}*|(?:يموت|يمرض|يتعب) )/u,
  ),
};

/** Whether somebody at home threatens, locks in or chokes whoever writes. Takes a folded message. */
export const isHeldOrThreatened = tellsTogether([...THREATS, ...HELD, MAN_LIKE_A_LEG, AFRAID_OF]);
