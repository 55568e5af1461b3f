export { checkedDays } from './checked-days';
export { firstDose, firstLoad } from './first-load';
export { leavesOut } from './lifting/left-out';
export { isGym } from './lifting/weights-at-home';
export { isForOneDay, planDays } from './plan-days';
export { readPlanningRequest, type SoundRequest, soundRequest, type UsualTraining } from './planning-request';
export { dayOfPlan } from './session-plan';
export { toldByPlan } from './told-by-plan';
export { workoutAgain } from './workout-again';
