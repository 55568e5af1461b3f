/*
 * Draws `n` in a round badge, written with the digits of the user's locale. It shows the number
 * exactly as given, so the caller counts from 1; the radius of 14 is half the side of 28, which
 * makes the circle.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

/** The number of a step in a list of instructions. */
export function StepNumber({ n }: { readonly n: number }) {
  const { locale } = useDisplay();
  const { primary, soft } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 28,
        height: 28,
        borderRadius: 14,
        backgroundColor: soft,
      }}
    >
      <Label bold center size={14} color={primary}>
        {number(n, locale)}
      </Label>
    </View>
  );
}
