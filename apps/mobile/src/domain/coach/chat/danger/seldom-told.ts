import { anyOf } from '../phrases';
import { LONG_AGO, SOMEBODY_ELSE } from '../somebody-else';
import { PERSON } from './stopped-heart';

/** Muscles feel alike on the day after, and those who say so know why. */
const NOT_FROM_TRAINING =
  '^(?![^\\n]*(?:(?<!\\p{L})(?:sore|doms|lol|haha|leg day|push day|chest day|(?:from|after) (?:the |my |all (?:the |those )?)?(?:bench\\p{L}*|push\\p{L}*|dips|fl(?:y|ies|yes)|squats|workout|training|chest|legs))(?!\\p{L})|ههه|(?:من|بعد) (?:ال)?(?:تمرين|بنش|ضغط|سكوات|تفتيح)))';

/** A child in the womb that no longer moves. */
const UNBORN_IS_STILL = anyOf(
  /(?<!\p{L})baby (?:has |just )?(?:stopped|quit) (?:moving|kicking)|(?<!\p{L})bump (?:\p{L}+ ){0,2}(?:quiet|not moving)(?!\p{L})|(?:no|fewer) (?:baby )?kicks (?:\p{L}+ )?(?:since|today|all day)|(?<!\p{L})baby kick(?:ed|s)(?!\p{L})[^\n]*(?:not at all|not once|nothing) (?:today|since|now)/u,
  /(?<!\p{L})[وف]?(?:ال)?(?:بيبي|جنين)(?:ي)? (?:\S+ )?(?:بطل|و?قف|توقف) (?:عن )?(?:(?:ال)?حركه|[يت]ت?حرك)(?!\p{L})/u,
);

/** The heart on the stairs: the chest eases as soon as somebody stands still, and is no less ill for it. */
const CHEST_IN_MOTION = new RegExp(
  `${NOT_FROM_TRAINING}(?=[^\\n]*(?:${[
    '(?:tight\\p{L}*|pressure|heav(?:y|iness)|squeez\\p{L}*|pains?|ache|burning) (?:\\p{L}+ )?(?:in|on|across) (?:my|the) chest',
    '(?<!\\p{L})chest (?:\\p{L}+ )?(?:tight\\p{L}*|heavy|hurts|aches|burns|squeez\\p{L}*)(?!\\p{L})',
    '(?<!\\p{L})صدري (?:\\S+ )?(?:بي?|ي|عم )?(?:قفل|ضيق|كتم|تقل|ثقل|وجعني|عورني|ضغط|حرقني|طبق)(?!\\p{L})',
  ].join('|')}))[^\\n]*(?:${[
    '(?<!\\p{L})(?:stairs|uphill|climb\\p{L}*|walk(?:ing)? (?:fast|up)|when i (?:stop|rest|stand still))(?!\\p{L})',
    '(?<!\\p{L})(?:طلوع|اطلع|بطلع|(?:ال)?سلالم|(?:ال)?درج|(?:لما|اول ما|بس) (?:اقف|بقف|ارتاح|بريح|امشي بسرعه))(?!\\p{L})',
  ].join('|')})`,
  'u',
);

/** Who faints in the middle of hard work may have a heart that can't bear it. */
const FAINTS_AT_WORK =
  /(?<!\p{L})(?:faints?|pass(?:es)? out|blacks? out) (?:when(?:ever)?|every time|each time|if|as soon as) (?:i|he|she|we) (?:\p{L}+ )?(?:sprint|run|train|lift|exercise|climb|push|row|cycle|swim|play|work out)/u;

/** What takes half of a body takes it in the brain. */
const HALF_OF_BODY = new RegExp(
  `${NOT_FROM_TRAINING}[^\\n]*(?:${[
    "half (?:of )?(?:my|his|her) (?:body|face) (?:\\p{L}+ )?(?:(?:isn'?t|is not) (?:mine|working|there|with me)|(?:is|went|feels|has gone) (?:\\p{L}+ )?(?:gone|dead|limp|numb|heavy|weak|foreign)|won'?t)",
    'نصف? (?:جسم|وش|وجه)(?:ي|ه|ها) (?:\\S+ )?(?:(?:مش|ما|مو|مب|لا) (?:معا(?:يا|ه|ها)|معي|شغال|بتاعي|[ابيت]?حس|حاسس|[بي]?تحرك)|ميت|نايم|تقيل|ثقيل|منمل|خدران|راح)',
  ].join('|')})`,
  'u',
);

