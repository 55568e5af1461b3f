import type { LocalizedText } from '@velmo/contracts';
import {
  activeCareMode,
  CARE_AREA_GROUPS,
  programAdjustmentEffects,
  type ReasonToken,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { bodyToday } from './body-today';

/** Tells why a day is as it is: no plan can spare what nobody has named. */
export const UNPLACED_PAIN_CODE = 'PAIN_PLACE_UNKNOWN';

export const PAIN_REST_TITLE: LocalizedText = {
  ar: 'راحة عشان فيه ألم',
  en: 'Rest, because something hurts',
};

export const asksWhatHurts = (reasons: readonly ReasonToken[]): boolean =>
  reasons.some(({ code }) => code === UNPLACED_PAIN_CODE);

/** Tells that somebody rests because an exercise hurt in their last workout. */
export const PAIN_REST_CODE = 'REST_AFTER_PAIN';

/** Tells that a care session was called off for the pain before it. */
export const STRONG_PAIN_CODE = 'REST_IN_STRONG_PAIN';

/** Whether the day is a rest because something hurts, be it known or not. */
export const isPainRest = (reasons: readonly ReasonToken[]): boolean =>
  asksWhatHurts(reasons) || reasons.some(({ code }) => code === PAIN_REST_CODE || code === STRONG_PAIN_CODE);

/** The setup asks whether anything hurts, and not what. A check-in since then has the last word. */
const toldOfPainInSetup = ({ feedback, feedbackReportedAtUtc }: AppState): boolean =>
  feedback.restRequested && feedbackReportedAtUtc === undefined;

/** Whether the user has said what hurts, for today or for longer. */
export const isPainPlaced = (state: AppState, now: string): boolean => {
  const body = bodyToday(state, now);
  const isCaredFor = activeCareMode(body)?.areas.some((area) => !WELL_AREAS.has(area)) ?? false;
  const isSpared =
    body.restrictedPatterns.length > 0 || programAdjustmentEffects(body, now).injuredRegions.size > 0;
  return isCaredFor || isSpared;
};

/** Who looks after these may have no pain there. */
const WELL_AREAS: ReadonlySet<string> = new Set(
  CARE_AREA_GROUPS.filter(({ id }) => id === 'posture' || id === 'general').flatMap(({ areas }) => areas),
);

/** Whether something hurts that plans don't know. */
export const hasUnplacedPain = (state: AppState, now: string): boolean =>
  toldOfPainInSetup(state) && !isPainPlaced(state, now);
