export { Equipment as default } from '../screens/places/Equipment';
