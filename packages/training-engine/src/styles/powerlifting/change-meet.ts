import { MAX_REST_DAYS, type PowerliftingSettings, type TrainingProfile } from '@velmo/contracts';
import { DAY_MS } from '../../basics/numbers';
import { deloadWeekActive } from '../../profile/formula';
import { restAroundMeet } from './meet-days';
import { DAYS_TO_RECOVER } from './training-block';

type Changes = Pick<TrainingProfile, 'powerlifting' | 'restDays' | 'deloadWeek'>;

/**
 * What a profile gets with other powerlifting settings. A meet that was lifted leaves its rest, its week to recover and the
 * end of its cycle behind when it gives way to the next one, or to none.
 */
export function changedPowerlifting(
  profile: TrainingProfile,
  powerlifting: PowerliftingSettings,
  now: string,
): Changes {
  const { meet } = profile.powerlifting ?? {};
  const meetMs = Date.parse(meet?.dateUtc ?? '');
  const wasLifted = profile.style === 'powerlifting' && meetMs <= Date.parse(now);
  if (!wasLifted || powerlifting.meet?.dateUtc === meet?.dateUtc) return { powerlifting };
  const recoveredAtUtc = new Date(meetMs + DAYS_TO_RECOVER * DAY_MS).toISOString();
  const { startedAtUtc = recoveredAtUtc } = powerlifting;
  const isLater = Date.parse(startedAtUtc) > Date.parse(recoveredAtUtc);
  const restDays = [...new Set([...(profile.restDays ?? []), ...restAroundMeet(profile)])].sort();
  const isRecovering = recoveredAtUtc > now && !deloadWeekActive(profile, now);
  return {
    powerlifting: { ...powerlifting, startedAtUtc: isLater ? startedAtUtc : recoveredAtUtc },
    restDays: restDays.slice(-MAX_REST_DAYS),
    ...(isRecovering && { deloadWeek: { startsAtUtc: now, endsAtUtc: recoveredAtUtc, source: 'user' } }),
  };
}
