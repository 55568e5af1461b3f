export { Photo as default } from '../screens/food/photo/Photo';
