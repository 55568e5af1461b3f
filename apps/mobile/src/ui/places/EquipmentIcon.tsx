import { StyleSheet, View } from 'react-native';
import { equipmentIllustration, KELTO_EQUIPMENT_ICONS } from '../../domain/training/media/equipment-icons';
import { useMediaTile } from '../media/media-tile';
import { Picture } from '../media/Picture';
import { VisualIcon } from './VisualIcon';

export type EquipmentIconProps = {
  /** Of the equipment. */
  readonly id: string;
  readonly size?: number | undefined;
  /** Otherwise it is faint. */
  readonly active?: boolean | undefined;
};

/** The picture of a piece of equipment, on a ground that fills the box around it. Its name stands beside it. */
export function EquipmentIcon({ id, size = 34, active = true }: EquipmentIconProps) {
  const tile = useMediaTile(true);
  const picture = KELTO_EQUIPMENT_ICONS[id];
  if (!picture) return <VisualIcon name={equipmentIllustration(id)} size={size} active={active} />;
  const side = size + 6;
  return (
    <>
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.ground, tile, !active && styles.faint]} />
      <Picture
        source={picture}
        style={[styles.picture, { width: side, height: side }, !active && styles.faint]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  ground: { borderRadius: 14 },
  // In a browser a picture would else lie under its ground.
  picture: { position: 'relative' },
  faint: { opacity: 0.62 },
});
