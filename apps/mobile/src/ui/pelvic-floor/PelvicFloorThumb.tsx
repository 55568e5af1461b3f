import type { PelvicFloorDrillId } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Picture } from '../media/Picture';
import { useV3Media } from '../media/use-v3-media';
import { useTheme } from '../theme/use-theme';
import { DRILL_BACKDROP, drillName } from './drill-looks';

export type PelvicFloorThumbProps = {
  readonly drill: PelvicFloorDrillId;
  readonly size?: number | undefined;
};

/** The small picture of a pelvic-floor drill. */
export function PelvicFloorThumb({ drill, size = 44 }: PelvicFloorThumbProps) {
  const { name } = useDisplay();
  const { muted, surface2 } = useTheme();
  const media = useV3Media(drill, false);
  const shape = { width: size, height: size, borderRadius: Math.round(size * 0.24) };
  if (!media) {
    return (
      <View
        aria-hidden
        style={{ ...shape, alignItems: 'center', justifyContent: 'center', backgroundColor: surface2 }}
      >
        <Icon name="body-outline" size={Math.round(size / 2)} color={muted} />
      </View>
    );
  }
  return (
    <Picture
      source={media.thumb}
      label={name(drillName(drill))}
      style={{ ...shape, backgroundColor: DRILL_BACKDROP }}
    />
  );
}
