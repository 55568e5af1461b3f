/*
 * Offers three answers, available, missing or not sure, as a radio group for one item. The value
 * comes from the parent and each tap goes back to it, so nothing is remembered here. Every option
 * takes its colours from one of two helpers, depending on whether it is the one shown as chosen.
 */
import type { EquipmentStatus } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../../ui/controls/Pressable';
import { Row } from '../../ui/layout/Row';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { Label } from '../../ui/text/Label';
import { type ThemePalette, velmoThemes } from '../../ui/theme/palettes';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { STATUS_TEXTS } from './kit-texts';

/**
 * Being busy is no option of its own, so this control can show such an item but never report that
 * status.
 */
const OPTIONS = ['present', 'absent', 'unknown'] as const;

export type StatusSegmentProps = {
  /** What is taken is there all the same. */
  readonly value: EquipmentStatus;
  /** Is told of every tap, also on what holds already. */
  readonly onChange: (status: EquipmentStatus) => void;
  /** The item's name. */
  readonly label: string;
};

/** Asks whether the place has an item. */
export function StatusSegment({ value, onChange, label }: StatusSegmentProps) {
  const { largeMode, text } = useDisplay();
  const theme = useTheme();
  // A busy item is shown as present. A tap on present is still passed on then, though it looks
  // chosen already, and that is how the user can say that the item is free again.
  const shown = value === 'temporarilyBusy' ? 'present' : value;
  return (
    <Row
      role="radiogroup"
      aria-label={spokenLabel(label)}
      style={{
        alignItems: 'stretch',
        gap: 2,
        padding: 3,
        borderRadius: radius.lg,
        backgroundColor: theme.bg,
      }}
    >
      {OPTIONS.map((status) => {
        const selected = status === shown;
        const { background, ink, edge } = selected ? filled(status, theme) : clear(theme);
        const title = text(STATUS_TEXTS[status].ar, STATUS_TEXTS[status].en);
        // The drawn option is at least 34 high, and hitSlop adds 6 above and 6 below, so a finger
        // has 46 to hit. The spoken label repeats the item's name, since the title alone would not
        // tell which item is meant.
        return (
          <Pressable
            key={status}
            role="radio"
            aria-label={spokenLabel(`${label}: ${title}`)}
            aria-checked={selected}
            hitSlop={{ top: 6, bottom: 6 }}
            {...pressedBySpaceBar}
            onPress={() => onChange(status)}
            style={({ pressed }) => ({
              flexGrow: 1,
              flexShrink: 1,
              justifyContent: 'center',
              minHeight: largeMode ? 48 : 34,
              paddingHorizontal: 4,
              borderWidth: 1,
              borderColor: edge,
              borderRadius: radius.lg,
              backgroundColor: background,
              opacity: pressed ? 0.7 : 1,
            })}
          >
            <Label center size={13} weight={selected ? 'semibold' : 'regular'} color={ink}>
              {title}
            </Label>
          </Pressable>
        );
      })}
    </Row>
  );
}

/**
 * The three colours that change with selection. The edge is always given, if only as transparent,
 * so the border keeps its width and the options don't jump.
 */
type OptionLook = { readonly background: string; readonly ink: string; readonly edge: string };

const clear = ({ muted }: ThemePalette): OptionLook => ({
  background: 'transparent',
  ink: muted,
  edge: 'transparent',
});

/**
 * The look of the chosen option. The palette is compared by identity, so the letters get onPrimary
 * only when the theme is the very object velmoThemes.light. A copy of it would get the bg colour
 * instead.
 */
function filled(status: (typeof OPTIONS)[number], theme: ThemePalette): OptionLook {
  // Not sure is neither good nor bad, so it gets no signal colour. An edge in the ink colour sets
  // it apart from the options that aren't chosen.
  if (status === 'unknown') return { background: theme.surface, ink: theme.ink, edge: theme.ink };
  const background = status === 'present' ? theme.success : theme.error;
  // The light palette's green and red are too deep for dark letters.
  const ink = theme === velmoThemes.light ? theme.onPrimary : theme.bg;
  return { background, ink, edge: background };
}
