import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type Segment<Id extends string> = {
  readonly id: Id;
  readonly title: string;
  readonly keepDigits?: boolean | undefined;
};

export type SegmentedProps<Id extends string> = {
  readonly options: readonly Segment<Id>[];
  readonly value: Id;
  readonly onChange: (id: Id) => void;
  /** It lies on a card, whose colour it has else. */
  readonly onCard?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** A few choices side by side, one of which holds. */
export function Segmented<Id extends string>({
  options,
  value,
  onChange,
  onCard = false,
  testID,
}: SegmentedProps<Id>) {
  const { largeMode } = useDisplay();
  const longest = Math.max(...options.map(({ title }) => title.length));
  const isEqual = options.length <= MOST_EQUAL && options.length * longest < MOST_LETTERS && !largeMode;
  const theme = useTheme();
  return (
    <Row
      role="tablist"
      testID={testID}
      style={{
        alignItems: 'stretch',
        // Large words stay whole, if need be on a second line.
        flexWrap: largeMode ? 'wrap' : 'nowrap',
        gap: 4,
        padding: 4,
        borderRadius: radius.md,
        backgroundColor: onCard ? theme.bg : theme.surface,
      }}
    >
      {options.map(({ id, title, keepDigits }) => {
        const selected = id === value;
        return (
          <Pressable
            key={id}
            role="tab"
            aria-label={keepDigits ? title : spokenLabel(title)}
            aria-selected={selected}
            testID={testID && `${testID}-${id}`}
            hitSlop={{ top: 3, bottom: 3 }}
            onPress={() => onChange(id)}
            {...pressedBySpaceBar}
            style={({ pressed }) => ({
              ...(isEqual ? { flex: 1 } : AS_WIDE_AS_NEEDED),
              justifyContent: 'center',
              minHeight: largeMode ? 54 : 42,
              borderRadius: radius.sm,
              borderWidth: 1.5,
              borderColor: selected ? theme.primary : 'transparent',
              backgroundColor: selected ? theme.surface2 : 'transparent',
              opacity: pressed ? 0.7 : 1,
            })}
          >
            <Label
              center
              size={14}
              // Bolder, a large word could need the next line, and all of them would move at a touch.
              weight={selected && !largeMode ? 'semibold' : 'regular'}
              color={selected ? theme.ink : theme.muted}
              keepDigits={keepDigits}
            >
              {title}
            </Label>
          </Pressable>
        );
      })}
    </Row>
  );
}

/** With more of them, and with large text, a long word needs the room that a short one leaves. */
const MOST_EQUAL = 3;
/** What a small phone shows in one line, were all as long as the longest. */
const MOST_LETTERS = 33;
const AS_WIDE_AS_NEEDED = { flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 } as const;
