import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { foldMessage } from '../fold-message';
import { isEmergency } from '../readers/emergency';
import { withoutDeniedSigns } from './denied-signs';
import { tellsOfIllness } from './illness';
import { DENIED_SIGNS, REAL_SIGNS } from './sign-sentences.testing';

const raisesAlarm = (typed: string) => isEmergency(foldMessage(typed));

it('raises no alarm over signs that are only named as not there', () => {
  expect(DENIED_SIGNS.filter(raisesAlarm)).toEqual([]);
});

it('hears every real sign, also where another one is denied', () => {
  expect(REAL_SIGNS.filter((typed) => !raisesAlarm(typed))).toEqual([]);
});

it('reads in a moment what would keep a careless expression busy for minutes', () => {
  expect(tellsOfIllness(`i lost ${'0'.repeat(2000)}`)).toBe(false);
  const denied = `مفيش وجع بالصدر${' او وجع بالصدر'.repeat(100)} xyzzy`;
  expect(withoutDeniedSigns(denied)).toBe(denied);
});

it('loses no emergency behind a denial', () => {
  const unseen = readFileSync(join(import.meta.dirname, '../../../../../data/unseen-wishes.tsv'), 'utf8');
  const told = unseen.split('\n').flatMap((line) => {
    const [wish, typed = ''] = line.split('\t');
    if (wish !== 'emergency') return [];
    return /[ء-ي]/.test(typed)
      ? [`مفيش سخونية بس ${typed}`, `مش دايخ، ${typed}`]
      : [`no fever but ${typed}`, `I'm not dizzy, ${typed}`];
  });
  expect(told.length).toBeGreaterThan(100);
  expect(told.filter((typed) => !raisesAlarm(typed))).toEqual([]);
});
