/*
 * Checks how bold marks are read and that the catalog's translations agree in their number of bold
 * runs.
 */
import { expect, it } from 'vitest';
import { WHY_CATALOG, whySegments } from './why-catalog';

it('makes runs, plain and bold in turn', () => {
  expect(whySegments('Plain **bold** **all the rest')).toEqual([
    { text: 'Plain ', bold: false },
    { text: 'bold', bold: true },
    { text: ' ', bold: false },
    { text: 'all the rest', bold: true },
  ]);
  expect(whySegments('')).toEqual([]);
});

it('has the same bold runs in both languages', () => {
  for (const { body } of Object.values(WHY_CATALOG)) {
    const bold = (text: string) => whySegments(text).filter((segment) => segment.bold).length;
    // The English body is the failure message, so it shows which entry differs.
    expect(bold(body.ar), body.en).toBe(bold(body.en));
  }
});
