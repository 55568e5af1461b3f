import type { LocalizedText } from '@velmo/contracts';

/** Less than this is no meal. */
export const LEAST_MEAL_KCAL = 150;

/** Nobody goes to bed hungry for a number: what to eat once the day's calories are used up. */
export const LIGHT_MEAL: LocalizedText = {
  ar: 'لو جعان، كُل وجبة خفيفة: خضار ومعاه {lowCarbFoods}. زيادة بسيطة في يوم مش مشكلة.',
  en: "If you're hungry, have something light: vegetables with {lowCarbFoods}. Going a little over on one day is no problem.",
};
