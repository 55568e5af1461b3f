/*
 * Checks how loads move and round at a training place, with exercises and places cut down to the
 * few fields that the functions read. The kit present at a place picks the equipment, which
 * decides the step or the list of loads, and rounding then works on whichever of the two applies.
 * The tables therefore vary one of these at a time: kit, stored steps, listed loads, direction or
 * unit.
 */
import type { EquipmentProfile, LoadSemantics } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import {
  barEquivalentOf,
  emptyImplementKg,
  loadsInUnitKg,
  plannedLoadStepKg,
  type RoundingDirection,
  roundPlannedLoadKg,
  takesExternalLoad,
} from './load-steps';

type Place = Pick<EquipmentProfile, 'availability' | 'incrementsKg' | 'availableLoadsKg'>;

/**
 * Must match the stock steps in the engine entry by entry. A single different value would make
 * these count as the user's own steps, and the cases of a new place would fail.
 */
const STOCK = { dumbbells: 2, barbell: 2.5, cable: 2.5, pulldown: 5, chest_press: 5, kettlebell: 4 };

const bench = exercise('barTotal', ['barbell', 'plates', 'bench']);
const dumbbells = exercise('perDumbbell', ['dumbbells']);
const cable = exercise('machineStack', ['cable']);
const kettlebell = exercise('perDumbbell', ['kettlebell']);

describe('the step of a planned load', () => {
  const changePlates = place(['barbell', 'plates', 'bench', 'change_plates']);
  // Taking out the kettlebell leaves five entries, just enough to still pass for an untouched
  // place. Without the cable there are four, which count as the user's own, so dumbbells then move
  // by the stored 2 and not by 2.5.
  const { kettlebell: _, ...fiveStock } = STOCK;
  const { cable: __, ...fourStock } = fiveStock;

  // A stored step counts only when it is the user's own; otherwise the class of the load decides,
  // 5 for stacks and cables and 2.5 for the rest. Change plates are the exception: they bring a
  // bar down to 1 even with stock steps. A machine that takes loose plates counts as free weight.
  test.each([
    ['a bar', bench, place(['barbell', 'plates', 'bench']), 2.5],
    ['a bar with change plates', bench, changePlates, 1],
    ['a bar with finer steps of its own', bench, { ...changePlates, incrementsKg: { barbell: 0.5 } }, 0.5],
    ['a bar with coarse steps of its own', bench, { ...changePlates, incrementsKg: { barbell: 5 } }, 1],
    ['dumbbells', dumbbells, place(['dumbbells']), 2.5],
    ['dumbbells with steps of their own', dumbbells, place([], { dumbbells: 2 }), 2],
    ['dumbbells in a new place', dumbbells, place([], STOCK), 2.5],
    ['a stack in a new place', cable, place([], STOCK), 5],
    ['a bar in a new place', bench, { ...changePlates, incrementsKg: STOCK }, 1],
    ['a new place with one entry changed', dumbbells, place([], { ...STOCK, dumbbells: 1 }), 1],
    ['a new place with one entry removed', dumbbells, place([], fiveStock), 2.5],
    ['four entries like those of a new place', dumbbells, place([], fourStock), 2],
    ['a machine that takes plates', exercise('machineStack', ['leg_press', 'plates']), place([]), 2.5],
    ['an assisted pull-up', exercise('assistance', ['assisted_pullup']), place([]), 5],
    ['a cable held like a dumbbell', exercise('perDumbbell', ['dumbbells'], ['cable']), place(['cable']), 5],
    ['no kit at all', exercise('unknown'), place([]), 2.5],
  ])('%s', (_name, lift, where, step) => {
    expect(plannedLoadStepKg(lift, where)).toBe(step);
  });
});

