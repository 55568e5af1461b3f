export { friendCode, parseFriendCode } from '../friend-codes';
export {
  type LeaderboardProfile,
  leaderboardProfileSchema,
  MAX_PSEUDONYM,
  MIN_PSEUDONYM,
} from '../leaderboard';
export { availableNow, findSharedSlots, type SharedSlot } from '../shared-slots';
export {
  type AvailabilitySlot,
  availabilitySchema,
  CARE_INACTIVITY_DAYS,
  type CareShare,
  type CareSummary,
  type ChallengeKind,
  careShareSchema,
  careSummarySchema,
  challengeKindSchema,
  type PingReply,
  pingReplySchema,
  type SocialAction,
  type SocialActionKind,
  type SocialProfile,
  socialActionSchema,
  socialProfileSchema,
  TOGETHER_HOURS,
  type TogetherProgress,
  togetherProgressSchema,
  usernameSchema,
} from '../social';
