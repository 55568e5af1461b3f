import { vi } from 'vitest';

export const shareViewAsPng = vi.fn();
export const shareText = vi.fn();
