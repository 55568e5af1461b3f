/*
 * Asks for the training goal and writes the pick to the app state. A tap on a card stores the goal
 * through withGoal and then tells setup that the question has been answered. The profile holds
 * which goal it is, while setup holds whether it was picked here, and a card shows as selected
 * only when both agree. Continue stays disabled until setup reports an answer.
 */
import { namedGoal } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { GOAL_ANSWERS, withGoal } from '../../domain/guide/onboarding/training-answers';
import { useAppActions, useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';
import { ChoiceCard } from '../../ui/controls/ChoiceCard';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { SetupPage, type StepProps } from './SetupPage';

export function GoalStep({ setup }: StepProps) {
  const { largeMode, name, text } = useDisplay();
  const { update } = useAppActions();
  const goal = useAppState(({ profile }) => namedGoal(profile));
  // Kept apart from the goal itself, so that a goal already in the profile doesn't look like a
  // choice the user has made.
  const isAnswered = setup.isAnswered('goal');
  const question = text('هدفك إيه؟', "What's your goal?");
  return (
    <SetupPage
      setup={setup}
      footer={{
        title: text('نكمل', 'Continue'),
        disabled: !isAnswered,
        reason: text('اختار هدف', 'Pick a goal'),
        onPress: () => setup.next(),
      }}
    >
      <KivoBubble
        spokenFirst
        mood="think"
        text={question}
        why={{
          lines: [
            text(
              'هدفك بيحدد العدّات والراحة: ٨–١٢ للعضل، و٤–٦ للقوة مع راحة أطول.',
              'Your goal decides your reps and rest: 8–12 reps for muscle, 4–6 with longer rest for strength.',
            ),
          ],
        }}
      />
      <RadioGroup label={question}>
        <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
          {GOAL_ANSWERS.map(({ id, icon, title, note }) => {
            // A wide card takes a full row. The others start at 45% and grow, so two of them share
            // a row.
            const isWide = largeMode || id === 'calisthenics';
            return (
              <ChoiceCard
                compact
                key={id}
                icon={icon}
                title={name(title)}
                subtitle={name(note)}
                stacked={!isWide}
                selected={isAnswered && goal === id}
                onPress={() => {
                  // The page counts as answered at once, without waiting for the result of the
                  // save.
                  isSaved(update((state) => withGoal(state, id, new Date().toISOString())));
                  setup.answered();
                }}
                style={{ flexBasis: isWide ? '100%' : '45%', flexGrow: 1 }}
              />
            );
          })}
        </Row>
      </RadioGroup>
    </SetupPage>
  );
}
