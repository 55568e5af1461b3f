export { NutritionReview as default } from '../screens/nutrition/review/NutritionReview';
