import { CARE_REMINDER, type PlanDecision, type SessionPlan } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { planHasParts } from '../../domain/training/session-plan/part-headers';
import { partPlace } from '../../domain/training/session-plan/part-place';
import { planCounts, planTimeText } from '../../domain/training/session-plan/plan-texts';
import { useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { Label } from '../text/Label';
import { reasonLines } from '../text/reason-lines';
import { useUnbroken } from '../text/use-unbroken';
import { ExplainedExercise } from './ExplainedExercise';
import { MoreExercises } from './MoreExercises';
import { PlanPartHeader } from './PlanPartHeader';
import { usePlanAsAsked } from './use-plan-as-asked';
import { useStartWorkout } from './use-start-workout';

export type PlannedWorkoutProps = {
  readonly decision: Extract<PlanDecision, { readonly kind: 'workout' }>;
  readonly compact: boolean;
  readonly onStart: (() => void) | undefined;
};

const PREVIEWED = 3;

/** A workout with its exercises, ready to start. */
export function PlannedWorkout({ decision: { plan, reasons }, compact, onStart }: PlannedWorkoutProps) {
  const { locale, name, text } = useDisplay();
  const unbroken = useUnbroken();
  const [explainedId, setExplainedId] = useState<string>();
  const { focus, title } = plan;
  const { blocks } = usePlanAsAsked(plan);
  const summary = [...planCounts(plan, text).slice(-1), planTimeText(plan, text, locale)]
    .map(unbroken)
    .join(' · ');
  const hasParts = !compact && planHasParts(blocks);
  return (
    <Section>
      <View style={{ gap: 4 }}>
        <Label bold size={22} role="heading">
          {name(title)}
        </Label>
        <Label subtle size={14}>
          {summary}
        </Label>
        {focus === 'care' && (
          <Label subtle size={12}>
            {name(CARE_REMINDER)}
          </Label>
        )}
      </View>
      {/* The rows' own insets stand outside, so that the pictures begin where the words do. */}
      <View style={{ marginHorizontal: -10 }}>
        {blocks.slice(0, compact ? PREVIEWED : undefined).map((block, place) => (
          <View key={`${block.role}.${block.exerciseId}`}>
            {hasParts && (
              <View style={{ paddingHorizontal: 10 }}>
                <PlanPartHeader {...partPlace(plan, place)} />
              </View>
            )}
            <ExplainedExercise
              block={block}
              isExplained={block.exerciseId === explainedId}
              onExplain={compact ? undefined : setExplainedId}
            />
          </View>
        ))}
      </View>
      {compact && <MoreExercises count={blocks.length - PREVIEWED} />}
      <Start plan={plan} onStart={onStart} />
      {!compact && reasons.length > 0 && (
        <Label subtle size={12}>
          {reasonLines(reasons, text).join(' · ')}
        </Label>
      )}
    </Section>
  );
}

function Start({
  plan,
  onStart,
}: {
  readonly plan: SessionPlan;
  readonly onStart: (() => void) | undefined;
}) {
  const { text } = useDisplay();
  const startWorkout = useStartWorkout();
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  return (
    <Button
      icon="play"
      title={hasWorkout ? text('كمّل تمرينك', 'Resume workout') : text('ابدأ التمرين', 'Start workout')}
      onPress={onStart ?? (() => startWorkout(plan))}
    />
  );
}
