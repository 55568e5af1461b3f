import type { ExerciseRecord } from '@velmo/exercise-catalog/making';

/** Exercises that do more for their muscle than the usual choice, or less. */
export const EVIDENCE_PICKS: Readonly<Record<string, NonNullable<ExerciseRecord['evidencePick']>>> =
  Object.freeze({
    cable_overhead_triceps: 'favoured',
    db_triceps_extension: 'favoured',
    ez_skullcrusher: 'favoured',
    seated_leg_curl: 'favoured',
    leg_extension: 'favoured',
    incline_db_curl: 'favoured',
    preacher_curl: 'favoured',
    standing_calf_raise: 'favoured',
    donkey_calf_raise: 'favoured',
    cable_lateral_raise: 'favoured',
    machine_lateral_raise: 'favoured',
    pec_deck_fly: 'favoured',
    cable_fly: 'favoured',
    chest_supported_row: 'favoured',
    hack_squat: 'favoured',
    pendulum_squat: 'favoured',
    db_walking_lunge: 'favoured',
    db_kickback: 'downgraded',
  });
