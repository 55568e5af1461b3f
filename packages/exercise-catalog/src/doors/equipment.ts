export {
  areaStarterKit,
  EQUIPMENT_AREA_INFO,
  EQUIPMENT_AREAS,
  equipmentArea,
  equipmentAreas,
  IMPLIED_EQUIPMENT,
  setEquipmentArea,
} from '../areas';
export {
  EQUIPMENT,
  EVERY_GYM_EQUIPMENT,
  EXTRA_EQUIPMENT,
  FACILITY_EQUIPMENT,
  isListedEquipment,
} from '../equipment';
export { BARS, everyKitHas, SEATED_MACHINES } from '../kit/held-kit';
export { CHANGE_PLATE_STEP_KG, loadIncrementKg } from '../kit/load-increment';
export {
  createDefaultEquipment,
  EQUIPMENT_TEMPLATES,
  type EquipmentTemplate,
  TEMPLATE_AREAS,
} from '../places';
