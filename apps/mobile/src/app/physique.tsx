export { PhysiqueCheck as default } from '../screens/physique/PhysiqueCheck';
