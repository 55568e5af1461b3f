/*
 * Suggests restaurant dishes for the calories and protein left today. What is left comes from
 * today's targets and logged meals, and goes into restaurantPicks together with the allowed foods,
 * the country and either a chosen cuisine or a typed search. Each pick becomes a row that opens
 * the food's detail page with a portion filled in. On a starting day the figures for what is left
 * are hidden, but the picks are still worked out from them.
 */
import type { LocalizedText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import {
  allergensNamed,
  CUISINE_NAMES,
  EATING_OUT_TIPS,
  fittingReason,
  type RestaurantPick,
  restaurantCuisines,
  restaurantPicks,
} from '@velmo/nutrition';
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { allowedFoods } from '../../../domain/nutrition/foods/allowed-foods';
import { dayEaten } from '../../../domain/nutrition/planning/eaten-plan-items';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { leftOfTarget } from '../../../domain/nutrition/targets/left-of-target';
import { targetsForDay } from '../../../domain/nutrition/targets/planned-targets';
import { isStartingDay } from '../../../domain/nutrition/targets/starting-targets';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { ListRow } from '../../../ui/controls/ListRow';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { SearchField } from '../../../ui/list/SearchField';
import { Strip } from '../../../ui/list/Strip';
import { openPath } from '../../../ui/open-path';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Page } from '../../../ui/page/Page';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';
import { keepGrams } from '../../nutrition/keep-grams';

/**
 * Cuts the list after restaurantCuisines has put it in order, so the ones at the end are dropped.
 */
const MOST_CUISINES = 14;
const MOST_PICKS = 15;

/** Which dish of a restaurant fits what is left of the day. */
export function Restaurant() {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { muted, primary } = useTheme();
  const foods = useAppState((state) => allowedFoods(state, new Date().toISOString()));
  const { country, allergies } = useAppState((state) => nutritionPrefs(state, new Date().toISOString()));
  // Nobody who is allergic to sesame is told to ask for tahini.
  const tips = EATING_OUT_TIPS.filter(
    ({ en }) => !allergensNamed(en).some((allergen) => allergies.includes(allergen)),
  );
  const today = useLocalDay();
  // Worked out once here and used three times: for the line at the top, for the picks, and for the
  // reason that the rows leave out.
  const left = useLeftOn(today);
  const isStarting = useAppState((state) => isStartingDay(state, today));
  // Depends on the foods and the country alone, so typing a search or choosing a chip doesn't
  // build the list again.
  const cuisines = useMemo(
    () => restaurantCuisines(foods, country).slice(0, MOST_CUISINES),
    [foods, country],
  );
  // Starts at the first chip. With no cuisines at all it is undefined, and the strip then looks up
  // an empty string, which gives index -1 and so no chosen chip.
  const [cuisine, setCuisine] = useState(cuisines[0]);
  const [typed, setTyped] = useState('');
  // Trimmed, so a field with only spaces counts as empty and keeps the cuisine chips on screen.
  const query = useDeferredValue(typed).trim();
  // Passes either the cuisine or the query, never both: a typed search isn't held to the chosen
  // chip. The chosen cuisine stays in state meanwhile, so clearing the field brings back its
  // picks.
  const picks = useMemo(
    () =>
      restaurantPicks({
        foods,
        remainingKcal: left.kcal,
        remainingProteinG: left.proteinG,
        country,
        ...(query === '' ? { cuisine } : { query }),
        limit: MOST_PICKS,
      }),
    [foods, country, left.kcal, left.proteinG, cuisine, query],
  );
  return (
    <Page edges={['bottom', 'left', 'right']} gap={14}>
      <NavTitle
        title={text('هاكل برا', 'Eating out')}
        {...(!isStarting && {
          sub: text(
            'أنسب طبق للسعرات اللي فاضلالك النهارده',
            'The dish that best fits the calories you have left today',
          ),
        })}
      />
      {!isStarting && (
        <Row style={{ gap: 8 }}>
          <Icon name="flag" size={20} color={primary} />
          <Label weight="semibold" style={{ flex: 1 }}>
            {filled('فاضلك {kcal} سعرة و{protein} جم بروتين', '{kcal} kcal and {protein} g protein left', {
              kcal: left.kcal,
              protein: left.proteinG,
            })}
          </Label>
        </Row>
      )}
      <SearchField
        label={text('دوّر على طبق', 'Search for a dish')}
        placeholder={text('شاورما، كشري، بيتزا…', 'Shawarma, koshary, pizza…')}
        value={typed}
        onChange={setTyped}
      />
      {query === '' && (
        <Strip bleed={20} chosen={cuisines.indexOf(cuisine ?? '')}>
          {cuisines.map((id) => (
            <Chip
              key={id}
              title={name(CUISINE_NAMES[id] ?? { ar: id, en: id })}
              selected={id === cuisine}
              onPress={() => setCuisine(id)}
            />
          ))}
        </Strip>
      )}
      <SectionTitle size={19} title={text('أنسب اختيارات ليك دلوقتي', 'Best picks for you now')} />
      {picks.length === 0 && <Label subtle>{text('مفيش أطباق بالبحث ده.', 'No matching dishes.')}</Label>}
      <View>
        {picks.map((pick) => (
          <Pick key={pick.food.id} pick={pick} told={fittingReason(left.kcal)} />
        ))}
      </View>
      <Section>
        <Row style={{ gap: 8 }}>
          <Icon name="bulb" size={18} color={muted} />
          <Label weight="semibold">{text('نصايح وانت بتطلب', 'Ordering tips')}</Label>
        </Row>
        {tips.map((tip) => {
          // Joined into one string first, so the bullet and the tip are a single piece of text.
          const line = `• ${name(tip)}`;
          return (
            <Label key={tip.en} subtle size={14}>
              {line}
            </Label>
          );
        })}
        <Label subtle size={13}>
          {text(
            'أكل المطاعم بيختلف في الزيت والكمية، فالأرقام تقديرية.',
            'Oil and portion size differ from one restaurant to another, so these numbers are estimates.',
          )}
        </Label>
      </Section>
    </Page>
  );
}

