/*
 * Shows the strength components in the gallery: badges of several tiers, then the rank in each
 * status that draws something. The ratings are fixed samples, not worked out from sets. One table
 * choice is shared by the rank samples, so pressing a chip moves the selection but leaves the
 * ratings as they are.
 */
import { useState } from 'react';
import { positionOfPoints } from '../../domain/progress/strength/strength-position';
import {
  type StrengthTable,
  STRENGTH_RULES_VERSION as version,
} from '../../domain/progress/strength/strength-tier-table';
import type { RatedLift, StrengthRating } from '../../domain/progress/strength/strength-tiers';
import { Specimens } from '../gallery/Specimens';
import { Row } from '../layout/Row';
import { StrengthRank } from './StrengthRank';
import { TierBadge } from './TierBadge';

/**
 * The figures must fit each other, because StrengthRank shows them unchecked: 110 / 80 is the
 * ratio of 1.375, and 110 lies between the division's start and the next one. The top-rank sample
 * below overrides them together, with 156 / 80 = 1.95.
 */
const GOLD: RatedLift = {
  status: 'rated',
  version,
  position: positionOfPoints(8),
  ratio: 1.375,
  e1rmKg: 110,
  bodyweightKg: 80,
  best: { eventId: '', sessionId: '', kg: 100, reps: 3, occurredAtUtc: '' },
  nextE1rmKg: 120,
  divisionStartE1rmKg: 106.7,
};

export function StrengthGallery() {
  const [table, setTable] = useState<StrengthTable>('men');
  // A rating that needs a table gets none, whatever was chosen, so that its chips both stay
  // unselected.
  const rank = (rating: StrengthRating) => (
    <StrengthRank
      rating={rating}
      table={rating.status === 'needsTable' ? undefined : table}
      onTable={setTable}
    />
  );
  return (
    <>
      <Specimens name="Tier badges">
        <Row style={{ flexWrap: 'wrap', gap: 10 }}>
          {[0, 4, 8, 9, 12].map((points) => (
            <TierBadge key={points} animate position={positionOfPoints(points)} />
          ))}
          <TierBadge size={40} position={positionOfPoints(6)} />
        </Row>
      </Specimens>
      <Specimens name="Strength rank">
        {rank(GOLD)}
        {rank({ ...GOLD, position: positionOfPoints(12), ratio: 1.95, e1rmKg: 156, nextE1rmKg: null })}
        {rank({ status: 'needsTable', version })}
        {rank({ status: 'needsBodyweight', version })}
        {rank({ status: 'noEligibleSets', version })}
      </Specimens>
    </>
  );
}
