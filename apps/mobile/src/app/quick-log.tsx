export { QuickLog as default } from '../screens/food/quick-log/QuickLog';
