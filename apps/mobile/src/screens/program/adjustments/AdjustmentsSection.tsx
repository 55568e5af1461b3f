import { activeProgramAdjustments, describeProgramAdjustment } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { endlessChanges } from '../../../domain/coach/actions/endless-changes';
import { useAppState } from '../../../store/app-context';
import { Pill } from '../../../ui/controls/Pill';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useNow } from '../../../ui/use-now';
import { Accordion } from '../Accordion';
import type { ProgramSectionProps } from '../program-section';
import { ProgramAdjustmentsCard } from './ProgramAdjustmentsCard';

export function AdjustmentsSection({ changes, ...accordion }: ProgramSectionProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const profile = useAppState((state) => state.profile);
  // Drawn anew now and then, so that what has ended leaves the count.
  useNow();
  const now = new Date().toISOString();
  const active = [
    ...activeProgramAdjustments(profile, now).map((adjustment) =>
      describeProgramAdjustment(adjustment, undefined, now),
    ),
    ...endlessChanges(profile, now).map(({ name: change }) => change),
  ];
  const [first] = active;
  return (
    <Accordion
      {...accordion}
      icon="hourglass"
      title={text('تعديلات مؤقتة', 'Temporary adjustments')}
      badge={first && <Pill title={filled('شغّالة: {n}', '{n} active', { n: active.length })} />}
      summary={first ? name(first) : text('مفيش تعديلات شغّالة', 'Nothing active')}
    >
      <ProgramAdjustmentsCard embedded changes={changes} />
    </Accordion>
  );
}
