export { SessionHistory as default } from '../screens/session-history/SessionHistory';
