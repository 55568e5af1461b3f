import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { crossfitSettings, performedSets, type ResolvedCrossfitSettings } from '@velmo/training-engine';

/** From the choice to its end. */
const LASTS_MS = 18 * 60 * 60 * 1000;

/** What the user chose for the next workout alone. Once a workout followed, it is done. */
export function chosenWod(
  profile: TrainingProfile,
  events: readonly SetEvent[],
  now: string,
): ResolvedCrossfitSettings['today'] {
  const { today } = crossfitSettings(profile, now);
  if (!today) return null;
  const chosenMs = Date.parse(today.untilUtc) - LASTS_MS;
  const isDone = performedSets(events, now).some(({ occurredAtUtc }) => Date.parse(occurredAtUtc) > chosenMs);
  return isDone ? null : today;
}
