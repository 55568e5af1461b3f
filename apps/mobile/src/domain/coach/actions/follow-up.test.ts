/*
 * Pins down which one follow-up comes of a set of changes, and after how many hours. Every
 * follow-up found is also handed to the real scheduler, so a rule whose topic, path or texts it
 * refuses fails here too.
 */
import { type CoachAction, emptyTrainingFormulaChange } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { scheduleCoachNotice } from '../notices/from-coach/notice-schedule';
import { followUpsFor } from './follow-up';

const adjustment = (kind: 'injury' | 'avoidExercise' | 'focusMuscle'): CoachAction => ({
  kind: 'adjustment',
  draft: { kind, muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks: null },
});
/**
 * Both ways are needed, because only the start of a lighter week is asked about.
 */
const lighterWeek = (on: boolean): CoachAction => ({ kind: 'deload', on });
const formula: CoachAction = { kind: 'formula', change: emptyTrainingFormulaChange() };
const targets: CoachAction = {
  kind: 'nutritionTargets',
  ...{ energyKcal: 2000, proteinG: 120, carbG: 220, fatG: 70 },
};
const photoFocus: CoachAction = { kind: 'physiqueFocus', muscles: ['chest'], weeks: 4 };
const kit: CoachAction = { kind: 'equipment', present: [], absent: ['barbell'], areasOn: [], areasOff: [] };

// Where two kinds compete, the one that should win stands last in its list, so a choice by the
// order of the actions would fail. In the row about settings, the first `deload` is off and
// decides, although a later one is on.
test.each<[string, CoachAction[], string | undefined, number?]>([
  ['pain before food', [targets, adjustment('injury')], 'coach-checkin-pain', 288],
  [
    'an avoided exercise before a lighter week',
    [lighterWeek(true), adjustment('avoidExercise')],
    'coach-checkin-pain',
    288,
  ],
  ['a lighter week before food', [targets, lighterWeek(true)], 'coach-recovery-deload', 168],
  ['food before photos', [photoFocus, targets], 'coach-nutrition-checkin', 96],
  ['photos before settings', [formula, photoFocus], 'coach-physique-focus', 336],
  [
    'settings when a lighter week ends',
    [lighterWeek(false), formula, lighterWeek(true)],
    'coach-checkin-change',
    168,
  ],
  ['nothing for other changes', [kit, adjustment('focusMuscle'), lighterWeek(false)], undefined],
])('asks about %s', (_, actions, idPrefix, delayHours) => {
  const followUps = followUpsFor(actions);
  expect(followUps.map((followUp) => [followUp.idPrefix, followUp.delayHours])).toEqual(
    idPrefix ? [[idPrefix, delayHours]] : [],
  );
  // Seven in the morning UTC is nine in Cairo in March, and the delays are whole days, so adding
  // one to `now` gives the same hour again.
  for (const { idPrefix: id, ...followUp } of followUps) {
    const now = '2026-03-10T07:00:00.000Z';
    const request = {
      ...followUp,
      id,
      now,
      timezone: 'Africa/Cairo',
      enabled: true,
      source: 'coach_local',
    } as const;
    expect(scheduleCoachNotice(request)).toMatchObject({ ok: true });
  }
});
