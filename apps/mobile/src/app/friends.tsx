export { Friends as default } from '../screens/friends/Friends';
