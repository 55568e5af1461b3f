import { clearCoachThread } from '../../domain/coach/chat/thread';

export type CoachThreadService = {
  /** Forgets what was said in the chat with the coach. */
  readonly clearCoachThread: () => Promise<void>;
};

export const coachThread: CoachThreadService = { clearCoachThread };
