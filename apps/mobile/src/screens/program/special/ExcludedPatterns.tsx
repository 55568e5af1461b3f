/*
 * Shows the movements that can be left out as chips and toggles them in the profile. The chips are
 * lit from the store, and a tap goes through `changes.change`, so the lit state follows once the
 * profile has changed.
 */
import { useDisplay } from '../../../display/display-context';
import { PATTERN_CHOICES } from '../../../domain/training/program/excluded-patterns';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import type { ProgramSectionProps } from '../program-section';

/** Movements that the planner leaves out. */
export function ExcludedPatterns({ changes }: Pick<ProgramSectionProps, 'changes'>) {
  const { name, text } = useDisplay();
  const patterns = useAppState(({ profile }) => profile.restrictedPatterns);
  // The direction is decided inside the callback, from the latest profile and not from `patterns`,
  // so a second quick tap on a chip undoes the first.
  const toggle = (id: string) =>
    changes.change((profile) => {
      const { restrictedPatterns: before } = profile;
      // Makes a new array in both cases and leaves the old one as it was, which an undo may still
      // need. An id is added only if it isn't there yet, so a tap creates no duplicates.
      const restrictedPatterns = before.includes(id)
        ? before.filter((other) => other !== id)
        : [...before, id];
      return { ...profile, restrictedPatterns };
    });
  return (
    <>
      <GroupLabel>{text('حركات مستبعدة', 'Movements left out')}</GroupLabel>
      <Row wrap>
        {PATTERN_CHOICES.map((pattern) => {
          const isOut = patterns.includes(pattern.id);
          return (
            <Chip
              key={pattern.id}
              icon={isOut ? 'ban' : undefined}
              title={name(pattern)}
              selected={isOut}
              onPress={() => toggle(pattern.id)}
            />
          );
        })}
      </Row>
      <Label subtle size={13}>
        {text(
          'ده بيستبعد حركات بس، مش تشخيص ولا برنامج علاج.',
          "This only leaves movements out. It isn't a diagnosis or a rehab plan.",
        )}
      </Label>
    </>
  );
}
