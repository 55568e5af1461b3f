import { planTime, type SessionPlan } from '@velmo/training-engine';

/** Cardio, mobility and the like. */
export const isLight = (plan: SessionPlan): boolean => planTime(plan).kind === 'session';
