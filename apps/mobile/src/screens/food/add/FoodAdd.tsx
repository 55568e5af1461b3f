import { useLocalSearchParams } from 'expo-router';
import { useCallback, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { CustomFoodTexts } from '../../../domain/nutrition/custom-food';
import { NavTitle } from '../../../ui/food/NavTitle';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { openPath } from '../../../ui/open-path';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLogTarget } from '../use-log-target';
import { CustomFoodForm } from './CustomFoodForm';
import { FoodFinder } from './FoodFinder';
import { SlotSheet } from './SlotSheet';

const EMPTY: CustomFoodTexts = { name: '', kcal: '', protein: '', carb: '', fat: '' };

/** Finds a food to log: by name, by its shelf, by its barcode, or typed in from its label. */
export function FoodAdd() {
  const { text } = useDisplay();
  const filled = useFilledText();
  const names = useSlotNames();
  const { query: asked = '' } = useLocalSearchParams<{ query?: string }>();
  const target = useLogTarget();
  const [query, setQuery] = useState(asked);
  const [isFormOpen, setIsFormOpen] = useState(false);
  const [texts, setTexts] = useState(EMPTY);
  const [message, setMessage] = useState('');
  const [isChoosingSlot, setIsChoosingSlot] = useState(false);

  const create = useCallback((name: string) => {
    setTexts((known) => ({ ...known, name }));
    setIsFormOpen(true);
  }, []);

  const { slot, setSlot, dayText, onward } = target;
  const sub = names.withDay(slot, dayText);
  if (isFormOpen) {
    return (
      <>
        <NavTitle title={text('أكلة خاصة', 'Custom food')} sub={sub} />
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
      <NavTitle
        title={text('بتاكل إيه؟', 'What are you eating?')}
        sub={sub}
        pressLabel={filled('في {slot}، غيّر الوجبة', 'In {slot}, change meal', {
          slot: names.inSentence(slot),
        })}
        onPress={() => setIsChoosingSlot(true)}
      />
      <FoodFinder target={target} query={query} onSearch={setQuery} message={message} onCreate={create} />
      <SlotSheet
        visible={isChoosingSlot}
        slot={slot}
        onChoose={setSlot}
        onClose={() => setIsChoosingSlot(false)}
      />
    </>
  );
}
