/*
 * Lets the user add or remove a few kinds of gym area. Which ones are on is not stored separately
 * but derived from the equipment, so a toggle rewrites the equipment and the grid follows from it.
 */
import type { EquipmentArea } from '@velmo/contracts';
import { equipmentAreas, setEquipmentArea } from '@velmo/exercise-catalog';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { LISTED_KIT_IDS } from '../../domain/person/places/listed-kit';
import { useAppActions, useAppState } from '../../store/app-context';
import { EquipmentAreaGrid } from '../../ui/places/EquipmentAreaGrid';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** What some gyms have and others don't. */
const EXTRAS: readonly EquipmentArea[] = ['functional', 'powerlifting', 'strongman', 'pool'];

export function ExtraAreas() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const equipment = useAppState((state) => state.equipment);
  const toggle = (area: EquipmentArea) =>
    isSaved(
      update((state) => {
        // Read from the state being updated, not from the rendered equipment. Two quick taps
        // therefore switch the area on and off again, instead of both working from the same old
        // value.
        const isOn = equipmentAreas(state.equipment).includes(area);
        return { ...state, equipment: setEquipmentArea(state.equipment, area, !isOn, LISTED_KIT_IDS) };
      }),
    );
  return (
    <View style={{ gap: 10 }}>
      <Label weight="semibold" role="heading">
        {text('الجيم فيه إيه كمان؟', 'Does your gym also have…?')}
      </Label>
      <EquipmentAreaGrid only={EXTRAS} areas={equipmentAreas(equipment)} onToggle={toggle} />
    </View>
  );
}
