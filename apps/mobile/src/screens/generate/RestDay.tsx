import type { ChooseText } from '@velmo/contracts';
import type { PlanDecision } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { wasCutShort } from '../../domain/guide/done-today';
import { asksWhatHurts, isPainRest, PAIN_REST_TITLE } from '../../domain/training/plans/unplaced-pain';
import { emptyPlan } from '../../domain/workout/live/plan-edits';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { EmptyState } from '../../ui/guide/EmptyState';
import { openInPlace } from '../../ui/open-path';
import { GoOnWithWorkout } from '../../ui/plan/GoOnWithWorkout';
import { LightOption } from '../../ui/plan/LightOption';
import { TellWhatHurts } from '../../ui/plan/TellWhatHurts';
import { useStartWorkout } from '../../ui/plan/use-start-workout';
import { reasonLines } from '../../ui/text/reason-lines';
import { useHour } from '../../ui/use-hour';
import { useTrainingToday } from '../../ui/use-training-today';
import type { Builder } from './use-builder';

export type RestDayProps = {
  readonly builder: Builder;
  readonly decision: Extract<PlanDecision, { readonly kind: 'rest' }>;
};

/** Nothing is planned for today; whoever wants to train may. */
export function RestDay({ builder, decision }: RestDayProps) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const startWorkout = useStartWorkout({ inPlace: true });
  const now = useHour();
  const { doneToday } = useTrainingToday(now);
  const wasShort = useAppState(wasCutShort);
  const { trainsAnyway, trainAnyway } = builder;
  const startsEmpty = doneToday || trainsAnyway;
  const hurts = asksWhatHurts(decision.reasons);
  // One care session a day is enough.
  const options = decision.options.filter(({ activityId }) => !doneToday || activityId !== 'care_session');
  const start = () => {
    const state = current();
    if (activeWorkout(state)) return openInPlace('/workout');
    const title = { ar: 'تمرين حر', en: 'Freestyle workout' };
    return startWorkout(emptyPlan(state, new Date().toISOString(), title));
  };
  return (
    <View style={{ gap: 12 }}>
      <EmptyState
        mood="sleep"
        icon="leaf"
        {...restTexts(text, {
          doneToday,
          wasShort,
          trainsAnyway,
          reasons: reasonLines(decision.reasons, text),
          isForPain: isPainRest(decision.reasons),
        })}
      />
      {doneToday && <GoOnWithWorkout />}
      {hurts && !doneToday && <TellWhatHurts />}
      {startsEmpty && options.map((option) => <LightOption key={option.activityId} option={option} />)}
      {startsEmpty ? (
        <Button secondary title={text('ابدأ تمرين فاضي', 'Start an empty workout')} onPress={start} />
      ) : (
        <Button secondary title={text('هتمرن برضه', 'Train anyway')} onPress={trainAnyway} />
      )}
    </View>
  );
}

type Rest = {
  readonly doneToday: boolean;
  readonly wasShort: boolean;
  readonly trainsAnyway: boolean;
  readonly reasons: readonly string[];
  readonly isForPain: boolean;
};

function restTexts(text: ChooseText, { doneToday, wasShort, trainsAnyway, reasons, isForPain }: Rest) {
  if (doneToday) {
    return {
      title: text('اتمرنت النهارده خلاص', "You've trained today"),
      body: wasShort
        ? text(
            'كان تمرين قصير. لو تحب تتحرك كمان: مشي أو مرونة أو إطالة.',
            'It was a short workout. If you want to move some more, take a walk, or do some mobility or stretching.',
          )
        : text(
            'عضلاتك محتاجة ترتاح قبل التمرين الجاي. لو تحب تتحرك: مشي أو مرونة أو إطالة.',
            'Your muscles need time to recover before another workout. If you want to move, take a walk, or do some mobility or stretching.',
          ),
    };
  }
  if (trainsAnyway) return { title: text('يوم راحة', 'Rest day'), body: reasons.join(' • ') };
  if (isForPain) {
    return { title: text(PAIN_REST_TITLE.ar, PAIN_REST_TITLE.en), body: reasons[0] };
  }
  return {
    title: text('النهارده يوم راحة في برنامجك', 'Today is a rest day in your program'),
    body: text(
      'الراحة بتساعد عضلاتك تكبر. لو عندك طاقة، نقدر نجهّز تمرين للعضلات المرتاحة.',
      'Rest helps your muscles grow. If you feel good, we can make you a workout for the muscles that have recovered.',
    ),
  };
}
