import { builtinEnvironments } from 'vitest/runtime';

/**
 * Files without a page are read as those with one, so that what both use is read once. Where that won't do, as for
 * scripts that look for files beside their own, `@vitest-environment node` in a file's first line gives plain Node.
 */
export default { ...builtinEnvironments.node, viteEnvironment: 'client' };
