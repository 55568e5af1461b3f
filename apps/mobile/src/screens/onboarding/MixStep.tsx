/*
 * Offers the extras around the training, such as warm-ups, stretches, cardio and mobility days.
 * The rows get their weekdays from the stored week and from setup.held.weekdaysPicked. Nothing has
 * to be answered here, so Continue is open from the start and the suggested mix can be taken as it
 * stands.
 */
import { useDisplay } from '../../display/display-context';
import { pickSetupWeek, setupWeekdays } from '../../domain/guide/onboarding/finish-setup';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { TrainingMixRows } from '../../ui/plan/TrainingMixRows';
import { SetupPage, type StepProps } from './SetupPage';
import { useNextWithMix } from './use-next-with-mix';

export function MixStep({ setup }: StepProps) {
  const { text } = useDisplay();
  // Continue runs the callback of this hook in place of a plain setup.next(), so what has to
  // happen to the mix on leaving belongs there.
  const goOn = useNextWithMix(setup);
  const week = useAppState(pickSetupWeek);
  return (
    <SetupPage setup={setup} footer={{ title: text('نكمل', 'Continue'), onPress: goOn }}>
      <KivoBubble
        spokenFirst
        mood="idle"
        text={text('نضيف إيه على التمرين؟', 'What shall we add to your training?')}
        why={{
          lines: [
            text(
              'المقترح «تمرين + إضافات»: تسخين قبله وإطالة بعده، ويوم كارديو ويوم مرونة في الأسبوع.',
              'Suggested: “Training + extras”, with a warm-up before and a stretch after your workouts, plus one cardio and one mobility day a week.',
            ),
            text(
              'افتح أي سطر لو حبيت تغيّره. ومدة التمرين مكتوبة فوق السطور.',
              'Tap a row to change it. The time above the rows is how long your workout takes.',
            ),
          ],
        }}
      />
      <TrainingMixRows source="onboarding" weekdays={setupWeekdays(week, setup.held.weekdaysPicked)} />
    </SetupPage>
  );
}
