import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { ResolvedMealEstimate } from '../../../state/records/scan-history';
import { Button } from '../../../ui/controls/Button';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import type { MealScan } from './use-meal-scan';

export type CorrectionSheetProps = {
  readonly visible: boolean;
  readonly scan: MealScan;
  readonly estimate: ResolvedMealEstimate;
  readonly onClose: () => void;
};

/** The user says what is wrong, or answers what was asked. */
export function CorrectionSheet({ visible, scan, estimate, onClose }: CorrectionSheetProps) {
  const { name, text } = useDisplay();
  const [typed, setTyped] = useState('');
  const { busy, describe, message } = scan;
  const placeholder = text(
    'مثلاً: الفراخ مقلية مش مشوية، والرز طبقين',
    'e.g. the chicken was fried, not grilled, and two plates of rice',
  );
  const correct = async () => {
    if (!(await describe(typed, estimate))) return;
    setTyped('');
    onClose();
  };
  return (
    <Sheet visible={visible} title={text('صحّح التقدير', 'Fix the estimate')} onClose={onClose}>
      {estimate.question && <Label>{name(estimate.question)}</Label>}
      <Field
        multiline
        aria-label={placeholder}
        placeholder={placeholder}
        maxLength={500}
        value={typed}
        onChangeText={setTyped}
        style={{ minHeight: 70 }}
      />
      {message !== '' && (
        <Label subtle role="alert">
          {message}
        </Label>
      )}
      <Button
        icon="sparkles"
        title={text('عدّل', 'Update')}
        busy={busy}
        disabled={typed.trim() === ''}
        onPress={correct}
      />
    </Sheet>
  );
}
