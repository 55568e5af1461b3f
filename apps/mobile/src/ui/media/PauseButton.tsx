/*
 * Draws the button that pauses a demonstration or sets it going again. It keeps no state:
 * `isPaused` comes from the parent, and a press is recorded with `trackControl` before it is
 * passed on.
 */
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../controls/Pressable';
import { IconDisc } from '../icon/IconDisc';
import { trackControl } from '../telemetry';
import { useTheme } from '../theme/use-theme';

/** Lies in the lower end corner of a demonstration. */
export function PauseButton({
  isPaused,
  onPress,
}: {
  /**
   * Icon and label name what a press will do, not what is going on: true gives play, false gives
   * pause.
   */
  readonly isPaused: boolean;
  readonly onPress: () => void;
}) {
  const { rtl, text } = useDisplay();
  const { heroB, onHero } = useTheme();
  const press = () => {
    trackControl('chip');
    onPress();
  };
  return (
    <Pressable
      role="button"
      aria-label={
        isPaused
          ? text('شغّل عرض الحركة', 'Play demonstration')
          : text('وقّف عرض الحركة', 'Pause demonstration')
      }
      onPress={press}
      style={({ pressed }) => ({
        position: 'absolute',
        bottom: 4,
        [rtl ? 'left' : 'right']: 4,
        padding: 6,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <IconDisc name={isPaused ? 'play' : 'pause'} size={36} color={onHero} tone={heroB} />
    </Pressable>
  );
}
