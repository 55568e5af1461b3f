export { Program as default } from '../screens/program/Program';
