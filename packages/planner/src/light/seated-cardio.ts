import { exerciseById } from '@velmo/exercise-catalog';
import type { SessionPlan } from '@velmo/training-engine';
import { plainBlock } from '../plain-block';
import { sessionPlan } from '../session-plan';
import type { Today } from '../today';

/** Quick and light, the arms forward and back in turn; where there are no bands, with the smallest dumbbells. */
const MOVES = [
  ['band_forward_punch', 'db_shoulder_press'],
  ['band_row', 'db_curl'],
  ['arm_circles'],
  ['band_pull_apart', 'rear_delt_fly', 'db_lateral_raise'],
  ['seated_knee_lift'],
];
const FEWEST_MOVES = 3;
const WORK_SECONDS = 40;
const TRANSITION_SECONDS = 15;
const ROUND_REST_SECONDS = 60;
const FEWEST_ROUNDS = 2;
const MOST_ROUNDS = 6;
const TARGET_RIR = 5;

/** What raises the pulse of who can neither walk nor ride; null with too little to take turns between. */
export function seatedCardio(today: Today, minutes: number): SessionPlan | null {
  const moves = MOVES.flatMap(
    (forms) => forms.flatMap((id) => exerciseById(id) ?? []).find((form) => today.allows(form)) ?? [],
  );
  if (moves.length < FEWEST_MOVES) return null;
  const exerciseIds = moves.map(({ id }) => id);
  const inRounds = (sets: number): SessionPlan => {
    const dose = {
      sets,
      repRange: [0, 0] as [number, number],
      restSeconds: ROUND_REST_SECONDS,
      durationSeconds: WORK_SECONDS,
      targetRir: TARGET_RIR,
    };
    const plan = sessionPlan(today, {
      focus: 'cardio',
      title: { ar: 'كارديو على الكرسي', en: 'Seated cardio' },
      blocks: moves.map((move) => plainBlock(move, dose, today, [{ code: 'CARDIO_ZONE2' }])),
      exerciseGroups: [
        {
          id: 'circuit',
          kind: 'circuit',
          exerciseIds,
          transitionSeconds: TRANSITION_SECONDS,
          roundRestSeconds: ROUND_REST_SECONDS,
        },
      ],
      minutes,
    });
    return { ...plan, durationMinutes: Math.ceil(plan.estimatedSeconds / 60) };
  };
  for (let rounds = MOST_ROUNDS; rounds > FEWEST_ROUNDS; rounds--) {
    const plan = inRounds(rounds);
    if (plan.estimatedSeconds <= minutes * 60) return plan;
  }
  return inRounds(FEWEST_ROUNDS);
}
