export { PelvicFloorScreen as default } from '../screens/pelvic-floor/PelvicFloorScreen';
