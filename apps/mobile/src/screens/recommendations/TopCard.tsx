import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { RecommendationCard } from '../../domain/coach/cards/recommendation-card';
import { Button } from '../../ui/controls/Button';
import { Pill } from '../../ui/controls/Pill';
import { Section } from '../../ui/controls/Section';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { accentEdge } from '../../ui/theme/edges';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { actionOf, type CardActions } from './ask-coach';
import { CategoryLine } from './CategoryLine';

export type SuggestionProps = CardActions & {
  readonly card: RecommendationCard;
  readonly onDismiss: (cardId: string) => void;
};

/** The suggestion that matters most, with its reason. */
export function TopCard({ card, onDismiss, onFoodDays }: SuggestionProps) {
  const { name, text } = useDisplay();
  const theme = useTheme();
  const { action, category, title, evidence, detail } = card;
  const act = actionOf(card, name, { onFoodDays });
  // What the coach is asked for he proposes; the rest is advice, and only leads somewhere.
  const isChange = action.prompt !== undefined;
  return (
    <Section style={{ borderWidth: 1.5, borderColor: accentEdge(theme) }}>
      <CategoryLine category={category}>
        {isChange && <Pill icon="hand-left" title={text('محتاج موافقتك', 'Needs your OK')} />}
      </CategoryLine>
      <Label bold size={22} role="heading">
        {name(title)}
      </Label>
      <View style={{ gap: 2 }}>
        <Label subtle size={13} weight="semibold">
          {text('ليه الاقتراح ده؟', 'Why did this show up?')}
        </Label>
        <Label size={15}>{name(evidence)}</Label>
      </View>
      <View style={{ gap: 2, padding: 12, borderRadius: radius.md, backgroundColor: theme.surface2 }}>
        <Label subtle size={13} weight="semibold">
          {isChange ? text('إيه اللي هيتغيّر؟', 'What would change?') : text('إيه اللي يفيد؟', 'What helps?')}
        </Label>
        <Label size={15}>{name(detail)}</Label>
      </View>
      <Button
        iconAfter
        mirrorIcon
        icon={action.prompt ? 'sparkles' : 'arrow-forward'}
        title={name(action.label)}
        onPress={act}
      />
      <Row wrap style={{ justifyContent: 'center' }}>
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
