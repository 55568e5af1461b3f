import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { isTimedStep, type LadderOverview } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { missingResults } from '../../../domain/training/style/ladder-standing';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { openPath } from '../../../ui/open-path';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLadderTexts } from '../use-ladder-texts';

export type LadderDetailsProps = { readonly entry: LadderOverview; readonly onClose: () => void };

/** The step that is trained now, how far its target is, and what the next one waits for. */
export function LadderDetails({ entry, onClose }: LadderDetailsProps) {
  const { name, text } = useDisplay();
  const { error } = useTheme();
  const texts = useLadderTexts();
  const reached = useReached(entry);
  const ahead = useAhead(entry);
  const { position, progress } = entry;
  const status = <Label weight="semibold">{texts.status(position)}</Label>;
  if (position.status === 'noEquipment') {
    return (
      <>
        {status}
        <Label>
          {text(
            'محتاج عقلة أو متوازي أو حلقات حسب المستوى. ضيف اللي عندك من «أدواتك» في «إعدادات الكالستنكس».',
            'Needs a pull-up bar, dip bars or rings, depending on the level. Add what you have under “Your equipment” in “Calisthenics settings”.',
          )}
        </Label>
      </>
    );
  }
  const openExercise = () => {
    onClose();
    openPath('/exercise/[id]', { id: position.exerciseId });
  };
  return (
    <>
      {status}
      <ExerciseRow exerciseId={position.exerciseId} subtitle={texts.target(entry)} onPress={openExercise} />
      <ProgressBar value={progress} />
      {reached.map((line) => (
        <Label key={line} size={15}>
          {line}
        </Label>
      ))}
      {position.lockedWhy && <Label color={error}>{name(position.lockedWhy)}</Label>}
      {ahead.map((line) => (
        <Label subtle key={line} size={15}>
          {line}
        </Label>
      ))}
    </>
  );
}

/** The last session on this step, and what a break since then changes. */
function useReached({ current, position: { best, returning } }: LadderOverview): string[] {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const lines = [text('لسه ما سجّلتش مجموعات في المستوى ده.', 'No sets logged at this level yet.')];
  if (best !== null) {
    const values = { best, exit: current.exit };
    lines[0] = isTimedStep(current)
      ? filled('أحسن ثبات آخر مرة: {best} من {exit} ث', 'Best hold last time: {best} of {exit} s', values)
      : filled(
          'عدّات أحسن مجموعة آخر مرة: {best} من {exit}',
          'Best set last time: {best} of {exit} reps',
          values,
        );
  }
  if (returning) {
    const values = { days: countMessage('days', returning.days, locale) };
    lines.push(
      returning.steppedBack
        ? filled('غبت {days}، فرجعنا مستوى لورا.', 'After {days} off, you go back one level.', values)
        : filled(
            'غبت {days}، فهتبدأ المستوى ده بعدّات أقل.',
            'After {days} off, you start with the fewest reps of this level.',
            values,
          ),
    );
  }
  return lines;
}

/** What a gate still asks for, and what comes next. */
function useAhead({ next, position, weightedTwin }: LadderOverview): string[] {
  const { name } = useDisplay();
  const filled = useFilledText();
  const texts = useLadderTexts();
  const titleOf = (exerciseId: string) => (exerciseById(exerciseId) ? exerciseTitle(exerciseId, name) : '');
  const lines = missingResults(position).map((result) => texts.missing(result, !position.lockedWhy));
  if (weightedTwin?.equivalentId) {
    lines.push(
      filled(
        'بالوزن اللي بتزوّده ({percent}٪ من وزنك)، صعوبة التمرين بقت زي {name}',
        'With the weight you add ({percent}% of your bodyweight), this is about as hard as: {name}',
        { percent: Math.round(100 * weightedTwin.share), name: titleOf(weightedTwin.equivalentId) },
      ),
    );
  }
  if (next) {
    lines.push(filled('المستوى الجاي: {name}', 'Next level: {name}', { name: titleOf(next.exerciseId) }));
  }
  if (position.blockedByKit && exerciseById(position.blockedByKit)) {
    lines.push(
      filled(
        'وصلت للهدف! المستوى الجاي ({name}) محتاج أداة مش عندك. لما تجيبها، ضيفها من «أدواتك» في «إعدادات الكالستنكس».',
        "Target reached! The next level ({name}) needs equipment you don't have. Once you have it, add it under “Your equipment” in “Calisthenics settings”.",
        { name: titleOf(position.blockedByKit) },
      ),
    );
  }
  return lines;
}
