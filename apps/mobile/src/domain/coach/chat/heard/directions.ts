/*
 * Sorts the things a text names into those it wishes for and those it gives up. Phrases that would
 * mislead a reading word by word are first erased or rewritten into short words of direction. The
 * text is then cut at those words, and what is named after one goes its way until the next one
 * comes. A pronoun or a bare "no" or "out" can still turn what was named before it. What counts as
 * a name is left to the caller's `namedIn`, and text before the first direction takes the caller's
 * `usual` way.
 */
import { withFoodsAlone } from '@velmo/nutrition';

/** What a text wishes for and what it gives up. */
export type Directions<Named> = { readonly wanted: readonly Named[]; readonly unwanted: readonly Named[] };

/** "I never want to see eggs again", "مبقتش عايز بيض": what is denied is the wish itself. */
const NOT_WISHED = [
  '(?:stop|quit) (?:giving|adding|putting|making|sending)(?: me)?|(?:[اتن]?بطل|وقف|كفايه)(?:ي|وا)? ت?(?:حط|ضيف|جيب|زود|دي|كتر|بعت|اكل)\\p{L}*',
  "(?:never|not|no longer|(?:do|does|did|wo)n'?t|do not)(?: (?:ever|really|even|actually|to|any|more|again|be|feel|want|wanna|need|wish|like|eat|see|have|get|given?|fancy)){2,8}",
  '(?:مش|مو|مب|ما|لا|لم اعد|م(?:ا)?بق(?:ت|يت)ش|ما عدت|عمري ما|مستحيل)(?: (?:بقيت|عدت|كنت|هكون|ابدا|خلاص|تاني|اكون))* (?:عا[يو]ز|محتاج|حاب|اريد|ابي|ابغي|بغيت|بدي|ودي|[هب]?ا?(?:كل|شوف|شرب)(?=ه? ))(?:ه|ها)?',
].join('|');
/**
 * The first alternative that fits wins, so a long phrase has to stand before the short one it
 * begins with. Were "no" tried before "no more", "no more rice" would leave "more" over as a wish
 * and the rice would be wanted. Some words count only in context: "but" after "everything" or
 * "any", "عن" and "علي" after a word of preference.
 */
