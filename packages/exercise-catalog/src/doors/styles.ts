export {
  CALISTHENICS_EQUIPMENT,
  CALISTHENICS_KIT_IDS,
  CALISTHENICS_PARK_TEMPLATE,
  HOME_BAR_TEMPLATE,
} from '../styles/calisthenics/kit';
export {
  CALISTHENICS_KIT_TWINS,
  CALISTHENICS_SKILLS,
  calisthenicsLadder,
  type LadderPlace,
  ladderStepOf,
  SKILL_HOLD_SET_SHARE,
} from '../styles/calisthenics/ladder-steps';
export {
  CALISTHENICS_LADDERS,
  type CalisthenicsLadder,
  type LadderGate,
  type LadderRequirement,
  type LadderStep,
} from '../styles/calisthenics/ladders';
export { CROSSFIT_BOX_TEMPLATE, CROSSFIT_EQUIPMENT, CROSSFIT_KIT } from '../styles/crossfit/kit';
export {
  CROSSFIT_MOVEMENTS,
  type CrossfitMovement,
  type CrossfitTag,
  crossfitMovement,
} from '../styles/crossfit/movements';
export {
  POWERLIFTING_EQUIPMENT,
  POWERLIFTING_GYM_EXTRAS,
  POWERLIFTING_KIT,
  POWERLIFTING_SUBSTITUTIONS,
  STRONGMAN_KIT,
} from '../styles/powerlifting/kit';
export {
  POWERLIFTING_EXERCISE_IDS,
  POWERLIFTING_MOVEMENTS,
  type PowerliftingMovement,
  powerliftingMovement,
} from '../styles/powerlifting/movements';
