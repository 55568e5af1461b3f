type Loads = Readonly<Record<string, number>>;

/**
 * What somebody lifts with exercises for the same work, for as many reps, each as its load is read: a dumbbell, the plates
 * of one side, the number on a stack. Rough, since bodies and machines differ; an exercise that fits none is left out.
 */
const GROUPS: readonly Loads[] = [
  {
    barbell_bench: 100,
    smith_bench: 95,
    decline_barbell_bench: 100,
    incline_barbell_bench: 80,
    close_grip_bench: 85,
    db_bench: 40,
    db_floor_press: 38,
    incline_db_press: 36,
    chest_press: 90,
    incline_machine_press: 65,
    plate_chest_press: 40,
    barbell_ohp: 63,
    smith_shoulder_press: 63,
    db_shoulder_press: 27,
    rotating_db_press: 25,
    machine_shoulder_press: 65,
    plate_shoulder_press: 25,
  },
  {
    barbell_row: 80,
    t_bar_row: 55,
    cable_row: 80,
    row_machine: 70,
    supported_machine_row: 65,
    high_row: 65,
    low_row: 65,
    plate_row: 32,
    single_db_row: 36,
    dataset_0292: 34,
    chest_supported_row: 30,
    db_bent_over_row: 30,
    lat_pulldown: 75,
    close_grip_pulldown: 75,
    plate_pulldown: 35,
  },
  {
    barbell_squat: 100,
    safety_bar_squat: 92,
    smith_squat: 90,
    front_squat: 78,
    leg_press: 180,
    horizontal_leg_press: 120,
    hack_squat: 38,
    v_squat: 42,
    pendulum_squat: 28,
    vertical_leg_press: 55,
    goblet_squat: 34,
    // With a dumbbell in each hand.
    dataset_0413: 24,
    db_split_squat: 15,
    bulgarian_split_squat: 14,
    db_walking_lunge: 14,
    db_step_up: 12,
  },
  {
    barbell_deadlift: 100,
    sumo_deadlift: 100,
    trap_bar_deadlift: 105,
    barbell_rdl: 75,
    db_rdl: 30,
    single_leg_rdl: 14,
    barbell_hip_thrust: 85,
    barbell_glute_bridge: 85,
    machine_hip_thrust: 35,
    db_hip_thrust: 50,
    cable_pull_through: 50,
  },
  { seated_leg_curl: 55, lying_leg_curl: 50, leg_curl: 50, standing_leg_curl: 22 },
  {
    standing_calf_raise: 90,
    donkey_calf_raise: 80,
    leg_press_calf_raise: 110,
    seated_calf_raise: 60,
    db_calf_raise: 24,
  },
  {
    barbell_curl: 36,
    ez_curl: 34,
    preacher_curl: 28,
    reverse_curl: 22,
    db_curl: 14,
    hammer_curl: 15,
    incline_db_curl: 12,
    concentration_curl: 12,
    db_spider_curl: 10,
    cable_curl: 34,
    cable_hammer_curl: 34,
    machine_biceps_curl: 28,
  },
  {
    triceps_pushdown: 34,
    cable_overhead_triceps: 28,
    machine_triceps_extension: 30,
    ez_skullcrusher: 28,
    barbell_skullcrusher: 28,
    db_skullcrusher: 10,
    db_triceps_extension: 18,
    db_kickback: 7,
  },
  { db_lateral_raise: 10, cable_lateral_raise: 9 },
  { pec_deck_fly: 50, db_fly: 14, incline_db_fly: 12 },
  { barbell_shrug: 100, db_shrug: 38 },
  { cable_crunch: 40, machine_ab_crunch: 40 },
];

/** The exercises whose loads tell that of another, with how many times theirs it is. */
export const relatedLifts = (exerciseId: string): readonly (readonly [id: string, times: number])[] => {
  const loads = GROUPS.find((group) => exerciseId in group) ?? {};
  const own = loads[exerciseId] ?? 0;
  return Object.entries(loads).flatMap(([id, load]) => (id === exerciseId ? [] : [[id, own / load]]));
};
