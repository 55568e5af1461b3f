import { resolveTrainingStyle } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { SetupPage, type StepProps } from './SetupPage';
import { useSkip } from './use-skip';
import { WeightsQuestion } from './WeightsQuestion';

/** What the user lifts, for loads that fit from the first workout on. A beginner has nothing to do here. */
export function LiftsStep({ setup }: StepProps) {
  const { text } = useDisplay();
  const skip = useSkip(setup);
  const style = useAppState(({ profile }) => resolveTrainingStyle(profile));
  const isNew = useAppState(
    ({ profile }) => profile.experience === 'beginner' && !profile.startingLifts?.length,
  );
  const isLight = isNew && !setup.held.knowsWeights;
  const footer = isLight
    ? {
        title: text('تخطّى (منصوح بيه)', 'Skip (recommended)'),
        icon: 'play-skip-forward' as const,
        onPress: skip.act,
        secondary: {
          title: text('هكتب أوزاني', 'I know my weights'),
          onPress: () => setup.hold({ knowsWeights: true }),
        },
      }
    : { title: text('نكمل', 'Continue'), onPress: () => setup.next() };
  return (
    <SetupPage setup={setup} footer={footer}>
      {style === 'calisthenics' ? (
        <KivoBubble
          mood="nod"
          text={text(
            'الكالستنكس بيبدأ باختبار مستوى في أول تمرين، فمش محتاجين أوزان هنا.',
            'Calisthenics starts with a level check in your first workout, so no weights needed here.',
          )}
        />
      ) : (
        <WeightsQuestion setup={setup} isLight={isLight} />
      )}
    </SetupPage>
  );
}
