import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';
import { useFilling } from '../use-filling';

export type LadderStepBarProps = {
  /** How many steps the ladder has. */
  readonly total: number;
  /** The step that one trains, from 0. */
  readonly current: number;
  /** What a screen reader says, where nothing beside it does. */
  readonly label?: string | undefined;
};

/** How far one has climbed: a cell for each step, of which one's own fills when it is first seen. */
export function LadderStepBar({ total, current, label }: LadderStepBarProps) {
  const { rtl } = useDisplay();
  const theme = useTheme();
  const { accent, primary, success, surface2 } = theme;
  const climbed = theme === velmoThemes.dark ? accent : success;
  const direction = rtl ? 'row-reverse' : 'row';
  const steps = Math.max(1, Math.round(total));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label && spokenLabel(label)}
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={Math.max(0, current + 1)}
      style={{ flexDirection: direction, gap: 3 }}
    >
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
            backgroundColor: step < current ? climbed : surface2,
          }}
        >
          {step === current && <OwnStep key={current} color={primary} />}
        </View>
      ))}
    </View>
  );
}

function OwnStep({ color }: { readonly color: string }) {
  const share = useFilling(1);
  return <View style={{ width: `${100 * share}%`, borderRadius: 4, backgroundColor: color }} />;
}
