import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { withSuggestionsSeen } from '../../domain/coach/suggestions';
import { useAppActions } from '../../store/app-context';
import { useSuggestions } from '../../ui/coach/use-suggestions';
import { Page } from '../../ui/page/Page';
import { isSaved } from '../../ui/plan/is-saved';
import { RefreshButton } from './RefreshButton';
import { Suggestions } from './Suggestions';

/** The coach's review of the last weeks. Nothing changes here without the user's yes. */
export function Recommendations() {
  const suggestions = useSuggestions();
  const { update } = useAppActions();
  const open = suggestions?.open;
  useEffect(() => {
    if (open && open.length > 0) isSaved(update((state) => withSuggestionsSeen(state, open)));
  }, [open, update]);
  return (
    <Page edges={['bottom', 'left', 'right']} gap={16}>
      {suggestions && (
        <Stack.Screen options={{ headerRight: () => <RefreshButton onPress={suggestions.refresh} /> }} />
      )}
      {suggestions && <Suggestions suggestions={suggestions} />}
    </Page>
  );
}
