import { useWindowDimensions } from 'react-native';
import { useReadsLargeText } from './use-reads-large-text';

const SHORT = 700;

/** Whether large text fills a small phone, so that what only adorns a screen leaves its place to what it is for. */
export function useIsTight(): boolean {
  const { height } = useWindowDimensions();
  return useReadsLargeText() && height < SHORT;
}
