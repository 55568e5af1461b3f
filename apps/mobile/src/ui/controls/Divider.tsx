import { View } from 'react-native';
import { useTheme } from '../theme/use-theme';

export function Divider() {
  const { line } = useTheme();
  return <View style={{ height: 1, marginVertical: 4, backgroundColor: line }} />;
}
