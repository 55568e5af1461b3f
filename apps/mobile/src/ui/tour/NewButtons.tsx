import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DeafAtFirst } from '../controls/DeafAtFirst';

const DOUBLE_TAP_MS = 400;

/**
 * Stands around the buttons of each stop. They come up where the thumb has just tapped "Next": a double tap would pass
 * over a stop that nobody has read.
 */
export const NewButtons = (props: {
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}) => <DeafAtFirst ms={DOUBLE_TAP_MS} {...props} />;
