import { arabicDigits, type LocalizedText, mondayOf, shiftDate } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { assessMicronutrients, dayMicroIntake, fiberTargetG } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';
import type { TrainingNotice } from '../../state/records/notices';
import { ageFromBody } from '../nutrition/targets/age';
import type { LocalTime } from '../progress/physique/physique-notices';
import { clockOutsideFast, isAhead, nextWeekday, todayOf } from './notice-days';

type Named = keyof typeof MICRO_NOTICE_TEXT;
type Shortfall = { readonly nutrient: Named; readonly percent: number; readonly days: number };

const TUESDAY = 2;
const MIN_DAY_KCAL = 800;
const FEWEST_DAYS = 4;
const MIN_COVERAGE = 0.7;
const FIBER_SHORT_PERCENT = 60;
const USUAL_AGE = 30;
const YOUNGEST_AGE = 14;

/** The nutrient that the week's food had least of, as far as the app can tell. */
export function microNotice(state: AppState, now: string, at: LocalTime): TrainingNotice | undefined {
  const today = todayOf(state, now);
  const tuesday = nextWeekday(today, TUESDAY);
  const atUtc = at(tuesday, clockOutsideFast(state, tuesday, '13:00'));
  if (!state.nutritionEnabled || !isAhead(atUtc, now)) return undefined;
  const short = shortfalls(
    state,
    [1, 2, 3, 4, 5, 6, 7].map((days) => shiftDate(today, -days)),
    now,
  );
  const least = short.reduce<Shortfall | undefined>(
    (lowest, each) => (lowest && lowest.percent <= each.percent ? lowest : each),
    undefined,
  );
  if (!least) return undefined;
  const { name, tip } = MICRO_NOTICE_TEXT[least.nutrient];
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
      ar: `حوالي ${arabicDigits(percent)}٪ من احتياجك في ${countMessage('days', least.days, 'ar-EG')} متسجّلة (من الأكل اللي قيمه معروفة).${also.ar} جرّب: ${tip.ar}`,
      en: `About ${percent}% of your daily need over ${least.days} logged days (foods with known values).${also.en} Try: ${tip.en}`,
    },
  };
}

function shortfalls(state: AppState, days: readonly string[], now: string): Shortfall[] {
  const { supplementLogs, customSupplements, nutritionBody: body } = state;
  const meals = state.meals.filter(({ localDay }) => days.includes(localDay));
  const intakes = days.map((day) => dayMicroIntake({ meals, day, supplementLogs, customSupplements }));
  if (intakes.filter(({ energyKcal }) => energyKcal >= MIN_DAY_KCAL).length < FEWEST_DAYS) return [];
  const assessed = assessMicronutrients({
    days: intakes,
    age: Math.max(YOUNGEST_AGE, ageFromBody(body, state, now) ?? USUAL_AGE),
    sex: body?.sex ?? 'male',
    context: body?.context,
  });
  const fiber = fiberShortfall({ meals }, days);
  return MICRO_NOTICE_NUTRIENTS.flatMap((nutrient): Shortfall[] => {
    if (nutrient === 'fiberG') return fiber ? [{ nutrient, ...fiber }] : [];
    const found = assessed.find((each) => each.nutrient === nutrient);
    const isShort =
      found?.status === 'possibly_low' && found.days >= FEWEST_DAYS && found.coverage >= MIN_COVERAGE;
    return isShort ? [{ nutrient, percent: found.percentOfTarget, days: found.days }] : [];
  });
}

/** How much of the usual fibre the days had, where that is far too little. Days with many unknown foods don't count. */
export function fiberShortfall(
  { meals }: Pick<AppState, 'meals'>,
  days: readonly string[],
): Omit<Shortfall, 'nutrient'> | undefined {
  const counted = days.flatMap((day) => {
    const eaten = meals
      .filter(({ localDay }) => localDay === day)
      .flatMap(({ components }) => components.map(({ nutrientSnapshot }) => nutrientSnapshot));
    const known = eaten.filter(({ fiberG }) => fiberG !== undefined && fiberG !== null);
    const kcalOf = (foods: typeof eaten) => foods.reduce((sum, { energyKcal }) => sum + (energyKcal ?? 0), 0);
    const kcal = kcalOf(eaten);
    const coverage = kcalOf(known) / kcal;
    const fiberG = known.reduce((sum, food) => sum + (food.fiberG ?? 0), 0);
    return kcal >= MIN_DAY_KCAL && coverage >= MIN_COVERAGE ? [{ kcal, fiberG: fiberG / coverage }] : [];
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
    ar: ` وكمان قليل عندك: ${names.map(({ ar }) => ar).join(' و')}.`,
    en: ` ${names.map(({ en }) => en).join(' and ')} also looked low.`,
  };
}

const MICRO_NOTICE_TEXT = Object.freeze({
  vitDUg: {
    name: { ar: 'فيتامين د', en: 'Vitamin D' },
    tip: {
      ar: 'شمس ١٠–١٥ دقيقة على الدراعات، سردين أو سلمون، بيض، ولبن مدعّم. لو فضل قليل، تحليل دم بسيط مع دكتور بيوضّح.',
      en: '10–15 minutes of sun on your arms, sardines or salmon, eggs and fortified milk. If it stays low, a simple blood test with a doctor can tell.',
    },
  },
  ironMg: {
    name: { ar: 'الحديد', en: 'Iron' },
    tip: {
      ar: 'كبدة، لحمة، عدس وفول مع ليمون أو برتقال (بيساعد على الامتصاص)، وأجّل الشاي لبعد الأكل بساعة.',
      en: 'Liver, red meat, lentils and ful with lemon or orange (helps absorption); have tea an hour after meals.',
    },
  },
  calciumMg: {
    name: { ar: 'الكالسيوم', en: 'Calcium' },
    tip: {
      ar: 'لبن، زبادي، جبنة، سردين بعضمه، وملوخية أو جرجير.',
      en: 'Milk, yogurt, cheese, sardines with bones, molokhia or rocket.',
    },
  },
  zincMg: {
    name: { ar: 'الزنك', en: 'Zinc' },
    tip: {
      ar: 'لحمة، كبدة، فراخ، عدس وحمص، ولب أبيض.',
      en: 'Red meat, liver, chicken, lentils, chickpeas and pumpkin seeds.',
    },
  },
  fiberG: {
    name: { ar: 'الألياف', en: 'Fibre' },
    tip: {
      ar: 'فول، عدس، خضار وفاكهة كل يوم، وعيش بلدي أو سن بدل الأبيض.',
      en: 'Ful, lentils, vegetables and fruit daily, and baladi or wholewheat bread instead of white.',
    },
  },
} satisfies Record<string, { readonly name: LocalizedText; readonly tip: LocalizedText }>);

/** Of two that are equally short the first is named. */
const MICRO_NOTICE_NUTRIENTS = Object.keys(MICRO_NOTICE_TEXT) as Named[];
