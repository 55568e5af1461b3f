/**
 * What others may import, one list a subject. The lists name each thing, so that the phone builds only what it is
 * asked for.
 */
export * from './doors/built-in';
export * from './doors/foods';
export * from './doors/guards';
export * from './doors/icons';
export * from './doors/intakes';
export * from './doors/meals';
export * from './doors/planning';
export * from './doors/plates';
export * from './doors/products';
export * from './doors/readings';
export * from './doors/recipes';
export * from './doors/requests';
export * from './doors/reviews';
export * from './doors/search';
export * from './doors/targets';
