/*
 * Keeps the typed height apart from the stored one: the fields show the typed text while there is
 * some, and otherwise the stored height in the user's unit. Blur, submit and leaving the page all
 * run the same save, which turns the text into centimetres and puts those in the store. A refused
 * height stays in the field with the limits shown beneath it, until the next change of text.
 */
import { useState } from 'react';
import { effectiveLengthUnit } from '../../domain/person/body/body-units';
import { withHeight } from '../../domain/person/body/height';
import { shownHeight, typedHeightCm } from '../../domain/person/body/measures';
import { useAppActions, useAppState } from '../../store/app-context';
import { Row } from '../../ui/layout/Row';
import { HeightFields } from '../../ui/person/HeightFields';
import { useMeasureLimits } from '../../ui/person/use-measure-limits';
import { useSavedOnLeaving } from '../../ui/person/use-saved-on-leaving';
import { isSaved } from '../../ui/plan/is-saved';

/** The user's height. What is shown was rounded for that, so only what is typed is saved. */
export function HeightField() {
  const { update } = useAppActions();
  const stored = useAppState(shownHeight);
  const lengthUnit = useAppState(effectiveLengthUnit);
  const limits = useMeasureLimits();
  const [typed, setTyped] = useState<string>();
  const [isRefused, setIsRefused] = useState(false);
  const save = () => {
    // Without this a height of 171 cm, shown as 5 ft 7 in, would come back as 170 cm.
    if (typed === undefined || typed === stored) return;
    const heightCm = typedHeightCm(typed, lengthUnit);
    // Null is a refusal and keeps the text. Undefined drops the text, so that the stored height
    // shows again. Neither reaches the store.
    setIsRefused(heightCm === null);
    if (heightCm === undefined) setTyped(undefined);
    if (!heightCm) return;
    isSaved(update((state) => withHeight(state, heightCm)));
  };
  useSavedOnLeaving(save);
  return (
    <Row style={{ alignItems: 'flex-start', gap: 10 }}>
      <HeightFields
        lengthUnit={lengthUnit}
        value={typed ?? stored}
        onChangeText={(height) => {
          setTyped(height);
          setIsRefused(false);
        }}
        onBlur={save}
        onSubmitEditing={save}
        returnKeyType="done"
        error={isRefused ? limits.height : undefined}
      />
    </Row>
  );
}
