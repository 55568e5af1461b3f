/*
 * Checks how English and Arabic wishes become a change of the hybrid. Each text is folded and
 * split into clauses, as the settings reader does it, then read against a plain lifter, a hybrid
 * on the starting split or a hybrid on alternating days. An empty object and `undefined` are
 * different answers: the first was understood but is so already, the second is no request for the
 * hybrid at all.
 */
import type { TrainingProfile, TrainingStyle } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { expect, it, test } from 'vitest';
import { clausesOf } from '../clauses';
import { foldMessage } from '../fold-message';
import { type HybridRequest, hybridSafeCalisthenicsChange, interpretHybridRequest } from './hybrid-request';

const LIFTER = createDefaultProfile();
const HYBRID: TrainingProfile = { ...LIFTER, style: 'hybrid_calisthenics' };
const ALTERNATING: TrainingProfile = { ...HYBRID, hybridCalisthenics: { layout: 'alternating' } };

/**
 * Only the change is compared; the clauses in `used` are left out. `style` stands for one that the
 * same message has just chosen.
 */
const changeOf = (text: string, profile: TrainingProfile, style?: TrainingStyle) =>
  interpretHybridRequest(clausesOf(foldMessage(text)), profile, style)?.change;

/** At first pull, push and core are trained with bodyweight. */
test.each<[string, HybridRequest['change'] | undefined]>([
  ['calisthenics for pull and push, gym for the rest', { bodyweightPatterns: ['pull', 'push'] }],
  ['كالستنكس للسحب والدفع والباقي حديد', { bodyweightPatterns: ['pull', 'push'] }],
  ['العقلة كالستنكس والصدر حديد', { bodyweightPatterns: ['pull', 'core'] }],
  ['chest in the gym, back calisthenics', { bodyweightPatterns: ['pull', 'core'] }],
  ['pull gym', { bodyweightPatterns: ['push', 'core'] }],
  ['legs and core calisthenics', { bodyweightPatterns: ['pull', 'push', 'legs', 'core'] }],
  ['no gym for legs', { bodyweightPatterns: ['pull', 'push', 'legs', 'core'] }],
  ['gym for legs', {}],
  ['الرجل حديد لو سمحت', {}],
  ['alternating days please', { layout: 'alternating' }],
  ['يوم كالستنكس ويوم حديد', { layout: 'alternating' }],
  ['خليهم في نفس اليوم', {}],
  ['tomorrow pull gym', undefined],
  ['what is the difference between mixed and alternating?', undefined],
  ['my back is sore after the gym', undefined],
  ['ضهري متكسر من الجيم', undefined],
  ['the row machines are taken', undefined],
  ['i need a score', undefined],
])('a hybrid after "%s" changes by %j', (text, change) => {
  expect(changeOf(text, HYBRID)).toEqual(change);
});

it('changes the layout to what it is not', () => {
  expect(changeOf('alternating days', ALTERNATING)).toEqual({});
  expect(changeOf('في نفس اليوم', ALTERNATING)).toEqual({ layout: 'mixed' });
  // Followed by "every", the same workout is a matter of variety and not of the layout.
  expect(changeOf('same workout every time', ALTERNATING)).toBeUndefined();
});

it('begins with a split of both kinds', () => {
  expect(changeOf('gym for legs', LIFTER)).toBeUndefined();
  // The chosen style counts before the profile has it. Legs are in the gym at first, so there is
  // nothing to change.
  expect(changeOf('gym for legs', LIFTER, 'hybrid_calisthenics')).toEqual({});
  expect(changeOf('calisthenics for pull, gym for the rest', LIFTER)).toEqual({
    bodyweightPatterns: ['pull'],
  });
  // Both kinds are named, which is enough to be read, but neither a split of the groups nor a
  // layout comes out of it.
  expect(changeOf('gym or calisthenics for everything else', LIFTER)).toBeUndefined();
});

it('is left only by naming calisthenics', () => {
  const change = { mode: true, weighted: true };
  expect(hybridSafeCalisthenicsChange(change, ['weighted pull ups'], HYBRID, null)).toEqual({
    weighted: true,
  });
  // `toBe` because the very same object comes back when the mode may stay.
  expect(hybridSafeCalisthenicsChange(change, ['calisthenics'], HYBRID, null)).toBe(change);
  expect(hybridSafeCalisthenicsChange(change, ['weighted pull ups'], LIFTER, null)).toBe(change);
});
