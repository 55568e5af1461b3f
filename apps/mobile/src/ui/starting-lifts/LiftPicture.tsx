import { IconTile } from '../controls/IconTile';
import type { IconName } from '../icon/mirrored-icon';

/** A piece of equipment, by its id. */
export function LiftPicture({ id: _id, size }: { readonly id: string; readonly size: number }) {
  const icon: IconName = 'barbell';
  return <IconTile icon={icon} size={size} />;
}
