/** The figure looks the same in both themes. */
export const BODY_COLORS = Object.freeze({
  body: '#EEEAE2',
  hair: '#B9B3A6',
  face: '#4F5550',
  /** Between the muscles. */
  seam: '#FBF9F5',
});

/** Muscles that help. */
export const SECONDARY_COLOR = '#9CC9FF';

/** What an exercise works, and what helps. */
export const ACTIVATION_COLORS = Object.freeze({ primary: '#D42A20', secondary: '#F5A898' });
