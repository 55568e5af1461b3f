/** What stands before milk is lactose intolerance. */
export const NOT_TOLERATED =
  "(?:can't|can ?not|don't|do not|doesn't) (?:tolerate|handle|digest|take)|(?:مش|ما|لا) ?ب?[اي]?(?:ستحمل|تحمل|هضم)ش?|مب(?:ستحمل|هضم)ش?".replaceAll(
    "'",
    ' ?',
  );

/** What stands before a food that somebody can't have, whatever the reason. */
const CANNOT_HAVE = [
  NOT_TOLERATED,
  "(?:can't|can ?not) (?:eat|drink|have|do)|(?:shouldn't|should not|mustn't|must not|never) (?:eat|have|drink)|avoid(?:ing)?|(?:not allowed|forbidden|not supposed)(?: to (?:eat|have|drink))?|(?:stay|keep|kept)(?: me)? (?:away from|off)|(?:banned|forbade|forbids)(?: me)?(?: from)?(?: eating)?|(?:stopped|quit) eating|(?:i'm|i am|we're) off|(?:gave|given) up|(?:get|got|feel|felt) (?:sick|bloated|ill|nauseous) (?:from|after|when i (?:eat|drink|have))",
  '(?:مش |ما ?|م)[بت]?[يت]نفع(?:ش|ني|ليا)? (?:ا?كل|اشرب|اخد)|(?:مش|ما|مو|لا) ب?[يت]ناسبني|(?:ب?[يت](?:تعب|وجع|نفخ)ني|مغص|انتفاخ|غازات) (?:من|بعد|لما ا?كل)|(?:لازم )?(?:ب?ا?تجنب|ا?بعد عن|ابتعد عن)',
  '(?:ممنوعه?|محرومه?|mamno+u?3a?)(?: (?:من(?: ال(?= ))?|عليا|علي|عني|عليه))?(?: (?:اكل|اشرب))?|(?:منع|حرم)(?:و?ني من| عن[يه]|وا عني)',
  '(?:مش بقدر|ما? ?ب?قدرش|ما ا?ب?قدر) (?:اكل|اشرب|علي)|لا (?:استطيع|اقدر|يمكنني) (?:اكل|شرب|تناول)',
].join('|');

/** What stands before a food that is to stay away, as a pattern of folded text. */
export const REFUSAL = [
  CANNOT_HAVE,
  "(?:don't|do not) (?:like|want|eat|drink|stand|do)|not (?:a (?:big )?fan of|into|fond of)|(?:rather|prefer|but) not(?: to)?(?: (?:eat|have))?|(?:can't|can ?not) (?:like|stand)|(?<!without )(?:cut(?:ting)?|leave|leaving|take|taking) out|drop|skip|hate|stop (?:suggesting|giving me|sending me|adding|putting|recommending)|no more|no|without|(?<=(?:everything|every [^ ]+|all(?: [^ ]+){0,2}) )except|everything but|remove",
  'مش (?:عايز|عايزه|عاوز|عاوزه) (?:اشوف|اكل|اشرب)|مش (?:عايز|عايزه|عاوز|عاوزه|بحب|بطيق|باكل|بشرب)|ما? ?(?:بحبش|بطيقش|ب?اكلش|بكلش|ب?اشربش|بشربش)',
  '(?<!(?:قبل|بعد|كل|اول|وقت|غير|لحد|زي|عند) )ما (?:اكل|اشرب)|ما (?:احب|ابي|ابغي|اطيق)|لا ارغب (?:في |ب)(?:اكل |تناول )?|لا (?:اريد|احب|اطيق|اكل|اتناول|تضع|تضف|تقترح|تكتب)|لا (?:تحط|تجيب|تعطي)(?:ي|ون?)?(?: ?لي|ني)?|اكره|بكره(?= ال)|بلاش|من غير|بدون|(?:من )?دون|خالي من',
  '(?:كل حاجه|كله) الا|(?<!مش \\S+ )اي حاجه الا|ما ?عدا',
  'ما? ?(?:تحط|تجيب|تقترح|تدي|تكتب)(?:لي|ني)?ش|(?:بطل|كفايه)(?: ت\\S+)?|ا?وقف|ابطل(?: ا(?:كل|شرب))?|(?<!(?:غير|دون) ما )[تا]?شيل(?:ي|وا|لي| لي| عني)?|احذف(?:ي|لي| لي)?|ازل|ازيلي|ما? ?في(?:ه|ها|هو|هم)?ا?ش|(?:ما|ليس) في(?:ه|ها|هم)|لا [يت]حتوي علي|خاليه من|(?:بطلت|تركت)(?: اكل)?',
]
  .join('|')
  .replaceAll("'", ' ?');

