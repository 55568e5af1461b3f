export { friendCode, parseFriendCode } from '../social/friend-codes';
export {
  type LeaderboardProfile,
  leaderboardProfileSchema,
  MAX_PSEUDONYM,
  MIN_PSEUDONYM,
} from '../social/leaderboard';
export { availableNow, findSharedSlots, type SharedSlot } from '../social/shared-slots';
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
} from '../social/social';
