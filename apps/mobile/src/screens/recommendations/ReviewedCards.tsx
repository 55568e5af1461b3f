import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { RecommendationCard } from '../../domain/coach/cards/recommendation-card';
import { Button } from '../../ui/controls/Button';
import { QuietPill } from '../../ui/controls/QuietPill';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { actionOf, type CardActions } from './ask-coach';
import { CategoryLine } from './CategoryLine';

/** What the user has put aside. It still holds, and still leads somewhere. */
export function ReviewedCards({
  cards,
  ...actions
}: CardActions & { readonly cards: readonly RecommendationCard[] }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const [isOpen, setIsOpen] = useState(false);
  if (cards.length === 0) return null;
  return (
    <View style={{ gap: 12 }}>
      <TextLink
        atStart
        role="button"
        tone="muted"
        icon={isOpen ? 'eye-off' : 'eye'}
        title={
          isOpen
            ? text('اخفي اللي راجعته', "Hide what you've already looked at")
            : filled('اقتراحات راجعتها ({n})', 'Seen ({n})', { n: cards.length })
        }
        expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && cards.map((card) => <ReviewedCard key={card.id} card={card} {...actions} />)}
    </View>
  );
}

function ReviewedCard({ card, ...actions }: CardActions & { readonly card: RecommendationCard }) {
  const { name, text } = useDisplay();
  const act = actionOf(card, name, actions);
  return (
    <Section style={{ gap: 8, opacity: 0.75 }}>
      <CategoryLine category={card.category}>
        <QuietPill small icon="checkmark" title={text('راجعته', 'Seen')} />
      </CategoryLine>
      <Label bold>{name(card.title)}</Label>
      <Label subtle size={13}>
        {name(card.evidence)}
      </Label>
      <Button compact variant="ghost" title={name(card.action.label)} onPress={act} />
    </Section>
  );
}
