import type { CalisthenicsLadderId, LocalizedText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { kitAvailable, type LadderOverview, lockedSteps } from '@velmo/training-engine';
import { useDeferredValue, useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { setLadderLevel } from '../../../domain/training/style/calisthenics-choices';
import { type LadderStanding, shownSteps } from '../../../domain/training/style/ladder-standing';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { Label } from '../../../ui/text/Label';
import type { Calisthenics } from '../use-calisthenics';
import { LadderDetails } from './LadderDetails';

export type LadderSheetProps = {
  readonly calisthenics: Calisthenics;
  readonly standing: LadderStanding;
  /** The ladder to show; none while the sheet is closed. */
  readonly ladderId: CalisthenicsLadderId | undefined;
  readonly onClose: () => void;
};

/** Where the user stands on a ladder and why, and the way to another step. */
export function LadderSheet({ calisthenics, standing, ladderId, onClose }: LadderSheetProps) {
  const { name } = useDisplay();
  const open = standing.overview.find(({ ladder }) => ladder.id === ladderId);
  const entry = useLastKnown(open);
  if (!entry) return null;
  return (
    <Sheet visible={open !== undefined} title={name(entry.ladder.title)} onClose={onClose}>
      <LadderDetails entry={entry} onClose={onClose} />
      {open && <Levels calisthenics={calisthenics} standing={standing} entry={open} onClose={onClose} />}
    </Sheet>
  );
}

type LevelsProps = Omit<LadderSheetProps, 'ladderId'> & { readonly entry: LadderOverview };

function Levels({ calisthenics, standing, entry, onClose }: LevelsProps) {
  const { locale, name, text } = useDisplay();
  const { settings, change } = calisthenics;
  const { input } = standing;
  const { id } = entry.ladder;
  // Trying each gate reads the log anew: the sheet slides up meanwhile.
  const asked = useDeferredValue<typeof id | undefined>(id, undefined);
  const locked = useMemo(() => (asked ? lockedSteps(input, asked) : NONE), [input, asked]);

  const choose = (step: number) => {
    onClose();
    const why = locked.get(step);
    const done = why && { text: STILL_LOCKED, reason: why };
    change((profile, atUtc) => setLadderLevel(profile, id, step, atUtc), done);
  };
  const steps = shownSteps(entry.ladder, settings.weighted);
  // Where every step needs some, the sheet's beginning says so.
  const hasKit = (exerciseId: string) => kitAvailable(input.equipment, exerciseId);
  const someHaveKit = steps.some(({ step }) => hasKit(step.exerciseId));
  const remarkOn = (step: number, exerciseId: string) => {
    if (locked.has(step)) return text(' (مقفول)', ' (locked)');
    return hasKit(exerciseId) || !someHaveKit ? '' : text(' (محتاج أداة)', ' (needs equipment)');
  };
  return (
    <>
      <Label bold size={17} role="heading" style={{ marginTop: 8 }}>
        {text('غيّر المستوى', 'Change my level')}
      </Label>
      <Label subtle size={15}>
        {text(
          'اختار أصعب مستوى تقدر توصل لهدفه النهارده بأداء مظبوط.',
          'Pick the hardest level whose target you can reach today with good form.',
        )}
      </Label>
      <Row wrap>
        {steps.map(({ step: { exerciseId }, index }, place) => (
          <Chip
            key={exerciseId}
            selected={index === entry.position.step}
            title={`${number(place + 1, locale)}. ${exerciseTitle(exerciseId, name)}${remarkOn(index, exerciseId)}`}
            onPress={() => choose(index)}
          />
        ))}
      </Row>
    </>
  );
}

const NONE: ReadonlyMap<number, LocalizedText> = new Map();

const STILL_LOCKED: LocalizedText = {
  ar: 'هتتمرن على المستوى اللي قبله، لأن ده لسه مقفول: {reason}',
  en: 'For now you train at the previous level, because this one is locked: {reason}',
};
