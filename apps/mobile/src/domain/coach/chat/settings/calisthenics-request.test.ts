/*
 * Checks how chat messages in English and Arabic turn into calisthenics settings. Each message is
 * folded and split into clauses first. The first table then reads only the claimed counts, while
 * the other tests go through the whole interpreter by way of changeOf. Profiles are built from the
 * default one, either untouched or with calisthenics as the goal, because the same words can
 * change different things for the two.
 */
import type { CalisthenicsSettings, CoachCalisthenicsSettings, TrainingProfile } from '@velmo/contracts';
import { createDefaultEquipment, ladderStepOf } from '@velmo/exercise-catalog';
import { createDefaultProfile, placementLevels } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { clausesOf } from '../clauses';
import { foldMessage } from '../fold-message';
import { type CalisthenicsOptions, interpretCalisthenicsRequest } from './calisthenics-request';
import { levelClaims } from './level-claims';

/**
 * One fixed time serves both the saved settings and the interpreter, so results don't depend on
 * the day the tests run.
 */
const now = '2026-03-10T10:00:00.000Z';
const LIFTER = createDefaultProfile();

/**
 * Overrides replace a whole field: passing skills drops the handstand, and passing levels sets the
 * only saved steps.
 */
const athlete = (calisthenics: Partial<CalisthenicsSettings> = {}): TrainingProfile => ({
  ...LIFTER,
  goal: 'calisthenics',
  calisthenics: {
    skills: ['handstand'],
    levels: {},
    weighted: false,
    startedAtUtc: now,
    ladderVersion: 2,
    ...calisthenics,
  },
});

/**
 * Gives undefined when the interpreter returns null, so a row that expects undefined says that the
 * message must change nothing.
 */
const changeOf = (text: string, profile: TrainingProfile, options?: CalisthenicsOptions) =>
  interpretCalisthenicsRequest(clausesOf(foldMessage(text)), profile, { now, ...options })?.change;

describe('what users say they can do', () => {
  // An empty object and a count of 0 are different answers. "i can't do a single pull up" claims
  // 0, but "i can't do 10 pull ups" leaves the true number open and so claims nothing. "i can't do
  // more than 5 push ups" does name a number, 5.
  test.each<[string, Readonly<Record<string, number>>]>([
    ['i can do 5 pull ups', { pull: 5 }],
    ['I can do five pull-ups', { pull: 5 }],
    ['بعمل ١٥ ضغط', { push: 15 }],
    ['بقدر اعمل 8 متوازي', { dip: 8 }],
    ['أستطيع أداء ٦ عقلات', { pull: 6 }],
    ['my max is 12 pushups', { push: 12 }],
    ['i can do 3 sets of 10 push ups', { push: 10 }],
    ['i can do 5 push ups and 10 squats', { push: 5, squat: 10 }],
    ['i can hang 20 sec', { hang: 20 }],
    ['بتعلق ٣٠ ثانية', { hang: 30 }],
    ['بقدر اتعلق ٣٠ ثانية', { hang: 30 }],
    ['i can do 15 pushups but no pullups', { push: 15, pull: 0 }],
    ["i can't do a single pull up", { pull: 0 }],
    ['i cant even do one pullup', { pull: 0 }],
    ['مش بقدر أعمل ولا عقلة', { pull: 0 }],
    ['مبعرفش اعمل عقلة', { pull: 0 }],
    ['لا أستطيع أداء عقلة واحدة', { pull: 0 }],
    ["i can't do more than 5 push ups", { push: 5 }],
    ['مبقدرش اعمل اكتر من ٣ عقلات', { pull: 3 }],
    // Loads, goals and easier ways say nothing of the level.
    ['my squat max is 140', {}],
    ['squat max 140', {}],
    ['اقصى سكوات ١٤٠', {}],
    ['السكوات بتاعي ماكس ١٤٠ كيلو', {}],
    ['i can squat 140', {}],
    ['i can dip with 40 kg', {}],
    ['بعمل عقلة ب ٢٠ كيلو', {}],
    ['i want to do 10 pull ups', {}],
    ['نفسي أقدر أعمل ١٠ عقلات', {}],
    ["i can't do 10 pull ups", {}],
    ['مش قادر اعمل العقلة', {}],
    ['i can do 10 knee push ups', {}],
    ['i can do 10 hanging leg raises', {}],
    ['no pull ups please', {}],
    ["i can't do a handstand", {}],
  ])('"%s" claims %j', (text, answers) => {
    expect(levelClaims(clausesOf(foldMessage(text))).answers).toEqual(answers);
  });

  it('places them on the ladders', () => {
    // The expected steps come from the engine's own placement, so no step numbers are written here
    // that would break when a ladder changes.
    const levels = placementLevels({ pull: 5 });
    // For a lifter the claim also switches the mode on; an athlete already has it and gets the
    // levels alone.
    expect(changeOf('i can do 5 pull ups', LIFTER)).toEqual({ mode: true, levels });
    expect(changeOf('i can do 5 pull ups', athlete())).toEqual({ levels });
  });
});

