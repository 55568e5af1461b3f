import type { CalisthenicsLadderId } from '@velmo/contracts';
import type { LadderOverview } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { SkillCard } from './SkillCard';

export type SkillsProps = {
  readonly skills: readonly LadderOverview[];
  readonly weighted: boolean;
  readonly onLadder: (id: CalisthenicsLadderId) => void;
  readonly onEdit: () => void;
};

export function Skills({ skills, weighted, onLadder, onEdit }: SkillsProps) {
  const { text } = useDisplay();
  return (
    <>
      <SectionTitle
        size={20}
        title={text('مهاراتك', 'Your skills')}
        action={text('عدّل', 'Edit')}
        onAction={onEdit}
      />
      {skills.length === 0 ? (
        <Section>
          <Label subtle>
            {text(
              'لسه ما اخترتش مهارة، زي وقفة الإيدين أو الفرونت ليفر أو الماسل أب.',
              'No skill picked yet. Handstand, front lever, muscle-up…',
            )}
          </Label>
          <Button secondary icon="add" title={text('اختار مهارة', 'Pick a skill')} onPress={onEdit} />
        </Section>
      ) : (
        <Row style={{ flexWrap: 'wrap', alignItems: 'stretch' }}>
          {skills.map((entry) => (
            <SkillCard
              key={entry.ladder.id}
              entry={entry}
              weighted={weighted}
              onPress={() => onLadder(entry.ladder.id)}
            />
          ))}
        </Row>
      )}
    </>
  );
}
