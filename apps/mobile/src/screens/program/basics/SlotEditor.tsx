import type { MuscleId } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import {
  MAX_CUSTOM_SLOTS,
  moveCustomSlot,
  removeCustomSlot,
  SLOT_NAME_LENGTH,
  saveCustomSlot,
} from '../../../domain/program/custom-slots';
import { useAppState } from '../../../store/app-context';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Notice } from '../../../ui/controls/Notice';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import type { ProgramSectionProps } from '../program-section';
import { SlotRow } from './SlotRow';
import { EMPTY_SLOT_FORM, type SlotForm } from './slot-form';

export type SlotEditorProps = Pick<ProgramSectionProps, 'changes'> & {
  readonly form: SlotForm;
  readonly setForm: (form: SlotForm) => void;
};

/** The days of the user's own split. */
export function SlotEditor({ changes, form, setForm }: SlotEditorProps) {
  const { text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const slots = profile.customSlots ?? [];
  const { name, muscles, editing } = form;
  const isEditing = editing !== undefined;
  const isFull = !isEditing && slots.length >= MAX_CUSTOM_SLOTS;
  const toggle = (muscle: MuscleId) => {
    const others = muscles.filter((other) => other !== muscle);
    setForm({ ...form, muscles: others.length < muscles.length ? others : [...muscles, muscle] });
  };
  const save = () => {
    if (!saveCustomSlot(profile, name, muscles, editing)) return setForm({ ...form, isRefused: true });
    changes.record((latest) => {
      const saved = saveCustomSlot(latest, name, muscles, editing);
      return saved ? { customSlots: saved.customSlots } : undefined;
    });
    setForm(EMPTY_SLOT_FORM);
  };
  return (
    <>
      <GroupLabel>{text('أيام برنامجك المخصص', 'Custom program slots')}</GroupLabel>
      {slots.length === 0 && (
        <Label subtle size={14}>
          {text(
            'لحد ما تضيف يوم، كل تمرين جسم كامل.',
            'Until you add a day, every workout trains your whole body.',
          )}
        </Label>
      )}
      {slots.map((slot, index) => (
        <SlotRow
          key={slot.id}
          slot={slot}
          place={index + 1}
          isLast={index === slots.length - 1}
          onMove={(step) => changes.change((latest) => moveCustomSlot(latest, slot.id, step))}
          onEdit={() => setForm({ name: slot.id, muscles: slot.muscles, editing: slot.id, isRefused: false })}
          onRemove={() => {
            changes.record((latest) => ({ customSlots: removeCustomSlot(latest, slot.id).customSlots }));
            if (editing === slot.id) setForm({ ...EMPTY_SLOT_FORM, isRefused: form.isRefused });
          }}
        />
      ))}
      <Field
        inColumn
        label={isEditing ? text('تعديل اليوم', 'Edit day') : text('اسم اليوم', 'Slot name')}
        maxLength={SLOT_NAME_LENGTH}
        value={name}
        onChangeText={(typed) => setForm({ ...form, name: typed })}
      />
      <MuscleMap compact selected={muscles} onToggle={toggle} />
      {form.isRefused && (
        <Notice
          tone="error"
          text={text(
            'الاسم ده مستخدم، أو وصلت لـ ٧ أيام.',
            'That name is taken, or you already have 7 days.',
          )}
        />
      )}
      <Button
        secondary
        icon={isEditing ? 'checkmark' : 'add'}
        title={isEditing ? text('احفظ التعديل', 'Save changes') : text('أضف اليوم', 'Add slot')}
        disabled={!name.trim() || muscles.length === 0 || isFull}
        onPress={save}
      />
      {isEditing && (
        <Button variant="ghost" title={text('إلغاء', 'Cancel')} onPress={() => setForm(EMPTY_SLOT_FORM)} />
      )}
      <Label subtle size={13}>
        {text(
          'الأيام بتتلف بالترتيب ده حسب التمارين اللي خلصتها، مش حسب اليوم في الأسبوع.',
          'Days rotate in this order by sessions done, not by weekday.',
        )}
      </Label>
    </>
  );
}
