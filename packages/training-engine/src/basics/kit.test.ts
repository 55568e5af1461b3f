/*
 * Checks whether an exercise can be done with what a place has, and which item then carries its
 * load.
 */
import type { EquipmentProfile } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { isEquipmentEligible, loadedEquipmentId } from './kit';

describe('kit', () => {
  // Each row holds the ways of doing an exercise, the place's kit, and the answers without and
  // with `confirmedOnly`. One complete way is enough: a way that needs nothing passes, while no
  // ways at all fail. Absent plates rule out the barbell but not the leg press, which counts as
  // having its own.
  test.each<[string[][], EquipmentProfile['availability'], boolean, boolean]>([
    [[['barbell']], { barbell: 'present' }, true, true],
    [[['barbell']], { barbell: 'unknown' }, true, false],
    [[['barbell']], {}, true, false],
    [[['barbell']], { barbell: 'temporarilyBusy' }, false, false],
    [[['barbell', 'bench'], ['dumbbells']], { bench: 'absent', dumbbells: 'present' }, true, true],
    [[['barbell', 'bench']], { bench: 'absent', barbell: 'present' }, false, false],
    [[['leg_press', 'plates']], { leg_press: 'present', plates: 'absent' }, true, true],
    [[['barbell', 'plates']], { barbell: 'present', plates: 'absent' }, false, false],
    [[['bodyweight', 'wall']], { bodyweight: 'absent' }, true, true],
    [[[]], {}, true, true],
    [[], {}, false, false],
  ])('%j with %j', (equipmentAlternatives, availability, eligible, eligibleWhenConfirmed) => {
    const isEligible = (confirmedOnly: boolean) =>
      isEquipmentEligible({ equipmentAlternatives }, { availability, confirmedOnly });
    expect([isEligible(false), isEligible(true)]).toEqual([eligible, eligibleWhenConfirmed]);
  });

  it('tells which item carries the load', () => {
    const press = {
      equipmentAlternatives: [
        ['barbell', 'bench'],
        ['dumbbells', 'bench'],
      ],
    };
    const availability = { dumbbells: 'present', bench: 'present', barbell: 'unknown' } as const;
    // An unknown barbell isn't surely there, so the second way wins and its first item is the
    // answer.
    expect(loadedEquipmentId(press, { availability })).toBe('dumbbells');
    // With no way surely complete, the first one counts.
    expect(loadedEquipmentId(press, { availability: {} })).toBe('barbell');
    expect(loadedEquipmentId({ equipmentAlternatives: [] }, { availability })).toBe('');
  });
});
