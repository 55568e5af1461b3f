import type { LocalizedText } from '@velmo/contracts';
import { anyOf } from '../phrases';

type Advice = readonly (readonly [words: RegExp, LocalizedText])[];
const firstFor = (advice: Advice, text: string): LocalizedText | undefined =>
  advice.find(([words]) => words.test(text))?.[1];

/** What whoever is there does until the ambulance comes: one thing, the first that fits. */
export const firstAidFor = (text: string): LocalizedText | undefined => firstFor(FIRST_AID, text);

const FIRST_AID: Advice = [
  [
    anyOf(
      /(?:not|isn'?t|stopped) breathing|no pulse/,
      /(?:مش|ما|لا|مب) ?ب?[يت]تنفس|مبيتنفسش|(?:مفيش|ما فيه|لا) (?:نبض|نفس)/,
    ),
    {
      ar: 'مفيش نفس؟ اضغط جامد وبسرعة على نص الصدر لحد ما الإسعاف توصل.',
      en: 'No breath? Push hard and fast on the middle of the chest until the ambulance comes.',
    },
  ],
  [
    anyOf(
      /(?:passed out|unconscious|wo?n'?t wake|isn'?t waking|can'?t wake|unresponsive)/,
      /مغمي علي|فاقد (?:ال)?وعي|مش راضيه? [يت]صحي|مبيصحاش|مش بيصحي|ما يصحي|مش ب[يت]رد|ما يرد/,
    ),
    {
      ar: 'خلّي حد جنبه، وعلى جنبه لو بيتنفس، ومن غير أكل ولا شرب.',
      en: 'Someone should stay there: on the side if breathing, with nothing to eat or drink.',
    },
  ],
  [
    anyOf(
      /(?:sugar|glucose|meter)[^\n]{0,30}(?:low|drop|crash|(?<![\d.])(?:[2-6]\d|[1-3](?:\.\d)?)(?![\d.]))|hypo(?!\p{L})/u,
      /سكر[^\n]{0,20}(?:واطي|نازل|نزل|هابط|هبط|منخفض|(?<![\d.])(?:[2-6]\d|[1-3]\.\d)(?![\d.]))|هبوط (?:في )?(?:ال)?سكر/,
    ),
    {
      ar: 'السكر الواطي محتاج عصير أو سكر حالاً، قبل أي حاجة.',
      en: 'Low sugar needs juice or sugar right now, before anything else.',
    },
  ],
  [
    anyOf(
      /swallow(?:ed)? (?:a|the|some|my|his|her|\d)|bleach|overdos|(?:pills|tablets|poison|cleaner|detergent)(?!\p{L})/u,
      /بلع|كلور|ديتول|منظف|مبيد|(?<!\p{L})سم(?!\p{L})|حبوب|برشام|شريط|جرعه زايده/u,
    ),
    {
      ar: 'بلاش ترجيع بالعافية، وخلّي العلبة معاك للدكتور.',
      en: "Don't force vomiting, and keep the packet for the doctor.",
    },
  ],
  [
    anyOf(
      /(?:throat|lips?|tongue|face|eyes)[^\n]{0,30}(?:swell|swollen|puff|clos|tight|itch)|(?:swell|swollen|puff)[^\n]{0,20}(?:throat|lips?|tongue|face)|hives|anaphyla/,
      /(?:شفايف|شفاه|لسان|زور|حلق|وش|وجه)\S*[^\n]{0,20}(?:ورم|وارم|منفخ|نفخ|بيقفل|قفل|ضاق|انتفخ)/,
    ),
    {
      ar: 'لو معاك قلم أدرينالين، استخدمه حالاً.',
      en: 'If you have an adrenaline pen, use it right now.',
    },
  ],
  [
    anyOf(
      /(?:hit|bump|bang|knock|fell)[^\n]{0,30}(?:head|bed|stairs|sofa)|head[^\n]{0,20}(?:hit|bumped|banged|knock)/,
      /(?:وقع|طاح|سقط|اتخبط|خبط|ضرب)\S*[^\n]{0,25}(?:راس|دماغ|سلم|درج|سرير)/,
    ),
    {
      ar: 'بعد خبطة الراس لازم حد يفضل جنب المصاب، حتى وهو نايم.',
      en: 'After a knock to the head, someone has to stay close by, also during sleep.',
    },
  ],
  [
    anyOf(
      /(?:pee|urine|wee|piss)(?!\p{L})[^\n]{0,30}(?:brown|dark|coke|cola|tea|black|red)|(?:brown|dark|coke|cola) ?(?:colou?red)? (?:pee|urine|wee)/u,
      /(?:بول|ماي الحمام)\S*[^\n]{0,20}(?:غامق|بني|كولا|شاي|اسود|احمر)/,
    ),
    {
      ar: 'روح طوارئ النهارده، حتى لو الوجع محتمل.',
      en: 'Go to an emergency department today, even if the pain is bearable.',
    },
  ],
  [
    anyOf(
      /calf|one leg|my leg[^\n]{0,20}(?:swollen|hot)/,
      /(?:سمانه|سمانتي|رجلي)[^\n]{0,20}(?:وارم|سخن|منفوخ)/,
    ),
    {
      ar: 'بلاش مساج أو تمرين للرجل دي.',
      en: "Don't massage or train that leg.",
    },
  ],
  [
    anyOf(
      /sauna|heat(?:stroke)?(?!\p{L})|in (?:the|this) sun|stopped sweating/u,
      /(?:ال)?شمس|ضربه حر|(?:ال)?حر(?!\p{L})|وقف العرق|بطل يعرق/u,
    ),
    {
      ar: 'على الضل حالاً، وبرّد الجسم بمية.',
      en: 'Into the shade right now, and cool the body with water.',
    },
  ],
  [
    anyOf(
      /chest|heart|(?<!\p{L})(?:arm|jaw|face|mouth|smile|speech)(?!\p{L})/u,
      /صدر|قلب|دراع|ذراع|كلام|لسان|(?<!\p{L})(?:وشي|وجهي|بقي)(?!\p{L})/u,
    ),
    {
      ar: 'اقعد وارتاح، وخلّي حد تاني يسوق.',
      en: 'Sit down and rest, and let someone else drive.',
    },
  ],
];

/** What helps with an illness until somebody has seen them. */
export const untilSeen = (text: string): LocalizedText => firstFor(UNTIL_SEEN, text) ?? NOTHING_CHANGES;

const UNTIL_SEEN: Advice = [
  [
    anyOf(
      /(?:eyes?|skin)[^\n]{0,20}yellow|yellow(?:ish)? (?:eyes|skin)|jaundice|(?<!\p{L})(?:steroids?|tren(?:bolone)?|dbol|anavar|clen)(?!\p{L})/u,
      /(?:عين|جلد|وش|بشر)\S*[^\n]{0,20}(?:صفر|اصفر)|يرقان|صفره|ترينبولون|هرمونات|ستيرويد|منشطات/,
    ),
    {
      ar: 'روح لدكتور النهارده، وقوله على كل اللي بتاخده.',
      en: 'See a doctor today, and tell them everything you take.',
    },
  ],
  [
    anyOf(
      /(?:quit|stopped|came off|off) (?:taking )?(?:my|the) (?:\p{L}+ ){0,2}(?:pills?|meds?|medicines?|tablets|antidepressants|insulin|inhaler)/u,
      /(?:وقفت|بطلت|تركت|قطعت) (?:\p{L}+ )?(?:حبوب|دوا|دواء|علاج|الدوا|العلاج|الحبوب|الانسولين|ادويه)/u,
    ),
    {
      ar: 'كلّم النهارده الدكتور اللي كتبلك الدوا: فيه أدوية وقفها فجأة بيضر.',
      en: 'Call the doctor who prescribed it today: some medicines do harm when stopped at once.',
    },
  ],
  [
    anyOf(
      /(?<!\p{L})(?:lump|mole|blood(?! (?:pressure|sugar|tests?))|bleed\p{L}*|numb|night sweats|without trying|coughing for|cough for)(?!\p{L})/u,
      /كلكيعه|كتله|شامه|حسنه|(?<!\p{L}|ضغط )(?:ال)?دم(?!\p{L})|نزيف|منمل|تنميل|خدر|من غير دايت|بكح|كحه/u,
    ),
    {
      ar: 'روح لدكتور الأسبوع ده، حتى لو مش مضايقك.',
      en: 'See a doctor this week, even if it hardly bothers you.',
    },
  ],
  [
    anyOf(
      /fever|(?<!\p{L})(?:flu|covid|corona|infection|vomiting|diarrh\p{L}*|a (?:\p{L}+ )?cold)(?!\p{L})/u,
      /سخوني|حمي(?!\p{L})|انفلونز|كورونا|(?<!\p{L})(?:ال|دور )?برد(?!\p{L})|نزله|زكام|اسهال/u,
    ),
    {
      ar: 'ارتاح من التمرين لحد ما تبقى كويس يوم كامل.',
      en: "Rest from training until you've been well for a whole day.",
    },
  ],
  [
    /remind|alarm|فكرني|ذكرني|نبهني/,
    { ar: 'ولمواعيد الدوا، منبّه الموبايل أضمن.', en: "For medicine times, your phone's alarm is safer." },
  ],
  [
    anyOf(/throat|hives|itch|rash|allerg/, /زوري|حلقي|حساسي|بيهرش|حكه|طفح/),
    {
      ar: 'ابعد عن الأكلة دي، وقولّي اسمها عشان أشيلها من أكلك: «عندي حساسية من…».',
      en: "Keep away from that food, and tell me its name so that it leaves your meals: “I'm allergic to…”.",
    },
  ],
];
const NOTHING_CHANGES: LocalizedText = {
  ar: 'برنامجك زي ما هو؛ تقدر تستبعد أي حركة من المكتبة.',
  en: 'Your program stays as it is; you can leave out any movement in the library.',
};
