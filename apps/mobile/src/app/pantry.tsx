export { Pantry as default } from '../screens/nutrition/pantry/Pantry';
