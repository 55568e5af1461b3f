/*
 * Checks how choices about calisthenics change a profile: skills, ladder levels, focus, added
 * weight, level checks and check-ins. Each call returns a changed profile and takes the time as an
 * argument, so the tests compare exact timestamps and can start from one shared profile. The last
 * test looks at the kit presets instead.
 */
import { type CalisthenicsSkill, calisthenicsSettingsSchema } from '@velmo/contracts';
import { CALISTHENICS_KIT_IDS } from '@velmo/exercise-catalog';
import { calisthenicsSettings, createDefaultProfile, levelCheckDue } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import {
  applyCheckInAnswer,
  applyPlacement,
  levelCheckSkipKey,
  setFocus,
  setLadderLevel,
  setWeighted,
  toggleSkill,
} from './calisthenics-choices';
import { CALISTHENICS_KIT_PRESETS, kitPresetStatus } from './calisthenics-kit';

const NOW = '2026-03-04T10:00:00.000Z';
const profile = createDefaultProfile();
const daysLater = (days: number) => new Date(Date.parse(NOW) + days * 86_400_000).toISOString();

// The human flag as a third skill pushes out the first one chosen, while the muscle-up fits in
// beside both. Tapping a chosen skill takes it away.
it.each<[CalisthenicsSkill[], CalisthenicsSkill, CalisthenicsSkill[]]>([
  [['front_lever', 'planche'], 'human_flag', ['planche', 'human_flag']],
  [['front_lever', 'planche'], 'muscle_up', ['front_lever', 'planche', 'muscle_up']],
  [['handstand'], 'handstand', []],
])('%j with %s tapped becomes %j', (skills, skill, after) => {
  const before = { ...profile, calisthenics: { ...calisthenicsSettings(profile, NOW), skills } };
  const changed = toggleSkill(before, skill, NOW);
  expect(changed.calisthenics?.skills).toEqual(after);
  expect(calisthenicsSettingsSchema.safeParse(changed.calisthenics).success).toBe(true);
});

// Half a step rounds up, and what lies beyond either end of the ladder stops at that end.
it.each([
  [2.5, 3],
  [-1, 0],
  [99, 9],
])('keeps a level of %d on its ladder', (step, kept) => {
  expect(setLadderLevel(profile, 'push', step, NOW).calisthenics?.levels.push).toEqual({
    step: kept,
    atUtc: NOW,
    source: 'user',
  });
});

it('keeps one choice while another is made', () => {
  // The second choice comes a day later, yet the start stays at the time of the first.
  const chosen = setFocus(setWeighted(profile, true, NOW), 'muscle', daysLater(1));
  expect(chosen.calisthenics).toMatchObject({ weighted: true, focus: 'muscle', startedAtUtc: NOW });
  // Strength is kept as no focus at all, so the key itself has to be gone.
  expect(setFocus(chosen, 'strength', NOW).calisthenics).not.toHaveProperty('focus');
});

it('places the ladders that a level check reaches, and remembers when it asks again', () => {
  // One squat result places the hinge ladder too; ladders that it says nothing about get no level.
  const { profile: checked, placed } = applyPlacement(profile, { squat: 25 }, NOW);
  expect(placed).toEqual(['squat', 'hinge']);
  const settings = calisthenicsSettings(checked, NOW);
  expect(Object.keys(settings.levels)).toEqual(['squat', 'hinge']);

  // The number at the end of the key goes up with time, so a skip holds only until the next one:
  // days 30 and 55 share 1, and day 56 starts 2.
  const keyAfter = (days: number) =>
    levelCheckSkipKey(levelCheckDue(settings, daysLater(days)), settings, daysLater(days));
  expect(keyAfter(30)).toBe(`cali.levelCheck.skip.retest.${NOW}.1`);
  expect(keyAfter(55)).toBe(keyAfter(30));
  expect(keyAfter(56)).toBe(`cali.levelCheck.skip.retest.${NOW}.2`);
  const fresh = calisthenicsSettings(profile, NOW);
  expect(levelCheckSkipKey(levelCheckDue(fresh, NOW), fresh, NOW)).toBe(`cali.levelCheck.skip.first.${NOW}`);
});

it('goes back to the weighted pull-up or dip when weight is added', () => {
  // With weight, pull goes back from step 9 to 7, while dip at step 4 gets no new level. Without
  // weight neither is touched.
  const levels = (weighted: boolean) =>
    setWeighted(profile, weighted, NOW, { pull: 9, dip: 4 }).calisthenics?.levels;
  expect(levels(true)).toEqual({ pull: { step: 7, atUtc: NOW, source: 'user' } });
  expect(levels(false)).toEqual({});
});

it('takes a lighter week when a check-in asks for one', () => {
  expect(applyCheckInAnswer(profile, 'lighter', {}, NOW).calisthenics).toMatchObject({
    checkedAtUtc: NOW,
    lighterUntilUtc: daysLater(7),
  });
});

it('tells of every item whether a usual place has it', () => {
  const home = kitPresetStatus('home');
  // Comparing the keys as lists checks their order too.
  expect(Object.keys(home)).toEqual(CALISTHENICS_KIT_IDS);
  expect(Object.keys(home).filter((item) => home[item] === 'present')).toEqual(['chair', 'table', 'towel']);
  // Filtering for unknown items, rather than counting them, makes a failure name the wrong ones.
  const known = new Set(CALISTHENICS_KIT_IDS);
  expect(CALISTHENICS_KIT_PRESETS.flatMap(({ kit }) => kit).filter((item) => !known.has(item))).toEqual([]);
});
