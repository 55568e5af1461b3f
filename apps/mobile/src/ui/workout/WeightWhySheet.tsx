/*
 * Builds the text that tells why a load is suggested and hands it to `WhySheet`. The suggestion
 * yields a kind of source, then the values and sentences that `filled` completes. The exercise,
 * looked up by its id, decides how the load is written and which guidance goes into the tip.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import type { LoadSuggestion } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { formatSuggestedLoad } from '../../domain/basics/units/load-units';
import { loadKindOf } from '../../domain/training/exercises/how-to-log';
import {
  LOAD_CHANGES,
  loadSourceKind,
  loadSourceSentences,
  loadSourceValues,
} from '../../domain/workout/loads/load-source';
import { LOAD_GUIDANCE } from '../../domain/workout/loads/load-texts';
import { useAppState } from '../../store/app-context';
import { useLocaleText } from '../guide/use-locale-text';
import { WhySheet } from '../guide/WhySheet';
import { reasonLines } from '../text/reason-lines';
import { useFilledText } from '../text/use-filled-text';
import { catalogNameOf } from './catalog-name';

export type WeightWhySheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly suggestion: LoadSuggestion;
  readonly exerciseId: string;
};

/** Explains one suggested load: its source, and what its number means. */
export function WeightWhySheet({ visible, onClose, suggestion, exerciseId }: WeightWhySheetProps) {
  const { locale, text } = useDisplay();
  const shown = useLocaleText();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const equipment = useAppState((state) => state.equipment);
  const { loadKg } = suggestion;
  const exercise = exerciseById(exerciseId);
  // An id with no exercise in the catalog still gives a sheet: the load is written with "unknown"
  // semantics, and the tip takes the "unknown" guidance.
  const semantics = exercise?.loadSemantics ?? 'unknown';
  // Without a load there is no figure to ask about, and the title stays undefined.
  const load =
    loadKg === null
      ? undefined
      : formatSuggestedLoad(loadKg, unit, semantics, text, (value) => number(value, locale, 2));
  // The sentences need a kind, so a suggestion without one is explained as "starting".
  const kind = loadSourceKind(suggestion) ?? 'starting';
  const values = loadSourceValues(suggestion, catalogNameOf, unit, text, locale);
  // The first sentence is split off because the changes stand between it and the others in the
  // answer.
  const [source, ...others] = loadSourceSentences(suggestion, kind, catalogNameOf).map(({ ar, en }) =>
    filled(ar, en, values),
  );
  const changes = reasonLines(
    suggestion.reasons.filter(({ code }) => LOAD_CHANGES.has(code)),
    text,
  );
  return (
    <WhySheet
      id="weight"
      visible={visible}
      onClose={onClose}
      title={load && text(`ليه ${load}؟`, `Why ${load}?`)}
      answer={[source, ...changes, ...others].join(' ')}
      tip={`${shown(LOAD_GUIDANCE[exercise ? loadKindOf(exercise, equipment) : 'unknown'])} ${text('الوزن ده اقتراح مش أمر.', 'This weight is a suggestion, not an order.')}`}
    />
  );
}
