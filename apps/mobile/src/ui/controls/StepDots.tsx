/*
 * Draws a row of `count` dots and gives a screen reader the same progress as one sentence. Dots up
 * to `index` are filled and the one at `index` is wider: with a count of 4 and an index of 1 the
 * widths are 8, 22, 8, 8 and the first two are coloured.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useTheme } from '../theme/use-theme';

export type StepDotsProps = {
  readonly count: number;
  /** Of the current step, from 0. */
  readonly index: number;
};

/** How far the user is in a few steps. */
export function StepDots({ count, index }: StepDotsProps) {
  const { locale, rtl, text } = useDisplay();
  const { primary, surface2 } = useTheme();
  // The index counts from 0 and people from 1, so index 0 is spoken as step 1.
  const step = number(index + 1, locale);
  const steps = number(count, locale);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={text(`خطوة ${step} من ${steps}`, `Step ${step} of ${steps}`)}
      style={{ flexDirection: rtl ? 'row-reverse' : 'row', justifyContent: 'center', gap: 6 }}
    >
      {Array.from({ length: count }, (_, dot) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={dot}
          style={{
            width: dot === index ? 22 : 8,
            height: 8,
            borderRadius: 4,
            backgroundColor: dot <= index ? primary : surface2,
          }}
        />
      ))}
    </View>
  );
}
