/*
 * Draws one round choice that acts as a checkbox. It holds no state: the parent passes selected
 * and changes it on a press. The spoken label is separate from the title, since a lone letter or
 * number says little when read out.
 */
import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../../ui/controls/Pressable';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { Label } from '../../ui/text/Label';
import { controlEdge } from '../../ui/theme/edges';
import { useTheme } from '../../ui/theme/use-theme';

export type NumberCircleProps = {
  readonly title: string;
  readonly selected: boolean;
  readonly onPress: () => void;
  /** What a screen reader says. */
  readonly label: string;
};

/** One of a line of numbers or letters. Up to seven share its width. */
export function NumberCircle({ title, selected, onPress, label }: NumberCircleProps) {
  const { largeMode } = useDisplay();
  const theme = useTheme();
  // The greatest width, not a fixed one. The circle flexes with its neighbours in a row and
  // aspectRatio keeps it as high as it is wide, so seven can shrink together on a narrow screen.
  // As the radius is at least half the width, it stays round at whatever size results.
  const size = largeMode ? 48 : 40;
  return (
    <Pressable
      role="checkbox"
      aria-label={spokenLabel(label)}
      aria-checked={selected}
      hitSlop={{ top: 4, bottom: 4, left: 2, right: 2 }}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        flex: 1,
        maxWidth: size,
        aspectRatio: 1,
        borderWidth: 1.5,
        borderColor: selected ? theme.primary : controlEdge(theme),
        borderRadius: size,
        backgroundColor: selected ? theme.soft : 'transparent',
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Label bold center size={15} color={selected ? theme.primary : theme.ink}>
        {title}
      </Label>
    </Pressable>
  );
}
