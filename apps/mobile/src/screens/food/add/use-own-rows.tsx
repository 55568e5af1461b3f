import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Label } from '../../../ui/text/Label';
import { type FinderRow, foodRows } from './finder-row';
import { SourceLabel } from './SourceLabel';

export type OwnFoodWays = {
  readonly onCreate: () => void;
  readonly onRecipes: () => void;
  readonly onLabel: () => void;
};

/** The foods that the user typed in, the newest first, and the ways to more of them. */
export function useOwnRows(ways: OwnFoodWays): readonly FinderRow[] {
  const { text } = useDisplay();
  const customFoods = useAppState((state) => state.customFoods);
  const foods = useMemo(() => foodRows('mine', [...customFoods].reverse()), [customFoods]);
  const title = text('أكلات ضفتها', 'Foods I added');
  return [
    { key: 'mine', view: <SourceLabel icon="person" title={title} /> },
    ...foods,
    { key: 'ways', view: <Ways {...ways} isEmpty={foods.length === 0} /> },
  ];
}

function Ways({ onCreate, onRecipes, onLabel, isEmpty }: OwnFoodWays & { readonly isEmpty: boolean }) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 10, paddingTop: 10 }}>
      {isEmpty && (
        <Label subtle center style={{ paddingBottom: 8 }}>
          {text('لسه ما ضفتش أكلات.', "You haven't added any foods yet.")}
        </Label>
      )}
      <Button secondary icon="create" title={text('ضيف أكلة جديدة', 'Add a new food')} onPress={onCreate} />
      <Button secondary icon="book-outline" title={text('وصفاتي', 'My recipes')} onPress={onRecipes} />
      <Button
        secondary
        icon="document-text"
        title={text('صوّر ملصق العبوة', 'Scan a nutrition label')}
        onPress={onLabel}
      />
    </View>
  );
}
