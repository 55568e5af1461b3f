/*
 * Lists the temporary changes now running, each with a way to end it, and has a form for a new one
 * below. Changes to the program go through changes.record, while those marked isOther are ended by
 * an update of the app state. Either way the list comes from useRunningChanges and not from a copy
 * kept here. The frame adds its own title and card unless the place it stands in has them.
 */
import { useDisplay } from '../../../display/display-context';
import { withOtherEnded } from '../../../domain/coach/actions/others-for-now';
import { withAdjustment } from '../../../domain/training/program/adjustment-changes';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { linkTo } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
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
  const { update } = useAppActions();
  // Works on the state handed to the updater and not on what was last drawn, so an update made in
  // between isn't lost. The id is the one the row was drawn with.
  const endOther = (id: string) => isSaved(update((state) => withOtherEnded(state, id, nowUtc(), uuid())));
  return (
    <EditorFrame
      embedded={embedded}
      title={text('تعديلات مؤقتة على البرنامج', 'Temporary program adjustments')}
    >
      {running.map(({ id, name, endsAtUtc, isOther, end }) => (
        <AdjustmentRow
          key={id}
          name={name}
          endsAtUtc={endsAtUtc}
          onEnd={() => (isOther ? endOther(id) : changes.record((latest) => end(latest, nowUtc())))}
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
            // Adds to the latest adjustments rather than those seen when the form was drawn. Just
            // this one field is returned, so the recorded change names nothing else.
            const { programAdjustments } = withAdjustment(latest, adjustment, nowUtc());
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

/**
 * A function, so that each ending or addition carries the moment of the press and not that of the
 * last render.
 */
const nowUtc = () => new Date().toISOString();
