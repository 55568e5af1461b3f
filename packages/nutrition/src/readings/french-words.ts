/*
 * Turns a meal told in French into English words, for three countries. A meal has to pass two
 * gates, the country and at least one French or accented word, or the list comes back untouched.
 * The steps after that depend on their order: BEFORE settles phrases while they are still French,
 * ENGLISH translates word by word, and KIND_FIRST turns round what is English by then.
 */
import type { Word } from './joints';
import { inPlainWords, meanings, sayings } from './sayings';

/** Where people write of their food in French too. */
const COUNTRIES = new Set(['MA', 'DZ', 'TN']);

/** What they say, without accents and in the singular, and its English. */
const ENGLISH = meanings(`
  with: avec; and: et; without: sans; a: un une; 2: deux; 3: trois; 4: quatre; 5: cinq;
  half: demi demie moitie; quarter: quart; large: grand grande gros grosse; small: petit petite;
  plate: assiette plat; bowl: bol; glass: verre; cup: tasse; spoon: cuillere; slice: tranche part;
  piece: morceau; handful: poignee; tin: boite canette; bottle: bouteille; chicken: poulet; chicken breast: blanc;
  beef: viande boeuf; minced beef: hachee; lamb: agneau mouton; turkey: dinde; fish: poisson; tuna: thon;
  salmon: saumon; shrimp: crevette; egg: oeuf; bread: pain; cheese: fromage; milk: lait; butter: beurre;
  yogurt: yaourt; honey: miel; jam: confiture; sugar: sucre; oil: huile; water: eau; juice: jus;
  coffee: cafe; tea: the; rice: riz; pasta: pate pates; soup: soupe; salad: salade; fries: frite;
  skewer: brochette; potato: patate; vegetables: legume; tomato: tomate; onion: oignon; lentils: lentille;
  lemon: citron; apple: pomme; banana: banane; strawberry: fraise; dates: datte; almonds: amande;
  walnuts: noix; cake: gateau; ice cream: glace; grilled: grille grillee; roasted: roti rotie;
  steamed: vapeur; chocolate: chocolat; breaded: pane panee; boiled: bouilli bouillie dur; fried: frit;
  scrambled: brouille; green: vert verte; brown: complet complete; moroccan: marocain marocaine;
  cucumber: concombre; carrot: carotte; corn: mais; pepper: poivron; beans: haricot; corn flakes: cereale;
  mint: menthe; black: noir noire; buttermilk: lben;
`);

/**
 * The left sides spell out plurals because a final s is dropped only later, at the dictionary. A
 * right side may stay French where ENGLISH knows it: "pommes de terre" becomes "patate" here and
 * "potato" after.
 */
const BEFORE = sayings(`
  pain|pains au chocolat = croissant chocolat
  (poulet|steak|poisson|saucisse) frites = $1 avec frites
  pomme|pommes de terre = patate
  steak|steaks hache|haches = burger patty
  haricot|haricots vert|verts = green beans
  huile d|de olive|olives = olive oil
  petits pois = peas
  pois chiche|chiches = chickpeas
  presse|frais|nature =
  au|aux = avec
  a la|l = avec
  de la|l =
  de|du|des|d|la|le|les|l =
`);
/** "Pizza fromage" */
const KIND_FIRST = sayings(`
  (pizza|sandwich|salad|soup|cake|omelette|cream) with? !and|without|with (_) = $2 $1
`);

/** These make a meal French: the others are English words too. */
const FRENCH =
  /^(?:avec|sans|et|legumes?|viandes?|poulets?|boeuf|poisson|thon|saumon|crevettes?|oeufs?|pain|fromage|lait|yaourts?|beurre|huile|miel|sucre|riz|salade|frites|jus|cafe|soupe|pates|pommes?|bananes?|fraises?|amandes?|tomates?|oignons?|verre|tasse|assiette)$/;
const ACCENTS = /[\u0300-\u036f]/g;

/**
 * NFD splits "é" into "e" and a mark that ACCENTS can match, but leaves "œ" whole, so that is
 * spelled out first.
 */
const withoutAccents = (text: string): string =>
  text.replace(/œ/g, 'oe').normalize('NFD').replace(ACCENTS, '');

/** The words of a meal in English where it was told in French. */
export function outOfFrench(words: readonly Word[], country: string | undefined): readonly Word[] {
  if (!country || !COUNTRIES.has(country)) return words;
  const plain = words.map((word) => ({ ...word, text: withoutAccents(word.text) }));
  // Without this gate the "the" of an English meal would become "tea".
  if (!plain.some(({ text }, at) => FRENCH.test(text) || text !== words[at]?.text)) return words;
  // The whole word is tried before its final s is dropped: "jus" is found as it is, "oeufs" as
  // "oeuf", and an unknown word stays unshortened. "glace" gives "ice" and "cream", both with the
  // place of the one word.
  const english = inPlainWords(plain, BEFORE).flatMap((word) =>
    (ENGLISH.get(word.text) ?? ENGLISH.get(word.text.replace(/s$/, '')) ?? word.text)
      .split(' ')
      .map((text) => ({ ...word, text })),
  );
  return inPlainWords(english, KIND_FIRST);
}
