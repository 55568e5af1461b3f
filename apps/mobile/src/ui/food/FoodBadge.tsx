/*
 * Stacks up to two marks on a round food icon: the grade at the lower right and the allergen
 * warning at the upper left, so that they don't cover each other. Both are placed absolutely and
 * sized from the badge, with a lower limit that keeps them legible on small ones. The badge's own
 * box stays `size` wide and high whichever marks it has.
 */
import { type FoodRecord, foodIcon } from '@velmo/nutrition';
import { memo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { GRADE_COLORS, GRADE_INK, gradeLetter } from './grade-letter';
import { IconCircle } from './IconCircle';
import { useAllergenWarning } from './use-allergen-warning';

export type FoodBadgeProps = {
  /** A food, or what is known of one. */
  readonly food?: FoodRecord | Parameters<typeof foodIcon>[0];
  /** In place of the food's own icon. */
  readonly icon?: string | undefined;
  readonly size?: number | undefined;
  /**
   * Has no effect on a food without `nutrientsPer100g`, for which no letter is worked out.
   */
  readonly showGrade?: boolean | undefined;
  /** All that lies on the plate, where that is more than the food. */
  readonly holds?: Parameters<typeof useAllergenWarning>[0] | undefined;
};

/** The picture of a food, with the letter of its health grade on its rim, and a mark where it isn't for the user. */
export const FoodBadge = memo(function FoodBadge({
  food,
  icon,
  size = 44,
  showGrade = false,
  holds = food && 'allergens' in food ? [food] : [],
}: FoodBadgeProps) {
  // Without `holds` the food itself is checked, and an object that has no `allergens` key gives an
  // empty list. An empty text means that no mark is drawn.
  const warning = useAllergenWarning(holds);
  const letter = showGrade && food && 'nutrientsPer100g' in food ? gradeLetter(food) : null;
  return (
    <View style={{ width: size, height: size }}>
      <IconCircle emoji={icon ?? foodIcon(food)} size={size} />
      {letter && <Grade letter={letter} badge={size} />}
      {warning !== '' && <AllergenMark warning={warning} badge={size} />}
    </View>
  );
});

function Grade({ letter, badge }: { readonly letter: keyof typeof GRADE_COLORS; readonly badge: number }) {
  const { text } = useDisplay();
  const { surface } = useTheme();
  // A badge of 44 gives round(16.72) = 17, and the view is 17 + 2 × 2 = 21 wide with its border.
  // The negative margin takes the border's width back, so the coloured disc stays where it would
  // be without one. The letter scales with the disc, and the phone's font size is ignored because
  // it would outgrow it.
  const diameter = Math.max(15, Math.round(badge * 0.38));
  return (
    <View
      accessible
      role="img"
      aria-label={`${text('تقييم صحي', 'Health grade')} ${letter}`}
      style={{
        position: 'absolute',
        right: -2,
        bottom: -2,
        alignItems: 'center',
        justifyContent: 'center',
        width: diameter + 2 * RING,
        height: diameter + 2 * RING,
        margin: -RING,
        borderWidth: RING,
        borderColor: surface,
        borderRadius: diameter,
        backgroundColor: GRADE_COLORS[letter],
      }}
    >
      <Label
        literal
        bold
        center
        color={GRADE_INK}
        allowFontScaling={false}
        style={{ fontSize: Math.round(diameter * 0.55), lineHeight: Math.round(diameter * 0.7) }}
      >
        {letter}
      </Label>
    </View>
  );
}

/**
 * The surface colour behind the icon sets it off from the picture. A badge of 44 gets an icon of
 * round(18.48) = 18, and one of 34 gets the minimum of 16.
 */
function AllergenMark({ warning, badge }: { readonly warning: string; readonly badge: number }) {
  const { error, surface } = useTheme();
  return (
    <View
      accessible
      role="img"
      aria-label={warning}
      style={{ position: 'absolute', top: -3, left: -3, borderRadius: badge, backgroundColor: surface }}
    >
      <Icon name="alert-circle" size={Math.max(16, Math.round(badge * 0.42))} color={error} />
    </View>
  );
}

/**
 * The width of the border around the grade, in the surface's colour, which parts it from the
 * picture.
 */
const RING = 2;
