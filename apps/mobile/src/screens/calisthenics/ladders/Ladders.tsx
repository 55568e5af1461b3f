import type { CalisthenicsLadderId } from '@velmo/contracts';
import type { LadderOverview } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { RowGroup } from '../../../ui/menu/NavRow';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { LadderRow } from './LadderRow';

/** How many stand there before all are asked for. */
const FEW = 4;

export type LaddersProps = {
  readonly ladders: readonly LadderOverview[];
  readonly weighted: boolean;
  readonly onLadder: (id: CalisthenicsLadderId) => void;
};

export function Ladders({ ladders, weighted, onLadder }: LaddersProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const [areAllShown, setAllShown] = useState(false);
  const all = filled('الكل ({n})', 'All ({n})', { n: ladders.length });
  return (
    <>
      <SectionTitle
        size={20}
        title={text('سلالمك', 'Your ladders')}
        action={ladders.length > FEW ? (areAllShown ? text('اعرض أقل', 'Show less') : all) : undefined}
        onAction={() => setAllShown(!areAllShown)}
      />
      {ladders.length === 0 ? (
        <Section>
          <Label subtle>
            {text(
              'كل عضلاتك دلوقتي بتتمرن بالحديد. غيّر ده من «إعدادات الهايبرد».',
              'All your muscles are set to gym work right now. Change this in “Hybrid settings”.',
            )}
          </Label>
        </Section>
      ) : (
        <RowGroup>
          {ladders.slice(0, areAllShown ? undefined : FEW).map((entry) => (
            <LadderRow
              key={entry.ladder.id}
              entry={entry}
              weighted={weighted}
              onPress={() => onLadder(entry.ladder.id)}
            />
          ))}
        </RowGroup>
      )}
    </>
  );
}
