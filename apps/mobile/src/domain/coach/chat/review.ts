import { coachActionPlanSchema, coachOutputSchema, isRestrictiveAdjustment } from '@velmo/contracts';
import type { PreferenceProposal } from '@velmo/training-engine';
import * as z from 'zod/mini';
import type { AppLink } from '../../basics/navigation/paths';
import type { CoachEngineDraft } from '../engine/engine-draft';
import {
  type CoachActionSet,
  type CoachSettingsDraft,
  type ExerciseSwap,
  isOfPain,
  type LongTermPlan,
  type MeantWish,
  type SafetyFlag,
} from './local-result';
import type { TodayHints } from './today-hints';

export const cloudInterpretationSchema = z.looseObject({
  id: z.string(),
  baseRevision: z.number(),
  output: coachOutputSchema,
});
/** A change that the server's AI proposes. The server itself makes it. */
export type CloudInterpretation = z.infer<typeof cloudInterpretationSchema>;

export const cloudPlanSchema = z.looseObject({ plan: coachActionPlanSchema });

/** What the coach's answer lays before the user. Nothing of it is done before they agree. */
export type CoachReview = {
  readonly hints: TodayHints | null;
  /** Equipment that the message says isn't there. */
  readonly missingEquipment: readonly string[];
  /** A message about what can be cooked, or about the meal plan: another screen answers it. */
  readonly pantryText: string;
  readonly mealPlanText: string;
  readonly asksPhysique: boolean;
  /** Where the user finds what was asked for. */
  readonly place: AppLink | null;
  /** Help has to be called now. */
  readonly isEmergency: boolean;
  /** The phone has read the message by itself, and may have missed the point. */
  readonly isRead: boolean;
  /** Which of these was meant? */
  readonly choices: readonly MeantWish[];
  /** Clauses on which nothing acted. */
  readonly unhandled: readonly string[];
  readonly swap: ExerciseSwap | null;
  readonly proposal: PreferenceProposal | null;
  readonly settings: CoachSettingsDraft | null;
  readonly plan: LongTermPlan | null;
  readonly engine: CoachEngineDraft | null;
  readonly actions: CoachActionSet | null;
  readonly actionSource: 'coach_local' | 'coach_ai';
  readonly safetyFlags: readonly SafetyFlag[];
  /** After so many days he asks whether it is to be as before. */
  readonly endsInDays: number | null;
  readonly cloud: CloudInterpretation | null;
};

export const NO_REVIEW: CoachReview = Object.freeze({
  hints: null,
  missingEquipment: [],
  pantryText: '',
  mealPlanText: '',
  asksPhysique: false,
  place: null,
  isEmergency: false,
  isRead: false,
  choices: [],
  unhandled: [],
  swap: null,
  proposal: null,
  settings: null,
  plan: null,
  engine: null,
  actions: null,
  actionSource: 'coach_local',
  safetyFlags: [],
  endsInDays: null,
  cloud: null,
});

/** Nothing is left to agree to. What the answer leads to beside that stays. */
export const NO_PROPOSALS = {
  isRead: false,
  hints: null,
  proposal: null,
  settings: null,
  plan: null,
  engine: null,
  actions: null,
  safetyFlags: [],
  endsInDays: null,
  cloud: null,
} as const satisfies Partial<CoachReview>;

/** Whether something waits for the user's yes. */
export const isOpen = ({ hints, proposal, settings, engine, actions, cloud }: CoachReview): boolean =>
  [hints, proposal, settings, engine, actions, cloud].some((offer) => offer !== null);

/** Whether the user may agree to what the server proposes: beside pain it may only take load away. */
export function remoteApplicable({ output }: CloudInterpretation): boolean {
  const { needsClarification, changes, safetyFlags } = output;
  if (needsClarification || changes.length === 0) return false;
  if (safetyFlags.length === 0) return true;
  return (
    safetyFlags.every(isOfPain) &&
    changes.every((change) => change.field === 'programAdjustment' && isRestrictiveAdjustment(change.value))
  );
}
