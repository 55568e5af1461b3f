import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useRunningValue } from '../use-filling';

export type FoldAwayProps = {
  readonly isOpen: boolean;
  /** Between the views of the column, which closes with it. */
  readonly gap: number;
  readonly children: ReactNode;
};

/** What is dealt with folds away, so that the page below it doesn't jump. */
export function FoldAway({ isOpen, gap, children }: FoldAwayProps) {
  const target = isOpen ? 1 : 0;
  const share = useRunningValue(target, target, 200);
  const [height, setHeight] = useState(0);
  if (isOpen) {
    return <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>;
  }
  if (share === 0) return null;
  return (
    <View
      aria-hidden
      style={{
        overflow: 'hidden',
        height: height * share,
        marginBottom: -gap * (1 - share),
        opacity: share,
        pointerEvents: 'none',
      }}
    >
      {children}
    </View>
  );
}
