import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { EQUIPMENT, exerciseById } from '@velmo/exercise-catalog';
import { asWritten, MUSCLE_TEXT, textList } from '@velmo/training-engine';

/** A sentence round a list or a value. Each is written whole, so that it can be translated whole. */
export type LineOf = (named: LocalizedText) => LocalizedText;

/** For what changes without a line of its own. */
export const OTHER_SETTINGS: LocalizedText = { ar: 'تعديل في الإعدادات', en: 'A change in your settings' };

/** No line when there is nothing to list. */
export const listLines = (items: readonly LocalizedText[], lineOf: LineOf): LocalizedText[] =>
  items.length > 0 ? [lineOf(textList(items))] : [];

export const exerciseNames = (ids: readonly string[]): LocalizedText[] =>
  ids.map((id) => exerciseById(id)?.name ?? asWritten(id));

export const muscleNames = (ids: readonly MuscleId[]): LocalizedText[] => ids.map((id) => MUSCLE_TEXT[id]);

export const equipmentNames = (ids: readonly string[]): LocalizedText[] =>
  ids.map((item) => EQUIPMENT.find(({ id }) => id === item)?.name ?? asWritten(item));
