import type { EquipmentArea } from '@velmo/contracts';
import { useRef, useState } from 'react';

/**
 * Shows a switched area at once, while the promise that its change gives is still open. Of several quick taps the last
 * one counts until all are saved; then what is stored shows again, also where saving failed.
 */
export function usePendingAreas(areas: readonly EquipmentArea[], onToggle: (area: EquipmentArea) => unknown) {
  const [pending, setPending] = useState<Partial<Record<EquipmentArea, boolean>>>({});
  const unsaved = useRef<Partial<Record<EquipmentArea, number>>>({});
  const isOn = (area: EquipmentArea) => pending[area] ?? areas.includes(area);
  const settle = (area: EquipmentArea) => setPending(({ [area]: _settled, ...others }) => others);

  const toggle = (area: EquipmentArea) => {
    setPending((held) => ({ ...held, [area]: !(held[area] ?? areas.includes(area)) }));
    const change = onToggle(area);
    if (!(change instanceof Promise)) return settle(area);
    const count = (by: number) => {
      unsaved.current[area] = (unsaved.current[area] ?? 0) + by;
    };
    count(1);
    const end = () => {
      count(-1);
      if (unsaved.current[area] === 0) settle(area);
    };
    // Whoever saves tells of a failure.
    change.then(end, end);
  };
  return { isOn, toggle };
}