const OUT =
  `${NOT_WISHED}|` +
  "nothing (?:with|containing|made (?:of|with))|free (?:of|from)|خال(?:ي|يه|يا|يين)? من|(?:م(?:ا)?(?:ت|ي)?كونش )?(?:مفيه(?:ا|و|م)ش|ما ?فيه(?:ا|م)?)|(?:everything|all|anything|every|any|كل\\p{L}*|من كله|جميع|اي)(?: +(?!الا|غير|عدا|ما|سوي|except|but|apart|other|no|not)\\p{L}+){0,3} +(?:except|(?<=(?:everything|anything|any|every).*)but|apart from|other than|الا|غير|(?:ما ?)?عدا|سوي|باستثناء)|no good (?:with|at)|not good (?:with|at)|can'?t (?:use|do|make|have|eat|drink|take)|cannot (?:have|eat|drink)|not allowed|allergic to|(?:مقدرش|ما ?اقدر|لا استطيع|مينفعش|ممنوعه?) (?:من )?(?:ا?كل|اشرب|اتناول|تناول)|don'?t know how|(?:ما|م)\\s?ا?ب?ا?عرفش?|لا اجيد|لا اعرف|لا اتقن|(?:tired|sick|bored|done) (?:of|with)|(?:بطلت|م(?:ا)?بقتش|مابقيتش|مبقيتش|ما ?عدت|لم اعد) (?:ا?حب|بحب|اطيق|بطيق|استسيغ)|(?:stopped|quit) lik(?:e|ing)|no longer (?:like|enjoy|fancy)|(?:gone|went) off|(?:تعبت|زهقت|زهقان|زهقانه|مليت|طفشت|عييت|عيت) من|instead of|(?:alternatives?|substitutes?) (?:to|for)|(?:ال)?(?:بديل|بدايل|بدائل)(?: عن)?|rather than|over|(?<=(?:افضل|احب|بحب|احسن|ارتاح|بفضل) .*)(?:عن|علي)|swap|replace|(?:استبدل|بدل|ابدل|غير)\\p{L}*|remove|(?:take|leave|leaving) out|get rid of|do without|drop|reduce|limit|cut down on|skip|avoid|stay away from|without|no more|never|enough|stop(?: with)?|no|not|bin|ditch|don'?t (?:like|want|eat|drink|fancy|care for)|not (?:a fan of|keen on|into)|never (?:liked|cared for)|can'?t (?:stand|stomach|be doing with|do with)|hate|less|fewer|cut|[اتن]?قلل\\p{L}*|[اتن]?خفف\\p{L}*|نقص\\p{L}*|اقل|بدل|بدال|بدلا من|مكان|[اتن]?شيل\\p{L}*|شل|احذف\\p{L}*|الغ(?!دا|ذا)\\p{L}*|[اتن]?تجنب\\p{L}*|استبعا?د\\p{L}*|ازاله|حذف|الامتناع عن|ابعد\\p{L}* عن|اكره|كاره\\p{L}*|بلاش|بلا|من غير|بدون|دون|لا ت(?!نس)\\p{L}{2,}|م(?:ا )?ت(?!نس)\\p{L}{2,}ش|don'?t (?:make|give|put|add|suggest|send)(?: me)?|(?:مش|مو|مب|ما|لا|لم اعد) (?:عا[يو]ز|محتاج|حاب|اريد|ابي|ابغي|بغيت|بدي|ودي|ا?حب|بحب|اود|ارغب|احتاج|اطيق|بطيق|افضل|استسيغ)\\p{L}*|ما?ب(?:شرب|اكل|كل|حب|طيق)\\p{L}*ش|مش|مو|مب|لا|كفايه|[اتن]?بطل\\p{L}*|[اتن]قطع|قطعت|ا?وقف\\p{L}*|ايقاف|ا?قفل\\p{L}*|turn off|switch off|shut up(?: about)?|shush|mute|silence|off with";
/**
 * "Leave the eggs out" must not match at "leave": the eggs would then be bound to a wish, and the
 * "out" at the end could no longer turn them. The lookahead allows one to four words in between.
 */
const IN =
  'yes|(?<=[,،.;] *|(?<!\\p{L})(?:but|بس|لكن) )(?:only|just)|(?<!(?:not|never) )got|(?:i )?wish|يا ?ريت|for|with|(?<!(?:not|never|stop|dont|[a-z]n.t) )(?:remind(?:ing)?|tell(?:ing)?) me|(?:فكر|ذكر|نبه)(?:ي?ني)|i prefer|افضل|(?:keep|leave)(?! (?:\\p{L}+ ){1,4}(?:out|away|off)(?!\\p{L}))|add|put|give me|have|want|i like|love|more|bring back|(?:[اتن]?(?:حط|ضيف|زيد|زود|كتر|كثر|رجع|خلي|سيب)|اضف|هات|خل)\\p{L}*|زد|اكتر|اكثر|عا[يو]زه?|ابي|ابغي|بدي|بغيت|اريد|عطني|دير لي\\p{L}*|[اب]حب';
/**
 * Letters are ruled out on both sides so that "butter" is not cut at "but". "And" ends nothing
 * here: in "no rice and pasta" both stay in one clause.
 */
const ENDS_CLAUSE = /[,،.;!؟?\n]+|(?<!\p{L})(?:but|بس|لكن)(?!\p{L})/u;
/**
 * "In", "out" and "yes" are directions only where a clause ends or "and" or "but" follows. "Eggs
 * in" is a wish, while "eggs in the morning" tells a time.
 */
const AT_END = '(?= *(?:$|[,،.;!؟?\\n]|(?:and|but|بس|لكن)(?!\\p{L})|و\\p{L}))';
/**
 * The first group is filled for a refusal, the second for a wish; `directions` looks only at
 * whether the first is undefined. Refusals are tried first where both could begin at the same
 * place.
 */
