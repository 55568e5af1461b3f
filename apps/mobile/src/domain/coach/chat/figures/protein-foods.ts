import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { nameableList } from '../../../nutrition/foods/allowed-foods';
import { PROTEIN_FOODS } from '../../../nutrition/foods/protein-foods';
import { filledText } from '../../lines/filled-text';
import { foldMessage } from '../fold-message';

const CHEAP: readonly string[] = ['egg-hard-boiled', 'fava-stewed', 'lentils-boiled', 'chickpeas-boiled'];

/** Foods with much protein, the cheap ones apart. Whoever names one of them asks for others. */
export function proteinFoods(state: AppState, message: string, now: string): LocalizedText | undefined {
  const said = foldMessage(message);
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
  if (dear && cheap) return filledText(FOODS, { dear, cheap });
  const foods = dear ?? cheap;
  return foods && filledText(ALL_ALIKE, { foods });
}

const FOODS: LocalizedText = {
  ar: 'أكلات فيها بروتين كتير: {dear}. والأرخص: {cheap}.',
  en: 'Plenty of protein: {dear}. Cheaper: {cheap}.',
};
const ALL_ALIKE: LocalizedText = {
  ar: 'أكلات فيها بروتين كتير: {foods}.',
  en: 'Plenty of protein: {foods}.',
};
