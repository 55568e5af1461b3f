/*
 * Runs the scheduling against a test phone and looks at what is left waiting on it. `schedule`
 * wraps the call for training notices and also catches what the callback is told. Through
 * `testPhone.answer` a test makes the phone slow or failing, and through `isAllowed` it takes the
 * permission away. The chains live in the module and aren't renewed between tests, so a failed
 * step must not block later ones.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { testPhone } from '../../../device/notifications.testing';
import type { TrainingNotice } from '../../../state/records/notices';
import {
  cancelNotifications,
  cancelRestAlert,
  schedulePelvicFloorReminders,
  scheduleRestAlert,
  scheduleTrainingAlerts,
} from './scheduled-notices';

const TOMORROW = new Date(Date.now() + 86_400_000).toISOString();
const notice = (id: string, atUtc = TOMORROW): TrainingNotice => ({
  id,
  atUtc,
  path: '/training',
  title: { ar: 'تمرينك جاهز', en: 'Your workout is ready' },
  body: { ar: id, en: id },
});
/**
 * The id has colons of its own, so the recap can be told only by cutting off the whole prefix, not
 * by splitting at a colon.
 */
const RECAP = 'completed:session:2026-03-01T10:00:00.000Z';

const schedule = async (ids: readonly string[], changes: { enabled?: boolean; userKey?: string } = {}) => {
  // Stays undefined if the callback is never called, which differs from being told of an empty
  // list.
  let told: readonly string[] | undefined;
  const { userKey = 'me', enabled = true } = changes;
  const recaps = await scheduleTrainingAlerts(
    ids.map((id) => notice(id)),
    'ar-EG',
    userKey,
    enabled,
    (notices) => {
      told = notices.map(({ id }) => id);
    },
  );
  return { recaps, told };
};
const waiting = () => testPhone.scheduled.map(({ id }) => id);

beforeEach(() => testPhone.reset());

describe('notices', () => {
  it('take the place of earlier ones, but for a recap that waits', async () => {
    await schedule(['a', RECAP, 'b']);
    const [, recap] = testPhone.scheduled;
    // Both count as put, in the order given, though only `b` was sent to the phone again.
    expect(await schedule(['b', RECAP])).toEqual({ recaps: [RECAP], told: ['b', RECAP] });
    expect(waiting()).toEqual([`velmo-training-me:${RECAP}`, 'velmo-training-me:b']);
    // The recap is the very same object, so it was neither cancelled nor scheduled anew; `b` was,
    // and so comes after it.
    expect(testPhone.scheduled[0]).toBe(recap);
    expect(testPhone.scheduled[1]).toMatchObject({
      title: 'تمرينك جاهز',
      data: { url: '/training', noticeId: 'b' },
      trigger: { atUtc: TOMORROW },
    });
  });

  // Switched off takes the recap back too. Without permission a recap that waits already stays, as
  // the permission is looked at after the clearing. For another user the recap of the first isn't
  // their own and goes.
  it.each([
    ['switched off', { enabled: false }, true, []],
    ['not allowed', {}, false, [`velmo-training-me:${RECAP}`]],
    ['somebody else’s', { userKey: 'you' }, true, ['velmo-training-you:a']],
  ])('are taken back when %s', async (_why, changes, isAllowed, left) => {
    await schedule(['x', RECAP]);
    testPhone.isAllowed = isAllowed;
    await schedule(['a'], changes);
    expect(waiting()).toEqual(left);
  });

  it('never mix with those of a call before, however slow the phone', async () => {
    // A random wait at each call would let the three passes overlap if they didn't queue; in a
    // queue the last one clears what the others put up.
    testPhone.answer = () => new Promise((resolve) => setTimeout(resolve, Math.random() * 3));
    await Promise.all([schedule(['a', 'b', 'c']), schedule(['d']), schedule(['e', 'f'])]);
    expect(waiting()).toEqual(['velmo-training-me:e', 'velmo-training-me:f']);
  });

  it('come without the one that the phone refuses, and again after a failure', async () => {
    testPhone.answer = async (call) => {
      // Only `b` is refused, and the others still come. Below, all calls fail, so the whole pass
      // rejects, and the call after it shows that the chain goes on.
      if (call.endsWith(':b')) throw new Error('Refused');
    };
    expect((await schedule(['a', 'b', 'c'])).told).toEqual(['a', 'c']);
    testPhone.answer = async () => {
      throw new Error('No service');
    };
    await expect(schedule(['a'])).rejects.toThrow('No service');
    testPhone.answer = async () => {};
    expect((await schedule(['a'])).told).toEqual(['a']);
  });

  it('have the digits of their language, whoever wrote them', async () => {
    // The 5 stands alone and becomes ٥, while the 7 in `Sam7` belongs to a name and stays.
    const typed = { ...notice('coach'), title: { ar: 'تمرين 5 مع Sam7', en: 'Workout 5 with Sam7' } };
    await scheduleTrainingAlerts([typed], 'ar-EG', 'me', true);
    expect(testPhone.scheduled).toMatchObject([{ title: 'تمرين ٥ مع Sam7' }]);
  });

  it('come in a moment when their time has just passed', async () => {
    const late = notice('coach', new Date(Date.now() - 60_000).toISOString());
    await scheduleTrainingAlerts([late], 'en', 'me', true);
    const [{ trigger } = { trigger: { atUtc: '' } }] = testPhone.scheduled;
    // A trigger of another sort gives NaN, which fails both checks. The upper limit holds because
    // the time was set to one second ahead a moment earlier.
    const aheadMs = 'atUtc' in trigger ? Date.parse(trigger.atUtc) - Date.now() : Number.NaN;
    expect(aheadMs).toBeGreaterThan(0);
    expect(aheadMs).toBeLessThanOrEqual(1000);
  });
});

