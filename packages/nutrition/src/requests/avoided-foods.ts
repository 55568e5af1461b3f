import { type Allergen, allergenSchema, type Intolerance } from '@velmo/contracts';
import { ALLERGEN_NAMES } from '../foods/allergen-names';
import { FAVISM } from '../planning/disliked-words';
import { allergensMeant, allergensNamed } from './allergen-words';
import { speaksOfAllergy } from './allergy-words';
import { allergensDisliked, isCalledFood, removalLine } from './disliked-foods';
import type { Rule } from './nutrition-request';
import { NOT_TOLERATED } from './refusal-words';
import { mentions } from './said';
import { statedAllergies } from './stated-allergies';

const LACTOSE_WORDS = /lactose|لاكتوز/g;
const GLUTEN_WORDS = /gluten|co?eliac|[جغق]لوتين|سيلياك/g;
const MILK = '(?:ال)?(?:لبن|حليب|البان)';
const LACTOSE = new RegExp(
  `${LACTOSE_WORDS.source}|(?:${NOT_TOLERATED}) (?:milk|dairy|${MILK})|${MILK} (?:بيتعب|بيوجع|مش بيناسب)|(?:bloat\\w*|gassy|sick|cramps?) (?:\\w+ ){0,3}(?:milk|dairy)|(?:milk|dairy) (?:\\w+ )?(?:upsets|hurts|bothers|bloats|kills|messes)`,
  'g',
);
const GLUTEN = new RegExp(`${GLUTEN_WORDS.source}|حساسيه (?:من )?(?:ال)?قمح`, 'g');

const INTOLERANCES: readonly (readonly [Intolerance, RegExp, ar: string, en: string])[] = [
  ['lactose', LACTOSE, 'عدم تحمّل اللاكتوز: من غير لبن عادي', 'Lactose intolerance: no regular milk'],
  ['gluten', GLUTEN, 'من غير جلوتين', 'Gluten-free'],
];

export const intolerances: Rule = ({ typed, prefs }) => {
  const { affirmed } = statedAllergies(typed);
  const named = INTOLERANCES.filter(([, words]) => mentions(affirmed, words));
  const added = named.map(([name]) => name).filter((name) => !prefs.intolerances.includes(name));
  return {
    ...(added.length > 0 && { preferences: { intolerances: [...prefs.intolerances, ...added] } }),
    lines: named.map(([, , ar, en]) => ({ ar, en })),
  };
};

/** Who is lactose intolerant may well say so. */
const NO_MILK_ALLERGY = /\bno (?:milk|dairy) allerg/;

/**
 * In a text that speaks of an allergy each allergen counts, since one that is missed could end up on the plate. Only what
 * is refused apart from it, as in "allergic to eggs, no fish", is a matter of taste.
 */
export const allergies: Rule = ({ typed, prefs }) => {
  const { affirmed, named, foods: called, saidBefore } = statedAllergies(typed);
  if (!named && !speaksOfAllergy(affirmed)) return undefined;
  // A word that only follows an allergen would take every food away that has its letters.
  const said = withoutWishes(affirmed);
  const foods = called.filter((food) => food === FAVISM || (isCalledFood(food) && said.includes(food)));
  const stated = allergensMeant(withoutIntolerances(named));
  const others = allergensNamed(withoutIntolerances(stated.length > 0 ? said : affirmed));
  const refused = named ? allergensDisliked(typed) : [];
  const isOfTaste = (allergen: Allergen) =>
    refused.includes(allergen) && !allergensNamed(saidBefore).includes(allergen);
  const isLactose = mentions(affirmed, LACTOSE);
  const isMeant = (allergen: Allergen): boolean => {
    if (allergen !== 'milk' || !isLactose) {
      return stated.includes(allergen) || (others.includes(allergen) && !isOfTaste(allergen));
    }
    return stated.includes(allergen) && !NO_MILK_ALLERGY.test(affirmed);
  };
  const found = allergenSchema.options.filter(isMeant);
  if (found.length === 0 && foods.length === 0)
    return isLactose || mentions(affirmed, GLUTEN) ? undefined : 'unclear';

  const added = found.filter((allergen) => !prefs.allergies.includes(allergen));
  const lines = found.map((allergen) => ({
    ar: `حساسية: ${ALLERGEN_NAMES[allergen].ar}`,
    en: `Allergy: ${ALLERGEN_NAMES[allergen].en}`,
  }));
  return {
    ...(added.length > 0 && { preferences: { allergies: [...prefs.allergies, ...added] } }),
    ...(foods.length > 0 && { disliked: foods }),
    lines: foods.length > 0 ? [...lines, removalLine(foods)] : lines,
  };
};

const withoutIntolerances = (text: string): string =>
  text.replace(LACTOSE_WORDS, ' ').replace(GLUTEN_WORDS, ' ');

const WISHES =
  /(?<![^ ])(?<!(?:مش|ما|لا|not|don ?t|can ?t|no|never|any) )(?:[وف]?(?:زود|ضيف|كتر|عايز|عايزه|عاوز|عاوزه|بحب|باكل|بشرب)|more|add|want|love|like|eat|drink) \S+(?: \S+)?/g;
/** "Is milk ok?", "ينفع اشرب لبن؟" */
const QUESTIONS =
  /\b(?:is|are) \S+(?: \S+)? (?:ok|okay|fine|good|safe)\b|\b(?:(?:can|could|may) i (?:eat|have|drink)|what about) \S+|(?<![^ ])(?!و(?!ال))\S+ (?:كويس|تمام|عادي|امان|صحي|مناسب|مسموح|[يت]نفع)(?:ه|ين)?(?! ا?(?:كل|شرب|خد)|[^ ])|(?<![^ ])(?:[يت]نفع|ممكن|اقدر) (?:ا?كل|اشرب|اخد) \S+/g;
/** "What can I order at a fish restaurant?" */
const PLACES = /\b\S+ (?:restaurant|market|shop|place)s?\b|(?<![^ ])(?:ال)?(?:مطعم|مطاعم|محل|سوق) \S+/g;
const REMOVALS = /شيل|شال|من غير|بدون|بلاش|تعب|\b(?:without|remove|out|off|free|sick|stop)\b/;

/** "I'm allergic to eggs, add more fish" is no allergy to fish, nor is a question about it. */
const withoutWishes = (text: string): string =>
  REMOVALS.test(text) ? text : text.replace(PLACES, ' ').replace(QUESTIONS, ' ').replace(WISHES, ' ');
