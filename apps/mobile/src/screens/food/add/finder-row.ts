import type { FoodRecord, PackagedProduct } from '@velmo/nutrition';
import type { ReactElement } from 'react';

/** What the list of the screen is made of. */
export type FinderRow =
  | { readonly key: string; readonly food: FoodRecord }
  | { readonly key: string; readonly product: PackagedProduct }
  | { readonly key: string; readonly view: ReactElement };

export const keyOfRow = ({ key }: FinderRow): string => key;

/** Rows of one shape take each other's place while the list is scrolled. */
export const shapeOfRow = (row: FinderRow): string =>
  'food' in row ? 'food' : 'product' in row ? 'product' : row.key;

/** A food may stand in two groups. */
export const foodRows = (group: string, foods: readonly FoodRecord[]): FinderRow[] =>
  foods.map((food) => ({ key: `${group} ${food.id}`, food }));
