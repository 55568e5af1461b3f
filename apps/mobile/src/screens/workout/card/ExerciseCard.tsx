/*
 * Frames one exercise of the running workout and chooses what stands inside. The outer card
 * registers its view for scrolling and looks the exercise up; `KnownCard` then works out the facts
 * with `useCard` and hands the same facts to the header, the notes, the sets and the foot. The
 * cases are tried in order: blocked, skipped for pain, then the usual card, folded or open. What
 * is opened is kept by the parent, which hears of it through the callbacks.
 */
import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { ExerciseGroup, PlanBlock, SessionPlan } from '@velmo/training-engine';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isDone } from '../../../domain/basics/log/workout-sets';
import type { FeedbackAnswer } from '../../../domain/workout/live/swap-reasons';
import type { AppState } from '../../../state/app-state';
import { CareDrillTools } from '../../../ui/care/CareDrillTools';
import { Button } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLiveWorkout, useWorkoutActions } from '../live-workout';
import { CardFoot } from './CardFoot';
import { CardGuidance } from './CardGuidance';
import { CardHeader } from './CardHeader';
import { CardLoad } from './CardLoad';
import { CardNotes } from './CardNotes';
import { SetList } from './SetList';
import { StaysOut } from './StaysOut';
import { type CardFacts, type CardInput, useCard } from './use-card';
import { WhenToStop } from './WhenToStop';

export type ExerciseCardProps = {
  readonly plan: SessionPlan;
  readonly block: PlanBlock;
  readonly sets: readonly SetEvent[];
  readonly group: ExerciseGroup | undefined;
  readonly equipment: AppState['equipment'];
  readonly body: TrainingProfile;
  /**
   * While there is one, the card has a coloured border. Otherwise the border is transparent but
   * just as wide, so nothing shifts when it changes.
   */
  readonly nextId: string | undefined;
  readonly backupId: string | null | undefined;
  readonly answer: FeedbackAnswer | undefined;
  readonly showEffort: boolean | undefined;
  readonly isOpened: boolean;
  readonly isWarmupOpened: boolean;
  /**
   * Takes the id, so one lasting function can serve every card. `memo` compares props by identity,
   * and a new function on each render would draw the card anew each time.
   */
  readonly onOpen: (exerciseId: string) => void;
  readonly onOpenWarmup: (exerciseId: string) => void;
  readonly onShowEffort: (isShown: boolean) => void;
  /** The set that was logged last, where it is one of these. */
  readonly lastDone?: SetEvent | undefined;
  /** It stands together with the card before or after it, as one superset. */
  readonly joinsBefore?: boolean | undefined;
  readonly joinsAfter?: boolean | undefined;
};

/** An exercise of the running workout: what to do, and its sets. It is drawn anew for its own changes alone. */
export const ExerciseCard = memo(function ExerciseCard(props: ExerciseCardProps) {
  const { block, joinsAfter = false, joinsBefore = false, nextId } = props;
  const { scroll } = useLiveWorkout();
  const { primary, surface } = useTheme();
  // An id that isn't in the catalogue is shown as it stands, without sets.
  const exercise = exerciseById(block.exerciseId);
  return (
    <View
      ref={(card) => scroll.registerCard(block.exerciseId, card)}
      collapsable={false}
      style={{
        gap: 10,
        padding: 8,
        borderWidth: 1.5,
        borderColor: nextId ? primary : 'transparent',
        borderRadius: 22,
        ...(joinsBefore && JOINED_ABOVE),
        ...(joinsAfter && JOINED_BELOW),
        backgroundColor: surface,
      }}
    >
      {exercise ? <KnownCard {...props} exercise={exercise} /> : <Label literal>{block.exerciseId}</Label>}
    </View>
  );
});

/**
 * A component of its own because `useCard` needs a known exercise and a hook can't be called
 * conditionally; mounting this one conditionally does the same job.
 */
function KnownCard({
  exercise,
  backupId,
  answer,
  isWarmupOpened,
  onOpen,
  onOpenWarmup,
  onShowEffort,
  lastDone,
  ...input
}: ExerciseCardProps & Pick<CardInput, 'exercise'>): ReactNode {
  const { text } = useDisplay();
  const { takeBack } = useWorkoutActions();
  const { sessionId } = useLiveWorkout();
  const card = useCard({ ...input, exercise });
  // Takes the facts as an argument, since a blocked card passes a shortened list of sets.
  const setList = (shown: CardFacts) => (
    <SetList card={shown} isWarmupOpened={isWarmupOpened} onOpenWarmup={() => onOpenWarmup(exercise.id)} />
  );
  // Sets that are already done stay visible: with one of three done, the list shows that one, and
  // with none done there is no list. A folded card goes on to the cases below.
  if (card.isBlocked && !card.isFolded) {
    const done = card.sets.filter(isDone);
    return (
      <>
        <CardHeader card={card} />
        <StaysOut exerciseId={exercise.id} />
        {done.length > 0 && setList({ ...card, sets: done })}
      </>
    );
  }
  // The header stays, and the drill tools take the place of the sets and the guidance.
  if (card.isSkippedForPain) {
    return (
      <>
        <CardHeader card={card} />
        <CareDrillTools sessionId={sessionId} block={card.block} />
      </>
    );
  }
  return (
    <>
      <CardHeader card={card} />
      <CardNotes card={card} backupId={backupId} answer={answer} />
      {card.isFolded ? (
        <Row wrap style={{ justifyContent: 'center' }}>
          <Button
            compact
            variant="ghost"
            title={text('كل المجموعات اتحفظت • اعرض', 'All sets saved • Show')}
            onPress={() => onOpen(exercise.id)}
          />
          {lastDone && (
            <Button
              compact
              variant="ghost"
              icon="arrow-undo"
              title={text('تراجع عن آخر مجموعة', 'Undo last set')}
              onPress={() => takeBack(lastDone)}
            />
          )}
        </Row>
      ) : (
        <>
          <CardGuidance card={card} />
          <CardLoad card={card} />
          <WhenToStop card={card} />
          {setList(card)}
          <CardFoot card={card} onShowEffort={onShowEffort} />
        </>
      )}
    </>
  );
}

/**
 * The corners that face the neighbour shrink from 22 to 6, so the cards of a superset read as one.
 */
const JOINED_ABOVE = { borderTopLeftRadius: 6, borderTopRightRadius: 6 };
const JOINED_BELOW = { borderBottomLeftRadius: 6, borderBottomRightRadius: 6 };
