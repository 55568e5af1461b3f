import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '../theme/use-theme';

/** Shows a whole page inside the gallery. */
export function PhoneFrame({
  height = 560,
  children,
}: {
  readonly height?: number;
  readonly children: ReactNode;
}) {
  const { line } = useTheme();
  return (
    <View
      style={{
        overflow: 'hidden',
        height,
        marginHorizontal: -20,
        borderWidth: 1,
        borderColor: line,
        borderRadius: 28,
      }}
    >
      {children}
    </View>
  );
}
