import { useWindowDimensions } from 'react-native';
import { useDisplay } from '../../display/display-context';

/** From this font size of the phone on, what stands side by side or over the screen needs another place. */
export const INLINE_TOUR_FONT_SCALE = 1.3;

/** Whether the user reads large text, by the app's own setting or the phone's. */
export function useReadsLargeText(): boolean {
  const { largeMode } = useDisplay();
  const { fontScale } = useWindowDimensions();
  return largeMode || fontScale >= INLINE_TOUR_FONT_SCALE;
}
