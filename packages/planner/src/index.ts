export { checkedDays } from './checked-days';
export { isForOneDay, planDays } from './plan-days';
export { readPlanningRequest, type UsualTraining } from './planning-request';
