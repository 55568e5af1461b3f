// Pain is rated from 0 to 10.

export const CARE_MIN_SESSION_MINUTES = 10;
/** The shortest closing walk of a gentle day. */
export const CARE_MIN_WALK_SECONDS = 300;

/** What a stage needs before the next one. */
export const CARE_ADVANCE_MIN_SESSIONS = 6;
export const CARE_ADVANCE_MIN_DAYS = 14;
/** The highest pain with which a session is done as planned, and after which it went well. What lies above asks for less. */
export const CARE_GREEN_MAX_PAIN = 3;
/** Pain before or after a session from which there is none: it rests, and wants a doctor when it stays. */
export const CARE_STOP_PAIN = 7;

/** Pain after a session, or its rise, that counts as a flare. */
export const CARE_EASE_PAIN = 5;
export const CARE_FLARE_RISE = 2;

/** Pain that lasts so long belongs before a professional. */
export const CARE_REVIEW_AFTER_DAYS = 42;
/** The safety questions are asked again after this time. */
export const CARE_RESCREEN_DAYS = 90;
