/*
 * Lists how the rating of each muscle moved between its first and its latest value. The list is
 * worked out from all stored check-ins rather than from the one on screen, so it stays the same
 * whichever is selected.
 */
import { muscleText } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type MuscleChange, muscleChanges } from '../../../domain/progress/physique/muscle-development';
import { useAppState } from '../../../store/app-context';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * Keeps the list short. The cut takes the first eight in the order that `muscleChanges` gives.
 */
const MOST_MUSCLES = 8;

/** How the muscles have come on over all check-ins. */
export function SinceTheFirst() {
  const { text } = useDisplay();
  const stored = useAppState((state) => state.physiqueChecks);
  // Worked out again only when the stored check-ins change, not on every render.
  const changes = useMemo(() => muscleChanges(stored).slice(0, MOST_MUSCLES), [stored]);
  if (changes.length === 0) return null;
  return (
    <View style={{ gap: 8 }}>
      <Label weight="semibold" size={17} role="heading">
        {text('التغيّر من أول متابعة', 'Change since your first check-in')}
      </Label>
      {changes.map((change) => (
        <ChangeRow key={change.muscle} change={change} />
      ))}
      <Label subtle size={14}>
        {text(
          'تقريبي: الإضاءة والزاوية بيأثروا. التغيّر على كذا متابعة أهم من رقم واحد.',
          'An estimate: light and angle matter. The trend over several check-ins tells you more than any single number.',
        )}
      </Label>
    </View>
  );
}

/**
 * The arrow points left in Arabic, so that it still leads from the first value to the latest when
 * read from right to left.
 */
function ChangeRow({ change: { muscle, first, latest } }: { readonly change: MuscleChange }) {
  const { locale, name, text } = useDisplay();
  const theme = useTheme();
  // From 2 to 3 takes the success colour, from 3 to 2 the accent ink, and 3 to 3 stays muted.
  const color = latest > first ? theme.success : latest < first ? accentInk(theme) : theme.muted;
  return (
    <Row style={{ justifyContent: 'space-between' }}>
      <Label style={{ flexShrink: 1 }}>{name(muscleText(muscle))}</Label>
      <Label weight="semibold" color={color}>
        {[first, latest].map((level) => number(level, locale)).join(text(' ← ', ' → '))}
      </Label>
    </Row>
  );
}
