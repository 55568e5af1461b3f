/*
 * Edits the record of a user's physical limits and puts it into words. withLimit gives back a new
 * record and deletes a limit that is switched off, except seatedOnly, which is stored as false.
 * limitsInWords reads the record in a fixed order.
 */
import type { AdaptiveLimits, LocalizedText } from '@velmo/contracts';

export const NO_LIMITS: AdaptiveLimits = Object.freeze({ seatedOnly: false });

type Limit = Exclude<keyof AdaptiveLimits, 'seatedOnly'>;

/** What isn't true is left out of the record; what is asked only of who sits goes with the sitting. */
export function withLimit(
  limits: AdaptiveLimits,
  key: keyof AdaptiveLimits,
  value: boolean | 'left' | 'right' | undefined,
): AdaptiveLimits {
  if (value) return { ...limits, [key]: value };
  if (key !== 'seatedOnly') return without(limits, key);
  // { seatedOnly: true, noLegWork: true, noFloor: true } becomes { noFloor: true, seatedOnly:
  // false }: the floor limit holds for who stands, too.
  return { ...without(limits, 'canTransfer', 'noLegWork'), seatedOnly: false };
}

/** The limits in a few words each. */
export function limitsInWords(limits: AdaptiveLimits | undefined): readonly LocalizedText[] {
  if (!limits) return [];
  const { seatedOnly, noLegWork, arm, leg, noFloor, noImpact, osteoporosis } = limits;
  // A limit that isn't set leaves false or undefined in its place, and the filter at the end keeps
  // the objects alone.
  return [
    seatedOnly && { ar: 'على كرسي (متحرك أو عادي)', en: 'seated (wheelchair or chair)' },
    noLegWork && { ar: 'من غير تمارين رجل', en: 'no leg work' },
    arm && ARM[arm],
    leg && LEG[leg],
    noFloor && { ar: 'من غير تمارين على الأرض', en: 'no floor exercises' },
    noImpact && { ar: 'من غير نط ولا جري', en: 'no jumping or running' },
    osteoporosis && { ar: 'هشاشة عظام', en: 'osteoporosis' },
  ].filter((words) => typeof words === 'object');
}

const ARM = {
  left: { ar: 'حركة الدراع الشمال محدودة', en: 'left arm moves less' },
  right: { ar: 'حركة الدراع اليمين محدودة', en: 'right arm moves less' },
};

const LEG = {
  left: { ar: 'حركة الرجل الشمال محدودة', en: 'left leg moves less' },
  right: { ar: 'حركة الرجل اليمين محدودة', en: 'right leg moves less' },
};

function without(limits: AdaptiveLimits, ...keys: readonly Limit[]): AdaptiveLimits {
  // The keys are deleted from a copy, so the caller's record stays as it was.
  const rest = { ...limits };
  for (const key of keys) delete rest[key];
  return rest;
}
