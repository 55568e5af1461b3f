import { number, spokenLabel } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import type { ENGAGEMENT_WHY } from '../../domain/guide/why-catalog';
import { Pressable } from '../controls/Pressable';
import { useEarned } from '../guide/use-earned';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useLime } from '../tour/bubble-theme';

/** One of the numbers that reward the user for keeping at it. */
export type EngagementWhy = (typeof ENGAGEMENT_WHY)[number];

export type StatChipsProps = {
  readonly onOpen: (id: EngagementWhy) => void;
  /** Of the header; each chip adds its own name to it. */
  readonly testID: string;
};

/** The user's streak, gems and level. */
export function StatChips({ onOpen, testID }: StatChipsProps) {
  const { locale, text } = useDisplay();
  const lime = useLime();
  const { streakWeeks, gems, level } = useEarned();
  const weeks = countedText(streakWeeks, 'weeks');
  const earned = countedText(gems, 'gems');
  const shownLevel = number(level, locale);
  const chip = (id: EngagementWhy, value: number, icon: IconName, color: string, spoken: string) => (
    <StatChip
      value={number(value, locale)}
      icon={icon}
      color={color}
      spoken={spoken}
      testID={`${testID}.${id}`}
      onPress={() => {
        trackControl(`chip_${id}`);
        onOpen(id);
      }}
    />
  );
  return (
    <Row style={{ gap: 4 }}>
      {chip(
        'streak',
        streakWeeks,
        'flame',
        '#FF7A1A',
        streakWeeks > 0
          ? text(`${weeks.ar} التزام. بتتحسب إزاي؟`, `${weeks.en} in a row. How is this counted?`)
          : text(
              'مفيش أسابيع التزام ورا بعض دلوقتي. بتتحسب إزاي؟',
              'No full weeks in a row right now. How is this counted?',
            ),
      )}
      {chip(
        'gems',
        gems,
        'diamond',
        '#7CC4FF',
        text(`${earned.ar}، بتيجي منين؟`, `${earned.en}. Where do they come from?`),
      )}
      {chip(
        'level',
        level,
        'trophy',
        lime,
        text(`المستوى ${shownLevel}، يعني إيه؟`, `Level ${shownLevel}. What does that mean?`),
      )}
    </Row>
  );
}

function StatChip({
  value,
  icon,
  color,
  spoken,
  testID,
  onPress,
}: {
  readonly value: string;
  readonly icon: IconName;
  readonly color: string;
  readonly spoken: string;
  readonly testID: string;
  readonly onPress: () => void;
}) {
  const { surface } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(spoken)}
      testID={testID}
      hitSlop={{ top: 8, bottom: 8, left: 2, right: 2 }}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minWidth: 40,
        minHeight: 36,
        paddingHorizontal: 7,
        borderRadius: radius.pill,
        backgroundColor: surface,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Row style={{ justifyContent: 'center', gap: 2 }}>
        <Icon name={icon} size={15} color={color} />
        <Label bold size={14}>
          {value}
        </Label>
      </Row>
    </Pressable>
  );
}
