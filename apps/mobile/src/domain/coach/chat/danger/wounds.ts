/*
 * Recognises tellings of injury in English and Arabic messages: cracks, breaks, dislocations,
 * cuts, burns and limbs that no longer bear weight. The entries of WOUNDED hold the phrasings, and
 * tellsOf turns that list into the one matcher exported at the end. Some entries are a phrase that
 * stands by itself; others set a body part or a wound in "of" beside what befell it in "is", and a
 * few add "unless" for training, food or price talk. CRACKED_AND_STUCK and WENT_IN_DEEP are
 * exported and also serve as entries, so a change to either reaches both uses, and they must stay
 * above the list, which reads them while the module loads.
 */
import { anyOf, bodyPartOf, stemOf, wordOf } from '../phrases';
import { NOT, type Sign, tellsOf } from './signs';

/** What cracked, and hasn't moved since. */
export const CRACKED_AND_STUCK = anyOf(
  /(?:pop(?:ped)?|snap(?:ped)?|crack(?:ed)?)(?!\p{L})[^\n]*(?:can'?t|cannot|won'?t) (?:lift|raise|bend|straighten|move)/u,
  /(?<!\p{L})(?:طق|طقطق|فرقع)ت?(?!\p{L})[^\n]*(?:مش|ما|مو|لا) (?:قادره?|عارفه?|اقدر|بعرف|اعرف|استطيع) (?:ا?رفع|ا?حرك|ا?تني|ا?ثني|ا?فرد)/u,
);

/** A bone that has come through the skin. */
export const BONE_SHOWS =
  /(?:ال)?ع[ضظ]م(?:ه|ي|تي)? (?:\S+ )?(?:طالع|باين|خارج|ظاهر|بارز)\S*|bones? (?:is |are )?(?:sticking|poking|coming) (?:out|through)|(?:can|could) see (?:the|my) bone(?!\p{L})/u;

/** A nail brings in what a clean cut doesn't. */
export const WENT_IN_DEEP =
  /(?<!\p{L})(?:nail|screw|needle|knife|glass|hook|thorn)(?: gun)? (?:\p{L}+ ){0,2}(?:through|into|in) my (?:\p{L}+ )?(?:foot|hand|leg|arm|finger|toe|heel)(?!\p{L})|(?:مسمار|دبوس|ازاز|زجاج|سكينه?|ابره|شوكه)\S* (?:دخلت?|غرزت?|خرمت?) (?:\S+ )?(?:في |ف|ب)?(?:رجل|ايد|يد|قدم|كعب|صباع)/u;

