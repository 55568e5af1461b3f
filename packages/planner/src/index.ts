export { checkedDays } from './checked-days';
export { isForOneDay, planDays } from './plan-days';
export { readPlanningRequest, type SoundRequest, soundRequest, type UsualTraining } from './planning-request';
export { workoutAgain } from './workout-again';
