import { exerciseById } from '@velmo/exercise-catalog';
import { entryDigits } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { unitWord } from '../../../domain/basics/units/load-units';
import { tipOf } from '../../../domain/training/exercises/exercise-content';
import { displayLoad } from '../../../domain/workout/loads/load-texts';
import { useAppState } from '../../../store/app-context';
import { AdaptiveBlockNotes } from '../../../ui/care/AdaptiveBlockNotes';
import { CareDrillTools } from '../../../ui/care/CareDrillTools';
import { useFigures } from '../../../ui/exercise/use-figures';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { reasonLines } from '../../../ui/text/reason-lines';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLiveWorkout } from '../live-workout';
import { besideSets, type FactsBesideSets } from './beside-sets';
import { cardioLine, cardioTargetLine, tempoLine } from './block-texts';
import { CardPills } from './CardPills';

/** How to do the exercise, above its sets. */
export const CardGuidance = besideSets(function CardGuidance({ card }: { readonly card: FactsBesideSets }) {
  const display = useDisplay();
  const { name, text } = display;
  const { sessionId } = useLiveWorkout();
  const { block, care, cues, exercise, isCardio, isMobility } = card;
  const isLift = !isMobility && !isCardio;
  const tip = isMobility && tipOf(exercise);
  return (
    <>
      {isCardio && <CardioGuidance card={card} />}
      {tip && <Label size={14}>{name(tip)}</Label>}
      {isMobility && block.sidePolicy === 'both' && (
        <Label weight="medium" size={14}>
          {text('كل ناحية', 'Each side')}
        </Label>
      )}
      {care && <CareDrillTools sessionId={sessionId} block={block} />}
      {isLift && cues.length > 0 && <Label size={14}>{reasonLines(cues, text).join(' ')}</Label>}
      {!care && <AdaptiveBlockNotes block={block} />}
      {block.tempo && isLift && (
        <Label subtle size={13}>
          {tempoLine(block.tempo, display)}
        </Label>
      )}
      <NearestLift card={card} />
      <CardPills card={card} />
    </>
  );
});

/** What an exercise without a past may go by. */
function NearestLift({ card: { nearest, unit } }: { readonly card: FactsBesideSets }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const exercise = nearest && exerciseById(nearest.exerciseId);
  const load = nearest && displayLoad(nearest.load.value, nearest.load.unit, unit);
  if (!exercise || !load || nearest.reps === null) return null;
  const title = name(exercise.name);
  const done = entryDigits(`${load} ${unitWord(unit, text)} × ${nearest.reps}`, locale);
  return (
    <Label subtle size={13}>
      {filled('آخر مرة في {title}: {done}', '{title}, last time: {done}', { title, done })}
    </Label>
  );
}

const CHANGES: Readonly<Record<'up' | 'hold' | 'down', IconName>> = {
  up: 'trending-up',
  hold: 'remove',
  down: 'trending-down',
};

function CardioGuidance({ card: { block } }: { readonly card: FactsBesideSets }) {
  const display = useDisplay();
  const { pace } = useFigures();
  const { muted } = useTheme();
  const profile = useAppState((state) => state.profile);
  const target = cardioTargetLine(block, display, pace);
  return (
    <>
      {block.intensity && <Label size={14}>{cardioLine(block, profile, display)}</Label>}
      {target !== '' && (
        <Row style={{ alignItems: 'flex-start', gap: 8 }}>
          <Icon name={CHANGES[block.cardioTarget?.change ?? 'hold']} size={18} color={muted} />
          <Label size={14} weight="medium" style={{ flex: 1 }}>
            {target}
          </Label>
        </Row>
      )}
    </>
  );
}
