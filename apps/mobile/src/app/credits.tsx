export { Credits as default } from '../screens/credits/Credits';
