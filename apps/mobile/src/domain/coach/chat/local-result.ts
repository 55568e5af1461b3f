import type {
  CoachAction,
  CoachSessionHints,
  CoachSettingsChange,
  EquipmentProfile,
  LocalizedText,
  MuscleId,
  SetEvent,
  TrainingProfile,
} from '@velmo/contracts';
import type { PreferenceProposal, SessionPlan, WorkoutSession } from '@velmo/training-engine';
import type { AppLink } from '../../basics/navigation/paths';
import type { CurrentWod } from '../../training/crossfit/current-wod';
import type { CoachActionState } from '../actions/action-check';
import type { CoachFollowUp } from '../actions/follow-up';
import type { SettingsBefore } from '../actions/kept-changes';
import type { CoachEngineDraft } from '../engine/engine-draft';
import type { EngineAnswer } from '../engine/engine-requests';
import type { AskedFigure, PlannedDay } from './figures/asked-figure';

/** What the reader of typed messages may know beside the training profile. What costs time is asked for when needed. */
export type CoachLocalContext = {
  readonly now?: string;
  /** All of the folded message, for who reads a part of it. */
  readonly said?: string;
  readonly events?: readonly SetEvent[];
  readonly sessions?: readonly WorkoutSession[];
  readonly equipment?: EquipmentProfile;
  /** The profile with what hurts today, and what else its training has to mind. */
  readonly body?: TrainingProfile;
  /** Of the workout that is going on. */
  readonly plan?: SessionPlan | null;
  /** The workout of the day, for a while also after it. */
  readonly wod?: () => CurrentWod | null;
  /** The exercise that the user had open. */
  readonly currentExerciseId?: string;
  readonly unit?: 'kg' | 'lb';
  /** On which weekdays most people are free where the user lives. */
  readonly weekend?: readonly number[] | undefined;
  /** Under age by the year of birth, or by what was said before. */
  readonly isMinor?: boolean;
  /** What is to be eaten today, as far as there are targets, or what was eaten on the day that a question names. */
  readonly foodToday?: (question?: string) => LocalizedText | undefined;
  /** Where today's calorie target comes from. */
  readonly targetOrigin?: (question: string) => LocalizedText | undefined;
  /** Whether there is a meal plan for the day. */
  readonly hasMealPlan?: () => boolean;
  /** On which weekdays the user trains. */
  readonly trainingDays?: (question?: string) => LocalizedText | undefined;
  /** What a food holds that a folded question names. */
  readonly foodFacts?: (question: string) => LocalizedText | undefined;
  /** How often to eat it. */
  readonly foodGrade?: (question: string) => LocalizedText | undefined;
  /** Whether what is left of the day has room for the food that a folded question names. */
  readonly foodFits?: (question: string) => LocalizedText | undefined;
  /** The same of two foods, of which it asks for the better one. */
  readonly foodsCompared?: (question: string) => LocalizedText | undefined;
  /** Whether the food is to bring the user's weight up. */
  readonly wantsToGain?: () => boolean;
  /** Foods with much protein for the user, without those that the message names. */
  readonly proteinFoods?: () => LocalizedText | undefined;
  /** Names foods in the gaps of a text, as far as the user may eat them. */
  readonly withNamedFoods?: (text: LocalizedText) => LocalizedText;
  /** Whether a folded message names a weight, or a loss, that would leave the user too light. */
  readonly wantsTooLight?: (message: string) => boolean;
  readonly weeklyReview?: () => readonly LocalizedText[];
  /** When the next workout is, when muscles have their turn, or what is planned for a weekday or tomorrow. */
  readonly nextWorkout?: (of?: 'tomorrow' | number | readonly MuscleId[]) => LocalizedText | undefined;
  /** The next workout with one of these muscles or exercises; undefined where none is planned. */
  readonly turnOf?: (wanted: readonly string[]) => LocalizedText | undefined;
  /** Whether a day's workout has these muscles or exercises; with none of them, whether there is a workout. */
  readonly whetherPlanned?: (
    wanted: readonly string[] | 'cardio',
    day: PlannedDay,
  ) => LocalizedText | undefined;
  /** What is on tomorrow, for a question that names it. */
  readonly tomorrow?: (question: string) => LocalizedText | undefined;
  readonly restsToday?: () => boolean;
  /** What is missing for a plan, while there is none on the phone. */
  readonly planToCome?: () => LocalizedText | undefined;
  /** The workout that is going on, today's or the next one, as far as it is planned. */
  readonly comingPlan?: () => SessionPlan | undefined;
  /** Why today's workout is what it is. */
  readonly sessionReasons?: () => readonly LocalizedText[];
  /** A number of the user's own log or plan, as the question wants it. */
  readonly figure?: (asked: AskedFigure, question: string) => LocalizedText | undefined;
  readonly engine?: (folded: string) => EngineAnswer | null;
  /** Why a lighter week is due; undefined where none is. */
  readonly lighterWeek?: () => LocalizedText | undefined;
  /** The wish that the user has picked for this message, when he was asked. */
  readonly meant?: string | undefined;
  /** What else had been understood was agreed to before. */
  readonly isAgreed?: boolean | undefined;
  readonly actionState?: () => CoachActionState;
  /** What he changed last, as it was before. */
  readonly before?: SettingsBefore | undefined;
};

