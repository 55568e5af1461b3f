import { type MealEntry, mealSlot } from '@velmo/nutrition';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  gramText,
  readPortions,
  type TypedPortion,
  withPortions,
} from '../../../domain/nutrition/meals/meal-portions';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { formatFullDay } from '../../../ui/dates';
import { mealTime } from '../../../ui/food/meal-dates';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { goBack } from '../../../ui/open-path';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { EnergyChange } from './EnergyChange';
import { PortionCard } from './PortionCard';

export function PortionsForm({ meal }: { readonly meal: MealEntry }) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const [texts, setTexts] = useState(() => meal.components.map(gramText));
  const [wasRefused, setWasRefused] = useState(false);
  const save = useSave(meal.id);
  const portions = readPortions(meal, texts);
  const isReady = portions.every(({ grams }) => grams !== null);
  const submit = () => (isReady ? save(portions) : setWasRefused(true));
  return (
    <DockedPage
      gap={14}
      edges={['left', 'right', 'bottom']}
      dock={
        <View style={{ gap: 10 }}>
          {wasRefused && !isReady && (
            <Label center size={14} color={error} role="alert">
              {text('راجع كمية كل مكوّن.', 'Check the amount of every ingredient.')}
            </Label>
          )}
          <Button
            icon="checkmark"
            title={text('احفظ الكميات الجديدة', 'Save the new amounts')}
            testID="meal-edit.save"
            onPress={submit}
          />
        </View>
      }
    >
      <MealTitle meal={meal} />
      <EnergyChange portions={portions} />
      {portions.map((portion, index) => (
        <PortionCard
          // biome-ignore lint/suspicious/noArrayIndexKey: one food may be there twice, and none moves
          key={index}
          portion={portion}
          value={texts[index] ?? ''}
          showsError={wasRefused}
          onChange={(next) => setTexts((held) => held.map((each, at) => (at === index ? next : each)))}
        />
      ))}
      <Label subtle center size={13}>
        {text('الكميات بس اللي هتتغيّر.', 'Only the amounts change.')}
      </Label>
    </DockedPage>
  );
}

function MealTitle({ meal }: { readonly meal: MealEntry }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const slot = useSlotNames().inSentence(mealSlot(meal));
  const when = [formatFullDay(meal.localDay, locale), mealTime(meal, locale)].filter(Boolean);
  return (
    <NavTitle
      title={filled('عدّل {slot}', 'Edit {slot}', { slot })}
      sub={when.join(locale === 'en' ? ' · ' : ' • ')}
    />
  );
}

function useSave(mealId: string) {
  const { update } = useAppActions();
  return async (portions: readonly TypedPortion[]) => {
    const saved = await isSaved(update((state) => withPortions(state, mealId, portions, uuid())));
    if (saved) goBack('/food');
  };
}
