import type { TrainingProfile } from '@velmo/contracts';

/** Care once had an area for the pelvic floor, which now has a practice of its own. */
const RETIRED_AREA = 'pelvic_floor';

/** It may come damaged, or from a phone with an earlier version. */
export function retireLegacyPelvicCare(profile: TrainingProfile): TrainingProfile {
  const { careMode, ...withoutCare } = profile;
  if (!Array.isArray(careMode?.areas) || !careMode.areas.some(isRetired)) return profile;
  const areas = careMode.areas.filter((area) => !isRetired(area));
  if (areas.length === 0) return withoutCare;
  const stages = withoutRetired(careMode.stages);
  const stageStartedAtUtc = withoutRetired(careMode.stageStartedAtUtc);
  return { ...profile, careMode: { ...careMode, areas, stages, stageStartedAtUtc } };
}

/** Old records may lack a map. */
const withoutRetired = <Value>(byArea: Record<string, Value> = {}): Record<string, Value> =>
  Object.fromEntries(Object.entries(byArea).filter(([area]) => !isRetired(area)));

const isRetired = (area: string): boolean => area === RETIRED_AREA;
