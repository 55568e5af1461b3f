import { ActivityIndicator, View } from 'react-native';
import type { ThemePalette } from '../../ui/theme/palettes';

/** An empty screen for the moment before there is anything to show. */
export function Busy({ theme: { bg, primary } }: { readonly theme: ThemePalette }) {
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: bg }}>
      <ActivityIndicator color={primary} />
    </View>
  );
}
