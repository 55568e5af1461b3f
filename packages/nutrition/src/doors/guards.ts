export { dietEvidence, isOfLupin } from '../guards/diet-evidence';
export { guardDietTags } from '../guards/diet-tags';
export {
  ALCOHOL_TRACE_G,
  HARAM_LABEL,
  type HaramReason,
  haramReason,
  isHalal,
  isHalalComponent,
} from '../guards/halal';
