import type { CareMode, TrainingProfile } from '@velmo/contracts';

/** The care mode in force; a hernia takes part only once a doctor has cleared it. */
export function activeCareMode({ careMode }: Pick<TrainingProfile, 'careMode'>): CareMode | null {
  if (!careMode?.enabled || careMode.areas.length === 0) return null;
  if (careMode.herniaClearance === true || !careMode.areas.includes('hernia')) return careMode;
  const areas = careMode.areas.filter((area) => area !== 'hernia');
  return areas.length > 0 ? { ...careMode, areas } : null;
}
