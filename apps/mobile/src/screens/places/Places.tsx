/*
 * Shows the user's places as cards in a radio group, with sheets to add, rename or delete one. A
 * tap on a card goes to one shared handler, which either switches the gym in the store or, during
 * a workout, opens a sheet that asks to finish first. The list and the current id come in as
 * props, so the view itself keeps no more than which sheet is open. The same workout check also
 * hides the tile for a new place and puts a hint where the rename link was.
 */
import { interpolateMessage } from '@velmo/localisation';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { MAX_GYMS, switchGym } from '../../domain/person/places/gyms';
import type { GymProfile } from '../../state/records/gym-profile';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { AddPlaceSheet } from './AddPlaceSheet';
import { AddPlaceTile, PlaceCard } from './PlaceCard';
import { RenamePlaceSheet } from './RenamePlaceSheet';

export type PlacesProps = {
  readonly gyms: readonly GymProfile[];
  readonly currentId: string;
  /** What the current place is called. */
  readonly title: string;
};

/** The places of the user, and where they train now. During a workout that stays. */
export function Places({ gyms, currentId, title }: PlacesProps) {
  const { largeMode, locale, text } = useDisplay();
  const { update } = useAppActions();
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  // One value stands for all three sheets, so two can't be open together. Undefined means that
  // none is, and that is what close sets.
  const [sheet, setSheet] = useState<'add' | 'rename' | 'workout'>();
  const close = () => setSheet(undefined);
  const choose = useCallback(
    (id: string) => {
      // A tap on the current place ends here, before the workout check. So it neither writes to
      // the store nor opens the workout sheet for a place that isn't being left.
      if (id === currentId) return;
      // The other cards get disabled during a workout, but a tap on one can still arrive here, and
      // it is answered with the reason. Without this check that tap would switch the place in the
      // middle of the workout.
      if (isTraining) setSheet('workout');
      else isSaved(update((state) => switchGym(state, id)));
    },
    [currentId, isTraining, update],
  );

  const perLine = largeMode ? 1 : 2;
  // Cuts the gyms into rows. Three gyms at two per line give ceil(3 / 2) = 2 rows: slice(0, 2)
  // with two cards and slice(2, 4) with the one that is left. A slice may run past the end.
  const lines = Array.from({ length: Math.ceil(gyms.length / perLine) }, (_, line) =>
    gyms.slice(line * perLine, (line + 1) * perLine),
  );
  // The tile goes at MAX_GYMS and during a workout. Where it does show, it stands in the last row,
  // after the last card.
  const canAdd = !isTraining && gyms.length < MAX_GYMS;
  return (
    <View style={{ gap: 8 }}>
      <RadioGroup label={text('أماكن التمرين', 'Places')} style={{ gap: 8 }}>
        {lines.map((line, at) => (
          <Row key={line[0]?.id} style={{ alignItems: 'stretch', gap: 8 }}>
            {line.map((gym) => (
              <PlaceCard
                key={gym.id}
                gym={gym}
                selected={gym.id === currentId}
                disabled={isTraining && gym.id !== currentId}
                onChoose={choose}
              />
            ))}
            {canAdd && at === lines.length - 1 && <AddPlaceTile onPress={() => setSheet('add')} />}
          </Row>
        ))}
      </RadioGroup>
      <Label subtle size={14}>
        {text(
          'كل مكان بأجهزته، وتمارينك بتتبني عليها.',
          'Each place has its own equipment, and your workouts are built around it.',
        )}
      </Label>
      {isTraining ? (
        <Label subtle size={14}>
          {text(
            'خلّص التمرين ده، وبعدها غيّر المكان.',
            'Finish your workout before you switch to another place.',
          )}
        </Label>
      ) : (
        <TextLink
          atStart
          role="button"
          title={text('غيّر اسم المكان أو امسحه', 'Rename or delete')}
          label={interpolateMessage(
            text('غيّر اسم «{title}» أو امسحه', 'Rename or delete “{title}”'),
            { title },
            locale,
          )}
          onPress={() => setSheet('rename')}
        />
      )}
      <AddPlaceSheet visible={sheet === 'add'} gyms={gyms} onClose={close} />
      <RenamePlaceSheet
        visible={sheet === 'rename'}
        gymId={currentId}
        title={title}
        isOnly={gyms.length === 1}
        onClose={close}
      />
      <Sheet
        visible={sheet === 'workout'}
        title={text('فيه تمرين شغّال', 'A workout is in progress')}
        onClose={close}
      >
        <Label>
          {text(
            'خلّص التمرين ده، وبعدها غيّر المكان.',
            'Finish your workout before you switch to another place.',
          )}
        </Label>
        <Button title={text('تمام', 'OK')} onPress={close} />
      </Sheet>
    </View>
  );
}
