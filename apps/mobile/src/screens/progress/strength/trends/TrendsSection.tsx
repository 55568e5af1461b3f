import { countMessage, number } from '@velmo/localisation';
import type { PerformanceAssessment } from '@velmo/training-engine';
import { Fragment } from 'react';
import { useDisplay } from '../../../../display/display-context';
import type { LiftAssessment } from '../../../../domain/progress/lift-assessments';
import { agreeingEstimates, liftTrends } from '../../../../domain/progress/lift-trends';
import { progressEstimates } from '../../../../domain/progress/progression-review';
import { Divider } from '../../../../ui/controls/Divider';
import type { PillProps } from '../../../../ui/controls/Pill';
import { Section } from '../../../../ui/controls/Section';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import { TextLink } from '../../../../ui/controls/TextLink';
import { Icon } from '../../../../ui/icon/Icon';
import { Row } from '../../../../ui/layout/Row';
import { linkTo } from '../../../../ui/open-path';
import { Label } from '../../../../ui/text/Label';
import { reasonLines } from '../../../../ui/text/reason-lines';
import { useTheme } from '../../../../ui/theme/use-theme';
import type { StrengthSectionProps } from '../strength-state';
import { LiftRow } from './LiftRow';
import { StrengthTrendEstimateCard } from './StrengthTrendEstimateCard';

/** Where each lift is going, by its last eight weeks and by its best sets. */
export function TrendsSection({ state, now }: StrengthSectionProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const trends = liftTrends(state, now);
  const asksForChange = trends.some(({ assessment }) => assessment.status !== 'improving');
  return (
    <>
      <SectionTitle size={20} title={text('اتجاه تمارينك', 'Lift trends')} />
      {trends.length > 0 && (
        <Section style={{ gap: 0, padding: 8 }}>
          {trends.map((trend, place) => (
            <Fragment key={trend.exerciseId}>
              {place > 0 && <Divider />}
              <LiftTrend {...trend} />
            </Fragment>
          ))}
        </Section>
      )}
      {trends.length === 0 && (
        <Section>
          <Row>
            <Icon name="analytics" color={muted} />
            <Label size={15} style={{ flex: 1 }}>
              {text(
                'محتاجين تمارين أكتر شبه بعض، على وقت أطول، عشان نحكم.',
                'More comparable sessions over enough time are needed to assess a plateau.',
              )}
            </Label>
          </Row>
        </Section>
      )}
      {asksForChange && (
        <TextLink
          atStart
          icon="options"
          title={text('فيه تعديل مقترح لبرنامجك', "There's a suggested program adjustment")}
          onPress={linkTo('/recommendations')}
        />
      )}
      <StrengthTrendEstimateCard trends={agreeingEstimates(progressEstimates(state, now).trends, trends)} />
    </>
  );
}

function LiftTrend({ exerciseId, assessment }: LiftAssessment) {
  const { locale, text } = useDisplay();
  const { exposures, spanDays, reasons } = assessment;
  const pill = useStatusPill(assessment);
  const times =
    locale === 'en' ? `${number(exposures, locale)} exposures` : countMessage('times', exposures, locale);
  const days = countMessage('days', Math.round(spanDays), locale);
  return (
    <LiftRow
      exerciseId={exerciseId}
      subtitle={`${times} • ${days}`}
      pill={pill}
      detail={reasonLines(reasons, text).join(' ')}
    />
  );
}

function useStatusPill({ status }: PerformanceAssessment): PillProps {
  const { text } = useDisplay();
  switch (status) {
    case 'improving':
      return { tone: 'success', icon: 'trending-up', title: text('بيتحسّن', 'Improving') };
    case 'performanceDecline':
      return { tone: 'error', icon: 'trending-down', title: text('بينزل', 'Decline') };
    default:
      return { icon: 'remove', title: text('واقف', 'Plateau') };
  }
}
