/*
 * Stacks the cards of an exercise's page in a fixed order, with the instructions first. Most cards
 * get only the exercise and decide for themselves what to show. What depends on the user is
 * settled here: the snapshot needs past sessions, and the form check needs an exercise and a
 * profile that it suits.
 */
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isCareFirst } from '@velmo/training-engine';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isDrill } from '../../domain/training/exercises/exercise-muscles';
import { hasLoadField } from '../../domain/training/exercises/how-to-log';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { InlineTip } from '../../ui/guide/InlineTip';
import { openPath } from '../../ui/open-path';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { CalisthenicsLadderCard } from './CalisthenicsLadderCard';
import { Choices } from './Choices';
import { EquipmentCard } from './EquipmentCard';
import { HowToLogCard } from './HowToLogCard';
import { Instructions } from './Instructions';
import { Muscles } from './Muscles';
import { Snapshot } from './Snapshot';
import type { Sessions } from './use-sessions';

export type AboutTabProps = {
  readonly exercise: ExerciseRecord;
  /**
   * Undefined and an empty list are treated alike: the snapshot is left out.
   */
  readonly sessions: Sessions | undefined;
  /**
   * Handed on to the snapshot, so it can be called only when there are sessions.
   */
  readonly onProgress: () => void;
};

/** How the exercise is done and logged, and what the user has decided about it. */
export function AboutTab({ exercise, sessions, onProgress }: AboutTabProps) {
  const { text } = useDisplay();
  const { id, modality } = exercise;
  // For a profile that puts care first, the form check is not offered. Drills and cardio go
  // without it too, whoever the user is.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  // Counts a view when the tab mounts, and again if the same mounted tab is given another
  // exercise. Other renders, such as new sessions arriving, do not count.
  useEffect(() => track('exercise_steps_viewed', { exercise: id, modality }), [id, modality]);
  return (
    <View style={{ gap: 22 }}>
      {/* Who comes from a workout wants to see how it is done. */}
      <Instructions exercise={exercise} />
      <HowToLogCard exercise={exercise} />
      <InlineTip
        id="exercise.convention"
        when={hasLoadField(exercise)}
        body={text(
          'كده بيتحسب الرقم اللي بتكتبه في التمرين.',
          'This is how we count the weight you type in the workout.',
        )}
      />
      {sessions && sessions.length > 0 && (
        <Snapshot exercise={exercise} sessions={sessions} onProgress={onProgress} />
      )}
      {!isInCare && !isDrill(exercise) && modality !== 'cardio' && <FormCheck exerciseId={id} />}
      <Muscles exercise={exercise} />
      <EquipmentCard exercise={exercise} />
      <CalisthenicsLadderCard exercise={exercise} />
      <Choices exercise={exercise} />
    </View>
  );
}

/**
 * Passes only the exercise id to the form-check page. The consent that the label speaks of is not
 * asked for here.
 */
function FormCheck({ exerciseId }: { readonly exerciseId: string }) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 8 }}>
      <Button
        secondary
        icon="videocam"
        title={text('راجع طريقة أدائي', 'Check my form')}
        onPress={() => openPath('/form-check', { id: exerciseId })}
      />
      <Label subtle center size={13}>
        {text(
          'صوّر نفسك وانت بتعمل مجموعة، وكيفو يقولك تظبط إيه. محتاجين موافقتك على الـAI الأول.',
          'Film yourself doing a set, and Kivo will tell you what to adjust. We need your consent for AI first.',
        )}
      </Label>
    </View>
  );
}
