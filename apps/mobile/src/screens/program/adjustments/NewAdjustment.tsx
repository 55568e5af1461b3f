/*
 * Collects a kind, some muscles and a number of weeks, and turns them into an adjustment for the
 * parent. The choices live here until the button is pressed. resolveAdjustmentDraft then makes the
 * adjustment, onAdd passes it on, and storing it is left to the parent.
 */
import type { MuscleId, ProgramAdjustment } from '@velmo/contracts';
import { resolveAdjustmentDraft } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';

/**
 * A further pick pushes out the oldest one: with A to F picked, G leaves B to G.
 */
const MOST_MUSCLES = 6;

/**
 * The weeks serve as the key of each chip and as the test for the selected one, so they must
 * differ from each other.
 */
const LENGTHS = [
  { weeks: 1, title: { ar: 'أسبوع', en: '1 week' } },
  { weeks: 2, title: { ar: 'أسبوعين', en: '2 weeks' } },
  { weeks: 4, title: { ar: '٤ أسابيع', en: '4 weeks' } },
  { weeks: 6, title: { ar: '٦ أسابيع', en: '6 weeks' } },
] as const;

export type NewAdjustmentProps = { readonly onAdd: (adjustment: ProgramAdjustment) => void };

/** More work for some muscles, or less, for a few weeks. */
export function NewAdjustment({ onAdd }: NewAdjustmentProps) {
  const { name, text } = useDisplay();
  const [kind, setKind] = useState<'focusMuscle' | 'reduceMuscle'>('focusMuscle');
  const [muscles, setMuscles] = useState<readonly MuscleId[]>([]);
  // Has to be one of LENGTHS, or no chip would show as selected at the start.
  const [weeks, setWeeks] = useState<number>(2);
  // A second press on a muscle takes it out and keeps the order of the rest, which is the order
  // they were picked in. The slice relies on that order to drop the oldest.
  const toggle = (muscle: MuscleId) =>
    setMuscles((picked) =>
      picked.includes(muscle)
        ? picked.filter((other) => other !== muscle)
        : [...picked, muscle].slice(-MOST_MUSCLES),
    );
  const add = () => {
    const draft = { kind, muscles: [...muscles], exerciseNames: [], exerciseIds: [], regions: [], weeks };
    const { adjustment } = resolveAdjustmentDraft(draft, { now: new Date().toISOString(), source: 'user' });
    // Without an adjustment nothing is added and the picks stay, so they can be changed and tried
    // again.
    if (!adjustment) return;
    onAdd(adjustment);
    // Emptying the muscles disables the button, so a second press can't add the same adjustment
    // twice. The kind and the weeks stay for the next one.
    setMuscles([]);
  };
  return (
    <>
      <GroupLabel>{text('ركّز على عضلة أو قلّل شغلها', 'Focus on a muscle, or train it less')}</GroupLabel>
      <Row wrap>
        <Chip
          icon="trending-up"
          title={text('تركيز أكتر', 'More focus')}
          selected={kind === 'focusMuscle'}
          onPress={() => setKind('focusMuscle')}
        />
        <Chip
          icon="trending-down"
          title={text('تمرين أقل', 'Train less')}
          selected={kind === 'reduceMuscle'}
          onPress={() => setKind('reduceMuscle')}
        />
      </Row>
      <MuscleMap compact selected={muscles} onToggle={toggle} />
      <Row wrap>
        {LENGTHS.map((length) => (
          <Chip
            key={length.weeks}
            icon="calendar-outline"
            title={name(length.title)}
            selected={length.weeks === weeks}
            onPress={() => setWeeks(length.weeks)}
          />
        ))}
      </Row>
      <Button
        secondary
        icon="add"
        title={text('ضيف التعديل', 'Add adjustment')}
        disabled={muscles.length === 0}
        onPress={add}
      />
    </>
  );
}
