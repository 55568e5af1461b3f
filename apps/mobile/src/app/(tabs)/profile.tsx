export { Profile as default } from '../../screens/me/Profile';
