import { spokenLabel } from '@velmo/localisation';
import { Image, type ImageProps } from 'expo-image';
import type { ProgressPhoto } from '../../state/records/physique';
import { StoredPhoto } from '../../ui/body/StoredPhoto';
import { useTheme } from '../../ui/theme/use-theme';

export type BodyPhotoProps = {
  /** One that the phone keeps, or one that has just been taken. */
  readonly photo: ProgressPhoto | { readonly uri: string };
  readonly fit: 'cover' | 'contain';
  readonly label: string;
  readonly style?: ImageProps['style'];
};

/** A photo of the user's body. No copy of it is left in the phone's picture cache. */
export function BodyPhoto({ photo, fit, label, style }: BodyPhotoProps) {
  const { surface2 } = useTheme();
  if ('id' in photo) return <StoredPhoto photo={photo} fit={fit} label={label} style={style} />;
  return (
    <Image
      source={photo.uri}
      contentFit={fit}
      cachePolicy="memory"
      accessible
      accessibilityLabel={spokenLabel(label)}
      style={[{ width: '100%', backgroundColor: surface2 }, style]}
    />
  );
}
