export { Powerlifting as default } from '../screens/powerlifting/Powerlifting';
