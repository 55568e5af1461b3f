import { number } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { routineMinutes } from '../../../domain/training/routines/routine';
import { daysAgo } from '../../../domain/training/routines/routine-use';
import type { Routine } from '../../../state/records/routine';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { IconButton } from '../../../ui/controls/IconButton';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { PictureStack } from '../../../ui/media/PictureStack';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type RoutineCardProps = {
  readonly routine: Routine;
  readonly lastUsed: string | undefined;
  /** Most likely the one that the user came for. */
  readonly primary: boolean;
  readonly onReview: () => void;
  readonly onMenu: () => void;
};

const PICTURES = 4;

export function RoutineCard({ routine, lastUsed, primary, onReview, onMenu }: RoutineCardProps) {
  const { largeMode, text } = useDisplay();
  const { muted, surface } = useTheme();
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const { name, blocks } = routine;
  const exerciseIds = blocks.map(({ exerciseId }) => exerciseId);
  return (
    <Section>
      <Row style={{ alignItems: 'flex-start' }}>
        <View style={{ flex: 1, gap: 2 }}>
          {name ? (
            <Label bold literal size={18} role="heading" numberOfLines={largeMode ? undefined : 2}>
              {name}
            </Label>
          ) : (
            <Label bold size={18} role="heading">
              {text('روتين من غير اسم', 'Untitled routine')}
            </Label>
          )}
          <Label subtle size={14}>
            <Summary routine={routine} />
          </Label>
        </View>
        <IconButton
          name="ellipsis-vertical"
          color={muted}
          label={text('خيارات الروتين', 'Routine options')}
          onPress={onMenu}
        />
      </Row>
      {blocks.length > 0 ? (
        <PictureStack
          exerciseIds={exerciseIds.slice(0, PICTURES)}
          more={exerciseIds.length - PICTURES}
          ground={surface}
        />
      ) : (
        <Label subtle>{text('مفيش تمارين لسه.', 'No exercises yet.')}</Label>
      )}
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <LastTime lastUsed={lastUsed} />
        <Button
          compact
          iconAfter
          icon="play"
          secondary={!primary || hasWorkout}
          title={hasWorkout ? text('كمّل التمرين', 'Resume workout') : text('راجع وابدأ', 'Check & start')}
          disabled={blocks.length === 0}
          onPress={hasWorkout ? () => openPath('/workout') : onReview}
        />
      </Row>
    </Section>
  );
}

function Summary({ routine }: Pick<RoutineCardProps, 'routine'>) {
  const { locale, text } = useDisplay();
  const { blocks } = routine;
  const minutes = routineMinutes(routine);
  const exercises = countedText(blocks.length, 'exercises');
  const sets = countedText(
    blocks.reduce((sum, block) => sum + (Number.isFinite(block.sets) ? block.sets : 0), 0),
    'sets',
  );
  return text(
    `${exercises.ar} • ${sets.ar} • حوالي ${number(minutes, locale)} د`,
    `${exercises.en} • ${sets.en} • about ${minutes} min`,
  );
}

function LastTime({ lastUsed }: Pick<RoutineCardProps, 'lastUsed'>) {
  const { text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const days = lastUsed === undefined ? undefined : daysAgo(lastUsed, new Date().toISOString(), timezone);
  const ago = countedText(days ?? 0, 'days');
  return (
    <Label subtle size={13} style={{ flexShrink: 1 }}>
      {days === undefined
        ? text('لسه ما اتمرنتش بيه', 'Not used yet')
        : days === 0
          ? text('آخر مرة: النهارده', 'Last time: today')
          : days === 1
            ? text('آخر مرة: امبارح', 'Last time: yesterday')
            : text(`آخر مرة: من ${ago.ar}`, `Last time: ${ago.en} ago`)}
    </Label>
  );
}
