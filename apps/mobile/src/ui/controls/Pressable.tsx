import type { ComponentProps } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is what stands in its place
import { Pressable as BarePressable } from 'react-native';
import { usePress } from '../use-press';

export type PressableProps = ComponentProps<typeof BarePressable> & {
  /** Quick taps are meant, and each counts. */
  readonly everyTap?: boolean | undefined;
};

/** For a control that asks `usePress` itself. */
export { BarePressable };

/** What all that can be pressed is made of: it takes a double tap for one. */
export function Pressable({ onPress, everyTap, ...props }: PressableProps) {
  const [press] = usePress(onPress, everyTap);
  return <BarePressable {...props} onPress={onPress && press} />;
}
