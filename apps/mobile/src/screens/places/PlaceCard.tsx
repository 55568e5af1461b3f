/*
 * Draws the tiles for choosing a place: a radio card for each gym, with its icon, name and a line
 * about it, and a narrow dashed tile to add another. Both only report a tap. The card passes on
 * the id of its gym, and whether it is selected or disabled comes from the parent.
 */
import { equipmentAreas } from '@velmo/exercise-catalog';
import { spokenLabel } from '@velmo/localisation';
import { memo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { FIRST_GYM_NAME } from '../../domain/person/places/gyms';
import { placeIcon } from '../../domain/person/places/place-icons';
import type { GymProfile } from '../../state/records/gym-profile';
import { Pressable } from '../../ui/controls/Pressable';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { usePlaceLine } from '../../ui/places/use-place-line';
import { usePlaceName } from '../../ui/places/use-place-name';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { Label } from '../../ui/text/Label';
import { controlEdge } from '../../ui/theme/edges';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

export type PlaceCardProps = {
  readonly gym: GymProfile;
  readonly selected: boolean;
  /** It can't be chosen now; a tap still tells why. */
  readonly disabled: boolean;
  /** Stays the same function. */
  readonly onChoose: (gymId: string) => void;
};

/** One place, with how much kit it has. */
export const PlaceCard = memo(function PlaceCard({ gym, selected, disabled, onChoose }: PlaceCardProps) {
  // This is the stored name, used below to tell the preset first name from others; what the user
  // reads is the title.
  const { name, equipment } = gym;
  const { largeMode } = useDisplay();
  const { muted, primary, soft, surface } = useTheme();
  const title = usePlaceName()(gym);
  const line = usePlaceLine()(gym, selected);
  // The border is 2 wide on every card and merely transparent when not selected, so choosing one
  // doesn't shift its content. The title grows to fill spare height, which keeps the last line at
  // the bottom. Being disabled outweighs being pressed, so a disabled card stays at 0.5 during a
  // tap.
  return (
    <Pressable
      role="radio"
      aria-label={spokenLabel(title)}
      aria-checked={selected}
      aria-selected={selected}
      aria-disabled={disabled}
      {...pressedBySpaceBar}
      onPress={() => onChoose(gym.id)}
      style={({ pressed }) => ({
        flex: 1,
        gap: 6,
        padding: 14,
        borderWidth: 2,
        borderColor: selected ? primary : 'transparent',
        borderRadius: radius.lg,
        backgroundColor: selected ? soft : surface,
        opacity: disabled ? 0.5 : pressed ? 0.8 : 1,
      })}
    >
      <Row>
        <Icon name={placeIcon(equipmentAreas(equipment))} size={24} color={selected ? primary : muted} />
      </Row>
      <Label
        bold
        size={17}
        literal={name !== FIRST_GYM_NAME}
        numberOfLines={largeMode ? undefined : 2}
        style={{ flexGrow: 1 }}
      >
        {title}
      </Label>
      <Label subtle size={13}>
        {line}
      </Label>
    </Pressable>
  );
});

/** As high as the card beside it, and as narrow as a finger. */
export function AddPlaceTile({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const theme = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={text('ضيف مكان', 'Add a place')}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: 52,
        minHeight: 96,
        borderWidth: 1.5,
        borderStyle: 'dashed',
        borderColor: controlEdge(theme),
        borderRadius: radius.lg,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <View aria-hidden>
        <Icon name="add" size={26} color={theme.ink} />
      </View>
    </Pressable>
  );
}
