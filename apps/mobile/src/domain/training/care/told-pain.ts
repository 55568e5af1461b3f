import type { CareArea, PainRegion, ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { AREA_OF_REGION, activeProgramAdjustments, newProgramAdjustment } from '@velmo/training-engine';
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

/** What care mode would look after for it. */
export const areasTold = (profile: Adjusted, now: string): CareArea[] =>
  activeProgramAdjustments(profile, now).filter(isTold).flatMap(areasOf);

/** Spares a region, or no longer. */
export function withRegionToggled(state: AppState, region: PainRegion, now: string): AppState {
  const id = TOLD + region;
  const others = (state.profile.programAdjustments ?? []).filter((each) => each.id !== id);
  const told = regionsTold(state.profile, now).includes(region)
    ? null
    : newProgramAdjustment(
        { kind: 'injury', muscles: [], exerciseIds: [], regions: [region], weeks: null },
        { now, source: 'user', id },
      );
  return withProfilePatch(state, { programAdjustments: told ? [...others, told] : others });
}

/** Nothing hurts after all, or care mode looks after these areas. */
export function withoutPainTold(state: AppState, areas?: readonly CareArea[]): AppState {
  const { programAdjustments: held = [] } = state.profile;
  const isOver = (each: ProgramAdjustment) =>
    isTold(each) && (!areas || areasOf(each).every((area) => areas.includes(area)));
  return held.some(isOver)
    ? withProfilePatch(state, { programAdjustments: held.filter((each) => !isOver(each)) })
    : state;
}
