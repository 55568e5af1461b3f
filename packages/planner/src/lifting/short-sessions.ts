const SHORT_MINUTES = 30;
const VERY_SHORT_MINUTES = 20;

/** In sessions this short nobody has time for long rests. */
export const isShortSession = (minutes: number): boolean => minutes <= SHORT_MINUTES;

/** Nor for many sets, or for one side after the other. */
export const isVeryShortSession = (minutes: number): boolean => minutes <= VERY_SHORT_MINUTES;
