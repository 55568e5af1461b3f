import type { CoachChanges } from './use-coach-changes';
import type { CoachTalk } from './use-coach-talk';

/** What every part of an answer is drawn from. */
export type ReplyPartProps = { readonly talk: CoachTalk; readonly changes: CoachChanges };