export type SafetyFlag = 'pain' | 'injury' | 'medical' | 'eating_disorder';

/** Other dangers leave no room for any change. */
export const isOfPain = (flag: SafetyFlag): boolean => flag === 'pain' || flag === 'injury';

/** Changes of the app's own settings that a message asks for. */
export type CoachActionSet = {
  readonly actions: readonly CoachAction[];
  /** What they will do. */
  readonly lines: readonly LocalizedText[];
  readonly followUps: readonly CoachFollowUp[];
  /** What the message says beside, for the readers that come after. */
  readonly remaining: string;
  readonly reply: LocalizedText | null;
  readonly clarification: LocalizedText | null;
};

/** Changes of how the user trains, with a line for each. */
export type CoachSettingsDraft = {
  readonly change: CoachSettingsChange;
  readonly remaining: string;
  readonly lines: readonly LocalizedText[];
};

/** A plan for months: what it changes now, where it leads, and what is to be lifted at its end. */
export type LongTermPlan = {
  readonly weeks: number;
  readonly blockWeeks: number;
  readonly timeline: readonly LocalizedText[];
  readonly liftGoal: { readonly exerciseId: string; readonly loadKg: number; readonly reps: number } | null;
  readonly explanation: LocalizedText;
};

/** An exercise that the user doesn't get on with, and what could stand in for it. */
export type ExerciseSwap = {
  readonly exerciseId: string;
  readonly reason: 'tooHard' | 'tooEasy' | 'bored' | 'unsaid';
  readonly optionIds: readonly string[];
  /** What is picked takes its place in the plan. */
  readonly isForGood?: boolean;
};

/** What a message may mean, for the user to pick from. */
export type MeantWish = { readonly id: string; readonly name: LocalizedText };

/** How a message was read on the phone. Nothing has changed yet. */
export type CoachLocalResult = {
  readonly kind: 'safety' | 'clarify' | 'explain' | 'proposal' | 'session' | 'unknown';
  readonly proposal: PreferenceProposal | null;
  readonly hints: CoachSessionHints;
  readonly safetyFlags: readonly SafetyFlag[];
  readonly explanation: LocalizedText;
  /** A question to the user. */
  readonly clarification: LocalizedText | null;
  readonly actions?: CoachActionSet;
  readonly settings?: CoachSettingsDraft | null;
  readonly plan?: LongTermPlan;
  readonly engine?: CoachEngineDraft;
  readonly swap?: ExerciseSwap;
  /** Where the user finds what was asked for. */
  readonly place?: AppLink;
  /** The page of the meal plan takes the message as it was typed. */
  readonly isForMealPlan?: boolean;
  /** The change is wanted for so many days, or until something that nobody can date. */
  readonly end?: number | 'open';
  /** It is wanted only from a later day on, in so many days. */
  readonly begins?: number;
  /** The question is which of these was meant. */
  readonly choices?: readonly MeantWish[];
};
