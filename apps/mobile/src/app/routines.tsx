export { RoutinesScreen as default } from '../screens/training/routines/RoutinesScreen';
