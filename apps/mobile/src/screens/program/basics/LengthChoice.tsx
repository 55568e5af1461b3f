/*
 * The usual length of the main exercises is chosen here from preset chips. A tap runs choose,
 * which awaits changes.change with a function that turns the profile into one with the new
 * duration. If that resolves to false, an error notice appears under the chips. The selected chip
 * follows the stored profile and not the tap, so a failed save leaves the old length marked. Care
 * mode swaps the explanatory text but leaves the chips and the saving as they are.
 */
import { isCareFirst } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withHeld } from '../../../domain/basics/with-held';
import { DURATION_PRESETS } from '../../../domain/training/plans/planner-input';
import { defaultDurationChange } from '../../../domain/training/plans/todays-plan';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Notice } from '../../../ui/controls/Notice';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { ProgramSectionProps } from '../program-section';

/** How long workouts usually are. */
export function LengthChoice({ changes }: Pick<ProgramSectionProps, 'changes'>) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // This value also goes into withHeld together with the presets, and the chip equal to it is the
  // selected one.
  const durationMinutes = useAppState(({ profile }) => profile.durationMinutes);
  // Used for the wording only: in care mode the length set here is described as applying later, to
  // the usual workouts.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  // Local to this component, so the error is gone once it unmounts.
  const [hasFailed, setHasFailed] = useState(false);
  const choose = async (minutes: number) => {
    // An earlier error is cleared before the new attempt starts, so the notice doesn't stay up
    // while the save is running.
    setHasFailed(false);
    const isDone = await changes.change((profile) => {
      const change = defaultDurationChange({ profile }, minutes);
      // The function has to return a profile, and a refused duration has none to give. Throwing
      // stops it before anything is returned, with the issues joined into one message.
      if (!change.ok) throw new Error(change.issues.join(','));
      return change.profile;
    });
    // This relies on changes.change resolving to a boolean. If the promise were rejected instead,
    // this line would be skipped and no notice would show.
    setHasFailed(!isDone);
  };
  return (
    <>
      <GroupLabel>{text('مدة الحركات الأساسية', 'Minutes for the main exercises')}</GroupLabel>
      <Row wrap>
        {withHeld(DURATION_PRESETS, durationMinutes).map((minutes) => (
          <Chip
            key={minutes}
            icon="time-outline"
            title={filled('{minutes} د', '{minutes} min', { minutes })}
            selected={minutes === durationMinutes}
            onPress={() => choose(minutes)}
          />
        ))}
      </Row>
      <Label subtle size={13}>
        {isInCare
          ? text(
              'المدة دي هتمشي عليها لما ترجع لتمرينك العادي. مدة جلسة العناية بتتغيّر من «وضع العناية».',
              "This length applies once you're back to your usual workouts. For care sessions, set the length in Care mode.",
            )
          : text(
              'دي مدة الحركات الأساسية في كل تمرين. التسخين والكارديو والإطالة بيتضافوا عليها. للنهارده بس؟ غيّرها من كارت «المدة».',
              'This is how long the main exercises take in every workout. Warm-up, cardio and stretching take extra time. To change it only for today, use the Duration card.',
            )}
      </Label>
      {hasFailed && (
        <Notice
          tone="error"
          text={text('المدة دي ما اتحفظتش. جرّب تاني.', "Couldn't save the duration. Try again.")}
        />
      )}
    </>
  );
}
