import type { CalisthenicsLadderId, CalisthenicsSkill, LocalizedText } from '@velmo/contracts';
import type { LadderRung } from '../../exercise';

/** What the user must reach on a ladder before a gate opens. */
export type LadderRequirement = {
  readonly ladder: CalisthenicsLadderId;
  /** The step to stand on, or past. */
  readonly atLeast: string;
  /** The best result to have shown there: reps, or seconds of a hold. */
  readonly minBest?: number;
};

/** Locks a ladder from a step on; without `from` the whole ladder. */
export type LadderGate = {
  readonly from?: string;
  readonly requires: readonly LadderRequirement[];
  readonly why: LocalizedText;
};

export type LadderStep = {
  readonly exerciseId: string;
  /** Share of the bodyweight that the exercise moves. */
  readonly bodyweightFraction?: number;
} & Pick<LadderRung, 'type' | 'target' | 'exit' | 'straightArm' | 'optional' | 'weighted'>;

/** Exercises that lead from one to the next, easiest first. */
export type CalisthenicsLadder = {
  readonly id: CalisthenicsLadderId;
  readonly kind: 'strength' | 'core' | 'skill';
  readonly skill?: CalisthenicsSkill;
  readonly title: LocalizedText;
  readonly summary: LocalizedText;
  readonly gate?: LadderGate;
  readonly stepGates?: readonly LadderGate[];
  readonly steps: readonly LadderStep[];
};

const AFTER_PUSH_UPS: Omit<LadderGate, 'from'> = {
  requires: [{ ladder: 'push', atLeast: 'pushup' }],
  why: { ar: 'الأول اتقن الضغط الكامل.', en: 'Learn full push-ups with good form first.' },
};

