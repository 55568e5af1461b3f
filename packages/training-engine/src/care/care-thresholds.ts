// Pain is rated from 0 to 10.

export const CARE_MIN_SESSION_MINUTES = 10;
/** The shortest closing walk of a gentle day. */
export const CARE_MIN_WALK_SECONDS = 300;

/** What a stage needs before the next one. */
export const CARE_ADVANCE_MIN_SESSIONS = 6;
export const CARE_ADVANCE_MIN_DAYS = 14;
/** The highest pain after a session that went well. */
export const CARE_GREEN_MAX_PAIN = 3;

/** Pain after a session, or its rise, that counts as a flare. */
export const CARE_EASE_PAIN = 5;
export const CARE_FLARE_RISE = 2;
/** Pain after a session that halts care. */
export const CARE_STOP_PAIN = 7;
/** Pain before a session that halts care; the day is better spent resting. */
export const CARE_REST_DAY_PAIN = 8;
/** Pain before a session from which a gentle day is offered. */
export const CARE_GENTLE_DAY_PAIN = 6;

/** Pain that lasts so long belongs before a professional. */
export const CARE_REVIEW_AFTER_DAYS = 42;
/** The safety questions are asked again after this time. */
export const CARE_RESCREEN_DAYS = 90;
