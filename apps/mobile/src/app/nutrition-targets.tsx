export { NutritionTargetsScreen as default } from '../screens/nutrition/targets/NutritionTargetsScreen';
