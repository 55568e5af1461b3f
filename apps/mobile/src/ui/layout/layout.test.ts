/*
 * Checks the layout helpers that work without drawing anything: the split of a right-to-left row's
 * style, the names of mirrored glyphs and the place of a speech bubble. Plain values go in and the
 * results are compared.
 */
import { describe, expect, it } from 'vitest';
import { mirroredIcon, mirroredIconName } from '../icon/mirrored-icon';
import { bubblePosition } from './bubble-position';
import { rememberedRowStyle, splitRowStyle } from './row-style';

describe('a right-to-left row', () => {
  it('keeps its place outside and lays out its children inside', () => {
    const { outer, inner } = splitRowStyle({
      flex: 1,
      marginTop: 4,
      backgroundColor: 'red',
      paddingLeft: 8,
      gap: 2,
      flexDirection: 'row-reverse',
    });
    // The direction and the alignment along the main axis aren't in the input; the split adds them
    // to the outer style.
    expect(outer).toEqual({
      flex: 1,
      marginTop: 4,
      backgroundColor: 'red',
      direction: 'rtl',
      justifyContent: 'flex-start',
    });
    expect(inner).toEqual({ paddingLeft: 8, gap: 2, flexDirection: 'row-reverse' });
  });

  // The inner view's place across the row becomes the outer view's justifyContent. A wrapping row
  // goes by alignContent, so its alignItems is ignored here. Only a stretched row with a height of
  // its own makes the inner view grow.
  it.each([
    ['centred', { minHeight: 56, alignItems: 'center' }, 'center', undefined],
    ['at the bottom', { minHeight: 56, alignItems: 'flex-end' }, 'flex-end', undefined],
    ['stretched', { minHeight: 56 }, 'flex-start', 1],
    ['without a height', {}, 'flex-start', undefined],
    ['wrapping', { height: 90, flexWrap: 'wrap', alignItems: 'center' }, 'flex-start', undefined],
    ['wrapping, centred', { flexWrap: 'wrap', alignContent: 'center' }, 'center', undefined],
  ] as const)('stands in its height: %s', (_case, style, justifyContent, flexGrow) => {
    const { outer, inner } = splitRowStyle(style);
    expect(outer.justifyContent).toBe(justifyContent);
    expect(inner.flexGrow).toBe(flexGrow);
  });

  it('is split once for all rows that look alike', () => {
    const split = rememberedRowStyle({ flex: 1, gap: 2 });
    expect(split).toEqual(splitRowStyle({ flex: 1, gap: 2 }));
    // Tests for the same object, not an equal one: the second call must come from the cache.
    expect(rememberedRowStyle({ flex: 1, gap: 2 })).toBe(split);
    expect(rememberedRowStyle({ flex: 1, gap: 3 })).not.toBe(split);
  });
});

it('mirrors glyphs that point somewhere, as far as the font has their mirror', () => {
  expect(mirroredIconName('chevron-forward')).toBe('chevron-back');
  expect(mirroredIconName('arrow-back-circle-outline')).toBe('arrow-forward-circle-outline');
  // "play" isn't among the mirrored shapes, though "play-skip" is, so the name comes back
  // unchanged.
  expect(mirroredIconName('play-forward')).toBe('play-forward');
  expect(mirroredIcon('arrow-forward')).toBe('arrow-back');
  expect(mirroredIcon('close')).toBe('close');
});

it.each([
  ['below the hole', { below: true }, 264],
  ['above the hole', { below: false }, 86],
  ['below a hole at the bottom', { below: true, holeBottom: 780 }, 672],
  ['above a hole at the top', { below: false, holeTop: 40 }, 32],
  ['on a screen that is too short', { below: true, height: 120 }, 32],
])('puts the bubble %s', (_case, change, top) => {
  // Below: 250 + 14 = 264. Above: 200 - 14 - 100 = 86. The limits are 24 + 8 = 32 and 800 - 20 - 8
  // - 100 = 672, which hold back 794 and -74. At height 120 the lower limit would be -8, so 32
  // wins.
  const room = { holeTop: 200, holeBottom: 250, bubbleHeight: 100, height: 800, safeTop: 24, safeBottom: 20 };
  expect(bubblePosition({ ...room, ...change })).toBe(top);
});
