/*
 * Brings the workout of the day together: its board, its clock, its logged score and the sheet to
 * enter one. One clock is shared by the face that shows it and the buttons that start and reset
 * it, and the face reports the current station back for the board. Clock, source and logged score
 * together decide which button stands out. The score itself comes from the store, so the card
 * shows it as soon as the sheet has saved it.
 */
import { TIER_NAMES, wodHeadline } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { CurrentWod } from '../../../domain/training/crossfit/current-wod';
import { scoreOf } from '../../../domain/training/crossfit/wod-results';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { ExplainSheet } from '../../../ui/guide/ExplainSheet';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentEdge } from '../../../ui/theme/edges';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useScoreText } from '../use-score-text';
import { useFormatLine, WOD_FORMAT_HELP, WOD_FORMAT_ORDER, WOD_FORMAT_SHORT_NAMES } from './format-texts';
import { ScoreSheet } from './ScoreSheet';
import { useWodClock } from './use-wod-clock';
import { WodBoard } from './WodBoard';
import { WodClockFace } from './WodClockFace';

export type WodCardProps = CurrentWod & {
  /**
   * Affects only how much the buttons stand out; the workout can be timed and scored either way.
   */
  readonly isProgram: boolean;
  readonly onStart: () => void;
  /**
   * Handed to the score sheet as it is, which calls it after a successful save.
   */
  readonly onSaved: (isRecord: boolean) => void;
};

/** The workout of the day: what it asks for, its clock and its result. */
export function WodCard({ wod, planId, source, isProgram, onStart, onSaved }: WodCardProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const resultOf = useScoreText();
  const clock = useWodClock(wod, planId);
  // Counted from 1 and set by the clock face. The board gets it only while a tabata is running, so
  // in other formats no movement is muted.
  const [station, setStation] = useState(1);
  const [isScoring, setIsScoring] = useState(false);
  const logged = useAppState(({ profile }) => scoreOf(planId, profile));
  // A clock that has run out can still have its start time, so both conditions are needed.
  const isRunning = clock.startedAt !== undefined && !clock.isDone;
  // Means done but not yet scored. A workout finished elsewhere counts as well, even if this clock
  // never ran; a logged score ends it.
  const isDone = !logged && (clock.isDone || source === 'done');
  // Start stands out until the workout is done or scored.
  const startsLoud = isProgram && !logged && !isDone;
  // The two can't both be true, since one needs `isDone` and the other its opposite. Before the
  // workout Start is loud, after it the score button, and once a score is logged neither is.
  // Outside the program both stay quiet.
  const scoresLoud = isProgram && isDone;
  return (
    <Section style={{ marginHorizontal: -8, paddingHorizontal: 8, paddingVertical: 18, borderRadius: 28 }}>
      <Section style={{ padding: 0, paddingHorizontal: 10, backgroundColor: 'transparent' }}>
        <Label subtle size={13}>
          {text('الـWOD بتاع النهارده', "Today's WOD")}
        </Label>
        <Row wrap style={{ justifyContent: 'space-between' }}>
          <Label bold size={24} role="heading" style={{ flexShrink: 1 }}>
            {name(wodHeadline(wod))}
          </Label>
          <Label subtle size={14}>
            {name(TIER_NAMES[wod.tier])}
          </Label>
        </Row>
        <FormatLine wod={wod} />
        <WodBoard wod={wod} station={wod.format === 'tabata' && isRunning ? station : undefined} />
        {source === 'preview' && (
          <Label subtle size={14}>
            {text(
              'ده الـWOD الجاي. ابدأه من «تمرين النهارده» وسجّل مجموعاته هناك.',
              "This is your next WOD. Start it from “Today's workout”, and log its sets there.",
            )}
          </Label>
        )}
      </Section>
      <WodClockFace wod={wod} clock={clock} onStation={setStation} />
      {logged && (
        <Label center weight="medium">
          {filled('اتسجّل: {score}', 'Logged: {score}', { score: resultOf(logged) })}
        </Label>
      )}
      <Row style={{ flexWrap: 'wrap', justifyContent: 'center', gap: 10 }}>
        {clock.startedAt === undefined ? (
          <Button
            icon="play"
            title={text('ابدأ', 'Start')}
            compact={!startsLoud}
            secondary={!startsLoud}
            style={startsLoud && WIDE}
            onPress={() => {
              // The clock is started before the caller hears of it. Reset has no such call, so the
              // caller isn't told when the clock is cleared.
              clock.start();
              onStart();
            }}
          />
        ) : (
          <Button compact secondary icon="refresh" title={text('من الأول', 'Reset')} onPress={clock.reset} />
        )}
        <Button
          icon="create"
          title={logged ? text('عدّل السكور', 'Update score') : text('سجّل السكور', 'Log your score')}
          compact={!scoresLoud}
          secondary={!scoresLoud}
          style={scoresLoud && WIDE}
          onPress={() => setIsScoring(true)}
        />
      </Row>
      <ScoreSheet
        visible={isScoring}
        onClose={() => setIsScoring(false)}
        wod={wod}
        planId={planId}
        onSaved={onSaved}
      />
    </Section>
  );
}

/**
 * Given to the loud button only, which then fills a line of the wrapping row and pushes the quiet
 * one onto another.
 */
const WIDE = { width: '100%' } as const;

/** How the workout goes, with all formats behind its name. */
function FormatLine({ wod }: Pick<WodCardProps, 'wod'>) {
  const { name, text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  const [isOpen, setIsOpen] = useState(false);
  // Used for the visible label and for the question that screen readers hear, so the two name the
  // same format.
  const shortName = name(WOD_FORMAT_SHORT_NAMES[wod.format]);
  // The format of this workout comes first in the explanation, followed by the others in their
  // usual order. Filtering it out of the rest keeps it from being listed twice.
  const formats = [wod.format, ...WOD_FORMAT_ORDER.filter((format) => format !== wod.format)];
  return (
    <Row style={{ gap: 10 }}>
      <Pressable
        role="button"
        aria-label={filled('يعني إيه «{format}»؟', 'What does “{format}” mean?', { format: shortName })}
        hitSlop={6}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => ({
          paddingHorizontal: 14,
          paddingVertical: 7,
          borderWidth: 1.5,
          borderColor: accentEdge(theme),
          borderRadius: radius.pill,
          opacity: pressed ? 0.7 : 1,
        })}
      >
        <Row style={{ gap: 6 }}>
          <Label size={14} weight="semibold">
            {shortName}
          </Label>
          <Icon name="help-circle-outline" size={16} color={theme.muted} />
        </Row>
      </Pressable>
      <Label subtle size={14} style={{ flex: 1 }}>
        {useFormatLine(wod)}
      </Label>
      <ExplainSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        title={text('أنواع الـWOD', 'WOD formats')}
        okLabel={text('تمام', 'OK')}
        lines={formats.map(
          (format) => `${name(WOD_FORMAT_SHORT_NAMES[format])}: ${name(WOD_FORMAT_HELP[format])}`,
        )}
      />
    </Row>
  );
}
