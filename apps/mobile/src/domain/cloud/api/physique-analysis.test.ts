/*
 * Checks which answers analyzePhysique lets through, using a fake requestApi that returns a fixed
 * answer.
 */
import { expect, it } from 'vitest';
import { testCheck } from '../../progress/physique/physique.testing';
import { analyzePhysique } from './physique-analysis';

const { result } = testCheck('2026-01-01T09:00:00.000Z');
/**
 * Lacks one required field and is otherwise whole, so its rejection can only come from that gap.
 */
const { balance: _, ...unbalanced } = result;
const request = {} as Parameters<typeof analyzePhysique>[1];
const answering = (answer: unknown) => analyzePhysique(async () => answer, request, {});

it('takes a whole result, and fails for one that no screen could show', async () => {
  await expect(answering(result)).resolves.toEqual(result);
  await expect(answering(unbalanced)).rejects.toThrow();
  await expect(answering(undefined)).rejects.toThrow();
});

it('takes no judgement on the body of somebody who may be under age', async () => {
  // The flag alone isn't refused: it fails with canAssess true and passes with false, where no
  // judgement is made.
  const young = { ...result, photoIssues: ['possibly_minor'] };
  await expect(answering(young)).rejects.toMatchObject({ code: 'PROVIDER_UNAVAILABLE' });
  await expect(answering({ ...young, canAssess: false })).resolves.toMatchObject({ canAssess: false });
});
