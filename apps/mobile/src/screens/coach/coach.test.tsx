// @vitest-environment jsdom
import { fireEvent, screen, within } from '@testing-library/react';
import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { clearCoachThread, loadCoachThread } from '../../domain/chat/thread';
import type { AppState } from '../../state/app-state';
import { account } from '../../store/cloud';
import { closeApp, openInApp } from '../testing';
import { Coach } from './Coach';

const { params } = vi.hoisted(() => {
  // The app's modules read the address when they are loaded, before the server has its port.
  vi.stubEnv('EXPO_PUBLIC_API_BASE_URL', 'http://localhost');
  // The server's keys are Node's own bytes, which jsdom's class doesn't know.
  globalThis.Uint8Array = Object.getPrototypeOf(Buffer);
  return { params: { current: {} } };
});
vi.mock('expo-router', () => ({ router: { push: vi.fn() }, useLocalSearchParams: () => params.current }));
vi.mock('../../domain/navigation/paths', () => ({ isBuilt: () => true }));

beforeEach(() => {
  params.current = {};
});
afterEach(async () => {
  await closeApp();
  await clearCoachThread();
});

const open = (state: Partial<AppState> = {}) => openInApp(<Coach />, state);
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
const write = (message: string) =>
  fireEvent.change(screen.getByRole('textbox'), { target: { value: message } });
const say = (message: string) => {
  write(message);
  press('Review my request');
};

it('changes one workout when the user agrees, and nothing before', async () => {
  const { current } = await open();
  say("I'm tired and I only have 30 minutes today");
  await screen.findByRole('heading', { name: 'Today only' });
  expect(current().nextSessionOverride).toBeUndefined();
  press('Confirm · today only');
  await screen.findByText(/Set for today's workout only/);
  expect(current().nextSessionOverride).toMatchObject({ durationMinutes: 30 });
  expect(current().feedback.energy).toBe('low');
  press('Cancel today’s workout override');
  await vi.waitFor(() => expect(current().nextSessionOverride).toBeUndefined());
});

it('changes the program and takes that back, but not over what was set elsewhere since', async () => {
  const { current, update } = await open();
  const before = current().profile;
  const next = before.daysPerWeek === 4 ? 5 : 4;
  say(`I want to train ${next} days a week`);
  await screen.findByRole('heading', { name: 'Proposed change' });
  press('Confirm change');
  await screen.findByText('Change saved. You can undo it.');
  expect(current().profile.daysPerWeek).toBe(next);
  press('Undo last change');
  await screen.findByText(/restored/);
  expect(current().profile).toMatchObject({
    daysPerWeek: before.daysPerWeek,
    scheduledWeekdays: before.scheduledWeekdays,
  });

  say(`I want to train ${next} days a week`);
  await screen.findByRole('heading', { name: 'Proposed change' });
  press('Confirm change');
  await screen.findByText('Change saved. You can undo it.');
  await update((state) => ({ ...state, profile: { ...state.profile, daysPerWeek: 2 } }));
  press('Undo last change');
  await screen.findByText(/changed after/);
  expect(current().profile.daysPerWeek).toBe(2);
});

it('keeps the talk, with the last answer of each turn, until it is cleared', async () => {
  const first = await open();
  say('my knee hurts');
  await screen.findByText(/Pain is not a normal training signal/);
  await vi.waitFor(async () => expect(await loadCoachThread()).toHaveLength(1));
  await closeApp();
  expect(first.current().profile.programAdjustments ?? []).toEqual([]);

  await open();
  await screen.findByText('my knee hurts');
  expect(screen.queryByTestId('coach.first-open')).toBeNull();
  fireEvent.click(screen.getByTestId('coach.more'));
  press(/^Clear the chat/);
  await screen.findByTestId('coach.first-open');
  await vi.waitFor(async () => expect(await loadCoachThread()).toEqual([]));
});

it('begins with the request that another screen hands over, and sends it only when told to', async () => {
  params.current = { prompt: 'x'.repeat(2500), exerciseId: 'nothing' };
  await open();
  expect((screen.getByRole('textbox') as HTMLTextAreaElement).value).toHaveLength(2000);
  await screen.findByRole('button', { name: 'All examples (20)' });
});

it('has the ambulance at hand, and nothing else, when somebody is in danger', async () => {
  await open();
  say('my chest hurts and I cant breathe');
  await screen.findByRole('button', { name: /Ambulance/ });
  expect(screen.queryByTestId('coach.prompts')).toBeNull();
  expect(screen.queryByRole('button', { name: /Confirm/ })).toBeNull();
});

it('says where to go with what it has no answer to', async () => {
  await open();
  say('tell me a story about the sea');
  await screen.findByText(/This request needs the cloud coach. Sign in/);
  say('I have rice, eggs and tomatoes');
  await screen.findByRole('button', { name: 'Open What can I cook?' });
});

let server: TestServer;
const send = globalThis.fetch;
beforeAll(async () => {
  server = await startTestServer({ aiProvider: 'sample' });
  vi.stubGlobal('fetch', (address: string, init: RequestInit) => {
    const { pathname, search } = new URL(address);
    return send(server.url + pathname + search, init);
  });
});
afterAll(() => {
  server.stop();
  server.remove();
});

it('asks the AI only after the user has agreed, and shows what it would change', async () => {
  const email = `${crypto.randomUUID()}@velmo.example`;
  await server.newAccount(email);
  const cloudOwnerId = (await account.signIn(email, PASSWORD)).user.id;
  const { current } = await open({ cloudOwnerId });
  say('zzz 5 days qqq');
  const sheet = await screen.findByRole('dialog', { name: 'Smart Kivo (AI)' });
  const sendButton = () => within(sheet).getByRole('button', { name: 'Send to Smart Kivo' });
  expect(sendButton().getAttribute('aria-disabled')).toBe('true');
  await vi.waitFor(() => expect(within(sheet).getByRole('switch')).toHaveProperty('disabled', false));
  fireEvent.click(within(sheet).getByRole('switch'));
  await vi.waitFor(() => expect(sendButton().getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(sendButton());
  await screen.findByText('This is how I understood you. Review it before you confirm.');
  press('Confirm change');
  await screen.findByText(/Applied to your settings/);
  expect(current().profile.daysPerWeek).toBe(5);
  account.setAuthOwnerConstraint(null);
});
