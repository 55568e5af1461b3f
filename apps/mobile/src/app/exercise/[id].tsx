export { ExerciseDetails as default } from '../../screens/exercise/ExerciseDetails';
