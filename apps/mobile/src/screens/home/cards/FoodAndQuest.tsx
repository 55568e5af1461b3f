/*
 * Places the food card and the weekly quest next to each other, or stacked in large mode. Each
 * appears on its own condition, and one alone takes the full width of the row.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { asksForMore } from '../../../domain/progress/goals/weekly-quest';
import { useAppState } from '../../../store/app-context';
import { useWeeklyQuest } from '../../../ui/progress/use-weekly-quest';
import { FoodToday } from './FoodToday';
import { QuestCard } from './QuestCard';

/** Side by side; one below the other for who reads large text. */
export function FoodAndQuest({ now }: { readonly now: string }) {
  const { largeMode } = useDisplay();
  const nutritionEnabled = useAppState((state) => state.nutritionEnabled);
  const quest = useWeeklyQuest(now);
  const hasMore = asksForMore(quest);
  // With neither card, an empty row would still count as a child and could take up a gap in the
  // parent's layout.
  if (!nutritionEnabled && !hasMore) return null;
  // A card's own insets would count in its share.
  const half = !largeMode && { flex: 1 };
  // In large mode the share is false, which adds no style, so stacked cards keep their natural
  // height.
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
