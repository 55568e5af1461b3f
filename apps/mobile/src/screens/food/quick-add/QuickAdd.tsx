import type { MealEntry } from '@velmo/nutrition';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { quickEntry } from '../../../domain/nutrition/typed-calories';
import { useAppActions } from '../../../store/app-context';
import { NavTitle } from '../../../ui/food/NavTitle';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { goBack } from '../../../ui/open-path';
import { Page } from '../../../ui/page/Page';
import { QuickAddForm } from './QuickAddForm';

/** Logs a meal of which only the calories are known, or changes one. */
export function QuickAdd() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const { current } = useAppActions();
  // What is being changed stays on the screen, whatever happens to the entry meanwhile.
  const [edited] = useState<MealEntry | undefined>(() =>
    id === undefined ? undefined : quickEntry(current(), id),
  );
  return id !== undefined && !edited ? <Gone /> : <QuickAddForm edited={edited} />;
}

function Gone() {
  const { text } = useDisplay();
  const title = text('الإضافة مش موجودة', 'Entry unavailable');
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
