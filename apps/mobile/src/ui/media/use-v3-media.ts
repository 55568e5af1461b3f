import { useSyncExternalStore } from 'react';
import type { ResolvedV3Media } from '../../domain/training/media/create-v3-resolver';
import {
  connectionSnapshot,
  mediaVersion,
  subscribeConnection,
  subscribeMedia,
} from '../../domain/training/media/media-store';
import type { Connection } from '../../domain/training/media/network-rules';
import { resolveV3Media } from '../../domain/training/media/resolve-v3-media';

/**
 * What can be shown of an exercise. A live view is drawn anew when a file arrives or the connection changes; the rows
 * of a list follow nothing.
 */
export function useV3Media(exerciseId: string, live = true): ResolvedV3Media | undefined {
  useSyncExternalStore(live ? subscribeMedia : toNothing, live ? mediaVersion : never, never);
  const connection = useSyncExternalStore<Connection>(
    live ? subscribeConnection : toNothing,
    live ? connectionSnapshot : unknown,
    unknown,
  );
  return resolveV3Media(exerciseId, connection);
}

const toNothing = () => () => undefined;
const never = () => 0;
const unknown = (): Connection => 'unknown';
