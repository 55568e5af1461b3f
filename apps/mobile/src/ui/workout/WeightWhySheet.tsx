import { exerciseById } from '@velmo/exercise-catalog';
import { number, spokenLabel } from '@velmo/localisation';
import type { LoadSuggestion } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { formatSuggestedLoad } from '../../domain/basics/units/load-units';
import { loadKindOf } from '../../domain/training/exercises/how-to-log';
import {
  LOAD_CHANGES,
  LOAD_SOURCES,
  loadSourceKind,
  loadSourceSentences,
  loadSourceValues,
} from '../../domain/workout/loads/load-source';
import { LOAD_GUIDANCE } from '../../domain/workout/loads/load-texts';
import { useAppState } from '../../store/app-context';
import { useLocaleText } from '../guide/use-locale-text';
import { WhySheet } from '../guide/WhySheet';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { reasonLines } from '../text/reason-lines';
import { useFilledText } from '../text/use-filled-text';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { catalogNameOf } from './catalog-name';

export type WeightWhySheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly suggestion: LoadSuggestion;
  readonly exerciseId: string;
};

/** Explains one suggested load: its source among all that there are, and what its number means. */
export function WeightWhySheet({ visible, onClose, suggestion, exerciseId }: WeightWhySheetProps) {
  const { locale, text } = useDisplay();
  const shown = useLocaleText();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const equipment = useAppState((state) => state.equipment);
  const { loadKg } = suggestion;
  const exercise = exerciseById(exerciseId);
  const semantics = exercise?.loadSemantics ?? 'unknown';
  const load =
    loadKg === null
      ? undefined
      : formatSuggestedLoad(loadKg, unit, semantics, text, (value) => number(value, locale, 2));
  const kind = loadSourceKind(suggestion) ?? 'starting';
  const values = loadSourceValues(suggestion, catalogNameOf, unit, text, locale);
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
      extra={<Sources suggestion={suggestion} />}
      tip={`${shown(LOAD_GUIDANCE[exercise ? loadKindOf(exercise, equipment) : 'unknown'])} ${text('الوزن ده اقتراح مش أمر.', 'This weight is a suggestion, not an order.')}`}
    />
  );
}

function Sources({ suggestion }: Pick<WeightWhySheetProps, 'suggestion'>) {
  const { text } = useDisplay();
  const today = loadSourceKind(suggestion) ?? 'starting';
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={17} role="heading" style={{ marginTop: 4 }}>
        {text('الوزن ده جاي منين؟', 'Where does this weight come from?')}
      </Label>
      {LOAD_SOURCES.map((source) => (
        <SourceCard key={source.kind} {...source} isToday={source.kind === today} />
      ))}
    </View>
  );
}

type SourceCardProps = (typeof LOAD_SOURCES)[number] & {
  readonly isToday: boolean;
};

function SourceCard({ icon, title, detail, isToday }: SourceCardProps) {
  const { text } = useDisplay();
  const { line, muted, success, surface2 } = useTheme();
  const shown = useLocaleText();
  const heading = spokenLabel(shown(title), isToday && text('بنستخدمه النهارده', 'used today'));
  return (
    <View accessible role="group" aria-label={`${heading}: ${spokenLabel(shown(detail))}`}>
      <Row
        style={{
          // The thicker edge takes nothing from the content.
          padding: isToday ? 11 : 12,
          borderWidth: isToday ? 2 : 1,
          borderColor: isToday ? success : line,
          borderRadius: radius.sm,
          ...(isToday && { backgroundColor: surface2 }),
        }}
      >
        <Icon name={isToday ? 'checkmark-circle' : icon} size={20} color={isToday ? success : muted} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold size={15}>
            {shown(title)}
          </Label>
          <Label subtle size={13}>
            {shown(detail)}
          </Label>
        </View>
      </Row>
    </View>
  );
}
