import { activeProgramAdjustments } from '@velmo/training-engine';
import { anyOf, wordOf } from '../phrases';
import type { RequestContext } from './reading';

/** Never again, rather than for some weeks. */
export const FOREVER_PHRASES = anyOf(
  /never|(?<!takes? )forever|for good|permanently|(?<!\p{L})ban(?!\p{L})/u,
  wordOf('خالص', 'نهايي', 'نهاييا', 'للابد'),
  // "ابدا بالبطن" begins with it.
  /(?<!\p{L})ابدا(?!\p{L}| ب(?:ال|تمرين))/u,
);

export function broughtBack(ids: readonly string[], { profile, now }: RequestContext) {
  const avoided = activeProgramAdjustments(profile, now)
    .filter(({ kind }) => kind === 'avoidExercise')
    .flatMap(({ exerciseIds }) => exerciseIds);
  const include = ids.filter((id) => profile.excludedExerciseIds.includes(id) || avoided.includes(id));
  return include.length > 0 ? { exercises: { include } } : { reply: ALREADY_ALLOWED };
}

const ALREADY_ALLOWED = {
  ar: 'التمرين ده أصلاً مسموح في خطتك؛ لو عايزه أكتر قولّي «بحبه».',
  en: 'That exercise is already allowed in your plan. Want it more often? Tell me that you like it.',
};
