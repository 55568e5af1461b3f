/*
 * Draws one line with a category's icon and its title in the user's language, both looked up in
 * the shared table, and leaves the far end to whatever the caller puts there.
 */
import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import type { RecommendationCard } from '../../domain/coach/cards/recommendation-card';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { CATEGORIES } from './categories';

export type CategoryLineProps = Pick<RecommendationCard, 'category'> & {
  /** Stands at the end of the line. */
  readonly children?: ReactNode;
};

/** What a card is about. */
export function CategoryLine({ category, children }: CategoryLineProps) {
  const { name } = useDisplay();
  // The icon's color comes from the table too, while the title keeps the subtle text color.
  const { icon, color, title } = CATEGORIES[category];
  return (
    <Row wrap style={{ justifyContent: 'space-between' }}>
      <Row style={{ gap: 6 }}>
        <Icon name={icon} size={18} color={color} />
        <Label subtle size={14} weight="semibold">
          {name(title)}
        </Label>
      </Row>
      {children}
    </Row>
  );
}
