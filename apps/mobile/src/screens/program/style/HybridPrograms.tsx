/*
 * Lists the ready programs as a radio group, opens the week of the chosen one, and applies a
 * program or takes it back through changes. Choosing touches the parent's state alone; the profile
 * changes once HybridWeek hands its preview to take. The choice and the undo both live in the
 * parent, so this component keeps no state and reports outcomes through onChoose and onUndoChange.
 */
import { HYBRID_PRESETS } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import type { HybridPresetId, HybridPreview } from '../../../domain/training/style/hybrid-preview';
import { applyHybrid, type ProfileUndo, undoHybrid } from '../../../domain/training/style/reversible-change';
import { Button } from '../../../ui/controls/Button';
import { ChoiceCard } from '../../../ui/controls/ChoiceCard';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { Label } from '../../../ui/text/Label';
import type { ProgramSectionProps } from '../program-section';
import { HybridWeek } from './HybridWeek';

export type HybridProgramsProps = Pick<ProgramSectionProps, 'changes'> & {
  /** The program whose week is shown. */
  readonly chosen: HybridPresetId | undefined;
  /**
   * Pressing the selected card again sends undefined, which closes the week.
   */
  readonly onChoose: (preset: HybridPresetId | undefined) => void;
  /** The way back from the program that was taken up last. */
  readonly undo: ProfileUndo | undefined;
  readonly onUndoChange: (undo: ProfileUndo | undefined) => void;
};

/** Ready programs of lifting and running. Each shows its week before it changes anything. */
export function HybridPrograms({ changes, chosen, onChoose, undo, onUndoChange }: HybridProgramsProps) {
  const { name, text } = useDisplay();
  const take = async ({ patch }: HybridPreview) => {
    // Filled inside the updater, so the undo belongs to the very profile that the patch was
    // applied to, not to the one on screen when the button was pressed.
    let replaced: ProfileUndo | undefined;
    const isDone = await changes.change((profile) => {
      const changed = applyHybrid(profile, patch);
      replaced = changed.undo;
      return changed.profile;
    });
    // After a failed save the week stays open and the undo of an earlier program stays in place,
    // so the user can try again.
    if (!isDone) return;
    onUndoChange(replaced);
    onChoose(undefined);
  };
  const takeBack = async (last: ProfileUndo) => {
    // The undo is cleared after a successful save; clearing it earlier would lose the way back if
    // the save failed.
    if (await changes.change((profile) => undoHybrid(profile, last))) onUndoChange(undefined);
  };
  return (
    <>
      <RadioGroup label={text('قوة وجري مع بعض', 'Strength + running')} style={{ gap: 4 }}>
        {HYBRID_PRESETS.map(({ id, title, summary }) => (
          <ChoiceCard
            key={id}
            compact
            icon="walk"
            title={name(title)}
            subtitle={name(summary)}
            selected={id === chosen}
            onPress={() => onChoose(id === chosen ? undefined : id)}
          />
        ))}
      </RadioGroup>
      {chosen && <HybridWeek presetId={chosen} onTake={take} />}
      {undo && (
        <Button
          secondary
          icon="arrow-undo"
          title={text('رجّع برنامجك القديم', 'Undo: back to my old program')}
          onPress={() => takeBack(undo)}
        />
      )}
      <Label subtle size={13}>
        {text(
          'أيام الجري بتتحسب في خطتك على إنها كارديو هادي. تقدر تغيّرها من «إضافات».',
          'Running days count as easy cardio in your plan. You can change them in Extras.',
        )}
      </Label>
    </>
  );
}
