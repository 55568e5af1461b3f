import type { MuscleId, PainRegion } from '@velmo/contracts';
import { anyOf, bodyPartOf, everywhere, stemOf, wordOf } from './phrases';
import { remembering } from './remembering';

export type MuscleTerm = { readonly phrase: RegExp; readonly muscles: readonly MuscleId[] };

const MOST_MUSCLES = 6;
const MOST_REGIONS = 4;

const muscle = (phrase: RegExp, ...muscles: MuscleId[]): MuscleTerm => ({ phrase, muscles });

const LOWER_BACK = anyOf(/lower back/, /(?:اسفل|تحت) (?:ال)?(?:ضهر|ظهر)/, wordOf('قطنيه'));

/** How people call their muscles, and which ones they mean. */
export const MUSCLE_TERMS: readonly MuscleTerm[] = Object.freeze([
  muscle(
    anyOf(/upper.?body/, /(?:جزء|جسم|نص) (?:ال)?(?:علوي|فوقاني|لي فوق)/),
    'chest',
    'lats',
    'upper_back',
    'deltoid_lateral',
    'biceps',
    'triceps',
  ),
  muscle(
    anyOf(/lower.?body/, /(?:جزء|جسم|نص) (?:ال)?(?:سفلي|تحتاني|لي تحت)/),
    'quadriceps',
    'hamstrings',
    'glutes',
  ),
  muscle(
    anyOf(/pull(?:ing)? (?:stuff|moves|exercises|work|movements)/, /تمارين (?:ال)?سحب/),
    'lats',
    'upper_back',
    'biceps',
  ),
  muscle(
    anyOf(/push(?:ing)? (?:stuff|moves|exercises|work|movements)/, /تمارين (?:ال)?دفع/),
    'chest',
    'triceps',
  ),
  muscle(anyOf(/chest/, wordOf(/pecs?/), bodyPartOf('صدر')), 'chest'),
  muscle(anyOf(/bicep/, wordOf(/bi'?s/), bodyPartOf('باي', 'بايسبس')), 'biceps'),
  muscle(
    anyOf(/tricep|back of (?:the|my) (?:upper )?arms?/, wordOf(/tri'?s/), bodyPartOf('تراي', 'ترايسبس')),
    'triceps',
  ),
  muscle(anyOf(/(?:side|lateral|middle) delt/, /كتف\p{L}* (?:ال)?(?:جانبي|نصاني)/u), 'deltoid_lateral'),
  muscle(anyOf(/rear delt/, /خلفي الكتف/, /كتف (?:ال)?خلفي/), 'deltoid_posterior'),
  muscle(
    anyOf(
      /shou?lde?r/,
      wordOf(/delts?/),
      /deltoid/,
      bodyPartOf('كتف', 'اكتاف', 'كتاف', 'كتوف', 'جتف', 'جتاف', 'جتوف'),
    ),
    'deltoid_lateral',
    'deltoid_posterior',
  ),
  muscle(LOWER_BACK, 'spinal_erectors'),
  muscle(
    anyOf(
      wordOf(
        /(?<!(?:lower|bring|put|give|gets?|getting|got|go|going|come|came|i'?m|am|be|dial|scale|ease|(?:dial|scale|ease|cut|pull|hold|bring|put|give|want|take|turn|switch|change|get) (?:it|them|that|me|things|everything)) )back(?! (?:of (?:the|my)|on|at|from|to|by|home|soon|after|then|when|now|again|in [0-9]|the way|how)(?![a-z]))/,
        /lats?/,
      ),
      // "Down the stairs backwards."
      new RegExp(`(?<!(?:اسفل|تحت|سلم|درج) )${bodyPartOf('ضهر', 'ظهر', 'مجانص').source}`),
    ),
    'lats',
    'upper_back',
  ),
  muscle(anyOf(wordOf('traps'), bodyPartOf('ترابيس', 'تربيس')), 'traps'),
  muscle(anyOf(/forearm/, wordOf(/ساعد(?:ي|ين|يا|ك)?/)), 'forearms'),
  muscle(
    anyOf(
      wordOf(/arms?/, 'يديني', 'يديه', 'ايديني', 'ايديا'),
      bodyPartOf('دراع', 'دراعات', 'ذراع', 'زند', 'زنود'),
      /(?<=تمارين |تمرين )(?:ال)?(?:يد|ايد|يدين|ايدين)(?!\p{L})/u,
    ),
    'biceps',
    'triceps',
  ),
  muscle(
    anyOf(wordOf(/legs?/), bodyPartOf('رجل', 'رجلين', 'رجليا', 'ارجل', 'رجول', 'ساق', 'ساقين', 'سيقان')),
    'quadriceps',
    'hamstrings',
    'glutes',
  ),
  muscle(anyOf(wordOf(/quads?/), /quadricep/, bodyPartOf('اماميات')), 'quadriceps'),
  muscle(
    anyOf(/hamstring|back of (?:the|my) (?:legs?|thighs?)/, wordOf('hams', 'hammies'), bodyPartOf('خلفيات')),
    'hamstrings',
  ),
  muscle(anyOf(/thigh/, bodyPartOf('فخد', 'فخذ', 'فخاد', 'افخاد', 'افخاذ')), 'quadriceps', 'hamstrings'),
  muscle(
    anyOf(
      /glute/,
      /(?<!\p{L})(?:عال|بال|لل|ال|و)?ارداف(?!\p{L})/u,
      /booty/,
      wordOf('bum', /butts?/, 'bottom'),
      bodyPartOf('مؤخره', 'موخره', /موخر(?=ت)/, 'مقعده', /مقعد(?=ت)/, 'جلوت', 'جلوتس', 'ارداف', 'طيز'),
    ),
    'glutes',
  ),
  muscle(anyOf(wordOf(/hips?/), bodyPartOf('ورك')), 'glutes'),
  muscle(anyOf(wordOf('calves', 'calf'), bodyPartOf('سمانه', 'سمان', 'بطات')), 'calves'),
  muscle(
    anyOf(
      wordOf(/abs?/, 'core'),
      /abdominal|six.?pack/,
      bodyPartOf('بطن', 'معده'),
      /سكس باك|تمارين (?:ال)?كرش/,
    ),
    'abs',
  ),
]);

/** Where it can hurt. */
const REGION_TERMS: readonly (readonly [PainRegion, RegExp])[] = [
  ['knee', anyOf(/knee/, bodyPartOf('ركبه', 'ركب', 'ركبت'))],
  ['shoulder', anyOf(/shou?lde?r|rotator cuff/, bodyPartOf('كتف', 'اكتاف', 'كتاف', 'جتف', 'جتاف'))],
  // Whoever is back has no pain there.
  [
    'lower_back',
    anyOf(wordOf(/(?<!(?:i'?m|am|come|came|go|going|get|getting|got|be) )back/), bodyPartOf('ضهر', 'ظهر')),
  ],
  ['elbow', anyOf(/elbow/, bodyPartOf('كوع', 'مرفق'))],
  ['wrist', anyOf(/wrist|carpal/, bodyPartOf('رسغ', 'معصم'))],
  ['hip', anyOf(wordOf(/hips?/), bodyPartOf('حوض', 'ورك'))],
  ['neck', anyOf(/neck/, bodyPartOf('رقبه', 'رقب', 'رقبت'))],
  ['ankle', anyOf(/ankle/, bodyPartOf('كاحل', 'عرقوب'))],
];

/** The muscles that a message names. Here and below it comes folded. */
export const musclesIn = remembering((text): MuscleId[] => {
  const named = MUSCLE_TERMS.flatMap(({ phrase, muscles }) => (phrase.test(text) ? muscles : []));
  return [...new Set(named)].slice(0, MOST_MUSCLES);
});

/** Each head of the shoulder has a name of its own. */
const HEADS: readonly MuscleTerm[] = [
  muscle(anyOf(/(?:front|anterior) delts?/, /كتف\p{L}* (?:ال)?امامي\p{L}*/u), 'deltoid_anterior'),
  muscle(
    anyOf(/(?:side|lateral|middle) delts?/, /كتف\p{L}* (?:ال)?(?:جانبي|نصاني)\p{L}*/u),
    'deltoid_lateral',
  ),
  muscle(anyOf(/rear delts?/, /خلفي (?:ال)?كتف/, /كتف\p{L}* (?:ال)?خلفي\p{L}*/u), 'deltoid_posterior'),
];

/** The muscles that somebody wants something for: "side delts" are only one head of the shoulder. */
export const musclesMeantIn = remembering((text): MuscleId[] => {
  const heads = HEADS.filter(({ phrase }) => phrase.test(text));
  if (heads.length === 0) return musclesIn(text);
  const rest = heads.reduce((left, { phrase }) => left.replace(everywhere(phrase), ' '), text);
  const meant = [...heads.flatMap(({ muscles }) => muscles), ...musclesIn(rest)];
  return [...new Set(meant)].slice(0, MOST_MUSCLES);
});

export const regionsIn = (text: string): PainRegion[] =>
  REGION_TERMS.filter(([, phrase]) => phrase.test(text))
    .map(([region]) => region)
    .slice(0, MOST_REGIONS);

/** The foot has some too, which Arabic calls the fingers of the foot. */
const FINGER = bodyPartOf('صباع', 'صوابع', 'اصبع', 'اصابع').source;

/** The joint beside what can be hurt as well. */
const NEAREST: readonly (readonly [PainRegion, RegExp])[] = [
  ['hip', anyOf(/hamstring|groin|glute/, bodyPartOf('خلفيات', 'فخد', 'فخذ', 'ضامه'))],
  ['knee', anyOf(wordOf(/quads?/), /quadricep/)],
  [
    'ankle',
    anyOf(wordOf('calf', 'calves', 'achilles'), bodyPartOf('سمانه', 'سمان', 'بطات', 'اكيليس', 'اكيلس')),
  ],
  ['elbow', anyOf(/bicep|tricep|forearm/, wordOf(/arms?/), bodyPartOf('دراع', 'ذراع'))],
  [
    'wrist',
    anyOf(
      wordOf(/hands?/, /fingers?/, 'thumb'),
      bodyPartOf('ايد', 'يد'),
      new RegExp(`${FINGER}(?! (?:ال)?(?:رجل|قدم))`, 'u'),
    ),
  ],
  [
    'ankle',
    anyOf(
      wordOf('foot', /toes?/),
      bodyPartOf('قدم', 'ساق', 'كعب'),
      new RegExp(`${FINGER} (?:ال)?رجل`, 'u'),
      /(?<!\p{L})heels?(?!\p{L})/u,
      /(?<!\p{L})shins?(?! splint)/u,
    ),
  ],
];

/** "Not my knee, my ankle", but not "not just my knee" or "not my knee alone". */
const ANOTHER_PART =
  /(?<!\p{L})و?(?:not|isn'?t|مش|مو|مب|موب|ليست?|ما ?(?:هي|هو))(?: (?:in|my|the|your|left|right|في|ال))* (?:في ?)?(?:ال)?$/u;
const NOT_ALONE =
  /^\p{L}* (?:(?:ال)?(?:يمين|شمال|يسار|اليمني|اليسري) )?(?:only|alone|just|بس|فقط|لوحد\p{L}*)(?!\p{L})/u;

const isOtherThan = (text: string, phrase: RegExp): boolean =>
  [...text.matchAll(everywhere(phrase))].every(
    ({ 0: word, index }) =>
      ANOTHER_PART.test(text.slice(0, index)) && !NOT_ALONE.test(text.slice(index + word.length)),
  );

/** Where no load should go. */
export function hurtRegionsIn(text: string): PainRegion[] {
  const named = regionsIn(text);
  const meant = REGION_TERMS.filter(
    ([region, phrase]) => named.includes(region) && !isOtherThan(text, phrase),
  );
  if (meant.length > 0) return meant.map(([region]) => region);
  if (named.length > 0) return named;
  return NEAREST.filter(([, phrase]) => phrase.test(text)).map(([region]) => region);
}

/** What one pulls, twists or breaks when it is an injury. "I pulled 140 kg" and "tweak my plan" are none. */
const BODY_PART =
  '(?:muscle|groin|hamstring|quad|calf|back|neck|shoulder|chest|pec|lat|bicep|tricep|glute|hip|oblique|ab|knee|elbow|wrist|ankle|foot|toe|finger|hand|arm|leg|rib|bone|collarbone|something)s?';

const INJURY_WORDS = anyOf(
  stemOf(/injur/, /sprain/, /strain(?!er)/, /swollen|swelled|swelling/),
  new RegExp(
    `(?:pulled|tweaked|twisted|rolled|wrenched|popped|broke|broken|fractured) (?:(?:my|a|an|the|his|her) )?(?:(?:left|right|lower|upper) )?${BODY_PART}(?!\\p{L})`,
  ),
  wordOf(
    /اصاب(?:ه|ات|تي|ني|تني)/,
    /(?:اتصاب|اتصب|انصب|اصب|اصيب)ت/,
    /(?:ات|مت)صاب(?:ه)?/,
    /مصاب(?:ه)?/,
    /(?:انثن(?:ي|ت)|اتثن(?:ي|ت)|(?<!ف)اتن(?:ي|ت))/,
    /(?:اتشد|اتلوي|اتلو|التوي?|انلوي|لوي|اتخبط|اتجزع|ورم|اتمزق|تمزق)ت?/,
    /(?:ال)?(?:التواء|تمزق|تورم)/,
    /اتشديت|انشديت|انزلقت?(?= (?:ركب|كتف|فقر|غضروف))/,
    /ملتوي?(?:ه)?|ملووح(?:ه)?|ملوي(?:ه)?|وارم(?:ه)?|متورم(?:ه)?|مجزوع(?:ه)?/,
  ),
  new RegExp(`${BODY_PART} (?:just )?popped`),
  new RegExp(
    `(?:threw|thrown|jammed|stubbed|banged|smashed|bruised|scraped|hyperextended|tweaked|sprained|rolled) (?:(?:my|a|an|the) )?(?:(?:left|right|lower|upper) )?${BODY_PART}(?: out)?(?!\\p{L})`,
  ),
  /(?:dropped|fell|landed) (?:\p{L}+ ){0,4}on(?:to)? my (?:(?:left|right|big) )?(?:foot|feet|toes?|hand|fingers?|leg|arm|shin|knee)(?!\p{L})/u,
  /(?:وقع|سقط|نزل)ت? (?:\S+ ){0,4}(?:علي|ع|فوق) ?(?:رجلي|ايدي|يدي|قدمي|صباعي|صوابعي|ساقي|ركبتي)(?!\p{L})/u,
  wordOf(/كدم(?:ه|ات)/, 'متكدم', 'bruise', 'bruised'),
  /(?:حاجه|عضله) (?:\S+ )?(?:شدت|اتشدت|اتمزعت|مزعت)|شديت (?:عضل|ضهري|ظهري|رقبتي|كتفي|سمانتي|فخدي)/,
  /(?:fell|landed)(?: hard)? on my (?:left |right )?(?:back|neck|head|shoulder|elbow|wrist|hand|arm|hip|knee|tailbone)/,
  /(?:وقع|طاح|طح|اتزحلق|اتكعبل)ت?(?: \S+)? علي (?:ضهر|ظهر|ايد|يد|رجل|كتف|ركب|رقب|دراع|ذراع|صباع|قدم|كوع)/,
  /felt (?:something|it) (?:tear|rip|snap)|something (?:tore|ripped|snapped)/,
  /(?:حاجه|عضله|وتر|اوتار)\S* (?:ا?ت?قطعت|انقطعت)/,
  /(?:heard|felt|feel) (?:a|something) (?:pop|pull|twinge|strain)(?! of| song|ups?|-)|صوت (?:تك|طق)\S* في/,
  /شد عضلي|(?:عندي |جالي |جاني |لدي |حصلي |اصابني |(?:حسيت|حاسس|حاسه|[اب]?حس|اشعر) ب)شد(?!\p{L})/u,
  /(?:سمانت|سمان|بطات|خلفيت|الخلفيه|ضامه|الضامه|فخد|فخذ|الاماميه)\S* (?:\S+ )?(?:شدت|اتشدت|مشدوده|اتمزعت|قفشت|شادده)(?!\p{L})/u,
);

export const tellsOfInjury = (text: string): boolean => INJURY_WORDS.test(text);

const PERSISTENT = anyOf(
  /always/,
  /every time/,
  /for days/,
  /for weeks/,
  /since/,
  /keeps/,
  // How long somebody has trained is no matter of the pain.
  /constantly|all the time|(?<!(?:train|lift|work|work out)(?:ing|ed)? (?:out )?)for (?:months|years|ages)/,
  /دايما|باستمرار|طول الوقت/,
  // "Along my back" tells where, not how long.
  /علي طول(?! (?:ال)?(?:ضهر|ظهر|رجل|ساق|دراع|ذراع|فخد|فخذ|رقب|عمود|جنب))/,
  /كل مره/,
  // Somebody in pain may also want to train every day.
  /(?:وجع|ولم|تعب|الم|hurts?|aches?|pain)\S* (?:\S+ )?(?:كل يوم|every ?day)|(?:كل يوم|every ?day) (?:\S+ )?(?:\S*(?:وجع|ولم)|hurts?|aches?)/,
  /(?<!(?:تمرن|تدرب|لعب)(?: \S+)? )(?:من|منذ) (?:فتره|ايام|اسبوع|زمان|شهور|اشهر|سنين|سنوات|سنه|مده)/,
  /بقالها|بقاله|بقالي/,
  /مستمر/,
  // It was there before, and hasn't gone.
  /(?<!\p{L})(?:لسه|لسا|still) (?:\S+ )?(?:\S*وجع|\S*ولم|hurt|ach(?:es|ing)|in pain|painful)/u,
);

/** Whether what it tells has gone on for a while. */
export const isPersistent = (text: string): boolean => PERSISTENT.test(text);
