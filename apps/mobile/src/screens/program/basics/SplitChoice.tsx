/*
 * A folded row shows the split in force and opens into a radio list of the choices. Picking one
 * passes changes.record a patch with the split alone, or undefined if the profile given to it
 * already has that split. The list stays open after a pick, so the new selection can be seen.
 */
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { SPLIT_CHOICES, splitLabel } from '../../../domain/training/program/program-choices';
import { useAppState } from '../../../store/app-context';
import { FoldHead } from '../../../ui/choices/FoldHead';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { OptionRow } from '../../../ui/page/OptionRow';
import type { ProgramSectionProps } from '../program-section';

/** How the muscles are spread over the days. */
export function SplitChoice({ changes }: Pick<ProgramSectionProps, 'changes'>) {
  const { name, text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  // Starts closed, and is forgotten when the component unmounts.
  const [isOpen, setIsOpen] = useState(false);
  // Shared by the fold's heading and the radio group's label, so the two can't drift apart.
  const title = text('التقسيمة', 'Split');
  // Taken from the whole profile, not just from profile.split. With 'auto' stored, the subtitle
  // joins both parts, as in "Choose for me · " followed by this label; with a fixed split it shows
  // the label alone.
  const inForce = name(splitLabel(profile));
  return (
    <>
      <FoldHead
        title={title}
        subtitle={profile.split === 'auto' ? `${text('اختارلي', 'Choose for me')} · ${inForce}` : inForce}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <RadioGroup label={title} style={{ gap: 2 }}>
          {SPLIT_CHOICES.map((choice) => (
            <OptionRow
              key={choice.id}
              title={name(choice.title)}
              subtitle={name(choice.subtitle)}
              selected={choice.id === profile.split}
              onPress={() =>
                changes.record(({ split }) => (split === choice.id ? undefined : { split: choice.id }))
              }
            />
          ))}
        </RadioGroup>
      )}
    </>
  );
}
