import { roundedTo } from './rounding';
import type { UsdaFood } from './tables';

const LIQUID = /^(?:Milk|Oil|Cream, fluid|Beverages|Tea|Coffee|Water|Soup|.*\b(?:juice|nectar)\b)/i;
const POWDER = /\b(?:dry|powder|powdered|instant|mix|concentrate)\b/i;
const CUP = /^1 cup\b(?!,)/;
const CUP_ML = 236.6;

/** Grams in a millilitre of a liquid, where its source says what a cup of it weighs. */
export function densityOf({ name, p }: UsdaFood, group: string): number | undefined {
  const isLiquid = (group === 'drinks' || LIQUID.test(name)) && !POWDER.test(name);
  const cupG = p?.find(([text]) => CUP.test(text))?.[1];
  return cupG && isLiquid ? roundedTo(2, cupG / CUP_ML) : undefined;
}
