/*
 * Offers extra work for muscles that get too little, in two steps: a tap on the focus button only
 * drafts an adjustment and shows its description, and confirming writes it to the profile.
 * useFocus holds the drafted and the confirmed focus, and the card hands each row its actions and,
 * for the drafted muscle alone, the draft. A confirmed muscle leaves the list and a DoneCard with
 * the way back takes its place. Putting a muscle off stores a key that hides it for the current
 * fortnight.
 */
import type { MuscleId, ProgramAdjustment } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import {
  describeProgramAdjustment,
  resolveAdjustmentDraft,
  type UndertrainedMuscle,
} from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../../display/display-context';
import { fortnightOf, withDismissed } from '../../../../domain/basics/dismissed-cards';
import { withAdjustment, withoutAdjustment } from '../../../../domain/training/program/adjustment-changes';
import type { AppState } from '../../../../state/app-state';
import { useAppActions, useAppState } from '../../../../store/app-context';
import { Button } from '../../../../ui/controls/Button';
import { Section } from '../../../../ui/controls/Section';
import { Row } from '../../../../ui/layout/Row';
import { isSaved } from '../../../../ui/plan/is-saved';
import { track } from '../../../../ui/telemetry';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import { DoneCard } from './DoneCard';

/**
 * Used for both the button's text and the draft, so that what is offered is also what gets
 * planned.
 */
export const FOCUS_WEEKS = 4;

/**
 * The muscle is kept beside the adjustment so that the card can tell which row a draft or a
 * confirmed focus belongs to.
 */
type Focus = { readonly muscle: MuscleId; readonly adjustment: ProgramAdjustment };

/** Muscles that need more work, each with the offer to train them more for some weeks. */
export function UndertrainedCard({ items }: { readonly items: readonly UndertrainedMuscle[] }) {
  const { text } = useDisplay();
  const { offered, applied, planned, actions } = useFocus();
  // The confirmed muscle is left out because the DoneCard already speaks for it. After an undo it
  // is listed again if it is still among the items.
  const shown = items.filter(({ muscle }) => muscle !== applied?.muscle && offered(muscle));
  // A confirmed focus keeps the card up even when no muscle is left to offer, so that it can still
  // be undone.
  if (shown.length === 0 && !applied) return null;
  return (
    <>
      <Label bold size={17} role="heading">
        {text('عضلات محتاجة شغل', 'Muscles that need more work')}
      </Label>
      {applied && (
        <DoneCard
          message={text(
            'هنمرّن العضلة دي أكتر. تقدر تتراجع من هنا، أو بعدين من «البرنامج والأيام ← تعديلات مؤقتة».',
            "We'll train this muscle more. You can undo this here, or later in Program & schedule → Temporary adjustments.",
          )}
          onUndo={actions.undo}
        />
      )}
      {shown.map((item) => (
        <Undertrained
          key={item.muscle}
          item={item}
          planned={planned?.muscle === item.muscle ? planned.adjustment : undefined}
          {...actions}
        />
      ))}
    </>
  );
}

/**
 * Taken from the hook's return type and spread into each row as props, so renaming an action means
 * renaming the prop in Undertrained too.
 */
type Actions = ReturnType<typeof useFocus>['actions'];

function Undertrained({
  item: { muscle, message },
  planned,
  plan,
  cancel,
  confirm,
  putOff,
}: Actions & { readonly item: UndertrainedMuscle; readonly planned: ProgramAdjustment | undefined }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  return (
    <Section style={{ padding: 14 }}>
      <Label size={15}>{name(message)}</Label>
      {planned && (
        <Label size={15} weight="semibold">
          {name(describeProgramAdjustment(planned))}
        </Label>
      )}

      {planned ? (
        <Row wrap>
          <Button compact icon="checkmark" title={text('أكّد', 'Confirm')} onPress={confirm} />
          <Button compact variant="ghost" title={text('إلغاء', 'Cancel')} onPress={cancel} />
        </Row>
      ) : (
        <Row wrap>
          <Button
            compact
            secondary
            icon="locate"
            title={filled('ركّز عليها {weeks}', 'Focus for {weeks}', {
              weeks: countMessage('weeks', FOCUS_WEEKS, locale),
            })}
            onPress={() => plan(muscle)}
          />
          <Button
            compact
            variant="ghost"
            title={text('مش دلوقتي', 'Not now')}
            onPress={() => putOff(muscle)}
          />
        </Row>
      )}
    </Section>
  );
}

function useFocus() {
  const { update } = useAppActions();
  const dismissed = useAppState((state) => state.recommendationsDismissed);
  // Worked out once and kept while the card is mounted. Reading and writing dismissals then use
  // the same key, even if the fortnight turns in the meantime.
  const [fortnight] = useState(() => fortnightOf(new Date().toISOString()));
  // One draft at a time: planning another muscle replaces it, and the first row goes back to its
  // offer. Nothing is in the store yet, so cancelling only clears this.
  const [planned, setPlanned] = useState<Focus>();
  const [applied, setApplied] = useState<Focus>();
  // The fortnight is part of the key, so a muscle that was put off is offered again once the key
  // is made with another one.
  const keyOf = (muscle: MuscleId) => `undertrained:${muscle}:${fortnight}`;

  const change = (action: string, next: (state: AppState) => AppState) => {
    // The store tells of a failure.
    isSaved(update(next));
    track('progression_action', { action, kind: 'undertrained' });
  };
  const plan = (muscle: MuscleId) => {
    const { adjustment } = resolveAdjustmentDraft(
      {
        kind: 'focusMuscle',
        muscles: [muscle],
        exerciseNames: [],
        exerciseIds: [],
        regions: [],
        weeks: FOCUS_WEEKS,
      },
      { now: new Date().toISOString(), source: 'user' },
    );
    // A draft that can't be resolved to an adjustment changes nothing, and the row keeps its
    // offer.
    if (adjustment) setPlanned({ muscle, adjustment });
  };
  const confirm = () => {
    if (!planned) return;
    // Stores the very adjustment whose description the user has just read, not a newly resolved
    // one. Its id is what undo later uses to find it in the profile.
    change('focus_apply', (state) => ({
      ...state,
      profile: withAdjustment(state.profile, planned.adjustment, new Date().toISOString()),
    }));
    setApplied(planned);
    setPlanned(undefined);
  };
  const undo = () => {
    if (!applied) return;
    // Removes that one adjustment from the state as it is now, instead of putting back an earlier
    // profile, so other changes made since then stay.
    change('focus_undo', (state) => ({
      ...state,
      profile: withoutAdjustment(state.profile, applied.adjustment.id, new Date().toISOString()),
    }));
    setApplied(undefined);
  };
  const putOff = (muscle: MuscleId) =>
    change('focus_dismiss', (state) => ({
      ...state,
      recommendationsDismissed: withDismissed(state.recommendationsDismissed, keyOf(muscle)),
    }));
  return {
    // Checks the stored keys on each render, so a muscle that was put off leaves the list as soon
    // as the store holds its key.
    offered: (muscle: MuscleId) => !dismissed.includes(keyOf(muscle)),
    applied,
    planned,
    actions: { plan, confirm, cancel: () => setPlanned(undefined), undo, putOff },
  };
}
