import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

export type KeltoLoopProps = {
  /** The address of a stored clip, or a number for one that comes with the app. */
  readonly source: string | number;
  /** What a screen reader says. */
  readonly label: string;
  readonly onError: () => void;
  /** The colour beside a clip of another shape. White, as in the drawings, unless it is given. */
  readonly ground?: string | undefined;
};

/** Plays a clip over and over, without a sound, above the still that stands in its place until the clip runs. */
export function KeltoLoop({ source, label, onError, ground = '#FFFFFF' }: KeltoLoopProps) {
  const [isDrawn, setIsDrawn] = useState(false);
  const player = useVideoPlayer(source, (fresh) => {
    fresh.loop = true;
    fresh.muted = true;
    fresh.audioMixingMode = 'mixWithOthers';
    fresh.play();
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay' && !player.playing) player.play();
    if (status === 'error') onError();
  });
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="contain"
      accessible
      accessibilityLabel={label}
      onFirstFrameRender={() => setIsDrawn(true)}
      style={[StyleSheet.absoluteFill, { backgroundColor: ground, opacity: isDrawn ? 1 : 0 }]}
    />
  );
}
