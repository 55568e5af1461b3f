import type { LocalizedText } from '@velmo/contracts';
import { inSentence } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { isTimedStep, type LadderOverview, type LadderPosition } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { exerciseTitle } from '../../domain/basics/exercise-names';
import { climbed, type MissingResult } from '../../domain/training/style/ladder-standing';
import { useFilledText } from '../../ui/text/use-filled-text';

/** What the cards, the rows and the sheet of a ladder say alike. */
export function useLadderTexts() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const lockedText = ({ almostReady }: LadderPosition) =>
    almostReady ? text('جاهز تقريباً', 'Almost ready') : text('مقفول', 'Locked');
  return {
    lockedText,
    /** What to do first; nothing where the ladder is open. */
    lockedWhy: ({ status, lockedWhy }: LadderPosition) =>
      status === 'locked' && lockedWhy ? name(lockedWhy) : undefined,
    exercise: ({ exerciseId }: { readonly exerciseId: string }) => exerciseTitle(exerciseId, name),
    step: (entry: LadderOverview, weighted: boolean) => {
      const { current, total } = climbed(entry, weighted);
      return filled('مستوى {i} من {n}', 'Level {i} of {n}', { i: current + 1, n: total });
    },
    /** The best result of the last session; nothing without one. */
    best: ({ position: { best }, current }: LadderOverview) => {
      if (best === null) return undefined;
      const { exit } = current;
      return isTimedStep(current)
        ? filled('أحسن ثبات {best} من {exit} ث', 'best hold {best} of {exit} s', { best, exit })
        : filled('أحسن مجموعة: {best} من {reps}', 'best set: {best} of {reps}', {
            best,
            reps: countMessage('reps', exit, locale),
          });
    },
    target: ({ current }: LadderOverview) => {
      const { exit } = current;
      return isTimedStep(current)
        ? filled(
            'الهدف: ثبات مظبوط {exit} ث في كل مجموعة',
            'Target: hold for {exit} seconds with good form in every set',
            {
              exit,
            },
          )
        : filled('الهدف: {reps} في كل مجموعة', 'Target: {reps} in every set', {
            reps: countMessage('reps', exit, locale),
          });
    },
    /** `isAhead`: the step after this one asks for it. */
    missing: ({ exerciseId, isTimed, minBest, best }: MissingResult, isAhead: boolean) => {
      const values = {
        count: countMessage(isTimed ? 'seconds' : 'reps', minBest, locale),
        name: exerciseTitle(exerciseId, (title) => name(inSentence(title))),
        best,
      };
      return isAhead
        ? filled(
            'للمستوى الجاي: {count} {name} • وصلت لـ{best}',
            "For the next level: {count} of {name} • you're at {best}",
            values,
          )
        : filled(
            'محتاج {count} {name} • وصلت لـ{best}',
            "Needs {count} of {name} • you're at {best}",
            values,
          );
    },
    status: (position: LadderPosition) =>
      position.status === 'locked' && position.almostReady
        ? lockedText(position)
        : name(STATUSES[position.status]),
  };
}

const STATUSES: Readonly<Record<LadderPosition['status'], LocalizedText>> = {
  start: { ar: 'بداية', en: 'Starting point' },
  stay: { ar: 'لسه شغّال على المستوى ده', en: 'Still working on this level' },
  levelUp: { ar: 'طلعت مستوى!', en: 'Levelled up!' },
  stepBack: { ar: 'رجعنا مستوى', en: 'Back one level' },
  top: { ar: 'آخر السلّم', en: 'Top of the ladder' },
  locked: { ar: 'مقفول دلوقتي', en: 'Locked for now' },
  noEquipment: { ar: 'محتاج أداة مش متاحة', en: "Needs equipment you don't have" },
};
