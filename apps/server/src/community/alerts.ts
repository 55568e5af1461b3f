import type { Profiles } from './profiles';
import { isSample } from './samples';

export type Alerts = {
  /** Whether everybody who should hear of it has. */
  readonly send: (accountIds: readonly string[], line: string) => boolean;
};

/** Stands for the push service: what phones would be told stands in this server's own output. */
export const createAlerts = ({ profileOf }: Profiles, tell: (line: string) => void): Alerts => ({
  send(accountIds, line) {
    const people = accountIds.filter((id) => !isSample(id));
    for (const id of people) tell(`Alert for @${profileOf(id)?.username ?? id}: ${line}`);
    return people.length === 0;
  },
});
