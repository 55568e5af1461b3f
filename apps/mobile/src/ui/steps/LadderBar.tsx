import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';
import { useFilling } from '../use-filling';

export type LadderBarProps = {
  readonly steps: number;
  /** Of the step that one trains, from 0; with `steps` all are climbed. */
  readonly index: number;
  /** What a screen reader says of the whole: "Step 5 of 10". */
  readonly label: string;
};

/** How far one has climbed: a cell for each step, of which one's own fills when it is first seen. */
export function LadderBar({ steps, index, label }: LadderBarProps) {
  const { rtl } = useDisplay();
  const theme = useTheme();
  const { accent, primary, success, surface2 } = theme;
  const climbed = theme === velmoThemes.dark ? accent : success;
  const direction = rtl ? 'row-reverse' : 'row';
  return (
    <View accessible role="img" aria-label={spokenLabel(label)} style={{ flexDirection: direction, gap: 3 }}>
      {Array.from({ length: steps }, (_, step) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its step
          key={step}
          style={{
            flex: 1,
            flexDirection: direction,
            overflow: 'hidden',
            height: 7,
            borderRadius: 4,
            backgroundColor: step < index ? climbed : surface2,
          }}
        >
          {step === index && <OwnStep key={index} color={primary} />}
        </View>
      ))}
    </View>
  );
}

function OwnStep({ color }: { readonly color: string }) {
  const share = useFilling(1);
  return <View style={{ width: `${100 * share}%`, borderRadius: 4, backgroundColor: color }} />;
}
