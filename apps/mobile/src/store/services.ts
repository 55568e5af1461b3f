import { type AccountService, account } from './services/account';
import { type CoachThreadService, coachThread } from './services/coach-thread';
import { type CommunityService, community } from './services/community';
import { type FormCheckService, formCheck } from './services/form-check';
import { type NoticesService, notices } from './services/notices';
import { type PlansService, plans } from './services/plans';
import { type TelemetryService, telemetry } from './services/telemetry';

export type Services = AccountService &
  CoachThreadService &
  CommunityService &
  FormCheckService &
  NoticesService &
  PlansService &
  TelemetryService;

/**
 * What other subjects do for the store and the screens. Each subject's file says what happens in a build without it,
 * and is the only one to change when the subject arrives.
 */
export const services: Services = {
  ...account,
  ...coachThread,
  ...community,
  ...formCheck,
  ...notices,
  ...plans,
  ...telemetry,
};
