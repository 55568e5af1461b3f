/*
 * Puts the weekly schedule on one page: how many days, how long, and which weekdays. The day and
 * minute questions get no value or callback from here, so this component holds no answers, only
 * their order and the ways on. Someone who has brought a log sees it above the questions.
 */
import { useDisplay } from '../../display/display-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { DaysQuestion } from './DaysQuestion';
import { MinutesQuestion } from './MinutesQuestion';
import { MixSummaryRow } from './MixSummaryRow';
import { OwnLog } from './OwnLog';
import { SetupPage, type StepProps } from './SetupPage';
import { useNextWithMix } from './use-next-with-mix';
import { WeekdaysQuestion } from './WeekdaysQuestion';

export function ScheduleStep({ setup }: StepProps) {
  const { text } = useDisplay();
  // There are two ways forward. The button goes through this hook, while the summary row names its
  // target with `setup.next('mix')`. A change to what happens on leaving has to consider both.
  const goOn = useNextWithMix(setup);
  return (
    <SetupPage setup={setup} footer={{ title: text('نكمل', 'Continue'), onPress: goOn }}>
      {setup.held.hasBroughtLog && <OwnLog />}
      <KivoBubble
        spokenFirst
        mood="think"
        text={text('كام يوم في الأسبوع؟ وقد إيه كل مرة؟', 'How many days a week, and how long each time?')}
        why={{
          lines: [
            text(
              'الراحة جزء من التقدّم: العضل بيكبر فيها.',
              'Rest is part of progress: muscles grow while you recover.',
            ),
            text(
              'الدقايق دي للتمارين الأساسية بس. التسخين والإطالة زيادة عليها، وهتلاقيهم تحت.',
              "These minutes are for the main exercises only. Warm-up and stretching take extra time; you'll see them below.",
            ),
          ],
        }}
      />
      {/* Both answers to what he asks come first: on a small phone the second is seen to be there. */}
      <DaysQuestion />
      <MinutesQuestion />
      <WeekdaysQuestion setup={setup} />
      <MixSummaryRow onPress={() => setup.next('mix')} />
    </SetupPage>
  );
}
