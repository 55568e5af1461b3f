export { Recommendations as default } from '../screens/recommendations/Recommendations';
