export { NutritionDietitianScreen as default } from '../screens/nutrition/dietitian/NutritionDietitianScreen';
