/** What others may import, one list a subject. Each thing is named there, so that the phone builds only what it is asked for. */
export * from './doors/foods';
export * from './doors/meals';
export * from './doors/planning';
