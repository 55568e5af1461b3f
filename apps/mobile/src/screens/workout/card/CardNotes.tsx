import { exerciseById } from '@velmo/exercise-catalog';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { FEEDBACK_ANSWERS, type FeedbackAnswer } from '../../../domain/workout/live/swap-reasons';
import { setupNoteLine } from '../../../domain/workout/notes';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLiveWorkout, useWorkoutActions } from '../live-workout';
import { firstSetText } from './block-texts';
import { TempoCheck } from './TempoCheck';
import { type CardFacts, tellsEffort } from './use-card';

export type CardNotesProps = {
  readonly card: CardFacts;
  /** What to do instead when the kit is taken. */
  readonly backupId: string | null | undefined;
  /** What the user has said of the exercise since its last set. */
  readonly answer: FeedbackAnswer | undefined;
};

/** What the card says under its head: the user's own note, a way out of a queue, and how it was. */
export function CardNotes({ card, backupId, answer }: CardNotesProps) {
  const display = useDisplay();
  const { text } = display;
  const { sessionId } = useLiveWorkout();
  const {
    block,
    care,
    exercise,
    hasWorkingSetDone,
    isCalibrating,
    isCardio,
    isFolded,
    isMobility,
    isNewcomer,
    sets,
  } = card;
  const isJudged = isFolded && !isMobility && !isCardio && !care && !isNewcomer;
  return (
    <>
      <SetupNote exerciseId={exercise.id} />
      {backupId && !hasWorkingSetDone && <Backup from={exercise.id} to={backupId} />}
      {isCalibrating && !card.showsLoadSource && card.nextId !== undefined && (
        <Label subtle size={14}>
          {[
            text('ابدأ بوزن خفيف', 'Start with a light weight'),
            firstSetText(sets, display, card.isFree),
          ].join(' • ')}
        </Label>
      )}
      {/* Its sets may have said already how hard it was. */}
      {isJudged && answer === undefined && !sets.some(tellsEffort) && <HowWasIt exerciseId={exercise.id} />}
      {isJudged && block.tempo && <TempoCheck exerciseId={exercise.id} sessionId={sessionId} />}
    </>
  );
}

function SetupNote({ exerciseId }: { readonly exerciseId: string }) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const { openSheet } = useWorkoutActions();
  const note = useAppState(({ exerciseNotes }) => setupNoteLine(exerciseNotes, exerciseId));
  if (note === null) return null;
  return (
    <Pressable
      role="button"
      aria-label={`${text('ملاحظة الجهاز', 'Setup note')}: ${note}`}
      onPress={() => openSheet({ kind: 'note', exerciseId })}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 44, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ gap: 8 }}>
        <Icon name="create-outline" size={16} color={muted} />
        <Label literal size={14} numberOfLines={2} style={{ flex: 1 }}>
          {note}
        </Label>
      </Row>
    </Pressable>
  );
}

function Backup({ from, to }: { readonly from: string; readonly to: string }) {
  const { name, text } = useDisplay();
  const { replaceExercise } = useWorkoutActions();
  const exercise = exerciseById(to);
  if (!exercise) return null;
  return (
    <Row>
      <Chip
        icon="swap-horizontal"
        title={`${text('لو الجهاز مشغول', 'If the equipment is taken')}: ${name(exercise.name)}`}
        onPress={() => replaceExercise(from, to, { reason: 'busy', auto: true, rank: 1 })}
      />
    </Row>
  );
}

function HowWasIt({ exerciseId }: { readonly exerciseId: string }) {
  const { name, text } = useDisplay();
  const { answerFeedback } = useWorkoutActions();
  return (
    <View style={{ gap: 8 }}>
      <Label subtle size={14}>
        {text('كان عامل إزاي؟', 'How was it?')}
      </Label>
      <Row wrap>
        {FEEDBACK_ANSWERS.map(({ id, icon, title }) => (
          <Chip key={id} icon={icon} title={name(title)} onPress={() => answerFeedback(exerciseId, id)} />
        ))}
      </Row>
    </View>
  );
}
