// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import * as browser from './network.web';

/** What the phone's libraries answer, and whom they report to. */
const phone = vi.hoisted(() => ({
  state: async (): Promise<unknown> => ({}),
  module: null as unknown,
  report: (_state: unknown): void => {},
}));
vi.mock('expo', () => ({ requireOptionalNativeModule: () => phone.module }));
vi.mock('expo-network', () => ({
  NetworkStateType: { WIFI: 'WIFI', ETHERNET: 'ETHERNET', CELLULAR: 'CELLULAR', NONE: 'NONE' },
  getNetworkStateAsync: () => phone.state(),
  addNetworkStateListener: (listener: (state: unknown) => void) => {
    phone.report = listener;
    return { remove: () => {} };
  },
}));

describe('a phone', async () => {
  // The path in full: else the browser's twin would take its place.
  const path = './network.ts';
  const { networkKind, onNetworkChange, onNetworkReport, readNetworkSignals }: typeof import('./network') =
    await import(path);
  const wifi = { isConnected: true, type: 'WIFI' };
  const nothing = { isConnected: false, type: 'NONE' };

  beforeEach(() => {
    vi.useFakeTimers();
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  it.each([
    [wifi, 'wifi'],
    [{ isConnected: true, type: 'ETHERNET' }, 'wifi'],
    [{ isConnected: true, type: 'CELLULAR' }, 'cellular'],
    [{ isConnected: true, isInternetReachable: false, type: 'WIFI' }, 'none'],
    [nothing, 'none'],
    [{ isConnected: true, type: 'VPN' }, 'unknown'],
  ])('names %j "%s"', async (state, kind) => {
    phone.state = async () => state;
    expect(await networkKind()).toBe(kind);
  });

  it.each([
    ['the module', { state: async () => ({ metered: true, dataSaver: false }) }, true, false],
    ['an older module', { state: async () => ({}) }, null, null],
    ['no such call', {}, null, null],
    ['no module', null, null, null],
    ['a failure', { state: () => Promise.reject(new Error('no service')) }, null, null],
  ])('tells what a connection costs, by %s', async (_case, module, metered, dataSaver) => {
    phone.module = module;
    expect(await readNetworkSignals()).toEqual({ metered, dataSaver });
  });

  it('reports each change, also of the data saver alone; whoever wants kinds hears of those', async () => {
    let changeDataSaver = () => {};
    phone.module = {
      addListener: (_event: string, listener: () => void) => {
        changeDataSaver = listener;
        return { remove: () => {} };
      },
    };
    phone.state = async () => wifi;
    const reports: string[] = [];
    onNetworkReport((kind) => reports.push(kind));
    phone.report(wifi);
    changeDataSaver();
    await vi.advanceTimersByTimeAsync(0);
    expect(reports).toEqual(['wifi', 'wifi']);

    const changes: string[] = [];
    onNetworkChange((kind) => changes.push(kind));
    await vi.advanceTimersByTimeAsync(0);
    for (const state of [wifi, nothing, nothing, wifi]) phone.report(state);
    expect(changes).toEqual(['none', 'wifi']);
  });

  it('believes a report of a loss, whatever the phone says in the seconds after it', async () => {
    phone.state = async () => wifi;
    onNetworkReport(() => {});
    phone.report(nothing);
    expect(await networkKind()).toBe('none');
    await vi.advanceTimersByTimeAsync(5000);
    expect(await networkKind()).toBe('wifi');
  });
});

describe('a browser', () => {
  const connection = Object.assign(new EventTarget(), { type: 'wifi', saveData: false });
  const have = (what: { onLine?: boolean; connection?: unknown }) =>
    Object.entries(what).forEach(([key, value]) => {
      Object.defineProperty(navigator, key, { value, configurable: true });
    });

  it('is on Wi-Fi when it is online, unless it knows better', async () => {
    have({ onLine: true, connection: undefined });
    expect(await browser.networkKind()).toBe('wifi');
    expect(await browser.readNetworkSignals()).toEqual({ metered: null, dataSaver: null });
    have({ connection: { type: 'cellular', saveData: true } });
    expect(await browser.networkKind()).toBe('cellular');
    expect(await browser.readNetworkSignals()).toEqual({ metered: null, dataSaver: true });
    have({ onLine: false });
    expect(await browser.networkKind()).toBe('none');
  });

  it('reports each change until it is told to stop', () => {
    have({ onLine: true, connection });
    const reports: string[] = [];
    const stop = browser.onNetworkReport((kind) => reports.push(kind));
    connection.dispatchEvent(new Event('change'));
    have({ onLine: false });
    window.dispatchEvent(new Event('offline'));
    stop();
    window.dispatchEvent(new Event('online'));
    expect(reports).toEqual(['wifi', 'none']);
  });
});
