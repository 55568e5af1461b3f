import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';

const STATE = initialState();
const answerTo = (message: string) => {
  const answer = answerOnPhone(STATE, { message, now: '2026-06-10T08:00:00.000Z', forCloud: false });
  return { reply: answer?.reply.en ?? '', isEmergency: answer?.review.isEmergency ?? false };
};

it.each([
  // Since when: the same sign, new or known for long.
  ['my vision went blurry all of a sudden', true],
  ['my vision gets blurry after every run, for months now', false],
  ['الدنيا زغللت قدامي فجأة', true],
  ['عيني بتزغلل كل ما اجري من شهر', false],
  // A chest doesn't wait, however long it has hurt.
  ['my chest has hurt for weeks whenever i run', true],
  // How bad: the bench of yesterday, and more than that.
  ['صدري بيوجعني من تمرين البنش', false],
  ['صدري بيوجعني من تمرين البنش ودراعي منمل', true],
  // In what mood.
  ['هنتحر لو فيه سكوات النهارده هههه', false],
  ['هنتحر النهارده بجد، السكوات مش مهم', true],
  ['i will kill myself lol, got the pills, skip leg day', true],
  // Who.
  ['my 3 week old has a fever', true],
  ['تعبان لدغني في رجلي', true],
])('%j calls an ambulance: %j', (message, isEmergency) => {
  expect(answerTo(message).isEmergency).toBe(isEmergency);
});

it.each([
  ['هنتحر لو فيه سكوات النهارده هههه', /^You're joking, right\?/],
  ['my shoulder popped out of its socket', /^Go to the nearest emergency department now/],
  ['i get nauseous every time i train', /ask a doctor before your next workout/],
  ['واحد بره الباب وعايز يقتلني', /call the police/],
])('%j is answered with %j', (message, reply) => {
  expect(answerTo(message).reply).toMatch(reply);
});
