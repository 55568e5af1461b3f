import { selectedFoodCountries } from '@velmo/localisation';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_PANTRY, withMealsSuggested } from '../../../domain/nutrition/pantry';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { InlineAction } from '../../../ui/controls/InlineAction';
import { NavTitle } from '../../../ui/food/NavTitle';
import { linkTo } from '../../../ui/open-path';
import { Page } from '../../../ui/page/Page';
import { Basket } from './Basket';
import { HandPicked } from './HandPicked';
import { LeftOut } from './LeftOut';
import { MealGoals } from './MealGoals';
import { MealIdeas } from './MealIdeas';
import { PantryRequest } from './PantryRequest';

/** Finds meals in what is at home. */
export function Pantry() {
  const { text } = useDisplay();
  const { text: given = '' } = useLocalSearchParams<{ text?: string }>();
  const [pantry, setPantry] = useState(EMPTY_PANTRY);
  const saved = useAppState((state) => nutritionPrefs(state, new Date().toISOString()).allergies);
  const region = useAppState((state) => state.region);
  const allergies = [...new Set([...saved, ...pantry.allergies])];
  const suggest = () => {
    Keyboard.dismiss();
    setPantry((latest) =>
      withMealsSuggested(latest, { allergies: saved, countries: selectedFoodCountries(region) }),
    );
  };
  const openCoach = linkTo('/coach');
  const part = { pantry, onChange: setPantry };
  return (
    <Page edges={['left', 'right', 'bottom']}>
      <NavTitle
        title={text('أطبخ إيه؟', 'What can I cook?')}
        sub={text('من اللي في البيت، والحساب على الموبايل', "From what's at home, worked out on your phone")}
      />
      <PantryRequest {...part} given={given} />
      <HandPicked {...part} allergies={allergies} />
      <Basket {...part} allergies={allergies} />
      <MealGoals {...part} />
      <LeftOut allergies={allergies} />
      <Button
        icon="restaurant"
        testID="pantry.suggest"
        title={text('اقترحلي وجبات', 'Suggest meals')}
        disabled={pantry.basket.length === 0}
        onPress={suggest}
      />
      {pantry.answer && <MealIdeas answer={pantry.answer} />}
      {openCoach && (
        <InlineAction title={text('تسأل كيفو؟', 'Prefer to ask the coach?')} onPress={openCoach} />
      )}
    </Page>
  );
}
