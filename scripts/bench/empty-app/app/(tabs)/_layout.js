export { Tabs as default } from 'expo-router';
