import type { MuscleId } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import type { Readiness } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { headlineBand, READINESS_NOTE } from '../../domain/progress/readiness/readiness-bands';
import { MuscleMap } from '../../ui/body-map/MuscleMap';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { EmptyState } from '../../ui/guide/EmptyState';
import { WhyLink } from '../../ui/guide/WhyLink';
import { Row } from '../../ui/layout/Row';
import { linkTo } from '../../ui/open-path';
import { ReadinessLegend } from '../../ui/plan/ReadinessLegend';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';

export type MuscleReadinessSectionProps = {
  readonly readiness: Readiness;
  /** A warning sign keeps the user from training. */
  readonly isStopped: boolean;
  readonly onMuscle: (muscle: MuscleId) => void;
  readonly onAll: () => void;
};

/** The body in the colours of its readiness. A muscle leads to why it has its colour, and to its soreness. */
export function MuscleReadinessSection({
  readiness,
  isStopped,
  onMuscle,
  onAll,
}: MuscleReadinessSectionProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  return (
    <View style={{ gap: 12 }}>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold size={19} role="heading">
          {text('جاهزية عضلاتك', 'Your muscle readiness')}
        </Label>
        <WhyLink
          id="readiness"
          label={text('معنى الألوان', 'What do the colours mean?')}
          sheet={{ here: '/recovery', extra: <ReadinessLegend readiness={readiness} layout="grid" /> }}
        />
      </Row>
      {headlineBand(readiness) === 'unknown' && (
        <EmptyState
          isQuiet
          copy={EMPTY_STATES.recovery}
          icon="body"
          onPrimary={isStopped ? undefined : linkTo('/generate')}
        />
      )}
      <Section>
        <MuscleMap compact readiness={readiness} height={230} showChips={false} onToggle={onMuscle} />
        <ReadinessLegend readiness={readiness} layout="grid" />
        <Label size={15}>
          {text(
            'دوس على أي عضلة عشان تعرف سبب لونها، أو تسجّل إنها متكسّرة.',
            'Tap any muscle to see why it has that colour or to log soreness.',
          )}
        </Label>
        <Button
          secondary
          title={filled('كل العضلات ({n})', 'All muscles ({n})', { n: MUSCLES.length })}
          onPress={onAll}
        />
        <Label subtle size={13}>
          {name(READINESS_NOTE)}
        </Label>
      </Section>
    </View>
  );
}
