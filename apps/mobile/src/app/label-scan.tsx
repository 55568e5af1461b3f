export { LabelScan as default } from '../screens/food/label-scan/LabelScan';
