/**
 * Names that gyms take from a person, each beside the plain name that this catalog uses. Every entry is a
 * closed piece of a pattern, to stand anywhere inside a rule that reads English names in lower case.
 */
export const GYM_NAMES = Object.freeze({
  /** Pressing the arms out while a cable or a band pulls from the side. */
  antiRotationPress: '(?:pallof|anti[- ]rotation press)',
  /** The bar held in the crooks of the elbows, for squats and carries. */
  elbowCrook: '(?:zercher|elbow[- ]crook)',
  /** The load hugged to the chest. */
  bearHugCarry: 'bear[- ]hug carry',
  /** Half close-grip press, half triceps extension. */
  barToThroatPress: '(?:jm (?:bench )?press|bar[- ]to[- ]throat (?:triceps )?press)',
  /** Lying, with the elbows out and the dumbbells lowered to the chest. */
  elbowsOutTricepsPress: 'tate press',
  /** An overhead press out of the bottom of a squat. */
  squatBottomPress: '(?:sots press|squat[- ]bottom press)',
  /** A dumbbell shoulder press in which the palms turn. */
  rotatingPress: '(?:arnold press|rotating (?:dumbbell )?press)',
  /** A shoulder press that passes from the front of the head to the back. */
  frontToBackPress: 'bradford',
  /** An overhead press while sitting on the floor. */
  seatedFloorPress: '\\bz press',
  /** A dumbbell shoulder press that never straightens the elbows. */
  unlockedShoulderPress: 'scott press',
  /** Plates squeezed between the palms. */
  plateSqueezePress: 'svend',
  /** A bench press with the legs stretched out. */
  legsOutBenchPress: 'larsen',
  /** Palms up on the way up, down on the way down. */
  turnOverCurl: 'zottman',
  /** Straight arms from the hips to overhead. */
  hipToOverheadRaise: '\\blu raise',
  /** A heavy one-arm dumbbell row with some swing. */
  heavyOneArmRow: 'kroc',
  /** From a straddle hold between the arms up to a handstand. */
  straddleHandstandPress: 'stalder',
  pelvicFloorContraction: 'kegels?',
  pelvicFloorContractionArabic: 'كي[جغ]ي?ل',
});

/** Finds any of the given pieces of a pattern in a name. */
export const namePattern = (...alternatives: readonly string[]): RegExp => new RegExp(alternatives.join('|'));
