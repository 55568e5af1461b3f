/*
 * Draws this week's progress as a row of rings, each showing what is done against its target. The
 * figures come from `useHealthProgress`, get a label, a unit and a colour here, and feed both the
 * rings and the one spoken label of the whole card. Tapping the card reports the shares and then
 * opens the program page; the "Edit" action opens the same page without reporting.
 */
import { number } from '@velmo/localisation';
import type { WeeklyHealthProgress } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Ring } from '../charts/Ring';
import { Pressable } from '../controls/Pressable';
import { Section } from '../controls/Section';
import { SectionTitle } from '../controls/SectionTitle';
import { Row } from '../layout/Row';
import { openPath } from '../open-path';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useHealthProgress } from './use-health-progress';

type Target = WeeklyHealthProgress['strength'];
/**
 * A target with all that its ring needs to be drawn. The label is also the ring's key, so labels
 * must differ within a language.
 */
type Entry = Target & {
  readonly label: string;
  readonly unit: string;
  readonly color: string;
};

/** Lifting, cardio and mobility of this week at a glance. */
export function HealthTargetsCard() {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const { strength, cardioMinutes, mobility } = useHealthProgress();
  const sessions = text('جلسات', 'sessions');
  // Strength has no ring while its target is 0. Cardio and mobility stay whatever their targets
  // are, so the row has two or three rings.
  const entries: Entry[] = [
    ...(strength.target > 0
      ? [{ ...strength, label: text('قوة', 'Strength'), unit: sessions, color: primary }]
      : []),
    { ...cardioMinutes, label: text('كارديو', 'Cardio'), unit: text('دقيقة', 'min'), color: '#FF7A1A' },
    { ...mobility, label: text('مرونة', 'Mobility'), unit: sessions, color: '#34D399' },
  ];
  const openProgram = () => openPath('/program');
  // All three shares are sent, strength also while its ring is left out.
  const open = () => {
    track('health_targets_opened', {
      strength_pct: percentOf(strength),
      cardio_pct: percentOf(cardioMinutes),
      mobility_pct: percentOf(mobility),
    });
    openProgram();
  };
  return (
    <>
      <SectionTitle
        title={text('أهداف الأسبوع', "This week's targets")}
        action={text('عدّل', 'Edit')}
        onAction={openProgram}
      />
      <Pressable
        role="button"
        aria-label={entries
          .map(({ label, done, target, unit }) => `${label} ${done}/${target} ${unit}`)
          .join(', ')}
        onPress={open}
        style={({ pressed }) => pressed && { opacity: 0.7 }}
      >
        <Section>
          <Row style={{ justifyContent: 'space-evenly', alignItems: 'flex-start', gap: 0 }}>
            {entries.map((entry) => (
              <TargetRing key={entry.label} {...entry} />
            ))}
          </Row>
          <Label subtle center size={12}>
            {text(
              'الكارديو والمرونة بيزوّدوا جواهرك زي تمارين القوة.',
              'Cardio and mobility earn gems, just like lifting.',
            )}
          </Label>
        </Section>
      </Pressable>
    </>
  );
}

/**
 * The ring stops at full but the number inside doesn't: 5 done of 3 draws a full ring with 5 over
 * "/ 3".
 */
function TargetRing({ done, target, label, unit, color }: Entry) {
  const { locale } = useDisplay();
  const ofTarget = `/ ${number(target, locale)}`;
  return (
    <View style={{ alignItems: 'center', gap: 6 }}>
      <Ring size={88} stroke={9} color={color} value={shareOf({ done, target })}>
        <Label bold center size={18}>
          {number(done, locale)}
        </Label>
        <Label subtle center size={11}>
          {ofTarget}
        </Label>
      </Ring>
      <Label size={13} weight="semibold">
        {label}
      </Label>
      <Label subtle size={11}>
        {unit}
      </Label>
    </View>
  );
}

/**
 * Gives a share of at most 1: 45 of 150 is 0.3, and 200 of 150 is 1. A target of 0 is divided by
 * as 1, so nothing done gives 0 rather than NaN, and one done gives 1.
 */
const shareOf = ({ done, target }: Target): number => Math.min(1, done / Math.max(1, target));
/**
 * The share in whole percent: 1 of 3 becomes 33, and 100 is the most.
 */
const percentOf = (target: Target): number => Math.round(shareOf(target) * 100);
