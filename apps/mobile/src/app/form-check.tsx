export { FormCheck as default } from '../screens/form-check/FormCheck';
