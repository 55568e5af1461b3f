/**
 * Offers no exports of its own and stays a module through this statement.
 */
export {};
