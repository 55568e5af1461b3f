import { spokenLabel } from '@velmo/localisation';
import type { PlanDecision } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { doneText } from '../../../domain/guide/done-today';
import { REGULAR_PLAN } from '../../../domain/training/plans/plan-cache';
import { isPlanNeeded } from '../../../domain/training/plans/plan-needed';
import { asksWhatHurts, isPainRest, PAIN_REST_TITLE } from '../../../domain/training/plans/unplaced-pain';
import { useAppState } from '../../../store/app-context';
import { GoOnWithWorkout } from '../../../ui/plan/GoOnWithWorkout';
import { PlanNeeded } from '../../../ui/plan/PlanNeeded';
import { PlanPause } from '../../../ui/plan/PlanPause';
import { useNewerPlan } from '../../../ui/plan/use-newer-plan';
import { usePlan } from '../../../ui/plan/use-plan';
import { reasonLines } from '../../../ui/text/reason-lines';
import { useHour } from '../../../ui/use-hour';
import { useTrainingToday } from '../../../ui/use-training-today';
import { CalmCard } from './CalmCard';
import { PlannedCard } from './PlannedCard';
import { RunningCard } from './RunningCard';

/** What today is about, as Home says it. */
export function TodayCard() {
  const { text } = useDisplay();
  const now = useHour();
  const session = useAppState(activeWorkout);
  const { doneToday } = useTrainingToday(now);
  const decision = usePlan(false, REGULAR_PLAN, undefined, session !== undefined);
  useNewerPlan(now);

  if (session) return <RunningCard session={session} />;
  if (decision.kind === 'workout') return <PlannedCard {...decision} now={now} />;
  if (decision.kind === 'safetyStop') return <PlanPause decision={decision} />;
  if (doneToday) return <DoneCard />;
  if (decision.kind === 'rest' && asksWhatHurts(decision.reasons)) {
    const title = text(PAIN_REST_TITLE.ar, PAIN_REST_TITLE.en);
    const body = text('دوس وقول لكيفو إيه اللي بيوجعك.', 'Tap to tell Kivo what hurts.');
    return <CalmCard icon="leaf" title={title} body={body} spoken={spokenLabel(title, body)} />;
  }
  if (decision.kind === 'rest') {
    const [why] = isPainRest(decision.reasons) ? reasonLines(decision.reasons, text) : [];
    return (
      <CalmCard
        icon="leaf"
        title={text('يوم راحة', 'Rest day')}
        body={
          why ??
          text(
            'جسمك بيقوى وانت مرتاح. دوس لو تحب تتمرن برضه.',
            'You get stronger while you rest. Tap to train anyway.',
          )
        }
        spoken={text('يوم راحة، دوس لو تحب تتمرن برضه', 'Rest day, tap to train anyway')}
        path="/generate?anyway=1"
      />
    );
  }
  if (isPlanNeeded(decision)) return <MissingPlan decision={decision} />;
  return (
    <CalmCard
      icon="construct"
      title={text('محتاج تعديل', 'Needs adjusting')}
      body={text(
        'مش لاقيين تمرين يناسب النهارده. دوس وغيّر المدة أو المكان.',
        'No workout fits today. Tap to change the duration or place.',
      )}
      spoken={text('محتاج تعديل', 'Needs adjusting')}
    />
  );
}

/** The day's workout is done. */
function DoneCard() {
  const { name, text } = useDisplay();
  const { praise } = useAppState(doneText);
  return (
    <View style={{ gap: 12 }}>
      <CalmCard icon="checkmark" title={text('تمرين النهارده خلص', 'Done for today')} body={name(praise)} />
      <GoOnWithWorkout />
    </View>
  );
}

function MissingPlan({ decision }: { readonly decision: PlanDecision }) {
  return <PlanNeeded decision={decision} options={REGULAR_PLAN} />;
}
