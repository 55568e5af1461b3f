/*
 * Lets the user choose how much of the food is meant, with a link to a guide on estimating it. The
 * field is controlled by the portion: it shows the raw text, sends edits back through the setter,
 * and the portion decides whether that text is wrong. Nothing is parsed here.
 */
import type { FoodRecord } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { PortionPicker } from '../../../ui/food/PortionPicker';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import type { Portion } from './use-portion';

export type PortionSectionProps = { readonly food: FoodRecord; readonly portion: Portion };

export function PortionSection({ food, portion: { typed, setTyped, isWrong } }: PortionSectionProps) {
  const { text } = useDisplay();
  // The selector picks just the sex out of the body, and the picker gets 'male' as long as none is
  // stored, the same fallback that the daily needs use.
  const sex = useAppState(({ nutritionBody }) => nutritionBody?.sex ?? 'male');
  return (
    <Section style={{ paddingTop: 8 }}>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label bold size={18} role="heading">
          {text('الكمية', 'Portion')}
        </Label>
        <TextLink
          icon="help-circle-outline"
          title={text('إزاي أقدّر الكمية؟', 'How do I estimate the amount?')}
          onPress={() => openPath('/portion-guide', { source: 'food' })}
        />
      </Row>
      <PortionPicker
        food={food}
        grams={typed}
        sex={sex}
        error={isWrong ? text('اكتب كمية من ١ لـ١٠٬٠٠٠ جم.', 'Enter 1 to 10,000 g.') : undefined}
        onChange={setTyped}
      />
    </Section>
  );
}
