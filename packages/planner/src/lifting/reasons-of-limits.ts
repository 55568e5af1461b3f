/*
 * Tests today's profile, adjustments and request against a fixed table of conditions, and returns
 * a token for each that holds, or an empty list.
 */
import { activeCareMode, type ReasonToken } from '@velmo/training-engine';
import { hurtsToday, type Today } from '../today';
import { isShortSession } from './short-sessions';

/** What kept exercises out of the session, for the user to know. */
export function reasonsOfLimits(today: Today): ReasonToken[] {
  const { profile, adjustments, isFirst, request } = today;
  // Takes any string, so a misspelt kind still compiles and just finds nothing.
  const hasAdjustment = (kind: string) => adjustments.some((adjustment) => adjustment.kind === kind);
  const codes = {
    CARE_AREAS_PROTECTED: activeCareMode(profile) !== null,
    INJURY_REGION_PROTECTED: hasAdjustment('injury'),
    PAIN_MOVEMENT_EXCLUDED: hurtsToday(today),
    EXERCISES_AVOIDED_BY_REQUEST: hasAdjustment('avoidExercise'),
    CROWDED_GYM_FLEXIBLE_PICKS: isFirst && request.options.crowdedGym === true,
    SHORT_SESSION_PRIORITIZED_ESSENTIALS: isShortSession(profile.durationMinutes),
  };
  // Tokens keep the order of the keys above: an injury comes before a short session.
  return Object.entries(codes).flatMap(([code, holds]) => (holds ? [{ code }] : []));
}
