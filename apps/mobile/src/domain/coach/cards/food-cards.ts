import { arabicDigits, type LocalizedText } from '@velmo/contracts';
import { lacksProtein } from '@velmo/nutrition';
import { eatenAsPlanned } from '../../nutrition/reviews/eaten-as-planned';
import { bodyForProtein, type ProteinBody } from '../../nutrition/targets/body-for-protein';
import { hasStartingTargets } from '../../nutrition/targets/starting-targets';
import { filledText } from '../lines/filled-text';
import type { NutritionDay } from './nutrition-days';
import type { RecommendationCard } from './recommendation-card';
import type { RecommendationQuestion } from './recommendation-question';

type Nutrient = 'proteinG' | 'energyKcal';
type AskedOfFood = Pick<RecommendationQuestion, 'targets' | 'meals'> & ProteinBody;

/** An average of complete days against its target. */
export type NutrientAverage = {
  readonly average: number;
  readonly target: number;
  readonly days: number;
};

/** With fewer complete days nothing is compared. */
const FEWEST_DAYS = 3;

/** What the food log of the last days asks for. */
export function foodCards(
  days: readonly NutritionDay[],
  question: AskedOfFood,
  today: string,
): RecommendationCard[] {
  const logged = days.filter(({ entries }) => entries > 0);
  const complete = logged.filter(({ completeDayConfirmed }) => completeDayConfirmed);
  const unknown = complete.filter(({ proteinG, energyKcal }) => proteinG === null || energyKcal === null);
  const protein = proteinAverage(days, question);
  const energy = averageOf('energyKcal', days, question.targets);
  const cards: RecommendationCard[] = [];
  if (complete.length < FEWEST_DAYS) {
    const evidence = logEvidence(logged.length, complete.length);
    const asked = logged.length === 0 ? NOTHING_LOGGED : INCOMPLETE;
    cards.push({ ...asked, id: `nutrition-completeness:${today}`, evidence });
  }
  if (protein?.isShort) {
    cards.push({
      ...PROTEIN,
      id: `protein-gap:${today}`,
      evidence: averageEvidence(PROTEIN_AVERAGE, protein),
    });
  }
  if (energy && (isBelow(energy, 0.85) || energy.average / energy.target > 1.15)) {
    cards.push({ ...ENERGY, id: `energy-gap:${today}`, evidence: averageEvidence(ENERGY_AVERAGE, energy) });
  }
  if (unknown.length > 0) {
    cards.push({ ...UNKNOWN, id: `nutrition-unknown:${today}`, evidence: unknownEvidence(unknown.length) });
  }
  return cards;
}

/** Whether it is short too, which nobody is told who ate as planned. */
export function proteinAverage(days: readonly NutritionDay[], { targets, meals, ...person }: AskedOfFood) {
  const protein = averageOf('proteinG', days, targets);
  if (!protein) return undefined;
  const complete = days.filter(({ completeDayConfirmed }) => completeDayConfirmed).map(({ day }) => day);
  const isShort =
    lacksProtein(protein.average, protein.target, bodyForProtein(person)) &&
    !eatenAsPlanned(meals.filter(({ localDay }) => complete.includes(localDay)));
  return { ...protein, isShort };
}

/** Undefined with too few complete days on which the value is known, or without a target. */
function averageOf(
  nutrient: Nutrient,
  days: readonly NutritionDay[],
  targets: RecommendationQuestion['targets'],
): NutrientAverage | undefined {
  const values = days.flatMap((day) => (day.completeDayConfirmed ? (day[nutrient] ?? []) : []));
  const target = targets[nutrient];
  const isSet = Number.isFinite(target) && target > 0 && !hasStartingTargets({ targets });
  if (values.length < FEWEST_DAYS || !isSet) return undefined;
  const average = values.reduce((sum, value) => sum + value, 0) / values.length;
  return { average, target, days: values.length };
}

const isBelow = ({ average, target }: NutrientAverage, share: number): boolean => average / target < share;

const averageEvidence = (text: LocalizedText, { average, target, days }: NutrientAverage): LocalizedText =>
  filledText(text, { average, target, days });

const PROTEIN_AVERAGE: LocalizedText = {
  ar: 'في المتوسط {average} جم بروتين في اليوم، وهدفك {target} جم. الأيام اللي بروتينها متسجّل كله: {days}.',
  en: 'On average you eat {average} g of protein a day; your target is {target} g. Days when you logged all your protein: {days}.',
};
const ENERGY_AVERAGE: LocalizedText = {
  ar: 'متوسط أكلك {average} سعرة في اليوم، وهدفك {target} سعرة. محسوب من الأيام الكاملة اللي عارفين سعراتها: {days}.',
  en: 'On average you log {average} kcal a day; your target is {target} kcal. Days logged in full, with all calories known: {days}.',
};

