/** Of gems and of trophies, on every ground. */
export const GEM_BLUE = '#8EB8FF';
export const TROPHY_GOLD = '#F2C14E';
