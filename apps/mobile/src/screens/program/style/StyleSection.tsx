/*
 * Shows the current training style with a link to change it, and below it the programs that mix
 * lifting with running. It owns the chosen program and the undo, and passes both with their
 * setters to HybridPrograms, which decides when they change.
 */
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { HybridPresetId } from '../../../domain/training/style/hybrid-preview';
import type { ProfileUndo } from '../../../domain/training/style/reversible-change';
import { resolveTrainingStyle, styleCard } from '../../../domain/training/style/style-cards';
import { styleAt } from '../../../domain/training/style/training-labels';
import { useAppState } from '../../../store/app-context';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { linkTo } from '../../../ui/open-path';
import { Accordion } from '../Accordion';
import type { ProgramSectionProps } from '../program-section';
import { HybridPrograms } from './HybridPrograms';

/** The way of training, and programs that mix lifting with running. */
export function StyleSection({ changes, ...accordion }: ProgramSectionProps) {
  const { name, text } = useDisplay();
  const card = useAppState(({ profile }) => styleCard(resolveTrainingStyle(profile)));
  // Both outlive a closed section.
  const [chosen, setChosen] = useState<HybridPresetId>();
  // Held in memory for as long as this component is mounted; once it unmounts, the button that
  // brings back the old program is gone.
  const [undo, setUndo] = useState<ProfileUndo>();
  // Depends on the card found above and on the equipment, so the name can change with the
  // equipment even if the style stays the same. It serves as the accordion's summary and opens the
  // row's subtitle.
  const style = name(useAppState(({ equipment }) => styleAt(card.id, equipment)));
  const running = text('قوة وجري مع بعض', 'Strength + running');
  // The spread comes first so that the icon, title and summary given here win over any in the
  // passed props.
  return (
    <Accordion {...accordion} icon="flash" title={text('الأسلوب والجري', 'Style & running')} summary={style}>
      <RowGroup inSheet>
        <NavRow
          icon={card.icon}
          title={text('أسلوب التمرين', 'Training style')}
          subtitle={`${style} · ${text(
            'حديد، كالستنكس، هايبرد، كروس فت أو باور ليفتنج',
            'Weightlifting, calisthenics, hybrid, CrossFit or powerlifting',
          )}`}
          onPress={linkTo('/training-style')}
        />
      </RowGroup>
      <GroupLabel>{running}</GroupLabel>
      <HybridPrograms
        changes={changes}
        chosen={chosen}
        onChoose={setChosen}
        undo={undo}
        onUndoChange={setUndo}
      />
    </Accordion>
  );
}
