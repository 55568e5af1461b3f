export * from './equipment';
export * from './exercise';
export * from './muscles';