/** Never less than nothing. */
function useLeftOn(today: string) {
  // The meals and the targets are read separately, and the sum below is done again only when one
  // of them or the day changes.
  const meals = useAppState((state) => state.meals);
  const targets = useAppState((state) => targetsForDay(state, today));
  return useMemo(() => {
    const eaten = dayEaten({ meals }, today);
    // Each figure is held at zero by itself. If the calories come out at -300 and the protein at
    // 20, the result is 0 kcal and 20 g, so eating over one target doesn't hide what is left of
    // the other.
    return {
      kcal: Math.max(0, leftOfTarget(targets.energyKcal, eaten.energyKcal)),
      proteinG: Math.max(0, leftOfTarget(targets.proteinG, eaten.proteinG)),
    };
  }, [meals, targets, today]);
}

/**
 * Shows one dish with its figures, and under it up to two reasons that the screen doesn't give
 * elsewhere. If none are left, the line for reasons isn't rendered, so it leaves no empty space.
 */
function Pick({
  pick: { food, grams, kcal, proteinG, reasons: all, shareHalf },
  told,
}: {
  readonly pick: RestaurantPick;
  /** What stands above the dishes already. */
  readonly told: LocalizedText;
}) {
  // Compared by the English text, which works in either display language and doesn't need both
  // reasons to be the same object. It has to come before the cut to two, or the repeated reason
  // could take up one of the two places.
  const reasons = all.filter(({ en }) => en !== told.en);
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const facts = [
    filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) }),
    `${number(proteinG, locale)} ${text('جم بروتين', 'g protein')}`,
    `${number(grams, locale)} ${text('جم', 'g')}`,
  ];
  // Opens the detail page with the portion the row suggests. A dish of 345 g marked for sharing
  // gives 172.5, rounded to 173, while an unshared dish passes its grams on unchanged. They are
  // turned into text because they travel as path parameters.
  const open = () => {
    track('ui_action', { control: 'restaurant_pick', route: '/restaurant' });
    openPath('/food-detail', { id: food.id, grams: String(shareHalf ? Math.round(grams / 2) : grams) });
  };
  return (
    <View style={{ paddingBottom: 6 }}>
      <ListRow
        leading={<FoodBadge food={food} showGrade />}
        title={foodName(food, locale)}
        subtitle={keepGrams(facts.join(' · '))}
        trailing={shareHalf && <Pill tone="accent" title={text('نص طبق', 'Half a dish')} />}
        chevron
        onPress={open}
      />
      {reasons.length > 0 && (
        <Row>
          <View style={{ width: 44 }} />
          <Label subtle size={13} style={{ flex: 1 }}>
            {reasons.slice(0, 2).map(name).join(' · ')}
          </Label>
        </Row>
      )}
    </View>
  );
}