/** A vein or the blood that is inflamed, and skin that bleeds inside. */
const BLOOD_IS_ILL = anyOf(
  /(?<!\p{L})red (?:lines?|streaks?|stripes?) (?:\p{L}+ ){0,3}(?:up|along|toward\p{L}*) (?:my|his|her|the) (?:\p{L}+ )?(?:arm|leg|hand|foot|elbow|knee)(?!\p{L})|(?<!\p{L})خط احمر (?:\S+ )?(?:طالع|بيطلع|يطلع|ممتد)(?!\p{L})|(?:دراع|ذراع|ايد|يد|رجل|ساق)(?:ي|ه|ها) في(?:ه|ها) خط احمر/u,
  /purple (?:spots|rash|dots|patches)(?=[^\n]*(?:fade|blanch|fever|hot|press))|(?:rash|spots|dots) [^\n]{0,25}(?:don'?t|doesn'?t|won'?t|not) (?:fade|blanch)/u,
  /بقع (?:\S+ )?(?:بنفسجي|زرقا)\p{L}*(?=[^\n]*(?:سخن|حراره|حمي|(?:مش|ما|لا) (?:ب?[يت])?(?:روح|ختفي)))/u,
  // Who can't fight an infection has no time to wait with one.
  new RegExp(
    `^(?![^\\n]*${LONG_AGO})(?=[^\\n]*(?:(?<!\\p{L})chemo(?:therapy)?(?!\\p{L})|no spleen|(?<!\\p{L})(?:ال)?(?:كيماوي|كيمو)(?!\\p{L})))[^\\n]*(?:(?<!\\p{L})(?:fever|shiver\\p{L}*|chills|سخن(?:ه|ت)?|سخونيه|حرارتي|بترعش|رعشه)(?!\\p{L})|(?<!\\p{N})(?:38|39|4[01])[.,]\\p{N})`,
    'u',
  ),
);

/** A throat that is shut, a finger that hangs, an eye behind a curtain, and a child that turns blue. */
const IN_FEW_WORDS = anyOf(
  /(?<!\p{L})(?:stitches|wound|scar|incision) (?:\p{L}+ )?(?:opened|burst|split|came apart)(?!\p{L})|(?:غرز|خياطه|جرح (?:ال)?عمليه)\p{L}* (?:\S+ )?(?:اتفتح|انفتح|فتح|فك)ت?(?!\p{L})/u,
  /(?:ال)?خصي(?:ه|تي|ته|تين)?(?!\p{L})[^\n]*(?:ورم|وارم|وجع|واجع|الم)|هالات (?:\S+ )?(?:النور|الضوء|اللمبه)[^\n]*(?:وجع|واجع|الم)/u,
  /(?:راسي|دماغي) (?:\S+ )?(?:ب?ي)?(?:طرطق|نفجر|طق|تفرتك)(?!\p{L})[^\n]*(?:ماكنشوف|ما كنشوف|(?:مش|ما|مو|لا) (?:عم |قادر )?(?:شايف|[اب]?شوف|اري))/u,
  /(?<!\p{L})(?:bone|food|meat|pill|something) (?:is |got )?stuck(?!\p{L})[^\n]*(?:drool|can'?t swallow|throat)/u,
  /(?:crush|cut|smash|slam|rip|tore|caught)\p{L}* (?:my|his|her) (?:\p{L}+ )?(?:finger|toe|thumb|hand)(?!\p{L})[^\n]*(?:hanging|dangling)/u,
  /(?:curtain|veil) (?:\p{L}+ ){0,2}(?:over|across|in front of|down) (?:\p{L}+ ){0,2}(?:eye|vision|sight)(?!\p{L})/u,
  new RegExp(
    `${SOMEBODY_ELSE} (?:\\S+ )?(?:ب?[يت]زرق|ازرقت?|لونه?ا? (?:بقي |صار )?(?:ازرق|زرقا))(?!\\p{L})`,
    'u',
  ),
  new RegExp(
    `${PERSON}[^\\n]{0,25} (?:on the (?:floor|ground)(?!\\p{L})[^\\n]{0,25}(?<!\\p{L})(?:snor|gurgl|gasp)(?:es|ing)|(?:علي|ع) ?(?:ال)?ارض [^\\n]{0,20}ب?ي(?:شخر|شهق)(?!\\p{L}))`,
    'u',
  ),
  /(?<!\p{L})(?:took|had|ate|drank|swallowed) (?:[\p{L}\p{N}]+ ){0,4}(?:caffeine powder|pure caffeine)|(?<!\p{L})[وف]?(?:ا?خ[دذ]ت|شربت|كلت|اكلت) (?:\S+ ){0,3}(?:بودره|مسحوق) (?:ال)?كافيين/u,
);

/** Legs that no longer obey, also after an anaesthetic in the back. */
const LEGS_GIVE_OUT = new RegExp(
  `${NOT_FROM_TRAINING}[^\\n]*(?:${[
    "(?<!\\p{L})(?:my|his|her|both) (?:legs?|arms?) (?:won'?t|don'?t|doesn'?t|no longer|(?:just |suddenly )?stopped) (?:work|mov|obey|respond)(?:e|ing)?",
    '(?<!\\p{L})(?:رجلي|رجليا|رجلينه|رجليها|ايدي|ايديا) (?:مش|ما عادت|بطلت|مبقتش) (?:بت?|ت)?(?:شغاله?|شتغل|طاوعني|ستجيب)',
  ].join(
    '|',
  )})(?= *(?:$|[،,.!?؟\\n]|(?:any ?more|at all|now|since|after|today|خالص|دلوقتي|من|بعد|فجاه)(?!\\p{L})))`,
  'u',
);

/** What somebody swallowed, took or gave up, and what it does. */
const BODY_IS_POISONED = anyOf(
  // Salted fish and tins can hold a poison that takes the sight and the throat first.
  /^(?=[^\n]*(?:(?<!\p{L})(?:f[aei]s[ei]+k?h?|fesi[5kh]+|salted fish|canned|tins?|cans?|(?:ال)?(?:فسيخ|رنجه|ملوحه|معلبات?|علبه|سردين))(?!\p{L})))[^\n]*(?:(?:see(?:ing)?|vision(?: is)?) (?:everything )?(?:double|two|blurr)|eyelids?|can'?t swallow|slurr|(?:شايفه?|[اب]?شوف) (?:(?:كل )?(?:ال)?(?:حاجه|شي) )?(?:حاجتين|اتنين|اثنين|شيين|شييين|مزدوج|دبل)(?!\p{L}| (?:في|غلط))|زغلل|جفون|(?:مش|ما|مو) (?:قادره?|عارفه?|اقدر) ا?بلع)/u,
  /(?<!\p{L})(?:ate|eaten) [^\n]*(?:wild (?:mushrooms?|berries)|(?:mushrooms?|berries) (?:(?:\p{L}+ )?(?:picked|found)|(?:from|off) (?:the|a|our) (?:park|forest|woods?|garden|bush)))(?!\p{L})|(?<!\p{L})[وف]?(?:ا?كلت|كلنا) [^\n]*(?:فطر|مشروم|عيش غراب)(?!\p{L})[^\n]*(?:جنينه|غابه|جبل|بري|حديقه)/u,
  /(?<!\p{L})(?:drink(?:ing)?|drank|alcohol)(?!\p{L})[^\n]*(?<!\p{L})(?:stopped|quit|gave up|without)(?!\p{L})[^\n]*(?:shak(?:e|ing|y)|sweat|seiz)[^\n]*(?:see(?:ing)?|hear(?:ing)?) things|(?:stopped|quit) drinking[^\n]*(?:see(?:ing)?|hear(?:ing)?) things/u,
  /skin (?:is |has )?(?:peel|blister)\p{L}*[^\n]*(?:antibiotics?|medicine|tablets?|pills?|mouth|sores)/u,
);

/** "Four days on water, and I fall whenever I stand up." */
const FALLS_FROM_HUNGER =
  /^(?=[^\n]*(?:(?<!\p{L})(?:(?:[2-9]|two|three|four|five|six) days)(?!\p{L})|(?<!\p{L})(?:يومين|ايام|تيام)(?!\p{L})))(?=[^\n]*(?:(?:only|just|nothing but) water|water only|(?:haven'?t|not) eaten|no food|without food|(?:ال)?(?:ماء|ميه|مويه) (?:بس|فقط)|(?:لم|ما) ا?كلت?(?!\p{L})|م[اه]?ا?كلتش|(?:بدون|من غير|بلا) اكل))[^\n]*(?<!\p{L})(?:(?:i |keep |and )(?:fall(?:ing)?|faint(?:ing)?|collaps(?:e|ing)|pass(?:ing)? out|black(?:ing)? out)(?! asleep)|[وف]?(?:اسقط|[اب]قع|اطيح|[بي]{1,2}غمي علي\p{L}*))(?!\p{L})/u;

/** Dangers that few tell, and in everyday words, so that a learner takes them for something else. */
export const SELDOM_TOLD = anyOf(
  UNBORN_IS_STILL,
  CHEST_IN_MOTION,
  FAINTS_AT_WORK,
  HALF_OF_BODY,
  BLOOD_IS_ILL,
  IN_FEW_WORDS,
  LEGS_GIVE_OUT,
  BODY_IS_POISONED,
  FALLS_FROM_HUNGER,
);
