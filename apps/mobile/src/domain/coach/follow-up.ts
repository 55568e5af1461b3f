import type { CoachNotice } from '../../state/records/notices';

/** A message in which the coach asks, some days after a change, how it goes. */
export type CoachFollowUp = Pick<CoachNotice, 'topic' | 'path' | 'reason' | 'title' | 'body'> & {
  /** What its id begins with. */
  readonly idPrefix: string;
  readonly delayHours: number;
};
