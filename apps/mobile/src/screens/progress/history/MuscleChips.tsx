import type { MuscleId } from '@velmo/contracts';
import { MUSCLES, type Muscle } from '@velmo/exercise-catalog';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { TextLink } from '../../../ui/controls/TextLink';
import { Row } from '../../../ui/layout/Row';

export type MuscleChipsProps = {
  readonly muscles: readonly Muscle[];
  readonly chosen: MuscleId | undefined;
  readonly onChoose: (muscle: MuscleId | undefined) => void;
};

/** Narrows what is shown to one muscle. */
export function MuscleChips({ muscles, chosen, onChoose }: MuscleChipsProps) {
  const { name, text } = useDisplay();
  const [isOpen, setIsOpen] = useState(false);
  // It may have been chosen before a search that finds none of its workouts.
  const muscle = MUSCLES.find(({ id }) => id === chosen);
  if (muscles.length === 0 && !muscle) return null;
  const muscleName = muscle && name(muscle.name);
  return (
    <View>
      <TextLink
        atStart
        role="button"
        expanded={isOpen}
        size={14}
        icon={isOpen ? 'chevron-up' : 'funnel-outline'}
        title={
          muscleName
            ? text(`العضلة: ${muscleName}`, `Filter: ${muscleName}`)
            : text('اختار عضلة', 'Filter by muscle')
        }
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <Row wrap>
          <Chip
            title={text('كل العضلات', 'All muscles')}
            selected={!chosen}
            onPress={() => onChoose(undefined)}
          />
          {muscles.map(({ id, name: pair }) => (
            <Chip key={id} title={name(pair)} selected={id === chosen} onPress={() => onChoose(id)} />
          ))}
        </Row>
      )}
    </View>
  );
}
