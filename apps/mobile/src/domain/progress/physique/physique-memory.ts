/*
 * Condenses the check-ins into a small summary for the coach, and that summary into one line of
 * text in two languages. Both rest on the latest check-in that could be assessed, and without one
 * there is neither. The line is built from the summary, so the limits set there hold for it too.
 */
import { type CoachMemory, type LocalizedText, MS_PER_DAY } from '@velmo/contracts';
import { muscleText } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { assessedChecks } from './physique-checks';

/** What the coach knows of the latest check-in. */
export type PhysiqueMemory = NonNullable<CoachMemory['physique']>;

type Checks = readonly PhysiqueCheckRecord[] | undefined;

const MOST_DAYS = 730;
const MOST_CHECKS = 200;
const MOST_MUSCLES = 3;

export function physiqueMemory(checks: Checks, now: string): PhysiqueMemory | undefined {
  const assessed = assessedChecks(checks);
  const last = assessed.at(-1);
  if (!last) return undefined;
  // Full periods of 24 hours, not calendar days: photos from 20 hours ago give 0 and read as
  // today, even if they were taken yesterday evening. A check-in dated after now gives a negative
  // number, which is raised to 0 below.
  const daysAgo = Math.floor((Date.parse(now) - Date.parse(last.date)) / MS_PER_DAY);
  const { lagging, strengths, overallChange } = last.result;
  return {
    daysAgo: Math.min(MOST_DAYS, Math.max(0, daysAgo)),
    lagging: lagging.slice(0, MOST_MUSCLES).map(({ muscle }) => muscle),
    strengths: strengths.slice(0, MOST_MUSCLES),
    overallChange,
    checks: Math.min(MOST_CHECKS, assessed.length),
  };
}

/** The latest check-in in one line. */
export function physiqueMemoryLine(checks: Checks, now: string): LocalizedText | null {
  const memory = physiqueMemory(checks, now);
  if (!memory) return null;
  const { daysAgo, lagging } = memory;
  const names = lagging.map(muscleText);
  const needs = {
    ar: names.length === 0 ? '' : ` · نركّز على: ${names.map(({ ar }) => ar).join('، ')}`,
    en: names.length === 0 ? '' : ` · focus on: ${names.map(({ en }) => en.toLowerCase()).join(', ')}`,
  };
  if (daysAgo === 0)
    return { ar: `آخر صور متابعة: النهارده${needs.ar}`, en: `Last physique check-in: today${needs.en}` };
  return {
    ar: `آخر صور متابعة: من ${countMessage('days', daysAgo, 'ar-EG')}${needs.ar}`,
    en: `Last physique check-in: ${countMessage('days', daysAgo, 'en')} ago${needs.en}`,
  };
}
