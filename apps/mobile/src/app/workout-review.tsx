export { WorkoutReview as default } from '../screens/recap/WorkoutReview';
