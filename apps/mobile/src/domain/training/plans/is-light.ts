export { isLightPlan as isLight } from '@velmo/training-engine';
