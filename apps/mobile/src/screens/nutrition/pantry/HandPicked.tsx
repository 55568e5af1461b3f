import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { withFoodToggled } from '../../../domain/nutrition/planning/pantry';
import { pantryChoices } from '../../../domain/nutrition/planning/pantry-foods';
import { useAppState } from '../../../store/app-context';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { SearchField } from '../../../ui/list/SearchField';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { FoodChips } from './FoodChips';
import type { PantryPartProps } from './pantry-parts';

/** The staples to choose from. */
export function HandPicked({ pantry, onChange, ...eater }: PantryPartProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const [search, setSearch] = useState('');
  const country = useAppState(({ region }) => region?.country);
  const { foods, leftOut } = pantryChoices(search, eater, country);
  const prompt = text('دوّر على مكوّن', 'Search for an ingredient');
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={19} title={text('أو اختار المكونات بنفسك', 'Or pick the ingredients yourself')} />
      <SearchField label={prompt} placeholder={prompt} value={search} onChange={setSearch} />
      {search.trim() === '' && (
        <Label subtle size={13}>
          {text('الأكتر استخداماً', 'Most used')}
        </Label>
      )}
      {foods.length === 0 && (
        <Label subtle size={14}>
          {leftOut
            ? name(leftOut)
            : filled('مش لاقيين: {names}', 'Not found: {names}', { names: search.trim() })}
        </Label>
      )}
      <FoodChips
        foods={foods}
        basket={pantry.basket}
        onToggle={(foodId) => onChange((latest) => withFoodToggled(latest, foodId))}
      />
    </View>
  );
}
