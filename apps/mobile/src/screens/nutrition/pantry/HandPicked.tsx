import type { Allergen } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { withFoodToggled } from '../../../domain/nutrition/pantry';
import { pantryChoices } from '../../../domain/nutrition/pantry-foods';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { SearchField } from '../../../ui/list/SearchField';
import { Label } from '../../../ui/text/Label';
import { FoodChips } from './FoodChips';
import type { PantryPartProps } from './pantry-parts';

/** The staples to choose from. */
export function HandPicked({
  pantry,
  allergies,
  onChange,
}: PantryPartProps & { readonly allergies: readonly Allergen[] }) {
  const { text } = useDisplay();
  const [search, setSearch] = useState('');
  const prompt = text('دوّر على مكوّن', 'Search an ingredient');
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={19} title={text('أو اختار بإيدك', 'Or pick by hand')} />
      <SearchField label={prompt} placeholder={prompt} value={search} onChange={setSearch} />
      {search.trim() === '' && (
        <Label subtle size={13}>
          {text('الأكتر استخدام', 'Most used')}
        </Label>
      )}
      <FoodChips
        foods={pantryChoices(search, allergies)}
        basket={pantry.basket}
        onToggle={(foodId) => onChange((latest) => withFoodToggled(latest, foodId))}
      />
    </View>
  );
}
