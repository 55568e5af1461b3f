import { vi } from 'vitest';

/**
 * What is planned depends on the weekday, and after midnight on the evening before. Tests that plan "from today" say the
 * same at any hour with this.
 */
vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2026-12-29T12:00:00Z') });
