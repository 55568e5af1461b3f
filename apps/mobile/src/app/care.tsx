export { CareScreen as default } from '../screens/care/CareScreen';
