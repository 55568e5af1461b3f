import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { localized } from '@velmo/localisation';
import type { MicronutrientAssessment, MicronutrientStatus } from '@velmo/nutrition';
import type { NutrientKey } from '../../domain/nutrition/reviews/nutrient-info';
import type { PillTone } from '../controls/Pill';

export {
  NUTRIENT_INFO,
  type NutrientGroup,
  type NutrientInfo,
  type NutrientKey,
} from '../../domain/nutrition/reviews/nutrient-info';

/** Those that come first; of two that are equally short, the first is named. */
export const KEY_NUTRIENTS: readonly NutrientKey[] = Object.freeze([
  'vitDUg',
  'ironMg',
  'calciumMg',
  'magnesiumMg',
  'zincMg',
  'vitB12Ug',
  'vitAUg',
  'vitCMg',
  'folateUg',
  'potassiumMg',
  'epaDhaG',
  'sodiumMg',
]);

export type StatusInfo = LocalizedText & { readonly tone: PillTone };

const STATUSES: Readonly<Record<MicronutrientStatus, StatusInfo>> = {
  likely_adequate: {
    ar: 'اللي سجّلته وصل للكمية المرجعية',
    en: 'What you logged reaches the reference amount',
    tone: 'success',
  },
  borderline: {
    ar: 'اللي سجّلته أقل من الكمية المرجعية',
    en: 'What you logged is below the reference amount',
    tone: 'accent',
  },
  possibly_low: { ar: 'أقل من احتياج أغلب الناس', en: 'Less than most people need', tone: 'accent' },
  above_upper_limit: { ar: 'أعلى من الحد الآمن', en: 'Over the safe limit', tone: 'error' },
  high_sodium: { ar: 'ملح كتير', en: 'High salt', tone: 'error' },
  not_enough_data: { ar: 'مفيش بيانات كفاية', en: 'Not enough data', tone: 'muted' },
};

const SALT_WITHIN: StatusInfo = { ar: 'في حدود المثالي', en: 'Within the ideal amount', tone: 'success' };
const SALT_ABOVE: StatusInfo = {
  ar: 'فوق المثالي، زي أغلب الناس',
  en: 'Above the ideal, as for most people',
  tone: 'muted',
};

/** How an assessed intake is told. Salt is kept below its amount, where others reach theirs. */
export function statusInfo({
  nutrient,
  status,
  meanTotal,
  target,
}: Pick<MicronutrientAssessment, 'nutrient' | 'status' | 'meanTotal' | 'target'>): StatusInfo {
  if (nutrient !== 'sodiumMg' || status !== 'likely_adequate') return STATUSES[status];
  return meanTotal > target ? SALT_ABOVE : SALT_WITHIN;
}

/** How many decimals of an amount are worth showing. */
export function amountPrecision(amount: number): 0 | 1 | 2 {
  if (amount >= 100) return 0;
  return amount >= 10 ? 1 : 2;
}

/** "12.3 mg", for texts in English. */
export const formatAmount = (amount: number, unit: string): string =>
  `${Number(amount.toFixed(amountPrecision(amount)))} ${unit}`;

const ARABIC_UNITS: Readonly<Record<string, string>> = { mg: 'مجم', µg: 'ميكروجرام', g: 'جم', kcal: 'سعرة' };

export const unitLabel = (unit: string, locale: AppLocale): string =>
  localized(ARABIC_UNITS[unit] ?? unit, unit, locale);
