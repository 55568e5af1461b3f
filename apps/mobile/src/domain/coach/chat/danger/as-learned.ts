import { meaningsIn } from './meanings';
import { withSounds } from './sounds';

/** A folded message as the learner of dangers reads it: its words, how they sound, and what they mean. */
export const asLearned = (folded: string): string => `${withSounds(folded)} ${meaningsIn(folded)}`;
