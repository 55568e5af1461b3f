import { mixSettings } from '../../domain/training/mix/mix-settings';
import { useAppActions } from '../../store/app-context';
import { track } from '../../ui/telemetry';
import type { StepProps } from './SetupPage';

/** Goes on, and counts what the user wants around their lifting. */
export function useNextWithMix(setup: StepProps['setup']): () => void {
  const { current } = useAppActions();
  return () => {
    const { mix, finisher } = mixSettings(current().profile, new Date().toISOString());
    track('onboarding_mix_saved', {
      warmup_minutes: mix.warmupMinutes,
      cooldown_minutes: mix.cooldownMinutes,
      cardio_days: mix.cardioDaysPerWeek,
      mobility_sessions: mix.mobilitySessionsPerWeek,
      finisher_minutes: finisher,
    });
    setup.next();
  };
}
