export { FoodAdd as default } from '../screens/food/add/FoodAdd';
