import { MUSCLES } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  READINESS_BANDS,
  READINESS_SWATCH_SCORE,
  READINESS_WORDS,
  type ReadinessBand,
  type ReadinessMap,
  readinessGroups,
} from '../../domain/progress/readiness/readiness-bands';
import { RECOVERY_UNKNOWN, recoveryColor } from '../body-map/recovery-colors';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';

export type ReadinessLegendProps = {
  readonly readiness: ReadinessMap;
  readonly layout?: 'column' | 'grid' | undefined;
  /** Of each band; the others are counted. */
  readonly maxNames?: number | undefined;
  readonly testID?: string | undefined;
};

/** The colours of readiness in words, with the muscles of each. */
export function ReadinessLegend({
  readiness,
  layout = 'column',
  maxNames = 3,
  testID = 'readiness-legend',
}: ReadinessLegendProps) {
  const { locale, name, text } = useDisplay();
  const groups = readinessGroups(readiness);
  const isGrid = layout === 'grid';
  const namesOf = (band: ReadinessBand): string => {
    const ids = groups[band];
    if (ids.length === 0) return text('ولا عضلة', 'None');
    const names = ids.slice(0, maxNames).flatMap((id) => {
      const muscle = MUSCLES.find((one) => one.id === id);
      return muscle ? [name(muscle.name)] : [];
    });
    const rest = ids.length - maxNames;
    return names.join(text('، ', ', ')) + (rest > 0 ? ` +${number(rest, locale)}` : '');
  };
  const items = READINESS_BANDS.map((band) => {
    const word = text(READINESS_WORDS[band].ar, READINESS_WORDS[band].en);
    const names = namesOf(band);
    return (
      <View
        key={band}
        accessible
        aria-label={`${word}: ${names}`}
        testID={`${testID}.${band}`}
        style={{ gap: 2, ...(isGrid ? { width: '48%' } : { maxWidth: 132 }) }}
      >
        <Row style={{ gap: 6 }}>
          <View style={{ width: 14, height: 14, borderRadius: 4, backgroundColor: bandSwatch(band) }} />
          <Label size={14} weight="semibold" style={{ flexShrink: 1 }}>
            {word}
          </Label>
        </Row>
        <Label subtle size={12}>
          {names}
        </Label>
      </View>
    );
  });
  return isGrid ? (
    <Row
      testID={testID}
      style={{ flexWrap: 'wrap', alignItems: 'flex-start', justifyContent: 'space-between', gap: 10 }}
    >
      {items}
    </Row>
  ) : (
    <View testID={testID} style={{ gap: 10 }}>
      {items}
    </View>
  );
}

export const bandSwatch = (band: ReadinessBand): string =>
  band === 'unknown' ? RECOVERY_UNKNOWN : recoveryColor(READINESS_SWATCH_SCORE[band]);
