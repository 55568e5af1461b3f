const RealDate = Date;
const aheadMs = RealDate.parse('2026-12-29T12:00:00Z') - RealDate.now();

/**
 * What is planned depends on the weekday, and after midnight on the evening before. Tests that plan "from today" begin on a
 * Tuesday at noon, whenever they run. The time goes on, since some code waits for it.
 */
globalThis.dateOfTests = class extends RealDate {
  constructor(...parts: [] | [number | string]) {
    super(...((parts.length > 0 ? parts : [RealDate.now() + aheadMs]) as [number]));
  }
  static override now(): number {
    return RealDate.now() + aheadMs;
  }
} as DateConstructor;
globalThis.Date = globalThis.dateOfTests;

export {};

declare global {
  /** Whoever ends fake timers brings the real clock back, and the next file of the process shares this module as it is. */
  var dateOfTests: DateConstructor | undefined;
}
