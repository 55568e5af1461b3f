import type { CareArea } from '@velmo/contracts';
import type { IconName } from '../../ui/icon/mirrored-icon';

export const CARE_AREA_ICONS: Readonly<Record<CareArea, IconName>> = {
  lower_back: 'body',
  sciatica: 'flash',
  stenosis: 'bicycle',
  upper_back: 'body-outline',
  neck: 'person',
  neck_disc: 'flash-outline',
  jaw: 'happy-outline',
  shoulder: 'accessibility',
  elbow_wrist: 'hand-left',
  wrist_hand: 'hand-right',
  hip: 'body',
  sacroiliac: 'ellipse-outline',
  thigh: 'walk',
  knee: 'walk',
  ankle_foot: 'footsteps',
  hernia: 'medkit',
  ab_separation: 'resize',
  gentle_strength: 'heart',
  rounded_back: 'person-outline',
  anterior_tilt: 'arrow-forward-circle-outline',
  posterior_tilt: 'arrow-back-circle-outline',
  winged_scapula: 'contract-outline',
  uneven_posture: 'scale-outline',
};
