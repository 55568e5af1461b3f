import { View } from 'react-native';
import type { ReadinessBand } from '../../domain/progress/readiness/readiness-bands';
import { bandSwatch } from '../../ui/plan/ReadinessLegend';

/** The colour that the body map gives a muscle. */
export const BandSwatch = ({ band }: { readonly band: ReadinessBand }) => (
  <View aria-hidden style={{ width: 22, height: 22, borderRadius: 7, backgroundColor: bandSwatch(band) }} />
);
