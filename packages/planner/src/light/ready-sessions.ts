import type { ReadySession, SessionPlan } from '@velmo/training-engine';
import { careSession } from '../care-session';
import type { PlanningRequest } from '../planning-request';
import { type Today, todayNow } from '../today';
import { cardioSession } from './cardio-session';
import { chairSession } from './chair-session';
import { functionalSession } from './circuit';
import { mobilitySession, stretchSession } from './drill-sessions';

type Session = Omit<ReadySession, 'plan'>;

const SESSIONS: readonly (Session & {
  readonly make: (today: Today, minutes: number) => SessionPlan | null;
})[] = [
  ...[10, 20, 30, 45].flatMap((minutes) =>
    (['easy', 'zone2'] as const).map((style) => ({
      kind: 'cardio' as const,
      style,
      minutes,
      make: (today: Today) => cardioSession(today, style, minutes),
    })),
  ),
  ...[10, 20].map((minutes) => ({ kind: 'mobility' as const, minutes, make: mobilitySession })),
  ...[10, 20].map((minutes) => ({ kind: 'stretch' as const, minutes, make: stretchSession })),
  ...[15, 20].map((minutes) => ({ kind: 'functional' as const, minutes, make: functionalSession })),
  ...[10, 20, 30].map((minutes) => ({ kind: 'chair' as const, minutes, make: chairSession })),
];

/** What can be started on any day beside the plan, as far as it suits the user. */
export const readySessions = (today: Today): ReadySession[] => [
  ...SESSIONS.flatMap((session) => ready(session, today)),
  ...readyCare(today),
];

/** Those of one kind, for a phone that gets no plans. */
export function readySessionsNow(request: PlanningRequest, kind: ReadySession['kind']): ReadySession[] {
  const today = todayNow(request);
  if (kind === 'care') return readyCare(today);
  return SESSIONS.filter((session) => session.kind === kind).flatMap((session) => ready(session, today));
}

function ready({ make, ...session }: (typeof SESSIONS)[number], today: Today): ReadySession[] {
  const plan = make(today, session.minutes);
  return plan ? [{ ...session, plan }] : [];
}

function readyCare(today: Today): ReadySession[] {
  const plan = careSession(today);
  return plan ? [{ kind: 'care', minutes: plan.durationMinutes, plan }] : [];
}
