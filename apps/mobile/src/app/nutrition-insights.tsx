export { NutritionInsights as default } from '../screens/nutrition/insights/NutritionInsights';
