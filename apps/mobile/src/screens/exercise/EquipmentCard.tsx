import { EQUIPMENT, type ExerciseRecord } from '@velmo/exercise-catalog';
import { countMessage, spokenLabel } from '@velmo/localisation';
import { chosenKit } from '@velmo/training-engine';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { Pressable } from '../../ui/controls/Pressable';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { EquipmentIconTile } from '../../ui/places/EquipmentIconTile';
import { trackControl } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

const MOST_PICTURES = 3;

/** What the exercise is done with, and what else would do. */
export function EquipmentCard({ exercise }: { readonly exercise: ExerciseRecord }) {
  const { text } = useDisplay();
  const [isOpen, setOpen] = useState(false);
  const own = chosenKit(
    exercise,
    useAppState(({ equipment }) => equipment),
  );
  const { equipmentAlternatives } = exercise;
  // What the user has at hand comes first.
  const setups = [...equipmentAlternatives].sort((one, other) => Number(other === own) - Number(one === own));
  const shown = isOpen ? setups : setups.slice(0, 1);
  return (
    <View style={{ gap: 8 }}>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', minHeight: 44 }}>
        <Label bold size={20} role="heading">
          {text('الأجهزة والأدوات', 'Equipment')}
        </Label>
        {setups.length > 1 && (
          <OtherSetups count={setups.length - 1} isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
        )}
      </Row>
      <Section style={{ padding: 14 }}>
        {setups.length === 0 && (
          <Row>
            <EquipmentIconTile id="bodyweight" size={48} />
            <Label style={{ flex: 1 }}>{text('وزن الجسم', 'Bodyweight')}</Label>
          </Row>
        )}
        {shown.map((items, place) => (
          <Fragment key={items.join()}>
            {place > 0 && (
              <Label subtle center size={13}>
                {text('أو', 'or')}
              </Label>
            )}
            <Setup items={items} />
          </Fragment>
        ))}
      </Section>
    </View>
  );
}

function OtherSetups({
  count,
  isOpen,
  onPress,
}: {
  readonly count: number;
  readonly isOpen: boolean;
  readonly onPress: () => void;
}) {
  const { locale, text } = useDisplay();
  const { primary } = useTheme();
  const counted = countMessage('otherSetups', count, locale);
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      aria-label={spokenLabel(isOpen ? text('اخفي الاختيارات التانية', 'Hide other options') : counted)}
      hitSlop={10}
      onPress={() => {
        trackControl('equipment_more');
        onPress();
      }}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 44, opacity: pressed ? 0.7 : 1 })}
    >
      <Label size={15} weight="semibold" color={primary}>
        {isOpen ? text('اخفي', 'Hide') : counted}
      </Label>
    </Pressable>
  );
}

/** Everything that is needed together. */
function Setup({ items }: { readonly items: readonly string[] }) {
  const { name } = useDisplay();
  const { muted } = useTheme();
  const names = items.map((id) => {
    const item = EQUIPMENT.find((one) => one.id === id);
    return item ? name(item.name) : id;
  });
  return (
    <Row style={{ flexWrap: 'wrap' }}>
      <Row style={{ gap: 6 }}>
        {items.slice(0, MOST_PICTURES).map((id, place) => (
          <Fragment key={id}>
            {place > 0 && <Icon name="add" size={14} color={muted} />}
            <EquipmentIconTile id={id} size={48} />
          </Fragment>
        ))}
      </Row>
      <Label size={15} style={{ flexGrow: 1, flexShrink: 1, flexBasis: 120 }}>
        {names.join(' + ')}
      </Label>
    </Row>
  );
}
