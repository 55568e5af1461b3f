export { TrainingStyleScreen as default } from '../screens/training/style/TrainingStyleScreen';
