import { number } from '@velmo/localisation';
import { takesExternalLoad } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { unitWord } from '../../../domain/basics/units/load-units';
import { loadKindOf } from '../../../domain/training/exercises/how-to-log';
import { LOAD_WORDS } from '../../../domain/training/exercises/load-words';
import { displayLoad, LOAD_GUIDANCE } from '../../../domain/workout/loads/load-texts';
import { hasPlates } from '../../../domain/workout/loads/plates';
import { useAppState } from '../../../store/app-context';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { WhySheet } from '../../../ui/guide/WhySheet';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { track } from '../../../ui/telemetry';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLiveWorkout, useWorkoutActions } from '../live-workout';
import type { FactsBesideSets } from './beside-sets';
import { reserveText, restText } from './block-texts';

/** Facts in passing: what the load means, the rest, the best set so far. */
export function CardPills({ card }: { readonly card: FactsBesideSets }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const {
    block,
    care,
    exercise,
    group,
    isCardio,
    isMobility,
    learnsToStop,
    repsAtLeast,
    showsLoadSource,
    unit,
  } = card;
  const isLift = !isMobility && !isCardio;
  // In a care session the pain says when to stop.
  const hasReserve = isLift && !care && !learnsToStop && !showsLoadSource && exercise.logging !== 'duration';
  const best = useLiveWorkout().past.bestOf(exercise.id);
  const bestLoad = best && number(Number(displayLoad(best.load.value, best.load.unit, unit)), locale, 2);
  return (
    <Row style={{ flexWrap: 'wrap', gap: 6 }}>
      {isLift && <HowToLogPill card={card} />}
      <RestPill card={card} />
      {best && exercise.logging === 'repsLoad' && (
        <QuietPill
          icon="trophy-outline"
          title={filled('الأحسن قبل كده: {best}', 'Previous best: {best}', {
            best: `${bestLoad} ${unitWord(unit, text)} × ${best.reps === null ? '' : number(best.reps, locale)}`,
          })}
        />
      )}
      {group && (
        <QuietPill
          icon="git-compare-outline"
          title={group.kind === 'superset' ? text('سوبرسِت', 'Superset') : text('دايرة', 'Circuit')}
        />
      )}
      {hasReserve && <ReservePill reps={block.targetRir} atLeast={repsAtLeast} />}
    </Row>
  );
}

function ReservePill({ reps, atLeast }: { readonly reps: number; readonly atLeast: number | undefined }) {
  const { locale, text } = useDisplay();
  const [isExplained, setIsExplained] = useState(false);
  const title = reserveText(reps, { locale, text }, atLeast);
  return (
    <>
      <QuietPill
        title={title.charAt(0).toUpperCase() + title.slice(1)}
        onPress={() => setIsExplained(true)}
      />
      <WhySheet
        id={reps === 0 ? 'rir' : 'stopping'}
        visible={isExplained}
        onClose={() => setIsExplained(false)}
      />
    </>
  );
}

function HowToLogPill({ card: { exercise, implement } }: { readonly card: FactsBesideSets }) {
  const { name, text } = useDisplay();
  const { openSheet } = useWorkoutActions();
  const { id, loadSemantics: semantics } = exercise;
  const equipment = useAppState((state) => state.equipment);
  const kind = loadKindOf(exercise, equipment);
  const guidance = name(LOAD_GUIDANCE[kind]);
  if (implement && implement.kg === null) {
    const title = text('اكتب وزن البار', 'Enter the bar weight');
    return (
      <QuietPill
        icon="barbell-outline"
        tone="accent"
        title={title}
        label={`${title}: ${guidance}`}
        onPress={() => openSheet({ kind: 'bar', exerciseId: id, implementId: implement.id })}
      />
    );
  }
  // The column of loads says already what its figures are, and a thing that is lifted whole leaves nothing to ask.
  const isPlain = LOAD_WORDS[kind].suffix || kind === 'wholeObject' || !takesExternalLoad(exercise);
  if (!hasPlates(exercise) && isPlain) return null;
  const title = hasPlates(exercise)
    ? text('حاسبة الطارات', 'Plate calculator')
    : text('إزاي أسجّل؟', 'How to log');
  return (
    <QuietPill
      title={title}
      label={`${title}: ${guidance}`}
      onPress={() => {
        track('how_to_log_opened', { exercise: id, semantics });
        openSheet({ kind: 'howto', exerciseId: id });
      }}
    />
  );
}

function RestPill({ card }: { readonly card: FactsBesideSets }) {
  const display = useDisplay();
  const { text } = display;
  const { openSheet } = useWorkoutActions();
  const { block, exercise, group, isCardio, isMobility, plan } = card;
  const title = restText(plan, block, group, display);
  if (title === '' || isMobility || (isCardio && block.intensity !== 'intervals')) return null;
  const open = () => openSheet({ kind: 'rest', exerciseId: exercise.id });
  const openRounds = () => openPath('/training-modes', { mode: 'rounds' });
  return (
    <QuietPill
      icon="time-outline"
      title={title}
      label={`${text('وقت الراحة', 'Rest timer')}: ${title}`}
      onPress={group ? openRounds : open}
    />
  );
}
