import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { parseBodyweight } from '../../../domain/person/body/body-units';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { NotSaved } from '../../../ui/body/NotSaved';
import { Button } from '../../../ui/controls/Button';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { useMeasureLimits } from '../../../ui/person/use-measure-limits';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useOnce } from '../../../ui/use-once';

type LogSheetProps = { readonly visible: boolean; readonly onClose: () => void };

export function LogSheet({ visible, onClose }: LogSheetProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const [typed, setTyped] = useState('');
  const [refused, setRefused] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const limits = useMeasureLimits();
  const kg = parseBodyweight(typed, unit);
  const [logWeight] = useOnce(async () => {
    if (kg === null) return setRefused(typed);
    const entry = { id: uuid(), date: new Date().toISOString(), kg };
    const saved = await isSaved(
      update((state) => ({ ...state, bodyweights: [...state.bodyweights, entry] })),
    );
    setHasFailed(!saved);
    if (saved) {
      setTyped('');
      onClose();
    }
  });
  return (
    <Sheet visible={visible} title={text('سجّل وزن النهارده', "Log today's weight")} onClose={onClose}>
      <Field
        autoFocus
        inColumn
        label={unit === 'kg' ? text('وزنك بالكيلو', 'Weight in kg') : text('وزنك بالرطل', 'Weight in lb')}
        placeholder={unit === 'kg' ? text('مثلاً ٧٦٫٥', 'e.g. 76.5') : text('مثلاً ١٦٨', 'e.g. 168')}
        keyboardType="decimal-pad"
        returnKeyType="done"
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={logWeight}
        error={typed === refused ? limits.weight : undefined}
      />
      <Label subtle size={14}>
        {text(
          'اوزن نفسك الصبح قبل الأكل، عشان المقارنة تبقى مظبوطة. مش بتكسب جواهر على تسجيل الوزن.',
          "Weigh yourself in the morning before you eat, so you can compare one day with another. You don't earn gems for logging your weight.",
        )}
      </Label>
      {hasFailed && <NotSaved />}
      <Button title={text('سجّل', 'Log')} disabled={typed === ''} onPress={logWeight} />
    </Sheet>
  );
}
