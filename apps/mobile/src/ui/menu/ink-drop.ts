/**
 * How far the middle of Arabic letters lies below the middle of their line, as a share of the font size. A line leaves
 * room for tall letters that initials may not have.
 */
export function inkDrop(letters: string): number {
  if (!/\p{Script=Arabic}/u.test(letters)) return 0;
  const top = /[اأإآتثخذزشضطظغفقكلنة]/.test(letters) ? 0.7 : 0.5;
  const bottom = /[بجحخرزسشصضعغقلمنويىئؤإ]/.test(letters) ? -0.28 : 0;
  return LINE_MIDDLE - (top + bottom) / 2;
}

/** Over the line on which the letters stand. */
const LINE_MIDDLE = 0.37;
