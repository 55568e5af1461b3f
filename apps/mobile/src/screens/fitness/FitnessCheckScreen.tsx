/*
 * Puts the shared fitness check on a scrolling page, under a note on what it affects and a line
 * about the last result. The check reports back through two callbacks: a change of test scrolls to
 * the top, a saved result scrolls to the end. The line about the last result reads the store
 * itself, so it follows a save without being told.
 */
import { interpolateMessage } from '@velmo/localisation';
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { formatWithYear } from '../../ui/dates';
import { FitnessCheck } from '../../ui/fitness/FitnessCheck';
import { DockedPage } from '../../ui/page/DockedPage';
import { Label } from '../../ui/text/Label';
import { useReducedMotion } from '../../ui/use-reduced-motion';

/** The fitness check on a page of its own. It stays open after the result is saved. */
export function FitnessCheckScreen() {
  const { text } = useDisplay();
  const reducedMotion = useReducedMotion();
  // Handed to the page, which fills it once mounted; until then it is null, hence the optional
  // calls.
  const scroller = useRef<ScrollView>(null);
  // A count and not a flag: a second save goes from 1 to 2 and runs the effect again, where true
  // to true would not.
  const [saves, setSaves] = useState(0);
  // An effect runs after the draw, when the new text already has its height. At 0 nothing was
  // saved, so opening the page doesn't scroll.
  useEffect(() => {
    // The word that it is saved stands at the very end.
    if (saves > 0) scroller.current?.scrollToEnd({ animated: !reducedMotion });
  }, [saves, reducedMotion]);
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={14}>
      <View style={{ gap: 2 }}>
        <Label subtle size={15}>
          {text(
            'الاختبار بيأثر بس على التمارين اللي لسه ما سجّلتهاش.',
            "Only affects exercises you haven't logged yet.",
          )}
        </Label>
        <LastCheck />
      </View>
      <FitnessCheck
        source="settings"
        onTest={() => scroller.current?.scrollTo({ y: 0, animated: !reducedMotion })}
        onApplied={() => setSaves((count) => count + 1)}
      />
    </DockedPage>
  );
}

function LastCheck() {
  const { locale, text } = useDisplay();
  const last = useAppState((state) => state.fitnessAssessment);
  if (!last) return null;
  const n = last.result.testsDone;
  // Arabic uses one sentence for any count, while English needs "1 test" but "2 tests".
  const ar = 'آخر مرة: {date} • {n} من ٣ اختبارات';
  return (
    <Label subtle size={14}>
      {interpolateMessage(
        n === 1 ? text(ar, 'Last check: {date} · {n} test') : text(ar, 'Last check: {date} · {n} tests'),
        { date: formatWithYear(last.atUtc, locale), n },
        locale,
      )}
    </Label>
  );
}
