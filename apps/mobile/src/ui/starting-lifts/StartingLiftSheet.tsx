/*
 * Holds the draft of one starting lift while its sheet is open, and hands the finished lift to the
 * parent. Every change to the draft renders the sheet again, and judgeLift then works out the lift
 * anew from the draft and the stored facts. That judgement decides what LiftVerdict shows, whether
 * Save is enabled and what is passed to onSave. The verdict stands in the footer if the screen has
 * room for it, and otherwise in the content.
 */
import type { EquipmentProfile, StartingLift } from '@velmo/contracts';
import { STARTING_LIFT_SLOT_TEXT, type StartingLiftSlot } from '@velmo/training-engine';
import { useState } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { judgeLift, type LiftDraft, liftDraft } from '../../domain/guide/onboarding/lift-draft';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { TextLink } from '../controls/TextLink';
import { useAndroidKeyboardInset } from '../page/keyboard-inset';
import { Sheet } from '../page/Sheet';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { LARGE_TEXT_SCALE } from '../theme/sizes';
import { LiftEffort } from './LiftEffort';
import { LiftNumbers } from './LiftNumbers';
import { LiftVariations } from './LiftVariations';
import { LiftVerdict, verdictKind } from './LiftVerdict';

export type StartingLiftSheetProps = {
  readonly slot: StartingLiftSlot;
  /** The lift that is stored for the slot. */
  readonly existing: StartingLift | undefined;
  /**
   * Limits the variations and goes into the first draft. judgeLift is given the equipment from the
   * app state instead.
   */
  readonly equipment: EquipmentProfile | undefined;
  readonly source: StartingLift['source'];
  readonly onSave: (lift: StartingLift) => void;
  readonly onRemove: () => void;
  readonly onClose: () => void;
};

/** Takes one lift, and shows what the first workout makes of it. */
export function StartingLiftSheet({
  slot,
  existing,
  equipment,
  source,
  onSave,
  onRemove,
  onClose,
}: StartingLiftSheetProps) {
  const { text } = useDisplay();
  const state = useAppState(pickFacts);
  // Fixed for as long as the sheet is mounted. judgeLift runs on each render, and a uuid or a time
  // made there would differ every time. A stored lift keeps its id.
  const [opened] = useState(() => ({ id: existing?.id ?? uuid(), source, nowUtc: new Date().toISOString() }));
  // Read once, on mounting: a later change of slot or existing doesn't reach the draft. The editor
  // mounts the sheet anew for each opening. The unit from the settings goes in as well.
  const [draft, setDraft] = useState(() =>
    liftDraft(slot, existing, { ...opened, equipment, unit: state.unit }),
  );
  // Merges into the latest draft rather than the rendered one, so two changes in quick succession
  // are both kept. Each change renews the time, a confirmation too.
  const change = (changes: Partial<LiftDraft>) =>
    setDraft((before) => ({ ...before, ...changes, changedAtUtc: new Date().toISOString() }));
  // Whoever goes on to another answer has typed the weight, and wants to see what it leads to.
  const answer = (changes: Partial<LiftDraft>) => {
    Keyboard.dismiss();
    change(changes);
  };

  // Can be empty, when the draft gives no lift to judge. Then there is no verdict, and Save stays
  // disabled.
  const judged = judgeLift(draft, state, opened);
  const save = () => {
    if (!judged) return;
    // The event tells which variation was entered and whether the effort is known, but not the
    // weight or the reps. An rir of null means that the effort wasn't given; 0 is an answer.
    const { exerciseId: variation, recency, rir } = judged.lift;
    const unusual = judged.isUnusual;
    track('starting_lift_saved', { slot, variation, recency, effort_known: rir !== null, unusual });
    onSave(judged.lift);
  };

  // Only 'load' enables Save, so a wrong number or an open question holds it back.
  const kind = judged && verdictKind(judged, draft);
  const verdict = judged && (
    <LiftVerdict judged={judged} draft={draft} onConfirm={() => answer({ isConfirmed: true })} />
  );
  // With a height of 800 and no keyboard, a first load (780) fits into the footer. If an Android
  // keyboard takes 300 of it, 500 is left, and even a question (540) moves into the content. An
  // error needs 0 and so stays in the footer.
  const isInSight = useRoom() >= (kind ? ROOM_NEEDED[kind] : 0);
  return (
    <Sheet
      visible
      title={text(STARTING_LIFT_SLOT_TEXT[slot].ar, STARTING_LIFT_SLOT_TEXT[slot].en)}
      onClose={onClose}
      footer={
        <>
          {isInSight && verdict}
          <Button title={text('احفظ', 'Save')} icon="checkmark" disabled={kind !== 'load'} onPress={save} />
        </>
      }
    >
      <Label center subtle size={14}>
        {text(
          'مجموعة عادية عملتها الفترة اللي فاتت، مش أقصى وزن.',
          'An ordinary set you did recently, not the most you can lift.',
        )}
      </Label>
      <LiftVariations
        slot={slot}
        exerciseId={draft.exerciseId}
        equipment={equipment}
        onPick={(exerciseId) => answer({ exerciseId })}
      />
      <LiftNumbers draft={draft} onType={change} onAnswer={answer} />
      <LiftEffort draft={draft} onAnswer={answer} />
      {!isInSight && verdict}
      <Label center subtle size={13}>
        {text(
          'الأرقام دي مش بتتحسب في سجلك ولا في أرقامك الشخصية.',
          "These numbers don't count in your log or your records.",
        )}
      </Label>
      {existing ? (
        <TextLink
          role="button"
          tone="error"
          title={text('شيل الرقم ده', 'Remove this number')}
          onPress={onRemove}
        />
      ) : (
        <TextLink
          role="button"
          tone="muted"
          title={text('مش فاكر؟ تخطّى', 'Not sure / skip')}
          onPress={onClose}
        />
      )}
    </Sheet>
  );
}

/**
 * The unit is for the draft; judgeLift gets the whole selection.
 */
const pickFacts = ({ profile, equipment, bodyweights, unit }: AppState) => ({
  profile,
  equipment,
  bodyweights,
  unit,
});

/** How high the screen must be for an answer to stay above the button, beside what is being entered. */
const ROOM_NEEDED = { wrong: 0, doubt: 540, load: 780 };

/**
 * The free height, measured as if text had its normal size: in large mode the same screen holds
 * less, so the height is divided by the scale before it is compared with ROOM_NEEDED.
 */
function useRoom(): number {
  const { largeMode } = useDisplay();
  const { height } = useWindowDimensions();
  return (height - useAndroidKeyboardInset()) / (largeMode ? LARGE_TEXT_SCALE : 1);
}
