import type { LocalizedText, MealSlot } from '@velmo/contracts';

/** What the food database knows of a food beyond its nutrients. */
export type FoodMeta = {
  readonly kind: 'ingredient' | 'dish';
  readonly group: string;
  readonly cuisine?: string;
  /** The meals that the food suits. */
  readonly slots: readonly MealSlot[];
  /** What the meal planner may use it as, such as "protein" or "side". */
  readonly roles: readonly string[];
  /** 1 is the cheapest, 5 the dearest. */
  readonly costTier: number;
  /** 1 to 3, 3 being the most popular. */
  readonly popular: number;
  /** By country code, and "abroad" outside of Egypt. */
  readonly availability?: Readonly<Record<string, FoodAvailability>>;
  readonly prepMinutes?: number;
  readonly equipment?: readonly string[];
  readonly icon: string;
  /** Grams of one usual serving. */
  readonly servingG?: number;
  readonly servingName?: LocalizedText;
  /** The ingredients of a dish, the heaviest first, with their grams in one serving. */
  readonly ingredients?: readonly {
    readonly names: LocalizedText;
    readonly g: number;
    /** What is bought for them, where that is dry and the recipe weighs it cooked. */
    readonly dryG?: number;
  }[];
  readonly confidence?: string | number;
  readonly costPer100g?: { readonly EG?: number; readonly USD?: number };
  readonly fdcId?: number;
  readonly description?: LocalizedText;
  /** What it is sold as: folded names, grams of one, and of a packet with several. */
  readonly products?: readonly {
    readonly names: readonly string[];
    readonly one: number;
    readonly packet?: number | undefined;
  }[];
  readonly tier: 'curated' | 'reference';
  /** The category under which the source lists a reference food. */
  readonly sourceCategory?: string;
};

export type FoodAvailability = 'everywhere' | 'supermarket' | 'specialty' | 'rare';
