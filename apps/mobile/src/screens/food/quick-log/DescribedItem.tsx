import { number, toLocaleDigits } from '@velmo/localisation';
import { isSizeOpen, type NearSize, nutrientsForGrams, sizesNear } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type DescribedFood, describedGrams, toCheck } from '../../../domain/nutrition/meals/described-meal';
import { Chip } from '../../../ui/controls/Chip';
import { IconButton } from '../../../ui/controls/IconButton';
import { Section } from '../../../ui/controls/Section';
import { AllergenWarning } from '../../../ui/food/AllergenWarning';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { GramStepper } from '../../../ui/food/GramStepper';
import { gramText, timesText } from '../../../ui/food/portion-text';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

export type ReviewedFood = DescribedFood & { readonly key: string };

type DescribedItemProps = {
  readonly item: ReviewedFood;
  readonly onSearch: () => void;
  readonly onGrams: (grams: string) => void;
  readonly onRemove: () => void;
};

/** One food that was read, to be corrected. */
export function DescribedItem({ item, onSearch, onGrams, onRemove }: DescribedItemProps) {
  const { largeMode, locale, text } = useDisplay();
  const { muted, primary } = useTheme();
  const filled = useFilledText();
  const { food, phrase, gramsText } = item;
  const doubt = toCheck(item);
  const grams = describedGrams(gramsText);
  const sizes = sizesNear(item);
  const nameOf = ({ portion, count }: NearSize): string => {
    if (portion === 'smaller') return text('أصغر', 'Smaller');
    return portion === 'larger' ? text('أكبر', 'Larger') : timesText(count, portion, locale);
  };
  const chosen = sizes.find((size) => size.grams === grams);
  const kcal = nutrientsForGrams(food, grams ?? 0).energyKcal ?? 0;
  const said = toLocaleDigits(phrase, locale);
  const details = [
    filled('«{said}»', '“{said}”', { said }),
    filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) }),
  ];
  return (
    <Section style={{ padding: 14 }}>
      <Row>
        <FoodBadge showGrade food={food} />
        <View style={{ flex: 1 }}>
          <Label weight="semibold" numberOfLines={largeMode ? undefined : 2}>
            {foodName(food, locale)}
          </Label>
          <Label subtle size={13}>
            {details.join(' · ')}
          </Label>
          <AllergenWarning foods={[food]} />
          {!doubt && !!grams && isSizeOpen(item) && (
            <Label size={13} weight="medium">
              {chosen
                ? filled('{size}، حوالي {grams}', '{size}, about {grams}', {
                    size: nameOf(chosen),
                    grams: gramText(grams, locale),
                  })
                : gramText(grams, locale)}
            </Label>
          )}
          {doubt && (
            <Row style={{ gap: 4 }}>
              <Icon name="alert-circle" size={16} color={primary} />
              <Label size={13} weight="semibold" color={primary}>
                {doubt === 'food'
                  ? text('راجع الأكلة', 'Check the food')
                  : text('راجع الكمية', 'Check the amount')}
              </Label>
            </Row>
          )}
        </View>
        <Row style={{ gap: 0 }}>
          <IconButton
            name="search"
            size={20}
            color={muted}
            label={text('دوّر على أكلة تانية', 'Search for another food')}
            onPress={onSearch}
          />
          <IconButton name="close" size={20} color={muted} label={text('شيل', 'Remove')} onPress={onRemove} />
        </Row>
      </Row>
      {sizes.length > 1 && (
        <Row wrap style={{ gap: 8 }}>
          {sizes.map((size) => (
            <Chip
              key={size.grams}
              title={nameOf(size)}
              selected={size === chosen}
              onPress={() => onGrams(String(size.grams))}
            />
          ))}
        </Row>
      )}
      <GramStepper
        label={text('الكمية بالجرام', 'Grams')}
        value={gramsText}
        error={grams === null ? text('اكتب كمية من ١ لـ١٠٬٠٠٠ جم.', 'Enter 1 to 10,000 g.') : undefined}
        onChange={onGrams}
      />
    </Section>
  );
}
