export { TrainingModes as default } from '../screens/training-modes/TrainingModes';
