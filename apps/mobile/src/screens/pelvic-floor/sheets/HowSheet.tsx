/*
 * Explains the drill that the set is at, with a demonstration, numbered steps and a cue. The drill
 * follows from the plan and the elapsed time, so the sheet needs no choice from the user.
 */
import { number } from '@velmo/localisation';
import { type PelvicFloorDrillId, pelvicDrill, pelvicPhase } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { Sheet } from '../../../ui/page/Sheet';
import { PelvicFloorDemo } from '../../../ui/pelvic-floor/PelvicFloorDemo';
import { Label } from '../../../ui/text/Label';
import type { Practice } from '../use-practice';
import { ReviewNote } from './ReviewNote';

/**
 * The log and settings sheets take these same props.
 */
export type PracticeSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly practice: Practice;
};

/** How the drill is done that the set has come to. */
export function HowSheet({ visible, onClose, practice }: PracticeSheetProps) {
  const { locale, name, text } = useDisplay();
  const id = drillInFocus(practice);
  const drill = pelvicDrill(id);
  // Places count from 0, so the first step is given the number 1.
  const lineOf = (step: string, place: number) => `${number(place + 1, locale)}. ${step}`;
  return (
    <Sheet visible={visible} title={text('أعملها صح إزاي؟', 'How do I do it right?')} onClose={onClose}>
      <PelvicFloorDemo drill={id} playing={visible} />
      {drill?.steps.map((step, place) => (
        <Label key={step.en}>{lineOf(name(step), place)}</Label>
      ))}
      {drill && <Label subtle>{name(drill.cue)}</Label>}
      <Label size={14}>
        {text(
          'لو مش واضح دي العضلات الصح ولا لأ، اسأل أخصائي أو أخصائية قاع الحوض. وما تعملش التمرين وانت بتتبوّل.',
          "If you're not sure you're using the right muscles, a pelvic-health physiotherapist can help you check. Don't practise while passing urine.",
        )}
      </Label>
      <ReviewNote log={practice.log} />
    </Sheet>
  );
}

/**
 * Once the script is over there is no step, and the main drill of the focus stands in. The moment
 * is read without subscribing to it, so an open sheet moves on to the next drill only when
 * something else redraws it.
 */
function drillInFocus({ plan, set }: Practice): PelvicFloorDrillId {
  const { step } = pelvicPhase(plan, set.moment.elapsedMs);
  return step?.drill ?? (plan.focus === 'relax' ? 'pf_relax_breathing' : 'pf_long_hold');
}