/** Levels are stored as places in these lists, so their order never changes without a migration. */
export const CALISTHENICS_LADDERS: readonly CalisthenicsLadder[] = Object.freeze([
  {
    id: 'push',
    kind: 'strength',
    title: { ar: 'ضغط', en: 'Push-up' },
    summary: { ar: 'من ضغط الحيطة لحد ضغط إيد واحدة.', en: 'From wall push-ups to the one-arm push-up.' },
    steps: [
      { exerciseId: 'wall_pushup', type: 'reps', target: [10, 20], exit: 20, bodyweightFraction: 0.25 },
      { exerciseId: 'incline_pushup', type: 'reps', target: [8, 15], exit: 15, bodyweightFraction: 0.45 },
      { exerciseId: 'knee_pushup', type: 'reps', target: [8, 15], exit: 15, bodyweightFraction: 0.49 },
      { exerciseId: 'pushup', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.64 },
      { exerciseId: 'diamond_pushup', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.66 },
      {
        exerciseId: 'decline_pushup',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.72,
        optional: true,
      },
      {
        exerciseId: 'ring_pushup',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.64,
        optional: true,
      },
      { exerciseId: 'archer_pushup', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.72 },
      {
        exerciseId: 'pseudo_planche_pushup',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.75,
      },
      { exerciseId: 'one_arm_pushup', type: 'reps', target: [3, 6], exit: 6, bodyweightFraction: 0.75 },
    ],
  },
  {
    id: 'pull',
    kind: 'strength',
    title: { ar: 'عقلة', en: 'Pull-up' },
    summary: {
      ar: 'من التعلّق في العقلة لحد العقلة بإيد واحدة.',
      en: 'From hanging on a bar to the one-arm pull-up.',
    },
    stepGates: [
      {
        from: 'one_arm_negative_chinup',
        requires: [{ ladder: 'pull', atLeast: 'pullup', minBest: 15 }],
        why: {
          ar: 'اوصل الأول لـ١٥ عدّة عقلة مظبوطة، وبعدها ابدأ تمارين الإيد الواحدة.',
          en: 'Build up to 15 pull-ups with good form before you start one-arm exercises.',
        },
      },
    ],
    steps: [
      { exerciseId: 'wger_182', type: 'hold', target: [15, 30], exit: 30 },
      { exerciseId: 'scapular_pullup', type: 'reps', target: [5, 10], exit: 10, bodyweightFraction: 0.95 },
      { exerciseId: 'flexed_arm_hang', type: 'hold', target: [10, 20], exit: 20, bodyweightFraction: 0.95 },
      { exerciseId: 'negative_pullup', type: 'eccentric', target: [3, 5], exit: 5, bodyweightFraction: 0.95 },
      {
        exerciseId: 'band_assisted_pullup',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.7,
        optional: true,
      },
      { exerciseId: 'chin_up', type: 'reps', target: [3, 8], exit: 8, bodyweightFraction: 0.95 },
      { exerciseId: 'pullup', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.95 },
      {
        exerciseId: 'weighted_pullup',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.95,
        weighted: true,
      },
      { exerciseId: 'l_sit_pullup', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.95 },
      { exerciseId: 'archer_pullup', type: 'reps', target: [3, 6], exit: 6, bodyweightFraction: 0.95 },
      {
        exerciseId: 'one_arm_negative_chinup',
        type: 'eccentric',
        target: [1, 3],
        exit: 3,
        bodyweightFraction: 0.95,
      },
      { exerciseId: 'one_arm_pullup', type: 'reps', target: [1, 3], exit: 3, bodyweightFraction: 0.95 },
    ],
  },
  {
    id: 'row',
    kind: 'strength',
    title: { ar: 'سحب أفقي', en: 'Row' },
    summary: { ar: 'من السحب بالفوطة لحد سحب الفرونت ليفر.', en: 'From towel rows to front lever rows.' },
    steps: [
      {
        exerciseId: 'door_towel_row',
        type: 'reps',
        target: [8, 12],
        exit: 12,
        bodyweightFraction: 0.4,
        optional: true,
      },
      {
        exerciseId: 'ring_row',
        type: 'reps',
        target: [8, 12],
        exit: 12,
        bodyweightFraction: 0.45,
        optional: true,
      },
      { exerciseId: 'inverted_row', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.68 },
      {
        exerciseId: 'feet_elevated_inverted_row',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.72,
      },
      { exerciseId: 'archer_row', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.72 },
      {
        exerciseId: 'tuck_front_lever_row',
        type: 'reps',
        target: [3, 6],
        exit: 6,
        bodyweightFraction: 0.95,
        straightArm: true,
      },
    ],
  },
  {
    id: 'dip',
    kind: 'strength',
    title: { ar: 'متوازي', en: 'Dip' },
    summary: { ar: 'من المتوازي على البنش لحد المتوازي على الحلقات.', en: 'From bench dips to ring dips.' },
    steps: [
      {
        exerciseId: 'bench_dip',
        type: 'reps',
        target: [8, 15],
        exit: 15,
        bodyweightFraction: 0.5,
        optional: true,
      },
      {
        exerciseId: 'parallel_bar_support_hold',
        type: 'hold',
        target: [10, 30],
        exit: 30,
        bodyweightFraction: 0.95,
      },
      { exerciseId: 'negative_dip', type: 'eccentric', target: [3, 5], exit: 5, bodyweightFraction: 0.95 },
      {
        exerciseId: 'band_assisted_dip',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.7,
        optional: true,
      },
      { exerciseId: 'dip', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.95 },
      {
        exerciseId: 'weighted_dip',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.95,
        weighted: true,
      },
      {
        exerciseId: 'straight_bar_dip',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.95,
        optional: true,
      },
      {
        exerciseId: 'ring_dip',
        type: 'reps',
        target: [5, 8],
        exit: 8,
        bodyweightFraction: 0.95,
        optional: true,
      },
      {
        exerciseId: 'ring_dip_rto',
        type: 'reps',
        target: [3, 6],
        exit: 6,
        bodyweightFraction: 0.95,
        optional: true,
      },
    ],
  },
  {
    id: 'squat',
    kind: 'strength',
    title: { ar: 'سكوات', en: 'Squat' },
    summary: { ar: 'من سكوات بسند لحد البيستول.', en: 'From supported squats to the pistol squat.' },
    steps: [
      { exerciseId: 'assisted_squat', type: 'reps', target: [8, 15], exit: 15, bodyweightFraction: 0.6 },
      { exerciseId: 'bodyweight_squat', type: 'reps', target: [10, 20], exit: 20, bodyweightFraction: 0.86 },
      { exerciseId: 'split_squat', type: 'reps', target: [6, 12], exit: 12, bodyweightFraction: 0.86 },
      {
        exerciseId: 'bodyweight_bulgarian_split_squat',
        type: 'reps',
        target: [5, 10],
        exit: 10,
        bodyweightFraction: 0.86,
      },
      { exerciseId: 'archer_squat', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.88 },
      { exerciseId: 'box_pistol_squat', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.9 },
      { exerciseId: 'shrimp_squat', type: 'reps', target: [3, 8], exit: 8, bodyweightFraction: 0.92 },
      { exerciseId: 'pistol_squat', type: 'reps', target: [3, 8], exit: 8, bodyweightFraction: 0.92 },
    ],
  },
  {
    id: 'hinge',
    kind: 'strength',
    title: { ar: 'الفخد الخلفي', en: 'Hamstrings' },
    summary: { ar: 'من جسر الحوض لحد النورديك.', en: 'From glute bridges to the Nordic curl.' },
    steps: [
      { exerciseId: 'glute_bridge', type: 'reps', target: [10, 20], exit: 20, bodyweightFraction: 0.5 },
      {
        exerciseId: 'single_leg_glute_bridge',
        type: 'reps',
        target: [8, 15],
        exit: 15,
        bodyweightFraction: 0.5,
      },
      {
        exerciseId: 'bodyweight_single_leg_rdl',
        type: 'reps',
        target: [8, 12],
        exit: 12,
        bodyweightFraction: 0.6,
      },
      {
        exerciseId: 'slider_hamstring_curl',
        type: 'reps',
        target: [6, 12],
        exit: 12,
        bodyweightFraction: 0.35,
      },
      { exerciseId: 'nordic_negative', type: 'eccentric', target: [3, 6], exit: 6, bodyweightFraction: 0.7 },
      { exerciseId: 'nordic_curl', type: 'reps', target: [3, 6], exit: 6, bodyweightFraction: 0.7 },
    ],
  },
  {
    id: 'overhead',
    kind: 'strength',
    title: { ar: 'دفع فوق الراس', en: 'Overhead push' },
    summary: {
      ar: 'من الضغط وحوضك مرفوع، لحد الضغط في وقفة الإيدين من غير حيطة.',
      en: 'From pike push-ups to the freestanding handstand push-up.',
    },
    gate: {
      from: 'wall_hspu_negative',
      requires: [{ ladder: 'handstand', atLeast: 'chest_to_wall_handstand' }],
      why: {
        ar: 'اتعلّم الأول تثبت في وقفة الإيدين وصدرك للحيطة.',
        en: 'First learn to hold a handstand with your chest to the wall.',
      },
    },
    stepGates: [
      { from: 'pike_pushup', ...AFTER_PUSH_UPS },
      {
        from: 'freestanding_hspu',
        requires: [{ ladder: 'handstand', atLeast: 'freestanding_handstand', minBest: 15 }],
        why: {
          ar: 'اتعلّم الأول تثبت ١٥ ثانية في وقفة الإيدين من غير حيطة.',
          en: 'First learn to hold a handstand for 15 seconds without a wall.',
        },
      },
    ],
    steps: [
      { exerciseId: 'pike_pushup', type: 'reps', target: [5, 10], exit: 10, bodyweightFraction: 0.66 },
      { exerciseId: 'elevated_pike_pushup', type: 'reps', target: [5, 8], exit: 8, bodyweightFraction: 0.77 },
      {
        exerciseId: 'wall_hspu_negative',
        type: 'eccentric',
        target: [3, 5],
        exit: 5,
        bodyweightFraction: 0.95,
      },
      { exerciseId: 'handstand_pushup', type: 'reps', target: [3, 6], exit: 6, bodyweightFraction: 0.95 },
      { exerciseId: 'freestanding_hspu', type: 'reps', target: [1, 5], exit: 5, bodyweightFraction: 0.95 },
    ],
  },
  {
    id: 'l_sit',
    kind: 'core',
    title: { ar: 'إل سيت', en: 'L-sit' },
    summary: { ar: 'من الإل سيت بسند لحد الڤي سيت.', en: 'From a supported L-sit to the V-sit.' },
    stepGates: [
      {
        from: 'tuck_v_sit',
        requires: [{ ladder: 'dip', atLeast: 'dip', minBest: 10 }],
        why: {
          ar: 'الڤي سيت محتاج كتاف قوية: اوصل الأول لـ١٠ عدّات متوازي مظبوطة.',
          en: 'V-sits need strong shoulders: build up to 10 dips with good form first.',
        },
      },
    ],
    steps: [
      { exerciseId: 'foot_supported_l_sit', type: 'hold', target: [10, 30], exit: 30 },
      { exerciseId: 'tuck_l_sit', type: 'hold', target: [10, 20], exit: 20 },
      { exerciseId: 'one_leg_l_sit', type: 'hold', target: [8, 15], exit: 15 },
      { exerciseId: 'l_sit', type: 'hold', target: [5, 15], exit: 15 },
      { exerciseId: 'tuck_v_sit', type: 'hold', target: [3, 10], exit: 10 },
      { exerciseId: 'straddle_v_sit', type: 'hold', target: [3, 8], exit: 8 },
      { exerciseId: 'v_sit', type: 'hold', target: [3, 10], exit: 10 },
    ],
  },
  {
    id: 'hanging',
    kind: 'core',
    title: { ar: 'رفع الرجلين وانت متعلق', en: 'Hanging leg raise' },
    summary: {
      ar: 'من رفع الركب وانت متعلّق لحد تحريك الرجلين يمين وشمال.',
      en: 'From hanging knee raises to windshield wipers.',
    },
    steps: [
      { exerciseId: 'hanging_knee_raise', type: 'reps', target: [8, 12], exit: 12 },
      { exerciseId: 'hanging_leg_raise', type: 'reps', target: [8, 12], exit: 12 },
      { exerciseId: 'toes_to_bar', type: 'reps', target: [5, 10], exit: 10 },
      { exerciseId: 'wger_1743', type: 'reps', target: [4, 8], exit: 8 },
    ],
  },
  {
    id: 'core',
    kind: 'core',
    title: { ar: 'بطن وجذع', en: 'Core' },
    summary: { ar: 'من الديد باج لحد الدراجون فلاج.', en: 'From the dead bug to the dragon flag.' },
    steps: [
      { exerciseId: 'dead_bug', type: 'reps', target: [8, 12], exit: 12 },
      { exerciseId: 'plank', type: 'hold', target: [20, 60], exit: 60 },
      { exerciseId: 'hollow_hold', type: 'hold', target: [15, 45], exit: 45 },
      { exerciseId: 'ab_wheel_rollout', type: 'reps', target: [6, 12], exit: 12, optional: true },
      { exerciseId: 'tuck_dragon_flag', type: 'reps', target: [5, 8], exit: 8 },
      { exerciseId: 'dragon_flag_negative', type: 'eccentric', target: [3, 5], exit: 5 },
      { exerciseId: 'dragon_flag', type: 'reps', target: [3, 6], exit: 6 },
    ],
  },
  {
    id: 'handstand',
    kind: 'skill',
    skill: 'handstand',
    title: { ar: 'وقفة على الإيدين', en: 'Handstand' },
    summary: {
      ar: 'بلانك ورجلك على الحيطة، ومشي عليها، ووقفة على الإيدين بسند الحيطة، وبعدين من غير سند.',
      en: 'Wall plank, wall walk, wall handstand, freestanding handstand.',
    },
    stepGates: [{ from: 'wall_walk', ...AFTER_PUSH_UPS }],
    steps: [
      { exerciseId: 'wall_plank', type: 'hold', target: [20, 45], exit: 45 },
      { exerciseId: 'wall_walk', type: 'reps', target: [3, 6], exit: 6, bodyweightFraction: 0.9 },
      { exerciseId: 'chest_to_wall_handstand', type: 'hold', target: [20, 60], exit: 60 },
      { exerciseId: 'freestanding_handstand', type: 'practice', target: [5, 30], exit: 30 },
    ],
  },
  {
    id: 'front_lever',
    kind: 'skill',
    skill: 'front_lever',
    title: { ar: 'فرونت ليفر', en: 'Front lever' },
    summary: {
      ar: 'ركب مضمومة، ضهر مفرود، رجل واحدة، نص مفرود، رجلين مفتوحة، فرونت ليفر كامل.',
      en: 'Tuck, advanced tuck, one leg, half layout, straddle, full front lever.',
    },
    gate: {
      requires: [{ ladder: 'pull', atLeast: 'pullup', minBest: 5 }],
      why: { ar: 'اوصل الأول لـ٥ عدّات عقلة مظبوطة.', en: 'Build up to 5 pull-ups with good form first.' },
    },
    steps: [
      { exerciseId: 'tuck_front_lever', type: 'hold', target: [5, 15], exit: 15, straightArm: true },
      { exerciseId: 'adv_tuck_front_lever', type: 'hold', target: [5, 12], exit: 12, straightArm: true },
      { exerciseId: 'one_leg_front_lever', type: 'hold', target: [5, 10], exit: 10, straightArm: true },
      { exerciseId: 'half_layout_front_lever', type: 'hold', target: [5, 10], exit: 10, straightArm: true },
      { exerciseId: 'straddle_front_lever', type: 'hold', target: [5, 10], exit: 10, straightArm: true },
      { exerciseId: 'front_lever', type: 'hold', target: [3, 10], exit: 10, straightArm: true },
    ],
  },
  {
    id: 'back_lever',
    kind: 'skill',
    skill: 'back_lever',
    title: { ar: 'باك ليفر', en: 'Back lever' },
    summary: {
      ar: 'التعلّق ودراعاتك وراك، لف الجسم لورا وانت متعلّق، ركب مضمومة، ضهر مفرود، رجلين مفتوحة، باك ليفر كامل.',
      en: 'German hang, skin the cat, tuck, advanced tuck, straddle, full back lever.',
    },
    gate: {
      requires: [
        { ladder: 'pull', atLeast: 'chin_up', minBest: 5 },
        { ladder: 'push', atLeast: 'pushup', minBest: 20 },
      ],
      why: {
        ar: 'اوصل الأول لـ٥ عدّات عقلة بقبضة معكوسة و٢٠ ضغطة، عشان كتافك تستحمل.',
        en: 'Work up to 5 chin-ups and 20 push-ups first, so that your shoulders are ready.',
      },
    },
    steps: [
      { exerciseId: 'german_hang', type: 'hold', target: [10, 30], exit: 30, straightArm: true },
      { exerciseId: 'skin_the_cat', type: 'reps', target: [3, 5], exit: 5, straightArm: true },
      { exerciseId: 'tuck_back_lever', type: 'hold', target: [5, 15], exit: 15, straightArm: true },
      { exerciseId: 'adv_tuck_back_lever', type: 'hold', target: [5, 12], exit: 12, straightArm: true },
      { exerciseId: 'straddle_back_lever', type: 'hold', target: [5, 10], exit: 10, straightArm: true },
      { exerciseId: 'back_lever', type: 'hold', target: [3, 10], exit: 10, straightArm: true },
    ],
  },
  {
    id: 'planche',
    kind: 'skill',
    skill: 'planche',
    title: { ar: 'بلانش', en: 'Planche' },
    summary: {
      ar: 'ميل لقدام، وقفة الضفدعة، ركب مضمومة، ضهر مفرود، رجلين مفتوحة، بلانش كامل.',
      en: 'Planche lean, frog stand, tuck, advanced tuck, straddle, full planche.',
    },
    gate: AFTER_PUSH_UPS,
    stepGates: [
      {
        from: 'tuck_planche',
        requires: [
          { ladder: 'push', atLeast: 'pushup', minBest: 20 },
          { ladder: 'dip', atLeast: 'dip', minBest: 10 },
        ],
        why: {
          ar: 'قبل ما تبدأ البلانش بركب مضمومة للصدر، اوصل لـ٢٠ ضغطة و١٠ عدّات متوازي مظبوطة.',
          en: 'Build up to 20 push-ups and 10 dips with good form before you start the tuck planche.',
        },
      },
      {
        from: 'straddle_planche',
        requires: [
          { ladder: 'planche', atLeast: 'tuck_planche', minBest: 12 },
          { ladder: 'handstand', atLeast: 'freestanding_handstand', minBest: 5 },
        ],
        why: {
          ar: 'اوصل الأول لثبات ١٢ ثانية في البلانش وركبك مضمومة لصدرك، و٥ ثواني في الوقفة على الإيدين من غير حيطة.',
          en: 'Work up to a 12-second tuck planche and a 5-second freestanding handstand first.',
        },
      },
    ],
    steps: [
      { exerciseId: 'planche_lean', type: 'hold', target: [10, 30], exit: 30, straightArm: true },
      { exerciseId: 'frog_stand', type: 'hold', target: [10, 30], exit: 30 },
      { exerciseId: 'tuck_planche', type: 'hold', target: [5, 15], exit: 15, straightArm: true },
      { exerciseId: 'adv_tuck_planche', type: 'hold', target: [5, 12], exit: 12, straightArm: true },
      { exerciseId: 'straddle_planche', type: 'hold', target: [3, 10], exit: 10, straightArm: true },
      { exerciseId: 'planche', type: 'hold', target: [3, 8], exit: 8, straightArm: true },
    ],
  },
  {
    id: 'muscle_up',
    kind: 'skill',
    skill: 'muscle_up',
    title: { ar: 'ماسل أب', en: 'Muscle-up' },
    summary: {
      ar: 'عقلة لحد الصدر، نزول بطيء، ماسل أب بالنط، ماسل أب كامل.',
      en: 'Chest-to-bar pull-up, slow lowering, jumping muscle-up, full muscle-up.',
    },
    gate: {
      requires: [
        { ladder: 'pull', atLeast: 'pullup', minBest: 8 },
        { ladder: 'dip', atLeast: 'dip', minBest: 10 },
      ],
      why: {
        ar: 'اوصل الأول لـ٨ عدّات عقلة و١٠ عدّات متوازي بأداء مظبوط.',
        en: 'First build up to 8 pull-ups and 10 dips with good form.',
      },
    },
    steps: [
      { exerciseId: 'chest_to_bar_pullup', type: 'reps', target: [3, 6], exit: 6, bodyweightFraction: 0.95 },
      {
        exerciseId: 'negative_muscle_up',
        type: 'eccentric',
        target: [2, 4],
        exit: 4,
        bodyweightFraction: 0.95,
      },
      {
        exerciseId: 'jumping_muscle_up',
        type: 'reps',
        target: [3, 6],
        exit: 6,
        bodyweightFraction: 0.8,
        optional: true,
      },
      { exerciseId: 'muscle_up', type: 'reps', target: [1, 5], exit: 5, bodyweightFraction: 0.95 },
    ],
  },
  {
    id: 'human_flag',
    kind: 'skill',
    skill: 'human_flag',
    title: { ar: 'هيومن فلاج', en: 'Human flag' },
    summary: {
      ar: 'بلانك جانبي، فلاج عمودي، ركب مضمومة، نزول بطيء، رجلين مفتوحة، فلاج كامل.',
      en: 'Side plank, vertical flag, tuck, slow lowering, straddle, full flag.',
    },
    gate: {
      from: 'vertical_flag',
      requires: [
        { ladder: 'pull', atLeast: 'pullup', minBest: 8 },
        { ladder: 'push', atLeast: 'pushup', minBest: 20 },
      ],
      why: {
        ar: 'محتاج ٨ عدّات عقلة و٢٠ عدّة ضغط الأول. لحد ما توصل، البلانك الجانبي بيجهّزك.',
        en: 'Work up to 8 pull-ups and 20 push-ups first. Until then, the side plank gets you ready.',
      },
    },
    steps: [
      { exerciseId: 'side_plank', type: 'hold', target: [20, 45], exit: 45 },
      { exerciseId: 'vertical_flag', type: 'hold', target: [5, 15], exit: 15, straightArm: true },
      { exerciseId: 'tuck_human_flag', type: 'hold', target: [3, 10], exit: 10, straightArm: true },
      { exerciseId: 'human_flag_negative', type: 'eccentric', target: [2, 4], exit: 4, straightArm: true },
      { exerciseId: 'straddle_human_flag', type: 'hold', target: [3, 10], exit: 10, straightArm: true },
      { exerciseId: 'human_flag', type: 'hold', target: [3, 10], exit: 10, straightArm: true },
    ],
  },
]);
