import type { PackagedProduct } from '@velmo/nutrition';
import { memo } from 'react';
import { ListRow } from '../../../ui/controls/ListRow';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { useAllergenWarning } from '../../../ui/food/use-allergen-warning';
import { useFilledText } from '../../../ui/text/use-filled-text';

export type ProductRowProps = {
  readonly product: PackagedProduct;
  /** A function that stays the same. */
  readonly onPick: (product: PackagedProduct) => void;
};

/** A packaged food to choose, as its database names it. */
export const ProductRow = memo(function ProductRow({ product, onPick }: ProductRowProps) {
  const filled = useFilledText();
  const warning = useAllergenWarning([product]);
  const { name, nameAr, nameEn, brand, quantity, basis, per100 } = product;
  const kcal = per100.kcal === null ? undefined : Math.round(per100.kcal);
  const energy =
    kcal !== undefined &&
    (basis === 'per100ml'
      ? filled('{kcal} سعرة/١٠٠ مل', '{kcal} kcal/100 ml', { kcal })
      : filled('{kcal} سعرة/١٠٠ جم', '{kcal} kcal/100 g', { kcal }));
  return (
    <ListRow
      leading={<FoodBadge food={{ names: { ar: nameAr ?? name, en: nameEn ?? name } }} holds={[product]} />}
      title={name}
      subtitle={[warning, brand, quantity, energy].filter(Boolean).join(' · ')}
      chevron
      onPress={() => onPick(product)}
    />
  );
});
