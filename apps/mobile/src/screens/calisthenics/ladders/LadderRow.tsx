import { exerciseById, type LadderStep } from '@velmo/exercise-catalog';
import { spokenLabel } from '@velmo/localisation';
import type { LadderOverview } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { climbed } from '../../../domain/training/style/ladder-standing';
import { Pill, type PillProps } from '../../../ui/controls/Pill';
import { Pressable } from '../../../ui/controls/Pressable';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { LadderStepBar } from '../../../ui/steps/LadderStepBar';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLadderTexts } from '../use-ladder-texts';
import type { LadderEntryProps } from './SkillCard';

/** A ladder of the program with the step that is trained now. */
export function LadderRow({ entry, weighted, onPress }: LadderEntryProps) {
  const { name, text } = useDisplay();
  const texts = useLadderTexts();
  const { ladder, next, position } = entry;
  const title = name(ladder.title);
  const badge = useBadge(entry);
  const stage = texts.step(entry, weighted);
  const hasNoKit = position.status === 'noEquipment';
  const exercise = texts.exercise(position);
  const result = texts.best(entry) ?? texts.status(position);
  const afterExercise = ` • ${result}`;
  const nextLine = useNextLine(next);
  const toNext = texts.lockedWhy(position) ?? nextLine ?? texts.target(entry);
  const needsKit = text(
    'محتاج عقلة أو متوازي أو حلقات حسب المستوى.',
    'Needs a pull-up bar, dip bars or rings, depending on the level.',
  );
  const spoken = hasNoKit ? [needsKit] : [exercise, result, toNext];
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, badge?.title ?? stage, ...spoken)}
      onPress={onPress}
      style={({ pressed }) => ({ paddingVertical: 14, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ alignItems: 'flex-start' }}>
        <ExerciseMedia dimmed silent variant="thumb" exerciseId={position.exerciseId} />
        <View style={{ flex: 1, gap: 6 }}>
          <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8, rowGap: 4 }}>
            <Label bold size={17} style={{ flexShrink: 1 }}>
              {title}
            </Label>
            {badge ? (
              <Pill {...badge} />
            ) : (
              <Label subtle size={13}>
                {stage}
              </Label>
            )}
          </Row>
          <LadderStepBar {...climbed(entry, weighted)} />
          {hasNoKit ? (
            <Label subtle size={15}>
              {needsKit}
            </Label>
          ) : (
            <View>
              <Label subtle size={15}>
                <Label size={15} weight="medium">
                  {exercise}
                </Label>
                {afterExercise}
              </Label>
              <Label subtle size={13}>
                {toNext}
              </Label>
            </View>
          )}
        </View>
      </Row>
    </Pressable>
  );
}

/** News about the ladder takes the place of its step. */
function useBadge({ position }: LadderOverview): PillProps | undefined {
  const { text } = useDisplay();
  const texts = useLadderTexts();
  const { status, blockedByKit } = position;
  if (status === 'levelUp') return { title: texts.status(position) };
  if (status === 'stepBack') return { tone: 'muted', icon: 'arrow-undo', title: texts.status(position) };
  if (status === 'noEquipment' || blockedByKit !== undefined) {
    return { tone: 'muted', icon: 'construct', title: text('محتاج أداة', 'Needs equipment') };
  }
  if (status === 'locked') return { tone: 'muted', icon: 'lock-closed', title: texts.lockedText(position) };
  return undefined;
}

function useNextLine(next: LadderStep | null): string | undefined {
  const { name } = useDisplay();
  const filled = useFilledText();
  if (!next || !exerciseById(next.exerciseId)) return undefined;
  return filled('الجاي: {name}', 'Next: {name}', { name: exerciseTitle(next.exerciseId, name) });
}
