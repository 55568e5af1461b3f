export { MealEdit as default } from '../screens/food/meal-edit/MealEdit';
