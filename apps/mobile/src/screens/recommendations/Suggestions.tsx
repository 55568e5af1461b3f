import { router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withDismissed } from '../../domain/basics/dismissed-cards';
import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { confirmFoodDay } from '../../domain/nutrition/reviews/food-days';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { ActiveAdjustments } from '../../ui/coach/ActiveAdjustments';
import { AdjustmentProposalCard } from '../../ui/coach/AdjustmentProposalCard';
import type { ShownSuggestions } from '../../ui/coach/use-suggestions';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Pill } from '../../ui/controls/Pill';
import { EmptyState } from '../../ui/guide/EmptyState';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { linkTo } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { DeloadCard } from '../../ui/progress/DeloadCard';
import { Label } from '../../ui/text/Label';
import type { Filter } from './categories';
import { Filters } from './Filters';
import { FoodDaysSheet } from './FoodDaysSheet';
import { FoodTools } from './FoodTools';
import { Intro } from './Intro';
import { ReviewedCards } from './ReviewedCards';
import { SuggestionCard } from './SuggestionCard';
import { TopCard } from './TopCard';
import { WeekReview } from './WeekReview';

export function Suggestions({ suggestions }: { readonly suggestions: ShownSuggestions }) {
  const { text } = useDisplay();
  const { now, result, review, deload, proposals, open, offersLighterWeek } = suggestions;
  const { update } = useAppActions();
  const hasFood = useAppState((state) => state.nutritionEnabled);
  const hasApplied = useAppState(({ programAdjustments = [] }) =>
    programAdjustments.some(({ rolledBackAtUtc }) => rolledBackAtUtc === null),
  );
  const [filter, setFilter] = useState<Filter>('all');
  const [error, setError] = useState('');
  const [areDaysOpen, setAreDaysOpen] = useState(false);
  const openDays = () => setAreDaysOpen(true);
  const change = async (next: (state: AppState) => AppState, failure: string) => {
    setError((await isSaved(update(next))) ? '' : failure);
  };
  const dismiss = (cardId: string) =>
    change(
      (state) => ({
        ...state,
        recommendationsDismissed: withDismissed(state.recommendationsDismissed, cardId),
      }),
      text('التعديل ما اتحفظش. جرّب تاني.', "Couldn't save this change. Try again."),
    );
  const confirmDay = (day: string, isComplete: boolean) =>
    change(
      (state) => confirmFoodDay(state, day, isComplete, new Date().toISOString()),
      text('ما اتحفظش. جرّب تاني.', "Couldn't save. Try again."),
    );

  const areProposalsShown = proposals.length > 0 && (filter === 'all' || filter === 'training');
  const visible = open.filter(({ category }) => filter === 'all' || filter === category);
  const top = areProposalsShown ? undefined : visible.find(({ asksNothing }) => !asksNothing);
  const others = visible.filter((card) => card !== top);
  return (
    <>
      {error !== '' && <Notice tone="error" text={error} />}
      <Intro result={result} />
      <Filters suggestions={suggestions} hasFood={hasFood} filter={filter} onFilter={setFilter} />
      {proposals.length + open.length === 0 && !offersLighterWeek && (
        <EmptyState
          copy={EMPTY_STATES.recommendations}
          icon="checkmark-circle"
          onPrimary={() => router.replace('/')}
          onSecondary={linkTo('/coach')}
        />
      )}
      {(filter === 'all' || filter === 'recovery') && <DeloadCard advice={deload} />}
      {areProposalsShown && (
        <View style={{ gap: 12 }}>
          <Pill icon="hand-left" title={text('محتاج موافقتك', 'Needs your OK')} />
          {proposals.map((proposal) => (
            <AdjustmentProposalCard key={proposal.id} proposal={proposal} />
          ))}
          <Label subtle size={13}>
            {text(
              'التعديلات كلها صغيرة وبموافقتك. بنراجعها في ميعادها، وتقدر تتراجع عنها.',
              'Every change is small and needs your OK. We look at it again on a fixed date, and you can undo it.',
            )}
          </Label>
        </View>
      )}
      {top && <TopCard card={top} onDismiss={dismiss} onFoodDays={openDays} />}
      {others.length > 0 && (top || areProposalsShown) && (
        <GroupHeading title={text('اقتراحات تانية', 'More suggestions')} />
      )}
      {others.map((card) => (
        <SuggestionCard key={card.id} card={card} onDismiss={dismiss} onFoodDays={openDays} />
      ))}
      {hasFood && (filter === 'all' || filter === 'nutrition') && (
        <FoodTools
          days={result.nutritionDays}
          areDaysAsked={visible.some(({ asksOfFoodDays }) => asksOfFoodDays)}
          onFoodDays={openDays}
        />
      )}
      <FoodDaysSheet
        visible={areDaysOpen}
        days={result.nutritionDays}
        onConfirm={confirmDay}
        onClose={() => setAreDaysOpen(false)}
      />
      <WeekReview review={review} />
      {hasApplied && <GroupHeading title={text('تعديلات شغّالة', 'Active adjustments')} />}
      <ActiveAdjustments now={now} />
      <ReviewedCards cards={result.cards.filter((card) => !open.includes(card))} onFoodDays={openDays} />
      <Button
        secondary
        icon="calendar"
        title={text('راجع برنامج التمرين', 'Look at your training program')}
        onPress={linkTo('/program')}
      />
      <Label subtle size={13}>
        {text(
          'مراجعة لسجلك، مش قياس لنمو العضلات أو الاستشفاء. ومفيش حاجة بتتغيّر من غير موافقتك.',
          'A look at your log, not a measure of muscle growth or recovery. Nothing changes without your OK.',
        )}
      </Label>
    </>
  );
}
