export { TrainingScreen as default } from '../../screens/training/TrainingScreen';
