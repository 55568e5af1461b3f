/*
 * Draws one lagging muscle as a checkbox with its confidence, the reason and a line about the
 * training log. It keeps no tick of its own: a press calls `focus.toggle`, and the tick is read
 * back from `focus.chosen`. Whether it can be pressed depends on the muscle being a candidate and
 * on no focus running.
 */
import type { PhysiqueCheckResult } from '@velmo/contracts';
import { muscleText } from '@velmo/exercise-catalog';
import { countMessage, number, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { FocusCandidate } from '../../../domain/progress/physique/physique-focus';
import { CONFIDENCE_TEXT } from '../../../domain/progress/physique/physique-texts';
import { CheckMark } from '../../../ui/choices/CheckMark';
import { Pressable } from '../../../ui/controls/Pressable';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Row } from '../../../ui/layout/Row';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { FocusChoice } from './use-focus';

type LaggingMuscleProps = {
  readonly lagging: PhysiqueCheckResult['lagging'][number];
  readonly focus: FocusChoice;
};

/** A muscle behind the others, ticked when the program is to train it more. */
export function LaggingMuscle({ lagging, focus }: LaggingMuscleProps) {
  const { name } = useDisplay();
  const { muscle, confidence, reason } = lagging;
  // Not every lagging muscle is a candidate; for the others this is undefined, which locks the box
  // and picks the explaining line in `useSetsLine`.
  const candidate = focus.candidates.find((each) => each.muscle === muscle);
  const isChosen = focus.chosen.includes(muscle);
  // Locked while a focus runs as well, so the ticks can't drift away from what the program is
  // doing.
  const isFixed = !candidate || focus.active !== null;
  const title = name(muscleText(muscle));
  const sets = useSetsLine(candidate);
  // The label repeats title, confidence, reason and sets, so that a screen reader gets the whole
  // row as one control.
  return (
    <Pressable
      role="checkbox"
      aria-label={spokenLabel(title, name(CONFIDENCE_TEXT[confidence]), reason, sets)}
      aria-checked={isChosen}
      disabled={isFixed}
      {...pressedBySpaceBar}
      onPress={() => focus.toggle(muscle)}
      style={({ pressed }) => ({ minHeight: 48, paddingVertical: 4, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ alignItems: 'flex-start' }}>
        <CheckMark checked={isChosen} dim={isFixed} />
        <View style={{ flex: 1, gap: 4 }}>
          <Row wrap>
            <Label weight="semibold">{title}</Label>
            <QuietPill small title={name(CONFIDENCE_TEXT[confidence])} />
          </Row>
          <Label size={15}>{reason}</Label>
          <Label subtle size={13}>
            {sets}
          </Label>
        </View>
      </Row>
    </Pressable>
  );
}

/** What the log says of the muscle. */
function useSetsLine(candidate: FocusCandidate | undefined): string {
  // The hooks come before the early returns, because React needs them called in the same order on
  // every render.
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // No candidate means no figures to show, so the line says why the program stays as it is.
  if (!candidate) {
    return text(
      'مش متأكدين من العضلة دي أو مش باينة كويس، فمش هنغيّر البرنامج عشانها.',
      "We aren't sure about this muscle, or can't see it clearly, so we won't change your program for it.",
    );
  }
  const { weeklySets, target, underTrained } = candidate;
  // Zero has its own sentence, because “about 0 sets” would read oddly, and it is settled before
  // `underTrained` is looked at.
  if (weeklySets === 0) {
    return filled(
      'سجلك بيأكد ده: ولا مجموعة في الأسبوع، والهدف {target}.',
      'Your log says the same: you do no sets for this muscle, and the target is {target} a week.',
      { target: number(target, locale, 1) },
    );
  }
  // Rounded to one decimal before it is put into words: 7.24 becomes 72.4, then 72, then 7.2.
  const sets = countMessage('sets', Math.round(weeklySets * 10) / 10, locale);
  // When the log shows too little training, it backs up what the photos showed and the target is
  // named. Otherwise the sets are enough, and the line tells what a focus would change instead.
  return underTrained
    ? filled(
        'سجلك بيأكد ده: حوالي {sets} في الأسبوع، والهدف {target}.',
        'Your log says the same: you do about {sets} a week, and the target is {target}.',
        { sets, target: number(target, locale, 1) },
      )
    : filled(
        'العضلة دي بتاخد حوالي {sets} في الأسبوع. لو ركّزت عليها، هتبدأ تمارينك بيها.',
        'You do about {sets} a week for this muscle. If you focus on it, it comes first in your workouts.',
        { sets },
      );
}
