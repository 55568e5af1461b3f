/*
 * A single screen holding one text, with a testID by which a test can find it.
 */
import { Text } from 'react-native';

export default function Home() {
  return <Text testID="tour.home.today">Home</Text>;
}
