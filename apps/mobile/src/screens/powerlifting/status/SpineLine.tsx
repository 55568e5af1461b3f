/*
 * Turns the engine's readiness figure into a coloured dot and a line such as "Back and whole body:
 * 82% ready • ready for a heavy lift". Words and colour are chosen separately, so they can say
 * different things.
 */
import type { AxialReadiness } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * Both bounds are inclusive: 75 counts as ready, 74 and 50 as a bit tired, 49 as a day for lighter
 * work. The explanation in Status quotes the same two figures, so change them together.
 */
const READY = 75;
const TAXED = 50;

/** How much heavy lifting the back still carries. */
export function SpineLine({ axial: { readiness, heavy48h } }: { readonly axial: AxialReadiness }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { error, primary, success } = useTheme();
  // A heavy lift in the last 48 hours outranks the percentage, whatever its value.
  const state = heavy48h
    ? text('رفعت تقيل في آخر ٤٨ ساعة', 'you lifted heavy in the last 48 h')
    : readiness >= READY
      ? text('جاهز لرفعة تقيلة', 'ready for a heavy lift')
      : readiness >= TAXED
        ? text('تعبان شوية', 'a bit tired')
        : text('الأحسن يوم أخف', 'a lighter day is better');
  // Goes by readiness alone: at 80 with a recent heavy lift the dot has the success colour while
  // the text speaks of that lift.
  const color = readiness >= READY ? success : readiness >= TAXED ? primary : error;
  return (
    <Row style={{ gap: 8 }}>
      <View style={{ width: 9, height: 9, borderRadius: 5, backgroundColor: color }} />
      <Label size={14} style={{ flex: 1 }}>
        {filled('جاهزية الضهر والجسم كله: {n}٪ • {state}', 'Back and whole body: {n}% ready • {state}', {
          n: Math.round(readiness),
          state,
        })}
      </Label>
    </Row>
  );
}
