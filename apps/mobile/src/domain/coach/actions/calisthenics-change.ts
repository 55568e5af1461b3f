import {
  type CalisthenicsSettings,
  calisthenicsSettingsSchema,
  isRecord,
  type TrainingProfile,
} from '@velmo/contracts';
import { CALISTHENICS_LADDERS } from '@velmo/exercise-catalog';
import { calisthenicsSettings } from '@velmo/training-engine';

const FIELDS = ['mode', 'skills', 'weighted', 'levels', 'focus'];

/** The calisthenics settings after the coach's change; null, with an issue added, when it can't be made. */
export function validateCalisthenics(
  change: unknown,
  profile: Pick<TrainingProfile, 'calisthenics'>,
  atUtc: string,
  issues: string[],
): CalisthenicsSettings | null {
  const refuse = (issue: string): null => {
    issues.push(issue);
    return null;
  };
  if (!isRecord(change)) return refuse('INVALID_CALISTHENICS');
  if (Object.keys(change).some((key) => !FIELDS.includes(key))) return refuse('UNEXPOSED_FIELD');

  const { focus: currentFocus, goalBefore, ...current } = calisthenicsSettings(profile, atUtc);
  const { skills, weighted, levels, focus = currentFocus } = change;
  const changed = calisthenicsSettingsSchema.safeParse({
    ...current,
    ...(Array.isArray(skills) && { skills }),
    ...(typeof weighted === 'boolean' && { weighted }),
    levels: { ...current.levels, ...checkedLevels(levels, atUtc, issues) },
    // Strength is what counts without a focus.
    ...(focus !== undefined && focus !== 'strength' && { focus }),
    ...(change.focus === undefined && goalBefore && { goalBefore }),
  });
  return changed.success ? changed.data : refuse('CALISTHENICS_RANGE');
}

function checkedLevels(levels: unknown, atUtc: string, issues: string[]): CalisthenicsSettings['levels'] {
  const checked: CalisthenicsSettings['levels'] = {};
  for (const [ladderId, step] of Object.entries(levels ?? {})) {
    const ladder = CALISTHENICS_LADDERS.find(({ id }) => id === ladderId);
    if (ladder && Number.isInteger(step) && step >= 0 && step < ladder.steps.length) {
      checked[ladder.id] = { step, atUtc, source: 'coach_local' };
    } else {
      issues.push('UNKNOWN_LEVEL');
    }
  }
  return checked;
}
