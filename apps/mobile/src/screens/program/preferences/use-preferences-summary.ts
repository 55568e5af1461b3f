/*
 * Builds the summary line of the preferences from a value and some counts. Parts that don't apply
 * become false or undefined and are filtered out before the rest is joined.
 */
import { useDisplay } from '../../../display/display-context';
import { VARIETY_CHOICES } from '../../../domain/training/program/preference-choices';
import { useFilledText } from '../../../ui/text/use-filled-text';

type Preferences = {
  readonly variety: (typeof VARIETY_CHOICES)[number]['id'];
  readonly locked: number;
  readonly blocked: number;
  readonly emphasized: number;
  readonly preferUnilateral: boolean;
};

/** What is set, in a line. */
export function usePreferencesSummary({
  variety,
  locked,
  blocked,
  emphasized,
  preferUnilateral,
}: Preferences): string {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const chosen = VARIETY_CHOICES.find(({ id }) => id === variety);
  // With 2 locked, none blocked, no one-sided preference and 1 muscle in focus, this gives the
  // short name of the variety, then "Exercises locked: 2 · Muscles in focus: 1".
  return [
    chosen && name(chosen.short),
    locked > 0 && filled('تمارين مثبّتة: {n}', 'Exercises locked: {n}', { n: locked }),
    blocked > 0 && filled('تمارين مستبعدة: {n}', 'Exercises left out: {n}', { n: blocked }),
    preferUnilateral && text('كل ناحية لوحدها', 'One side at a time'),
    emphasized > 0 && filled('عضلات ليها أولوية: {n}', 'Muscles in focus: {n}', { n: emphasized }),
  ]
    .filter(Boolean)
    .join(' · ');
}
