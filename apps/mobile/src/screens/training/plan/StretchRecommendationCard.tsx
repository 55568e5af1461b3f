import { useCallback } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  type StretchRecommendation,
  stretchRecommendation,
  withoutStretchRecommendation,
  withRecommendedStretching,
} from '../../../domain/training/mix/stretch-recommendation';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useWhileShown } from '../../../store/visibility';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { StretchingGuide } from '../../../ui/plan/StretchingGuide';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useNow } from '../../../ui/use-now';

/** Recommends a warm-up and a cool-down to who lacks one, until they answer. */
export function StretchRecommendationCard() {
  const state = useAppState(({ profile, recommendationsDismissed, onboardingDone }) => ({
    profile,
    recommendationsDismissed,
    onboardingDone,
  }));
  const recommendation = stretchRecommendation(state, useNow());
  return recommendation && <Recommendation {...recommendation} />;
}

function Recommendation({ title, warmup, cooldown }: StretchRecommendation) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  useWhileShown(
    useCallback(() => {
      track('stretch_recommendation_shown', { warmup, cooldown });
      return () => {};
    }, [warmup, cooldown]),
  );
  const accept = () => {
    track('stretch_recommendation_accepted', {});
    isSaved(update((state) => withRecommendedStretching(state, new Date().toISOString())));
  };
  const decline = () => {
    track('stretch_recommendation_dismissed', {});
    isSaved(update(withoutStretchRecommendation));
  };
  return (
    <Section style={{ gap: 10, borderWidth: 1, borderColor: GREEN }}>
      <Row style={{ gap: 10 }}>
        <Icon name="leaf" size={26} color={GREEN} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold size={17}>
            {name(title)}
          </Label>
          <Label subtle size={13}>
            {warmup
              ? text(
                  '٥ دقايق إطالة ثابتة للعضلات اللي اشتغلت.',
                  '5 minutes of stretching for the muscles you trained. Hold each stretch without moving.',
                )
              : text(
                  'قبل التمرين سخّن ٥ دقايق بحركات خفيفة. وبعده ٥ دقايق إطالة ثابتة للعضلات اللي اشتغلت.',
                  'Before training, warm up for 5 minutes with easy movements. After training, spend 5 minutes stretching the muscles you trained, without bouncing.',
                )}
          </Label>
        </View>
      </Row>
      <StretchingGuide />
      <Row style={{ gap: 8 }}>
        <Button
          secondary
          compact
          icon="checkmark"
          title={text('شغّلها', 'Turn on')}
          onPress={accept}
          style={HALF}
        />
        <Button secondary compact title={text('مش دلوقتي', 'Not now')} onPress={decline} style={HALF} />
      </Row>
    </Section>
  );
}

const GREEN = '#34D399';
const HALF = { flex: 1 };
