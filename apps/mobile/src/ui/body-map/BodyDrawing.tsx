import type { MuscleId } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { useId } from 'react';
import { Platform, View } from 'react-native';
import Svg, { ClipPath, Defs, G, Path } from 'react-native-svg';
import { useDisplay } from '../../display/display-context';
import { useTheme } from '../theme/use-theme';
import { BODY_COLORS } from './body-colors';
import { BODY_ASPECT, BODY_VIEWBOX, type BodyFigure } from './figure';

export type BodyDrawingProps = {
  readonly figure: BodyFigure;
  readonly height: number;
  readonly colorOf: (muscle: MuscleId) => string;
  /** Makes every muscle a button. */
  readonly onPress?: ((muscle: MuscleId) => void) | undefined;
};

/** One view of the body. Where there is too little room it shrinks. */
export function BodyDrawing({ figure, height, colorOf, onPress }: BodyDrawingProps) {
  const { name } = useDisplay();
  const { surface } = useTheme();
  const outline = useId();
  const touch = (muscle: MuscleId) =>
    onPress && {
      ...SPOKEN,
      accessibilityLabel: name(NAMES[muscle]),
      onPress: () => onPress(muscle),
    };
  return (
    <View style={{ width: Math.round(height * BODY_ASPECT), maxWidth: '100%', height }}>
      <Svg width="100%" height="100%" viewBox={BODY_VIEWBOX}>
        <Defs>
          <ClipPath id={outline}>
            {figure.body.map((d) => (
              <Path key={d} d={d} />
            ))}
          </ClipPath>
        </Defs>
        {figure.body.map((d) => (
          <Path key={d} d={d} fill={BODY_COLORS.body} />
        ))}
        {figure.hair.map((d) => (
          <Path key={d} d={d} fill={BODY_COLORS.hair} />
        ))}
        {figure.face.map(({ kind, d }) => (
          <Path key={d} d={d} {...(kind === 'fill' ? { fill: BODY_COLORS.face } : FACE_LINE)} />
        ))}
        {figure.fingers.map((d) => (
          <Path key={d} d={d} stroke={surface} strokeWidth={1.6} strokeLinecap="round" />
        ))}
        <G clipPath={`url(#${outline})`}>
          {figure.muscles.map(({ m, d }) => (
            <Path
              key={d}
              d={d}
              fill={colorOf(m)}
              stroke={BODY_COLORS.seam}
              strokeWidth={1.4}
              strokeLinejoin="round"
              {...touch(m)}
            />
          ))}
        </G>
      </Svg>
    </View>
  );
}

/** A browser reads shapes by their label alone. */
const SPOKEN = Platform.OS !== 'web' && { accessible: true };

const FACE_LINE = { fill: 'none', stroke: BODY_COLORS.face, strokeWidth: 2, strokeLinecap: 'round' } as const;

const NAMES = Object.fromEntries(MUSCLES.map((muscle) => [muscle.id, muscle.name])) as Record<
  MuscleId,
  (typeof MUSCLES)[number]['name']
>;
