/*
 * Draws the card for a lighter training week from the assessment that its parent hands in, or
 * nothing at all. The level of that assessment picks the icon, the pill and the buttons: an active
 * week can be ended, one that is only suggested can be started or put off. The three handlers go
 * through one helper, which sends a state change to the store and then tracks the tap. The card
 * keeps no state of its own, so what it shows changes only with the advice, the hour or the store.
 */
import { localDay } from '@velmo/localisation';
import {
  type DeloadAssessment,
  endDeloadWeek,
  isTrainingStopped,
  startDeloadWeek,
} from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { withDismissed } from '../../domain/basics/dismissed-cards';
import { lighterWeekKey } from '../../domain/progress/readiness/tiredness';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Pill } from '../controls/Pill';
import { Section } from '../controls/Section';
import { formatFullDay } from '../dates';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { accentEdge, accentInk } from '../theme/edges';
import { useTheme } from '../theme/use-theme';
import { useHour } from '../use-hour';

/** Offers a lighter week when the log asks for one, and ends it. */
export function DeloadCard({ advice }: { readonly advice: DeloadAssessment }) {
  const { locale, name, text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  const { update } = useAppActions();
  const now = useHour();
  // Whether training is stopped is worked out from the whole state here, so the card needs no more
  // than the answer.
  const { timezone, dismissed, isStopped } = useAppState((state) => ({
    timezone: state.timezone,
    dismissed: state.recommendationsDismissed,
    isStopped: isTrainingStopped(state),
  }));
  const { level, title, message, activeUntilUtc } = advice;
  // The check below looks for this key among the dismissed ones, and `putOff` adds the same key.
  // Both have to use this one value, or a card that was put off would stay.
  const key = lighterWeekKey(advice, now);
  const isActive = level === 'active';
  // A dismissal hides an offer, never a week that is under way: with its key in the list,
  // 'recommended' draws nothing, while 'active' still draws the button that ends it. Stopped
  // training hides both. The hooks stand above this return because React needs the same ones on
  // every draw.
  if (isStopped || level === 'none' || (!isActive && dismissed.includes(key))) return null;

  const change = (action: string, next: (state: AppState) => AppState) => {
    // The store tells of a failure.
    isSaved(update(next));
    // This doesn't wait for the save, so it counts taps and not saved changes. `kind` is the level
    // that was on the card at the tap.
    track('progression_action', { action, kind: level });
  };
  // Like the other two handlers, it builds on the state that the store passes in, not on what was
  // last drawn, so changes made in between are kept.
  const end = () =>
    change('deload_end', (state) => ({
      ...state,
      profile: endDeloadWeek(state.profile, new Date().toISOString(), state.sets),
    }));
  const start = () =>
    change('deload_start', (state) => ({
      ...state,
      profile: startDeloadWeek(state.profile, new Date().toISOString(), 'user'),
    }));
  // The profile stays as it is: only the list of dismissed cards changes.
  const putOff = () =>
    change('deload_dismiss', (state) => ({
      ...state,
      recommendationsDismissed: withDismissed(state.recommendationsDismissed, key),
    }));
  return (
    <Section style={level === 'recommended' && { borderWidth: 1, borderColor: accentEdge(theme) }}>
      <Row style={{ flexWrap: 'wrap', gap: 10 }}>
        <Icon
          name={isActive ? 'battery-charging' : 'leaf'}
          size={22}
          color={isActive ? theme.success : accentInk(theme)}
        />
        <Label bold size={17} role="heading" style={{ flex: 1 }}>
          {name(title)}
        </Label>
        {isActive && <Pill tone="success" title={text('شغّال', 'On')} />}
        {!isActive && (
          <Pill
            tone={level === 'recommended' ? 'accent' : 'muted'}
            title={level === 'recommended' ? text('مقترح', 'Suggested') : text('اختياري', 'Optional')}
          />
        )}
      </Row>
      <Label size={15}>{name(message)}</Label>
      {activeUntilUtc && (
        <Label weight="medium" size={14}>
          {filled('لحد {date}', 'Until {date}', {
            date: formatFullDay(localDay(activeUntilUtc, timezone), locale),
          })}
        </Label>
      )}
      <Row wrap>
        {isActive ? (
          <Button
            compact
            secondary
            icon="close"
            title={text('وقّف أسبوع التخفيف', 'End the lighter week')}
            onPress={end}
          />
        ) : (
          <>
            <Button
              compact
              secondary
              icon="leaf"
              title={text('ابدأ أسبوع تخفيف', 'Start a lighter week')}
              onPress={start}
            />
            <Button compact variant="ghost" title={text('مش دلوقتي', 'Not now')} onPress={putOff} />
          </>
        )}
      </Row>
      {!isActive && (
        <Label subtle size={13}>
          {text(
            'التمارين هي هي، وبتوقّف كل مجموعة وانت لسه قادر على حوالي ٤ عدّات. وتقدر توقّف أسبوع التخفيف في أي وقت.',
            'You do the same exercises, and stop each set while you could still do about 4 more reps. You can end the lighter week any time.',
          )}
        </Label>
      )}
    </Section>
  );
}
