import type { TrainingProfile } from '@velmo/contracts';
import { mixSettings } from '../../domain/training-mix/mix-settings';
import { track } from '../../ui/telemetry';

/** Counts what the user wants around their lifting. */
export function reportMix(profile: TrainingProfile): void {
  const { mix, finisher } = mixSettings(profile, new Date().toISOString());
  track('onboarding_mix_saved', {
    warmup_minutes: mix.warmupMinutes,
    cooldown_minutes: mix.cooldownMinutes,
    cardio_days: mix.cardioDaysPerWeek,
    mobility_sessions: mix.mobilitySessionsPerWeek,
    finisher_minutes: finisher,
  });
}
