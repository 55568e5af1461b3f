import type { ChooseText, PhysiquePose } from '@velmo/contracts';
import type { MeasurementSite } from '../../../state/records/body-measurement';

export function poseLabel(pose: PhysiquePose, text: ChooseText): string {
  if (pose === 'front') return text('قدّام', 'Front');
  return pose === 'side' ? text('جنب', 'Side') : text('ورا', 'Back');
}

export const siteLabels = (text: ChooseText): Readonly<Record<MeasurementSite, string>> => ({
  waist: text('الوسط', 'Waist'),
  chest: text('الصدر', 'Chest'),
  hips: text('الحوض', 'Hips'),
  arm: text('الدراع', 'Arm'),
  thigh: text('الفخد', 'Thigh'),
  calf: text('السمانة', 'Calf'),
});
