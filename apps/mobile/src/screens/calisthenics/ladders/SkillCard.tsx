import { spokenLabel } from '@velmo/localisation';
import type { LadderOverview } from '@velmo/training-engine';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { climbed, missingResults } from '../../../domain/training/style/ladder-standing';
import { Pressable } from '../../../ui/controls/Pressable';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { LadderStepBar } from '../../../ui/steps/LadderStepBar';
import { Label } from '../../../ui/text/Label';
import { accentInk } from '../../../ui/theme/edges';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLadderTexts } from '../use-ladder-texts';

export type LadderEntryProps = {
  readonly entry: LadderOverview;
  /** Weighted steps count. */
  readonly weighted: boolean;
  readonly onPress: () => void;
};

/** A skill that the user practises, and what still keeps it closed. */
export function SkillCard({ entry, weighted, onPress }: LadderEntryProps) {
  const { largeMode, name, rtl, text } = useDisplay();
  const theme = useTheme();
  const texts = useLadderTexts();
  const { ladder, position } = entry;
  const title = name(ladder.title);
  const isLocked = position.status === 'locked';
  const hasNoKit = position.status === 'noEquipment';
  const [missing] = missingResults(position);
  const stage = isLocked ? texts.lockedText(position) : texts.step(entry, weighted);
  const toNext = missing && !isLocked && texts.missing(missing, true);
  const standing =
    isLocked && missing
      ? texts.missing(missing, false)
      : hasNoKit
        ? text('محتاج أداة مش عندك', "Needs equipment you don't have")
        : (texts.lockedWhy(position) ??
          `${texts.exercise(position)} • ${texts.best(entry) ?? texts.target(entry)}`);
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, stage, standing, toNext)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { flexBasis: largeMode ? '100%' : '40%', backgroundColor: theme.surface },
        pressed && { opacity: 0.8 },
      ]}
    >
      <Row style={{ alignItems: 'flex-start', gap: 6 }}>
        <View>
          <ExerciseMedia dimmed silent variant="thumb" size={48} exerciseId={position.exerciseId} />
          {(isLocked || hasNoKit) && <Lock />}
        </View>
        <Label
          size={12}
          color={isLocked && position.almostReady ? accentInk(theme) : theme.muted}
          style={{ flex: 1, textAlign: rtl ? 'left' : 'right' }}
        >
          {stage}
        </Label>
      </Row>
      <Label bold size={17} numberOfLines={largeMode ? undefined : 2}>
        {title}
      </Label>
      {isLocked && missing ? (
        <ProgressBar height={4} value={missing.best / missing.minBest} />
      ) : (
        <LadderStepBar {...climbed(entry, weighted)} />
      )}
      <Label subtle size={13}>
        {standing}
      </Label>
      {toNext && (
        <Label subtle size={13}>
          {toNext}
        </Label>
      )}
    </Pressable>
  );
}

function Lock() {
  const { rtl } = useDisplay();
  const { ink, surface, surface2 } = useTheme();
  return (
    <View
      style={[
        styles.lock,
        rtl ? { left: -6 } : { right: -6 },
        { borderColor: surface, backgroundColor: surface2 },
      ]}
    >
      <Icon name="lock-closed" size={12} color={ink} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexShrink: 1, gap: 10, padding: 12, borderRadius: radius.lg },
  lock: {
    position: 'absolute',
    bottom: -6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 2,
    borderRadius: 12,
  },
});