/** What people break, tear and twist. */
const WOUNDED: readonly Sign[] = [
  ...[{ of: CRACKED_AND_STUCK }, { of: WENT_IN_DEEP }],
  // By name.
  {
    of: anyOf(
      /(?:pops?|popped) out|(?:بيطلع|طلع|خرج) من مكانه/,
      /(?:ايد|رجل|دراع|صباع|ضلع|كتف|رسغ|كاحل|كوع)\S* (?:\S+ )?(?:مكسور|اتكسر)/,
      wordOf(
        /مجروحه?/,
        /متعوره?/,
        'اتعورت',
        'جرح',
        'جروح',
        'كسر',
        'كسور',
        'خلع',
        /اتخلع(?:ت)?/,
        /مخلوع(?:ه)?/,
      ),
      stemOf(
        /fractur/,
        /dislocat/,
        'torn',
        /broken (?:bone|arm|leg|wrist|ankle|rib|finger|toe|foot|hand|collarbone)/,
      ),
    ),
  },
  {
    of: anyOf(
      bodyPartOf(
        'ايد',
        'يد',
        'رجل',
        'دراع',
        'ذراع',
        'صباع',
        'صوابع',
        'اصبع',
        'اصابع',
        'كتف',
        'كوع',
        'رسغ',
        'معصم',
        'ركبه',
        'ركبت',
        'كاحل',
        'ضلع',
        'ضلوع',
        'عضم',
        'عضمه',
        'عظم',
        'عظمه',
        'مناخير',
        'انف',
        'فك',
        'كعب',
        'قدم',
        'ساق',
        'ترقوه',
        'سنان',
        // Without its ending it is also a year.
        /سن(?=ي)/,
        'ضافر',
        'ضفر',
        'عين',
        'وش',
        'عضله',
        'عضلت',
        'وتر',
        'اربطه',
        'باي',
        'سمانه',
        'سمانت',
        'خلفيه',
      ),
      /(?:my|a|^|^the) ?(?:left |right )?(?:arm|leg|wrist|ankle|fingers?|toes?|thumb|hand|foot|shoulder|elbow|knee|collarbone|ribs?|nose|jaw|tooth|teeth|nail|bicep|pec|hamstring|quad|calf|achilles|heel|bone|shin|kneecap|muscle)s?(?!\p{L})/u,
    ),
    is: anyOf(
      /(?<!\p{L})[وف]?(?:(?:ات|ان)كس(?:ر|ور)|مكسور)(?:ت|ه)?(?!\p{L})|(?:ات|ان|م)(?:خلع|خلوع|عوج)|(?:طلع|خرج|نط|نزل|راح)ت? (?:(?:من|بره) ?مكان|و ?(?:دخل|رجع))|شكله?ا? (?:غريب|مش طبيعي|مو طبيعي)/u,
      /(?<!\p{L})[وف]?(?:ات|ان)(?:قطع|مزق|مزع|فك|ملخ|فكش|فدغ|عفص|فعص|شرخ|خبط|تفخ|لف|لوي|لوت|هرس|فرم|حشر|جزع|قلب|تني|كسح|لوح)(?:ت)?(?!\p{L})|(?<!\p{L})[وف]?(?:باين|بارز|(?<!انا )طالع|ازرق|زرقا)ه?(?!\p{L})|(?:سمعت|حسيت ب|مع) ?(?:صوت )?(?:طقه|طق|تكسير|فرقعه|تك|قطع)(?!\p{L})|سمعت صوت|عمل(?:ت)? صوت|(?<!\p{L})[وف]?(?:اتشال|انشال|شرخ|فكشت|خبطت?) (?:في )?/u,
      /bent (?:the wrong|backwards|sideways)|deformed|wrong (?:way|angle)|weird angle|(?:is|looks) crooked|sticking out|(?:^|i )(?:think i )?tore|snap(?:ped)?(?!\p{L})|ruptured|crushed|smashed|(?:turned|is|went) (?:blue|purple|black)|(?:is|are|feels|looks|was|it'?s) (?:\p{L}+ )?(?:broken|dislocated|sprained|torn|fractured)|a (?:lump|pop|crack|snap|tear|crunch)(?!\p{L})|(?:on|to) the side of|sliced|slit open|split open|open (?:on|with)|(?:^|i )(?:broke|fractured)/u,
    ),
  },
  {
    of: anyOf(
      /wound|gash|(?:a|the|my|deep|bad) cut(?!\p{L})|laceration|burned my|burnt my|blister/u,
      wordOf('جرح', 'غرز', 'حرق', 'كدمه'),
    ),
    is: anyOf(
      /won'?t (?:close|heal)|dripping|deep|infect|pus|stitches|open|bone|smell/u,
      /عميق|مفتوح|مش بيلم|ملتهب|صديد|خياطه|وارم|ايدي|رجلي|درجه/u,
    ),
    unless: /on a cut|دهون|سعر/u,
  },
  {
    of: /burn(?:ed|t) my (?:hand|fingers?|foot|face)(?!\p{L})|(?:كسرت|خلعت|لويت|جزعت|قطعت|حرقت) (?:ايد|يد|رجل|ساق|قدم|اصبع|عظم|انف|دراع|ذراع|صباع|كتف|كوع|رسغ|كاحل|ضلع|ركبت|عضم|سنت)\S*|(?:محتاجه?|عايزه?|لازم) (?:ال)?(?:خياطه|غرز)|needs? stitches|(?:كتفي|ركبتي|كوعي) (?:فلت|دخل)ت?(?: جوه| مني|(?= *$))|(?:bicep|pec|calf|hamstring|quad|muscle)s? (?:has |is |just )?(?:rolled|balled|bunched|curled|slid) up|(?:felt|heard) (?:something|a) (?:\p{L}+ )?(?:rip|tear|tore|pop|snap|give|crack)(?! in my (?!chest|back|neck|groin))|(?:حسيت|سمعت) (?:ب ?)?(?:ان )?(?:ب?حاجه|ب?شي) (?:\S+ )?(?:ا[تن]قطع|طق|فرقع|ا[تن]مزق|ا[تن]مزع|نط|ا[تن]خلع|ا[تن]كسر)|see (?:the|my) bone|(?:wet|peed) myself(?! laugh)/u,
  },
  {
    of: anyOf(
      /can'?t (?:put|bear) (?:any |much )?weight|can'?t (?:stand|walk|step) on/u,
      new RegExp(`(?:${NOT}|مقدرش |معرفش )(?:ادوس|دوس|اقف علي رجل|امشي|احط رجلي)(?!\\p{L})`),
    ),
    unless: /leg day|squats?|lunges?|workout|تمرين|سكوات|ايديا|علي ايدي/u,
  },
];

/**
 * Built once, at load, from entries that lean on each other. "Felt a pop in my knee" is refused by
 * the long standalone pattern, whose lookahead lets "in my" pass only before chest, back, neck or
 * groin; the body-part entry has it instead, with "my knee" as its part and "a pop" as what
 * happened. Those four places aren't among that entry's English parts, so "felt a pop in my chest"
 * needs the standalone pattern. Whoever adds a part to one should look at the other. Likewise
 * "can't walk on" fits the last entry, while "can't walk on leg day" also fits its "unless".
 */
export const tellsOfWound = tellsOf(WOUNDED);
