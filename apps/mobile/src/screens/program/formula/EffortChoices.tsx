/*
 * The number of reps to leave in reserve is picked here, either Auto or a fixed value, with an
 * explanation of the term below. Selection is read from the saved formula rather than the resolved
 * one, because only there can Auto be told from a fixed number that happens to be the same.
 * Choosing 0 adds a note for beginners and for older users that one rep is still kept back.
 */
import { olderAdult } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { FormulaChips } from './FormulaChips';
import type { FormulaChoiceProps } from './formula-choice';
import { Gloss } from './Gloss';

/**
 * Runs from the easiest to the hardest; 0 means going to failure. It is a real choice, so test for
 * undefined and not for a falsy value when looking for Auto.
 */
const OFFERED_RESERVES = [3, 2, 1, 0];

/** How close to failure a set goes. */
export function EffortChoices({ profile, saved, now, change }: FormulaChoiceProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // True only for a stored 0. On Auto the value is undefined, so neither note shows. The beginner
  // note comes first and the age note leaves beginners out, so an older beginner sees one note,
  // not two.
  const wantsFailure = saved.targetRir === 0;
  return (
    <>
      <FormulaChips
        title={text('بتوقّف المجموعة قبل الفشل بكام عدّة؟', 'How early you stop a set')}
        why={<WhyLink id="rir" />}
        change={change}
        chips={[
          {
            title: text('تلقائي', 'Auto'),
            selected: saved.targetRir === undefined,
            patch: { targetRir: undefined },
          },
          ...OFFERED_RESERVES.map((reps) => ({
            title: filled('{n} احتياطي', '{n} in reserve', { n: reps }),
            selected: reps === saved.targetRir,
            patch: { targetRir: reps },
          })),
        ]}
      />
      <Gloss term={text('عدّات احتياطي (RIR)', 'Reps in reserve (RIR)')}>
        {text(
          'العدّات اللي كنت لسه تقدر تعملها لما خلّصت المجموعة. «تلقائي» يعني عدّتين (والمبتدئ ٣)، وبتقلّ بالتدريج لحد أسبوع التخفيف.',
          'How many reps you could still do when you end a set. “Auto” starts at 2 (3 for beginners) and goes down slowly until the lighter week.',
        )}
      </Gloss>
      {wantsFailure && profile.experience === 'beginner' && (
        <Label subtle size={13}>
          {text(
            'المبتدئ دايماً بيوقّف قبل الفشل بعدّة على الأقل.',
            'Beginners always keep at least one rep in reserve.',
          )}
        </Label>
      )}
      {wantsFailure && profile.experience !== 'beginner' && olderAdult(profile, now) && (
        <Label subtle size={13}>
          {text(
            'من سن ٦٠، دايماً بتوقّف قبل الفشل بعدّة على الأقل.',
            'From age 60, you always keep at least one rep in reserve.',
          )}
        </Label>
      )}
    </>
  );
}
