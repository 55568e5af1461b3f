/*
 * Checks etiquette in two steps: which station and how many cable stacks an exercise takes, and
 * what that costs beside the exercises already planned. The penalties are fed hand-made station
 * uses, so they don't depend on how stations are found.
 */
import { describe, expect, it, test } from 'vitest';
import { etiquettePenalty, type StationUse, stationOf } from './etiquette';

const place = (...items: string[]) => ({
  availability: Object.fromEntries(items.map((item) => [item, 'present' as const])),
});

// Each row holds an id, its kit alternatives, the items of the place and the expected use. An
// undefined place means that the first alternative counts; an empty list is a place that lists
// nothing.
test.each<[string, string[][], string[] | undefined, StationUse]>([
  [
    'barbell_squat',
    [['barbell', 'rack', 'plates']],
    ['barbell', 'rack', 'plates'],
    { station: 'rack', cableStacks: 0 },
  ],
  ['barbell_bench', [['barbell', 'plates', 'bench']], [], { station: 'free', cableStacks: 0 }],
  ['cable_row', [['cable']], ['cable'], { station: 'seated_row', cableStacks: 0 }],
  ['straight_arm_pulldown', [['cable'], ['pulldown']], ['pulldown'], { station: 'cable', cableStacks: 1 }],
  ['cable_fly', [['cable_crossover'], ['cable']], undefined, { station: 'cable', cableStacks: 2 }],
  ['chest_work', [['chest_press'], ['single_cable']], ['single_cable'], { station: 'cable', cableStacks: 1 }],
  ['chest_work', [['chest_press'], []], undefined, { station: 'chest_press', cableStacks: 0 }],
])('%s with %j in %j', (id, equipmentAlternatives, items, use) => {
  // An empty array is truthy, so it still becomes a place, and only undefined is passed on as no
  // place.
  expect(stationOf({ id, equipmentAlternatives }, items && place(...items))).toEqual(use);
});

describe('what an exercise asks of the gym', () => {
  const cable: StationUse = { station: 'cable', cableStacks: 1 };
  const dualCable: StationUse = { station: 'cable', cableStacks: 2 };
  const pulldown: StationUse = { station: 'pulldown', cableStacks: 0 };
  const free: StationUse = { station: 'free', cableStacks: 0 };
  const penalty = (use: StationUse, planned: StationUse[], crowded = false, dualCableLastSession = false) =>
    etiquettePenalty({ use, planned, crowded, dualCableLastSession });

  it('grows with every cable stack', () => {
    const session = [[], [cable], [cable, cable], [cable, cable, cable]];
    // The new stack counts too: the second reaches the limit of 2 for 0.15, the third is one over
    // for 0.6, the fourth two over for 1.2.
    expect(session.map((planned) => penalty(cable, planned))).toEqual([0, 0.15, 0.6, 1.2]);
    // A crowded gym has a limit of 1, and reaching it costs nothing, so the penalties go straight
    // from 0 to 0.6.
    expect(session.slice(0, 3).map((planned) => penalty(cable, planned, true))).toEqual([0, 0.6, 1.2]);
  });

  it('is more for two stacks at once, and too much when they are scarce', () => {
    expect(penalty(dualCable, [pulldown])).toBe(0.25);
    expect(penalty(dualCable, [cable])).toBe(0.85);
    // 0.25 for two stacks, 0.6 for having had them last session and 0.6 for the one stack already
    // planned.
    expect(penalty(dualCable, [cable], false, true)).toBe(1.45);
    expect(penalty(dualCable, [], true)).toBeNull();
    expect(penalty(dualCable, [dualCable])).toBeNull();
  });

  it('counts a station that is taken twice', () => {
    expect(penalty(pulldown, [free, pulldown])).toBe(0.45);
    expect(penalty(pulldown, [pulldown], true)).toBe(0.8);
    expect(penalty(pulldown, [cable])).toBe(0);
    // Free kit returns 0 before crowding or the plan is looked at.
    expect(penalty(free, [free], true)).toBe(0);
  });
});
