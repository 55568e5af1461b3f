/*
 * Builds the sentence on where the block stands and, when the kind of block changes, what comes
 * next. useBlockLine words it; useNextPhase finds the next phase by asking the engine for the
 * block at a later date.
 */
import { countMessage } from '@velmo/localisation';
import {
  careExcludesCompetitionLift,
  PHASE_TEXT,
  type PowerliftingPhase,
  powerliftingBlock,
} from '@velmo/training-engine';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { meetDateIn, weeksToMeet } from '../../../domain/training/powerlifting/meet-dates';
import { useAppState } from '../../../store/app-context';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { Powerlifter } from '../use-powerlifting';

/** How far the block is, and what follows it: "Week 2 of 4 • next: strength block". */
export function useBlockLine(lifter: Powerlifter): string {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  // Called before the early return for the meet day, because hooks must run in the same order on
  // each render.
  const next = useNextPhase(lifter);
  const { overview, settings, now } = lifter;
  const { phase, source, week, weeks } = overview.block;
  if (phase === 'meet') return text('النهارده يومك. بالتوفيق!', 'Today is your day. Good luck!');
  // A block that leads to a meet counts down to its date. Otherwise the week is shown, and as it
  // counts from 0, week 1 of 4 reads "Week 2 of 4".
  const place =
    source === 'meet' && settings.meet
      ? filled('فاضل {weeks} على البطولة', '{weeks} to the meet', {
          weeks: countMessage('weeks', weeksToMeet(settings.meet.dateUtc, now, timezone), locale),
        })
      : filled('أسبوع {n} من {weeks}', 'Week {n} of {weeks}', { n: week + 1, weeks });
  if (!next) return place;
  const nextName = name(PHASE_TEXT[next]);
  return `${place} • ${filled('المرحلة الجاية: {phase}', 'next: {phase}', {
    phase: locale === 'en' ? nextName.toLowerCase() : nextName,
  })}`;
}

/** Nothing when the next block is of the same kind. */
function useNextPhase({ overview, now }: Powerlifter): PowerliftingPhase | undefined {
  const { profile, timezone } = useAppState((state) => ({
    profile: state.profile,
    timezone: state.timezone,
  }));
  const { block, resolved } = overview;
  return useMemo(() => {
    const { phase, week, weeks } = block;
    // A taper leads to the meet, so there is no need to ask the engine.
    if (phase === 'taper') return 'meet';
    // The weeks left include the present one: week 1 of 4 gives 4 - 1 = 3. The floor of 1 keeps
    // the date ahead even if week has reached weeks.
    const then = meetDateIn(Math.max(1, weeks - week), now, timezone);
    const careBlocksMeet = careExcludesCompetitionLift(profile, resolved);
    // Uses today's profile and settings with only the time moved on, so the answer is a forecast
    // that shifts when they change.
    const next = powerliftingBlock({ resolved, profile, now: then, careBlocksMeet });
    return next.phase === phase ? undefined : next.phase;
  }, [block, resolved, profile, timezone, now]);
}
