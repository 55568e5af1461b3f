import type {
  CoachAction,
  CoachActionKind,
  CoachNoticeRecord,
  CoachNotificationPrefs,
  EquipmentProfile,
  LocalizedText,
  MuscleId,
  NutritionFormula,
  NutritionGoal,
  NutritionPreferences,
  TargetsMode,
  TrainingProfile,
} from '@velmo/contracts';
import type { CoachNotice } from '../../../state/records/notices';
import type { LoadUnit } from '../../basics/units/load-units';
import type { ProfileEdit } from './profile-edit';

/** A place to train at. */
export type Place = { readonly id: string; readonly name: string };

/** What the coach's actions are judged by. */
export type CoachActionState = {
  readonly profile: TrainingProfile;
  readonly timezone: string;
  /** Of the current place. */
  readonly equipment?: EquipmentProfile | undefined;
  readonly places: readonly Place[];
  /** Absent until nutrition is set up. */
  readonly nutrition?: Nutrition | undefined;
  /** A doctor or dietitian sets the user's targets. */
  readonly needsProfessional?: boolean | undefined;
  readonly isUnderweight?: boolean | undefined;
  readonly notifications?: NotificationSettings | undefined;
  readonly physique?:
    | {
        /** Of the latest photos. */
        readonly lagging: readonly MuscleId[];
        /** How old they are; null without any. */
        readonly daysAgo?: number | null | undefined;
        readonly everyWeeks?: number | undefined;
        readonly reminders?: boolean | undefined;
      }
    | undefined;
  readonly recentNotices?: readonly CoachNoticeRecord[] | undefined;
};

export type Nutrition = {
  readonly prefs?: NutritionPreferences | undefined;
  readonly formula?: NutritionFormula | undefined;
  readonly goal?: NutritionGoal | undefined;
  readonly targetsMode?: TargetsMode | undefined;
  readonly context?: 'none' | 'pregnancy' | 'lactation' | undefined;
  readonly enabled: boolean;
  /** In which the user reads weights. */
  readonly unit?: LoadUnit | undefined;
};

export type NotificationSettings = { readonly enabled: boolean; readonly prefs: CoachNotificationPrefs };

/** A part of the app's state, other than the training profile, that an action changes. */
export type TouchedPart =
  | 'equipment'
  | 'place'
  | 'nutrition'
  | 'physiqueSettings'
  | 'notifications'
  | 'coachNotices'
  | 'appSettings'
  | 'session';

/** What an action is checked against. The running values hold what the accepted actions before it changed. */
export type ActionContext = {
  readonly now: string;
  readonly source: CoachNoticeRecord['source'];
  readonly state: CoachActionState;
  readonly isOlderAdult: boolean;
  readonly index: number;
  readonly running: RunningValues;
};

export type RunningValues = {
  readonly profile: TrainingProfile;
  readonly place: Place | undefined;
  readonly nutrition: Nutrition | undefined;
  readonly notifications: NotificationSettings;
  /** The messages that earlier actions of the list schedule. */
  readonly notices: readonly CoachNotice[];
};

/** With an issue the action is refused, and everything but its lines is dropped. */
export type ActionOutcome = {
  readonly issues?: readonly string[];
  readonly lines?: readonly LocalizedText[];
  readonly edit?: ProfileEdit;
  readonly place?: Place;
  readonly nutrition?: Nutrition;
  readonly notifications?: NotificationSettings;
  readonly notice?: CoachNotice;
};

export type ActionOf<Kind extends CoachActionKind> = Extract<CoachAction, { readonly kind: Kind }>;

export type ActionCheck<Kind extends CoachActionKind> = (
  action: ActionOf<Kind>,
  context: ActionContext,
) => ActionOutcome;

export const refused = (...issues: readonly string[]): ActionOutcome => ({ issues });

/** Whether the coach gave none of these values. */
export const isEmpty = (values: readonly unknown[]): boolean =>
  values.every((value) => value === null || (Array.isArray(value) && value.length === 0));
