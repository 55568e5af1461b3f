import type { SetEvent } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isDone } from '../../../domain/basics/log/workout-sets';
import { Pressable } from '../../../ui/controls/Pressable';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { sideText } from './set-texts';

export type SetMarkerProps = {
  readonly event: SetEvent;
  readonly index: number;
  readonly title: string;
  /** Such as "6+ reps". */
  readonly badge?: string | undefined;
  readonly onPress: () => void;
};

/** Which set it is. A tap shows what else can be done with it. */
export function SetMarker({ event, index, title, badge, onPress }: SetMarkerProps) {
  const { locale, text } = useDisplay();
  const { accent, error, onAccent, success } = useTheme();
  const side = sideText(event, text);
  const isFailure = event.kind === 'working' && event.rir === 0 && !isDone(event);
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${title} · ${text('خيارات المجموعة', 'Set options')}`)}
      onPress={onPress}
      style={({ pressed }) => [styles.target, pressed && { opacity: 0.6 }]}
    >
      {event.kind === 'warmup' ? (
        <View style={[styles.tag, { backgroundColor: accent }]}>
          <Label center bold size={13} color={onAccent}>
            {text('إح', 'W')}
          </Label>
        </View>
      ) : (
        <Label
          center
          weight="semibold"
          color={
            event.kind === 'dropSegment' ? VIOLET : isFailure ? error : isDone(event) ? success : undefined
          }
        >
          {event.kind === 'dropSegment' ? text('ن', 'D') : isFailure ? text('ف', 'F') : number(index, locale)}
        </Label>
      )}
      {side && (
        <Label center subtle size={11}>
          {side}
        </Label>
      )}
      {badge && (
        <Label center subtle size={11}>
          {badge}
        </Label>
      )}
    </Pressable>
  );
}

/** Readable on dark and on light ground. */
const VIOLET = '#9B7BEA';

const styles = StyleSheet.create({
  target: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  // The hamza reaches below the line.
  tag: { minWidth: 26, paddingHorizontal: 6, paddingVertical: 3, borderRadius: radius.pill },
});
