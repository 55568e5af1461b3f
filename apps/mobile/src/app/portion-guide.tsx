export { PortionGuide as default } from '../screens/food/guide/PortionGuide';
