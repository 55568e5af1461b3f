import {
  type CareCheckIn,
  careCheckInSchema,
  type PlanBundleFeedback,
  type PlanBundleOptions,
  type PlanBundleRequest,
  type PlanBundleWorkout,
  planBundleWorkoutSchema,
  type SetEvent,
  setEventSnapshotSchema,
  type TrainingProfile,
} from '@velmo/contracts';
import { textHash } from '@velmo/training-engine';
import * as z from 'zod/mini';
import { atUsualPace } from './usual-pace';

/** What the user trains by when no change for a single day stands in the way. */
export type UsualTraining = Pick<TrainingProfile, 'durationMinutes' | 'split'>;

/** A request whose long lists have been read record by record. */
export type PlanningRequest = Pick<PlanBundleRequest, 'profile' | 'equipment' | 'now' | 'unit'> & {
  readonly timezone: string;
  /** With the reps of slow sets as they would have gone at the usual pace. */
  readonly events: readonly SetEvent[];
  /** What the sets don't tell, by the id of the workout. */
  readonly workouts: ReadonlyMap<string, PlanBundleWorkout>;
  readonly careCheckIns: readonly CareCheckIn[];
  readonly feedback: PlanBundleFeedback;
  readonly bodyweightKg: number | null;
  readonly options: PlanBundleOptions;
  /** Exercises of plans that the user has seen and wants something else for. */
  readonly seenExerciseIds: ReadonlySet<string>;
  readonly usual: UsualTraining;
  /** Tells by which data a plan was made. */
  readonly digest: string;
};

const seenPlan = z.object({ blocks: z.array(z.object({ exerciseId: z.string() })) });
type SeenPlan = { readonly blocks: readonly { readonly exerciseId: string }[] };

/** Records that can't be read are left out: a single odd set must not keep the user from a plan. */
export const readPlanningRequest = (body: PlanBundleRequest, usual?: UsualTraining): PlanningRequest => ({
  ...soundRequest(
    {
      ...body,
      events: readable(setEventSnapshotSchema, body.events),
      workouts: readable(planBundleWorkoutSchema, body.workouts),
      careCheckIns: (body.careCheckIns ?? []).map(readCheckIn),
      previousPlans: readable(seenPlan, body.previousPlans),
    },
    usual,
  ),
  digest: textHash(JSON.stringify(body)),
});

/** A request whose lists hold nothing but sound records, as those of the phone's own log are. */
export type SoundRequest = Omit<
  PlanBundleRequest,
  'events' | 'workouts' | 'careCheckIns' | 'previousPlans'
> & {
  readonly events?: SetEvent[];
  readonly workouts?: PlanBundleWorkout[];
  readonly careCheckIns?: CareCheckIn[];
  readonly previousPlans?: SeenPlan[];
};

export function soundRequest(body: SoundRequest, usual?: UsualTraining): PlanningRequest {
  const { profile, equipment, now, unit, events = [], previousPlans = [] } = body;
  const workouts = new Map((body.workouts ?? []).map((workout) => [workout.sessionId, workout]));
  return {
    profile,
    equipment,
    now,
    timezone: body.timezone ?? profile.timezone,
    ...(unit && { unit }),
    events: atUsualPace(events, workouts),
    workouts,
    careCheckIns: body.careCheckIns ?? [],
    feedback: body.feedback ?? {},
    bodyweightKg: body.bodyweightKg ?? null,
    options: body.options ?? {},
    seenExerciseIds: new Set(previousPlans.flatMap(({ blocks }) => blocks.map((block) => block.exerciseId))),
    usual: usual ?? profile,
    digest: '',
  };
}

/** What can't be read may have told of a warning sign, so that it counts as one. */
function readCheckIn(value: unknown): CareCheckIn {
  const read = careCheckInSchema.safeParse(value);
  return read.success ? read.data : UNREADABLE_CHECK_IN;
}

const UNREADABLE_CHECK_IN: CareCheckIn = {
  sessionId: 'unreadable',
  atUtc: '',
  painBefore: 0,
  painAfter: null,
  redFlag: true,
};

function readable<Schema extends z.ZodMiniType>(
  schema: Schema,
  values: readonly unknown[] = [],
): z.infer<Schema>[] {
  return values.flatMap((value) => {
    const read = schema.safeParse(value);
    return read.success ? [read.data] : [];
  });
}
