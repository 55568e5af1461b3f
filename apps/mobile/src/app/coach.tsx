export { Coach as default } from '../screens/coach/Coach';
