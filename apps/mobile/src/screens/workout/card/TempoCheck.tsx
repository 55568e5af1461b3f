import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { withExerciseFeedback } from '../../../domain/progress/strength/progression-review';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';

export type TempoCheckProps = { readonly exerciseId: string; readonly sessionId: string };

/** Asks once, after an exercise with a tempo, whether it was kept. */
export function TempoCheck({ exerciseId, sessionId }: TempoCheckProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const log = useAppState(({ exerciseFeedbackLog }) => exerciseFeedbackLog);
  const isAnswered = log?.some(
    (entry) =>
      entry.sessionId === sessionId && entry.exerciseId === exerciseId && entry.answer.startsWith('tempo'),
  );
  if (isAnswered) return null;
  const say = (answer: 'tempoKept' | 'tempoRushed') => () => {
    track('exercise_feedback', { exercise: exerciseId, answer });
    const entry = { exerciseId, sessionId, answer, atUtc: new Date().toISOString() };
    isSaved(update((state) => withExerciseFeedback(state, entry)));
  };
  return (
    <View style={{ gap: 8 }}>
      <Label subtle size={14}>
        {text('التزمت بسرعة العدّة؟', 'Did you keep the tempo?')}
      </Label>
      <Row wrap>
        <Chip
          icon="checkmark"
          title={text('أيوه، مظبوط', 'Yes, I kept the tempo')}
          onPress={say('tempoKept')}
        />
        <Chip icon="flash" title={text('استعجلت', 'Rushed it')} onPress={say('tempoRushed')} />
      </Row>
    </View>
  );
}
