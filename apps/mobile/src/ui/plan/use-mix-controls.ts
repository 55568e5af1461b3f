import type { TrainingFormula, TrainingMix } from '@velmo/contracts';
import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import { type MixPreset, withFormulaValue, withMixPreset } from '../../domain/training/mix/mix-changes';
import { type MixSettings, mixSettings } from '../../domain/training/mix/mix-settings';
import { extraLength, timesPerWeek } from '../../domain/training/mix/mix-texts';
import { withTrainingMix } from '../../domain/training/week/training-week';
import { useAppActions, useAppState } from '../../store/app-context';
import { track } from '../telemetry';
import { useNow } from '../use-now';
import { isSaved } from './is-saved';

/** What the controls of the extras show and change. */
export type MixControls = MixSettings & {
  /** Minutes as they are shown: "5 min", or "Off". */
  readonly min: (minutes: number) => string;
  /** A weekly count as it is shown: "2/week", or "None". */
  readonly times: (count: number) => string;
  readonly set: <Field extends Exclude<keyof TrainingMix, 'running'>>(
    field: Field,
    value: NonNullable<TrainingMix[Field]>,
  ) => void;
  /** Without a value the usual rule applies again. */
  readonly setFormula: <Key extends 'warmupSets' | 'cardioFinisherMinutes'>(
    key: Key,
    value?: TrainingFormula[Key],
  ) => void;
  readonly choosePreset: (preset: MixPreset) => void;
};

/** The extras around lifting. Each change is reported with where it was made. */
export function useMixControls(source: string): MixControls {
  const { update } = useAppActions();
  const { name } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const now = useNow();
  return useMemo(() => {
    const report = (setting: string, value: string | number | boolean) =>
      track('training_mix_changed', { setting, value, source });
    return {
      ...mixSettings(profile, now),
      min: (minutes) => name(extraLength(minutes)),
      times: (count) => name(timesPerWeek(count)),
      set: (field, value) => {
        report(field, value);
        isSaved(update((state) => withTrainingMix(state, { [field]: value }, new Date().toISOString())));
      },
      setFormula: (key, value) => {
        report(key, value ?? 'smart');
        isSaved(update((state) => withFormulaValue(state, key, value)));
      },
      choosePreset: (preset) => {
        report('preset', preset);
        isSaved(update((state) => withMixPreset(state, preset, new Date().toISOString())));
      },
    };
  }, [profile, now, name, update, source]);
}
