import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type Slot<Id extends string> = {
  readonly id: Id;
  readonly title: string;
  readonly icon: IconName;
};

export type SlotPickerProps<Id extends string> = {
  /** Stands before the slots: 'Meal:'. */
  readonly label: string;
  readonly slots: readonly Slot<Id>[];
  readonly value: Id;
  readonly onChange: (id: Id) => void;
};

/**
 * A few places side by side, one of which holds. Each is as wide as its word needs, so that four fit a phone; more than
 * that stand in columns.
 */
export function SlotPicker<Id extends string>({ label, slots, value, onChange }: SlotPickerProps<Id>) {
  const { largeMode } = useDisplay();
  const inColumns = slots.length > MOST_IN_A_LINE;
  const cells = slots.map((slot) => (
    <SlotCell
      key={slot.id}
      slot={slot}
      inColumns={inColumns}
      selected={slot.id === value}
      onPress={() => onChange(slot.id)}
    />
  ));
  return (
    <Row role="radiogroup" aria-label={spokenLabel(label)} style={CELLS}>
      <Label subtle size={14} style={largeMode ? LINE_OF_ITS_OWN : { marginHorizontal: 2 }}>
        {label}
      </Label>
      <Row style={inColumns ? { ...CELLS, flex: 1 } : LINE}>{cells}</Row>
    </Row>
  );
}

const MOST_IN_A_LINE = 4;
const CELLS = { flexWrap: 'wrap', gap: 6 } as const;
/** Where a long label leaves too little room beside it, all of them go below. */
const LINE = { ...CELLS, flexGrow: 1, flexShrink: 1 } as const;
/** Of three columns, with the room between them. */
const COLUMN = { flexBasis: '30%' } as const;

/** Beside it, large slots wouldn't fit in one line. */
const LINE_OF_ITS_OWN = { width: '100%' } as const;

function SlotCell({
  slot: { title, icon },
  inColumns,
  selected,
  onPress,
}: {
  readonly slot: Slot<string>;
  readonly inColumns: boolean;
  readonly selected: boolean;
  readonly onPress: () => void;
}) {
  const { ink, muted, primary, soft, surface2 } = useTheme();
  return (
    <Pressable
      role="radio"
      aria-label={spokenLabel(title)}
      aria-checked={selected}
      {...pressedBySpaceBar}
      onPress={onPress}
      style={({ pressed }) => ({
        ...(inColumns && COLUMN),
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 2,
        minHeight: 54,
        paddingHorizontal: 8,
        paddingVertical: 6,
        borderWidth: 1.5,
        borderColor: selected ? primary : surface2,
        borderRadius: 16,
        backgroundColor: selected ? soft : surface2,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Icon name={icon} size={17} color={selected ? primary : muted} />
      <Label center size={13} weight={selected ? 'bold' : 'medium'} color={selected ? primary : ink}>
        {title}
      </Label>
    </Pressable>
  );
}