describe('the mode, the focus and the skills', () => {
  // The order matters: when the planche needs room, the front lever goes because it stands first.
  const LEVERS = athlete({ skills: ['front_lever', 'back_lever'] });
  // The profile decides as much as the words. "back to the gym" means nothing to a lifter, and a
  // lifter who wants the handstand gets only the mode, since that skill is already in the resolved
  // settings. "calisthenics for muscle ups" must give a skill and not the muscle focus.
  test.each<[string, TrainingProfile, CoachCalisthenicsSettings | undefined]>([
    ['عايز ابدأ كالستنكس', LIFTER, { mode: true }],
    ['i want to start calisthenics', LIFTER, { mode: true }],
    ['calisthenics for muscle', LIFTER, { focus: 'muscle', mode: true }],
    ['calisthenics for muscle', athlete(), { focus: 'muscle' }],
    ['عايز كالستنكس للتحمل', athlete(), { focus: 'endurance' }],
    ['calisthenics for muscle ups', LIFTER, { mode: true, skills: ['handstand', 'muscle_up'] }],
    ['stop calisthenics', athlete(), { mode: false }],
    ['مش عايز كالستنكس تاني', athlete(), { mode: false }],
    ['ارجع للحديد', athlete(), { mode: false }],
    ['back to the gym', LIFTER, undefined],
    ['i went back to the gym yesterday', athlete(), undefined],
    ['no calisthenics', LIFTER, undefined],
    ['what is calisthenics', LIFTER, undefined],
    ['i want to learn the planche', LEVERS, { skills: ['back_lever', 'planche'] }],
    ['عايز اتعلم الماسل اب', athlete(), { skills: ['handstand', 'muscle_up'] }],
    ['drop front lever and learn the handstand', LEVERS, { skills: ['back_lever', 'handstand'] }],
    ['عايز اتعلم البلانش والماسل اب', athlete(), { skills: ['handstand', 'planche', 'muscle_up'] }],
    ['stop front lever', LEVERS, { skills: ['back_lever'] }],
    ['مش عايز باك ليفر', LEVERS, { skills: ['front_lever'] }],
    ['no handstands', LIFTER, undefined],
    ['i want to learn handstand', LIFTER, { mode: true }],
    ['weighted pull ups', LIFTER, { weighted: true }],
    ['عايز عقلة بوزن إضافي', LIFTER, { weighted: true }],
    ['weighted squats', LIFTER, undefined],
    ['no added weight', athlete({ weighted: true }), { weighted: false }],
    ['عندي وزن زيادة', athlete(), undefined],
    ['my muscles are sore', athlete(), undefined],
  ])('"%s"', (text, profile, change) => {
    expect(changeOf(text, profile)).toEqual(change);
  });
});

describe('a step on a ladder', () => {
  // An exercise on no ladder gives -1, which can't be mistaken for step 0.
  const stepOf = (exerciseId: string) => ladderStepOf(exerciseId)?.index ?? -1;
  // No equipment is passed with these profiles, so the saved step is where the move starts.
  const on = (exerciseId: string) =>
    athlete({ levels: { pull: { step: stepOf(exerciseId), atUtc: now, source: 'user' } } });

  // chin_up is reached from both sides, up from negative_pullup and down from pullup, which checks
  // the two directions against each other.
  test.each([
    ['next level pull ups', 'negative_pullup', 'chin_up'],
    ['طلعني مستوى في العقلة', 'pullup', 'l_sit_pullup'],
    ['pull ups easier level please', 'pullup', 'chin_up'],
  ])('"%s" from %s leads to %s', (text, from, to) => {
    expect(changeOf(text, on(from))).toEqual({ levels: { pull: stepOf(to) } });
  });

  it('stays where no other can be trained', () => {
    // The same saved step is tried with added weight off and on: the step after dip is
    // weighted_dip, open only to those who train with weight.
    const atTheTop = (weighted: boolean) =>
      athlete({ weighted, levels: { dip: { step: stepOf('dip'), atUtc: now, source: 'user' } } });
    expect(changeOf('next level dips', atTheTop(false))).toBeUndefined();
    expect(changeOf('next level dips', atTheTop(true))).toEqual({ levels: { dip: stepOf('weighted_dip') } });
  });

  it('begins where the log puts users of 60 and over', () => {
    const equipment = createDefaultEquipment();
    // With equipment given, the start comes from the ladder positions and not from the saved
    // levels, which are empty here. By the fixed time, someone born in 1960 is 65 or 66, and
    // someone born in 1990 is 35 or 36.
    const stepFor = (birthYear: number) =>
      changeOf('next level push ups', { ...athlete(), experience: 'advanced', birthYear }, { equipment })
        ?.levels?.push ?? 0;
    expect(stepFor(1960)).toBeLessThan(stepFor(1990));
  });
});
