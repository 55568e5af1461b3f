export { NutritionMicros as default } from '../screens/nutrition/micros/NutritionMicros';
