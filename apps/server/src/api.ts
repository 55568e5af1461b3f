import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { mailPage } from './accounts/mail-page';
import { createMailbox, type Mail } from './accounts/mailbox';
import { accountRoutes } from './accounts/routes';
import { createSessions } from './accounts/sessions';
import { coachRoutes } from './coach/routes';
import { coachAccessRoutes, reviewRoutes } from './coaches/routes';
import { communityRoutes } from './community/routes';
import { consentRoutes, policyVersionOf } from './consents';
import { openDatabase } from './database';
import { nutritionCoachRoutes } from './foods/coach-routes';
import { photoRoutes } from './foods/photo-routes';
import { foodRoutes } from './foods/routes';
import { leaderboardRoutes } from './leaderboard/routes';
import { mediaRoutes } from './media/routes';
import { pantryRoutes } from './pantry/routes';
import { personalDataRoutes } from './personal-data';
import { formCheckRoutes } from './photos/form-check';
import { physiqueCheckRoutes } from './photos/physique-check';
import { createPlanSigner } from './plans/plan-signer';
import { planRoutes } from './plans/routes';
import { Refusal, refusalAnswer } from './refusal';
import { profileRoute, syncRoutes } from './sync/routes';
import { usageEvents, usageRoutes } from './usage/routes';

export type ApiOptions = {
  /** Everything that the server remembers stands here; a folder that is gone makes a fresh server. */
  readonly folder: string;
  /** Gets a line for each mail and each request that went wrong. */
  readonly tell: (line: string) => void;
  /** The 32 secret bytes that plans are signed with; without them, ones that the folder keeps. */
  readonly planKey?: Uint8Array;
  /** How long an access token is good for. */
  readonly accessSeconds?: number;
  /**
   * Whom AI requests would go to. Without one the server offers no AI; "sample" answers by itself, and says so in its
   * answers.
   */
  readonly aiProvider?: 'openai' | 'anthropic' | 'sample';
};

export type Api = {
  /** Answers a request of Node's own HTTP server. */
  readonly listener: ReturnType<typeof getRequestListener>;
  /** The key by which the app knows this server's plans. */
  readonly planPublicKey: string;
  /** The mails that were sent, the newest first. */
  readonly mails: () => readonly Mail[];
  /** The anonymous usage events of all installations, the oldest first. */
  readonly usageEvents: () => readonly unknown[];
  readonly close: () => void;
};

/** A photo has 4 megabytes of text at most; all else is smaller. */
const MAX_BODY_BYTES = 4_500_000;
const HOUR_SECONDS = 3600;

/** The app's API for one computer: accounts, sync, plans, and the clips of the exercises. */
export async function createApi(options: ApiOptions): Promise<Api> {
  const { folder, tell, accessSeconds = HOUR_SECONDS } = options;
  mkdirSync(folder, { recursive: true });
  const database = await openDatabase(join(folder, 'velmo.db'));
  const sessions = createSessions(database, keptSecret(join(folder, 'token-secret')), accessSeconds);
  const mailbox = createMailbox(tell);
  const signer = createPlanSigner(options.planKey ?? keptSecret(join(folder, 'plan-key')));

  const routes = new Hono()
    .use(bodyLimit({ maxSize: MAX_BODY_BYTES, onError: (context) => refusalAnswer(context, TOO_LARGE) }))
    .get('/health', (context) => context.json({ status: 'ok' }))
    .get('/v1/status', (context) => context.json(aiStatus(options.aiProvider)))
    .get('/mail', (context) => context.html(mailPage(mailbox.mails())))
    .route('/v1/auth', accountRoutes(database, sessions, mailbox))
    .route('/v1/account', personalDataRoutes(database, sessions))
    .route('/v1/profile', profileRoute(database, sessions))
    .route('/v1/sync', syncRoutes(database, sessions))
    .route('/v1/plan', planRoutes(database, sessions, signer))
    .route('/v1/events', usageRoutes(database))
    .route('/v1/consents', consentRoutes(database, sessions))
    .route('/v1/foods', foodRoutes(database, sessions, options.aiProvider))
    .route('/v1/nutrition', nutritionCoachRoutes(database, sessions, options.aiProvider))
    .route('/v1/photos', photoRoutes(database, sessions, options.aiProvider))
    .route('/v1/form-check', formCheckRoutes(database, sessions, options.aiProvider))
    .route('/v1/physique-check', physiqueCheckRoutes(database, sessions, options.aiProvider))
    .route('/v1/coach', coachRoutes(database, sessions, options.aiProvider))
    .route('/v1/pantry', pantryRoutes(database, sessions, options.aiProvider))
    .route('/v1/social', communityRoutes(database, sessions, tell))
    .route('/v1/leaderboard', leaderboardRoutes(database, sessions))
    .route('/v3', mediaRoutes)
    .route('/v1/coach-access', coachAccessRoutes(database, sessions))
    .route('/v1/nutrition-reviews', reviewRoutes(database, sessions))
    .notFound((context) => refusalAnswer(context, new Refusal(404, 'NOT_FOUND')))
    .onError((error, context) => {
      tell(
        `${context.req.method} ${context.req.path}: ${error instanceof Refusal ? error.message : error.stack}`,
      );
      return refusalAnswer(context, error instanceof Refusal ? error : new Refusal(500, 'INTERNAL'));
    });

  return {
    listener: getRequestListener(routes.fetch),
    planPublicKey: signer.publicKey,
    mails: mailbox.mails,
    usageEvents: () => usageEvents(database),
    close: database.close,
  };
}

const aiStatus = (provider: ApiOptions['aiProvider']) => ({
  aiConfigured: provider !== undefined,
  provider: provider ?? null,
  policyVersion: policyVersionOf(provider),
});

const TOO_LARGE = new Refusal(413, 'INVALID_REQUEST', 'The request is too large.');

/** Made at the first start, so that sessions and plans outlast a restart. */
function keptSecret(file: string): Uint8Array {
  if (!existsSync(file)) writeFileSync(file, randomBytes(32), { mode: 0o600 });
  return readFileSync(file);
}
