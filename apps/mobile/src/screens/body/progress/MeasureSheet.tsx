import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { effectiveLengthUnit, lengthLabel, parseLength } from '../../../domain/person/body/body-units';
import { siteLabels } from '../../../domain/progress/physique/body-labels';
import { MAX_MEASUREMENTS } from '../../../state/body';
import { type MeasurementSite, measurementSites } from '../../../state/records/body-measurement';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { NotSaved } from '../../../ui/body/NotSaved';
import { Button } from '../../../ui/controls/Button';
import { OptionChip } from '../../../ui/controls/OptionChip';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';
import { useOnce } from '../../../ui/use-once';

type MeasureSheetProps = { readonly visible: boolean; readonly onClose: () => void };

export function MeasureSheet({ visible, onClose }: MeasureSheetProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const lengthUnit = useAppState(effectiveLengthUnit);
  const isFull = useAppState(({ bodyMeasurements = [] }) => bodyMeasurements.length >= MAX_MEASUREMENTS);
  const [site, setSite] = useState<MeasurementSite>('waist');
  const [typed, setTyped] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const title = text('مقاس جديد', 'New measurement');
  const labels = siteLabels(text);
  const cm = parseLength(typed, lengthUnit);
  const canSave = cm !== null && !isFull;
  const [save] = useOnce(async () => {
    if (!canSave) return;
    const entry = { id: uuid(), date: new Date().toISOString(), site, cm };
    const saved = await isSaved(
      update((state) => ({ ...state, bodyMeasurements: [...(state.bodyMeasurements ?? []), entry] })),
    );
    setHasFailed(!saved);
    if (saved) {
      setTyped('');
      onClose();
    }
  });
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <RadioGroup label={title}>
        <Row wrap>
          {measurementSites.map((each) => (
            <OptionChip
              key={each}
              title={labels[each]}
              selected={each === site}
              onPress={() => setSite(each)}
            />
          ))}
        </Row>
      </RadioGroup>
      <Field
        inColumn
        label={`${labels[site]} (${lengthLabel(lengthUnit, text)})`}
        keyboardType="decimal-pad"
        returnKeyType="done"
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={save}
      />
      {hasFailed && <NotSaved />}
      <Button title={text('احفظ المقاس', 'Save measurement')} disabled={!canSave} onPress={save} />
    </Sheet>
  );
}
