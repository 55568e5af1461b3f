/**
 * Marks an otherwise empty file as a module; it exports nothing.
 */
export {};
