/*
 * One chip is shown for each goal on offer, and the stored goal gets a checkmark in place of its
 * own icon. A tap passes changes.record a function that builds the change with goalPatch.
 */
import { useDisplay } from '../../../display/display-context';
import { goalPatch } from '../../../domain/training/program/basics-changes';
import { GOAL_CHOICES } from '../../../domain/training/program/program-choices';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';
import type { ProgramSectionProps } from '../program-section';

/**
 * The function given to changes.record checks the goal of the profile it receives, not the one
 * rendered, and returns undefined if it is already the chosen one. That way tapping the selected
 * chip doesn't build a goalPatch with a fresh timestamp.
 */
export function GoalChoice({ changes }: Pick<ProgramSectionProps, 'changes'>) {
  const { name, text } = useDisplay();
  // Selecting the goal alone means that changes to other profile fields give this selector the
  // same result.
  const goal = useAppState(({ profile }) => profile.goal);
  return (
    <>
      <GroupLabel>{text('هدفك', 'Your goal')}</GroupLabel>
      <Row wrap>
        {GOAL_CHOICES.map(({ id, icon, title }) => (
          <Chip
            key={id}
            icon={id === goal ? 'checkmark' : icon}
            title={name(title)}
            selected={id === goal}
            onPress={() =>
              changes.record((profile) =>
                profile.goal === id ? undefined : goalPatch(profile, id, new Date().toISOString()),
              )
            }
          />
        ))}
      </Row>
    </>
  );
}
