/*
 * Shows the user's clip beside the demonstration, with a checklist to tick underneath. The ticks
 * live in this component's state alone: they are neither saved nor passed up, and go when it
 * unmounts. The clip is optional, and without one the demonstration takes the whole row at a
 * smaller size. Completing the list sends one telemetry event and changes nothing on screen.
 */
import type { FormCueKey } from '@velmo/contracts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { FormCheckPlan } from '../../domain/workout/form-check/plan';
import { CUE_TEXT } from '../../domain/workout/form-check/texts';
import { CheckRow } from '../../ui/choices/CheckRow';
import { QuietPill } from '../../ui/controls/QuietPill';
import { Section } from '../../ui/controls/Section';
import { Row } from '../../ui/layout/Row';
import { ExerciseMedia } from '../../ui/media/ExerciseMedia';
import { KeltoLoop } from '../../ui/media/KeltoLoop';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { StepHeading } from './StepHeading';

export type SelfCheckProps = {
  readonly exerciseId: string;
  readonly plan: FormCheckPlan;
  /** What the user has filmed here. */
  readonly clip: string | undefined;
};

/** The user's own look at the movement: it needs neither a network nor an account. */
export function SelfCheck({ exerciseId, plan: { checklist, group }, clip }: SelfCheckProps) {
  const { text } = useDisplay();
  const [ticked, setTicked] = useState<ReadonlySet<FormCueKey>>(new Set());
  // Toggles one cue and reports when the list becomes full. With six items, the sixth tick sends
  // the event; unticking one leaves five and sends nothing, and ticking it again sends the event
  // once more. The count works only while the cues in the checklist are distinct, since a set
  // holds each of them once.
  const tick = (cue: FormCueKey) => {
    // React compares state by reference, so the change is made on a copy; altering the old set
    // would not cause a redraw.
    const next = new Set(ticked);
    // delete returns true when the cue was ticked, so it both tests and removes, and the cue is
    // added only if it was absent.
    if (!next.delete(cue)) next.add(cue);
    setTicked(next);
    if (next.size < checklist.length) return;
    const items = checklist.length;
    track('form_check_self_check', { exercise: exerciseId, group, items, ticked: items });
  };
  return (
    <View style={{ gap: 12 }}>
      <StepHeading n={2} title={text('راجع أداءك بنفسك', 'Check your form yourself')}>
        <QuietPill small tone="success" title={text('شغّال من غير نت', 'Works offline')} />
      </StepHeading>
      <Label>
        {text(
          'اتفرّج على الفيديو بتاعك جنب الشرح وعلّم على اللي عملته صح.',
          'Watch your clip next to the demo and tick what you did right.',
        )}
      </Label>
      <Row style={{ gap: 8 }}>
        {clip !== undefined && <OwnClip key={clip} uri={clip} />}
        <View style={{ flex: 1 }}>
          <ExerciseMedia
            dimmed
            variant="card"
            exerciseId={exerciseId}
            size={clip === undefined ? 200 : CLIP_HEIGHT}
          />
        </View>
      </Row>
      <Section style={{ gap: 4, paddingVertical: 10 }}>
        {checklist.map(({ cue, ar, en }) => (
          <CheckRow
            key={cue}
            topic={text(CUE_TEXT[cue].ar, CUE_TEXT[cue].en)}
            title={text(ar, en)}
            checked={ticked.has(cue)}
            onPress={() => tick(cue)}
          />
        ))}
      </Section>
    </View>
  );
}

/** A clip is upright, and shares the width with the demonstration. */
const CLIP_HEIGHT = 270;

/**
 * The caller keys this by the clip's URI, so another clip mounts it afresh and a failure to play
 * the last one is forgotten.
 */
function OwnClip({ uri }: { readonly uri: string }) {
  const { text } = useDisplay();
  const [isShown, setIsShown] = useState(true);
  // Its stills are there all the same.
  if (!isShown) return null;
  return (
    <View style={styles.clip}>
      <KeltoLoop
        source={uri}
        ground="#000000"
        label={text('الفيديو بتاعك', 'Your clip')}
        onError={() => setIsShown(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { flex: 1, overflow: 'hidden', height: CLIP_HEIGHT, borderRadius: 18 },
});
