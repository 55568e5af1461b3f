/** Each room lists what it offers in its `exports.ts`; what no list names stays inside the engine. */
export * from './basics/exports';
export * from './care/exports';
export * from './load/exports';
export * from './pelvic-floor/exports';
export * from './profile/exports';
export * from './progress/exports';
export * from './reasons/exports';
export * from './selection/exports';
export * from './set-log/exports';
export * from './styles/calisthenics/exports';
export * from './styles/crossfit/exports';
export * from './styles/powerlifting/exports';
export * from './week/exports';
