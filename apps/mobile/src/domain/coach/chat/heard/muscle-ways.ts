import type { MuscleId } from '@velmo/contracts';
import { musclesIn, musclesMeantIn } from '../body-words';
import { anyOf, everywhere } from '../phrases';
import { remembering } from '../remembering';

/** What is wished for the muscles that a text names; `unsaid` are named without a word of more or less. */
export type MuscleWays = Readonly<Record<Way | 'unsaid', readonly MuscleId[]>>;
type Way = 'more' | 'less' | 'kept';

const KEPT = anyOf(
  /as (?:it|they|he|she) (?:is|are)|tak(?:e|es|ing) over|do(?:es|ing)? all the work|(?<!\p{L})(?:same|leave|alone|stays?|(?:is|are|'?s) (?:already )?(?:fine|ok|okay|good|great|big) ?(?:already|enough)?(?= *(?:$|[,،.;]|but|now|already|enough))|keep(?= my| the| them| it))(?!\p{L})/u,
  /(?:زي|متل|مثل) ما|كما (?:هو|هي|هما|هم)|(?:في|علي) حال|(?<!\p{L})(?:سيب|خلي الباقي|مش مهم)/u,
  /(?<!\p{L})(?:than|next to|ahead of|compared|instead of|rather than|except|apart from|without|not|no|nah)(?!\p{L})/u,
  /(?<!\p{L})(?:من غير|بدون|دون|بدل|بدال|بالنسبه|مقارنه|جنب|الا|(?:ما ?)?عدا|باستثناء|مش|مو|مب|لا|لكن لا)(?!\p{L})/u,
);
const LESS = anyOf(
  /(?<!\p{L})(?:less|fewer|lighter|easier|reduce|cut|lower(?! body)|drop|(?<!(?:'?s|is|are|looks?|looking|feels?) (?:\p{L}+ )?)smaller|slimmer|shrink|enough|ease|(?<!too )easy on|(?:stay|keep|away) (?:\p{L}+ )?from|lay off|too hard (?:on|for)|overpower\p{L}*|tone down|dial|scale back|stop growing)(?!\p{L})/u,
  /(?<!\p{L})(?:only|just) once(?!\p{L})|مره (?:واحده )?(?:بس|فقط)(?!\p{L})|مره واحده (?:في|ب|كل) ?(?:ال)?اسبوع (?:بس|فقط)/u,
  /(?<!\p{L})(?:too|so|that) (?:much|many|big)(?!\p{L})|no more(?!\p{L})|(?:lose|ditch|bin) the|nothing (?:for|on)(?!\p{L})|remove|skip|at all(?!\p{L})|(?<!(?:باين|ظاهر|واضح)\p{L}* (?:\p{L}+ )?)(?:خالص|ابدا(?! ب(?:ال|تمرين)))(?!\p{L})|(?<=تبقي |يبقي |تصير |يصير )(?:ارفع|انحف)/u,
  /(?:قلل|تقليل|خفف|تخفيف|نقص|انقاص|احذف)|(?<!\p{L})(?:شل|اقل|اخف|اصغر|كفايه|كفايا|بلاش|[اتن]?بعد\p{L}{0,2} عن|[اتن]?بطل|(?:ا?وقف|قفل)(?:ي|لي|يلي|ها|هم)?)(?!\p{L})|(?<!\p{L})[اتن]?شيل/u,
  /(?<!\p{L})(?:م(?:ا ?)?ت(?:كتر|كثر|زود|زيد|كبر|ركز)\p{L}*ش|(?:لا|ما) ت(?:كتر|كثر|زود|زيد|كبر|ركز)\p{L}*)(?!\p{L})|don'?t (?:overdo|add|give me|do) (?:\p{L}+ )?(?:so |too )?(?:much|many|more|extra)(?!\p{L})/u,
  /(?<!\p{L})(?:كتير|كثير|واجد|وايد|بزياده|زياده عن)(?!\p{L})|(?<!\p{L})(?:كبر|تخن|عرض|كتر)(?:ت|وا)(?!\p{L})|(?<!\p{L})(?:بقت|بقي|بقوا|صار|صارت|صاروا) (?:اكبر|اضخم|اعرض) من/u,
);
const MORE = anyOf(
  /(?<!\p{L})(?:more|harder|heavier|tougher|extra|too easy (?:on|for)|focus|prioriti[sz]e|emphasi[sz]e|grow|bigger|build|wider|thicker|bring (?:(?:it|them|that|those|my \p{L}+) )?up|increase|add|work on|yes|double|stronger|lagging|weak|tiny|skinny|scrawny|(?:is|are|looks?|so|too|very) small)(?!\p{L})/u,
  /(?<!\p{L})(?:twice|(?:2|3|two|three) times|[23]x) (?:a|per|each|every) week|(?:مرتين|3 مرات|ثلاث مرات|تلات مرات) (?:في |ب|كل )?(?:ال)?اسبوع/u,
  /(?:زود|زيد|ركز|كبر|كبير|عرض|اعرض|اهتم|ضخم|(?<!ب)زياده|تقوي)|خلينا (?:في|ف|علي)(?!\p{L})|(?<!\p{L})(?:زد|اكتر|اكثر|(?:ال)?تركيز|ضيف|اضف|[اتن]?حط|نمي|شد|اقوي|متاخر|(?<!(?:[يت](?:بقي|صير|كون)|عا[يو]زه?) (?:\p{L}+ )?)صغيره?(?!\p{L})|ضعيف|رفيع|نحيف|ا?[تث]قل(?:ي|لي)? (?:علي )?(?=ال))/u,
);
/** "ما لي خلق رجول": no mood for them is no wish for them. */
const NO_MOOD = anyOf(
  /(?<!\p{L})(?:ما ?(?:لي|الي|عندي)|م(?:ا)?ليش|معنديش|ليس (?:لدي|لي)|لا) (?:\p{L}+ )?(?:خلق|نفس|مزاج|حيل|رغبه|مود|بارض|واهس)(?!\p{L})|(?:مش|مو|مب) (?:في|ف|ب) ?(?:ال)?(?:مود|مزاج)(?!\p{L})/u,
  /(?:not|n'?t) (?:\p{L}+ )?(?:in the mood|feel(?:ing)? like|up for|be (?:bothered|arsed)|fancy)(?!\p{L})/u,
);
/** Beside what shall grow it stays as it is; alone it has grown enough. */
const REFUSED = anyOf(
  NO_MOOD,
  /(?:don'?t|do not|dont) (?:want|need|like)|not (?:bigger|big)/,
  /(?<!\p{L})(?:مفيش|مافيش|مافي)(?!\p{L}| (?:\p{L}+ )?(?:عندي|فيا|وقت))/u,
  /(?:مش|مو) (?:عا[يو]زه?|محتاجه?|حاب)|(?:ما|لا) (?:ا?بي|ابغي|بدي|ودي|اريد|ارغب|احتاج)|(?:مش|ما|لا) ?[يت]?(?:كبر|تخن)/,
);

/** "No bigger than this". */
const THAN_NOW = /than (?:this|that|now)|اك[تث]ر من (?:كده|كدا|هيك|كذا|ذلك|هذا)/;

/** "I want to train chest, but no legs." */
const WANTED =
  /(?<!\p{L})(?:want|wanna|like|give me|only|just(?! what)|عا[يو]زه?|ابي|ابغي|بدي|اريد|حابه?|نفسي)(?!\p{L})/u;
/** "Skip legs, do arms." */
const TO_TRAIN = /^ *(?:and |but )?(?:do|train|hit)(?!\p{L})|^ *و?(?:[اتن]?لعب|ا?تمرن)(?!\p{L})/u;

/** "My chest is ahead of my back, do less of it." */
const ONLY_COMPARES = /^ *(?:than|next to|ahead of|compared|جنب|بالنسبه|مقارنه)(?!\p{L})/u;

/** "Chest and back", "but not the legs". */
const NEXT =
  /[,،.;!؟?\n]+|(?<=\p{L} )(?=(?:لا|ما) ت(?:قلل|خفف|نقص|شيل|لمس)|مت(?:قلل|خفف|نقص|شيل|لمس)\p{L}*ش|don'?t (?:reduc|cut|touch|lower|drop))|(?<!\p{L})(?=(?:and|و|but|while|without|except|apart from|instead|rather|than|next to|ahead of|compared|not|with|جنب|الا|ما ?عدا|(?<!ما )عدا|باستثناء|بس|لكن|من غير|بدون|دون|بدل|بدال|بالنسبه|مقارنه|مش|مو|مع)(?!\p{L}))|(?<= )(?=و(?:ال|لا |[اتن]?(?:بعد|حط|قلل|خفف|زود|كبر|شيل|ركز)|[تث]ق(?=ل)|ب|خ|ك|س|د|ر|ق|ز|ض|ظ|ص|ف|م|ش|ن)\p{L}+)|(?<= )(?=و(?:اك[تث]ر|اقل|ازيد|اقوي|اكبر|اخف|اشد|اترك|اسيب|ابق\p{L}*) )|(?<=(?:اكتر|اكثر|اقل) )(?=من )/u;

/** "But don't take any off the chest." */
export const NOT_LESS =
  /(?<!\p{L})(?:م(?:ا )?ت(?:قلل|خفف|نقص|شيل|لمس)\p{L}*ش|(?:لا|ما) ت(?:قلل|خفف|نقص|شيل|لمس)\p{L}*|(?:don'?t|without) (?:reduc|cut|touch|lower|drop|los)\p{L}*|(?:don'?t|do not) want (?:my |the )?\p{L}+ to (?:shrink|get (?:smaller|flat)|go)|(?:مش|مو|مب|ما|لا) (?:عا[يو]زه?|ا?ب[يغ]ي|بدي|ودي|اريد) (?:ال)?\p{L}+ [يت](?:صغر|قل|ضمر|روح|خس|ضعف))(?!\p{L})/u;

/** "My biceps just don't want to show", "my chest isn't growing at all". */
const WONT_SHOW =
  /(?:won'?t|don'?t want to|refuses? to) (?:grow|show|pop)|(?:isn'?t|aren'?t|is not|are not|doesn'?t|don'?t) (?:\p{L}+ )?(?:grow(?:ing)?|improv(?:e|ing)|progress(?:ing)?|getting (?:any )?bigger)(?! (?:my|the|them|it)(?!\p{L}))(?!\p{L})|(?<!\p{L})(?:(?:مش|مو|مب|ما) ?|م)ب?[يت](?:كبر|نمو|ظهر|بان|تحسن|تقدم|تطور)\p{L}*(?!\p{L})|(?<!\p{L})(?:مش|مو|مب|ما) (?:عا[يو]زه?|راضيه?|بده?ا?) [يت](?:طلع|كبر|نفخ|بان|ظهر)(?!\p{L})/u;

/** "معنديش كتاف خالص": who has none wants some. */
const HAS_NONE =
  /^ *(?:انا )?(?:مفيش عندي|معنديش|ما ?عنديش?|i (?:have|'?ve got) no|i don'?t have(?: any)?) \p{L}+(?: (?:خالص|اصلا|ابدا|at all|whatsoever))? *$/u;

/** "There are no calves in this plan": who misses some wants them. */
const MISSES_SOME = anyOf(
  /(?:there(?:'?s| is| are)|why(?:'?s| is| are)?(?: there)?|i (?:see|have|get)|(?:it|the plan) has)(?: almost| barely)? (?:no|not any|zero|hardly any|nothing for)(?: my)? (?:\p{L}+ ){1,3}(?:in|on) (?:my|the|this) (?:plan|program(?:me)?|schedule|week|workouts?)/u,
  /(?:مفيش|مافيش|ما في|ما فيه|مافي|ما كاين|ما كاينش|لا يوجد|مش شايفه?|ما اشوف) (?:(?:اي|ولا|حتي) )?(?:(?:تمارين|تمرين|حاجه|شي) )?(?:لل?|ال)?\p{L}+ (?:في|ف|ب) ?(?:ال)?(?:جدول|خطه|برنامج|تمارين)/u,
);

/** "My chest is bigger than my arms, add some for them." */
const AHEAD_OF = anyOf(
  /(?:my )?(\p{L}+) (?:is|are|looks?|got) (?:\p{L}+ )?(?:bigger|stronger|better|wider) than(?! (?:this|that|before|now|last))/u,
  /(?<!\p{L})((?:ال)?\p{L}{3,}) (?:بق[يت] )?(?:اكبر|اقوي|اضخم|اعرض|احسن|سابقه?|متقدمه?) (?:من|عن)(?! (?:كده|كدا|هيك|كذا|ذلك|هذا|الاول|قبل))/u,
);

const wayOf = (text: string): Way | undefined => {
  if (WONT_SHOW.test(text) || HAS_NONE.test(text) || MISSES_SOME.test(text)) return 'more';
  if (NOT_LESS.test(text)) return 'kept';
  if (LESS.test(text) && !/^(?:without|من غير|بدون|دون)/.test(text)) return 'less';
  if (REFUSED.test(text)) return 'kept';
  const kept = KEPT.test(text);
  return kept ? 'kept' : MORE.test(text) ? 'more' : undefined;
};

/** "I don't want my chest to shrink" leaves it as it is. */
const STAYS_AS_BIG = anyOf(
  /(?:don'?t|do not) want (?:my |the )?(\p{L}+) to (?:shrink|get (?:smaller|flat)|go)(?!\p{L})/u,
  /(?<!\p{L})(?:مش|مو|مب|ما|لا) (?:عا[يو]زه?|ا?ب[يغ]ي|بدي|ودي|اريد) ((?:ال)?\p{L}+) [يت](?:صغر|قل|ضمر|روح|خس|ضعف)(?!\p{L})/u,
);

export const muscleWaysIn = remembering((typed): MuscleWays => {
  const compared = typed.replace(AHEAD_OF, (_, english?: string, arabic?: string) =>
    english ? `keep ${english} as it is, ` : `سيب ${arabic} زي ما هي، `,
  );
  const text = compared.replace(STAYS_AS_BIG, (_, english?: string, arabic?: string) =>
    english ? `don't reduce ${english}` : `لا تقلل ${arabic}`,
  );
  const isWanted = WANTED.test(text) && !LESS.test(text) && !REFUSED.test(text);
  const pieces = text
    .split(NEXT)
    .flatMap(apart)
    .map((piece) => ({
      muscles: musclesMeantIn(piece),
      way: wayOf(piece.trim().replace(/^و(?=[ء-ي]{3})/, '')),
      text: piece,
    }));
  const ways: Record<Way | 'unsaid', MuscleId[]> = { more: [], less: [], kept: [], unsaid: [] };
  /** "More for the shoulders than for the chest", "اكتر من الصدر". */
  const isCompared = (place: number) =>
    /^ *من /.test(pieces[place]?.text ?? '') &&
    pieces.slice(0, place).some((piece) => piece.muscles.length > 0);
  /** "I want glutes and abs": what is said of one muscle holds for the next. */
  let before: Way | undefined;
  pieces.forEach(({ muscles, way, text }, place) => {
    const next = pieces.slice(place + 1).find((piece) => piece.way && !ONLY_COMPARES.test(piece.text));
    // "My legs got too big, ease off them", "chest, more of it".
    const pointed = next?.muscles.length === 0 ? next.way : undefined;
    // "Enough biceps, I want back", "I want abs, but no diet".
    const wanted = WANTED.test(text) || TO_TRAIN.test(text) ? 'more' : undefined;
    const rest = isWanted ? 'more' : next?.way;
    const meant =
      (isCompared(place) ? 'kept' : way) ??
      (pointed === 'kept' ? wanted : undefined) ??
      pointed ??
      wanted ??
      before ??
      rest;
    if (muscles.length > 0) before = meant;
    ways[meant ?? 'unsaid'].push(...muscles);
  });
  const isAllKept =
    ways.more.length === 0 && ways.less.length === 0 && REFUSED.test(text) && !THAN_NOW.test(text);
  if (isAllKept) return { ...ways, less: ways.kept, kept: [] };
  // "Fewer legs, but leave the glutes as they are": the glutes are legs too.
  const stays = (muscle: MuscleId) => ways.kept.includes(muscle);
  const less = ways.less.filter((muscle) => !ways.more.includes(muscle) && !stays(muscle));
  return {
    ...ways,
    less: less.length > 0 ? less : ways.less.filter((muscle) => !ways.more.includes(muscle)),
  };
});

const NOT_NOW = anyOf(
  NO_MOOD,
  /(?<!\p{L})(?:no|not|cannot|can'?t|don'?t|won'?t|skip|avoid|without|except|but|rest|leave|spare|easy on|light on|instead of|rather than)(?!\p{L})/u,
  /(?<!\p{L})(?:مش|مو|مب|ما|لا|بدل|بدال|بدلا من|مكان|بلاش|بدون|بلا|من غير|خفف|ريح|الا|غير(?! (?:لي )?(?:ال)?تمرين)|شيل|سيب|مقدرش|متحطش)(?!\p{L})/u,
  // "My legs are tired, let's do back."
  /(?<!\p{L})(?:legs?|chest|back|arms?|shoulders?|quads|abs) (?:is|are|feels?|still) (?:\p{L}+ )?(?:sore|tired|dead|wrecked|fried|smashed)(?!\p{L})|(?<!\p{L})(?:رجل|رجول|صدر|ضهر|ظهر|كتف|كتاف|دراع|ايد|بطن)\p{L}* (?:لسه )?(?:تعبان|مكسر|متكسر|مهدود|واجع)\p{L}*/u,
);

/** "Skip legs and do abs", but not "I don't want to do legs". */
const NEXT_TODAY =
  /[,،.;!؟?\n]+|(?<!\p{L})(?=(?:but|then|بس|لكن|instead of|rather than|بدل|بدال|بدلا من|مكان) )|(?<= )(?<!(?<!\p{L})(?:not|can'?t|don'?t|مش|مو|مب|ما|لا)(?: (?:want|wanna|feel like|عا[يو]زه?|ابي|ابغي|بدي|ودي|اريد|حابه?|قادره?))?(?: (?:to|ان))? )(?=(?:and |و ?)?(?:do|train|hit|work|give|just|only|want|let'?s|something|i'?d rather|[اتن]?عمل(?:ي|لي|يلي)?|[اتن]?لعب(?:ي|ني)?|ا?تمرن|خليه?ا|حط(?:ي|لي|يلي)?|(?:ا?دي|عطي?|هات)(?:ني|لي|يلي|نا)?|خل(?:ي)?نا|يلا|عا[يو]زه?|ابي|ابغي|بدي)(?!\p{L}))/u;

/** Which muscles a text doesn't want to train: "can't do legs, chest instead". */
export const refusedMusclesIn = (text: string): readonly MuscleId[] => [
  ...new Set(
    text
      .split(NEXT_TODAY)
      .filter((clause) => NOT_NOW.test(clause))
      .flatMap(refusedInClause),
  ),
];

/** "My legs are dead, do something for arms": what is wanted in place of the muscles that are named first. */
export function wantedInsteadIn(text: string): readonly MuscleId[] {
  const [first = '', ...others] = text.split(NEXT_TODAY);
  const before = musclesIn(first);
  return before.length === 0
    ? []
    : others
        .filter((clause) => !NOT_NOW.test(clause) && !SORE.test(clause))
        .flatMap(musclesIn)
        .filter((muscle) => !before.includes(muscle));
}
const SORE =
  /(?<!\p{L})(?:sore|hurts?|aching|tired|dead|killing|wrecked|fried|too)(?!\p{L})|وجع|واجع|كسر|تعبان|مهدود|كمان|برضه/u;

/** "Chest, not legs" refuses the legs, "legs and chest, no" both. */
function refusedInClause(clause: string): readonly MuscleId[] {
  const after = musclesIn(clause.slice(clause.search(NOT_NOW)));
  return after.length > 0 ? after : musclesIn(clause);
}

const LESS_OR_MORE = anyOf(LESS, MORE);

/** "Less legs more chest" has no word between its two wishes. */
function apart(text: string): readonly string[] {
  const words = [...text.matchAll(everywhere(LESS_OR_MORE))];
  const [first, ...others] = words;
  const second = others.find(({ index }) => musclesIn(text.slice(0, index)).length > 0);
  if (!first || !second || musclesIn(text).length < 2) return [text];
  const isAhead = musclesIn(text.slice(0, first.index)).length === 0;
  const end = isAhead ? second.index : first.index + first[0].length;
  const rest = text.slice(end);
  return musclesIn(rest).length > 0 ? [text.slice(0, end), ...apart(rest)] : [text];
}
