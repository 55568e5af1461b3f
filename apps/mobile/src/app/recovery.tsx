export { Recovery as default } from '../screens/recovery/Recovery';
