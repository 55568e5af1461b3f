/**
 * What a person needs of each nutrient a day, from the Dietary Reference Intakes of the US National Academies
 * (Institute of Medicine), in the newest volume for each:
 *
 * - phosphorus and magnesium: "Calcium, Phosphorus, Magnesium, Vitamin D, and Fluoride", 1997
 * - the B vitamins and choline: "Thiamin, Riboflavin, Niacin, Vitamin B6, Folate, …", 1998
 * - vitamins C and E, selenium: "Vitamin C, Vitamin E, Selenium, and Carotenoids", 2000
 * - vitamins A and K, copper, iron, manganese, zinc: "Vitamin A, Vitamin K, Arsenic, …", 2001
 * - α-linolenic acid: "Energy, Carbohydrate, Fiber, Fat, …", 2002/2005
 * - calcium and vitamin D: "Calcium and Vitamin D", 2011
 * - sodium and potassium: "Sodium and Potassium", 2019
 *
 * EPA and DHA have no value there: theirs is the adequate intake of the European Food Safety Authority, 2010.
 * A key's ending names its unit; vitamin A is in µg RAE, folate in µg DFE, copper in milligrams.
 */

export type Sex = 'male' | 'female';
export type LifeStage = '14-18' | '19-30' | '31-50' | '51-70' | '71+';
/** The stages that have values for pregnancy and lactation. */
export type FertileStage = '14-18' | '19-30' | '31-50';

/** The average requirement and the recommended allowance, or the adequate intake where these aren't known. */
export type Need = readonly [ear: number, rda: number] | number;

/** For ages 14–18, 19–30, 31–50, 51–70 and from 71 on. */
type ByStage = readonly [number, number, number, number, number];

/** The average requirements and the recommended allowances, or the adequate intakes. */
export type StageNeeds = { readonly ear: ByStage; readonly rda: ByStage } | { readonly ai: ByStage };

