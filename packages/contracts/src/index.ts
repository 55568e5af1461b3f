/**
 * What others may import, one list a subject. The lists name each thing, so that the phone builds only what it is
 * asked for.
 */
export * from './doors/account';
export * from './doors/body';
export * from './doors/coach';
export * from './doors/food';
export * from './doors/ground';
export * from './doors/social';
export * from './doors/training';
