import type { LocalizedText } from '@velmo/contracts';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { resolveAnchor } from '../../domain/guide/tour-stops';
import { TOUR_COPY } from '../../domain/guide/tour-texts';
import { endAfter } from '../for-a-while';
import { useLocaleText } from '../guide/use-locale-text';
import { Spotlight } from './Spotlight';
import { tourAnchors, useTourAnchorsVersion } from './tour-anchors';
import { useAnchorRect } from './use-anchor-rect';

export type CoachMarkProps = {
  readonly visible: boolean;
  /** The first that a screen shows is pointed at. */
  readonly anchors: string | readonly string[];
  readonly step: number;
  readonly total: number;
  readonly body: LocalizedText | ((anchorId: string) => LocalizedText);
  readonly mood?: MascotMood | undefined;
  readonly onNext: () => void;
  readonly onSkip: () => void;
  readonly onTry?: (() => void) | undefined;
  readonly onBack?: (() => void) | undefined;
  /** There is nothing to point at. */
  readonly onMissing: () => void;
  /** Names the way on from the last stop. */
  readonly nextLabel?: LocalizedText | undefined;
  /** How long a page may take to show the control: a slow phone draws for seconds. */
  readonly waitMs?: number | undefined;
  /** Puts the text beside the control, or over the screen. By default the size of the text decides. */
  readonly inline?: boolean | undefined;
};

/** One stop of a tour: points at a control and tells what it is for. */
export function CoachMark({
  visible,
  anchors,
  step,
  total,
  body,
  mood = 'wave',
  onNext,
  onSkip,
  onTry,
  onBack,
  onMissing,
  nextLabel,
  waitMs = 5000,
  inline,
}: CoachMarkProps) {
  useTourAnchorsVersion();
  const shown = useLocaleText();
  const { largeMode } = useDisplay();
  const isInline = inline ?? largeMode;
  const corner = useRef<View>(null);

  const candidates = typeof anchors === 'string' ? [anchors] : anchors;
  const anchorId = visible ? resolveAnchor({ anchors: candidates }, isPresent) : null;
  const text = anchorId ? shown(typeof body === 'function' ? body(anchorId) : body) : '';
  const next = shown(nextLabel ?? TOUR_COPY.next);

  const reportMissing = useEffectEvent(onMissing);
  const isAwaited = visible && anchorId === null;
  const awaited = candidates.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the wait for another place begins anew
  useEffect(() => {
    if (!isAwaited) return;
    return endAfter(waitMs, () => reportMissing());
  }, [isAwaited, awaited, waitMs]);

  const goOn = useEffectEvent(onNext);
  const end = useEffectEvent(onSkip);
  useEffect(() => {
    if (!isInline || !anchorId) return;
    const stop = {
      anchorId,
      step,
      total,
      body: text,
      mood,
      nextLabel: next,
      onNext: () => goOn(),
      onSkip: () => end(),
    };
    tourAnchors.setInline(stop);
    return () => {
      if (tourAnchors.inline === stop) tourAnchors.setInline(null);
    };
  }, [isInline, anchorId, step, total, text, mood, next]);

  const rect = useAnchorRect(isInline ? null : anchorId, corner, onMissing);
  return (
    <>
      <View ref={corner} collapsable={false} style={CORNER} />
      {rect && anchorId && (
        <Spotlight
          rect={rect}
          step={step}
          total={total}
          text={text}
          controlLabel={tourAnchors.get(anchorId)?.label}
          mood={mood}
          nextLabel={next}
          isLast={nextLabel !== undefined || step >= total}
          onNext={onNext}
          onSkip={onSkip}
          onTry={onTry}
          onBack={onBack}
        />
      )}
    </>
  );
}

const isPresent = (anchorId: string) => tourAnchors.has(anchorId);

const CORNER = { position: 'absolute', top: 0, left: 0, width: 1, height: 1, pointerEvents: 'none' } as const;
