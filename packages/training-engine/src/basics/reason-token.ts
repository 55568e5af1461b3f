import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';

const id = checks.text(1, 200);

/** Why the engine or the server decided something; its text is made when it is shown. */
export const reasonTokenSchema = checks.closedRecord({
  code: id,
  args: z.optional(z.record(id, z.union([checks.text(0, 2000), z.number()]))),
});
export type ReasonToken = z.infer<typeof reasonTokenSchema>;

/** A token; without arguments it has no `args` at all. */
export function token(code: string, args?: ReasonToken['args']): ReasonToken {
  return args ? { code, args } : { code };
}

/** Whether each set of an exercise ends a rep earlier today, since somebody is tired, or another one hurt. */
export const isEasedToday = (reasons: readonly ReasonToken[]): boolean =>
  reasons.some(({ code }) => code === 'HEAVY_LIFT_EASED_TODAY' || code === 'EASED_BESIDE_PAIN');

/** Nobody reads of a heavy day where the sets are eased for today. */
export const asToldToday = (reasons: readonly ReasonToken[]): readonly ReasonToken[] =>
  isEasedToday(reasons) ? reasons.filter(({ code }) => code !== 'UNDULATION_HEAVY_DAY') : reasons;
