/*
 * Opens the history page for the route's `id`, or for '' when that isn't a single string.
 */
import { useLocalSearchParams } from 'expo-router';
import { HistoryPage } from './HistoryPage';

export function SessionHistory() {
  const { id } = useLocalSearchParams();
  return <HistoryPage sessionId={typeof id === 'string' ? id : ''} />;
}
