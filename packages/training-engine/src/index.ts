/**
 * What others may import, one list a room. The lists name each thing, so that the phone builds only what it is
 * asked for.
 */
export * from './doors/basics';
export * from './doors/calisthenics';
export * from './doors/care';
export * from './doors/crossfit';
export * from './doors/load';
export * from './doors/pelvic-floor';
export * from './doors/powerlifting';
export * from './doors/profile';
export * from './doors/progress';
export * from './doors/reasons';
export * from './doors/selection';
export * from './doors/set-log';
export * from './doors/week';
