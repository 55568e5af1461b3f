/*
 * Shows a found product for comparison with the pack, then lets the user tick it as checked or go
 * on to edit it. Picture and Values read the product as it was found, while the heading prefers
 * the name in the draft, so a corrected name shows here too. Allergens reads extras, which the
 * draft hook derives from the product and the draft together.
 */
import { number } from '@velmo/localisation';
import { ALLERGEN_NAMES, type PackagedProduct } from '@velmo/nutrition';
import { Image } from 'expo-image';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { AllergenWarning } from '../../../ui/food/AllergenWarning';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ReviewSwitch } from './ReviewSwitch';
import type { LabelScanState } from './use-label-scan';

export type ProductCardProps = { readonly scan: LabelScanState; readonly product: PackagedProduct };

/** What the database lists, to be compared with the packet in one's hand. */
export function ProductCard({ scan, product }: ProductCardProps) {
  const { text } = useDisplay();
  const { draft, setTab } = scan;
  // Missing or empty parts are dropped before joining, so no separator is left hanging: without a
  // brand, the line is just the barcode, a dot and the quantity.
  const facts = [product.brand, product.barcode, product.quantity].filter(Boolean).join(' · ');
  return (
    <Section>
      <Row style={{ alignItems: 'flex-start' }}>
        <Picture product={product} />
        <View style={{ flex: 1, gap: 4 }}>
          <Label bold size={17}>
            {draft.name || product.name}
          </Label>
          <Label subtle size={13}>
            {facts}
          </Label>
          <Row>
            <Pill tone="success" title={text('لقيناه', 'Found')} />
          </Row>
        </View>
      </Row>
      <Values product={product} />
      <AllergenWarning foods={[product]} />
      <Allergens scan={scan} />
      <Label subtle size={13}>
        {text(
          '\u200FOpen Food Facts • بيانات بيضيفها الناس (ODbL / DbCL)؛ قارنها بالعبوة.',
          'Open Food Facts · community data (ODbL / DbCL); compare with the pack.',
        )}
      </Label>
      <ReviewSwitch scan={scan} />
      <TextLink atStart title={text('عدّل القيم', 'Edit the values')} onPress={() => setTab('type')} />
    </Section>
  );
}

function Picture({ product: { imageUrl, name, nameAr, nameEn } }: Pick<ProductCardProps, 'product'>) {
  // Without an image the badge stands in. A missing Arabic or English name falls back to the plain
  // name, so the badge has a text in both languages.
  if (!imageUrl) {
    return <FoodBadge size={56} food={{ names: { ar: nameAr ?? name, en: nameEn ?? name } }} />;
  }
  return (
    <Image
      source={imageUrl}
      contentFit="contain"
      accessibilityLabel={name}
      style={{ width: 64, height: 64, borderRadius: 12 }}
    />
  );
}

function Values({ product: { basis, per100, energyDerived } }: Pick<ProductCardProps, 'product'>) {
  const { locale, text } = useDisplay();
  const grams = text('جم', 'g');
  // Each row brings its own unit and decimals, so one loop can draw them all. A null value reads
  // as unknown and is never shown as 0, because a figure that isn't listed doesn't mean the food
  // has none. The titles serve as row keys and must differ within a language. The figures are in
  // the basis that the heading names; nothing is converted to weight here.
  const rows: readonly (readonly [title: string, value: number | null, unit: string, decimals: number])[] = [
    [text('سعرات', 'Calories'), per100.kcal, text('سعرة', 'kcal'), 0],
    [text('بروتين', 'Protein'), per100.protein, grams, 1],
    [text('كارب', 'Carbs'), per100.carbs, grams, 1],
    [text('دهون', 'Fat'), per100.fat, grams, 1],
    [text('ألياف', 'Fibre'), per100.fiber, grams, 1],
    [text('صوديوم', 'Sodium'), per100.sodiumMg, text('مجم', 'mg'), 0],
  ];
  return (
    <View style={{ gap: 6 }}>
      <Label weight="semibold" size={14}>
        {basis === 'per100ml'
          ? text('القيم لكل ١٠٠ مل', 'Values per 100 ml')
          : text('القيم لكل ١٠٠ جم', 'Values per 100 g')}
      </Label>
      {rows.map(([title, value, unit, decimals]) => (
        <Row key={title} style={{ justifyContent: 'space-between' }}>
          <Label size={15}>{title}</Label>
          <Label size={15} weight={value === null ? 'regular' : 'semibold'} subtle={value === null}>
            {value === null ? text('مش معروف', 'unknown') : [number(value, locale, decimals), unit].join(' ')}
          </Label>
        </Row>
      ))}
      {energyDerived && (
        <Label subtle size={13}>
          {text(
            'السعرات محسوبة من الكيلوجول أو من الماكروز.',
            'We calculated the calories from the kJ or from the macros.',
          )}
        </Label>
      )}
    </View>
  );
}

function Allergens({ scan: { extras } }: { readonly scan: LabelScanState }) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  // Walking ALLERGEN_NAMES rather than the product's own map fixes the order of the names. Only
  // the state 'contains' is listed; another state, a missing entry or a missing map adds nothing.
  // The cast is needed because Object.entries widens the ids to plain strings.
  const listed = Object.entries(ALLERGEN_NAMES).flatMap(([id, names]) =>
    extras.allergens?.[id as keyof typeof ALLERGEN_NAMES] === 'contains' ? [name(names).toLowerCase()] : [],
  );
  // With nothing listed the sentence is left out altogether, rather than suggesting that the food
  // is free of allergens.
  if (listed.length === 0) return null;
  return (
    <Label size={14}>
      {filled('مكتوب على العبوة إن فيه {allergens}', 'The label says it contains {allergens}', {
        allergens: listed.join(text('، ', ', ')),
      })}
    </Label>
  );
}
