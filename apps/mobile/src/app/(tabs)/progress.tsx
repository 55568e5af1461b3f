export { Progress as default } from '../../screens/progress/Progress';
