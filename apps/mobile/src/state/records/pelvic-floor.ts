export {
  PELVIC_FLOOR_SITUATIONS,
  type PelvicFloorFocus,
  type PelvicFloorSession,
  type PelvicFloorSettings,
  type PelvicFloorSituation,
} from '@velmo/training-engine';
