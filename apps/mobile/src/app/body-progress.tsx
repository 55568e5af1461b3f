export { BodyProgress as default } from '../screens/body/progress/BodyProgress';
