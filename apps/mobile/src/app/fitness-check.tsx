export { FitnessCheckScreen as default } from '../screens/fitness/FitnessCheckScreen';
