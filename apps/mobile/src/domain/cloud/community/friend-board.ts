import * as z from 'zod/mini';
import { answerAs } from '../api/answer-as';

const friendBoardSchema = z.object({
  /** The user shows themselves on it. */
  optedIn: z.boolean(),
  /** The best first, the user among them. */
  rows: z.array(
    z.object({
      userId: z.string(),
      displayName: z.string(),
      rank: z.number(),
      /** Training days. */
      score: z.number(),
      isMe: z.boolean(),
    }),
  ),
  /** How many friends don't show themselves. */
  hidden: z.number(),
});
export type FriendBoard = z.infer<typeof friendBoardSchema>;

export const readFriendBoard = (answer: unknown): FriendBoard => answerAs(friendBoardSchema, answer);
