import { Stack } from 'expo-router';
import { useSuggestions } from '../../ui/coach/use-suggestions';
import { Page } from '../../ui/page/Page';
import { RefreshButton } from './RefreshButton';
import { Suggestions } from './Suggestions';

/** The coach's review of the last weeks. Nothing changes here without the user's yes. */
export function Recommendations() {
  const suggestions = useSuggestions();
  return (
    <Page edges={['bottom', 'left', 'right']} gap={16}>
      {suggestions && (
        <Stack.Screen options={{ headerRight: () => <RefreshButton onPress={suggestions.refresh} /> }} />
      )}
      {suggestions && <Suggestions suggestions={suggestions} />}
    </Page>
  );
}
