export { Generate as default } from '../screens/generate/Generate';
