import type { PhysiquePose } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { poseLabel } from '../../domain/progress/physique/body-labels';
import { PHYSIQUE_POSES } from '../../domain/progress/physique/physique-checks';
import { photosOfPose } from '../../domain/progress/physique/progress-photos';
import type { ProgressPhoto } from '../../state/records/physique';
import { useAppState } from '../../store/app-context';
import { Pressable } from '../controls/Pressable';
import { formatDate } from '../dates';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { controlEdge } from '../theme/edges';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { StoredPhoto } from './StoredPhoto';

export type PoseTilesProps = {
  readonly onPress: (pose: PhysiquePose) => void;
  /** The tiles are tabs, and this one is open. */
  readonly selected?: PhysiquePose | undefined;
};

/** The latest photo of each pose, side by side. */
export function PoseTiles({ onPress, selected }: PoseTilesProps) {
  const photos = useAppState((state) => state.progressPhotos);
  return (
    <Row role={selected && 'tablist'} style={{ alignItems: 'stretch', gap: 8 }}>
      {PHYSIQUE_POSES.map((pose) => (
        <PoseTile
          key={pose}
          pose={pose}
          photos={photosOfPose(photos, pose)}
          isSelected={selected && pose === selected}
          onPress={() => onPress(pose)}
        />
      ))}
    </Row>
  );
}

type PoseTileProps = {
  readonly pose: PhysiquePose;
  /** Oldest first. */
  readonly photos: readonly ProgressPhoto[];
  readonly isSelected: boolean | undefined;
  readonly onPress: () => void;
};

function PoseTile({ pose, photos, isSelected, onPress }: PoseTileProps) {
  const { largeMode, text } = useDisplay();
  const theme = useTheme();
  const dates = useDates(photos);
  const latest = photos.at(-1);
  const label = poseLabel(pose, text);
  return (
    <Pressable
      {...(isSelected === undefined ? { role: 'button' } : { role: 'tab', 'aria-selected': isSelected })}
      aria-label={spokenLabel(label)}
      onPress={onPress}
      style={({ pressed }) => ({
        flex: 1,
        gap: 6,
        padding: isSelected === undefined ? 0 : 5,
        borderWidth: isSelected === undefined ? 0 : 2,
        borderColor: isSelected ? theme.primary : 'transparent',
        borderRadius: radius.md,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      {latest ? (
        <StoredPhoto photo={latest} fit="cover" style={FRAME} />
      ) : (
        <View
          style={{
            ...FRAME,
            alignItems: 'center',
            justifyContent: 'center',
            borderWidth: 1.5,
            borderStyle: 'dashed',
            borderColor: controlEdge(theme),
          }}
        >
          <Icon name="add" size={26} color={theme.primary} />
        </View>
      )}
      <View>
        <Label center size={14} weight="semibold">
          {label}
        </Label>
        <Label center subtle size={12} numberOfLines={largeMode ? undefined : 2}>
          {dates}
        </Label>
      </View>
    </Pressable>
  );
}

/** From the first photo's day to the latest one's. */
function useDates(photos: readonly ProgressPhoto[]): string {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const [first, latest] = [photos[0], photos.at(-1)].map(
    // Where both need two lines, each keeps to its own.
    (photo) => photo && formatDate(photo.date, locale, timezone).replaceAll(' ', '\u00A0'),
  );
  if (!first || !latest) return text('ضيف صورة', 'Add a photo');
  return first === latest ? latest : [first, latest].join(text('\u00A0← ', '\u00A0→ '));
}

const FRAME = { height: 96, borderRadius: radius.sm } as const;