const DIRECTION = new RegExp(
  `(?<!\\p{L})و?(?:((?:out|off)${AT_END}|${OUT})|((?:in|yes|yeah|اه|ايوه)${AT_END}|${IN}))(?!\\p{L})`,
  'gu',
);
/** "Lunges out", "الفخاد لا": said of what stands before. */
const OF_BEFORE = /^و?(?:no|out|off|less|more|in|yes|yeah|لا|اه|ايوه|اقل|اكتر|اكثر)$/;
/** "Take it out" is said of it wherever it stands. */
const OF_IT = /^\p{L}+[ء-ي](?:ه|ها|هم)$/u;

/** "No rice, potatoes in its place." */
const IN_ITS_PLACE = /(?<!\p{L})و?(?:بدل|بدال|مكان)(?:ه|ها|هم) (?=\p{L})/gu;
/** "No rice, potatoes instead." */
const COMES_INSTEAD =
  /(?<=[,،.;!؟?\n] *|(?<!\p{L})(?:and|but|بس) )(?!and |but |بس )(\p{L}[^,،.;!؟?\n]*) (?:instead(?! of)|(?:بدل|بدال|مكان)(?:ه|ها|هم))(?!\p{L})/gu;

/** "Lose weight without giving up bread", "من غير ما احرم نفسي من العيش". */
const GIVEN_UP_IS_NOTHING =
  /(?<!\p{L})(?:without (?:having to )?(?:giv(?:e|ing) up|cut(?:ting)? out|quit(?:ting)?|depriv(?:e|ing) myself of)|(?:من غير|من دون|بدون|بلا|دون) (?:ما |ان )?(?:ا?(?:حرم|منع) نفسي (?:من|عن)|ا?تحرم من|حرمان من|ا?(?:بطل|قطع|ترك|سيب)))(?!\p{L})/gu;

/**
 * With a word after it the pronoun may belong to a noun, as in "drop those eggs", which says
 * nothing of what came before.
 */
const IS_IT = /^ (?:it|them|that|those)(?! \p{L})/u;

/** "Pasta yes and rice no". */
const GOES_ON = /^ (?:and |و(?=\p{L}))/u;

/**
 * A stretch of text and the things named in it, kept in the order of the text.
 */
type Piece<Named> = {
  /**
   * Not readonly, as a later "out" or "drop it" can turn it round.
   */
  way: keyof Directions<Named>;
  readonly named: readonly Named[];
  /**
   * The names stand in the clause right after a word of direction. A bare word at the end of a
   * later clause leaves such a piece alone: in "less rice, more" the rice stays unwanted.
   */
  readonly isSaid: boolean;
};

