import type { SwapReason } from '../../domain/workout/live/swap-reasons';

/** The sheet that lies over the workout, with what it is about. */
export type OpenSheet =
  | { readonly kind: 'menu' | 'hurt' | 'howto' | 'plates' | 'rest' | 'note'; readonly exerciseId: string }
  | { readonly kind: 'swap'; readonly exerciseId: string; readonly reason?: SwapReason | undefined }
  | { readonly kind: 'bar'; readonly exerciseId: string; readonly implementId: string }
  | { readonly kind: 'set'; readonly eventId: string }
  | { readonly kind: 'add' | 'shorten' | 'sessionNote' };
