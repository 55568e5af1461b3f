import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { siteLabels } from '../../domain/progress/physique/body-labels';
import { measurementChange, measurementSeries } from '../../domain/progress/physique/measurements';
import { type MeasurementSite, measurementSites } from '../../state/records/body-measurement';
import { useAppState } from '../../store/app-context';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useLengthFigures } from './use-body-figures';

export type MeasurementTilesProps = {
  /** Opens what there is of a site. */
  readonly onPress?: ((site: MeasurementSite) => void) | undefined;
  /** They lie on a card. */
  readonly onCard?: boolean | undefined;
  /** Stands in their place until something is measured. */
  readonly whenEmpty: string;
};

/** How wide each measured part of the body is, and how it has changed; two to a row. */
export function MeasurementTiles({ onPress, onCard = false, whenEmpty }: MeasurementTilesProps) {
  const measurements = useAppState((state) => state.bodyMeasurements) ?? [];
  const measured = measurementSites.flatMap((site) => {
    const [latestCm] = measurementSeries(measurements, site, 1);
    return latestCm === undefined
      ? []
      : [{ site, latestCm, changeCm: measurementChange(measurements, site) }];
  });
  if (measured.length === 0) return <Label subtle>{whenEmpty}</Label>;
  return (
    <Row
      style={{
        flexWrap: 'wrap',
        alignItems: 'stretch',
        justifyContent: 'space-between',
        rowGap: 8,
        columnGap: 0,
      }}
    >
      {measured.map((each) => (
        <Tile key={each.site} {...each} onCard={onCard} onPress={onPress && (() => onPress(each.site))} />
      ))}
    </Row>
  );
}

type TileProps = {
  readonly site: MeasurementSite;
  readonly latestCm: number;
  readonly changeCm: number | null;
  readonly onCard: boolean;
  readonly onPress: (() => void) | undefined;
};

function Tile({ site, latestCm, changeCm, onCard, onPress }: TileProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { surface, surface2 } = useTheme();
  const { withUnit, change } = useLengthFigures();
  const label = siteLabels(text)[site];
  const value = withUnit(latestCm);
  const tile = (
    <View
      style={{
        flexGrow: 1,
        padding: 14,
        borderRadius: radius.md,
        backgroundColor: onCard ? surface2 : surface,
      }}
    >
      <Label subtle size={14}>
        {label}
      </Label>
      <Label bold size={20}>
        {value}
      </Label>
      <Label subtle size={13}>
        {changeCm === null
          ? text('أول قياس', 'First entry')
          : filled('{change} من أول مرة', '{change} since the first entry', { change: change(changeCm) })}
      </Label>
    </View>
  );
  if (!onPress) return <View style={HALF}>{tile}</View>;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${label} ${value}`)}
      onPress={onPress}
      style={({ pressed }) => [HALF, pressed && { opacity: 0.75 }]}
    >
      {tile}
    </Pressable>
  );
}

const HALF = { width: '48.5%' } as const;
