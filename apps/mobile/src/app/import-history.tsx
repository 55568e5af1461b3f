export { ImportHistory as default } from '../screens/import-history/ImportHistory';
