export { NutritionSetup as default } from '../screens/nutrition/setup/NutritionSetup';
