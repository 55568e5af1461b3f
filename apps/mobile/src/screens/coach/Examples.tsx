import { namedGoal } from '@velmo/contracts';
import { equipmentAreas } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { isCareFirst } from '@velmo/training-engine';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { EXAMPLES, EXERCISE_EXAMPLES, type Example } from '../../domain/coach/chat/examples';
import { restsToday } from '../../domain/training/plans/todays-plan';
import { trainingToday } from '../../domain/training/week/today';
import { useAppState } from '../../store/app-context';
import { Chip } from '../../ui/controls/Chip';
import { ExpandLink } from '../../ui/controls/ExpandLink';
import { GroupLabel } from '../../ui/controls/GroupLabel';
import { Row } from '../../ui/layout/Row';
import { Strip } from '../../ui/list/Strip';
import { useReplayTour } from '../../ui/menu/use-replay-tour';

export type ExamplesProps = {
  /** The talk was opened from an exercise. */
  readonly hasExercise: boolean;
  /** Something was said before: a few examples are enough. */
  readonly isShort: boolean;
  /** Puts the words into the composer. Nothing is sent before the user has seen them there. */
  readonly onChoose: (request: string) => void;
};

const SHOWN_AT_FIRST = 3;
const INSET = 16;

/** What one can ask, in words to begin with. */
export function Examples({ hasExercise, isShort, onChoose }: ExamplesProps) {
  const { locale, name, text } = useDisplay();
  const replayTour = useReplayTour();
  const [isAll, setIsAll] = useState(false);
  // Nothing changes a workout that is over, or that nobody waits for.
  const hasWorkout = useAppState((state) => {
    const now = new Date().toISOString();
    return !trainingToday(state, now).doneToday && !restsToday(state, now);
  });
  // Care sessions stand in for the program.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  const hasMachines = useAppState(({ equipment }) => equipmentAreas(equipment).includes('machines'));
  const isOfUse = { today: hasExercise || hasWorkout, program: !isInCare, food: true, app: true };
  const isForFitness = useAppState(({ profile }) => namedGoal(profile) === 'general');
  const isAsked = ({ notFor = [] }: Example) =>
    !(isInCare && notFor.includes('care')) &&
    !(isForFitness && notFor.includes('fitness')) &&
    (hasMachines || !notFor.includes('noMachines'));
  const groups = EXAMPLES.filter(({ id }) => isOfUse[id]).map((group) => ({
    ...group,
    requests: [...(hasExercise && group.id === 'today' ? EXERCISE_EXAMPLES : []), ...group.requests].filter(
      isAsked,
    ),
  }));
  const hasMore = groups.some(({ requests }) => requests.length > SHOWN_AT_FIRST);
  const count = groups.reduce((sum, { requests }) => sum + requests.length, 1);
  const all = `${text('كل الأمثلة', 'All examples')} (${number(count, locale)})`;
  const shown = isShort && !isAll ? groups.slice(0, 1) : groups;
  return (
    <View testID="coach.prompts" style={{ gap: 12 }}>
      {shown.map(({ id, title, requests }) => (
        <View key={id} style={{ gap: 6 }}>
          <GroupLabel>{name(title)}</GroupLabel>
          <Line isOpen={isAll} label={name(title)}>
            {requests.slice(0, isAll ? undefined : SHOWN_AT_FIRST).map((request) => (
              <Chip key={request.en} title={name(request)} onPress={() => onChoose(name(request))} />
            ))}
            {isShort && !isAll && <Chip icon="chevron-down" title={all} onPress={() => setIsAll(true)} />}
            {id === 'app' && (
              <Chip
                icon="map-outline"
                title={text('فرّجني على التطبيق', 'Show me around the app')}
                onPress={() => replayTour('/coach')}
              />
            )}
          </Line>
        </View>
      ))}
      {(isAll || (!isShort && hasMore)) && (
        <ExpandLink
          title={isAll ? text('أمثلة أقل', 'Fewer examples') : all}
          isOpen={isAll}
          onToggle={setIsAll}
        />
      )}
    </View>
  );
}

/** One line that slides sideways, until all of them are to be seen. */
const Line = ({
  isOpen,
  label,
  children,
}: {
  readonly isOpen: boolean;
  readonly label: string;
  readonly children: ReactNode;
}) =>
  isOpen ? (
    <Row wrap style={{ justifyContent: 'flex-start' }}>
      {children}
    </Row>
  ) : (
    <Strip bleed={INSET} label={label}>
      {children}
    </Strip>
  );
