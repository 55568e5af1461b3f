import { type AnalyticsEvent, type AnalyticsEventName, actionProperties } from '@velmo/contracts';
import type { ApiClient } from '../api/api-client';
import { ApiClientError } from '../api/api-client-error';
import { clean } from './clean-properties';
import { createTelemetryQueue, type TelemetryQueueTools } from './telemetry-queue';

export type TelemetrySettings = {
  /** The user has agreed to it. */
  readonly analytics: boolean;
  readonly crashReports: boolean;
  readonly distinctId?: string;
  readonly context: { readonly locale: string; readonly unit: string };
};

type Tools = Pick<TelemetryQueueTools, 'load' | 'save' | 'createId'> &
  Pick<ApiClient, 'requestApi' | 'getApiConfiguration'> & { readonly appVersion: string | undefined };

export type Telemetry = ReturnType<typeof createTelemetry>;

const FLUSH_EVERY_MS = 15_000;
/** Answers after which the same batch would be refused for ever. */
const REFUSED_FOR_GOOD = new Set([400, 413, 422]);

/** Anonymous events about how the app is used, only while the user agrees to it. */
export function createTelemetry({ requestApi, getApiConfiguration, appVersion, ...storage }: Tools) {
  const post = (path: string, body: object) => requestApi(path, { method: 'POST', anonymous: true, body });
  const queue = createTelemetryQueue({
    ...storage,
    send: (identity, events) =>
      post('/v1/events', { ...identity, consent: true, events }).catch((error) => {
        if (!(error instanceof ApiClientError && REFUSED_FOR_GOOD.has(error.status))) throw error;
      }),
    erase: (identity) => post('/v1/events/erase', identity),
  });

  let isOn = false;
  let context: AnalyticsEvent['context'] = {};
  let lastRoute = '';
  let lastViewMs = Date.now();
  let isTicking = false;

  const hasServer = () => getApiConfiguration().configured;
  const inBackground = (work: Promise<unknown>) => work.catch(() => undefined);

  function track(event: AnalyticsEventName, properties: Readonly<Record<string, unknown>>): void {
    if (!isOn || !hasServer()) return;
    const props = actionProperties(event, properties);
    inBackground(queue.add({ id: storage.createId(), event, at: new Date().toISOString(), props, context }));
  }

  return {
    track,
    /** Which switches settings may show. Crash reports aren't collected. */
    telemetryAvailable: { analytics: hasServer(), crashReports: false },

    /** A screen is shown. */
    screen(path: string): void {
      const route = routeOf(path);
      if (!isOn || route === lastRoute) return;
      const now = Date.now();
      const seconds = Math.round((now - lastViewMs) / 1000);
      track('screen_viewed', { route, previous: lastRoute, previous_seconds: seconds });
      lastRoute = route;
      lastViewMs = now;
    },

    trackControl: (control: string) => track('ui_action', { control, route: lastRoute }),

    /** Where something went wrong, and nothing else of it. */
    reportError: (_error: unknown, place: string) => track('client_error', { where: place }),

    configureTelemetry({ analytics, context: { locale, unit } }: TelemetrySettings): void {
      context = clean({ locale, unit, app_version: appVersion ?? 'dev', platform: 'android' });
      isOn = analytics && hasServer();
      if (!hasServer()) return;
      inBackground(queue.configure(analytics));
      inBackground(queue.flush());
      if (isTicking) return;
      isTicking = true;
      setInterval(() => inBackground(queue.flush()), FLUSH_EVERY_MS);
    },

    flushTelemetry: async (): Promise<void> => {
      await inBackground(queue.flush());
    },

    /** Has the server erase what this installation ever sent, and goes on under a new name. */
    async eraseTelemetryIdentity(): Promise<void> {
      const wasOn = isOn;
      await queue.configure(false);
      if (hasServer()) await queue.flush();
      if (wasOn) await queue.configure(true);
    },
  };
}

/** Which exercise somebody looks at is theirs alone, and so is the practice that nobody talks about. */
function routeOf(path: string): string {
  if (path === '/pelvic-floor') return '/optional-practice';
  return path.replace(/\/exercise\/[^/]+/, '/exercise/[id]');
}
