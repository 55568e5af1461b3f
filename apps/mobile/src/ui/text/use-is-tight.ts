import { useWindowDimensions } from 'react-native';
import { useDisplay } from '../../display/display-context';

const SHORT = 700;

/** Whether large text fills a small phone, so that what only adorns a screen leaves its place to what it is for. */
export function useIsTight(): boolean {
  const { largeMode } = useDisplay();
  const { height } = useWindowDimensions();
  return largeMode && height < SHORT;
}
