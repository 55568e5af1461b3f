import type { MuscleId } from '@velmo/contracts';
import { useState } from 'react';
import { RecoveryLegend } from '../charts/RecoveryLegend';
import { Section } from '../controls/Section';
import { Specimens } from '../gallery/Specimens';
import { Row } from '../layout/Row';
import { MuscleMap } from './MuscleMap';

const READINESS = {
  chest: { band: 'preferLighter', score: 12 },
  deltoid_anterior: { band: 'preferLighter', score: 40 },
  deltoid_lateral: { band: 'somewhatTaxed', score: 62 },
  triceps: { band: 'preferLighter', score: 35 },
  biceps: { band: 'likelyReady', score: 92 },
  forearms: { band: 'likelyReady', score: 80 },
  lats: { band: 'somewhatTaxed', score: 55 },
  upper_back: { band: 'somewhatTaxed', score: 70 },
  traps: { band: 'likelyReady', score: 78 },
  quadriceps: { band: 'likelyReady', score: 99 },
  hamstrings: { band: 'likelyReady', score: 85 },
  glutes: { band: 'somewhatTaxed', score: 74 },
  abs: { band: 'likelyReady', score: 95 },
  calves: { band: 'unknown', score: null },
} as const;

export function BodyMapGallery() {
  const [picked, setPicked] = useState<readonly MuscleId[]>(['lats']);
  const toggle = (muscle: MuscleId) =>
    setPicked(picked.includes(muscle) ? picked.filter((one) => one !== muscle) : [...picked, muscle]);
  return (
    <>
      <Specimens name="Readiness">
        <Section>
          <Row style={{ flexWrap: 'wrap', justifyContent: 'center' }}>
            <MuscleMap compact readiness={READINESS} />
            <RecoveryLegend height={90} />
          </Row>
        </Section>
      </Specimens>
      <Specimens name="What an exercise works">
        <Section>
          <MuscleMap activation selected={['chest']} secondary={['triceps', 'deltoid_anterior']} />
        </Section>
        <Section>
          <MuscleMap
            selected={['glutes', 'quadriceps']}
            secondary={['hamstrings', 'adductors']}
            height={120}
            legend={false}
          />
        </Section>
      </Specimens>
      <Specimens name="Picker">
        <Section>
          <MuscleMap selected={picked} onToggle={toggle} />
        </Section>
      </Specimens>
    </>
  );
}
