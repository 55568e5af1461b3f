import type { SessionPlan } from '@velmo/training-engine';

type Focused = Pick<SessionPlan, 'focus'>;

export const isForWholeBody = ({ focus }: Focused): boolean => focus === 'full_body';

const HALVES: readonly string[] = ['upper', 'lower', 'push', 'pull'];

/** What somebody who trains all of the body each time has beside a day of that, so that nothing comes two days in a row. */
export const isForHalf = ({ focus }: Focused): boolean => HALVES.includes(focus);
