/*
 * Puts the parts of the routine editor on one page around a single draft from `useRoutineDraft`.
 * The name, the blocks and the exercise search all receive that draft and report changes through
 * the same `change`. Saving writes it to the app's state, while "Check & start" hands it to the
 * review sheet as it stands. The ✕ leaves at once when nothing has changed; otherwise
 * `LeaveEditor` asks first.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { routineValid } from '../../../../domain/training/routines/routine';
import type { Routine } from '../../../../state/records/routine';
import { useAppState } from '../../../../store/app-context';
import { Button } from '../../../../ui/controls/Button';
import { IconButton } from '../../../../ui/controls/IconButton';
import { Notice } from '../../../../ui/controls/Notice';
import { DockedPage } from '../../../../ui/page/DockedPage';
import { Label } from '../../../../ui/text/Label';
import { RoutineReviewSheet } from '../RoutineReviewSheet';
import { AddExercise } from './AddExercise';
import { LeaveEditor } from './LeaveEditor';
import { RoutineBasics } from './RoutineBasics';
import { RoutineBlocks } from './RoutineBlocks';
import { useRoutineDraft } from './use-routine-draft';

export type RoutineEditorProps = {
  readonly opened: Routine;
  /** The screen was opened for this routine: leaving it leaves the screen. */
  readonly isWholeScreen: boolean;
  /**
   * Called when the editor was opened from the list, or when there is no screen to go back to.
   */
  readonly onClose: () => void;
};

/** Makes and changes a routine. Nothing is kept before it is saved. */
export function RoutineEditor({ opened, isWholeScreen, onClose }: RoutineEditorProps) {
  const { text } = useDisplay();
  const { draft, change, isChanged, save, message } = useRoutineDraft(opened);
  // Looked up in the app's state, not taken from how the editor was opened. The first save
  // therefore turns "New routine" into "Edit routine", and a routine removed elsewhere counts as
  // new again.
  const isStored = useAppState(({ routines }) => routines?.some(({ id }) => id === draft.id) ?? false);
  const [isReviewing, setIsReviewing] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  // A screen opened straight from a link may have nothing behind it. Then `onClose` shows the list
  // instead.
  const leave = () => {
    if (isWholeScreen && router.canGoBack()) router.back();
    else onClose();
  };
  // Only "Check & start" is disabled for an invalid draft. "Save routine" stays active, since
  // pressing it is what tells the user which part is wrong.
  return (
    <DockedPage
      gap={16}
      edges={['bottom', 'left', 'right']}
      title={isStored ? text('تعديل الروتين', 'Edit routine') : text('روتين جديد', 'New routine')}
      action={
        <IconButton
          filled
          name="close"
          label={text('اقفل التعديل', 'Close editor')}
          onPress={isChanged ? () => setIsLeaving(true) : leave}
        />
      }
      dock={
        <View style={{ gap: 12 }}>
          {message && <Notice tone={message.tone} text={text(message.text.ar, message.text.en)} />}
          <Button icon="bookmark" title={text('احفظ الروتين', 'Save routine')} onPress={save} />
        </View>
      }
    >
      <RoutineBasics routine={draft} onChange={change} />
      <RoutineBlocks routine={draft} onChange={change} />
      <AddExercise routine={draft} onChange={change} />
      <Button
        secondary
        icon="play"
        title={text('راجع وابدأ', 'Check & start')}
        disabled={!routineValid(draft)}
        onPress={() => setIsReviewing(true)}
      />
      <Label subtle size={13}>
        {text(
          '«احفظ الروتين» بيحفظه زي ما هو. «راجع وابدأ» بيحط أوزان آخر مرة، وتقدر تعدّل وانت بتتمرن.',
          '“Save routine” saves the routine as you see it here. “Check & start” adds the weights from last time, and you can still make changes while you train.',
        )}
      </Label>
      <RoutineReviewSheet routine={draft} visible={isReviewing} onClose={() => setIsReviewing(false)} />
      <LeaveEditor
        isChanged={isChanged}
        isStored={isStored}
        isAsked={isLeaving}
        onStay={() => setIsLeaving(false)}
        onLeave={leave}
      />
    </DockedPage>
  );
}
