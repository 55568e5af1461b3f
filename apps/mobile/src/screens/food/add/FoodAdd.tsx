import { useCallback, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { CustomFoodTexts } from '../../../domain/nutrition/foods/custom-food';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { openPath } from '../../../ui/open-path';
import { NavTitle } from '../../../ui/page/NavTitle';
import { useTextParam } from '../../../ui/use-text-param';
import { useLogTarget } from '../use-log-target';
import { CustomFoodForm } from './CustomFoodForm';
import { FoodFinder } from './FoodFinder';
import { SlotTitle } from './SlotTitle';

const EMPTY: CustomFoodTexts = { name: '', kcal: '', protein: '', carb: '', fat: '' };

/** Finds a food to log: by name, by its shelf, by its barcode, or typed in from its label. */
export function FoodAdd() {
  const { text } = useDisplay();
  const names = useSlotNames();
  const asked = useTextParam('query');
  const target = useLogTarget();
  const [query, setQuery] = useState(asked);
  const [isFormOpen, setIsFormOpen] = useState(false);
  const [texts, setTexts] = useState(EMPTY);
  const [message, setMessage] = useState('');

  const create = useCallback((name: string) => {
    setTexts((known) => ({ ...known, name }));
    setIsFormOpen(true);
  }, []);

  const { slot, dayText, onward } = target;
  if (isFormOpen) {
    return (
      <>
        <NavTitle title={text('أكلة جديدة', 'New food')} sub={names.withDay(slot, dayText)} />
        <CustomFoodForm
          texts={texts}
          onChange={setTexts}
          message={message}
          onMessage={setMessage}
          onSaved={(id) => {
            setIsFormOpen(false);
            setMessage('');
            openPath('/food-detail', { id, ...onward });
          }}
          onBack={() => setIsFormOpen(false)}
        />
      </>
    );
  }
  return (
    <>
      <SlotTitle target={target} />
      <FoodFinder target={target} query={query} onSearch={setQuery} message={message} onCreate={create} />
    </>
  );
}
