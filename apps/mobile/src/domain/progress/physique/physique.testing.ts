/*
 * Builds whole physique check records for tests, which then name just the fields they care about.
 * Defaults come first and the caller's values are spread over them.
 */
import type { PhysiqueCheckResult } from '@velmo/contracts';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { sampleId } from '../../../state/samples';

/**
 * Lives as long as the module and is never reset, so a record's id depends on how many were made
 * before it.
 */
let count = 0;

/** A check-in for tests, in which everything could be read. */
export function testCheck(
  date: string,
  result: Partial<PhysiqueCheckResult> = {},
  fields: Partial<PhysiqueCheckRecord> = {},
): PhysiqueCheckRecord {
  count += 1;
  // The spreads come last so that they win. A result given inside fields replaces the merged one
  // entirely, overrides from the second argument included.
  return {
    id: sampleId(8, count),
    date,
    baselineCheckId: null,
    photoIds: {},
    result: {
      schemaVersion: 1,
      status: 'unconfirmed',
      canAssess: true,
      photoIssues: [],
      muscles: [],
      lagging: [],
      strengths: [],
      balance: { upperLower: 'balanced', frontBack: 'balanced', leftRight: 'even' },
      overallChange: null,
      conditioningChange: null,
      wins: [],
      posture: [],
      summary: 'Balanced.',
      nextFocus: 'Keep going.',
      poses: ['front'],
      hasBaseline: false,
      baselineDays: null,
      locale: 'en',
      withheld: 0,
      safety: '',
      ...result,
    },
    ...fields,
  };
}
