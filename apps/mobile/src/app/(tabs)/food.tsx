export { Food as default } from '../../screens/food/FoodScreen';
