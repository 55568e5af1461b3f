import type { CareArea, PainRegion, ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import {
  AREA_OF_REGION,
  activeCareMode,
  activeProgramAdjustments,
  newProgramAdjustment,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withProfilePatch } from '../profile-patch';

/** What the setup is told hurts is an injury like any other, but the question there can be answered anew. */
const TOLD = 'setup-pain-';
const isTold = ({ id }: ProgramAdjustment): boolean => id.startsWith(TOLD);
const areasOf = ({ regions }: ProgramAdjustment): CareArea[] =>
  regions.map((region) => AREA_OF_REGION[region]);

type Adjusted = Pick<TrainingProfile, 'programAdjustments'>;

export const regionsTold = (profile: Adjusted, now: string): PainRegion[] =>
  activeProgramAdjustments(profile, now)
    .filter(isTold)
    .flatMap(({ regions }) => regions);

/** What care mode would look after for all that is known to hurt, be it told in the setup or later. */
export const areasHurting = (profile: Adjusted, now: string): CareArea[] => [
  ...new Set(
    activeProgramAdjustments(profile, now)
      .filter(({ kind }) => kind === 'injury')
      .flatMap(areasOf),
  ),
];

/** Whether something hurts, or is in the care of care mode, that each step loads. */
export const isSoreToWalk = (profile: TrainingProfile, now: string): boolean =>
  [...(activeCareMode(profile)?.areas ?? []), ...areasHurting(profile, now)].some((area) =>
    STEPPED_ON.has(area),
  );
const STEPPED_ON: ReadonlySet<CareArea> = new Set([
  'lower_back',
  'sciatica',
  'stenosis',
  'hip',
  'sacroiliac',
  'thigh',
  'knee',
  'ankle_foot',
]);

/** Whether the setup heard that something hurts, be it known what or not. */
export const saysPain = (
  { feedback, profile }: Pick<AppState, 'feedback' | 'profile'>,
  now: string,
): boolean => feedback.restRequested || regionsTold(profile, now).length > 0;

/** Spares a region, or no longer. Only a pain without a place has somebody rest, be it when the injury is over. */
export function withRegionToggled(state: AppState, region: PainRegion, now: string): AppState {
  const id = TOLD + region;
  const others = (state.profile.programAdjustments ?? []).filter((each) => each.id !== id);
  const told = regionsTold(state.profile, now).includes(region)
    ? null
    : newProgramAdjustment(
        { kind: 'injury', muscles: [], exerciseIds: [], regions: [region], weeks: null },
        { now, source: 'user', id },
      );
  const changed = withProfilePatch(state, { programAdjustments: told ? [...others, told] : others });
  const restRequested = regionsTold(changed.profile, now).length === 0;
  return { ...changed, feedback: { ...changed.feedback, restRequested } };
}

/** Nothing hurts after all, or care mode looks after these areas. */
export function withoutPainTold(state: AppState, areas?: readonly CareArea[]): AppState {
  const { programAdjustments: held = [] } = state.profile;
  const isOver = (each: ProgramAdjustment) =>
    isTold(each) && (!areas || areasOf(each).every((area) => areas.includes(area)));
  if (!held.some(isOver)) return state;
  const changed = withProfilePatch(state, { programAdjustments: held.filter((each) => !isOver(each)) });
  // Who leaves care mode is asked what still hurts, unless a check-in has told since.
  return areas && state.feedbackReportedAtUtc === undefined
    ? { ...changed, feedback: { ...changed.feedback, restRequested: true } }
    : changed;
}
