/*
 * Draws a row of tabs that narrow the suggestions by category, with the number of open ones in
 * each title. The chosen filter is held by the caller, and a press only reports the new one.
 */
import { useDisplay } from '../../display/display-context';
import type { ShownSuggestions } from '../../ui/coach/use-suggestions';
import { Chip } from '../../ui/controls/Chip';
import { Strip } from '../../ui/list/Strip';
import { useFilledText } from '../../ui/text/use-filled-text';
import { CATEGORIES, type Filter } from './categories';

export type FiltersProps = {
  readonly suggestions: ShownSuggestions;
  /** Without food, nobody asks for it. */
  readonly hasFood: boolean;
  readonly filter: Filter;
  readonly onFilter: (filter: Filter) => void;
};

/** Narrows the suggestions to what they are about. */
export function Filters({ suggestions, hasFood, filter, onFilter }: FiltersProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { open, proposals, offersLighterWeek } = suggestions;
  // Cards that ask nothing aren't counted, proposals count as training, and a lighter week counts
  // as one under recovery. Two training cards, one of them asking nothing, and one proposal give
  // "training" 1 + 1 = 2.
  const countOf = (id: Filter) =>
    open.filter(({ category, asksNothing }) => !asksNothing && (id === 'all' || id === category)).length +
    (id === 'all' || id === 'training' ? proposals.length : 0) +
    (offersLighterWeek && (id === 'all' || id === 'recovery') ? 1 : 0);
  // These cards stand below without waiting for anyone, and "(0)" would deny them.
  const titleOf = (id: Filter) => {
    const title = id === 'all' ? text('الكل', 'All') : name(CATEGORIES[id].title);
    const n = countOf(id);
    return n > 0 ? filled('{title} ({n})', '{title} ({n})', { title, n }) : title;
  };
  // The nutrition tab also appears without food when something in it is waiting, so that the card
  // can be reached.
  const shown = ORDER.filter((id) => id !== 'nutrition' || hasFood || countOf(id) > 0);
  return (
    <Strip role="tablist" bleed={20} chosen={shown.indexOf(filter)}>
      {shown.map((id) => (
        <Chip key={id} role="tab" title={titleOf(id)} selected={id === filter} onPress={() => onFilter(id)} />
      ))}
    </Strip>
  );
}

/**
 * Sets the order of the tabs from start to end.
 */
const ORDER = ['all', 'training', 'nutrition', 'recovery'] as const;
