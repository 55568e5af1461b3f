import { vi } from 'vitest';

/**
 * What is planned depends on the weekday, and after midnight on the evening before. Tests that plan "from today" import this
 * first, so that they say the same at any hour.
 */
vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-12-29T12:00:00Z') });
