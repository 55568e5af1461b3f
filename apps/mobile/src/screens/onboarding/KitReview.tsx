/*
 * Shows how many pieces of equipment are ticked and unfolds a picker to change them in place. The
 * count, the picker and the note on weight steps all come from the stored equipment, so a change
 * made through set flows back into them from the store. Only whether the picker is open is kept
 * here, and it starts closed on each mount.
 */
import type { EquipmentStatus } from '@velmo/contracts';
import { equipmentAreas } from '@velmo/exercise-catalog';
import { interpolateMessage } from '@velmo/localisation';
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { presentKit } from '../../domain/guide/onboarding/place';
import { POUND_STEPS } from '../../domain/person/places/load-steps';
import { itemsToWeigh } from '../../domain/person/places/own-weights';
import { useAppActions, useAppState } from '../../store/app-context';
import { InlineAction } from '../../ui/controls/InlineAction';
import { TextLink } from '../../ui/controls/TextLink';
import { linkTo } from '../../ui/open-path';
import { PopularEquipmentPicker } from '../../ui/places/PopularEquipmentPicker';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** What was ticked for the chosen place, for whoever wants to see to it now. */
export function KitReview() {
  const { locale, name, text } = useDisplay();
  const { update } = useAppActions();
  const equipment = useAppState((state) => state.equipment);
  const unit = useAppState((state) => state.unit);
  const [isOpen, setIsOpen] = useState(false);
  // Worked out again only when the equipment object changes, which every call of set below brings
  // about, since it builds a new one.
  const areas = useMemo(() => equipmentAreas(equipment), [equipment]);
  const kit = presentKit(equipment);
  // One item has its own English sentence without a placeholder. Any other count, 0 included, is
  // filled into {n}.
  const count = kit.length;
  // The note on weight steps needs dumbbells or a barbell in the kit, and also that itemsToWeigh
  // has nothing to list. Its wording depends on the stored unit.
  const hasWeights = kit.includes('dumbbells') || kit.includes('barbell');
  const set = useCallback(
    (id: string, status: EquipmentStatus) => {
      // Each level is copied down to the one id that changes, so the other entries keep their
      // status and the old state object stays as it was. Setting 'barbell', for instance, replaces
      // that key alone, and an id without an entry gets one.
      isSaved(
        update((state) => ({
          ...state,
          equipment: {
            ...state.equipment,
            availability: { ...state.equipment.availability, [id]: status },
          },
        })),
      );
    },
    [update],
  );
  return (
    <View style={{ gap: 10 }}>
      <InlineAction
        icon={isOpen ? 'chevron-up' : 'chevron-down'}
        title={interpolateMessage(
          text(
            'الأجهزة: {n} • راجعها',
            count === 1 ? '1 item ticked • check your equipment' : 'Items ticked: {n} • check your equipment',
          ),
          { n: count },
          locale,
        )}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <>
          <PopularEquipmentPicker availability={equipment.availability} areas={areas} onSet={set} />
          <TextLink
            title={text(
              'الأماكن والأجهزة بالتفصيل (وزن البار وخطوة زيادة الوزن)',
              'Places & equipment in detail (bar weights, weight steps)',
            )}
            onPress={linkTo('/equipment?from=onboarding')}
          />
        </>
      )}
      {hasWeights && itemsToWeigh(equipment).length === 0 && (
        <Label subtle size={13}>
          {unit === 'lb'
            ? name(POUND_STEPS)
            : text(
                'كل زيادة في الوزن ٢٫٥ كجم للبار والدمبل، و٥ كجم للأجهزة والكيبل. غيّر ده من «التمرين ← المكان».',
                'Weights go up by 2.5 kg on bars and dumbbells, and by 5 kg on machines and cables. You can change this in Workout → Place.',
              )}
        </Label>
      )}
    </View>
  );
}
