import { footFromAbove, footFromSide } from './close-up/foot.mjs';
import { handFromSide, palm } from './close-up/hand.mjs';
import { face, profile } from './close-up/head.mjs';
import { mix } from './geometry.mjs';

const SUBJECTS = { face, footFromAbove, footFromSide, handFromSide, palm, profile };

/** Draws what a whole figure can't show: fingers, toes, the jaw. A pose is the numbers that its subject takes. */
export function drawCloseUp({ closeUp, start = {}, end = {} }, moments) {
  const draw = SUBJECTS[closeUp];
  if (!draw) throw new Error(`no close-up "${closeUp}"; there are ${Object.keys(SUBJECTS).join(', ')}`);
  const last = { ...start, ...end };
  const svgs = moments.map((moment) => {
    const pose = Object.keys(last).map((name) => [name, mix(start[name] ?? 0, last[name], moment)]);
    const content = draw(Object.fromEntries(pose));
    // The inner picture cuts off what would show beside this one where it is put into a larger.
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 240" width="320" height="240"><svg width="320" height="240" stroke-linecap="round" stroke-linejoin="round">${content}</svg></svg>\n`;
  });
  return { svgs, focus: undefined, notes: [] };
}
