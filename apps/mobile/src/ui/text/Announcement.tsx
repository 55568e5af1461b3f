import { StyleSheet, View } from 'react-native';
import { Label } from './Label';

/** Out of sight, but a screen reader says its text whenever it changes. */
export function Announcement({ children }: { readonly children: string }) {
  return (
    <View aria-live="polite" style={styles.outOfSight}>
      <Label>{children}</Label>
    </View>
  );
}

const styles = StyleSheet.create({
  outOfSight: { position: 'absolute', overflow: 'hidden', width: 1, height: 1, opacity: 0 },
});
