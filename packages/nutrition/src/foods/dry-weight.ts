/** In 100 g of dry rice, pasta, beans or lentils; cooking adds only water. */
const DRY_KCAL = 355;

/** What so much cooked rice, pasta or beans weighed when it was bought. */
export const dryWeight = (cookedG: number, kcalPer100g: number): number =>
  (cookedG * Math.min(kcalPer100g, DRY_KCAL)) / DRY_KCAL;
