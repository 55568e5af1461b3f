/*
 * Plays a clip in a browser's video element, which stays transparent until playback starts, so
 * that what lies beneath it shows until then. It is muted because browsers commonly block autoplay
 * with sound.
 */
import { type CSSProperties, useState } from 'react';
import type { KeltoLoopProps } from './KeltoLoop';

export function KeltoLoop({ source, label, onError, ground = '#FFFFFF' }: KeltoLoopProps) {
  const [isDrawn, setIsDrawn] = useState(false);
  return (
    <video
      src={String(source)}
      aria-label={label}
      autoPlay
      loop
      muted
      playsInline
      onPlaying={() => setIsDrawn(true)}
      onError={onError}
      style={{ ...FILL, background: ground, opacity: isDrawn ? 1 : 0 }}
    />
  );
}

const FILL: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'contain',
};
