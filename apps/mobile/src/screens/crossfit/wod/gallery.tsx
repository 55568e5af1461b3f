/*
 * Shows one `WodCard` for each of three made-up workouts: an AMRAP, rounds for time and a Tabata.
 * The samples share `BASE` and override what differs, and the cards' callbacks do nothing.
 */
import type { Wod, WodMovement } from '@velmo/training-engine';
import { Specimens } from '../../../ui/gallery/Specimens';
import { WodCard } from './WodCard';

/**
 * The template id serves as both key and plan id, so it must differ between samples.
 */
export function WodGallery() {
  return (
    <Specimens name="The workout of the day">
      {WODS.map((wod) => (
        <WodCard
          key={wod.templateId}
          isProgram
          wod={wod}
          planId={wod.templateId}
          source="active"
          onStart={nothing}
          onSaved={nothing}
        />
      ))}
    </Specimens>
  );
}

const nothing = () => {};

/**
 * `fields` is spread last, so a caller can replace the default unit and load, as the 400-metre run
 * does.
 */
const move = (exerciseId: string, amount: number, fields: Partial<WodMovement> = {}): WodMovement => ({
  exerciseId,
  amount,
  unit: 'reps',
  loadKg: null,
  ...fields,
});

const MOVEMENTS = [
  move('ring_row', 5, { substitutedFrom: 'pullup' }),
  move('pushup', 10),
  move('goblet_squat', 15, { loadKg: 16 }),
];

const BASE = {
  tier: 'scaled',
  modality: 'mixed',
  timeDomain: 'medium',
  scoring: 'rounds_reps',
  movements: MOVEMENTS,
  estimatedSeconds: 720,
} as const;

/**
 * The Tabata's 9 minutes add up: 2 movements of 8 × 30 seconds make 8 minutes, plus one minute's
 * rest between them.
 */
const WODS: readonly Wod[] = [
  { ...BASE, templateId: 'amrap', format: 'amrap', minutes: 12 },
  {
    ...BASE,
    templateId: 'rounds',
    format: 'rounds_for_time',
    scoring: 'time',
    rounds: 5,
    timeCapSeconds: 1200,
    movements: [
      move('outdoor_run', 400, { unit: 'meters' }),
      move('wger_650', 12, { rx: { m: 43, f: 29, unit: 'kg' } }),
    ],
  },
  {
    ...BASE,
    templateId: 'tabata',
    format: 'tabata',
    scoring: 'lowest_round',
    workSeconds: 20,
    restSeconds: 10,
    minutes: 9,
    movements: [move('burpee', 20, { unit: 'seconds' }), move('pushup', 20, { unit: 'seconds' })],
  },
];
