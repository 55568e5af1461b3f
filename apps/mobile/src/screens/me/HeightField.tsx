import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { effectiveLengthUnit } from '../../domain/person/body/body-units';
import { shownHeight, typedHeightCm } from '../../domain/person/body/measures';
import { useAppActions, useAppState } from '../../store/app-context';
import { Field } from '../../ui/page/Field';
import { useMeasureLimits } from '../../ui/person/use-measure-limits';
import { useSavedOnLeaving } from '../../ui/person/use-saved-on-leaving';
import { isSaved } from '../../ui/plan/is-saved';

/** The user's height. What is shown was rounded for that, so only what is typed is saved. */
export function HeightField() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const stored = useAppState(shownHeight);
  const lengthUnit = useAppState(effectiveLengthUnit);
  const limits = useMeasureLimits();
  const [typed, setTyped] = useState<string>();
  const [isRefused, setIsRefused] = useState(false);
  const save = () => {
    if (typed === undefined || typed === stored) return;
    const heightCm = typedHeightCm(typed, lengthUnit);
    setIsRefused(heightCm === null);
    if (heightCm === undefined) setTyped(undefined);
    if (!heightCm) return;
    isSaved(update((state) => ({ ...state, bodyFacts: { ...state.bodyFacts, heightCm } })));
  };
  useSavedOnLeaving(save);
  return (
    <Field
      label={
        lengthUnit === 'imperial' ? text('الطول (بوصة)', 'Height (in)') : text('الطول (سم)', 'Height (cm)')
      }
      value={typed ?? stored}
      onChangeText={(height) => {
        setTyped(height);
        setIsRefused(false);
      }}
      onBlur={save}
      onSubmitEditing={save}
      keyboardType="number-pad"
      returnKeyType="done"
      maxLength={3}
      error={isRefused ? limits.height : undefined}
    />
  );
}
