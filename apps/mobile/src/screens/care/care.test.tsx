// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { CareCheckIn, CareMode, TrainingProfile } from '@velmo/contracts';
import { careRedFlagActive, isTrainingStopped, newCareMode } from '@velmo/training-engine';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { alerts } from '../../device/alert.testing';
import { called } from '../../device/phone-call.testing';
import { isHome } from '../../domain/person/places/place-icons';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../domain/training/plans/plan-cache';
import { PLAN_OWNER, planFromToday, REST_DAY } from '../../domain/training/plans/sample-bundle.testing';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { button, closeApp, openInApp, press, route, router } from '../testing';
import { CareScreen } from './CareScreen';

beforeEach(() => {
  router.canGoBack.mockReturnValue(false);
  called.length = 0;
});
afterEach(closeApp);

const DAY_MS = 86_400_000;
const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();
const { profile } = initialState();

const CARE: CareMode = {
  ...newCareMode({
    areas: ['lower_back', 'knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: daysAgo(20),
  }),
  stages: { lower_back: 2, knee: 3 },
};

type Saved = { readonly careMode?: CareMode; readonly careCheckIns?: readonly CareCheckIn[] } & Partial<
  Pick<TrainingProfile, 'birthYear' | 'adaptiveLimits'>
>;
const open = ({ careCheckIns, ...changes }: Saved = {}) =>
  openInApp(<CareScreen />, { profile: { ...profile, ...changes }, ...(careCheckIns && { careCheckIns }) });

const mark = (name: RegExp | string) => fireEvent.click(screen.getByRole('switch', { name }));
const AGREE = 'I understand and agree: I train at my own risk, and stop if the pain gets worse';
const NONE = 'None of these';
const CHEST_PAIN = /^You have chest pain/;
const START = 'Start the care session';

const checkIn = (days: number, changes: Partial<CareCheckIn> = {}): CareCheckIn => ({
  sessionId: String(days),
  atUtc: daysAgo(days),
  painBefore: 2,
  painAfter: 2,
  redFlag: false,
  ...changes,
});

it('leads a newcomer past the questions to a care mode of their own', async () => {
  const { current } = await open({ birthYear: 1950 });
  // It leads no further than to what is to be agreed.
  press('Next');
  screen.getByText('Tick what applies to you, or “None of these”.');
  mark(NONE);
  press('Next');
  mark(AGREE);
  press('Next');
  // An older adult finds one chosen.
  press('Next (1 selected)');
  press('Back');
  fireEvent.click(screen.getByRole('checkbox', { name: /^Lower back & disc/ }));
  press('Next (2 selected)');
  // The first session would follow at once.
  expect(button('Save & start').disabled).toBe(true);
  mark(NONE);
  fireEvent.click(screen.getByRole('radio', { name: /^Alongside my training/ }));
  press('1/week');
  press('Save');
  await screen.findByText('Optional • not one of your session days');
  expect(current().profile.careMode).toMatchObject({
    enabled: true,
    areas: ['gentle_strength', 'lower_back'],
    plan: 'alongside',
    sessionsPerWeek: 1,
  });
});

it('goes on where a set-up was left, and asks how one feels anew the day after', async () => {
  const { current } = await open({ birthYear: 1950 });
  mark(AGREE);
  mark(NONE);
  press('Next');
  fireEvent.click(screen.getByRole('checkbox', { name: /^Knee/ }));
  const isLeft = () => expect(current().careSetupDraft?.choices.areas).toContain('knee');
  await waitFor(isLeft);
  const { careSetupDraft = expect.unreachable(), ...rest } = current();
  await closeApp();

  await openInApp(<CareScreen />, { ...rest, careSetupDraft });
  press('Next (2 selected)');
  await closeApp();
  const answeredAtUtc = daysAgo(1);
  const app = await openInApp(<CareScreen />, {
    ...rest,
    careSetupDraft: { ...careSetupDraft, answeredAtUtc },
  });
  // What was agreed to and chosen stays.
  mark(NONE);
  press('Next');
  press('Next (2 selected)');
  mark(NONE);
  press('Save & start');
  await waitFor(() => expect(app.current().profile.careMode?.areas).toContain('knee'));
  expect(app.current()).not.toHaveProperty('careSetupDraft');
});

it('leads from the set-up into the first session', async () => {
  // Who begins with care has no training that it would have to go with.
  route.params = { only: '1' };
  const { current } = await open({ birthYear: 1950 });
  mark(AGREE);
  mark(NONE);
  press('Next');
  press('Next (1 selected)');
  expect(screen.queryByText('How should Care mode fit with your training?')).toBeNull();
  // Nobody has asked yet where they train.
  press('At the gym');
  await waitFor(() => expect(isHome(current().equipment)).toBe(false));
  mark(NONE);
  press('Save & start');
  await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
  expect(current().sessions).toMatchObject([{ plan: { focus: 'care' } }]);
  expect(current().profile.careMode).toMatchObject({ enabled: true, plan: 'careFirst' });
});

it('keeps a marked warning sign however the set-up is left, and forgets one that is taken back', async () => {
  const { current } = await open({ careMode: CARE });
  press('Care mode options');
  press('Edit');
  press('Back');
  mark(CHEST_PAIN);
  screen.getByText(/^This needs urgent medical help now/);
  expect(button('Next').disabled).toBe(true);
  // This phone is no Egyptian one.
  press('Call an ambulance: 911');
  expect(called).toEqual(['911']);
  // Nothing was left yet: this is what an app that is closed now finds again.
  await waitFor(() => expect(isTrainingStopped(current())).toBe(true));

  mark(CHEST_PAIN);
  await waitFor(() => expect(current().careCheckIns).toEqual([]));
  mark(CHEST_PAIN);
  await waitFor(() => expect(isTrainingStopped(current())).toBe(true));
  press('Cancel');
  await screen.findByText(/^You reported a new symptom, so Care mode is paused/);
  expect(screen.queryByRole('button', { name: START })).toBeNull();
  expect(screen.getAllByText(/^You told us about a new symptom\. Your sessions are paused/)).toHaveLength(2);

  press(/^A doctor has checked me/);
  mark(NONE);
  press('Next');
  // What care looks after stays, and isn't asked again.
  expect(screen.queryByText('How should Care mode fit with your training?')).toBeNull();
  mark(NONE);
  press('Save');
  await screen.findByRole('button', { name: START });
  expect(isTrainingStopped(current())).toBe(false);
  expect(current().profile.careMode?.stages).toEqual({ lower_back: 2, knee: 3 });
});

it('asks again for a sign that stops, also when its area is left out', async () => {
  await open({ careMode: CARE });
  press('Care mode options');
  press('Edit');
  press('Next (2 selected)');
  mark(/^You're numb between your legs/);
  expect(button('Save').disabled).toBe(true);
  press('Back');
  fireEvent.click(screen.getByRole('checkbox', { name: /^Lower back & disc/ }));
  press('Next (1 selected)');
  expect(button('Save').disabled).toBe(true);
  screen.getByText(/^This needs urgent medical help now/);
});

it('lets somebody on whose old accident a doctor has cleared, and stops for what is new', async () => {
  const { current } = await open({ careMode: CARE });
  press('Care mode options');
  press('Edit');
  press('Next (2 selected)');
  mark(/^Your pain began after a fall/);
  expect(button('Save').disabled).toBe(true);
  mark(/^A doctor has examined me for what I ticked/);
  expect(button('Save').disabled).toBe(false);
  mark(/^Your pain is constant and worse at night/);
  expect(button('Save').disabled).toBe(true);
  mark(/^Your pain is constant and worse at night/);
  press('Save');
  await screen.findByRole('button', { name: START });
  expect(isTrainingStopped(current())).toBe(false);
  expect(current().profile.careMode?.clearedSigns).toEqual(['back_trauma']);
});

it('asks the general questions first when a paused care mode is edited', async () => {
  const { current } = await open({ careMode: CARE, careCheckIns: [checkIn(1, { redFlag: true })] });
  press('Care mode options');
  press('Edit');
  screen.getByRole('switch', { name: CHEST_PAIN });
  press('Cancel');
  press('Care mode options');
  press('Turn off Care mode');
  // Switched off, it doesn't forget the symptom either.
  await screen.findByRole('switch', { name: CHEST_PAIN });
  screen.getByText(/^You reported a new symptom, so Care mode is paused/);
  expect(current().profile.careMode).toMatchObject({ enabled: false, areas: CARE.areas });
  expect(isTrainingStopped(current())).toBe(true);

  mark(NONE);
  press('Next');
  press('Next (2 selected)');
  mark(NONE);
  press('Back to my training without Care mode');
  await waitFor(() => expect(isTrainingStopped(current())).toBe(false));
  expect(current().profile.careMode?.enabled).toBe(false);
});

it('starts a session without an account', async () => {
  const { current } = await open({ careMode: CARE });
  press(START);
  await waitFor(() => expect(router.push).toHaveBeenCalledWith('/workout'));
  expect(current().sessions).toMatchObject([{ plan: { focus: 'care' } }]);
});

it('sends nobody to an account for a session that no drill is left for', async () => {
  const { current } = await open({
    careMode: { ...CARE, areas: ['ankle_foot'] },
    adaptiveLimits: { seatedOnly: true, canTransfer: false, noLegWork: true },
  });
  press(START);
  await waitFor(() => expect(alerts.at(-1)?.title).toBe('Nothing fits right now'));
  expect(current().sessions).toEqual([]);
});

it('offers no second session once the one of today is done', async () => {
  const now = new Date().toISOString();
  const session = sampleSession(1, { status: 'completed', startedAt: now, finishedAt: now });
  const { plan } = session;
  await openInApp(<CareScreen />, {
    profile: { ...profile, careMode: CARE },
    sessions: [{ ...session, plan: { ...plan, focus: 'care' } }],
  });
  screen.getByRole('heading', { name: "Today's session is done" });
  expect(screen.queryByRole('button', { name: START })).toBeNull();
});

it('says that a session is optional on a day that is for rest', async () => {
  planFromToday(REST_DAY);
  await openInApp(<CareScreen />, {
    id: PLAN_OWNER,
    cloudOwnerId: PLAN_OWNER,
    timezone: 'UTC',
    profile: { ...profile, careMode: CARE },
  });
  screen.getByText('Optional • not one of your session days');
  expect(screen.queryByText(/^Today's session/)).toBeNull();
  setPlanBundleCache(EMPTY_PLAN_CACHE);
});

it('moves an area between its stages', async () => {
  route.params = { area: 'lower_back' };
  const careCheckIns = [18, 15, 12, 9, 6, 3].map((days) => checkIn(days));
  const { current } = await open({ careMode: CARE, careCheckIns });
  screen.getByRole('img', { name: 'Sessions in this stage: 6 of 6, done' });
  screen.getByRole('img', { name: 'Days in this stage: 14 of 14, done' });
  press('Move to stage 3');
  await screen.findByText('Last stage: 6 sessions left, as long as the pain stays low.');
  expect(current().profile.careMode?.stages).toEqual({ lower_back: 3, knee: 3 });
  press('Control');
  await screen.findByText(/^Next stage: after 6 sessions and 14 days/);
});

it.each([
  ['asks for gentler sessions after one that was too much', [], 1],
  ['asks for nothing more once one went well', [checkIn(3)], 0],
])('%s', async (_what, later, warnings) => {
  route.params = { area: 'lower_back' };
  await open({ careMode: CARE, careCheckIns: [checkIn(6, { painAfter: 5 }), ...later] });
  expect(screen.queryAllByText(/^Pain went up in one of your last sessions/)).toHaveLength(warnings);
});

it('lets who has finished all stages return to the gym', async () => {
  route.params = { area: 'knee' };
  const careCheckIns = [18, 15, 12, 9, 6, 3].map((days) => checkIn(days));
  const { current } = await open({ careMode: CARE, careCheckIns });
  press('Back to the gym, with care sessions too');
  await waitFor(() =>
    expect(current().profile.careMode).toMatchObject({ plan: 'alongside', sessionsPerWeek: 2 }),
  );
  expect(current().profile.careMode?.stages).toEqual(CARE.stages);
  expect(careRedFlagActive(CARE, current().careCheckIns)).toBe(false);
});

it('shows the pain of the last five rated sessions', async () => {
  const careCheckIns = [7, 6, 5, 4, 3, 2, 1].map((days) => checkIn(days, { painBefore: days, painAfter: 7 }));
  await open({ careMode: CARE, careCheckIns });
  press(/^Pain in recent sessions/);
  const rows = screen.getAllByText(/^Pain out of 10: \d/).map(({ textContent }) => textContent);
  expect(rows).toEqual([1, 2, 3, 4, 5].map((before) => `Pain out of 10: ${before} before → 7 after`));
});
