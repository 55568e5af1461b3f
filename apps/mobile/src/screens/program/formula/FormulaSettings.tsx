/*
 * The full formula editor puts the groups of choices in one frame and gives them all the same
 * props. These hold the saved formula, which shows what the user set, and the resolved one, which
 * fills in the rest. A choice calls change with a patch, useFormulaChanges handles it, and the new
 * profile from the store renders the groups again. The rarer choices stay hidden until their link
 * is opened, and the current settings with the reset come last.
 */
import { resolveTrainingFormula, savedFormula } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { ExpandLink } from '../../../ui/controls/ExpandLink';
import { Label } from '../../../ui/text/Label';
import { EditorFrame } from '../EditorFrame';
import { CurrentSettings } from './CurrentSettings';
import { EffortChoices } from './EffortChoices';
import { MoreChoices } from './MoreChoices';
import { PaceChoices } from './PaceChoices';
import { RestChoices } from './RestChoices';
import { SetChoices } from './SetChoices';
import { type PreviousFormula, useFormulaChanges } from './use-formula-changes';

export type FormulaSettingsProps = {
  /**
   * Passed on to EditorFrame; it defaults to false, and the accordion section sets it.
   */
  readonly embedded?: boolean | undefined;
  /** Gets what a change has replaced, once it is saved. */
  readonly onSaved?: ((previous: PreviousFormula) => void) | undefined;
};

/** The numbers by which every workout is planned. */
export function FormulaSettings({ embedded = false, onSaved }: FormulaSettingsProps) {
  const { text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  // Supplies both change, for the choice groups, and reset, for the button at the end. The onSaved
  // callback goes in here, so the groups needn't know about undo.
  const changes = useFormulaChanges(onSaved);
  // Controls only whether MoreChoices is mounted. Settings stored from there still apply and are
  // still listed under the current settings while it is closed.
  const [hasMore, setHasMore] = useState(false);
  // Read once per render, so that resolving the formula and the age check in EffortChoices use the
  // same moment.
  const now = new Date().toISOString();
  // Use saved to tell an untouched setting from a chosen one, and resolved for the value that
  // applies. A group that mixed them up could mark a default as the user's choice.
  const choices = {
    profile,
    saved: savedFormula(profile.trainingFormula),
    resolved: resolveTrainingFormula(profile, now),
    now,
    change: changes.change,
  };
  return (
    <EditorFrame embedded={embedded} title={text('معادلة التمرين', 'Workout formula')}>
      <Label subtle size={14}>
        {text(
          'الأرقام دي بتحدد شكل كل تمرين. غيّرها هنا، أو قول لكيفو بكلامك، زي: «أوزان أتقل وراحة أقصر».',
          'These numbers shape every workout we plan. Change them here, or tell Kivo in your own words, e.g. “I want heavier weights and shorter rests”.',
        )}
      </Label>
      <SetChoices {...choices} />
      <EffortChoices {...choices} />
      <RestChoices {...choices} />
      <PaceChoices {...choices} />
      <ExpandLink
        atStart
        title={text(
          'مجموعات الإحماء وكارديو آخر التمرين وحاجات تانية',
          'Warm-up sets, cardio at the end and more',
        )}
        isOpen={hasMore}
        onToggle={setHasMore}
      />
      {hasMore && <MoreChoices {...choices} />}
      <CurrentSettings formula={choices.saved} onReset={changes.reset} />
    </EditorFrame>
  );
}
