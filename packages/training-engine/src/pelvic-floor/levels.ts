/**
 * Gives the five levels of the practice, from short holds lying down to long ones standing, and
 * turns any number into one of them. The plan of a set is built from these counts and seconds, so
 * a change here also changes how long a set must last to be logged.
 */
export type PelvicFloorLevel = {
  readonly level: number;
  readonly position: 'lying' | 'sitting' | 'standing';
  readonly holdSeconds: number;
  /** The pause after a long hold. */
  readonly relaxSeconds: number;
  readonly holds: number;
  /** How many quick squeezes. */
  readonly quick: number;
  readonly quickRelaxSeconds: number;
  /** How many squeezes before a cough. */
  readonly knack: number;
};

const LEVEL_1: PelvicFloorLevel = {
  level: 1,
  position: 'lying',
  holdSeconds: 3,
  relaxSeconds: 6,
  holds: 5,
  quick: 5,
  quickRelaxSeconds: 3,
  knack: 0,
};

/**
 * Level n has to stand at place n - 1, as pelvicLevel looks it up by place.
 */
export const PELVIC_FLOOR_LEVELS: readonly PelvicFloorLevel[] = Object.freeze<PelvicFloorLevel[]>([
  LEVEL_1,
  {
    level: 2,
    position: 'sitting',
    holdSeconds: 5,
    relaxSeconds: 5,
    holds: 6,
    quick: 8,
    quickRelaxSeconds: 2,
    knack: 0,
  },
  {
    level: 3,
    position: 'sitting',
    holdSeconds: 7,
    relaxSeconds: 7,
    holds: 8,
    quick: 10,
    quickRelaxSeconds: 2,
    knack: 3,
  },
  {
    level: 4,
    position: 'standing',
    holdSeconds: 10,
    relaxSeconds: 10,
    holds: 8,
    quick: 10,
    quickRelaxSeconds: 2,
    knack: 3,
  },
  {
    level: 5,
    position: 'standing',
    holdSeconds: 10,
    relaxSeconds: 10,
    holds: 10,
    quick: 10,
    quickRelaxSeconds: 2,
    knack: 5,
  },
]);

/** The level nearest to a number, whatever was stored. */
export function pelvicLevel(level: number): PelvicFloorLevel {
  // 2.5 becomes 3 and 7 becomes 5. 0.4 rounds to 0 and looks at place -1, and NaN stays NaN;
  // neither finds a row, so both end at level 1.
  const nearest = Math.min(Math.round(level), PELVIC_FLOOR_LEVELS.length);
  return PELVIC_FLOOR_LEVELS[nearest - 1] ?? LEVEL_1;
}
