/*
 * Works out what a preset of lifting and running would do to a profile, without writing it
 * anywhere. The lookup by id hands the preset to a remembered function, together with the profile,
 * the sets, the user and a whole hour, and that function derives the patch, the week and the run
 * volume.
 */
import { MS_PER_HOUR, remembered, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import {
  HYBRID_PRESETS,
  type HybridDay,
  type HybridPreset,
  type HybridRunVolume,
  hybridProfilePatch,
  hybridRunVolume,
  runningWeek,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { ProfilePatch } from '../profile-patch';

export type HybridPresetId = HybridPreset['id'];

/** What a mix of lifting and running would make of the user's week. */
export type HybridPreview = {
  readonly presetId: HybridPresetId;
  readonly patch: ProfilePatch;
  /** Sunday first. */
  readonly week: readonly HybridDay[];
  readonly volume: HybridRunVolume;
};

export const HYBRID_PRESET_IDS: readonly HybridPresetId[] = Object.freeze(HYBRID_PRESETS.map(({ id }) => id));

/** Nothing is changed yet. Screens may ask at each draw: the log is read once an hour. */
export function hybridPreview(
  { profile, sets, id }: Pick<AppState, 'profile' | 'sets' | 'id'>,
  presetId: HybridPresetId,
  now: string,
): HybridPreview {
  const preset = HYBRID_PRESETS.find((one) => one.id === presetId);
  if (!preset) throw new Error(`Unknown preset ${presetId}`);
  // The hour is rounded up: 10:20 counts as 11:00, so the moment used is not before the real one,
  // and calls within that hour pass the same number.
  return previewOf(preset, profile, sets, id, Math.ceil(Date.parse(now) / MS_PER_HOUR));
}

const previewOf = remembered(
  (
    { id: presetId, runDays }: HybridPreset,
    profile: TrainingProfile,
    events: readonly SetEvent[],
    userId: string,
    hour: number,
  ): HybridPreview => {
    const { experience, birthYear } = profile;
    const now = new Date(hour * MS_PER_HOUR).toISOString();
    const patch = hybridProfilePatch(presetId, profile, now);
    // The patch is laid over the profile first, since the week has to show the days after the
    // change.
    const week = runningWeek({ ...profile, ...patch }, now) ?? [];
    const volume = hybridRunVolume({ runDays, experience, birthYear, now, events, userId, weeksIn: 0 });
    // Without a quality run in the week, its minutes are set to 0 to agree with the days shown.
    const hasHardRun = week.some(({ run }) => run === 'quality');
    return { presetId, patch, week, volume: hasHardRun ? volume : { ...volume, qualityMinutes: 0 } };
  },
);
