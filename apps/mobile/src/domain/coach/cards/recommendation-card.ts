import type { LocalizedText } from '@velmo/contracts';
import type { AppPath } from '../../basics/navigation/paths';
import type { CoachPrompt } from '../prompts';

/** Something that the coach suggests to look at, with what it rests on. */
export type RecommendationCard = {
  /** Whoever waves a card off does so by its id. */
  readonly id: string;
  readonly category: 'training' | 'recovery' | 'nutrition';
  readonly title: LocalizedText;
  readonly detail: LocalizedText;
  readonly evidence: LocalizedText;
  /** Good news, or a log that is still too short for more than this word on it: nothing waits for the user. */
  readonly asksNothing?: true;
  /** Which days of the food log are whole is asked right there, and on no other page. */
  readonly asksOfFoodDays?: true;
  /** Several lifts stand still: of that a lighter week speaks too, where one is offered. */
  readonly isOfWideStall?: true;
  readonly action: {
    readonly path: AppPath;
    readonly label: LocalizedText;
    /** What the user says to the coach by the tap. */
    readonly prompt?: CoachPrompt;
  };
};

/** Followed by the kind, ":" and the day. One that was waved off takes its kind out of later proposals. */
export const RECALIBRATION_CARD_PREFIX = 'recalibrate-';
