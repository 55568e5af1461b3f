import { spokenLabel } from '@velmo/localisation';
import type { LoadSuggestion, ReasonToken } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { loadSourceKind, loadSourceTag, loadSourceTone } from '../../domain/workout/loads/load-source';
import { Pressable } from '../controls/Pressable';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { catalogNameOf } from './catalog-name';
import { sourceColor } from './source-color';
import { WeightWhySheet } from './WeightWhySheet';

export type LoadSourceLineProps = {
  readonly suggestion: LoadSuggestion | undefined;
  readonly exerciseId: string;
  /** What the plan says of the exercise, its load among it. */
  readonly reasons?: readonly ReasonToken[] | undefined;
  /** What else belongs to the load: "stop when you could still do 3 more". */
  readonly extra?: string | undefined;
  /** What the first set is for, where it will tell whether the load fits. */
  readonly calibrating?: string | undefined;
};

/** Where the load of an exercise comes from, with a way to learn more; nothing where no load is suggested. */
export function LoadSourceLine({
  suggestion,
  exerciseId,
  reasons = [],
  extra,
  calibrating,
}: LoadSourceLineProps) {
  const theme = useTheme();
  const { largeMode } = useDisplay();
  const shown = useLocaleText();
  const [isOpen, setIsOpen] = useState(false);
  const tag = loadSourceTag(suggestion, catalogNameOf);
  const tone = loadSourceTone(loadSourceKind(suggestion));
  if (!suggestion || !tag || !tone) return null;
  const parts = [shown(tag), calibrating, extra];
  return (
    <Row
      style={{
        flexWrap: 'wrap',
        columnGap: 8,
        rowGap: 0,
        paddingHorizontal: 10,
        borderRadius: radius.sm,
        backgroundColor: theme.surface2,
      }}
    >
      {/* Beside the link large letters would have room for a word or two. */}
      <Row
        style={{ flexGrow: 1, flexShrink: 1, flexBasis: largeMode ? 250 : 150, gap: 8, paddingVertical: 6 }}
      >
        <Icon
          name={tone === 'success' ? 'checkmark-circle' : 'sparkles'}
          size={18}
          color={sourceColor(tone, theme)}
        />
        <Label size={13} style={{ flex: 1 }}>
          {parts.filter(Boolean).join(' • ')}
        </Label>
      </Row>
      <WhyThisWeight onPress={() => setIsOpen(true)} />
      <WeightWhySheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        suggestion={{ ...suggestion, reasons: [...suggestion.reasons, ...reasons] }}
        exerciseId={exerciseId}
      />
    </Row>
  );
}

function WhyThisWeight({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const title = text('ليه الوزن ده؟', 'Why this weight?');
  const open = () => {
    trackControl('why_weight');
    onPress();
  };
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title)}
      hitSlop={10}
      onPress={open}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 40, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ gap: 4 }}>
        <Icon name="help-circle" size={16} color={primary} />
        <Label size={13} weight="semibold" color={primary}>
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}
