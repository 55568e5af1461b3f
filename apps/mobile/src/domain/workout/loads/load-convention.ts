import type { LocalizedText } from '@velmo/contracts';
import type { LoadKind } from '../../training/exercises/how-to-log';

/** What the number of a logged load is. */
export type LoadConvention = {
  /** Stands by itself. */
  readonly pill: LocalizedText;
  /** Follows a load's figure. */
  readonly suffix: LocalizedText;
};

/** Bands and bodyweight have no number that could be misread. */
export const LOAD_CONVENTION: Readonly<Partial<Record<LoadKind, LoadConvention>>> = Object.freeze({
  barTotal: {
    pill: { ar: 'الوزن = البار كله بالطارات', en: 'Weight = bar + all plates' },
    suffix: { ar: 'البار بالطارات', en: 'bar total' },
  },
  allPlates: {
    pill: { ar: 'الوزن = الطارات كلها', en: 'Weight = all the plates' },
    suffix: { ar: 'الطارات كلها', en: 'all plates' },
  },
  perDumbbell: {
    pill: { ar: 'الوزن = دمبل واحد', en: 'Weight = one dumbbell' },
    suffix: { ar: 'لكل دمبل', en: 'per dumbbell' },
  },
  perKettlebell: {
    pill: { ar: 'الوزن = كيتل بيل واحد', en: 'Weight = one kettlebell' },
    suffix: { ar: 'لكل كيتل بيل', en: 'per kettlebell' },
  },
  machineStack: {
    pill: { ar: 'الوزن = رقم الجهاز', en: "Weight = the machine's number" },
    suffix: { ar: 'على الجهاز', en: 'on the machine' },
  },
  plateLoadedPerSide: {
    pill: { ar: 'الوزن = طارات ناحية واحدة', en: 'Weight = plates on one side' },
    suffix: { ar: 'لكل ناحية', en: 'per side' },
  },
  addedToBodyweight: {
    pill: { ar: 'الوزن الإضافي بس', en: 'Added weight only' },
    suffix: { ar: 'إضافي', en: 'added' },
  },
  assistance: {
    pill: { ar: 'وزن المساعدة', en: 'Assistance weight' },
    suffix: { ar: 'مساعدة', en: 'assist' },
  },
});
