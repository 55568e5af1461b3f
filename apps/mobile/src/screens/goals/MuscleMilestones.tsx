import { muscleText } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { deriveMuscleMilestones } from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { Fold } from '../../ui/choices/Fold';
import { formatDate } from '../../ui/dates';
import { Icon } from '../../ui/icon/Icon';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

const MOST = 6;

/** The levels that muscles have reached by being trained, newest first. */
export function MuscleMilestones() {
  const { locale, name, text } = useDisplay();
  const { success } = useTheme();
  const filled = useFilledText();
  const { id, sets, timezone } = useAppState((state) => ({
    id: state.id,
    sets: state.sets,
    timezone: state.timezone,
  }));
  const milestones = useMemo(
    () => deriveMuscleMilestones({ events: sets, userId: id, now: new Date().toISOString() }).slice(0, MOST),
    [id, sets],
  );
  if (milestones.length === 0) return null;
  return (
    <Fold
      title={text('محطات العضلات', 'Muscle milestones')}
      value={countMessage('milestones', milestones.length, locale)}
      leading={<Icon name="medal" size={22} color={success} />}
    >
      {milestones.map(({ id: key, muscleId, title, hardSets, earnedAtUtc }) => (
        <View key={key} style={{ gap: 2 }}>
          <Label size={15} weight="medium">
            {[muscleText(muscleId), title].map(name).join(' • ')}
          </Label>
          <Label subtle size={13}>
            {filled('مجموعات أساسية: {hardSets} • {date}', '{hardSets} working sets • {date}', {
              hardSets,
              date: formatDate(earnedAtUtc, locale, timezone),
            })}
          </Label>
        </View>
      ))}
      <Label subtle size={13}>
        {text(
          'بنعدّ المجموعات اللي بتمرّن العضلة (ونص مجموعة لو بتساعد بس)، مش حجم العضلة.',
          "We count the sets that train a muscle (half a set where it only helps); we don't measure its size.",
        )}
      </Label>
    </Fold>
  );
}
