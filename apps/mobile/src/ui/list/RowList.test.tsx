// @vitest-environment jsdom
import { act, cleanup, screen } from '@testing-library/react';
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Pressable } from '../controls/Pressable';
import { renderWith } from '../testing';
import { RowList } from './RowList';

/**
 * The texts run from "row 0" to "row 999", the shape that the height mock looks for.
 */
const ITEMS = Array.from({ length: 1000 }, (_, place) => `row ${place}`);
/**
 * Numbered from "row 1000" to "row 1999", so no text or key is shared with the first list:
 * `RowList` takes these as new, and the counts below can tell the two apart.
 */
const OTHERS = ITEMS.map((_, place) => `row ${ITEMS.length + place}`);
const ROW_HEIGHT = 50;

beforeEach(() => {
  vi.useFakeTimers();
  // jsdom lays nothing out: each row is as high as any, and the list shows eight of them.
  vi.spyOn(Element.prototype, 'clientWidth', 'get').mockReturnValue(300);
  // A plain function, because the getter has to read the element from `this`. An element whose
  // whole text is one row is 50 high and the rest are 400, which gives 400 / 50 = 8 rows.
  vi.spyOn(Element.prototype, 'clientHeight', 'get').mockImplementation(function (this: Element) {
    return /^row \d+$/.test(this.textContent ?? '') ? ROW_HEIGHT : 400;
  });
});
afterEach(() => {
  // Unmounting comes first, so that the timer `RowList` may still have pending is cleared while
  // the fake clock is in place.
  cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('draws the rows in sight once, whatever happens above them', () => {
  const draw = vi.fn((item: string): ReactElement => <Text>{item}</Text>);
  renderWith({ locale: 'en' }, <Searched renderRow={draw} />);
  // Well past the 300 ms after which `RowList` takes its items as seen, so the rows drawn ahead
  // are in the count too.
  act(() => void vi.advanceTimersByTime(1000));
  const drawn = draw.mock.calls.length;
  expect(drawn).toBeGreaterThan(7);
  expect(drawn).toBeLessThan(60);
  // This changes `top` alone. The items and `renderRow` stay the same objects, so a single further
  // call would mean that rows are drawn anew.
  act(() => screen.getByText('0 letters').click());
  expect(screen.getByText('1 letters')).toBeTruthy();
  expect(draw).toHaveBeenCalledTimes(drawn);
});

it('draws what is in sight of other items at once, and what lies beyond a moment later', () => {
  const draw = vi.fn((item: string): ReactElement => <Text>{item}</Text>);
  renderWith({ locale: 'en' }, <Searched renderRow={draw} />);
  act(() => void vi.advanceTimersByTime(1000));
  const drawnOf = (items: readonly string[]) =>
    new Set(draw.mock.calls.map(([item]) => item).filter((item) => items.includes(item))).size;
  const ahead = drawnOf(ITEMS);
  act(() => screen.getByText('Others').click());
  expect(drawnOf(OTHERS)).toBeGreaterThan(7);
  // Until the moment has passed the draw distance is 0, so at least six rows fewer than before
  // must have been drawn.
  expect(drawnOf(OTHERS)).toBeLessThan(ahead - 5);
  act(() => void vi.advanceTimersByTime(1000));
  expect(drawnOf(OTHERS)).toBe(ahead);
});

function Searched({ renderRow }: { readonly renderRow: (item: string) => ReactElement }) {
  const [letters, setLetters] = useState(0);
  const [items, setItems] = useState(ITEMS);
  return (
    <RowList
      items={items}
      keyOf={keyOf}
      renderRow={renderRow}
      gap={0}
      column={{}}
      top={
        <>
          <Pressable onPress={() => setLetters(letters + 1)}>
            <Text>{`${letters} letters`}</Text>
          </Pressable>
          <Pressable onPress={() => setItems(OTHERS)}>
            <Text>Others</Text>
          </Pressable>
        </>
      }
    />
  );
}

/**
 * Outside the component, so that it stays the same function from one render to the next.
 */
const keyOf = (item: string) => item;
