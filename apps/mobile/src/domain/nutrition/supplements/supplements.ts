import {
  localDay,
  type Supplement,
  type SupplementNutrient,
  type SupplementSchedule,
} from '@velmo/contracts';
import {
  findSupplement,
  labelConversions,
  normalizeFoodSearch,
  parseLocalizedNumber,
  type SupplementDoseWarning,
  supplementCatalog,
  supplementDoseWarnings,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { ageFromBody } from '../../person/body/age';
import { latestWeightKg } from '../../person/body/bodyweight';
import { lifeContext } from '../../person/body/pregnancy';
import type { Moment } from '../meals/log-meals';

export type Frequency = 'daily' | 'weekly' | 'monthly';

const DAYS_APART: Readonly<Record<Frequency, number | undefined>> = {
  daily: undefined,
  weekly: 7,
  monthly: 30,
};

export function frequencyOf({ everyNDays }: Pick<SupplementSchedule, 'everyNDays'>): Frequency {
  if (everyNDays === 7) return 'weekly';
  return everyNDays === 30 ? 'monthly' : 'daily';
}

/** What the synchronised profile holds. */
export const LONGEST_NAME = 120;
const MOST_AMOUNT = 1_000_000;
const MOST_PRODUCTS = 100;

/** Whether another product, or another schedule, still fits. */
export const canAddSupplement = ({
  customSupplements = [],
  supplementSchedules = [],
}: Pick<AppState, 'customSupplements' | 'supplementSchedules'>): {
  readonly product: boolean;
  readonly schedule: boolean;
} => ({
  product: customSupplements.length < MOST_PRODUCTS,
  schedule: supplementSchedules.length < MOST_PRODUCTS,
});

/** The products whose name holds what is typed, however it is spelled; the user's own first. */
export function productsFor(typed: string, own: readonly Supplement[] = []): readonly Supplement[] {
  const lettersOf = (text: string) => normalizeFoodSearch(text).replaceAll(' ', '');
  const query = lettersOf(typed);
  // Fish oil is called omega-3 by its id alone.
  return [...own, ...supplementCatalog].filter(({ id, custom, names: { ar, en } }) =>
    [ar, en, custom ? '' : id].some((name) => lettersOf(name).includes(query)),
  );
}

/** The user takes a product from today on. */
export function withSupplementScheduled(
  state: AppState,
  supplementId: string,
  frequency: Frequency,
  { now, newId }: Moment,
): AppState {
  if (!canAddSupplement(state).schedule) throw new Error('Too many schedules');
  const everyNDays = DAYS_APART[frequency];
  const schedule: SupplementSchedule = {
    id: newId(),
    supplementId,
    unitsPerDose: 1,
    days: [],
    ...(everyNDays !== undefined && { everyNDays }),
    startDay: localDay(now, state.timezone),
    time: 'any',
    active: true,
  };
  return { ...state, supplementSchedules: [...(state.supplementSchedules ?? []), schedule] };
}

/** The user takes it no more; the doses that were ticked stay. */
export const withoutSchedule = (state: AppState, { id }: SupplementSchedule): AppState => ({
  ...state,
  supplementSchedules: (state.supplementSchedules ?? []).filter((schedule) => schedule.id !== id),
});

/** Takes that back. */
export const withScheduleBack = (state: AppState, schedule: SupplementSchedule): AppState => ({
  ...state,
  supplementSchedules: [...(withoutSchedule(state, schedule).supplementSchedules ?? []), schedule],
});

export type LabelUnit = 'µg' | 'mg' | 'g' | 'IU';

/** What a label may state, in the order in which it is asked. */
export type LabelNutrient = {
  readonly key: SupplementNutrient;
  readonly unit: Exclude<LabelUnit, 'IU'>;
  /** From international units, where labels use them. */
  readonly fromIu?: (amount: number) => number;
  /** From the printed unit, where the records count otherwise. */
  readonly fromLabel?: (amount: number) => number;
};

export const LABEL_NUTRIENTS: readonly LabelNutrient[] = Object.freeze([
  { key: 'vitDUg', unit: 'µg', fromIu: labelConversions.vitaminD_IU_to_ug },
  { key: 'vitB12Ug', unit: 'µg' },
  { key: 'ironMg', unit: 'mg' },
  { key: 'zincMg', unit: 'mg' },
  { key: 'magnesiumMg', unit: 'mg' },
  { key: 'calciumMg', unit: 'mg' },
  { key: 'vitCMg', unit: 'mg' },
  { key: 'folateUg', unit: 'µg', fromLabel: labelConversions.folicAcid_ug_to_ugDFE },
  { key: 'vitAUg', unit: 'µg', fromIu: labelConversions.vitaminA_retinolIU_to_ugRAE },
  { key: 'vitEMg', unit: 'mg', fromIu: labelConversions.vitaminE_naturalIU_to_mg },
  { key: 'epaDhaG', unit: 'g' },
  { key: 'caffeineMg', unit: 'mg' },
]);

export type SupplementLabel = {
  readonly name: string;
  readonly amounts: Readonly<Partial<Record<SupplementNutrient, string>>>;
  /** Vitamins A, D and E are typed in international units. */
  readonly isInIu: boolean;
};

/** The amount of a nutrient as it is stored; undefined for none, null for more than a record holds. */
export function labelAmount(
  { amounts, isInIu }: Pick<SupplementLabel, 'amounts' | 'isInIu'>,
  { key, fromIu, fromLabel }: LabelNutrient,
): number | null | undefined {
  const typed = parseLocalizedNumber(amounts[key] ?? '');
  if (typed === null || typed <= 0) return undefined;
  const convert = (isInIu && fromIu) || fromLabel;
  const amount = convert ? convert(typed) : typed;
  return amount > MOST_AMOUNT ? null : amount;
}

/** A product from its label, unless it has no name, no amount, or one that can't be right. */
export function labelledSupplement(label: SupplementLabel, newId: () => string): Supplement | undefined {
  const name = label.name.trim();
  const amounts = LABEL_NUTRIENTS.flatMap((nutrient) => {
    const amount = labelAmount(label, nutrient);
    return amount === undefined ? [] : [[nutrient.key, amount] as const];
  });
  const isWrong = amounts.some(([, amount]) => amount === null);
  if (name === '' || name.length > LONGEST_NAME || amounts.length === 0 || isWrong) return undefined;
  return {
    id: `custom-${newId()}`,
    names: { ar: name, en: name },
    unit: 'tablet',
    perUnit: Object.fromEntries(amounts) as Supplement['perUnit'],
    custom: true,
  };
}

type DoseState = Pick<
  AppState,
  'supplementSchedules' | 'customSupplements' | 'nutritionBody' | 'pregnancy' | 'profile' | 'bodyweights'
>;

/** What of a schedule's product is too much a day, beside all else that is taken. */
export function doseWarnings(
  state: DoseState,
  schedule: SupplementSchedule,
  now: string,
): readonly SupplementDoseWarning[] {
  const { supplementSchedules = [], customSupplements, nutritionBody: body } = state;
  const product = findSupplement(schedule.supplementId, customSupplements);
  if (!product) return [];
  const others = supplementSchedules.flatMap((other) => {
    const sup =
      other.active && other.id !== schedule.id && findSupplement(other.supplementId, customSupplements);
    return sup ? [{ sup, unitsPerDose: other.unitsPerDose, everyNDays: other.everyNDays }] : [];
  });
  const taker = {
    age: ageFromBody(body, state, now) ?? undefined,
    context: lifeContext(state),
    weightKg: latestWeightKg(state) ?? undefined,
  };
  return supplementDoseWarnings(product, schedule.unitsPerDose, schedule.everyNDays, taker, others);
}
