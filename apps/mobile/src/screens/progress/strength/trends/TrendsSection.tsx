import type { ChooseText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { isStuck, type PerformanceStatus } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { type LiftAssessment, liftAssessments } from '../../../../domain/progress/strength/lift-assessments';
import { progressEstimates } from '../../../../domain/progress/strength/progression-review';
import { Pill } from '../../../../ui/controls/Pill';
import { Section } from '../../../../ui/controls/Section';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import { TextLink } from '../../../../ui/controls/TextLink';
import { Icon } from '../../../../ui/icon/Icon';
import { Row } from '../../../../ui/layout/Row';
import { linkTo } from '../../../../ui/open-path';
import { ExerciseRow } from '../../../../ui/plan/ExerciseRow';
import { Label } from '../../../../ui/text/Label';
import { reasonLines } from '../../../../ui/text/reason-lines';
import { useTheme } from '../../../../ui/theme/use-theme';
import type { StrengthSectionProps } from '../strength-state';
import { StrengthTrendEstimateCard } from './StrengthTrendEstimateCard';

/** Where each lift is going, by its last eight weeks and by its best sets. */
export function TrendsSection({ state, now }: StrengthSectionProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const lifts = liftAssessments(state, now);
  const trends = lifts.filter(({ assessment }) => ORDER.includes(assessment.status));
  const rested = lifts.find(({ assessment: { reasons } }) => reasons.some(({ code }) => code === RESTED));
  const isKnown = lifts.some(({ assessment }) => assessment.spanDays >= KNOWN_DAYS);
  const isAnyStuck = trends.some(({ assessment }) => isStuck(assessment.status));
  return (
    <>
      <SectionTitle size={20} title={text('تمارينك ماشية إزاي', 'How your exercises are going')} />
      {byWhatTheySay(trends, text).map(({ detail, status, lifts }) => (
        <Section key={detail} style={{ gap: 0, padding: 8 }}>
          <View style={{ gap: 8, padding: 10 }}>
            <StatusPill status={status} />
            <Label size={14}>{detail}</Label>
          </View>
          {lifts.map((lift) => (
            <Lift key={lift.exerciseId} {...lift} />
          ))}
        </Section>
      ))}
      {trends.length === 0 && (
        <Section>
          <Row>
            <Icon name="analytics" color={muted} />
            <Label size={15} style={{ flex: 1 }}>
              {rested
                ? reasonLines(rested.assessment.reasons, text).join(' ')
                : isKnown
                  ? text(
                      'كام تمرين كمان ونرجع نقارن أرقامك.',
                      'After a few more workouts we can compare your numbers again.',
                    )
                  : text(
                      'اتمرن كام أسبوع، وهتشوف هنا تمارينك ماشية إزاي.',
                      "Train for a few weeks, and you'll see here how your exercises are going.",
                    )}
            </Label>
          </Row>
        </Section>
      )}
      {isAnyStuck && (
        <TextLink
          atStart
          icon="options"
          title={text('إيه اللي ممكن يساعد؟', 'What might help?')}
          onPress={linkTo('/recommendations')}
        />
      )}
      <StrengthTrendEstimateCard trends={progressEstimates(state, now).trends} />
    </>
  );
}

/** Who has lifted for so long has seen how it went. */
const KNOWN_DAYS = 28;

/** The reason for lifts that nobody judges in a lighter week. */
const RESTED = 'ADHERENCE_OR_DELOAD_CONTEXT';

type SameNews = {
  readonly detail: string;
  readonly status: PerformanceStatus;
  readonly lifts: readonly LiftAssessment[];
};

/** What many lifts share is said once, above them. What asks for something comes first. */
function byWhatTheySay(trends: readonly LiftAssessment[], text: ChooseText): readonly SameNews[] {
  const groups = new Map<string, SameNews>();
  for (const lift of trends) {
    const { reasons, status } = lift.assessment;
    const detail = reasonLines(reasons, text).join(' ');
    groups.set(detail, { detail, status, lifts: [...(groups.get(detail)?.lifts ?? []), lift] });
  }
  return [...groups.values()].sort((a, b) => ORDER.indexOf(a.status) - ORDER.indexOf(b.status));
}

const ORDER: readonly PerformanceStatus[] = ['performanceDecline', 'improving', 'possiblePerformancePlateau'];

function Lift({ exerciseId, assessment: { exposures, spanDays } }: LiftAssessment) {
  const { locale } = useDisplay();
  const times = countMessage('times', exposures, locale);
  const days = countMessage('days', Math.round(spanDays), locale);
  return <ExerciseRow exerciseId={exerciseId} subtitle={`${times} • ${days}`} />;
}

function StatusPill({ status }: { readonly status: PerformanceStatus }) {
  const { text } = useDisplay();
  switch (status) {
    case 'improving':
      return <Pill tone="success" icon="trending-up" title={text('بيتحسّن', 'Improving')} />;
    case 'performanceDecline':
      return <Pill tone="error" icon="trending-down" title={text('بينزل', 'Going down')} />;
    default:
      return <Pill tone="muted" icon="remove" title={text('واقف', 'Stalled')} />;
  }
}