describe('a load that the place can set up', () => {
  // Out of order and with a 0 on purpose: the list is sorted and stripped of what is no load
  // before a neighbour is picked.
  const rack = { ...place(['dumbbells']), availableLoadsKg: { dumbbells: [12.5, 5, 0, 10, 7.5] } };

  // With listed loads or kettlebells a tie goes to the lighter one: 17 lies 1 from both 16 and 18
  // and gives 16. With steps, half a step goes up: 53.75 / 2.5 = 21.5, so 22 steps or 55. Beyond
  // an end of the list the end itself is returned, even against the direction, and a load above 0
  // never rounds to less than one step. The sum 0.1 + 0.2 lies a few bits above 0.3, which would
  // cost a whole step upwards without the tolerance.
  test.each<[string, ReturnType<typeof exercise>, Place, number, RoundingDirection, number]>([
    ['a tie between kettlebells', kettlebell, place([]), 17, 'nearest', 16],
    ['a heavier kettlebell', kettlebell, place([]), 17, 'up', 18],
    ['a lighter kettlebell', kettlebell, place([]), 17, 'down', 16],
    ['above every kettlebell', kettlebell, place([]), 50, 'up', 48],
    ['below every kettlebell', kettlebell, place([]), 3, 'down', 4],
    ['half a step', bench, place([]), 53.75, 'nearest', 55],
    ['less than a step', bench, place([]), 0.4, 'down', 2.5],
    ['between two steps', bench, place([]), 54, 'down', 52.5],
    ['a whole step but for its last bits', bench, place([], { barbell: 0.1 }), 0.1 + 0.2, 'up', 0.3],
    ['near a listed load', dumbbells, rack, 11, 'nearest', 10],
    ['up to a listed load', dumbbells, rack, 11, 'up', 12.5],
    ['down to a listed load', dumbbells, rack, 11, 'down', 10],
    ['above every listed load', dumbbells, rack, 20, 'up', 12.5],
    ['nothing', bench, place([]), 0, 'up', 0],
    ['no number', bench, place([]), Number.NaN, 'up', 0],
  ])('%s', (_name, lift, where, wished, direction, rounded) => {
    expect(roundPlannedLoadKg(wished, lift, where, direction)).toBe(rounded);
  });
});

it('offers kettlebells of whole kilograms to nobody who trains in pounds', () => {
  // About 35 lb, kept in kilograms. A place's own list holds in either unit; only the default
  // sizes are left out for pounds.
  const own = { ...place([]), availableLoadsKg: { kettlebell: [15.876] } };
  expect(loadsInUnitKg(kettlebell, place([]), 'kg')).toContain(16);
  expect(loadsInUnitKg(kettlebell, place([]), 'lb')).toEqual([]);
  expect(loadsInUnitKg(kettlebell, own, 'lb')).toEqual([15.876]);
});

it('asks for a load where one is held', () => {
  const asks = (logging: 'repsLoad' | 'reps' | 'duration', loadSemantics: LoadSemantics) =>
    takesExternalLoad({ logging, loadSemantics });
  // Logging with a load settles it before the semantics are looked at, so a band passes although
  // it has no bar equivalent. A timed set does need that equivalent.
  expect(asks('repsLoad', 'band')).toBe(true);
  expect(asks('duration', 'perDumbbell')).toBe(true);
  expect(asks('duration', 'bodyweightOnly')).toBe(false);
  expect(asks('reps', 'perDumbbell')).toBe(false);
});

it("knows what an empty bar weighs, by the place's own word first", () => {
  const at = (barbell: number) => emptyImplementKg({ implementWeightsKg: { barbell } }, 'barbell');
  // A weight of 0 is valid and kept, while a negative one or NaN falls back to the usual 20.
  expect([at(15), at(0), at(-1), at(Number.NaN)]).toEqual([15, 0, 20, 20]);
  expect(emptyImplementKg(null, 'trap_bar')).toBe(25);
  expect(emptyImplementKg(undefined, 'smith_machine')).toBeUndefined();
});

it('counts a dumbbell held in both hands once', () => {
  expect(barEquivalentOf({ loadSemantics: 'perDumbbell' })).toBe(2.5);
  expect(barEquivalentOf({ loadSemantics: 'perDumbbell', oneImplement: true })).toBe(1.25);
  // Undefined and not 0, so that callers can tell a load without an equivalent from one that
  // weighs nothing.
  expect(barEquivalentOf({ loadSemantics: 'band' })).toBeUndefined();
});

/**
 * Each further argument is one alternative set of kit, in order of preference as passed; with none
 * the exercise has no equipment at all.
 */
function exercise(loadSemantics: LoadSemantics, ...equipmentAlternatives: string[][]) {
  return { loadSemantics, equipmentAlternatives };
}

/**
 * Items not named are missing from the availability altogether, and no loads are listed unless a
 * test adds them.
 */
function place(present: readonly string[], incrementsKg: Record<string, number> = {}): Place {
  return { availability: Object.fromEntries(present.map((item) => [item, 'present'])), incrementsKg };
}
