import { selectedFoodCountries } from '@velmo/localisation';
import { useMemo, useRef, useState } from 'react';
import { Keyboard, type ScrollView } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_PANTRY, pantryMeals } from '../../../domain/nutrition/planning/pantry';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { lifeContext } from '../../../domain/person/body/pregnancy';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { InlineAction } from '../../../ui/controls/InlineAction';
import { linkTo } from '../../../ui/open-path';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Label } from '../../../ui/text/Label';
import { useReducedMotion } from '../../../ui/use-reduced-motion';
import { useTextParam } from '../../../ui/use-text-param';
import { Basket } from './Basket';
import { HandPicked } from './HandPicked';
import { LeftOut } from './LeftOut';
import { MealGoals } from './MealGoals';
import { MealIdeas } from './MealIdeas';
import { PantryRequest } from './PantryRequest';

const ROOM_ABOVE = 16;

/** Finds meals in what is at home. */
export function Pantry() {
  const { text } = useDisplay();
  const given = useTextParam('text');
  const [pantry, setPantry] = useState(EMPTY_PANTRY);
  const saved = useAppState((state) => nutritionPrefs(state, new Date().toISOString()));
  const region = useAppState((state) => state.region);
  const context = useAppState(lifeContext);
  const prefs = useMemo(
    () => ({ ...saved, allergies: [...new Set([...saved.allergies, ...pantry.allergies])] }),
    [saved, pantry.allergies],
  );
  const answer = useMemo(
    () =>
      pantry.isAsked
        ? pantryMeals(pantry, { prefs, context, countries: selectedFoodCountries(region) })
        : undefined,
    [pantry, prefs, context, region],
  );
  const suggest = () => {
    Keyboard.dismiss();
    setPantry((latest) => ({ ...latest, isAsked: true }));
  };
  const scroller = useRef<ScrollView>(null);
  const reducedMotion = useReducedMotion();
  const part = { pantry, prefs, context, onChange: setPantry };
  return (
    <DockedPage scrollerRef={scroller} edges={['left', 'right', 'bottom']}>
      <NavTitle title={text('أطبخ إيه؟', 'What can I cook?')} />
      <Label subtle size={14}>
        {text(
          'وجبات من اللي عندك في البيت، بيقترحها موبايلك',
          'Meals from what you have at home, planned on your phone',
        )}
      </Label>
      <PantryRequest {...part} given={given} />
      <HandPicked {...part} />
      <Basket {...part} />
      <MealGoals {...part} />
      <LeftOut allergies={prefs.allergies} />
      <Button
        icon="restaurant"
        testID="pantry.suggest"
        title={text('اقترحلي وجبات', 'Suggest meals')}
        disabled={pantry.basket.length === 0}
        onPress={suggest}
      />
      {answer && (
        <MealIdeas
          answer={answer}
          onShown={(y) => scroller.current?.scrollTo({ y: y - ROOM_ABOVE, animated: !reducedMotion })}
        />
      )}
      <InlineAction title={text('تسأل كيفو؟', 'Would you rather ask Kivo?')} onPress={linkTo('/coach')} />
    </DockedPage>
  );
}
