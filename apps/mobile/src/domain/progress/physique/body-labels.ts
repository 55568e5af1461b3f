import type { ChooseText, PhysiquePose } from '@velmo/contracts';
import type { MeasurementSite } from '../../../state/records/body-measurement';
import { POSE_TEXT } from './physique-texts';

export function poseLabel(pose: PhysiquePose, text: ChooseText): string {
  const { ar, en } = POSE_TEXT[pose];
  return text(ar, en);
}

export const siteLabels = (text: ChooseText): Readonly<Record<MeasurementSite, string>> => ({
  waist: text('الوسط', 'Waist'),
  chest: text('الصدر', 'Chest'),
  hips: text('الحوض', 'Hips'),
  arm: text('الدراع', 'Arm'),
  thigh: text('الفخد', 'Thigh'),
  calf: text('السمانة', 'Calf'),
});
