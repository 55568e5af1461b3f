/**
 * Has no contents other than the marker that makes it a module.
 */
export {};
