import { spokenLabel } from '@velmo/localisation';
import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { closeAddress, openAddress } from '../../device/files';
import { photoPath } from '../../domain/progress/physique/progress-photos';
import type { ProgressPhoto } from '../../state/records/physique';
import { useTheme } from '../theme/use-theme';

export type StoredPhotoProps = {
  readonly photo: ProgressPhoto;
  /** "cover" fills the frame, "contain" shows the whole photo. */
  readonly fit: 'cover' | 'contain';
  /** What a screen reader says. Without it the photo is silent. */
  readonly label?: string | undefined;
  readonly style?: ImageProps['style'];
};

/** One of the user's private photos. No copy of it is left in the phone's picture cache. */
export function StoredPhoto({ photo, fit, label, style }: StoredPhotoProps) {
  const { surface2 } = useTheme();
  const address = useAddress(photoPath(photo));
  return (
    <Image
      source={address ?? null}
      contentFit={fit}
      cachePolicy="memory"
      accessible={label !== undefined}
      {...(label !== undefined && { accessibilityLabel: spokenLabel(label) })}
      style={[{ width: '100%', backgroundColor: surface2 }, style]}
    />
  );
}

/** Where a view finds a file of the app. A photo whose file is gone has an empty frame. */
function useAddress(path: string): string | undefined {
  const [opened, setOpened] = useState<{ readonly path: string; readonly address: string }>();
  useEffect(() => {
    let address: string | undefined;
    let isWanted = true;
    const close = () => address !== undefined && closeAddress(address);
    openAddress(path).then(
      (found) => {
        address = found;
        if (isWanted) setOpened({ path, address });
        else close();
      },
      () => undefined,
    );
    return () => {
      isWanted = false;
      close();
    };
  }, [path]);
  return opened?.path === path ? opened.address : undefined;
}
