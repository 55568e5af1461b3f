import type { PelvicFloorDrillId } from '@velmo/training-engine';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { KeltoLoop } from '../media/KeltoLoop';
import { Picture } from '../media/Picture';
import { useCanMove } from '../media/use-can-move';
import { useV3Media } from '../media/use-v3-media';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useReducedMotion } from '../use-reduced-motion';
import { DRILL_BACKDROP, drillName } from './drill-looks';

export type PelvicFloorDemoProps = {
  readonly drill: PelvicFloorDrillId;
  /** The user wants to see it move. */
  readonly playing: boolean;
  readonly height?: number | undefined;
};

/** Shows a pelvic-floor drill, in motion when its clip is on the phone. */
export function PelvicFloorDemo({ drill, playing, height = 220 }: PelvicFloorDemoProps) {
  const { name, text } = useDisplay();
  const { muted } = useTheme();
  const isReduced = useReducedMotion();
  const canMove = useCanMove();
  const media = useV3Media(drill);
  const [failedDrill, setFailedDrill] = useState<PelvicFloorDrillId>();
  const motion = playing && canMove && failedDrill !== drill ? media?.motion : undefined;
  // Only the belly moves with the breath: the pelvic floor is let go all the while.
  const explanation =
    drill === 'pf_relax_breathing'
      ? text(
          'الجسم مرتاح. السهم الأحمر بيوضّح البطن وهي بتعلى لما تاخد نفس.',
          'The body is at rest. The red arrow shows the belly rising as you breathe in.',
        )
      : text(
          'الجسم ثابت. السهم الأحمر بيوضّح قاع الحوض وهو بيترفع.',
          'The body stays still. The red arrow shows the pelvic floor lifting.',
        );
  const label = `${name(drillName(drill))} · ${explanation}`;
  return (
    <View style={{ gap: 8 }}>
      <View style={[styles.frame, { height }]}>
        {media?.still ? (
          <Picture
            source={media.still}
            standBy={media.thumb}
            label={motion === undefined ? label : undefined}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Icon name="body-outline" size={48} color={muted} />
        )}
        {motion !== undefined && (
          <KeltoLoop key={drill} source={motion} label={label} onError={() => setFailedDrill(drill)} />
        )}
      </View>
      <Label subtle size={12}>
        {isReduced
          ? text(
              '«تقليل الحركة» شغّال في موبايلك، فبنعرض صورة ثابتة.',
              "Reduce Motion is on in your phone's settings, so you see a still picture.",
            )
          : explanation}
      </Label>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 24,
    backgroundColor: DRILL_BACKDROP,
  },
});
