import type { AnalyticsEvent } from '@velmo/contracts';
import * as z from 'zod/mini';

/** What waits to be sent, and under which name. */
export type TelemetryState = {
  readonly installationId: string;
  /** The server erases the installation's events only with this key. */
  readonly eraseKey: string;
  /** The oldest first. */
  readonly events: readonly AnalyticsEvent[];
  /** Events may have been sent under this id. */
  readonly participated?: boolean | undefined;
  /** The server must erase them before anything else is sent. */
  readonly erasePending?: boolean | undefined;
};

/** The two names of an installation, and a batch of its events. */
export type TelemetryIdentity = Pick<TelemetryState, 'installationId' | 'eraseKey'>;

export type TelemetryQueueTools = {
  readonly load: () => Promise<unknown>;
  readonly save: (state: TelemetryState) => Promise<void>;
  readonly createId: () => string;
  readonly send: (identity: TelemetryIdentity, events: readonly AnalyticsEvent[]) => Promise<unknown>;
  readonly erase: (identity: TelemetryIdentity) => Promise<unknown>;
};

export type TelemetryQueue = ReturnType<typeof createTelemetryQueue>;

const MAX_EVENTS = 1000;
const MAX_AGE_MS = 7 * 24 * 60 * 60 * 1000;
const BATCH = 50;

const stateSchema = z.looseObject({
  installationId: z.uuid(),
  eraseKey: z.uuid(),
  events: z.array(
    z.custom<AnalyticsEvent>((event) => typeof (event as AnalyticsEvent | null)?.at === 'string'),
  ),
  participated: z.optional(z.boolean()),
  erasePending: z.optional(z.boolean()),
});

/** Keeps events until they are sent. All of its work is done one after another, in the order of the calls. */
export function createTelemetryQueue({ load, save, createId, send, erase }: TelemetryQueueTools) {
  let state: TelemetryState | undefined;
  let isEnabled = false;
  let flushing: Promise<void> | undefined;
  let lastTask: Promise<unknown> = Promise.resolve();

  function run<Result>(task: () => Promise<Result>): Promise<Result> {
    const result = lastTask.then(task);
    lastTask = result.catch(() => undefined);
    return result;
  }

  const newIdentity = (): TelemetryIdentity => ({ installationId: createId(), eraseKey: createId() });

  async function ready(): Promise<TelemetryState> {
    if (state) return state;
    const read = stateSchema.safeParse(await load());
    state = read.success ? read.data : { ...newIdentity(), events: [] };
    return state;
  }

  async function keep(next: TelemetryState): Promise<void> {
    state = next;
    await save(next);
  }

  async function sendNext(): Promise<void> {
    let current = await ready();
    if (current.erasePending) {
      await erase(identityOf(current));
      const { erasePending: _done, ...rest } = current;
      current = { ...rest, ...newIdentity() };
      await keep(current);
    }
    const batch = current.events.slice(0, BATCH);
    if (!isEnabled || batch.length === 0) return;
    await send(identityOf(current), batch);
    await keep({ ...current, events: current.events.slice(batch.length) });
  }

  return {
    run,
    ready,

    /** Switched off, it forgets what waits, and has the server forget what was sent. */
    configure: (enabled: boolean): Promise<void> => {
      isEnabled = enabled;
      return run(async () => {
        const { participated, ...rest } = await ready();
        if (enabled) return keep({ ...rest, participated: true });
        await keep({ ...rest, events: [], ...(participated && { erasePending: true }) });
      });
    },

    add: async (event: AnalyticsEvent): Promise<void> => {
      if (!isEnabled) return;
      await run(async () => {
        if (!isEnabled) return;
        const current = await ready();
        const oldest = Date.now() - MAX_AGE_MS;
        const events = current.events.filter(({ at }) => Date.parse(at) > oldest);
        await keep({ ...current, events: [...events, event].slice(-MAX_EVENTS) });
      });
    },

    /** Sends one batch. */
    flush: (): Promise<void> => {
      flushing ??= run(sendNext).finally(() => {
        flushing = undefined;
      });
      return flushing;
    },
  };
}

const identityOf = ({ installationId, eraseKey }: TelemetryState): TelemetryIdentity => ({
  installationId,
  eraseKey,
});
