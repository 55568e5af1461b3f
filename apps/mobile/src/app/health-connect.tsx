export { HealthConnect as default } from '../screens/health/HealthConnect';
