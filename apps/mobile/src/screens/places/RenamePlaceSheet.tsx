/*
 * Renames or deletes one place from within a sheet. The outer component deals with being visible
 * and closing, while the inner editor holds the typed name and whether deletion was asked for
 * once. Both actions write through the store, and the sheet closes only after a successful save.
 */
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { deleteGym, LONGEST_GYM_NAME, renameGym } from '../../domain/person/places/gyms';
import { useAppActions } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Field } from '../../ui/page/Field';
import { Sheet } from '../../ui/page/Sheet';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

export type RenamePlaceSheetProps = {
  readonly visible: boolean;
  readonly gymId: string;
  readonly title: string;
  /** The last place can't go. */
  readonly isOnly: boolean;
  readonly onClose: () => void;
};

/** Gives the current place another name, or deletes it. */
export function RenamePlaceSheet({ visible, title, onClose, ...place }: RenamePlaceSheetProps) {
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <PlaceEditor {...place} title={title} onDone={onClose} />
    </Sheet>
  );
}

function PlaceEditor({
  gymId,
  title,
  isOnly,
  onDone,
}: Omit<RenamePlaceSheetProps, 'visible' | 'onClose'> & { readonly onDone: () => void }) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // The title is just the starting value. React ignores it on later renders, so a new title
  // doesn't replace what is being typed.
  const [name, setName] = useState(title);
  // True between the first and the second press of the delete button. It changes the button's
  // title and shows what will be lost.
  const [isArmed, setArmed] = useState(false);
  const rename = async () => {
    // When the save fails, the sheet stays open and the typed name is kept. The button is disabled
    // for a blank or unchanged name, so neither of these gets here.
    if (await isSaved(update((state) => renameGym(state, gymId, name)))) onDone();
  };
  const remove = async () => {
    // The first press only arms the button and returns before anything is written. The second
    // press, now titled as a confirmation, deletes.
    if (!isArmed) return setArmed(true);
    // A failed deletion disarms the button again, so another try takes two presses as well. The
    // button is disabled for the only place, which keeps at least one.
    if (await isSaved(update((state) => deleteGym(state, gymId)))) onDone();
    else setArmed(false);
  };
  return (
    <>
      <Field
        inColumn
        label={text('اسم المكان', 'Place name')}
        value={name}
        onChangeText={setName}
        maxLength={LONGEST_GYM_NAME}
      />
      <Button
        secondary
        icon="pencil"
        title={text('غيّر الاسم', 'Rename')}
        disabled={name.trim() === '' || name === title}
        onPress={rename}
      />
      <Button
        variant="danger"
        icon="trash"
        title={isArmed ? text('أيوه، امسحه', 'Yes, delete it') : text('امسح المكان ده', 'Delete this place')}
        disabled={isOnly}
        onPress={remove}
      />
      {isOnly && (
        <Label subtle size={14}>
          {text('لازم يفضل عندك مكان واحد على الأقل.', 'You need at least one place.')}
        </Label>
      )}
      {isArmed && (
        <Label size={14} role="alert" aria-live="polite">
          {text(
            'المكان ده وأجهزته هيتمسحوا، وهنستخدم مكان تاني من أماكنك. تمارينك المتسجّلة زي ما هي.',
            "We'll delete this place and its equipment, and use another of your places instead. Your workout history stays.",
          )}
        </Label>
      )}
    </>
  );
}
