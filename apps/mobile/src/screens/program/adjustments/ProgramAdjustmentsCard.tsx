import type { TrainingProfile } from '@velmo/contracts';
import { activeProgramAdjustments } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { withAdjustment, withoutAdjustment } from '../../../domain/program/adjustment-changes';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { linkTo } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { EditorFrame } from '../EditorFrame';
import { AdjustmentRow } from './AdjustmentRow';
import { NewAdjustment } from './NewAdjustment';

export type ProgramAdjustmentsCardProps = { readonly embedded?: boolean | undefined };

/** The changes of the program that last for some weeks: those in force, and a new one. */
export function ProgramAdjustmentsCard({ embedded = false }: ProgramAdjustmentsCardProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const profile = useAppState((state) => state.profile);
  const active = activeProgramAdjustments(profile, new Date().toISOString());
  const openCoach = linkTo('/coach');
  const change = (next: (profile: TrainingProfile, now: string) => TrainingProfile) =>
    isSaved(update((state) => ({ ...state, profile: next(state.profile, new Date().toISOString()) })));
  return (
    <EditorFrame
      embedded={embedded}
      title={text('تعديلات مؤقتة على البرنامج', 'Temporary program adjustments')}
    >
      {active.map((adjustment) => (
        <AdjustmentRow
          key={adjustment.id}
          adjustment={adjustment}
          onEnd={() => change((latest, now) => withoutAdjustment(latest, adjustment.id, now))}
        />
      ))}
      {active.length === 0 && (
        <Label subtle size={14}>
          {openCoach
            ? text(
                'مفيش تعديلات شغالة. قول لكيفو مثلاً: «ركّز على الصدر أسبوعين»، «الباي مش بيكبر»، «مش بحب السكوات». ده مجاني ومن غير AI.',
                "Nothing active. Tell the coach, e.g. “focus on chest for 2 weeks”, “my biceps aren't growing”, “I hate lunges” — these run free, without AI.",
              )
            : text('مفيش تعديلات شغالة', 'Nothing active')}
        </Label>
      )}
      <NewAdjustment
        onAdd={(adjustment) => change((latest, now) => withAdjustment(latest, adjustment, now))}
      />
      {openCoach && (
        <Button
          variant="ghost"
          icon="chatbubble"
          title={text('اطلب تعديل من كيفو', 'Ask the coach for a change')}
          onPress={openCoach}
        />
      )}
    </EditorFrame>
  );
}
