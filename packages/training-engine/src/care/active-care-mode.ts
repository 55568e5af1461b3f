import type { CareArea, CareMode, TrainingProfile } from '@velmo/contracts';

type Cared = Pick<TrainingProfile, 'careMode'>;

/** The care mode in force; a hernia takes part only once a doctor has cleared it. */
export function activeCareMode({ careMode }: Cared): CareMode | null {
  if (!careMode?.enabled || careMode.areas.length === 0) return null;
  if (careMode.herniaClearance === true || !careMode.areas.includes('hernia')) return careMode;
  const areas = careMode.areas.filter((area) => area !== 'hernia');
  return areas.length > 0 ? { ...careMode, areas } : null;
}

/** Whether care sessions stand in the place of the user's training. They tire no muscle by our count, and each asks how it is. */
export const isCareFirst = (profile: Cared): boolean => activeCareMode(profile)?.plan === 'careFirst';

/** Whether care protects an area that straining itself can harm, whatever the exercise. */
export const mustNotStrain = (profile: Cared): boolean =>
  activeCareMode(profile)?.areas.some((area) => HARMED_BY_STRAINING.includes(area)) ?? false;
const HARMED_BY_STRAINING: readonly CareArea[] = ['hernia', 'ab_separation'];
