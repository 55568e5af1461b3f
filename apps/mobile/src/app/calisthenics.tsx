export { Calisthenics as default } from '../screens/calisthenics/Calisthenics';
