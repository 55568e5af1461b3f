export { MyDetails as default } from '../screens/me/MyDetails';
