import { Stack } from 'expo-router';
import { useDisplay } from '../../display/display-context';
import { useSuggestions } from '../../ui/coach/use-suggestions';
import { IconButton } from '../../ui/controls/IconButton';
import { Page } from '../../ui/page/Page';
import { Suggestions } from './Suggestions';

/** The coach's review of the last weeks. Nothing changes here without the user's yes. */
export function Recommendations() {
  const { text } = useDisplay();
  const suggestions = useSuggestions();
  return (
    <Page edges={['bottom', 'left', 'right']} gap={16}>
      {suggestions && (
        <Stack.Screen
          options={{
            headerRight: () => (
              <IconButton name="refresh" label={text('حدّث', 'Refresh')} onPress={suggestions.refresh} />
            ),
          }}
        />
      )}
      {suggestions && <Suggestions suggestions={suggestions} />}
    </Page>
  );
}
