import { exerciseById, MUSCLES } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import type { SessionPlan } from '@velmo/training-engine';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { targetMuscleShares } from '../../../domain/training/session-plan/plan-parts';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { FoldHead } from '../../../ui/choices/FoldHead';
import { Pill } from '../../../ui/controls/Pill';
import { useSeenTips } from '../../../ui/guide/use-seen-tips';
import { Row } from '../../../ui/layout/Row';

export type TargetMusclesProps = { readonly plan: SessionPlan; readonly startsFolded: boolean };

const MOST = 6;
const VISITS = ['generate.musclesSeen1', 'generate.musclesSeen2'] as const;

/** What the workout trains. After two visits it is folded: by then one knows it. */
export function TargetMuscles({ plan, startsFolded }: TargetMusclesProps) {
  const { locale, name, text } = useDisplay();
  const { isSeen, markSeen } = useSeenTips();
  const [visit] = useState(() => VISITS.find((id) => !isSeen(id)));
  const [isOpen, setIsOpen] = useState(!startsFolded && visit !== undefined);
  useEffect(() => {
    // Else it opens once more.
    if (visit) markSeen(visit).catch(() => undefined);
  }, [visit, markSeen]);

  const shares = targetMuscleShares(plan);
  if (shares.length === 0) return null;
  const shown = shares.slice(0, MOST);
  const targets = shares.map(({ id }) => id);
  const secondary = plan.blocks
    .flatMap(({ exerciseId }) => exerciseById(exerciseId)?.muscles ?? [])
    .filter(({ role, muscleId }) => role !== 'direct' && !targets.includes(muscleId))
    .map(({ muscleId }) => muscleId);
  return (
    <View style={{ gap: 8 }}>
      <FoldHead
        title={text('العضلات اللي هتتمرن', 'Target muscles')}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <Row style={{ alignItems: 'center', gap: 14 }}>
          <MuscleMap
            compact
            activation
            showCaption={false}
            showChips={false}
            legend={false}
            height={120}
            selected={shown.map(({ id }) => id)}
            secondary={[...new Set(secondary)]}
          />
          <Row style={{ flex: 1, flexWrap: 'wrap', gap: 6 }}>
            {shown.map(({ id, pct }) => {
              const muscle = MUSCLES.find((one) => one.id === id);
              const title = muscle ? name(muscle.name) : id;
              return (
                <Pill
                  key={id}
                  tone="muted"
                  title={`${title} • ${text(`${number(pct, locale)}٪`, `${pct}%`)}`}
                />
              );
            })}
          </Row>
        </Row>
      )}
    </View>
  );
}
