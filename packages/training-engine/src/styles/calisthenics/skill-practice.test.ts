/*
 * Tests which skills enter a session, in what order, with how many sets and seconds, and which
 * reasons go with those left out. Positions are built from the real ladders and then overridden,
 * so a case names an exercise instead of a step number. Most cases change one field of an
 * otherwise roomy 60-minute session.
 */
import type { CalisthenicsSkill, MuscleId } from '@velmo/contracts';
import { exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { estimateBlockSeconds } from '../../load/dose';
import type { LadderPosition, LadderPositions } from './ladder-position';
import { ladderPositions } from './ladder-positions';
import { daysAgo, ladderInput, NOW } from './sample-ladders.testing';
import { type SkillSession, skillBlocks, skillHoldBudget } from './skill-practice';

const fresh = ladderPositions(ladderInput());

/** A skill's ladder, open and on a step. */
function on(exerciseId: string, fields: Partial<LadderPosition> = {}): Partial<LadderPositions> {
  // The catalog supplies ladder and step, so the helper keeps working when a step is renumbered.
  // An exercise off the ladders throws at once instead of giving a misleading empty plan.
  const place = ladderStepOf(exerciseId);
  if (!place) throw new Error(`${exerciseId} stands on no ladder`);
  const { ladder, index } = place;
  const { requirements: _requirements, ...position } = fresh[ladder.id];
  return {
    [ladder.id]: { ...position, step: index, exerciseId, status: 'stay', firstTimeOnStep: false, ...fields },
  };
}

/**
 * One open step for each of five skills; a case picks among them through the settings.
 */
const OPEN: Partial<LadderPositions> = {
  ...on('wall_plank'),
  ...on('tuck_front_lever'),
  ...on('german_hang'),
  ...on('planche_lean'),
  ...on('chest_to_bar_pullup'),
};

const session = (skills: CalisthenicsSkill[], fields: Partial<SkillSession> = {}): SkillSession => ({
  durationMinutes: 60,
  settings: { skills },
  positions: OPEN,
  ordinal: 0,
  feedback: {},
  // Undefined readiness counts as fully rested, so no skill is held back by default.
  readiness: () => undefined,
  now: NOW,
  estimate: estimateBlockSeconds,
  ...fields,
});

const practised = (...input: Parameters<typeof session>) =>
  skillBlocks(session(...input)).blocks.map(({ exerciseId }) => exerciseId);

const ALL_OPEN: CalisthenicsSkill[] = ['handstand', 'front_lever', 'muscle_up'];

// Up to 20 minutes leaves no room, below 35 one skill, below 55 two, and from there on three. Low
// energy cuts the number to one, and a maximum of 0 removes skills altogether.
test.each<[Partial<SkillSession>, number]>([
  [{ durationMinutes: 20 }, 0],
  [{ durationMinutes: 30 }, 1],
  [{ durationMinutes: 45 }, 2],
  [{ durationMinutes: 60 }, 3],
  [{ durationMinutes: 60, lowEnergy: true }, 1],
  [{ durationMinutes: 60, maxSkills: 0 }, 0],
])('a session of %j has room for %i skills', (fields, count) => {
  expect(practised(ALL_OPEN, fields)).toHaveLength(count);
});

test('skills take turns from session to session', () => {
  // With one place for three skills the start is ordinal % 3, so the fourth session begins again
  // with the first skill.
  const turns = [0, 1, 2, 3].flatMap((ordinal) => practised(ALL_OPEN, { durationMinutes: 30, ordinal }));
  expect(turns).toEqual(['wall_plank', 'tuck_front_lever', 'chest_to_bar_pullup', 'wall_plank']);
});

test('no more than two straight-arm skills share a session', () => {
  expect(practised(['front_lever', 'back_lever', 'planche'])).toEqual(['tuck_front_lever', 'german_hang']);
  // Planche is passed over as the third straight-arm skill, but its place isn't lost: handstand
  // takes it.
  expect(practised(['front_lever', 'back_lever', 'planche', 'handstand'])).toEqual([
    'tuck_front_lever',
    'german_hang',
    'wall_plank',
  ]);
});

test('who waits for the next step of a skill goes on with the one before it, and hears why', () => {
  // The position is locked but not closed, so practice goes on and the reason travels with the
  // block instead of the plan.
  const positions = on('wall_plank', { status: 'locked', lockedWhy: { ar: 'ليه', en: 'why' } });
  const { blocks, reasons } = skillBlocks(session(['handstand'], { positions }));
  expect(blocks.map(({ exerciseId }) => exerciseId)).toEqual(['wall_plank']);
  expect(blocks[0]?.reasons).toContainEqual({
    code: 'CALI_STEP_LOCKED',
    args: { whyAr: 'ليه', whyEn: 'why' },
  });
  expect(reasons).toEqual([]);
});

test('skills left out say why', () => {
  const why = { ar: 'ليه', en: 'why' };
  // Handstand has no position at all here and is therefore left out without a reason.
  const positions = {
    ...on('planche_lean', { status: 'locked', lockedWhy: why, isClosed: true }),
    ...on('tuck_front_lever', { status: 'noEquipment' }),
  };
  expect(skillBlocks(session(['planche', 'front_lever', 'handstand'], { positions }))).toEqual({
    blocks: [],
    reasons: [
      { code: 'CALI_SKILL_LOCKED', args: { whyAr: why.ar, whyEn: why.en } },
      { code: 'CALI_SKILL_NO_EQUIPMENT' },
    ],
  });
  // Taken from the catalog, so the case doesn't depend on which muscles the exercise lists.
  const muscle = exerciseById('tuck_front_lever')?.muscles.find(({ role }) => role === 'direct')?.muscleId;
  const rested = { reasons: [{ code: 'CALI_SKILL_RESTED' }], blocks: [{ exerciseId: 'wall_plank' }] };
  // 45 lies just below the limit of 50. Handstand stays in, so it must not train this muscle
  // directly.
  const readiness = (asked: MuscleId) => (asked === muscle ? 45 : 100);
  const skills: CalisthenicsSkill[] = ['front_lever', 'handstand'];
  expect(skillBlocks(session(skills, { readiness }))).toMatchObject(rested);
  // A soreness of 2 is the lowest that makes a skill rest.
  const sore = { soreness: { [muscle ?? '']: 2 } };
  expect(skillBlocks(session(skills, { feedback: sore }))).toMatchObject(rested);
});

const weeksAgo = (weeks: number) => ({ firstAtUtc: daysAgo(7 * weeks) });
const consolidate = { step: 0, exerciseId: 'tuck_front_lever' };

// Six weeks give 45 s: 45 / 10 rounds to 5 sets. Consolidation takes 2 × 15 s of that, leaving 15
// s, or 2 sets of 10. A deload drops the consolidation and halves 5 sets to 3. Two weeks give 30
// s, which is fewer than 3 sets of 20 s, but 3 is the minimum.
test.each<[string, Partial<LadderPosition>, Partial<SkillSession>, [number, number | null][]]>([
  ['chest_to_wall_handstand', { status: 'start', ...weeksAgo(2) }, {}, [[3, 20]]],
  ['adv_tuck_front_lever', { shortest: 8, ...weeksAgo(6) }, {}, [[5, 10]]],
  [
    'adv_tuck_front_lever',
    { shortest: 8, ...weeksAgo(6), consolidate },
    {},
    [
      [2, 10],
      [2, 15],
    ],
  ],
  ['adv_tuck_front_lever', { shortest: 8, ...weeksAgo(6), consolidate }, { deload: true }, [[3, 8]]],
  ['freestanding_handstand', {}, {}, [[5, 5]]],
  ['freestanding_handstand', {}, { deload: true }, [[3, 5]]],
  ['freestanding_handstand', {}, { cautious: true }, [[4, 5]]],
  ['negative_muscle_up', { firstTimeOnStep: true }, {}, [[2, null]]],
])('%s %j in %j', (exerciseId, fields, day, expected) => {
  // The fallback satisfies the types; the exercises in the table belong to skill ladders.
  const skill = ladderStepOf(exerciseId)?.ladder.skill ?? 'handstand';
  const { blocks } = skillBlocks(session([skill], { positions: on(exerciseId, fields), ...day }));
  expect(blocks.map(({ sets, durationSeconds }) => [sets, durationSeconds])).toEqual(expected);
  expect(blocks.every(({ role, estimatedSeconds }) => role === 'skill' && estimatedSeconds > 0)).toBe(true);
});

// Both limits belong to the longer budget: day 28 already gives 45 s and day 84 gives 60 s.
test.each([
  [undefined, 30],
  [27, 30],
  [28, 45],
  [84, 60],
])('%s days into a skill it is held for %i s', (days, seconds) => {
  expect(skillHoldBudget(days === undefined ? days : daysAgo(days), NOW)).toBe(seconds);
});