const logEvidence = (logged: number, complete: number): LocalizedText =>
  logged === 0
    ? {
        ar: 'ما سجّلتش أكل في آخر ٧ أيام قبل النهارده.',
        en: 'You logged no food in the 7 days before today.',
      }
    : {
        ar: arabicDigits(`من الـ٧ أيام اللي قبل النهارده سجّلت أكل في ${logged}، والكامل منها ${complete}.`),
        en: `In the 7 days before today you logged food on ${logged}, and marked ${complete} as complete.`,
      };

const unknownEvidence = (days: number): LocalizedText => ({
  ar: `أيام سجّلتها كاملة، بس فيها أكل مش عارفين سعراته أو بروتينه: ${arabicDigits(days)}.`,
  en: `Days you logged fully, but with calories or protein missing for some foods: ${days}.`,
});

type CardText = Omit<RecommendationCard, 'id' | 'evidence'>;

const INCOMPLETE: CardText = {
  asksNothing: true,
  asksOfFoodDays: true,
  category: 'nutrition',
  title: { ar: 'محتاجين ٣ أيام كاملة', en: 'We need 3 full days' },
  detail: {
    ar: 'أكّد الأيام اللي سجّلت فيها كل أكلك، وهنقارنها بهدفك.',
    en: "Confirm the days when you logged all your food, and we'll compare them with your target.",
  },
  action: { path: '/food', label: { ar: 'أكّد أيامك', en: 'Confirm your days' } },
};

const NOTHING_LOGGED: CardText = {
  asksNothing: true,
  category: 'nutrition',
  title: { ar: 'سجّل أكلك كام يوم', en: 'Log your food for a few days' },
  detail: {
    ar: 'بعد ٣ أيام متسجّلين كاملين، هنقارن أكلك بهدفك.',
    en: "After 3 fully logged days we'll compare what you eat with your target.",
  },
  action: { path: '/food', label: { ar: 'سجّل أكلك', en: 'Log food' } },
};

const PROTEIN: CardText = {
  category: 'nutrition',
  title: { ar: 'راجع البروتين في وجباتك', en: 'Look at the protein in your meals' },
  detail: {
    ar: 'راجع الكميات الأول، وبعدين قرّب وجباتك من هدف البروتين باللي عندك في البيت. لو عندك مرض في الكلى، اسأل دكتورك الأول كام جرام بروتين يناسبك.',
    en: 'Check your portions first, then get closer to your protein target with what you have at home. If you have kidney disease, ask your doctor first how much protein is right for you.',
  },
  action: {
    path: '/pantry',
    label: { ar: 'أفكار من اللي عندك في البيت', en: 'Ideas from what you have at home' },
  },
};

const ENERGY: CardText = {
  category: 'nutrition',
  title: {
    ar: 'متوسط السعرات بعيد عن هدفك الحالي',
    en: 'Your average calories are far from your target',
  },
  detail: {
    ar: 'راجع الكميات والزيت، وافتكر وزنت الأكل ني ولا مطبوخ. لو كله مظبوط، شوف الهدف نفسه مناسب ليك ولا لأ قبل ما تغيّره. الأهداف تقديرات، مش قياس لاحتياج جسمك.',
    en: 'Check your portions, the oil, and whether you weighed food raw or cooked. If everything is right, think about whether the target suits you before you change it. Targets are estimates, not a measure of what your body needs.',
  },
  action: {
    path: '/nutrition-targets',
    label: { ar: 'بص على أهداف الأكل', en: 'Look at your food targets' },
  },
};

const UNKNOWN: CardText = {
  category: 'nutrition',
  title: {
    ar: 'فيه أكلات مش عارفين سعراتها أو بروتينها',
    en: "We don't know the calories or protein of some foods",
  },
  detail: {
    ar: 'راجع الأكلات اللي ضفتها، أو الأرقام اللي على العبوات. الرقم الناقص مش معناه صفر، فأي يوم ناقصه رقم البروتين أو السعرات مش بيدخل في المتوسط.',
    en: "Check the foods you added, or their labels. Unknown isn't zero: a day with unknown protein or calories doesn't count in your average.",
  },
  action: { path: '/food', label: { ar: 'راجع الأكل المسجّل', en: 'Check the foods you logged' } },
};
