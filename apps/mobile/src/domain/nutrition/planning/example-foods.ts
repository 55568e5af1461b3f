import type { Allergen, NutritionPreferences } from '@velmo/contracts';

export type ExampleFoodGroup = Allergen | 'meat' | 'honey';

/** What tells that a food named in an example belongs to a group. */
export const EXAMPLE_FOOD_PATTERNS: Readonly<
  Record<ExampleFoodGroup, { readonly en: RegExp; readonly ar: RegExp }>
> = Object.freeze({
  milk: {
    en: /milk|yogh?urt|cheese|qarish|roumi|cheddar|whey|(?<!peanut )butter|cream/i,
    ar: /لبن|ألبان|زبادي|جبن|زبدة(?! فول)|حليب|قشطة|واي/,
  },
  egg: { en: /\beggs?\b/i, ar: /بيض/ },
  wheat: { en: /bread|loaf|loaves|pasta|toast/i, ar: /عيش|خبز|مكرونة|توست|أرغفة/ },
  soy: { en: /\bsoy/i, ar: /صويا/ },
  peanut: { en: /peanut/i, ar: /فول سوداني/ },
  tree_nut: {
    en: /almond|cashew|walnut|hazelnut|pistachio|(?<!pea)nuts\b/i,
    ar: /لوز|كاجو|مكسرات|جوز|بندق|فستق/,
  },
  sesame: { en: /tahini|sesame/i, ar: /طحينة|سمسم/ },
  fish: { en: /fish|sardine|tuna|salmon|tilapia|mackerel/i, ar: /سمك|سردين|تونة|سلمون|بلطي|ماكريل/ },
  shellfish: {
    en: /shrimp|prawn|shellfish|crab|lobster/i,
    ar: /جمبري|مأكولات بحرية|كابوريا|استاكوزا/,
  },
  meat: {
    en: /meat|beef|chicken|poultry|liver|offal|thigh|steak|cuts|kandouz|kofta/i,
    ar: /لحم|فراخ|دجاج|دواجن|كبدة|أوراك|صدور|كندوز|ستيك|قطعيات|كفتة/,
  },
  honey: { en: /honey/i, ar: /عسل/ },
});

/** What a diet leaves out. */
export const DIET_EXCLUDED_GROUPS: Readonly<
  Record<NutritionPreferences['diet'], readonly ExampleFoodGroup[]>
> = Object.freeze({
  omnivore: [],
  pescatarian: ['meat'],
  vegetarian: ['meat', 'fish', 'shellfish'],
  vegan: ['meat', 'fish', 'shellfish', 'milk', 'egg', 'honey'],
});
