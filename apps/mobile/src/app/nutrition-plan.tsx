export { NutritionPlanScreen as default } from '../screens/nutrition/plan/NutritionPlanScreen';
