/*
 * Lists the user's places and switches the current one, which decides the equipment that workouts
 * are built from. The rows mirror the store: a press asks for a change, and the selection moves
 * once the stored equipment id does. Switching is blocked during an active workout, and a note
 * then says why. A button below leads to the screen where places are edited.
 */
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { switchGym } from '../../../domain/person/places/gyms';
import type { GymProfile } from '../../../state/records/gym-profile';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { openPath } from '../../../ui/open-path';
import { OptionRow } from '../../../ui/page/OptionRow';
import { Sheet } from '../../../ui/page/Sheet';
import { useGyms } from '../../../ui/places/use-gyms';
import { usePlaceLine } from '../../../ui/places/use-place-line';
import { usePlaceName } from '../../../ui/places/use-place-name';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';

export type PlaceSheetProps = { readonly visible: boolean; readonly onClose: () => void };

/** Where the user trains today. */
export function PlaceSheet({ visible, onClose }: PlaceSheetProps) {
  const { text } = useDisplay();
  const theme = useTheme();
  const { update } = useAppActions();
  const placeName = usePlaceName();
  const placeLine = usePlaceLine();
  const currentId = useAppState((state) => state.equipment.id);
  const gyms = useGyms();
  // An active workout blocks switching and also brings up the note. Both use this one value, so
  // the explanation appears exactly when presses are ignored for that reason.
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const title = text('بتتمرن فين؟', 'Where are you training?');
  // The rows stay pressable, so this is where a press is turned down: during a workout, or on the
  // place that is already current. The sheet closes only after the save succeeds; after a failure
  // it stays open, with the old place still selected, and the user can press again.
  const choose = async ({ id }: GymProfile) => {
    if (hasWorkout || id === currentId) return;
    if (await isSaved(update((state) => switchGym(state, id)))) onClose();
  };
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <Label subtle size={14}>
        {text(
          'لكل مكان أجهزته، وبنختار تمرينك على أساسها.',
          'Each place has its own equipment, and your workout is built from it.',
        )}
      </Label>
      {hasWorkout && (
        <Label size={14} color={accentInk(theme)}>
          {text(
            'تقدر تغيّر المكان بعد ما تخلّص التمرين الحالي.',
            "You can change the place once you've finished this workout.",
          )}
        </Label>
      )}
      <RadioGroup label={title}>
        {gyms.map((gym) => {
          // Compared with the stored id rather than the last press, so a failed switch never shows
          // as selected.
          const isCurrent = gym.id === currentId;
          return (
            <OptionRow
              key={gym.id}
              title={placeName(gym)}
              subtitle={placeLine(gym, isCurrent)}
              selected={isCurrent}
              onPress={() => choose(gym)}
            />
          );
        })}
      </RadioGroup>
      <Button
        secondary
        icon="construct"
        title={text('عدّل الأماكن والأجهزة', 'Manage places & equipment')}
        onPress={() => {
          // Visibility belongs to the parent, and opening a path doesn't change it. Without this
          // call the sheet would still be marked as open when the user comes back.
          onClose();
          openPath('/equipment');
        }}
      />
    </Sheet>
  );
}
