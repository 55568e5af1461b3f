import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { switchGym } from '../../../domain/person/places/gyms';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { openPath } from '../../../ui/open-path';
import { OptionRow } from '../../../ui/page/OptionRow';
import { Sheet } from '../../../ui/page/Sheet';
import { useGyms } from '../../../ui/places/use-gyms';
import { usePlaceName } from '../../../ui/places/use-place-name';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { GYM, PLACES } from '../choices';
import type { Builder } from '../use-builder';
import type { AdjustSheetProps } from './LevelSheet';

export type ChoiceSheetProps = AdjustSheetProps & Pick<Builder, 'choices' | 'choose'>;

/** One of the user's places, or what is at hand this once. */
export function PlaceSheet({ visible, onClose, choices, choose }: ChoiceSheetProps) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  const placeName = usePlaceName();
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  const currentId = useAppState((state) => state.equipment.id);
  const gyms = useGyms();
  const title = text('هتتمرن فين؟', 'Where are you training?');
  const yours = text(
    'أماكنك (اللي تختاره هيبقى مكانك المعتاد)',
    'Your places (the one you pick becomes your usual place)',
  );
  const once = text('أو المرة دي بس:', 'Or just this once:');
  // Nobody could tell a home for today from their own of the same name.
  const ownNames = new Set(gyms.map(placeName));
  const others = PLACES.filter((place) => place.id !== GYM && !ownNames.has(name(place.name)));
  const pick = (place: string) => {
    onClose();
    choose({ place });
  };
  const pickGym = (id: string) => {
    pick(GYM);
    // The place of a running workout stays.
    if (id !== currentId && !isTraining) isSaved(update((state) => switchGym(state, id)));
  };
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <Label subtle size={13}>
        {yours}
      </Label>
      <RadioGroup label={yours}>
        {gyms.map((gym) => {
          const isCurrent = gym.id === currentId;
          return (
            <OptionRow
              key={gym.id}
              title={placeName(gym)}
              subtitle={isCurrent ? text('بأجهزة المكان ده', "Uses this place's equipment") : undefined}
              selected={isCurrent && choices.place === GYM}
              onPress={() => pickGym(gym.id)}
            />
          );
        })}
      </RadioGroup>
      <Label subtle size={13}>
        {once}
      </Label>
      <RadioGroup label={once}>
        {others.map((place) => (
          <OptionRow
            key={place.id}
            title={name(place.name)}
            selected={place.id === choices.place}
            onPress={() => pick(place.id)}
          />
        ))}
      </RadioGroup>
      <Button
        secondary
        title={text('الأماكن والأجهزة', 'Places & equipment')}
        onPress={() => {
          onClose();
          openPath('/equipment');
        }}
      />
    </Sheet>
  );
}
