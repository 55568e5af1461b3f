import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';
import { velmoThemes } from '../theme/palettes';
import { textSize } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { inkDrop } from './ink-drop';
import { PROFILE_VIOLET } from './profile-violet';

export type InitialDiscProps = {
  /** Of which the first letter is shown. */
  readonly name: string;
  readonly size?: number | undefined;
  /** Adds a dot: this person is free now. */
  readonly isAvailable?: boolean | undefined;
  /** The colour that lies behind it, which rings the dot. */
  readonly ground?: string | undefined;
};

/** Stands for another person, beside the name. */
export function InitialDisc({ name, size = 44, isAvailable = false, ground }: InitialDiscProps) {
  const { text } = useDisplay();
  const { bg, success } = useTheme();
  const [letter = '?'] = name.trim();
  const fontSize = Math.round(size * 0.4);
  const dot = Math.round(size * 0.27);
  return (
    <View style={{ width: size, height: size }}>
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={[styles.disc, { borderRadius: size / 2 }]}
      >
        {/* The disc doesn't grow with large text, so neither does its letter. */}
        <Label
          bold
          center
          literal
          color={velmoThemes.light.ink}
          style={[textSize(fontSize, false), { transform: [{ translateY: -inkDrop(letter) * fontSize }] }]}
        >
          {letter}
        </Label>
      </View>
      {isAvailable && (
        <View
          accessible
          role="img"
          aria-label={text('متاح دلوقتي', 'Available now')}
          style={[
            styles.dot,
            {
              width: dot,
              height: dot,
              borderRadius: dot / 2,
              borderColor: ground ?? bg,
              backgroundColor: success,
            },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: PROFILE_VIOLET },
  dot: { position: 'absolute', right: 0, bottom: 0, borderWidth: 2 },
});
