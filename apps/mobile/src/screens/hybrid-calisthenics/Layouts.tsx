/*
 * Offers the layouts of a hybrid week as radio cards, each with a preview of the week it would
 * give. The stored layout marks one card as selected, and a press goes up through onChoose without
 * being saved here. The legend below the cards takes its marks from the same hook as the previews,
 * so icons and colours agree.
 */
import { spokenLabel } from '@velmo/localisation';
import { HYBRID_LAYOUT_TEXT, type HybridLayout, hybridSettings } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { hybridWeek } from '../../domain/training/style/hybrid-choices';
import { useAppState } from '../../store/app-context';
import { Pressable } from '../../ui/controls/Pressable';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { useLocalDay } from '../../ui/use-local-day';
import { type KindMark, useKindMarks, WeekPreview } from './WeekPreview';

/**
 * Sets which cards are shown and in what order. The type accepts a shorter list, so a new layout
 * gets no card until it is added here.
 */
const LAYOUTS: readonly HybridLayout[] = ['mixed', 'alternating'];

/**
 * Called on each press, also for the card that is already selected; the receiver has to cope with
 * the same layout again.
 */
export type LayoutsProps = { readonly onChoose: (layout: HybridLayout) => void };

/** Both kinds of work in every session, or each on its own days. */
export function Layouts({ onChoose }: LayoutsProps) {
  const { text } = useDisplay();
  const layout = useAppState(({ profile }) => hybridSettings(profile).layout);
  return (
    <>
      <RadioGroup label={text('أسبوعك', 'Your week')}>
        {LAYOUTS.map((id) => (
          <LayoutCard key={id} layout={id} selected={id === layout} onPress={() => onChoose(id)} />
        ))}
      </RadioGroup>
      <Legends />
    </>
  );
}

/**
 * The layout is the one this card stands for, which is the user's own only when selected is true.
 */
type LayoutCardProps = {
  readonly layout: HybridLayout;
  readonly selected: boolean;
  readonly onPress: () => void;
};

/**
 * The preview is worked out for the card's own layout, so an unselected card shows what choosing
 * it would bring. The preview is hidden from screen readers, and the label joins title and body
 * instead. The border is 2 wide in both states and merely transparent when unselected, so the
 * content doesn't shift on selection.
 */
function LayoutCard({ layout, selected, onPress }: LayoutCardProps) {
  const { name } = useDisplay();
  const { primary, soft, surface } = useTheme();
  const profile = useAppState((state) => state.profile);
  const { title, body } = HYBRID_LAYOUT_TEXT[layout];
  return (
    <Pressable
      role="radio"
      aria-label={spokenLabel(name(title), name(body))}
      aria-checked={selected}
      aria-selected={selected}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => ({
        gap: 14,
        padding: 16,
        borderWidth: 2,
        borderColor: selected ? primary : 'transparent',
        borderRadius: radius.lg,
        backgroundColor: selected ? soft : surface,
        opacity: pressed ? 0.85 : 1,
      })}
    >
      <Row style={{ alignItems: 'flex-start' }}>
        <View style={{ flex: 1, gap: 2 }}>
          <Label size={17} weight="semibold">
            {name(title)}
          </Label>
          <Label subtle size={14}>
            {name(body)}
          </Label>
        </View>
        {selected && <Icon name="checkmark-circle" color={primary} />}
      </Row>
      <WeekPreview week={hybridWeek(profile, layout, useLocalDay())} />
    </Pressable>
  );
}

/** What the marks of the weeks mean. */
function Legends() {
  // The kind serves only as the key in the list below; the rest of each mark is passed on as
  // props.
  const { text } = useDisplay();
  return (
    <Row style={{ flexWrap: 'wrap', columnGap: 16, rowGap: 4 }}>
      {useKindMarks().map(({ kind, ...mark }) => (
        <Legend key={kind} {...mark} />
      ))}
      <Label subtle size={13}>
        {text('على أيام برنامجك', "On your program's training days")}
      </Label>
    </Row>
  );
}

function Legend({ icon, color, label }: Omit<KindMark, 'kind'>) {
  return (
    <Row style={{ gap: 6 }}>
      <Icon name={icon} size={16} color={color} />
      <Label subtle size={13}>
        {label}
      </Label>
    </Row>
  );
}
