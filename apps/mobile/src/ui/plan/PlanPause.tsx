import type { PlanDecision } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { isCareStop, pauseText } from '../../domain/training/plans/pause-texts';
import { useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { Icon } from '../icon/Icon';
import { linkTo } from '../open-path';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { LightOption } from './LightOption';

/** A day without a workout: why, and what to do instead. */
export function PlanPause({ decision }: { readonly decision: PlanDecision }) {
  const { name, text } = useDisplay();
  const { primary, success } = useTheme();
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const { title, body } = pauseText(decision);
  const isRest = decision.kind === 'rest';
  const options = isRest && !hasWorkout ? decision.options : [];
  // Nothing beside "see a doctor before any exercise" may lead to one.
  const isStop = isCareStop(decision);
  return (
    <Section style={{ alignItems: 'center', paddingVertical: 24 }}>
      {hasWorkout && !isStop && (
        <Button
          icon="play"
          title={text('كمّل تمرينك', 'Resume workout')}
          style={WIDE}
          onPress={linkTo('/workout')}
        />
      )}
      <Icon name={isRest ? 'leaf' : 'information-circle'} size={34} color={isRest ? success : primary} />
      <View style={{ gap: 6 }}>
        <Label bold center size={20} role="heading">
          {name(title)}
        </Label>
        <Label subtle center>
          {name(body)}
        </Label>
      </View>
      {options.map((option) => (
        <LightOption key={option.activityId} option={option} />
      ))}
      {!isStop && (
        <Button
          secondary
          title={text('عدّل البرنامج', 'Adjust program')}
          style={WIDE}
          onPress={linkTo('/program')}
        />
      )}
      {isStop && (
        <Button
          secondary
          icon="medkit"
          title={text('افتح وضع العناية', 'Open Care mode')}
          style={WIDE}
          onPress={linkTo('/care')}
        />
      )}
    </Section>
  );
}

const WIDE = { alignSelf: 'stretch' } as const;
