/*
 * Wraps the card of temporary changes in a section of the program. Its header names the first
 * running change and counts them all in a badge, which is left out when nothing runs.
 */
import { useDisplay } from '../../../display/display-context';
import { Pill } from '../../../ui/controls/Pill';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { Accordion } from '../Accordion';
import type { ProgramSectionProps } from '../program-section';
import { ProgramAdjustmentsCard } from './ProgramAdjustmentsCard';
import { useRunningChanges } from './use-running-changes';

export function AdjustmentsSection({ changes, ...accordion }: ProgramSectionProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const active = useRunningChanges();
  const [first] = active;
  // While the section is open, its first row says the same.
  const named = accordion.open ? '' : first && name(first.name);
  // An empty string passes through ?? while undefined doesn't. Open gives '', and the accordion
  // draws no summary; closed with nothing running gives undefined, and so the text. With || an
  // open section would claim there are no adjustments above its own rows.
  const summary = named ?? text('مفيش تعديلات شغّالة', 'No adjustments right now');
  return (
    <Accordion
      {...accordion}
      icon="hourglass"
      title={text('تعديلات مؤقتة', 'Temporary adjustments')}
      badge={first && <Pill title={filled('شغّالة: {n}', '{n} active', { n: active.length })} />}
      summary={summary}
    >
      <ProgramAdjustmentsCard embedded changes={changes} />
    </Accordion>
  );
}
