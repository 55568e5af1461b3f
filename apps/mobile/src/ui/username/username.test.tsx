// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { startTestServer, type TestServer } from '@velmo/server/testing';
import { useState } from 'react';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { renderWith } from '../testing';
import { UsernameField } from './UsernameField';
import { useUsernameCheck } from './use-username-check';

/**
 * One server is started for the whole file and shared by its tests, while `requests` and `answer`
 * are put back before each test, so neither a recorded query nor a made-up reply reaches the next
 * one.
 */
let server: TestServer;
let requests: string[];
/** What the server would say, where a test needs another answer than the real one. */
let answer: (() => Promise<Response>) | undefined;
/**
 * Kept before `fetch` is stubbed: the stub passes requests on through it, and would otherwise call
 * itself without end.
 */
const send = globalThis.fetch;

beforeAll(async () => {
  server = await startTestServer();
  // Only the path and query of the asked address are used, so the request reaches the test server
  // whatever host the app names. The address has to be absolute, or `new URL` throws.
  vi.stubGlobal('fetch', (address: string, init: RequestInit) => {
    const { pathname, search } = new URL(address);
    // Something that another file began may still ask for more.
    if (pathname.endsWith('/username-available')) requests.push(search);
    // The query is noted before this line, so a made-up answer counts as a request too. With no
    // `answer` set, the real server replies.
    return answer?.() ?? send(server.url + pathname + search, init);
  });
});
beforeEach(() => {
  requests = [];
  answer = undefined;
});
afterEach(cleanup);
afterAll(() => {
  server.stop();
  server.remove();
});

function open(): HTMLElement {
  renderWith({ locale: 'en' }, <Live />);
  return screen.getByRole('textbox', { name: 'Username' });
}

/**
 * Keeps the name in state, so that a change or a pressed suggestion comes back as the field's
 * value and as the name to check.
 */
function Live() {
  const [name, setName] = useState('');
  return <UsernameField value={name} onChange={setName} check={useUsernameCheck(name)} displayName="" />;
}

const type = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });

it('asks the server once for a pause in typing, and offers what is free', async () => {
  const field = open();
  expect(screen.getByText('@…', { exact: false })).toBeTruthy();
  for (const typed of ['Gym', 'gym ', 'gym_R', 'gym_rat']) type(field, typed);
  screen.getByText('Checking…');
  await screen.findByText('Available! This will be your name on Velmo.');
  // Four changes came without a pause, and only the last one was asked about.
  expect(requests).toEqual(['?u=gym_rat']);

  type(field, 'coach');
  fireEvent.click(await screen.findByRole('button', { name: /coach_fit/ }));
  expect(field).toHaveProperty('value', 'coach_fit');
});

it('says at once what no server needs to be asked', () => {
  const field = open();
  type(field, 'Gym.Rat');
  screen.getByText("Dots aren't allowed. Use _ instead.");
  fireEvent.click(screen.getByRole('button', { name: /gym_rat/ }));
  expect(field).toHaveProperty('value', 'gym_rat');
  type(field, 'ab');
  screen.getByText('Too short: at least 3 characters (up to 24).');
  expect(screen.queryByRole('button')).toBeNull();
  expect(requests).toEqual([]);
});

it('drops an answer for a name that has been changed since', async () => {
  const field = open();
  // Fails the test if it is called before a request has put the real `resolve` in its place.
  let reply: (response: Response) => void = () => expect.unreachable('nobody has asked');
  answer = () =>
    new Promise((resolve) => {
      reply = resolve;
    });
  type(field, 'first');
  // The request for "first" must be out before the name changes, or there would be no late answer
  // to drop.
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  type(field, 'second');
  // `act` lets React finish what the reply sets off before the screen is read. Were this reply
  // accepted, its suggestion would appear as a button.
  await act(async () =>
    reply(Response.json({ username: 'first', status: 'taken', suggestions: ['first_1'] })),
  );
  screen.getByText('Checking…');
  expect(screen.queryByRole('button')).toBeNull();
});

it.each([
  ['many requests', () => new Response('{}', { status: 429 }), 'Wait a few seconds and try again.'],
  ['an answer that breaks the agreement', () => Response.json({ status: 'available' }), undefined],
])('keeps the name after %s', async (_, reply, more) => {
  const field = open();
  answer = async () => reply();
  type(field, 'mona');
  await screen.findByText("We'll check if the name is free once you're online.");
  // The third value of a row decides: with 429 the advice must be there, with the incomplete
  // answer it must not.
  expect(screen.queryByText('Wait a few seconds and try again.') !== null).toBe(more !== undefined);
});
