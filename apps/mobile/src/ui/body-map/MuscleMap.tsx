import type { MuscleId } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import type { MuscleReadiness } from '@velmo/training-engine';
import { memo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { BodyDrawing } from './BodyDrawing';
import { ACTIVATION_COLORS, SECONDARY_COLOR } from './body-colors';
import { BACK_FIGURE, FRONT_FIGURE } from './figure';
import { muscleRecoveryColor, RECOVERY_UNKNOWN } from './recovery-colors';

export type MuscleMapProps = {
  readonly selected?: readonly MuscleId[] | undefined;
  readonly secondary?: readonly MuscleId[] | undefined;
  /** Makes the map a picker: called with the muscle that is tapped. */
  readonly onToggle?: ((muscle: MuscleId) => void) | undefined;
  /** Colours all other muscles by their recovery. */
  readonly readiness?: MuscleColorSource | undefined;
  readonly compact?: boolean | undefined;
  /** A picker's list of all muscles. */
  readonly showChips?: boolean | undefined;
  readonly showCaption?: boolean | undefined;
  /** Of each figure. */
  readonly height?: number | undefined;
  /** The colours of what an exercise works. */
  readonly activation?: boolean | undefined;
  /** The legend's own words; `false` for none. */
  readonly legend?: { readonly primary?: string; readonly secondary?: string } | false | undefined;
};

type MuscleColorSource = Readonly<
  Partial<Record<MuscleId, Pick<MuscleReadiness, 'band'> & Partial<Pick<MuscleReadiness, 'score'>>>>
>;

/** The body from the front and from the back, with every muscle in its colour. */
export const MuscleMap = memo(function MuscleMap({
  selected = NONE,
  secondary = NONE,
  onToggle,
  readiness,
  compact = false,
  showChips = true,
  showCaption = true,
  height = compact ? 220 : 270,
  activation = false,
  legend,
}: MuscleMapProps) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const colors = activation ? ACTIVATION_COLORS : { primary, secondary: SECONDARY_COLOR };
  const colorOf = (muscle: MuscleId) => {
    if (selected.includes(muscle)) return colors.primary;
    if (secondary.includes(muscle)) return colors.secondary;
    return readiness ? muscleRecoveryColor(readiness[muscle]) : RECOVERY_UNKNOWN;
  };
  const figures = [
    { caption: text('من قدام', 'Front'), figure: FRONT_FIGURE },
    { caption: text('من ورا', 'Back'), figure: BACK_FIGURE },
  ];
  return (
    <View style={{ gap: 12 }}>
      <Row style={{ alignItems: 'flex-start', justifyContent: 'center', gap: compact ? 10 : 18 }}>
        {figures.map(({ caption, figure }) => (
          <View key={caption} style={{ flexShrink: 1, alignItems: 'center', gap: 4 }}>
            {showCaption && (
              <Label subtle size={12}>
                {caption}
              </Label>
            )}
            <BodyDrawing figure={figure} height={height} colorOf={colorOf} onPress={onToggle} />
          </View>
        ))}
      </Row>
      {legend !== false && selected.length > 0 && !onToggle && (
        <Row style={{ flexWrap: 'wrap', justifyContent: 'center', gap: 18 }}>
          <LegendItem color={colors.primary} word={legend?.primary ?? text('أساسي', 'Primary')} />
          {secondary.length > 0 && (
            <LegendItem color={colors.secondary} word={legend?.secondary ?? text('مساعد', 'Secondary')} />
          )}
        </Row>
      )}
      {onToggle && showChips && <MuscleChips selected={selected} onToggle={onToggle} />}
    </View>
  );
});

const NONE: readonly MuscleId[] = [];

function LegendItem({ color, word }: { readonly color: string; readonly word: string }) {
  return (
    <Row style={{ gap: 6 }}>
      <View style={{ width: 10, height: 10, borderRadius: 3, backgroundColor: color }} />
      <Label subtle size={12}>
        {word}
      </Label>
    </Row>
  );
}

type MuscleChipsProps = {
  readonly selected: readonly MuscleId[];
  readonly onToggle: (muscle: MuscleId) => void;
};

function MuscleChips({ selected, onToggle }: MuscleChipsProps) {
  const { name } = useDisplay();
  return (
    <Row wrap>
      {MUSCLES.map((muscle) => (
        <Chip
          key={muscle.id}
          title={name(muscle.name)}
          selected={selected.includes(muscle.id)}
          onPress={() => onToggle(muscle.id)}
        />
      ))}
    </Row>
  );
}
