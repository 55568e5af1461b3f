import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { actionOf } from './ask-coach';
import { CategoryLine } from './CategoryLine';
import type { SuggestionProps } from './TopCard';

/** One of the further suggestions. */
export function SuggestionCard({ card, onDismiss, onFoodDays }: SuggestionProps) {
  const { name, text } = useDisplay();
  const { action, category, title, detail, evidence } = card;
  const act = actionOf(card, name, { onFoodDays });
  return (
    <Section style={{ gap: 8 }}>
      <CategoryLine category={category} />
      <Label bold size={17}>
        {name(title)}
      </Label>
      <Label size={15}>{name(detail)}</Label>
      <Label subtle size={13}>
        {name(evidence)}
      </Label>
      <Row wrap>
        <Button
          compact
          secondary
          iconAfter
          mirrorIcon
          icon={action.prompt ? 'sparkles' : 'arrow-forward'}
          title={name(action.label)}
          onPress={act}
        />
        <Button
          compact
          variant="ghost"
          title={text('مش دلوقتي', 'Not now')}
          onPress={() => onDismiss(card.id)}
        />
      </Row>
    </Section>
  );
}
