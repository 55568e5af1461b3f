/** The accent of the profile area. */
export const PROFILE_VIOLET = '#B07CFF';
