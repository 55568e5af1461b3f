import type { CoachAction, LocalizedText, NutritionChange, TrainingProfile } from '@velmo/contracts';
import type { ActionOf, CoachActionState } from '../../actions/action-check';

/** What requests are read against. */
export type RequestContext = {
  readonly profile: TrainingProfile;
  readonly now: string;
  /** On which weekdays most people are free where the user lives. */
  readonly weekend?: readonly number[] | undefined;
  readonly state?: Pick<CoachActionState, 'nutrition' | 'places' | 'equipment' | 'physique'> | undefined;
};

type Values<Kind extends CoachAction['kind']> = Partial<Omit<ActionOf<Kind>, 'kind'>>;

/** What a clause asks for. Values that several clauses may add to one action are collected until the end. */
export type Reading = {
  readonly actions?: readonly CoachAction[];
  readonly nutrition?: readonly NutritionChange[];
  readonly notifications?: Values<'notifications'>;
  readonly exercises?: Values<'exercises'>;
  readonly appSettings?: Values<'appSettings'>;
  /** The length of one workout. */
  readonly session?: { readonly minutes: number; readonly isTomorrow: boolean };
  readonly lines?: readonly LocalizedText[];
  /** An answer that needs no change. */
  readonly reply?: LocalizedText;
  readonly clarification?: LocalizedText;
  /** The only words of the clause that were understood; without it, all were. */
  readonly phrase?: string;
};

/** Nothing when a clause, which comes folded, is about something else. */
export type ClauseReader = (
  clause: string,
  context: RequestContext & { readonly message: string },
) => Reading | readonly Reading[] | undefined;
