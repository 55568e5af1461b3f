/*
 * Answers a question about protein-rich foods with one text in Arabic and English. Foods that the
 * folded message already names are dropped, and the rest pass through nameableList as a dear and a
 * cheap group. Where the message speaks of today or of a shortfall, the grams still left go in
 * front.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { nameableList } from '../../../nutrition/foods/allowed-foods';
import { PROTEIN_FOODS } from '../../../nutrition/foods/protein-foods';
import { filledText } from '../../lines/filled-text';
import { foldMessage } from '../fold-message';
import { joinTexts } from '../reading';
import { proteinLeftToday } from './food-figures';

const CHEAP: readonly string[] = ['egg-hard-boiled', 'fava-stewed', 'lentils-boiled', 'chickpeas-boiled'];

/** Foods with much protein, the cheap ones apart. Whoever names one of them asks for others. */
export function proteinFoods(state: AppState, message: string, now: string): LocalizedText | undefined {
  const said = foldMessage(message);
  // The English name loses one final "s", so "lentils" is sought as "lentil" and matches both
  // forms. This is a substring search, not one by whole words.
  const isNamed = ({ ar, en }: LocalizedText) =>
    said.includes(foldMessage(ar)) || said.includes(en.replace(/s$/, ''));
  const others = PROTEIN_FOODS.filter((food) => !isNamed(food));
  const dear = nameableList(
    state,
    now,
    others.filter(({ id }) => !CHEAP.includes(id)),
  );
  const cheap = nameableList(
    state,
    now,
    others.filter(({ id }) => CHEAP.includes(id)),
  );
  const foods = dear ?? cheap;
  // With both groups the text sets them apart by price; with one it lists that group and says
  // nothing of price. With neither, the whole answer is undefined, even if grams are left.
  const named =
    dear && cheap ? filledText(FOODS, { dear, cheap }) : foods && filledText(ALL_ALIKE, { foods });
  const leftG = OF_TODAY.test(said) ? proteinLeftToday(state, now) : undefined;
  // Zero grams left counts like undefined: the foods are then listed alone.
  return named && leftG ? joinTexts([filledText(LEFT, { leftG }), named]) : named;
}

/** Who is short of it today wants to know how much to bring. */
const OF_TODAY =
  /(?<!\p{L})(?:left|missing|short|need|more|remaining|hit|reach|today|tonight|before bed)(?!\p{L})|(?<!\p{L})(?:فاضل|باقي|ناقص|تبق[يى]|متبقي|اكمل|كمل|اوصل|النهارده|اليوم|الليله)/u;
const LEFT: LocalizedText = {
  ar: 'فاضلك النهارده {leftG} جم بروتين.',
  en: 'You have {leftG} g of protein left today.',
};

const FOODS: LocalizedText = {
  ar: 'أكلات فيها بروتين كتير: {dear}. والأرخص: {cheap}.',
  en: 'Plenty of protein: {dear}. Cheaper: {cheap}.',
};
const ALL_ALIKE: LocalizedText = {
  ar: 'أكلات فيها بروتين كتير: {foods}.',
  en: 'Plenty of protein: {foods}.',
};
