import type { MuscleId } from '@velmo/contracts';

/** The deltoid stands for one of three muscles here; which one, the exercise's name tells. */
type SourceMuscle = MuscleId | 'deltoid';

/** The tracked muscle behind each word of the sources, misspellings included; other muscles aren't tracked. */
const SOURCE_MUSCLES: Readonly<Record<string, SourceMuscle>> = {
  'Anterior deltoid': 'deltoid',
  'Biceps brachii': 'biceps',
  'Biceps femoris': 'hamstrings',
  Brachialis: 'biceps',
  Gastrocnemius: 'calves',
  'Gluteus maximus': 'glutes',
  'Latissimus dorsi': 'lats',
  'Obliquus externus abdominis': 'obliques',
  'Pectoralis major': 'chest',
  'Quadriceps femoris': 'quadriceps',
  'Rectus abdominis': 'abs',
  Soleus: 'calves',
  Trapezius: 'traps',
  'Triceps brachii': 'triceps',

  abdominals: 'abs',
  abductors: 'hip_abductors',
  abs: 'abs',
  adductors: 'adductors',
  arms: 'biceps',
  back: 'upper_back',
  biceps: 'biceps',
  bicpes: 'biceps',
  brachialis: 'biceps',
  calves: 'calves',
  chest: 'chest',
  core: 'abs',
  deltoids: 'deltoid',
  delts: 'deltoid',
  forearm: 'forearms',
  forearms: 'forearms',
  forerm: 'forearms',
  glutes: 'glutes',
  gluts: 'glutes',
  'grip muscles': 'forearms',
  groin: 'adductors',
  hamstring: 'hamstrings',
  hamstrings: 'hamstrings',
  'hip abductors': 'hip_abductors',
  'inner thighs': 'adductors',
  'lateral deltoid': 'deltoid_lateral',
  lats: 'lats',
  'latissimus dorsi': 'lats',
  'lower abdominals': 'abs',
  'lower abs': 'abs',
  'lower back': 'spinal_erectors',
  'middle back': 'upper_back',
  obliques: 'obliques',
  pectorals: 'chest',
  'posterior deltoid': 'deltoid_posterior',
  quadriceps: 'quadriceps',
  quads: 'quadriceps',
  'rear deltoid': 'deltoid_posterior',
  'rear deltoids': 'deltoid_posterior',
  rhomboids: 'upper_back',
  shins: 'tibialis',
  should: 'deltoid',
  shoulders: 'deltoid',
  soleus: 'calves',
  spine: 'spinal_erectors',
  trapezius: 'traps',
  traps: 'traps',
  triceps: 'triceps',
  'upper back': 'upper_back',
  'upper chest': 'chest',
  wrists: 'forearms',
  'wrist extensors': 'forearms',
  'wrist flexors': 'forearms',
};

/** Pulls and rear raises work the back of the shoulder, raises to the side its middle. */
const REAR_NAME =
  /\brear\b(?!.*\b(?:lunge|drive)\b)|\brows?\b|\bface pulls?\b|\bpull[- ]?(?:ups?|downs?|aparts?)\b|\bchin[- ]?ups?\b|\b(?:reverse|back) fl(?:y|ys|yes?)\b|\bbent[- ]?over\b.*\b(?:raises?|lateral|fl(?:y|ys|yes?))\b/;
const LATERAL_NAME = /\blateral\b|\bside\b|\bupright\b|\bhigh pull\b|\by[- ]raises?\b/;

/** The tracked muscles that a source names for an exercise, each once, in the source's order. */
export function sourceMuscles(words: readonly string[], normalName: string): MuscleId[] {
  const muscles = words.flatMap((word) => {
    const muscle = SOURCE_MUSCLES[word];
    if (muscle === undefined) return [];
    return muscle === 'deltoid' ? deltoidHead(normalName) : muscle;
  });
  return [...new Set(muscles)];
}

function deltoidHead(normalName: string): MuscleId {
  if (/\bupright\b/.test(normalName)) return 'deltoid_lateral';
  if (REAR_NAME.test(normalName)) return 'deltoid_posterior';
  return LATERAL_NAME.test(normalName) ? 'deltoid_lateral' : 'deltoid_anterior';
}
