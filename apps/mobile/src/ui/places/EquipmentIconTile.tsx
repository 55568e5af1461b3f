/*
 * Centres an equipment picture in a square at about two thirds of its width: 56 gives 38, to which
 * EquipmentIcon adds 6 for a photo, leaving a margin of 6 on each side.
 */
import { View } from 'react-native';
import { useTheme } from '../theme/use-theme';
import { EquipmentIcon, type EquipmentIconProps } from './EquipmentIcon';

/** A piece of equipment on a rounded square, beside its name. */
export function EquipmentIconTile({ id, size = 56, active = true }: EquipmentIconProps) {
  const { surface2 } = useTheme();
  return (
    <View
      aria-hidden
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: size,
        height: size,
        borderRadius: 14,
        backgroundColor: surface2,
      }}
    >
      <EquipmentIcon id={id} size={Math.round(size * 0.68)} active={active} />
    </View>
  );
}
