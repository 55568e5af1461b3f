import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { BAND_LEVELS, bandLevel } from '../../../domain/workout/loads/bands';
import { Pressable } from '../../../ui/controls/Pressable';
import { Row } from '../../../ui/layout/Row';
import { pressedBySpaceBar } from '../../../ui/space-bar';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type BandChoiceProps = {
  readonly bandId: string | null | undefined;
  /** Without it the band can't be changed. */
  readonly onChoose?: ((bandId: string | null) => void) | undefined;
};

/** The resistance band of a set, by its colour. */
export function BandChoice({ bandId, onChoose }: BandChoiceProps) {
  const { name, text } = useDisplay();
  const { ink, muted } = useTheme();
  const chosen = bandLevel(bandId);
  return (
    <Row style={{ flexWrap: 'wrap', gap: 4 }}>
      <Label subtle size={13}>
        {text('الأستيك:', 'Band:')}
      </Label>
      {onChoose &&
        BAND_LEVELS.map(({ id, color, label }) => (
          <Pressable
            key={id}
            role="radio"
            aria-checked={id === bandId}
            aria-label={`${text('أستيك', 'Band')} ${name(label)}`}
            {...pressedBySpaceBar}
            onPress={() => onChoose(id === bandId ? null : id)}
            style={styles.target}
          >
            <View style={[styles.ring, { borderColor: id === bandId ? ink : 'transparent' }]}>
              <View style={[styles.swatch, { backgroundColor: color, borderColor: muted }]} />
            </View>
          </Pressable>
        ))}
      <Label size={13} weight="medium">
        {chosen ? name(chosen.label) : text('اختياري', 'optional')}
      </Label>
    </Row>
  );
}

const styles = StyleSheet.create({
  target: { alignItems: 'center', justifyContent: 'center', width: 40, height: 44 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 2,
    borderRadius: 16,
  },
  swatch: { width: 22, height: 22, borderWidth: 1, borderRadius: 11 },
});
