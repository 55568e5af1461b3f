/*
 * Looks up a packaged food by its barcode and shows what came of it. The scan state is made by the
 * parent and passed on whole to the parts, so an edit or a lookup here is seen by them all. The
 * notice about products that aren't halal is shared with the tab for typed values.
 */
import { productHasNutrition } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { LinkToFood } from './LinkToFood';
import { PortionBlock } from './PortionBlock';
import { ProductCard } from './ProductCard';
import type { LabelScanState } from './use-label-scan';

/** What every part of the screen works on. */
export type ScanProps = { readonly scan: LabelScanState };

export function BarcodeTab({ scan }: ScanProps) {
  const { text } = useDisplay();
  // What is shown follows from product and outcome. Before a lookup there is a hint; a product
  // brings its card, and the portion as well if it has nutrition values; 'not_found' offers a link
  // to a food instead. Once there is a product, the search button steps back to a compact,
  // secondary look.
  const { draft, edit, product, outcome, busy, lookup } = scan;
  return (
    <>
      <Field
        inColumn
        literalDigits
        label={text('باركود', 'Barcode')}
        keyboardType="number-pad"
        value={draft.barcode}
        onChangeText={(barcode) => edit({ barcode })}
      />
      <Button
        icon="search"
        compact={product !== undefined}
        secondary={product !== undefined}
        title={text('دوّر على المنتج', 'Look up this product')}
        busy={busy}
        onPress={() => lookup()}
      />
      {!product && outcome === 'none' && (
        <Label subtle size={14}>
          {text(
            'بندوّر في Open Food Facts (ملايين المنتجات). لو منتجك مش موجود، صوّر الملصق أو اكتب أرقامه.',
            "We search Open Food Facts (millions of products). If your product isn't there, take a photo of the label or type in its numbers.",
          )}
        </Label>
      )}
      {outcome === 'haram' && <NotHalal scan={scan} />}
      {product && <ProductCard scan={scan} product={product} />}
      {product && productHasNutrition(product) && <PortionBlock scan={scan} />}
      {outcome === 'not_found' && <LinkToFood scan={scan} />}
    </>
  );
}

/** Says so, and shows the way on. */
export function NotHalal({ scan }: ScanProps) {
  // Holds no state of its own: the way to another food goes through the scan state, so whoever
  // shows this notice must pass the same scan that the page works on.
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <Section>
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name="information-circle" size={20} color={muted} />
        <Label style={{ flex: 1 }}>
          {text(
            'المنتجات اللي مش حلال مش بتظهر في التطبيق.',
            "Products that aren't halal don't appear in the app.",
          )}
        </Label>
      </Row>
      <Button
        secondary
        icon="search"
        title={text('دوّر على بديل', 'Find an alternative')}
        onPress={() => scan.openInstead('/food-add')}
      />
      <Row>
        <WhyLink id="halal" />
      </Row>
    </Section>
  );
}
