import type { TrainingProfile } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { withProfilePatch } from '../../../domain/training/profile-patch';
import { useAppActions, useAppState } from '../../../store/app-context';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { OptionRow } from '../../../ui/page/OptionRow';
import { Sheet } from '../../../ui/page/Sheet';
import { AgeField } from '../../../ui/person/AgeField';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { LEVELS } from '../choices';

export type AdjustSheetProps = { readonly visible: boolean; readonly onClose: () => void };

/** The user's level, which belongs to the program. */
export function LevelSheet({ visible, onClose }: AdjustSheetProps) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  const experience = useAppState(({ profile }) => profile.experience);
  const title = text('المستوى', 'Level');
  const choose = (level: NonNullable<TrainingProfile['experience']>) => {
    onClose();
    if (level === experience) return;
    isSaved(update((state) => withProfilePatch(state, { experience: level })));
  };
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <Label subtle size={14}>
        {text(
          'تغيير المستوى بيأثر على برنامجك كله، مش على التمرين ده بس.',
          'This changes your program from now on, not just this workout.',
        )}
      </Label>
      <RadioGroup label={title}>
        {LEVELS.map((level) => (
          <OptionRow
            key={level.id}
            title={name(level.name)}
            selected={level.id === experience}
            onPress={() => choose(level.id)}
          />
        ))}
      </RadioGroup>
      <AgeField />
    </Sheet>
  );
}
