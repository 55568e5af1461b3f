import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import { builtInPictureSource } from '../../device/picture-source.web';
import type { BuiltInPicture } from '../../domain/training/media/built-in-picture';
import type { PictureProps } from './Picture';

export function Picture({ source, standBy, label = '', onError, testID, style }: PictureProps) {
  const address = addressOf(source);
  return (
    <img
      // An element that is used again would show the last picture until the next one is there.
      key={address}
      src={address}
      alt={label}
      // A list goes on scrolling while its pictures are unpacked.
      decoding="async"
      draggable={false}
      onError={onError}
      data-testid={testID}
      style={{
        ...FRAME,
        ...(standBy && { backgroundImage: `url(${addressOf(standBy)})` }),
        ...(StyleSheet.flatten(style) as CSSProperties),
      }}
      // The picture may let through what lies behind it.
      {...(standBy && {
        onLoad: ({ currentTarget }) => currentTarget.style.removeProperty('background-image'),
      })}
    />
  );
}

const addressOf = (source: BuiltInPicture | string): string =>
  typeof source === 'string' ? source : builtInPictureSource(source.builtIn).uri;

const FRAME: CSSProperties = {
  width: '100%',
  height: '100%',
  boxSizing: 'border-box',
  objectFit: 'contain',
  // Of which a style may set a part: without it, that part of a shorthand would be as a browser has it.
  borderWidth: 0,
  borderStyle: 'solid',
  background: 'center / contain no-repeat',
};
