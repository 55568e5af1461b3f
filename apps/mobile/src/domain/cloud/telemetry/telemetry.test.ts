import { randomUUID } from 'node:crypto';
import { startTestServer, type TestServer } from '@velmo/server/testing';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { phoneAccount } from '../account/account-on-phone.testing';
import { createApiClient, type RequestApi } from '../api/api-client';
import { clean } from './clean-properties';
import { createTelemetry, type Telemetry } from './telemetry';
import type { TelemetryState } from './telemetry-queue';

let server: TestServer;
let stored: TelemetryState | undefined;
let batches: number[];
let telemetry: Telemetry;
const settings = { analytics: true, crashReports: true, context: { locale: 'ar-EG', unit: 'kg' } };

beforeEach(async () => {
  server = await startTestServer();
  stored = undefined;
  batches = [];
  telemetry = onPhone(server.url);
});
afterEach(() => {
  vi.useRealTimers();
  server.stop();
  server.remove();
});

/** The telemetry after a start of the app. */
function onPhone(url: string): Telemetry {
  const { requestApi, getApiConfiguration } = createApiClient(url, phoneAccount(url));
  const counting: RequestApi = (path, options) => {
    const { events } = (options?.body ?? {}) as Partial<TelemetryState>;
    if (events) batches.push(events.length);
    return requestApi(path, options);
  };
  return createTelemetry({
    requestApi: counting,
    getApiConfiguration,
    appVersion: '1.0',
    load: async () => stored,
    save: async (state) => {
      stored = structuredClone(state);
    },
    createId: randomUUID,
  });
}

const collected = () => server.usageEvents() as readonly { event: string; props: object; context: object }[];

describe('telemetry', () => {
  it('sends what happened in batches, and only allowed properties', async () => {
    telemetry.configureTelemetry(settings);
    telemetry.screen('/exercise/bench_press');
    telemetry.screen('/exercise/squat');
    for (let count = 0; count < 69; count++) telemetry.trackControl('start');
    telemetry.track('workout_started', { source: 'home', note: 'my knee hurts' });
    await telemetry.flushTelemetry();
    await telemetry.flushTelemetry();
    await telemetry.flushTelemetry();
    expect(batches).toEqual([50, 21]);
    const [view, action] = collected();
    expect(view).toMatchObject({ event: 'screen_viewed', props: { route: '/exercise/[id]', previous: '' } });
    expect(action).toMatchObject({
      props: { control: 'start', route: '/exercise/[id]' },
      context: { locale: 'ar-EG', unit: 'kg', app_version: '1.0', platform: 'android' },
    });
    expect(JSON.stringify(collected())).not.toContain('knee');
  });

  it('collects nothing without consent, and has the server forget when it is withdrawn', async () => {
    telemetry.trackControl('start');
    telemetry.configureTelemetry(settings);
    telemetry.trackControl('start');
    await telemetry.flushTelemetry();
    await telemetry.flushTelemetry();
    const { installationId } = stored as TelemetryState;
    expect(collected().length).toBe(1);

    telemetry.trackControl('start');
    telemetry.configureTelemetry({ ...settings, analytics: false });
    telemetry.trackControl('start');
    await telemetry.flushTelemetry();
    expect([collected().length, stored?.events.length]).toEqual([0, 0]);
    expect(stored?.installationId).not.toBe(installationId);
  });

  it('erases the old name before it sends under the new one, also after a failure', async () => {
    telemetry.configureTelemetry(settings);
    telemetry.trackControl('start');
    await telemetry.flushTelemetry();
    await telemetry.flushTelemetry();
    const offline = onPhone('http://localhost:1');
    offline.configureTelemetry(settings);
    await expect(offline.eraseTelemetryIdentity()).rejects.toThrow('Could not reach the server');
    expect(stored?.erasePending).toBe(true);

    telemetry = onPhone(server.url);
    telemetry.configureTelemetry(settings);
    await telemetry.flushTelemetry();
    expect([collected().length, stored?.erasePending]).toEqual([0, undefined]);
  });

  it('keeps what can’t be sent for a week, and drops what the server will never take', async () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    const offline = onPhone('http://localhost:1');
    offline.configureTelemetry(settings);
    offline.trackControl('old');
    await offline.flushTelemetry();
    vi.setSystemTime(Date.now() + 8 * 24 * 60 * 60 * 1000);
    offline.trackControl('new');
    await offline.flushTelemetry();
    expect(stored?.events.map(({ props }) => props.control)).toEqual(['new']);

    const [event] = stored?.events ?? [];
    stored = { ...(stored as TelemetryState), events: [{ ...event, context: { spoiled: {} } } as never] };
    telemetry = onPhone(server.url);
    telemetry.configureTelemetry(settings);
    await telemetry.flushTelemetry();
    expect([batches.at(-1), stored?.events]).toEqual([1, []]);
  });
});

it('cleans properties by their names and forms', () => {
  const kept = { username: 'x', plateau: 1, latency: 0.125, down: -0.125, on: true, long: 'x'.repeat(64) };
  const dropped = {
    user_name: 'x',
    lat: 1,
    start_lat: 1,
    Email: 'x',
    note_text: 'x',
    much: 'x'.repeat(65),
    none: null,
  };
  expect(clean({ ...kept, ...dropped, infinite: Infinity })).toEqual({ ...kept, latency: 0.13, down: -0.12 });
});
