export { HybridCalisthenics as default } from '../screens/hybrid-calisthenics/HybridCalisthenics';
