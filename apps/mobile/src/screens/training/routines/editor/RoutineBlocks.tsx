/*
 * Lists the blocks of the draft with one editor for each, and turns what an editor reports into a
 * change of the whole routine. Blocks are addressed by their place in the list, and the helpers
 * return the changed routine.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../../../display/display-context';
import {
  withBlock,
  withMovedBlock,
  withoutBlock,
} from '../../../../domain/training/routines/routine-editing';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import { Label } from '../../../../ui/text/Label';
import { BlockEditor } from './BlockEditor';
import type { RoutinePartProps } from './RoutineBasics';

/** The exercises of a routine, in their order. */
export function RoutineBlocks({ routine: { blocks }, onChange }: RoutinePartProps) {
  const { locale, text } = useDisplay();
  // The exercise id serves as key, so an exercise may appear only once in a routine; `AddExercise`
  // leaves out those already chosen. The key also lets a moved block keep its editor.
  return (
    <>
      <SectionTitle
        size={19}
        title={text(
          `التمارين (${number(blocks.length, locale)} من ١٢)`,
          `Exercises (${blocks.length} of 12)`,
        )}
      />
      {blocks.length === 0 && (
        <Label subtle>{text('دوّر تحت وضيف أول تمرين.', 'Start by adding an exercise below.')}</Label>
      )}
      {blocks.map((block, index) => (
        <BlockEditor
          key={block.exerciseId}
          block={block}
          index={index}
          count={blocks.length}
          onChange={(change) => onChange((draft) => withBlock(draft, index, change))}
          onMove={(by) => onChange((draft) => withMovedBlock(draft, index, by))}
          onRemove={() => onChange((draft) => withoutBlock(draft, index))}
        />
      ))}
    </>
  );
}
