/*
 * Gives each verdict on change the tone of its pill; the `Record` types make a verdict without a
 * tone a type error.
 */
import type { PhysiqueCheckResult } from '@velmo/contracts';
import type { QuietPillProps } from '../../../ui/controls/QuietPill';

type Tone = NonNullable<QuietPillProps['tone']>;
type Change = NonNullable<PhysiqueCheckResult['muscles'][number]['change']>;

export const OVERALL_TONES: Readonly<Record<NonNullable<PhysiqueCheckResult['overallChange']>, Tone>> = {
  clear_progress: 'success',
  some_progress: 'success',
  no_visible_change: 'muted',
  less: 'accent',
  unclear: 'muted',
};

/**
 * "Less" gets the accent tone, and "unclear" looks the same as "similar".
 */
export const CHANGE_TONES: Readonly<Record<Change, Tone>> = {
  improved: 'success',
  similar: 'muted',
  less: 'accent',
  unclear: 'muted',
};
