import { useDisplay } from '../../../display/display-context';
import { withAdjustment } from '../../../domain/training/program/adjustment-changes';
import { Button } from '../../../ui/controls/Button';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { EditorFrame } from '../EditorFrame';
import type { ProgramSectionProps } from '../program-section';
import { AdjustmentRow } from './AdjustmentRow';
import { NewAdjustment } from './NewAdjustment';
import { useRunningChanges } from './use-running-changes';

export type ProgramAdjustmentsCardProps = Pick<ProgramSectionProps, 'changes'> & {
  readonly embedded?: boolean | undefined;
};

/** The changes of the program that last for some weeks: those in force, and a new one. */
export function ProgramAdjustmentsCard({ changes, embedded = false }: ProgramAdjustmentsCardProps) {
  const { text } = useDisplay();
  const running = useRunningChanges();
  return (
    <EditorFrame
      embedded={embedded}
      title={text('تعديلات مؤقتة على البرنامج', 'Temporary program adjustments')}
    >
      {running.map(({ id, name, endsAtUtc, end }) => (
        <AdjustmentRow
          key={id}
          name={name}
          endsAtUtc={endsAtUtc}
          onEnd={() => changes.record((latest) => end(latest, new Date().toISOString()))}
        />
      ))}
      {running.length === 0 && (
        <Label subtle size={14}>
          {text(
            'مفيش تعديلات مؤقتة دلوقتي. قول لكيفو مثلاً: «ركّز على الصدر أسبوعين»، «الباي مش بيكبر»، «مش بحب السكوات». ده بيشتغل من غير AI.',
            "No temporary changes right now. Tell Kivo what you need, e.g. “focus on chest for 2 weeks”, “my biceps aren't growing”, “I don't like squats”. That works without AI.",
          )}
        </Label>
      )}
      <NewAdjustment
        onAdd={(adjustment) =>
          changes.record((latest) => {
            const { programAdjustments } = withAdjustment(latest, adjustment, new Date().toISOString());
            return { programAdjustments };
          })
        }
      />
      <Button
        variant="ghost"
        icon="chatbubble"
        title={text('اطلب تعديل من كيفو', 'Ask Kivo to change something')}
        onPress={linkTo('/coach')}
      />
    </EditorFrame>
  );
}