/** "Stop with the quinoa and give me potatoes": each thing named goes the way of the words before it. */
export function directions<Named>(
  text: string,
  usual: keyof Directions<Named>,
  namedIn: (part: string) => readonly Named[],
): Directions<Named> {
  // The order matters. "Without giving up bread" has to become a wish before ALLOWED runs, since
  // that would erase the bread with the phrase. "ولا" is rewritten to "or" because DIRECTION would
  // read it as a refusal of what follows; it stays when its own clause already refuses something.
  // "Not squats but leg press" gets a word of wishing in place of "but", or else the leg press
  // would go the way of "not".
  const asked = withFoodsAlone(text)
    .replace(OR_THAT, (all, thing: string, at: number, whole: string) =>
      namedIn(thing).length > 0 && !REFUSES.test(whole.slice(0, at).split(ENDS_CLAUSE).at(-1) ?? '')
        ? ` او ${thing}`
        : all,
    )
    .replace(GIVEN_UP_IS_NOTHING, ' سيب ')
    .replace(FREE_OF_IT, 'no $1 ')
    .replace(NOTHING_ELSE, ' عايز ')
    .replace(NOT_BUT, '$1 حط ')
    .replace(ALLOWED, ' ')
    .replace(IN_ITS_PLACE, ' حط ')
    .replace(COMES_INSTEAD, ' حط $1 ');
  // "Rice for potatoes" is "الرز بالبطاطس", where the potatoes begin like "for".
  const said = EXCHANGED.test(text)
    ? asked.replace(/ (ب(?!دون|دل|عد|لاش|كره)(?:ال)?)(\p{L}{3,})/gu, (all, _for, rest) =>
        namedIn(all).length > 0 && namedIn(rest).length === 0 ? all : ` with ${rest}`,
      )
    : asked;
  // Matches never overlap, so a direction inside a longer phrase is not counted again.
  const words = [...said.matchAll(DIRECTION)];
  const pieces: Piece<Named>[] = [];
  // Has to be called in the order of the text, because it looks back at the pieces already there.
  const add = (way: Piece<Named>['way'], from: number, to: number | undefined, word = '') => {
    // Of "pasta yes and rice no", the "and" after "yes" becomes a comma. The clause right after
    // "yes" is then empty, so "yes" is said of the pasta, and the rice becomes a piece of its own
    // that "no" can turn.
    const isOfClause = OF_BEFORE.test(word);
    const rest = said.slice(from, to);
    const [first = '', ...others] = (isOfClause ? rest.replace(GOES_ON, ',') : rest).split(ENDS_CLAUSE);
    const named = namedIn(first);
    const before = pieces.findLast((piece) => piece.named.length > 0);
    // A pronoun turns even a piece that had its own direction; a bare word turns only one that had
    // none right before it.
    const isOfBefore =
      OF_IT.test(word) ||
      (word !== '' && IS_IT.test(rest)) ||
      (isOfClause && first.trim() === '' && !before?.isSaid);
    // Nothing is turned when the clause names something itself, since the direction is then about
    // that.
    if (before && named.length === 0 && isOfBefore) before.way = way;
    pieces.push({ way, named, isSaid: word !== '' });
    // Later clauses keep the direction but are bound less firmly: of "no rice, potatoes in" the
    // potatoes start as unwanted, and "in" makes them wanted.
    pieces.push(...others.map((rest) => ({ way, named: namedIn(rest), isSaid: false })));
  };
  // Without any word of direction the index is undefined, and the whole text goes the usual way.
  add(usual, 0, words[0]?.index);
  words.forEach((match, place) => {
    const [word, out] = match;
    // A direction reaches from its own end to the start of the next, or to the end of the text.
    add(out === undefined ? 'wanted' : 'unwanted', match.index + word.length, words[place + 1]?.index, word);
  });
  // Nothing is merged: a thing named twice can come twice, or in both lists.
  const going = (way: Piece<Named>['way']) =>
    pieces.flatMap((piece) => (piece.way === way ? piece.named : []));
  return { wanted: going('wanted'), unwanted: going('unwanted') };
}
/** "Meat or eggs in place of fish": after a refusal "ولا" is "nor". */
const OR_THAT = / ولا (\p{L}{3,})/gu;
/**
 * Tested on the last clause before "ولا" only, so a refusal in an earlier clause does not make it
 * "nor".
 */
const REFUSES =
  /(?<!\p{L})[وف]?(?:مش|مو|مب|ما|لا|لن|لم|مفيش|مافي\p{L}*|بلاش|بدون|من غير|بلا|م(?:ا)?\p{L}{2,}ش|[اتن]?شيل\p{L}*|شل|حيد\p{L}*|احذف\p{L}*|اكره|بكره|كاره\p{L}*|حساسي\p{L}*)(?!\p{L})/u;
/** "Nut-free meals." */
const FREE_OF_IT =
  /(?<!\p{L})(nuts?|peanuts?|dairy|milk|lactose|gluten|eggs?|fish|meat|soya?|sugar)[ -]free(?!\p{L})/gu;
/** "مفيش عندي غير دمبل": there is this one. */
const NOTHING_ELSE =
  /(?<!\p{L})(?:و?(?:مفيش|مافيش|مافي|ما ?عنديش|معنديش|ما ?عندناش|معييش|مش (?:عندي|معايا)|(?:ما|لا) (?:عندي|معي|معاي|لدي|في|فيه|يوجد|املك)|ليس لدي)(?: (?!غير|الا|سوي)\p{L}+){0,3} (?:غير|الا|سوي)|nothing (?:but|except|other than))(?!\p{L})/gu;