it('reminds of the quiet practice every day, without naming it', async () => {
  const times = [
    { hour: 9, minute: 0 },
    { hour: 21, minute: 30 },
  ];
  expect(await schedulePelvicFloorReminders(times, true, 'en')).toBe(2);
  expect(testPhone.scheduled.map(({ title, trigger }) => ({ title, trigger }))).toEqual(
    times.map((trigger) => ({ title: 'Your quiet practice', trigger })),
  );
  // An empty list still clears the two reminders from before; the 0 alone wouldn't show that.
  expect(await schedulePelvicFloorReminders([], true, 'en')).toBe(0);
  expect(waiting()).toEqual([]);
});

describe('the end of a rest', () => {
  it('is told once, as the last call says', async () => {
    // Not awaited on purpose: the calls must queue in the order they are made. The one of half a
    // second returns at once and leaves the alert of 30 seconds for the cancel to take.
    scheduleRestAlert(90, 'Your rest is over');
    scheduleRestAlert(30, 'Your rest is over');
    await scheduleRestAlert(0.5, 'Nothing');
    await cancelRestAlert();
    await scheduleRestAlert(60, 'Your rest is over');
    expect(testPhone.scheduled).toMatchObject([{ id: 'velmo-rest-timer', trigger: { seconds: 60 } }]);
  });

  it('disturbs nothing when the phone fails', async () => {
    testPhone.answer = async () => {
      throw new Error('No service');
    };
    // A rest alert swallows its failure, unlike the training notices, whose pass rejects.
    await expect(scheduleRestAlert(60, 'Your rest is over')).resolves.toBeUndefined();
  });
});

it('takes everything back, also what was on its way', async () => {
  const under = schedule(['a', 'b']);
  // Called while the pass is still under way: it waits for that pass to settle before clearing, or
  // `a` and `b` could land on the phone afterwards.
  await cancelNotifications();
  await under;
  expect(waiting()).toEqual([]);
});
