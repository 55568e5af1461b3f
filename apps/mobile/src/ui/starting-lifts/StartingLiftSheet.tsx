import type { EquipmentProfile, StartingLift } from '@velmo/contracts';
import {
  STARTING_LIFT_SLOT_TEXT,
  type StartingLiftSlot,
  startingLiftVariation,
} from '@velmo/training-engine';
import { useState } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { judgeLift, type LiftDraft, liftDraft } from '../../domain/onboarding/lift-draft';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { TextLink } from '../controls/TextLink';
import { useAndroidKeyboardInset } from '../page/keyboard-inset';
import { Sheet } from '../page/Sheet';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { FirstLoad } from './FirstLoad';
import { LiftEffort } from './LiftEffort';
import { LiftNumbers } from './LiftNumbers';
import { LiftVariations } from './LiftVariations';
import { UnusualLift } from './UnusualLift';

export type StartingLiftSheetProps = {
  readonly slot: StartingLiftSlot;
  /** The lift that is stored for the slot. */
  readonly existing: StartingLift | undefined;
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
  const [opened] = useState(() => ({ id: existing?.id ?? uuid(), source, nowUtc: new Date().toISOString() }));
  const [draft, setDraft] = useState(() =>
    liftDraft(slot, existing, { ...opened, equipment, unit: state.unit }),
  );
  const change = (changes: Partial<LiftDraft>) =>
    setDraft((before) => ({ ...before, ...changes, changedAtUtc: new Date().toISOString() }));
  // Whoever goes on to another answer has typed the weight, and wants to see what it leads to.
  const answer = (changes: Partial<LiftDraft>) => {
    Keyboard.dismiss();
    change(changes);
  };

  const judged = judgeLift(draft, state, opened);
  const isDoubted = judged?.isUnusual === true && !draft.isConfirmed;
  const convention = startingLiftVariation(draft.exerciseId)?.variation.convention ?? 'bar';
  const save = () => {
    if (!judged) return;
    const { exerciseId: variation, recency, rir } = judged.lift;
    const unusual = judged.isUnusual;
    track('starting_lift_saved', { slot, variation, recency, effort_known: rir !== null, unusual });
    onSave(judged.lift);
  };

  const result = judged?.first && !isDoubted && (
    <FirstLoad lift={judged.lift} first={judged.first} isAssisted={convention === 'assist'} />
  );
  const isResultInSight = useRoomForResult();
  return (
    <Sheet
      visible
      title={text(STARTING_LIFT_SLOT_TEXT[slot].ar, STARTING_LIFT_SLOT_TEXT[slot].en)}
      onClose={onClose}
      footer={
        <>
          {isResultInSight && result}
          <Button
            title={text('احفظ', 'Save')}
            icon="checkmark"
            disabled={!judged || judged.isWrong || isDoubted}
            onPress={save}
          />
        </>
      }
    >
      <Label center subtle size={14}>
        {text(
          'مجموعة عادية عملتها قريب، مش أقصى وزن.',
          'An ordinary working set you did recently, not a max.',
        )}
      </Label>
      <LiftVariations
        slot={slot}
        exerciseId={draft.exerciseId}
        equipment={equipment}
        onPick={(exerciseId) => answer({ exerciseId })}
      />
      <LiftNumbers draft={draft} convention={convention} onType={change} onAnswer={answer} />
      <LiftEffort draft={draft} onAnswer={answer} />
      {judged?.isWrong && (
        <Notice
          tone="error"
          text={text(
            'الرقم شكله مش مظبوط. راجع الوزن والعدّات.',
            'That number looks wrong. Check the weight and reps.',
          )}
        />
      )}
      {isDoubted && <UnusualLift draft={draft} onConfirm={() => answer({ isConfirmed: true })} />}
      {!isResultInSight && result}
      <Label center subtle size={13}>
        {text(
          'الأرقام دي مش بتتحسب في سجلك ولا أرقامك الشخصية.',
          "These don't count in your log or your records.",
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
          title={text('مش فاكر، تخطّى', 'Not sure / skip')}
          onPress={onClose}
        />
      )}
    </Sheet>
  );
}

const pickFacts = ({ profile, equipment, bodyweights, unit }: AppState) => ({
  profile,
  equipment,
  bodyweights,
  unit,
});

/** Whether the result can stay above the button without taking the room of what is being entered. */
function useRoomForResult(): boolean {
  const { largeMode } = useDisplay();
  const { height } = useWindowDimensions();
  const keyboard = useAndroidKeyboardInset();
  return height - keyboard >= ROOMY && !largeMode;
}

const ROOMY = 780;
