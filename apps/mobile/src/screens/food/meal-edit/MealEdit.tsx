import { isQuickAdd, type MealEntry } from '@velmo/nutrition';
import { Redirect, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppActions } from '../../../store/app-context';
import { NavTitle } from '../../../ui/food/NavTitle';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { goBack } from '../../../ui/open-path';
import { Page } from '../../../ui/page/Page';
import { PortionsForm } from './PortionsForm';

/** Corrects how much was eaten of each food of a meal. */
export function MealEdit() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const { current } = useAppActions();
  // What is being changed stays on the screen, whatever happens to the meal meanwhile.
  const [meal] = useState<MealEntry | undefined>(() => current().meals.find((each) => each.id === id));
  if (!meal) return <Gone />;
  if (isQuickAdd(meal)) return <Redirect href={{ pathname: '/quick-add', params: { id: meal.id } }} />;
  return <PortionsForm meal={meal} />;
}

function Gone() {
  const { text } = useDisplay();
  const title = text('الوجبة مش موجودة', 'Meal unavailable');
  return (
    <Page edges={['left', 'right', 'bottom']}>
      <NavTitle title={title} />
      <EmptyState
        icon="restaurant"
        title={title}
        body={text('يمكن اتحذفت. ارجع لسجل الأكل.', 'It may have been removed. Go back to your food log.')}
        primary={text('رجوع', 'Back')}
        onPrimary={() => goBack('/food')}
      />
    </Page>
  );
}
