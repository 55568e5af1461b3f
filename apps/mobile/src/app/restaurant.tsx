export { Restaurant as default } from '../screens/food/restaurant/Restaurant';
