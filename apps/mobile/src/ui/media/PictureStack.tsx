import { View } from 'react-native';
import { Row } from '../layout/Row';
import { velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';
import { ExerciseMedia } from './ExerciseMedia';
import { MEDIA_THUMB, mediaTileRadius } from './media-tile';

export type PictureStackProps = {
  readonly exerciseIds: readonly string[];
  /** Of the card below: it rings each picture. */
  readonly ground: string;
  readonly size?: number | undefined;
  /** Of what isn't due yet, the pictures are dimmed further. */
  readonly isPreview?: boolean | undefined;
};

/** What a workout holds at a glance: pictures that overlap, the first one on top. */
export function PictureStack({
  exerciseIds,
  ground,
  size = MEDIA_THUMB.row,
  isPreview = false,
}: PictureStackProps) {
  // White tiles would outshine the words beside them on a dark screen.
  const isDark = useTheme() === velmoThemes.dark;
  const opacity = isDark ? (isPreview ? 0.7 : 0.84) : 1;
  const radius = mediaTileRadius(size) + RING;
  return (
    <Row aria-hidden style={{ gap: 0, paddingHorizontal: OVERLAP / 2 - RING }}>
      {exerciseIds.map((exerciseId, place) => (
        <View
          key={exerciseId}
          style={{
            zIndex: exerciseIds.length - place,
            marginHorizontal: -OVERLAP / 2,
            padding: RING,
            borderRadius: radius,
            backgroundColor: ground,
          }}
        >
          <View style={{ opacity }}>
            <ExerciseMedia variant="thumb" exerciseId={exerciseId} size={size} />
          </View>
        </View>
      ))}
    </Row>
  );
}

const RING = 3;
/** Of two rings; the pictures themselves overlap by what is left of it. */
const OVERLAP = 12 + 2 * RING;
