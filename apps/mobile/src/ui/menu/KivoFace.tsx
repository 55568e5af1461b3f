import { useKivoOn } from '../guide/persona';
import { IconDisc } from '../icon/IconDisc';
import { MascotAvatar } from '../mascot/MascotAvatar';

/** The coach's face, or a sparkle for users who switched the persona off. */
export const KivoFace = ({ size = 38 }: { readonly size?: number | undefined }) =>
  useKivoOn() ? <MascotAvatar size={size} /> : <IconDisc name="sparkles" size={size} />;