/** In the order in which the app lists the nutrients. */
export const REFERENCE_NEEDS = Object.freeze({
  vitAUg: {
    male: { ear: [630, 625, 625, 625, 625], rda: [900, 900, 900, 900, 900] },
    female: { ear: [485, 500, 500, 500, 500], rda: [700, 700, 700, 700, 700] },
  },
  vitCMg: {
    male: { ear: [63, 75, 75, 75, 75], rda: [75, 90, 90, 90, 90] },
    female: { ear: [56, 60, 60, 60, 60], rda: [65, 75, 75, 75, 75] },
  },
  vitDUg: {
    male: { ear: [10, 10, 10, 10, 10], rda: [15, 15, 15, 15, 20] },
    female: { ear: [10, 10, 10, 10, 10], rda: [15, 15, 15, 15, 20] },
  },
  vitEMg: {
    male: { ear: [12, 12, 12, 12, 12], rda: [15, 15, 15, 15, 15] },
    female: { ear: [12, 12, 12, 12, 12], rda: [15, 15, 15, 15, 15] },
  },
  vitKUg: { male: { ai: [75, 120, 120, 120, 120] }, female: { ai: [75, 90, 90, 90, 90] } },
  thiaminMg: {
    male: { ear: [1, 1, 1, 1, 1], rda: [1.2, 1.2, 1.2, 1.2, 1.2] },
    female: { ear: [0.9, 0.9, 0.9, 0.9, 0.9], rda: [1, 1.1, 1.1, 1.1, 1.1] },
  },
  riboflavinMg: {
    male: { ear: [1.1, 1.1, 1.1, 1.1, 1.1], rda: [1.3, 1.3, 1.3, 1.3, 1.3] },
    female: { ear: [0.9, 0.9, 0.9, 0.9, 0.9], rda: [1, 1.1, 1.1, 1.1, 1.1] },
  },
  niacinMg: {
    male: { ear: [12, 12, 12, 12, 12], rda: [16, 16, 16, 16, 16] },
    female: { ear: [11, 11, 11, 11, 11], rda: [14, 14, 14, 14, 14] },
  },
  vitB6Mg: {
    male: { ear: [1.1, 1.1, 1.1, 1.4, 1.4], rda: [1.3, 1.3, 1.3, 1.7, 1.7] },
    female: { ear: [1, 1.1, 1.1, 1.3, 1.3], rda: [1.2, 1.3, 1.3, 1.5, 1.5] },
  },
  folateUg: {
    male: { ear: [330, 320, 320, 320, 320], rda: [400, 400, 400, 400, 400] },
    female: { ear: [330, 320, 320, 320, 320], rda: [400, 400, 400, 400, 400] },
  },
  vitB12Ug: {
    male: { ear: [2, 2, 2, 2, 2], rda: [2.4, 2.4, 2.4, 2.4, 2.4] },
    female: { ear: [2, 2, 2, 2, 2], rda: [2.4, 2.4, 2.4, 2.4, 2.4] },
  },
  pantothenicMg: { male: { ai: [5, 5, 5, 5, 5] }, female: { ai: [5, 5, 5, 5, 5] } },
  cholineMg: { male: { ai: [550, 550, 550, 550, 550] }, female: { ai: [400, 425, 425, 425, 425] } },
  calciumMg: {
    male: { ear: [1100, 800, 800, 800, 1000], rda: [1300, 1000, 1000, 1000, 1200] },
    female: { ear: [1100, 800, 800, 1000, 1000], rda: [1300, 1000, 1000, 1200, 1200] },
  },
  copperMg: {
    male: { ear: [0.685, 0.7, 0.7, 0.7, 0.7], rda: [0.89, 0.9, 0.9, 0.9, 0.9] },
    female: { ear: [0.685, 0.7, 0.7, 0.7, 0.7], rda: [0.89, 0.9, 0.9, 0.9, 0.9] },
  },
  ironMg: {
    male: { ear: [7.7, 6, 6, 6, 6], rda: [11, 8, 8, 8, 8] },
    female: { ear: [7.9, 8.1, 8.1, 5, 5], rda: [15, 18, 18, 8, 8] },
  },
  magnesiumMg: {
    male: { ear: [340, 330, 350, 350, 350], rda: [410, 400, 420, 420, 420] },
    female: { ear: [300, 255, 265, 265, 265], rda: [360, 310, 320, 320, 320] },
  },
  manganeseMg: { male: { ai: [2.2, 2.3, 2.3, 2.3, 2.3] }, female: { ai: [1.6, 1.8, 1.8, 1.8, 1.8] } },
  phosphorusMg: {
    male: { ear: [1055, 580, 580, 580, 580], rda: [1250, 700, 700, 700, 700] },
    female: { ear: [1055, 580, 580, 580, 580], rda: [1250, 700, 700, 700, 700] },
  },
  seleniumUg: {
    male: { ear: [45, 45, 45, 45, 45], rda: [55, 55, 55, 55, 55] },
    female: { ear: [45, 45, 45, 45, 45], rda: [55, 55, 55, 55, 55] },
  },
  zincMg: {
    male: { ear: [8.5, 9.4, 9.4, 9.4, 9.4], rda: [11, 11, 11, 11, 11] },
    female: { ear: [7.3, 6.8, 6.8, 6.8, 6.8], rda: [9, 8, 8, 8, 8] },
  },
  potassiumMg: {
    male: { ai: [3000, 3400, 3400, 3400, 3400] },
    female: { ai: [2300, 2600, 2600, 2600, 2600] },
  },
  sodiumMg: { male: { ai: [1500, 1500, 1500, 1500, 1500] }, female: { ai: [1500, 1500, 1500, 1500, 1500] } },
  omega3Ala: { male: { ai: [1.6, 1.6, 1.6, 1.6, 1.6] }, female: { ai: [1.1, 1.1, 1.1, 1.1, 1.1] } },
  epaDhaG: { male: { ai: [0.25, 0.25, 0.25, 0.25, 0.25] }, female: { ai: [0.25, 0.25, 0.25, 0.25, 0.25] } },
} satisfies Readonly<Record<string, Readonly<Record<Sex, StageNeeds>>>>);

export type ReferenceNutrient = keyof typeof REFERENCE_NEEDS;
type Needs = Readonly<Partial<Record<ReferenceNutrient, Need>>>;

