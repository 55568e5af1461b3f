import { type ChooseText, type LocalizedText, round2, type SetEvent } from '@velmo/contracts';
import { loadToKg } from '@velmo/training-engine';
import { type LoadUnit, prefillLoad, unitWord } from '../../basics/units/load-units';
import { LOAD_WORDS, type LoadKind } from '../../training/exercises/load-words';

const LB_PER_KG = 2.2046226218;

/** What to write down as the load of a set. */
export function loadGuidance(kind: LoadKind): LocalizedText {
  const { tip, guidance = tip } = LOAD_WORDS[kind];
  return guidance;
}

/** How the loads above an exercise's sets are to be read; nothing where no number was logged as one. */
export function loadConventionLine(kind: LoadKind, text: ChooseText): string | undefined {
  const line = LOAD_WORDS[kind].line;
  return line && text(line.ar, line.en);
}

/** What the field is called in which a load is entered: "kg per dumbbell". */
export function loadFieldLabel(kind: LoadKind, unit: LoadUnit, text: ChooseText): string {
  const label = LOAD_WORDS[kind].field;
  const word = unitWord(unit, text);
  return label ? text(label.ar, label.en).replace('{unit}', word) : word;
}

/**
 * A logged load in the unit on screen, with Latin digits; empty when there is none. One from the other unit is told as
 * lifters do, in halves: 40 kg are 88 lb.
 */
export function displayLoad(value: number | null, loadUnit: LoadUnit | null, shownUnit: LoadUnit): string {
  if (value === null) return '';
  if (loadUnit === null || loadUnit === shownUnit) return String(round2(value));
  return String(Math.round(2 * (loadUnit === 'kg' ? value * LB_PER_KG : value / LB_PER_KG)) / 2);
}

/**
 * The load that a row starts with, as "62.5". One that was planned in the other unit becomes a load that gyms with the
 * user's unit have.
 */
export function shownLoad({ load, completion }: SetEvent, unit: LoadUnit): string {
  if (load.value === null) return '';
  if (completion !== 'planned' || load.unit === null || load.unit === unit) {
    return displayLoad(load.value, load.unit, unit);
  }
  const { value } = prefillLoad(loadToKg(load), unit, load.semantics);
  return value === null ? '' : String(value);
}
