/**
 * Exports nothing; the statement only marks the source as a module.
 */
export {};
