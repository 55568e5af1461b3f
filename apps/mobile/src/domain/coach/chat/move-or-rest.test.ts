import { newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { answerOnPhone } from './answer';

const { startedAt, finishedAt, id: sessionId } = sampleSession(1);
const NOW = new Date(Date.parse(finishedAt ?? startedAt) + 3_600_000).toISOString();

/** Somebody whose knee hurt so much after a session of care. */
function answerAfter(painAfter: number, message: string): string | undefined {
  const fresh = initialState();
  const careMode = newCareMode({
    ...{ areas: ['knee'], plan: 'careFirst', sessionsPerWeek: 3, sessionMinutes: 20, now: startedAt },
  });
  const state: AppState = {
    ...fresh,
    timezone: 'UTC',
    profile: { ...fresh.profile, careMode },
    sessions: [sampleSession(1, { status: 'completed' })],
    careCheckIns: [{ sessionId, atUtc: startedAt, painBefore: 4, painAfter, redFlag: false }],
  };
  return answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en;
}

it.each(['أمشي النهارده ولا أريّح ركبتي؟', 'should I walk today or rest my knee?'])(
  '"%s" is answered by what the last session did',
  (message) => {
    expect(answerAfter(3, message)).toMatch(/^Move gently/);
    expect(answerAfter(6, message)).toMatch(/^Let the painful part rest today/);
  },
);

it.each(['أنا باخد دوا للضغط، التمارين دي أمان؟', 'I take blood pressure pills, are these exercises safe?'])(
  '"%s" asks nothing that is still to be answered',
  (message) => {
    const answer = answerAfter(3, message);
    expect(answer).toMatch(/your care exercises and easy walks are fine/);
    expect(answer).not.toContain('“');
  },
);

it.each([
  ['ركبتي بتوجعني من زمان، ينفع أطلع السلم؟', /^Yes, if it only hurts a little\. On the stairs/],
  ['my knee hurts, can I walk?', /^Yes, if it only hurts a little\. Walk slowly/],
  ['my knee hurts, is it bad to walk?', /^Walk slowly/],
  ['my knee hurts really badly, can I walk?', /^(?!Yes)/],
  ['my hip hurts since I fell, can I walk?', /^Put no weight on it/],
])('"%s" is answered once, with yes where it may be', (message, begins) => {
  const answer = answerAfter(3, message);
  expect(answer).toMatch(begins);
  expect(answer).not.toMatch(/Still to answer|7,000/);
});

it.each(['is walking good for a broken ankle?', 'هل المشي كويس لركبتي بعد العملية؟'])(
  'leaves to a doctor: %s',
  (message) => {
    const answer = answerOnPhone(initialState(), { message, now: NOW, forCloud: false });
    expect(answer?.reply.en).toMatch(/^Ask your doctor first/);
  },
);

it.each([
  ['الدكتور قالي اتحركي بس بالراحة، أمشي قد إيه في اليوم؟', /^Walking does you good/],
  ['أمشي قد إيه النهارده؟', /^Walking does you good, as long as you walk slowly/],
  ['How much should I walk a day?', /^Walking does you good, as long as you walk slowly/],
  ['المشي ولا الجري أحسن؟', /^No running or jumping/],
])('"%s" is answered for the knee that care mode looks after', (message, begins) => {
  expect(answerAfter(3, message)).toMatch(begins);
});
