export { QuickAdd as default } from '../screens/food/quick-add/QuickAdd';