const PREGNANCY: Needs = {
  vitAUg: [550, 770],
  vitCMg: [70, 85],
  vitEMg: [12, 15],
  vitKUg: 90,
  thiaminMg: [1.2, 1.4],
  riboflavinMg: [1.2, 1.4],
  niacinMg: [14, 18],
  vitB6Mg: [1.6, 1.9],
  folateUg: [520, 600],
  vitB12Ug: [2.2, 2.6],
  pantothenicMg: 6,
  cholineMg: 450,
  copperMg: [0.8, 1],
  ironMg: [22, 27],
  manganeseMg: 2,
  seleniumUg: [49, 60],
  zincMg: [9.5, 11],
  potassiumMg: 2900,
  omega3Ala: 1.4,
};

const LACTATION: Needs = {
  vitAUg: [900, 1300],
  vitCMg: [100, 120],
  vitEMg: [16, 19],
  vitKUg: 90,
  thiaminMg: [1.2, 1.4],
  riboflavinMg: [1.3, 1.6],
  niacinMg: [13, 17],
  vitB6Mg: [1.7, 2],
  folateUg: [450, 500],
  vitB12Ug: [2.4, 2.8],
  pantothenicMg: 7,
  cholineMg: 550,
  copperMg: [1, 1.3],
  ironMg: [6.5, 9],
  manganeseMg: 2.6,
  seleniumUg: [59, 70],
  zincMg: [10.4, 12],
  potassiumMg: 2800,
  omega3Ala: 1.3,
};

/** What pregnancy and lactation change; a nutrient that isn't named keeps the need of the woman's stage. */
export const CONTEXT_NEEDS: Readonly<
  Record<'pregnancy' | 'lactation', Readonly<Record<FertileStage, Needs>>>
> = Object.freeze({
  pregnancy: {
    '14-18': {
      ...PREGNANCY,
      vitAUg: [530, 750],
      vitCMg: [66, 80],
      vitKUg: 75,
      calciumMg: [1100, 1300],
      copperMg: [0.785, 1],
      ironMg: [23, 27],
      magnesiumMg: [335, 400],
      phosphorusMg: [1055, 1250],
      zincMg: [10.5, 12],
      potassiumMg: 2600,
    },
    '19-30': { ...PREGNANCY, magnesiumMg: [290, 350] },
    '31-50': { ...PREGNANCY, magnesiumMg: [300, 360] },
  },
  lactation: {
    '14-18': {
      ...LACTATION,
      vitAUg: [885, 1200],
      vitCMg: [96, 115],
      vitKUg: 75,
      calciumMg: [1100, 1300],
      copperMg: [0.985, 1.3],
      ironMg: [7, 10],
      magnesiumMg: [300, 360],
      phosphorusMg: [1055, 1250],
      zincMg: [10.9, 13],
      potassiumMg: 2500,
    },
    '19-30': { ...LACTATION, magnesiumMg: [255, 310] },
    '31-50': { ...LACTATION, magnesiumMg: [265, 320] },
  },
});

/** Which intake an upper level speaks of; "preformed" is vitamin A that doesn't come from plants. */
export type UpperLevelSource = 'total' | 'preformed' | 'supplements';

/** The highest daily intake that is safe for nearly everybody. */
export const UPPER_LEVELS: Readonly<
  Partial<Record<ReferenceNutrient, readonly [UpperLevelSource, ByStage]>>
> = Object.freeze({
  vitAUg: ['preformed', [2800, 3000, 3000, 3000, 3000]],
  vitCMg: ['total', [1800, 2000, 2000, 2000, 2000]],
  vitDUg: ['total', [100, 100, 100, 100, 100]],
  vitEMg: ['supplements', [800, 1000, 1000, 1000, 1000]],
  niacinMg: ['supplements', [30, 35, 35, 35, 35]],
  vitB6Mg: ['total', [80, 100, 100, 100, 100]],
  folateUg: ['supplements', [800, 1000, 1000, 1000, 1000]],
  cholineMg: ['total', [3000, 3500, 3500, 3500, 3500]],
  calciumMg: ['total', [3000, 2500, 2500, 2000, 2000]],
  copperMg: ['total', [8, 10, 10, 10, 10]],
  ironMg: ['total', [45, 45, 45, 45, 45]],
  magnesiumMg: ['supplements', [350, 350, 350, 350, 350]],
  manganeseMg: ['total', [9, 11, 11, 11, 11]],
  phosphorusMg: ['total', [4000, 4000, 4000, 4000, 3000]],
  seleniumUg: ['total', [400, 400, 400, 400, 400]],
  zincMg: ['total', [34, 40, 40, 40, 40]],
});
