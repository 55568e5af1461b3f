export { Recipes as default } from '../screens/food/recipes/Recipes';
