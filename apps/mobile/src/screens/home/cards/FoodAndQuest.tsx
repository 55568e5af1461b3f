import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { useWeeklyQuest } from '../../../ui/progress/use-weekly-quest';
import { FoodToday } from './FoodToday';
import { QuestCard } from './QuestCard';

/** Side by side; one below the other for who reads large text. */
export function FoodAndQuest({ now }: { readonly now: string }) {
  const { largeMode } = useDisplay();
  const nutritionEnabled = useAppState((state) => state.nutritionEnabled);
  const quest = useWeeklyQuest(now);
  // The number of workouts alone stands above, in the week.
  const hasMore = quest.items.some(({ id }) => id !== 'workouts');
  if (!nutritionEnabled && !hasMore) return null;
  // A card's own insets would count in its share.
  const half = !largeMode && { flex: 1 };
  return (
    <View style={{ flexDirection: largeMode ? 'column' : 'row', alignItems: 'stretch', gap: 12 }}>
      {nutritionEnabled && (
        <View style={half}>
          <FoodToday now={now} />
        </View>
      )}
      {hasMore && (
        <View style={half}>
          <QuestCard quest={quest} />
        </View>
      )}
    </View>
  );
}
