/**
 * What others may import, one list a subject. The lists name each thing, so that the phone builds only what it is
 * asked for.
 */
export * from './doors/equipment';
export * from './doors/exercises';
export * from './doors/naming';
export * from './doors/styles';
