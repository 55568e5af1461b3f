/**
 * Exports nothing, and the empty export keeps it a module.
 */
export {};
