import { useLocalSearchParams } from 'expo-router';

/** What the route brings under a name. A link may give it twice, and then says nothing. */
export function useTextParam(name: string): string {
  const value = useLocalSearchParams()[name];
  return typeof value === 'string' ? value : '';
}
