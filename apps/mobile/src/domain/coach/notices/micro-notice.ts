import { arabicDigits, type LocalizedText, mondayOf } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { fiberTargetG, knownIntake } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { LocalTime } from '../../basics/clock/wall-clock';
import { type NamedFood, nameableList } from '../../nutrition/foods/allowed-foods';
import { NAMED_FOODS } from '../../nutrition/foods/named-foods';
import { lacksToTell } from '../../nutrition/reviews/eaten-as-planned';
import { assessLoggedDays, insightWeek, referencePerson } from '../../nutrition/reviews/insight-week';
import { wholeDays } from '../../nutrition/reviews/whole-days';
import { clockOutsideFast, isAhead, nextWeekday, todayOf } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';

type Named = keyof typeof MICRO_NOTICE_TEXT;
type Shortfall = { readonly nutrient: Named; readonly percent: number; readonly days: number };

const TUESDAY = 2;
const MIN_DAY_KCAL = 800;
const FEWEST_DAYS = 4;
const FIBER_SHORT_PERCENT = 60;

/** The nutrient that the week's food had least of, as far as the app can tell. */
export function microNotice(state: AppState, now: string, at: LocalTime): NoticeOfKind | undefined {
  const today = todayOf(state, now);
  const tuesday = nextWeekday(today, TUESDAY);
  const atUtc = at(tuesday, clockOutsideFast(state, tuesday, '13:00'));
  if (!state.nutritionEnabled || !isAhead(atUtc, now)) return undefined;
  const short = shortfalls(state, insightWeek(today), now);
  const least = short.reduce<Shortfall | undefined>(
    (lowest, each) => (lowest && lowest.percent <= each.percent ? lowest : each),
    undefined,
  );
  if (!least) return undefined;
  const { name, foods, tip }: NoticeText = MICRO_NOTICE_TEXT[least.nutrient];
  const sources = nameableList(state, now, foods);
  const also = othersLine(short.filter((each) => each !== least).map(({ nutrient }) => nutrient));
  const percent = Math.max(1, Math.round(least.percent));
  return {
    id: `nutrition-micro-${least.nutrient}-${mondayOf(tuesday)}`,
    atUtc,
    path: '/food',
    category: 'nutrition',
    title: {
      ar: `${name.ar} ${least.nutrient === 'fiberG' ? 'ناقصة' : 'ناقص'} في أكلك`,
      en: `${name.en} looks low`,
    },
    body: {
      ar: `حوالي ${arabicDigits(percent)}٪ من احتياجك في سجل ${countMessage('days', least.days, 'ar-EG')} (من الأكل اللي قيمه معروفة).${also.ar}${sources ? ` جرّب: ${sources.ar}.` : ''}${tip ? ` ${tip.ar}` : ''}`,
      en: `About ${percent}% of your daily need over ${least.days} logged days (foods with known values).${also.en}${sources ? ` Try: ${sources.en}.` : ''}${tip ? ` ${tip.en}` : ''}`,
    },
  };
}

function shortfalls(state: AppState, days: readonly string[], now: string): Shortfall[] {
  const meals = state.meals.filter(({ localDay }) => days.includes(localDay));
  const assessed = lacksToTell(assessLoggedDays(state, days, referencePerson(state, now)), meals);
  const fiber = fiberShortfall(state, wholeDays(state, days));
  return MICRO_NOTICE_NUTRIENTS.flatMap((nutrient): Shortfall[] => {
    if (nutrient === 'fiberG') return fiber ? [{ nutrient, ...fiber }] : [];
    const found = assessed.find((each) => each.nutrient === nutrient);
    return found?.status === 'possibly_low' && found.days >= FEWEST_DAYS
      ? [{ nutrient, percent: found.percentOfTarget, days: found.days }]
      : [];
  });
}

/** How much of the usual fibre the days had, where that is far too little. Days with many unknown foods don't count. */
export function fiberShortfall(
  { meals }: Pick<AppState, 'meals'>,
  days: readonly string[],
): Omit<Shortfall, 'nutrient'> | undefined {
  const counted = days.flatMap((day) => {
    const eaten = meals.filter(({ localDay }) => localDay === day).flatMap(({ components }) => components);
    const kcal = knownIntake(eaten, 'energyKcal') ?? 0;
    const fiberG = knownIntake(eaten, 'fiberG');
    return kcal >= MIN_DAY_KCAL && fiberG !== null ? [{ kcal, fiberG }] : [];
  });
  if (counted.length < FEWEST_DAYS) return undefined;
  const mean = (key: 'kcal' | 'fiberG') => counted.reduce((sum, day) => sum + day[key], 0) / counted.length;
  const percent = (mean('fiberG') / fiberTargetG(mean('kcal'))) * 100;
  return percent < FIBER_SHORT_PERCENT ? { percent, days: counted.length } : undefined;
}

function othersLine(nutrients: readonly Named[]): LocalizedText {
  if (nutrients.length === 0) return { ar: '', en: '' };
  const names = nutrients.map((nutrient) => MICRO_NOTICE_TEXT[nutrient].name);
  return {
    ar: ` وناقص كمان: ${names.map(({ ar }) => ar).join(' و')}.`,
    en: ` Also low: ${names.map(({ en }) => en).join(', ')}.`,
  };
}

type NoticeText = {
  readonly name: LocalizedText;
  /** Sources, the best first. */
  readonly foods: readonly NamedFood[];
  /** What else helps. */
  readonly tip?: LocalizedText;
};

const MICRO_NOTICE_TEXT = Object.freeze({
  vitDUg: {
    name: { ar: 'فيتامين د', en: 'Vitamin D' },
    foods: NAMED_FOODS.vitaminDFoods,
    tip: {
      ar: 'شوية شمس على دراعاتك بتفرق كمان، من غير ما جلدك يتحرق. ولو فيتامين د فضل قليل، اسأل دكتور عن تحليل دم بسيط.',
      en: "A little sun on your arms helps too, but don't let your skin burn. If your vitamin D stays low, ask a doctor about a simple blood test.",
    },
  },
  ironMg: {
    name: { ar: 'الحديد', en: 'Iron' },
    foods: NAMED_FOODS.ironFoods,
    tip: {
      ar: 'ليمون أو برتقال مع الأكل بيساعد جسمك يمتص الحديد، وأجّل الشاي لبعد الأكل بساعة.',
      en: 'Have lemon or orange with these foods to help your body take in more iron. Wait an hour after the meal before you drink tea.',
    },
  },
  calciumMg: {
    name: { ar: 'الكالسيوم', en: 'Calcium' },
    foods: NAMED_FOODS.calciumFoods,
  },
  zincMg: {
    name: { ar: 'الزنك', en: 'Zinc' },
    foods: NAMED_FOODS.zincFoods,
  },
  fiberG: {
    name: { ar: 'الألياف', en: 'Fibre' },
    foods: NAMED_FOODS.fiberFoods,
  },
} satisfies Record<string, NoticeText>);

/** Of two that are equally short the first is named. */
const MICRO_NOTICE_NUTRIENTS = Object.keys(MICRO_NOTICE_TEXT) as Named[];
