/*
 * Searches the foods the app already holds, so that an unmatched barcode can be given to one of
 * them. The typed text stays in this component; useCandidates turns it into rows, and a picked row
 * goes to linkTo of the shared scan state. The two buttons below only switch the tab, for a user
 * who finds no match.
 */
import { type FoodRecord, referenceFoods, searchFoodsV2 } from '@velmo/nutrition';
import { useDeferredValue, useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { appFoods } from '../../../domain/nutrition/foods/app-foods';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { FoodRow } from '../../../ui/food/FoodRow';
import { Row } from '../../../ui/layout/Row';
import { SearchField } from '../../../ui/list/SearchField';
import { Label } from '../../../ui/text/Label';
import type { LabelScanState } from './use-label-scan';

/** Nobody knows the barcode, but the app may know the food. */
export function LinkToFood({ scan: { linkTo, setTab } }: { readonly scan: LabelScanState }) {
  const { text } = useDisplay();
  const [typed, setTyped] = useState('');
  const title = text(
    'نفس الأكلة موجودة عندنا؟ اربط الباركود بيها',
    'Is it a food we already have? Link the barcode to it',
  );
  const foods = useCandidates(typed);
  return (
    <Section>
      <Label bold>{title}</Label>
      <SearchField
        label={title}
        placeholder={text('مثلاً: زبادي، عيش توست، تونة', 'e.g. yogurt, sliced bread, tuna')}
        value={typed}
        onChange={setTyped}
      />
      {foods.map((food) => (
        <FoodRow key={food.id} food={food} onPick={linkTo} />
      ))}
      <Row wrap>
        <Button
          compact
          secondary
          title={text('صوّر جدول القيم الغذائية', 'Take a photo of the nutrition table')}
          onPress={() => setTab('photo')}
        />
        <Button
          compact
          secondary
          title={text('اكتب القيم', 'Type the values')}
          onPress={() => setTab('type')}
        />
      </Row>
    </Section>
  );
}

function useCandidates(typed: string): readonly FoodRecord[] {
  const known = useAppState(appFoods);
  // The field redraws at once while the search may lag behind in a deferred render. Trimming comes
  // before the length test, so a letter with spaces around it still counts as one character and
  // finds nothing.
  const query = useDeferredValue(typed).trim();
  return useMemo(() => {
    if (query.length < 2) return [];
    // The app's foods come before the reference foods, and that order is kept on screen. Food ids
    // become the row keys, so the two sources need distinct ids.
    const hits = [
      ...searchFoodsV2(query, known, { limit: 6 }),
      ...searchFoodsV2(query, referenceFoods(), { limit: 4 }),
    ];
    return hits.map(({ food }) => food);
  }, [query, known]);
}
