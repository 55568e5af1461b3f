/*
 * Shows today's energy and protein, with a button to log more food. useFood finds the meals of the
 * day, their sums and the targets; FoodToday turns them into figures and words. There are two ways
 * to show them: on a starting day just what was eaten, with no target beside it, and otherwise
 * what is left of the target or how far it is passed. The ring, its caption and the spoken label
 * share the same figure and so have to change together.
 */
import { dayOrUtcDay } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { intakeSoFar, mealsKcal, summarizeMeals } from '@velmo/nutrition';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { leftOfTarget } from '../../../domain/nutrition/targets/left-of-target';
import { targetsForDay } from '../../../domain/nutrition/targets/planned-targets';
import { isStartingDay } from '../../../domain/nutrition/targets/starting-targets';
import { useAppState } from '../../../store/app-context';
import { Ring } from '../../../ui/charts/Ring';
import { Button } from '../../../ui/controls/Button';
import { Pressable } from '../../../ui/controls/Pressable';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Section } from '../../../ui/controls/Section';
import { MACRO_COLORS } from '../../../ui/food/macros';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { partOf, useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

/** What was eaten today against the day's targets. */
export function FoodToday({ now }: { readonly now: string }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { primary } = useTheme();
  const { eaten, target, isStarting } = useFood(now);
  // Holds two different things: on a starting day the energy eaten, so 640.4 shows as 640, and
  // otherwise what remains of the target, which is negative once it is passed.
  const left = isStarting ? Math.round(eaten.energyKcal) : leftOfTarget(target.energyKcal, eaten.energyKcal);
  // The sign only picks the words. The figure is shown without it, so −150 reads as 150 over.
  const isOver = left < 0;
  const figure = (value: number | null) => number(value, locale);
  const title = text('أكلك النهارده', 'Food today');
  // The spoken words name the unit, while those shown inside the ring have to be short.
  const restWords = isOver
    ? { spoken: text('سعرة زيادة', 'kcal over'), shown: text('زيادة', 'Over') }
    : { spoken: text('سعرة فاضلة', 'kcal left'), shown: text('فاضل', 'Left') };
  // Nobody is measured by the numbers that all begin with.
  const words = isStarting
    ? { spoken: text('سعرة أكلتها', 'kcal eaten'), shown: text('سعرة', 'kcal') }
    : restWords;
  // Marks the protein as approximate when the meals don't cover it completely. With no figure at
  // all there is nothing to approximate, so the mark is left out.
  const about = eaten.isProteinWhole || eaten.proteinG === null ? '' : '≈';
  const eatenG = `${about}${figure(eaten.proteinG)}`;
  // On a starting day the amount stands alone, as the target isn't to be shown. Otherwise it is
  // put as a part of the target.
  const share = isStarting ? eatenG : partOf(filled, eatenG, figure(target.proteinG));
  const protein = `${share} ${text('جم', 'g')}`;
  // The ring and the bar divide by at least 1, so a target of 0 can't give NaN or Infinity. Eating
  // 1100 of 2200 kcal fills the ring to 0.5. Unknown protein counts as 0 for the bar, though the
  // text beside it still gets the null. The log button stands outside the pressable area, so each
  // has its own press.
  return (
    <Section style={{ flexGrow: 1, gap: 10, padding: 14 }}>
      <Pressable
        role="button"
        aria-label={spokenLabel(`${title}: ${figure(Math.abs(left))} ${words.spoken}`)}
        onPress={() => openPath('/food')}
        style={({ pressed }) => ({ flexGrow: 1, gap: 10, opacity: pressed ? 0.8 : 1 })}
      >
        <Label bold size={18}>
          {title}
        </Label>
        <Row style={{ flexWrap: 'wrap', justifyContent: 'center', gap: 10 }}>
          <Ring
            value={isStarting ? 0 : eaten.energyKcal / Math.max(1, target.energyKcal)}
            size={78}
            stroke={8}
            color={primary}
          >
            <Label bold center size={15} color={primary}>
              {figure(Math.abs(left))}
            </Label>
            <Label center size={10}>
              {words.shown}
            </Label>
          </Ring>
          <View style={{ flex: 1, minWidth: PROTEIN_WIDTH, gap: 4 }}>
            <Label size={12}>{text('بروتين', 'Protein')}</Label>
            {!isStarting && (
              <ProgressBar
                value={(eaten.proteinG ?? 0) / Math.max(1, target.proteinG)}
                height={6}
                color={MACRO_COLORS.proteinG}
              />
            )}
            <Label size={12}>{protein}</Label>
          </View>
        </Row>
      </Pressable>
      <Button
        compact
        secondary
        icon="add"
        title={text('سجّل أكل', 'Log food')}
        testID="home.log-food"
        onPress={() => openPath('/food', { log: 1 })}
      />
    </Section>
  );
}

/** Its words and figures stay whole: on a small phone they stand below the ring. */
const PROTEIN_WIDTH = 60;

/**
 * The meals, the target and the starting check all go by one day, worked out once. Mixing days
 * would set one day's food against another's target.
 */
function useFood(now: string) {
  const timezone = useAppState((state) => state.timezone);
  const meals = useAppState((state) => state.meals);
  const day = dayOrUtcDay(now, timezone);
  const target = useAppState((state) => targetsForDay(state, day));
  const isStarting = useAppState((state) => isStartingDay(state, day));
  // Depends on the day and not on the time, so a later hour of the same day doesn't sum the meals
  // again.
  const eaten = useMemo(() => {
    // Goes by the day stored with the meal, not by one worked out anew from its time.
    const ofDay = meals.filter(({ localDay }) => localDay === day);
    const { coverage } = summarizeMeals(ofDay);
    return {
      energyKcal: mealsKcal(ofDay),
      isProteinWhole: coverage.proteinG.complete,
      proteinG: intakeSoFar(
        ofDay.flatMap(({ components }) => components),
        'proteinG',
      ),
    };
  }, [meals, day]);
  return { eaten, target, isStarting };
}
