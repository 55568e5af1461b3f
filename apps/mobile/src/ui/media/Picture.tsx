import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';
import { builtInPictureSource } from '../../device/picture-source';
import type { BuiltInPicture } from '../../domain/training/media/built-in-picture';
import { imageCachePolicy } from '../../domain/training/media/image-cache-policy';

export type PictureProps = {
  /** Built in, or the address of a file. */
  readonly source: BuiltInPicture | string;
  /** Shown until the picture itself is there. */
  readonly standBy?: BuiltInPicture | undefined;
  /** What a screen reader says. Without it the picture is silent. */
  readonly label?: string | undefined;
  readonly onError?: (() => void) | undefined;
  readonly testID?: string | undefined;
  readonly style?: StyleProp<ImageStyle>;
};

/** A picture, whole inside its box. It is one element alone, since lists have many. */
export function Picture({ source, standBy, label, onError, testID, style }: PictureProps) {
  return (
    <Image
      testID={testID}
      source={sourceOf(source)}
      placeholder={standBy ? sourceOf(standBy) : null}
      contentFit="contain"
      placeholderContentFit="contain"
      cachePolicy={imageCachePolicy(source)}
      // A row of a list that is used again must not show the last exercise meanwhile.
      recyclingKey={typeof source === 'string' ? source : source.builtIn}
      accessible={label !== undefined}
      {...(label !== undefined && { accessibilityLabel: label })}
      {...(onError && { onError })}
      style={style}
    />
  );
}

const sourceOf = (source: BuiltInPicture | string) =>
  typeof source === 'string' ? source : (builtInPictureSource(source.builtIn) ?? null);
