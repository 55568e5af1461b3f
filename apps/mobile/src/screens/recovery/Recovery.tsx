import type { MuscleId } from '@velmo/contracts';
import { isTrainingStopped } from '@velmo/training-engine';
import { router, useLocalSearchParams } from 'expo-router';
import { useDeferredValue, useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { currentReadiness } from '../../domain/progress/readiness/current-readiness';
import { deloadNeed } from '../../domain/progress/readiness/tiredness';
import { SAFETY_STOP_TEXT } from '../../domain/training/care/safety-stop';
import { partsOf } from '../../state/parts-of';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { InlineTip } from '../../ui/guide/InlineTip';
import { DockedPage } from '../../ui/page/DockedPage';
import { DeloadCard } from '../../ui/progress/DeloadCard';
import { Label } from '../../ui/text/Label';
import { useTrainingToday } from '../../ui/use-training-today';
import { AllMusclesSheet } from './AllMusclesSheet';
import { LightMovement } from './LightMovement';
import { MuscleReadinessSection } from './MuscleReadinessSection';
import { MuscleSheet } from './MuscleSheet';
import { PainSection } from './PainSection';
import { Questions } from './Questions';
import { SevereSoreness } from './SevereSoreness';
import { SoreMuscles } from './SoreMuscles';
import { useCheckIn } from './use-check-in';

/** Asks how the user is today, and shows what each muscle can take. */
export function Recovery() {
  const { name, text } = useDisplay();
  const { details } = useLocalSearchParams();
  const checkIn = useCheckIn();
  const { answers, answer, now } = checkIn;
  const { readiness, deload } = useEstimates(now);
  const isStopped = useAppState(isTrainingStopped);
  const { doneToday: isDoneToday } = useTrainingToday(now);
  const [listsAll, setListsAll] = useState(details === '1');
  const [muscle, setMuscle] = useState<MuscleId>();
  const { soreness = {} } = answers;
  return (
    <DockedPage
      edges={['bottom', 'left', 'right']}
      dock={!isDoneToday && <TodaysWorkout isStopped={isStopped} />}
    >
      {isStopped && <Notice calm tone="error" text={name(SAFETY_STOP_TEXT.body)} />}
      <InlineTip
        id="recovery.first"
        body={text(
          'أسئلة سريعة، كلها اختيارية. إجاباتك بتظبط تمارينك، وبتروح لسيرفرنا لما نجهّز خطتك، ومش بتروح لحد تاني.',
          'Quick questions, all optional. We adjust your workouts to your answers. The answers go to our server when we prepare your plan, and to nobody else.',
        )}
      />
      <Questions {...checkIn} isDoneToday={isDoneToday} />
      <SoreMuscles soreness={soreness} onMuscle={setMuscle} onChoose={() => setListsAll(true)} />
      <SevereSoreness answers={answers} answer={answer} />
      <MuscleReadinessSection
        readiness={readiness}
        isStopped={isStopped}
        onMuscle={setMuscle}
        onAll={() => setListsAll(true)}
      />
      <PainSection />
      {!isStopped && <LightMovement readiness={readiness} />}
      <DeloadCard advice={deload} />
      <AllMusclesSheet
        visible={listsAll}
        readiness={readiness}
        soreness={soreness}
        onMuscle={(chosen) => {
          setListsAll(false);
          setMuscle(chosen);
        }}
        onClose={() => setListsAll(false)}
      />
      <MuscleSheet
        readiness={muscle && readiness[muscle]}
        soreness={muscle && soreness[muscle]}
        now={now}
        onSoreness={(sore, level) => {
          answer({ soreness: { [sore]: level } });
          setMuscle(undefined);
        }}
        onClose={() => setMuscle(undefined)}
      />
    </DockedPage>
  );
}

const estimatedFrom = partsOf(
  'id',
  'sets',
  'sessions',
  'profile',
  'feedback',
  'feedbackReportedAtUtc',
  'nutritionBody',
  'pregnancy',
);

/** What the log and the answers say of the muscles. The answer that was tapped is shown before they are worked out. */
function useEstimates(latest: string) {
  const now = useDeferredValue(latest);
  const state = useDeferredValue(useAppState(estimatedFrom));
  return useMemo(
    () => ({
      readiness: currentReadiness(state, now),
      deload: deloadNeed(state, now),
    }),
    [state, now],
  );
}

/** Always in reach: three taps and this one are the whole check-in. */
function TodaysWorkout({ isStopped }: { readonly isStopped: boolean }) {
  const { text } = useDisplay();
  return (
    <>
      <Button
        icon="play"
        title={text('شوف تمرين النهارده', "See today's workout")}
        onPress={() => router.dismissTo('/training?tab=plan')}
      />
      {!isStopped && (
        <Label center subtle size={13} style={{ marginTop: 6 }}>
          {text('إجاباتك بتظبط تمرين النهارده على طول.', "Your answers apply to today's workout right away.")}
        </Label>
      )}
    </>
  );
}
