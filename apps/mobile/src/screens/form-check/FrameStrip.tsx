/*
 * Shows the stills of a clip, or the chosen photos, as a row of numbered tiles that a tap removes.
 * The caller owns the list: a tap only reports its frame through `onRemove`, and the strip is
 * drawn again from the frames it is then given.
 */
import { number } from '@velmo/localisation';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { FormFrame } from '../../domain/workout/form-check/frames';
import { Pressable } from '../../ui/controls/Pressable';
import { Strip } from '../../ui/list/Strip';
import { Label } from '../../ui/text/Label';
import { plainIn } from '../../ui/text/plain-number';
import { useFilledText } from '../../ui/text/use-filled-text';
import type { Filmed } from './use-footage';

export type FrameStripProps = {
  readonly filmed: Filmed;
  /** Absent while the stills are looked at. */
  readonly onRemove: ((frame: FormFrame) => void) | undefined;
};

/** The stills with the numbers that the notes call them by. */
export function FrameStrip({ filmed: { frames, source }, onRemove }: FrameStripProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const n = plainIn(locale, frames.length);
  // Tiles are keyed by uri but numbered by place. If the second of three is removed, the third
  // keeps its tile and becomes number 2. The uris must therefore differ within the list.
  return (
    <View style={{ gap: 8 }}>
      <Label subtle size={14}>
        {source === 'clip'
          ? filled(
              'صور من الفيديو: {n}. دوس على المهزوزة عشان تشيلها.',
              'Pictures from your clip: {n}. Tap a blurry one to remove it.',
              { n },
            )
          : filled(
              'صورك: {n}. دوس على أي صورة مهزوزة عشان تشيلها.',
              'Your photos: {n}. Tap a blurry one to remove it.',
              {
                n,
              },
            )}
      </Label>
      <Strip bleed={20}>
        {frames.map((frame, place) => (
          <Still key={frame.uri} frame={frame} n={place + 1} onRemove={onRemove && (() => onRemove(frame))} />
        ))}
      </Strip>
    </View>
  );
}

type StillProps = {
  readonly frame: FormFrame;
  /**
   * Counts from 1, whereas `place` in the list counts from 0.
   */
  readonly n: number;
  /**
   * Undefined also disables the tile, so it can still be seen but not tapped.
   */
  readonly onRemove: (() => void) | undefined;
};

function Still({ frame, n, onRemove }: StillProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  return (
    <Pressable
      role="button"
      aria-label={filled('صورة {i}، دوس عشان تشيلها', 'Picture {i}, tap to remove', { i: n })}
      disabled={!onRemove}
      onPress={onRemove}
      style={({ pressed }) => [styles.still, pressed && { opacity: 0.7 }]}
    >
      {/* No copy of it may stay in the phone's picture cache. */}
      <Image source={frame.uri} cachePolicy="memory" contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.number}>
        <Label bold center size={12} color="#FFFFFF">
          {number(n, locale)}
        </Label>
      </View>
    </Pressable>
  );
}

/**
 * The picture fills its tile absolutely, so `overflow` is what cuts it to the rounded corners. The
 * number comes after it in the tree and so lies on top; its dark backing keeps the white digits
 * readable on a bright picture.
 */
const styles = StyleSheet.create({
  still: { overflow: 'hidden', width: 96, height: 128, borderRadius: 14, backgroundColor: '#000000' },
  number: {
    position: 'absolute',
    top: 6,
    left: 6,
    minWidth: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
});
