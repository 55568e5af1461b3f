/** One food of a phrase, with its amount. */
export type Piece = { readonly phrase: string; readonly joined: 'with' | 'in' | undefined };
export type Pieces = {
  readonly pieces: readonly Piece[];
  /** The places of words that tell nothing, such as "fluffy". */
  readonly idle: readonly number[];
};

type Way = Pieces & { readonly cost: number };

const MOST_WORDS = 14;
const MOST_IN_A_NAME = 8;
const IDLE_COST = 4;

const WITH = new Set('مع علي with on ma3 ma3a 3ala'.split(' '));
const IN = new Set('في ب in be bi b bel bil bl fi fel'.split(' '));
/** "بالجبنة", "be3asal" */
const JOINED_ON = /^(?:وبال|بال|وب|وال|لل|ب|و|be?l?(?=\d))(?=...)/;
/** What comes behind one of these tells which it is: an unknown juice is no orange juice. */
const KIND =
  /^(?:عصير|عصاير|سندوتش|شوربه|صوص|مربي|زيت|بودره|دوا|حبوب|مشروب|فيتامين|اكله?|جلوتين|gluten|juice|sauce|soup|oil|drink|powder|vitamin|food)$/;
/** These are of one kind whatever is in them. */
const FILLED =
  /^(?:خبز|باتيه|كرواسون|فطيره?|كريب|بيتزا|طاجن|قطايف|سمبوس[كه]|برجر|حواوشي|كيكه?|بسكوي?ت|ايس|كريم|تارت|مكرونه|كفته|كباب|فته|كبسه|مندي|برياني|شاورما|محشي|شكشوكه|اومليت|ثريد|تشريب|مجبوس|مكبوس|منسف|مقلوبه|هريس|رامن)$/;
/** The same in English, where it stands behind. */
const FLAVOURED =
  /^(?:muffin|cake|cupcake|bread|pie|smoothie|shake|milkshake|pancakes?|cookies?|yogh?urt|curry|tart|ice|wrap|sandwich|salad|soup|burger|roll|juice|tacos?|burrito|pizza|stew|kebab|tea|coffee|biscuits?|lasagn[ea]|crumble|bars?)$/;
/** What is said behind a dish to tell what is in it. */
const FILLING = /^(?:لحمه?|فراخ|دجاج|جبنه?|خضار|سمك|بيض)$/;
/** How a food is made, and no food. */
const MADE =
  /^(?:مشوي|مقلي|مسلوق|محمر|مشكل|بلدي|ساده|طازه|فريش|حار|بارد|fried|grilled|boiled|baked|fresh|scrambled|roasted|cooked)(?:ه|ين)?$/;

/**
 * Cuts a phrase that is no food as a whole into known ones: "فول طعمية عيش", "جبنة في فينو". Few foods and few idle
 * words are the best way.
 */
export function inPieces(
  phrase: string,
  isFood: (words: string) => boolean,
  isAmount: (word: string) => boolean,
): Pieces | undefined {
  const words = phrase.split(' ');
  if (words.length > MOST_WORDS) return undefined;
  const ways: (Way | undefined)[] = [...words.map(() => undefined), { pieces: [], idle: [], cost: 0 }];
  const offer = (start: number, way: Way) => {
    if (way.cost < (ways[start]?.cost ?? Number.POSITIVE_INFINITY)) ways[start] = way;
  };
  for (let start = words.length - 1; start >= 0; start -= 1) {
    const word = words[start] ?? '';
    const before = words[start - 1] ?? '';
    for (let end = Math.min(words.length, start + MOST_IN_A_NAME); end > start; end -= 1) {
      const next = words[end] ?? '';
      const last = words[end - 1] ?? '';
      const isOpen = next !== '' && !isJoining(next) && !isAmount(next);
      const isManner = start > 0 && words.slice(start, end).every((one) => isAmount(one) || MADE.test(one));
      if (isManner || (isOpen && KIND.test(last))) continue;
      const said = words.slice(start, end).join(' ');
      const other = start > 0 ? said.replace(JOINED_ON, '').replace(/ ال(?=...)/g, ' ') : said;
      const food = [said, other].find(isFood);
      if (food === undefined) continue;
      if (isOpen && FLAVOURED.test(next)) continue;
      const filling = isOpen && FILLED.test(last) ? end + 1 : end;
      const behind = ways[filling];
      if (!behind) continue;
      const joined = WITH.has(before) ? 'with' : IN.has(before) || food !== said ? 'in' : undefined;
      offer(start, {
        pieces: [{ phrase: food, joined }, ...behind.pieces],
        idle: filling === end ? behind.idle : [end, ...behind.idle],
        cost: behind.cost + filling - end + 1,
      });
    }
    const rest = ways[start + 1];
    if (!rest) continue;
    if (start > 0 && (WITH.has(word) || IN.has(word))) offer(start, rest);
    else if (!KIND.test(word) && !KIND.test(before) && !KIND.test(words[start + 1] ?? '')) {
      const idle = isAmount(word) ? rest.idle : [start, ...rest.idle];
      // The first word mostly names the food.
      offer(start, { ...rest, idle, cost: rest.cost + IDLE_COST + (start === 0 ? 1 : 0) });
    }
  }
  const way = ways[0];
  // "يغمش لحم" is an unknown dish, and no piece of meat.
  if (way?.idle.includes(0) && FILLING.test(way.pieces[0]?.phrase ?? '')) return undefined;
  return way && way.pieces.length > 0 && way.idle.length <= 2 * way.pieces.length ? way : undefined;
}

const isJoining = (word: string): boolean => WITH.has(word) || IN.has(word) || JOINED_ON.test(word);