const HARMED = '(?:معدتي|بطني|القولون|قولوني|جسمي|مصاريني)';
/** What stands behind foods that somebody can't have, as a pattern of folded text: "eggs and milk make me sick". */
const REFUSED_BEFORE = new RegExp(
  [
    '^(?:makes?|made|gives?|leaves?) me (?:sick|bloated|nauseous|gassy|ill|unwell|vomit|throw up|feel (?:sick|ill|bad)|gas|cramps|diarrh?o?ea|(?:a )?(?:stomach|tummy) ?aches?)',
    '^(?:upsets?|hurts?|bothers?|bloats?|kills?|mess(?:es)? (?:up|with)|irritates?) (?:me|my (?:stomach|tummy|belly|gut))',
    "^(?:don't|doesn't|do not|does not) (?:agree with|suit|sit well with) me",
    '^out(?=$| (?:please|and|of (?:my|the)|from)(?![a-z]))',
    '^makes? my (?:stomach|tummy|belly) (?:hurt|ache)|^(?:away from me|off my plate|out of my (?:food|meals|diet|plan))(?![a-z])',
    '^(?:is|are|s) (?:off limits|forbidden|banned|not allowed|bad for me|not for me|out)(?![a-z])',
    `^ب[يت](?:تعب|وجع|قلب|نفخ|ضايق|اذي)(?:و?ا?ني|و?ا?لي|وا)?(?: ${HARMED})?(?![ء-ي])|^(?:تتعب|يتعب|توجع|يوجع|تقلب|يقلب)(?:و?ني|و?ا?لي|ون(?:ن?ي)?)?(?: ${HARMED})?(?![ء-ي])`,
    '^(?:مش|ما|مو|لا) ?ب?[يت]ناسب(?:و?ني|و?ا?لي)?(?:ش)?(?![ء-ي])|^مابيناسب(?:و?ني)ش',
    '^ممنوع(?:ه|ين|ات)?(?: (?:عليا|علي|عني|عندي|تماما|خالص))?(?: |$)(?!من|ال)',
  ]
    .join('|')
    .replaceAll("'", ' ?'),
);
const BETWEEN =
  /^(?:always|really|just|all|both|also|often|sometimes|usually|دايما|ساعات|كمان|الاتنين|كلهم|اوي)$/;
const JOINED = /^(?:and|or|nor|n|و|او|ولا)$/;
const IS = /^(?:is|are|s)$/;
const LONGEST_NAME = 2;

const CANNOT = new RegExp(`(?<![a-zء-ي])[وف]?(?:${CANNOT_HAVE.replaceAll("'", ' ?')}) `);

/** Whether a folded text says that somebody can't have something. */
export const tellsOfRefused = (text: string): boolean =>
  CANNOT.test(text) || text.split(' ').some((_, at, words) => REFUSED_BEFORE.test(words.slice(at).join(' ')));

/** A folded text in which each refusal stands before its foods: "no eggs and milk make me sick". */
export function withRefusalsFirst(text: string, isFood: (name: string) => boolean): string {
  const words = text.split(' ');
  const starts = new Set<number>();
  const verbs = new Set<number>();
  for (const at of words.keys()) {
    if (at === 0 || !REFUSED_BEFORE.test(words.slice(at).join(' '))) continue;
    const start = listBefore(words, BETWEEN.test(words[at - 1] ?? '') ? at - 1 : at, isFood);
    if (start === undefined) continue;
    starts.add(start);
    // "Milk and eggs are" would go on with what is said of the eggs alone.
    if (IS.test(words[at] ?? '')) verbs.add(at);
  }
  return words
    .flatMap((word, place) => {
      if (verbs.has(place)) return [];
      return starts.has(place) ? ['no', word.replace(/^و(?=ال)/, '')] : [word];
    })
    .join(' ');
}

/** Where the foods begin that are listed right up to `end`. */
function listBefore(
  words: readonly string[],
  end: number,
  isFood: (name: string) => boolean,
): number | undefined {
  let start: number | undefined;
  let last = end;
  for (;;) {
    const lengths = Array.from({ length: LONGEST_NAME }, (_, less) => LONGEST_NAME - less);
    const length = lengths.find((each) => last >= each && isFood(words.slice(last - each, last).join(' ')));
    if (length === undefined) return start;
    start = last - length;
    const isJoined = JOINED.test(words[start - 1] ?? '');
    if (!isJoined && !/^و(?=..)/.test(words[start] ?? '')) return start;
    last = isJoined ? start - 1 : start;
  }
}

/** Words that follow a refusal and name no food: "من غير ما أجوع", "no more than", "مش باكل كتير". */
export const NO_FOODS: ReadonlySet<string> = new Set(
  `a an the any eating than it this that much many more less out at in on with without and or of for to from my me need time
  problem idea oven added enough late early taste smell breakfast lunch dinner meal meals food foods diet diets
  pain weight extra extras one
  ما في من مع غير او علي عن كل اي ده دي دول كده كتير قليل اكل اكله اكلات وجبه وجبات طعم ريحه حاجه حاجات فطار غدا عشا فطور
  غداء عشاء بدري متاخر صبح بليل ليل يوم بيت طبخ اطبخ فرن وقت مشكله مشاكل تعب دايت رجيم وزن زياده`.split(
    /\s+/,
  ),
);

