import { Platform } from 'react-native';

/** The style of what a finger moves. A browser would take that for its own scrolling. */
export const MOVED_BY_THE_APP = Platform.OS === 'web' ? ({ touchAction: 'none' } as object) : undefined;
