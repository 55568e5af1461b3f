import { expect, it } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import { sampleSet } from '../../../../state/samples';
import { answerOnPhone } from '../answer';

const NOW = '2027-10-30T09:00:00.000Z';
const fresh = initialState();
const withBroughtLog: AppState = {
  ...fresh,
  sets: [
    sampleSet(1, 1, { userId: fresh.id, source: 'imported', occurredAtUtc: '2027-10-20T09:00:00.000Z' }),
  ],
};

it.each([
  [
    'ينفع أكمّل على برنامجي القديم Upper A و Lower A بدل برنامجكم؟',
    /^Yes\. You can stay on your old program/,
    '/routines',
  ],
  ['can I stay on my old routine?', /^Yes\. You can stay on your old program/, '/routines'],
  ['عايز أرجع لبرنامجي القديم', /^You can stay on your old program/, '/routines'],
  ['رجّع البرنامج زي ما كان', /^If we changed something in this chat/, '/program'],
])('tells who has brought a log along how their own program goes on: %j', (message, reply, place) => {
  const said = answerOnPhone(withBroughtLog, { message, now: NOW, forCloud: false });
  expect(said?.reply.en).toMatch(reply);
  expect(said?.review).toMatchObject({ place, choices: [], unhandled: [] });
});

it('takes exercises that are listed in Latin letters as one list', () => {
  const said = answerOnPhone(fresh, { message: 'شيل bench و squat', now: NOW, forCloud: false });
  const left = said?.review.proposal?.patch.programAdjustments?.add?.flatMap((each) => each.exerciseIds);
  expect(left).toEqual(expect.arrayContaining(['barbell_bench', 'barbell_squat']));
});
