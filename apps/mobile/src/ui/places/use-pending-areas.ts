import type { EquipmentArea } from '@velmo/contracts';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/**
 * Shows a switched area at once, while the promise that its change gives is still open. Of several quick taps the last
 * one counts until all are saved; then what is stored shows again, also where saving failed. `toggle` stays the same
 * function.
 */
export function usePendingAreas(areas: readonly EquipmentArea[], onToggle: (area: EquipmentArea) => unknown) {
  const [pending, setPending] = useState<Partial<Record<EquipmentArea, boolean>>>({});
  const unsaved = useRef<Partial<Record<EquipmentArea, number>>>({});
  const latest = useRef({ areas, onToggle });
  useLayoutEffect(() => {
    latest.current = { areas, onToggle };
  });

  const toggle = useCallback((area: EquipmentArea) => {
    const { areas: stored, onToggle: change } = latest.current;
    const settle = () => setPending(({ [area]: _settled, ...others }) => others);
    const count = (by: number) => {
      const left = (unsaved.current[area] ?? 0) + by;
      unsaved.current[area] = left;
      return left;
    };
    setPending((held) => ({ ...held, [area]: !(held[area] ?? stored.includes(area)) }));
    const changing = change(area);
    if (!(changing instanceof Promise)) return settle();
    count(1);
    const end = () => {
      if (count(-1) === 0) settle();
    };
    // Whoever saves tells of a failure.
    changing.then(end, end);
  }, []);
  return { isOn: (area: EquipmentArea) => pending[area] ?? areas.includes(area), toggle };
}
