export { CoachAccessScreen as default } from '../screens/coach-access/CoachAccessScreen';
