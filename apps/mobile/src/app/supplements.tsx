export { Supplements as default } from '../screens/food/supplements/Supplements';
