import { spokenLabel } from '@velmo/localisation';
import { useEffect } from 'react';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { useTheme } from '../theme/use-theme';
import { useHeldPress } from '../use-touch-down';

export type StepKeyProps = {
  readonly icon: IconName;
  readonly label: string;
  readonly disabled?: boolean | undefined;
  readonly wide?: boolean | undefined;
  readonly onPress: () => void;
};

/** One step up or down, for a thumb. A held key runs on. */
export function StepKey({ icon, label, disabled = false, wide = false, onPress }: StepKeyProps) {
  const { ink, surface2 } = useTheme();
  const { end, ...press } = useHeldPress(onPress);
  // A key that is disabled while it is held never hears that it was let go.
  useEffect(() => {
    if (disabled) end();
  }, [disabled, end]);
  const size = wide ? 64 : 52;
  return (
    <Pressable
      everyTap
      role="button"
      aria-label={spokenLabel(label)}
      disabled={disabled}
      {...press}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: wide ? 20 : size / 2,
        backgroundColor: surface2,
        opacity: disabled ? 0.35 : pressed ? 0.6 : 1,
      })}
    >
      <Icon name={icon} size={24} color={ink} />
    </Pressable>
  );
}
