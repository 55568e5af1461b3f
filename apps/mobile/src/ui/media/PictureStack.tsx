import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useSoon } from '../../display/use-soon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { signed } from '../text/signed';
import { velmoThemes } from '../theme/palettes';
import { textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { ExerciseMedia } from './ExerciseMedia';
import { MEDIA_THUMB, mediaTileRadius } from './media-tile';

export type PictureStackProps = {
  readonly exerciseIds: readonly string[];
  /** Of the card below: it rings each picture. */
  readonly ground: string;
  /** How many exercises follow that aren't shown: "+2". */
  readonly more?: number | undefined;
  readonly size?: number | undefined;
  /** Of what isn't due yet, the pictures are dimmed further. */
  readonly isPreview?: boolean | undefined;
};

/** What a workout holds at a glance: pictures that overlap, the first one on top. */
export function PictureStack({
  exerciseIds,
  ground,
  more = 0,
  size = MEDIA_THUMB.row,
  isPreview = false,
}: PictureStackProps) {
  // White tiles would outshine the words beside them on a dark screen.
  const isDark = useTheme() === velmoThemes.dark;
  const isSoon = useSoon();
  const opacity = isDark ? (isPreview ? 0.7 : 0.84) : 1;
  const radius = mediaTileRadius(size) + RING;
  const tiles = exerciseIds.map((exerciseId) => (
    <View key={exerciseId} style={{ width: size, height: size, opacity }}>
      {isSoon && <ExerciseMedia silent variant="thumb" exerciseId={exerciseId} size={size} />}
    </View>
  ));
  if (more > 0) tiles.push(<More key="more" count={more} size={size} />);
  return (
    <Row aria-hidden style={{ gap: 0, paddingHorizontal: OVERLAP / 2 - RING }}>
      {tiles.map((tile, place) => (
        <View
          key={tile.key}
          style={{
            zIndex: tiles.length - place,
            marginHorizontal: -OVERLAP / 2,
            padding: RING,
            borderRadius: radius,
            backgroundColor: ground,
          }}
        >
          {tile}
        </View>
      ))}
    </Row>
  );
}

function More({ count, size }: { readonly count: number; readonly size: number }) {
  const { locale, rtl } = useDisplay();
  const { surface2 } = useTheme();
  const besideTheLast = rtl ? { paddingRight: COVERED } : { paddingLeft: COVERED };
  return (
    <View
      style={[
        { justifyContent: 'center', width: size, height: size },
        { borderRadius: mediaTileRadius(size), backgroundColor: surface2 },
        besideTheLast,
      ]}
    >
      {/* The tile doesn't grow with large text, so neither does its number. */}
      <Label center weight="semibold" style={textSize(16, false)}>
        {signed('+', number(count, locale))}
      </Label>
    </View>
  );
}

const RING = 3;
/** What a picture hides of the next one. */
const COVERED = 12;
const OVERLAP = COVERED + 2 * RING;
