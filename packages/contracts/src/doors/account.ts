export {
  type AppLocale,
  accountEmailSchema,
  accountLocaleSchema,
  accountPasswordSchema,
  accountTokenSchema,
} from '../account';
export {
  ANALYTICS_FIELDS,
  type AnalyticsBatch,
  type AnalyticsEvent,
  actionProperties,
  analyticsBatchSchema,
  analyticsEventSchema,
} from '../analytics';
export {
  type EntityType,
  type EquipmentPayload,
  entityPayloadSchemas,
  entityTypeSchema,
  equipmentPayloadSchema,
  type FoodLogPayload,
  foodLogPayloadSchema,
  type Profile,
  profileSchema,
  type SetPayload,
  type SyncOperation,
  setPayloadSchema,
  syncOperationSchema,
  type TrainingPreference,
  trainingPreferenceSchema,
  type WorkoutPayload,
  workoutPayloadSchema,
} from '../sync';
export {
  fixUsername,
  isReservedUsername,
  normalizeUsernameInput,
  RESERVED_USERNAMES,
  type UsernameAvailability,
  usernameAvailabilitySchema,
  usernameCandidates,
  usernameRule,
} from '../usernames';
