import Ionicons from '@expo/vector-icons/Ionicons';

/** A glyph of the icon font. */
export type IconName = keyof typeof Ionicons.glyphMap;

/** The glyph that points the other way, if the icon font has it; else the same glyph. */
export function mirroredIcon(name: IconName): IconName {
  const mirrored = mirroredIconName(name);
  return isGlyph(mirrored) ? mirrored : name;
}

/** "chevron-back" for "chevron-forward", and the other way round; other names have no mirror. */
export function mirroredIconName(name: string): string {
  return name.replace(/^(arrow|chevron|play-skip)-(forward|back)/, (_, shape: string, way: string) => {
    return `${shape}-${way === 'forward' ? 'back' : 'forward'}`;
  });
}

const isGlyph = (name: string): name is IconName => Object.hasOwn(Ionicons.glyphMap, name);
