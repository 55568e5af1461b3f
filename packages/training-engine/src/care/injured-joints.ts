import type { PainRegion } from '@velmo/contracts';
import type { BodyDemand, ExerciseRecord, Joint } from '@velmo/exercise-catalog';

type Strains = { readonly joints: readonly Joint[]; readonly demands: readonly BodyDemand[] };

const STRAINS: Readonly<Record<PainRegion, Strains>> = {
  knee: { joints: ['knees'], demands: ['deepKneeBend', 'kneeling'] },
  shoulder: { joints: ['shoulders'], demands: ['hanging', 'weightOnHands'] },
  lower_back: { joints: ['lumbar'], demands: ['loadedSpine'] },
  elbow: { joints: [], demands: ['hanging', 'weightOnHands'] },
  wrist: { joints: ['wrists'], demands: ['hanging', 'weightOnHands'] },
  hip: { joints: ['hips'], demands: ['deepKneeBend'] },
  neck: { joints: ['neck'], demands: [] },
  ankle: { joints: ['ankles'], demands: ['deepKneeBend'] },
};

/**
 * Whether one of the drills around a workout moves or loads an injured region. Its movement doesn't tell: a deep lunge
 * that loosens the hips is no lunge to the planner.
 */
export function isDrillForRegion(
  { sessionRole, joints, demands }: ExerciseRecord,
  region: PainRegion,
): boolean {
  const strains = STRAINS[region];
  return (
    sessionRole !== undefined &&
    (strains.joints.some((joint) => joints?.includes(joint)) ||
      strains.demands.some((demand) => demands.includes(demand)))
  );
}
