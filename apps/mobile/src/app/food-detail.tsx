export { FoodDetail as default } from '../screens/food/detail/FoodDetail';