const PLACES = [
  '(?:left|at home|in (?:the|my|our) (?:fridge|freezer|house|home|kitchen|pantry|shops?|stores?|(?:super ?)?market))(?![a-z])',
  '(?:(?:في|ف|ب) ?ال|عند )(?:بيت|تلاجه|ثلاجه|فريزر|مطبخ|سوق|محل|محلات|سوبر ?ماركت|بقال|بقاله|دكان|جمعيه|منزل)(?![ء-ي])',
  'عند(?:ي|نا)(?![ء-ي])|من ال(?:بيت|منزل)(?![ء-ي])',
].join('|');
const FOODS = `[^ ]+(?: (?:and |or |nor |او |ولا |و ?)(?!(?:and )?(?:${REFUSAL}) )[^ ]+)*`;
const patterns = (...each: readonly string[]): RegExp =>
  new RegExp(`(?<![^ ])(?:${each.join('|')})`.replaceAll("'", "[' ]?"), 'g');

/** "No eggs left", "we ran out of milk", "مفيش لبن في البيت", "خلص البيض من عندي." */
const SHORTAGES = patterns(
  `(?:i|we)(?:'ve)? (?:have|got|have got) no ${FOODS}(?: (?:${PLACES}))?|(?:i|we)(?:'m|'re| am| are)? (?:(?:ran|run|running) )?out of ${FOODS}`,
  `(?:no|مفيش|مافيش|ما في|ما فيه|مافي|لا يوجد|لا توجد|ليس هناك) (?:[^ ]+ ){1,4}?(?:${PLACES})`,
  `(?:(?:ما|مش|ليس) عند(?:ي|نا)ش?|معند(?:ي|نا)ش|ليس لد(?:ي|ينا)) ${FOODS}(?: (?:${PLACES}))?`,
  `(?:خلص|خلصت|خلصوا|نفد) ${FOODS} (?:من )?(?:${PLACES})`,
);
/** "Why are there no eggs?", "don't leave out eggs", "I can't live without rice." */
const KEPT = patterns(
  'why (?:(?:is|are) there|do i (?:have|get)) no [^ ]+|(?:ليه|ليش|لماذا) (?:مفيش|مافيش|ما في|ما فيه|مافي|لا يوجد) [^ ]+',
  "(?:don't|do not|never) (?:(?:leave|take|cut) out|remove|drop|skip|avoid|stop)|(?:can't|can ?not|couldn't|never|not)(?: [^ ]+)? (?:live|survive|do|go) without",
  '(?:لا|ما|من غير ما|بدون ما) ?[تا]?شيل[^ ]*|(?:ما|لا|مش|م[^ ]+ش)(?: [^ ]+)? [اتن]?عيش (?:من غير|بدون)',
);
/** What a folded text says that there is none of. */
export const shortagesIn = (text: string): string => (text.match(SHORTAGES) ?? []).join(' ');

/** A folded text without what sounds like a refusal and is none. */
export const withoutNotRefused = (text: string): string =>
  text.replace(KEPT, ' ').replace(SHORTAGES, ' ').replace(/ +/g, ' ').trim();

const HOLDERS_EN = '(?:(?:any|every|some)? ?(?:thing|food|meal|dish|recipe|snack|stuff)(?:e?s)?)';
const HOLDERS_AR =
  '(?:(?:[أا]ي|كل) )?(?:ال)?(?:حاج[ةه]|حاجات|ش[يئ]+ء?ا?|[أاآ]كل(?:[ةه]|ات)?|وجب(?:[ةه]|ات)|طعاما?|[أا]طعم[ةه]|طبقا?|[أا]طباق)';
/** "Anything with eggs", "حاجة فيها بيض". A meal is swapped "with" another. */
const HOLDS_FOOD = new RegExp(
  `(?<!(?:swap|replace|change|exchange)\\p{L}* (?:\\p{L}+ ){0,2})(?<!\\p{L})${HOLDERS_EN} (?:(?:(?:that|which) )?(?:has|have|had|contains?|includes?)|with|containing|(?:that(?:'?s| is| are) )?made (?:of|with|from)) (?:any )?(?=\\p{L})(?!no |(?:\\p{L}+ )?snacks?(?!\\p{L}))|` +
    `(?<!\\p{L})${HOLDERS_AR} (?:(?:اللي|الي|التي|الذي|يلي) )?(?:في(?:ه|ها|هم|هن)|[يت]حتوي عل[يى]|بها|به) (?:اي |أي )?(?=\\p{L})`,
  'giu',
);

/** A text that names foods, and not what they are in: whoever eats "nothing with eggs" eats no eggs. */
export const withFoodsAlone = (text: string): string =>
  text.replace(/(?<!\p{L})nothing (?=with |containing |that )/giu, 'no thing ').replace(HOLDS_FOOD, '');

/** "بكرة" is tomorrow. Folded it would be "بكره", which is also "I hate". */
export const withoutTomorrow = (typed: string): string => typed.replace(/بكر[ةا]/g, ' ');
