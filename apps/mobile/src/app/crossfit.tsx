export { CrossFit as default } from '../screens/crossfit/CrossFit';
