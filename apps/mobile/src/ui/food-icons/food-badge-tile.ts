import type { ThemePalette } from '../theme/palettes';

/** The tile behind a food's icon. Who uses it makes it round, with the icon in its centre. */
export function foodBadgeTile({ foodBadge, foodBadgeRing }: ThemePalette) {
  return {
    backgroundColor: foodBadge,
    borderWidth: foodBadgeRing === 'transparent' ? 0 : 1.5,
    borderColor: foodBadgeRing,
  };
}
