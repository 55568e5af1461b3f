import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import { mixSettings } from '../../domain/training/mix/mix-settings';
import { mixSummaryText } from '../../domain/training/mix/mix-texts';
import { plannedExtraMinutes } from '../../domain/training/program/coming-days';
import { useAppActions, useAppState } from '../../store/app-context';
import { usePlanBundles } from '../../store/use-plan-bundles';
import { useNow } from '../../ui/use-now';

export type TrainingMixSummary = {
  /** The extras inside a workout, such as "Warm-up 5 · Stretch 5 min". */
  readonly line: string;
  readonly liftingMinutes: number;
  readonly extraMinutes: number;
  /** The extras take their time from the lifting. */
  readonly inside: boolean;
};

export function useTrainingMixSummary(): TrainingMixSummary {
  const { name } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const now = useNow();
  const { current } = useAppActions();
  const bundles = usePlanBundles();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the plans are read from the phone
  return useMemo(() => {
    const settings = mixSettings(profile, now);
    return {
      line: name(mixSummaryText(settings)),
      liftingMinutes: settings.lifting,
      extraMinutes: plannedExtraMinutes(current(), now) ?? settings.extra,
      inside: settings.mix.extrasInsideDuration ?? false,
    };
  }, [profile, now, name, bundles, current]);
}
