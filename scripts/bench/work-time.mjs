/**
 * What a page's own threads work for something, as the browser's trace tells it. Their working time is the same on a
 * busy machine as on a quiet one, which a clock on the wall can't say.
 */
const CATEGORIES = ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'blink.user_timing'];

/** The phone that the limits are meant for works this many times slower. */
const SLOWDOWN = 4;

/** Traces an action and the work that follows it, and then the yardstick, on the same page. */
export async function traced(page, act, settleMs = 1500) {
  const browser = page.context().browser();
  await browser.startTracing(page, { categories: CATEGORIES });
  await page.waitForTimeout(300);
  await act();
  await page.waitForTimeout(settleMs);
  await page.evaluate(yardstick);
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
  return readTrace(traceEvents.sort((one, other) => one.ts - other.ts));
}

function readTrace(events) {
  const threadOf = ({ pid, tid }) => `${pid} ${tid}`;
  const named = (name) => events.filter((event) => event.name === name);
  const [measured] = named('yardstick');
  if (!measured) throw new Error('The trace holds no page');
  const main = threadOf(measured);
  const workers = new Set(
    named('thread_name')
      .filter(({ pid, args }) => pid === measured.pid && args.name === 'DedicatedWorker thread')
      .map(threadOf),
  );
  const tasks = named('RunTask').filter(({ tdur }) => tdur !== undefined);
  const ofPage = tasks.filter((task) => threadOf(task) === main || workers.has(threadOf(task)));
  const onMain = ofPage.filter((task) => threadOf(task) === main);
  const holds = (moment) => (task) => task.ts <= moment && moment <= task.ts + task.dur;
  const msOf = (list) => (list.reduce((sum, { tdur }) => sum + tdur, 0) / 1000) * SLOWDOWN;

  return {
    yardstickMs: msOf(onMain.filter(holds(measured.ts))),
    /** When a mark was set first, or an input came. */
    momentOf: (name) =>
      events.find((event) => event.name === name || event.args?.data?.type === name)?.ts ?? Number.NaN,
    /** All work from the task of one moment to the first frame after another. */
    msBetween(start, end) {
      const frame = named('Commit').find((event) => threadOf(event) === main && event.ts >= end);
      if (!(start <= end) || !frame) throw new Error('What was waited for never came');
      return msOf(ofPage.filter((task) => task.ts + task.dur >= start && task.ts <= frame.ts));
    },
    /** The longest time after a moment for which the page can't answer. */
    longestMs: (start) =>
      Math.max(
        ...onMain.filter(({ ts }) => ts >= start && ts < measured.ts - 50_000).map((task) => msOf([task])),
      ),
  };
}

/**
 * Records, texts, sorting and elements, as an app has them. It takes 100 ms, the slowdown included, on the computer for
 * which the limits were set.
 */
function yardstick() {
  performance.mark('yardstick');
  const root = document.createElement('div');
  for (let round = 0; round < 22; round++) {
    const records = Array.from({ length: 3000 }, (_, id) => ({ id, name: `name ${(id * 7919) % 3000}` }));
    const sorted = records.map((record) => ({ ...record, round })).sort((a, b) => (a.name < b.name ? -1 : 1));
    for (const { name } of sorted.slice(0, 300)) {
      const element = document.createElement('span');
      element.setAttribute('title', name);
      root.append(element);
    }
  }
  return root.childElementCount;
}
