import { activeCareMode, type ReasonToken } from '@velmo/training-engine';
import type { Today } from '../today';
import { isShortSession } from './short-sessions';

/** What kept exercises out of the session, for the user to know. */
export function reasonsOfLimits({ profile, adjustments, feedback, isFirst, request }: Today): ReasonToken[] {
  const hasAdjustment = (kind: string) => adjustments.some((adjustment) => adjustment.kind === kind);
  const pain = [...(feedback.painPatterns ?? []), ...(feedback.painMuscles ?? [])];
  const codes = {
    CARE_AREAS_PROTECTED: activeCareMode(profile) !== null,
    INJURY_REGION_PROTECTED: hasAdjustment('injury'),
    PAIN_MOVEMENT_EXCLUDED: pain.length > 0,
    EXERCISES_AVOIDED_BY_REQUEST: hasAdjustment('avoidExercise'),
    CROWDED_GYM_FLEXIBLE_PICKS: isFirst && request.options.crowdedGym === true,
    SHORT_SESSION_PRIORITIZED_ESSENTIALS: isShortSession(profile.durationMinutes),
  };
  return Object.entries(codes).flatMap(([code, holds]) => (holds ? [{ code }] : []));
}
