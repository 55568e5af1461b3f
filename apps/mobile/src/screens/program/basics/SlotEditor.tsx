/*
 * The user's own split is listed here in workout order, with one form that serves both for adding
 * and for editing a day. The form's state belongs to the caller and comes in as form and setForm.
 * When form.editing matches a listed day, the fields open under that row; otherwise they stand
 * below the list as the form for a new day. Rows report moves, edits and removals, and this
 * component turns them into profile changes.
 */
import { Fragment } from 'react';
import { useDisplay } from '../../../display/display-context';
import { moveCustomSlot, removeCustomSlot } from '../../../domain/training/program/custom-slots';
import { useAppState } from '../../../store/app-context';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Label } from '../../../ui/text/Label';
import { SlotFields, type SlotFieldsProps } from './SlotFields';
import { SlotRow } from './SlotRow';
import { EMPTY_SLOT_FORM } from './slot-form';

/** The days of the user's own split. One that is changed opens in its place. */
export function SlotEditor({ changes, form, setForm }: SlotFieldsProps) {
  const { text } = useDisplay();
  // A profile without customSlots is treated as an empty list, which shows the whole-body hint.
  const slots = useAppState(({ profile }) => profile.customSlots) ?? [];
  const { editing } = form;
  // Built once and placed in one of two spots. The two conditions below exclude each other as long
  // as slot ids are unique, so the form is never shown twice or lost, even if editing names a day
  // that is no longer listed.
  const fields = <SlotFields changes={changes} form={form} setForm={setForm} />;
  return (
    <>
      <GroupLabel>{text('أيام برنامجك المخصص', 'The days of your program')}</GroupLabel>
      {slots.length === 0 && (
        <Label subtle size={14}>
          {text(
            'كل تمرين هيبقى للجسم كله لحد ما تضيف يوم.',
            'Until you add a day, every workout trains your whole body.',
          )}
        </Label>
      )}
      {slots.map((slot, index) => (
        <Fragment key={slot.id}>
          <SlotRow
            slot={slot}
            place={index + 1}
            isLast={index === slots.length - 1}
            onMove={(step) => changes.change((latest) => moveCustomSlot(latest, slot.id, step))}
            onEdit={() =>
              setForm({ name: slot.id, muscles: slot.muscles, editing: slot.id, isRefused: false })
            }
            onRemove={() => {
              // Only customSlots is taken from the result, so the patch leaves the other profile
              // fields alone. The day is looked up by id in the latest profile, as its index may
              // have shifted.
              changes.record((latest) => ({ customSlots: removeCustomSlot(latest, slot.id).customSlots }));
              // Removing the day being edited also drops editing from the form, which goes back to
              // adding. Removing any other day leaves a half-written form untouched.
              if (editing === slot.id) setForm({ ...EMPTY_SLOT_FORM, isRefused: form.isRefused });
            }}
          />
          {editing === slot.id && fields}
        </Fragment>
      ))}
      {!slots.some(({ id }) => id === editing) && fields}
      <Label subtle size={13}>
        {text(
          'تمارينك بتيجي بالترتيب ده كل ما تخلّص واحد، مش حسب أيام الأسبوع.',
          'Your workouts come in this order, one after the other, whatever the weekday.',
        )}
      </Label>
    </>
  );
}
