import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';

/** Where people write of their food in French too. */
const COUNTRIES = new Set(['MA', 'DZ', 'TN']);

/** What they say, without accents and in the singular, and its English. */
const ENGLISH: ReadonlyMap<string, string> = new Map(
  Object.entries({
    with: 'avec',
    and: 'et',
    without: 'sans',
    a: 'un une',
    2: 'deux',
    3: 'trois',
    4: 'quatre',
    5: 'cinq',
    half: 'demi demie moitie',
    quarter: 'quart',
    large: 'grand grande gros grosse',
    small: 'petit petite',
    plate: 'assiette plat',
    bowl: 'bol',
    glass: 'verre',
    cup: 'tasse',
    spoon: 'cuillere',
    slice: 'tranche part',
    piece: 'morceau',
    tin: 'boite',
    bottle: 'bouteille',
    chicken: 'poulet',
    'chicken breast': 'blanc',
    beef: 'viande boeuf',
    'minced beef': 'hachee',
    lamb: 'agneau mouton',
    turkey: 'dinde',
    fish: 'poisson',
    tuna: 'thon',
    salmon: 'saumon',
    shrimp: 'crevette',
    egg: 'oeuf',
    bread: 'pain',
    cheese: 'fromage',
    milk: 'lait',
    butter: 'beurre',
    yogurt: 'yaourt',
    honey: 'miel',
    jam: 'confiture',
    sugar: 'sucre',
    oil: 'huile',
    water: 'eau',
    juice: 'jus',
    coffee: 'cafe',
    tea: 'the',
    rice: 'riz',
    pasta: 'pate pates',
    soup: 'soupe',
    salad: 'salade',
    fries: 'frite',
    skewer: 'brochette',
    potato: 'patate',
    vegetables: 'legume',
    tomato: 'tomate',
    onion: 'oignon',
    lentils: 'lentille',
    lemon: 'citron',
    apple: 'pomme',
    banana: 'banane',
    strawberry: 'fraise',
    dates: 'datte',
    almonds: 'amande',
    walnuts: 'noix',
    cake: 'gateau',
    'ice cream': 'glace',
    grilled: 'grille grillee',
    roasted: 'roti rotie',
    steamed: 'vapeur',
    chocolate: 'chocolat',
    breaded: 'pane panee',
    boiled: 'bouilli bouillie dur',
    fried: 'frit',
    scrambled: 'brouille',
    green: 'vert verte',
    brown: 'complet complete',
    moroccan: 'marocain marocaine',
    mint: 'menthe',
    black: 'noir noire',
  }).flatMap(([english, words]) => words.split(' ').map((word) => [word, english] as const)),
);

/** These make a meal French: the others are English words too. */
const FRENCH =
  /(?:^| )(?:avec|sans|et|legumes?|viandes?|poulet|viande|poisson|thon|oeufs?|pain|fromage|lait|yaourt|riz|salade|frites|jus|cafe|soupe|poulets|pates|pomme|banane|verre|tasse|assiette)(?= |$)/;
const ACCENTED = /[àâçéèêëîïôûù]/i;
const ACCENTS = /[\u0300-\u036f]/g;
const CHOCOLATE_CROISSANT = /pains? au chocolat/g;
const POTATOES = /pommes? de terre/g;
const JOINED = / (?:au|aux|a la|a l) /g;
/** "Pizza fromage" */
const KIND_FIRST =
  /(?<=^| )(pizza|sandwich|salad|soup|cake|omelette|ice cream) (?:with )?(?!and |without |with )([a-z]+)(?= |$)/g;
const OF = /(?:^| )(?:de la|de l|du|des|de|d|la|le|les|l)(?= )/g;

/** A part of a meal between its commas in English where it was told in French. */
export function outOfFrench(text: string, country: string | undefined): string {
  if (!country || !COUNTRIES.has(country)) return text;
  return text
    .split(/([,،+;\n])/)
    .map((part) => {
      const said = normalizeKeepingDecimals(
        part.replace(/œ/g, 'oe').normalize('NFD').replace(ACCENTS, '').normalize('NFC'),
      );
      if (!FRENCH.test(said) && !ACCENTED.test(part)) return part;
      const plain = said
        .replace(CHOCOLATE_CROISSANT, 'croissant chocolat')
        .replace(POTATOES, 'patate')
        .replace(JOINED, ' avec ')
        .replace(OF, '');
      return plain
        .split(' ')
        .map((word) => ENGLISH.get(word) ?? ENGLISH.get(word.replace(/s$/, '')) ?? word)
        .join(' ')
        .replace(KIND_FIRST, '$2 $1');
    })
    .join('');
}