/** "Not squats but leg press." */
const NOT_BUT =
  /((?<!\p{L})(?:not|مش|مو|مب) (?:\p{L}+ ){1,3}?)(?:but|لكن|انما)(?! (?:also|not|no|مش|مو|مب|لا|بلاش|كمان)) (?=\p{L})/gu;
/** "Without cutting out bread", "don't take out the squats". */
const KEPT =
  /(?<!\p{L})(?:(?:(?:من غير|بدون|دون) (?:ما|ان) [تنا]?|(?:لا |ما |م)ت)(?:شيل|لغي|حذف|منع|بطل|وقف|قطع|سيب|ترك)\p{L}*|(?:من غير|بدون|دون) (?:ال)?(?:تخلي|استغناء|امتناع|توقف|حرمان|ترك)(?: (?:عن|من))?|(?:مش|مو|مب|ما|لا) (?:عا[يو]زه?|ا?بي|ابغي|بغيت|بدي|ودي|اريد|ناويه?|[هب]?اقدر|قادره?|هقدر) (?:ان )?ا?(?:شيل|بطل|وقف|قطع|سيب|ترك|حرم|ستغني)\p{L}*(?: عن| من)?|(?:without (?:you )?|(?:don'?t|do not|can'?t|won'?t) (?:you |want to |wanna |make me |ever )*)(?:remov(?:e|ing)|(?:tak|leav)(?:e|ing) out|cut(?:ting)?(?: out)?|giv(?:e|ing) up|drop(?:ping)?)) (?:the |my )?\p{L}+/gu;
/** "Don't take my coffee and dates away", "vegetarian, but I eat eggs." */
const LEFT =
  /(?<!\p{L})(?:(?:لا |ما |من غير ما |بدون ما )?م?ت?حرم\p{L}* من|(?<!(?:مش|مو|مب|ما|لا|مابقتش) )(?:i (?:(?:do |still )?eat|can (?:eat|have))|still eat(?:ing)?|باكل|آكل|لسه باكل)) (?:ال)?\p{L}+(?: (?:and |or |و)(?:ال)?\p{L}+)*/gu;
/** "No dairy except yoghurt." */
const EXCEPTED =
  /(?<=(?<!\p{L})(?:no|without|avoid|cut out|hate|remove|drop|stop|(?:don'?t|do not|can'?t) \p{L}+|من غير|بدون|بلا|بلاش|لا|مش|ما|م\p{L}{2,}ش|ا?كره|شيل\p{L}*|شل|الغي?) (?:\S+ ){1,4})(?:except|apart from|other than|الا|(?:ما ?)?عدا|سوي|باستثناء|(?<!من )غير|but) (?:for |the )?\p{L}+(?: (?:and |و)(?:ال)?\p{L}+)?/u;
/** "Chicken is fine" wishes for no more of it, nor less. */
export const ALLOWED = new RegExp(
  `${KEPT.source}|${LEFT.source}|${EXCEPTED.source}|(?<!\\p{L})(?:ال\\p{L}+ )?\\p{L}+ (?:(?:is|are|r) )?(?:fine|ok|okay|allowed|لا باس(?: به| بها)?|مفيش مشكله|ما عليه|عادي|تمام|ماشي|اوكي|مسموح)(?!\\p{L})`,
  'gu',
);
/**
 * Takes out the thing together with the phrase that keeps it: "don't take out the squats, add
 * rows" leaves only the rows. Unlike ALLOWED it leaves "is fine" and exceptions in the text. The
 * space put in keeps the neighbouring words apart.
 */
export const withoutKept = (text: string): string => text.replace(KEPT, ' ').replace(LEFT, ' ');
/**
 * Only beside such a verb is a leading "ب" read as "with": "استبدل الرز بالبطاطس" becomes "استبدل
 * الرز with بطاطس", which gives up the rice and wants the potatoes. Elsewhere the letter is left
 * as part of the word.
 */
const EXCHANGED = /(?<!\p{L})(?:استبدل|بدل|ابدل|غير)/u;
