export { Weight as default } from '../screens/body/weight/Weight';
