/*
 * The name field, muscle map and buttons for one day of a split work on a form the caller holds.
 * Each input passes a whole new form to setForm. Saving first tries saveCustomSlot on the rendered
 * profile to catch a refusal, then repeats it inside changes.record on the latest profile, and
 * clears the form.
 */
import type { MuscleId } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import {
  MAX_CUSTOM_SLOTS,
  SLOT_NAME_LENGTH,
  saveCustomSlot,
} from '../../../domain/training/program/custom-slots';
import { useAppState } from '../../../store/app-context';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Field } from '../../../ui/page/Field';
import type { ProgramSectionProps } from '../program-section';
import { EMPTY_SLOT_FORM, type SlotForm } from './slot-form';

export type SlotFieldsProps = Pick<ProgramSectionProps, 'changes'> & {
  /**
   * Held by the caller, so that the list of days can fill it when a row's edit button is pressed.
   */
  readonly form: SlotForm;
  /**
   * Replaces the form as a whole; spread the old one to keep the fields that don't change.
   */
  readonly setForm: (form: SlotForm) => void;
};

/** What a day is called and trains. */
export function SlotFields({ changes, form, setForm }: SlotFieldsProps) {
  const { text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const { name, muscles, editing } = form;
  const isEditing = editing !== undefined;
  // The limit blocks adding only. With the maximum number of days reached, an existing one can
  // still be edited, because that doesn't make the list longer.
  const isFull = !isEditing && (profile.customSlots ?? []).length >= MAX_CUSTOM_SLOTS;
  const toggle = (muscle: MuscleId) => {
    // A shorter list means the muscle was there and has now been taken out. With [a, b], toggling
    // b leaves [a], and 1 < 2 keeps it; toggling c leaves both, so c is added at the end and the
    // order of picking holds.
    const others = muscles.filter((other) => other !== muscle);
    setForm({ ...form, muscles: others.length < muscles.length ? others : [...muscles, muscle] });
  };
  const save = () => {
    // A trial run whose result is dropped. A falsy answer keeps the typed name and muscles and
    // raises the error notice.
    if (!saveCustomSlot(profile, name, muscles, editing)) return setForm({ ...form, isRefused: true });
    changes.record((latest) => {
      // Worked out again from the latest profile, so that changes made since the last render
      // aren't overwritten. If the save is refused there, undefined is returned in place of a
      // patch.
      const saved = saveCustomSlot(latest, name, muscles, editing);
      return saved ? { customSlots: saved.customSlots } : undefined;
    });
    // The empty form has no editing value, so this also ends an edit and returns to adding.
    setForm(EMPTY_SLOT_FORM);
  };
  return (
    <>
      <Field
        inColumn
        label={isEditing ? text('عدّل اليوم', 'Edit day') : text('اسم اليوم', 'Day name')}
        maxLength={SLOT_NAME_LENGTH}
        value={name}
        onChangeText={(typed) => setForm({ ...form, name: typed })}
      />
      <MuscleMap compact selected={muscles} onToggle={toggle} />
      {form.isRefused && (
        <Notice tone="error" text={text('فيه يوم تاني بالاسم ده.', 'Another day already has that name.')} />
      )}
      <Button
        secondary
        icon={isEditing ? 'checkmark' : 'add'}
        title={isEditing ? text('احفظ التعديل', 'Save changes') : text('ضيف اليوم ده', 'Add day')}
        disabled={!name.trim() || muscles.length === 0 || isFull}
        onPress={save}
      />
      {isEditing && (
        <Button variant="ghost" title={text('إلغاء', 'Cancel')} onPress={() => setForm(EMPTY_SLOT_FORM)} />
      )}
    </>
  );
}
