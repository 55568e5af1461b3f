/*
 * Gathers the special cases in an accordion: care mode, a rest day, Ramadan and movements left
 * out. The summary names those that are on. They are changed in different ways: care and Ramadan
 * have pages of their own, the movements go through `changes`, and the rest day is written
 * straight to the store, since it belongs to the check-in and not to the profile.
 */
import { isTrainingStopped } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { isRestAsked, isRestForPain, withAnswer } from '../../../domain/person/health/check-in';
import { ramadanStatus } from '../../../domain/person/health/ramadan';
import { formatDay } from '../../../domain/person/health/schedule-texts';
import { PAIN_REST_TITLE } from '../../../domain/training/plans/unplaced-pain';
import { useAppActions, useAppState } from '../../../store/app-context';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { linkTo } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';
import { useNow } from '../../../ui/use-now';
import { Accordion } from '../Accordion';
import type { ProgramSectionProps } from '../program-section';
import { CareEntry } from './CareEntry';
import { ExcludedPatterns } from './ExcludedPatterns';

/** What makes a program another one for some time: care, rest, fasting, movements left out. */
export function SpecialSection({ changes, ...accordion }: ProgramSectionProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  const { update } = useAppActions();
  // The comparison turns an absent care mode into false.
  const isInCare = useAppState(({ profile }) => profile.careMode?.enabled === true);
  const isStopped = useAppState(isTrainingStopped);
  const excluded = useAppState(({ profile }) => profile.restrictedPatterns.length);
  const ramadan = useAppState((state) => state.ramadan);
  // `isRestAsked` needs the time of the report along with the answer, since a stored request alone
  // doesn't say whether it still counts.
  const checkIn = useAppState(({ feedback, feedbackReportedAtUtc, timezone }) => ({
    feedback,
    feedbackReportedAtUtc,
    timezone,
  }));
  // A request counts for a day. The screen looks again now and then; the time is taken at each draw, since one that was
  // made after the last look counts already.
  useNow();
  const wantsRest = isRestAsked(checkIn, new Date().toISOString());
  // Says why rest is asked for, and is used only where `wantsRest` holds. It picks the wording of
  // the summary and doesn't turn the switch on by itself.
  const isForPain = useAppState((state) => isRestForPain(state, new Date().toISOString()));
  const fasting = ramadanStatus(ramadan, useLocalDay());
  // Does two jobs: it is undefined while fasting mode is off, which hides the part in the summary
  // and makes the row say "Off", and otherwise it holds the value for {day} in both texts.
  const lastDay = fasting.on ? { day: formatDay(fasting.endDate, locale) } : undefined;
  // The summary joins the parts that apply. With a rest day asked for and 2 movements left out it
  // reads "Rest day requested · Movements left out: 2". With none the join gives an empty string,
  // and the list of what the section offers takes its place. A stop hides "Care mode on", so the
  // two never stand side by side.
  return (
    <Accordion
      {...accordion}
      icon="medkit"
      title={text('حالات خاصة', 'Special cases')}
      summary={
        [
          isStopped
            ? text('وضع العناية متوقف مؤقتاً', 'Care mode paused')
            : isInCare && text('وضع العناية شغّال', 'Care mode on'),
          wantsRest &&
            (isForPain
              ? text(PAIN_REST_TITLE.ar, PAIN_REST_TITLE.en)
              : text('طلبت يوم راحة', 'Rest day requested')),
          lastDay && filled('وضع رمضان شغّال لحد {day}', 'Ramadan mode on until {day}', lastDay),
          excluded > 0 && filled('حركات مستبعدة: {n}', 'Movements left out: {n}', { n: excluded }),
        ]
          .filter(Boolean)
          .join(' · ') ||
        text('العناية، يوم راحة، رمضان، حركات مستبعدة', 'Care, a rest day, Ramadan, movements left out')
      }
    >
      <CareEntry />
      <ToggleRow
        icon="bed"
        color={muted}
        title={text('عايز يوم راحة', 'I want a rest day')}
        value={wantsRest}
        onValueChange={(restRequested) =>
          isSaved(update((state) => withAnswer(state, { restRequested }, new Date().toISOString())))
        }
      />
      <RowGroup inSheet>
        <NavRow
          icon="moon"
          title={text('مواعيد رمضان', 'Ramadan schedule')}
          subtitle={lastDay ? filled('شغّال لحد {day}', 'On until {day}', lastDay) : text('مقفول', 'Off')}
          onPress={linkTo('/training-modes?mode=schedule')}
        />
      </RowGroup>
      <ExcludedPatterns changes={changes} />
    </Accordion>
  );
}
