/*
 * Joins what an accordion needs to open with the page's changes.
 */
import type { AccordionProps } from './Accordion';
import type { ProgramChanges } from './use-program-changes';

export type ProgramSectionProps = Pick<AccordionProps, 'id' | 'open' | 'onToggle'> & {
  readonly changes: ProgramChanges;
};
