/*
 * Lays out one check-in from top to bottom: title, summary, muscles that lag, the focus on offer
 * or running, advice until the next time, and details behind a fold. The texts and findings come
 * from the stored `result`; the choice of muscles comes from `useFocus`. That hook is called once
 * here and its value handed to both the muscle rows and `Focus`, so a tick in a row changes the
 * offer below it.
 */
import { countMessage } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { OVERALL_TEXT } from '../../../domain/progress/physique/physique-texts';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { useAppState } from '../../../store/app-context';
import { FoldHead } from '../../../ui/choices/FoldHead';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { formatDate } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { Focus } from './Focus';
import { LaggingMuscle } from './LaggingMuscle';
import { ResultDetails } from './ResultDetails';
import { OVERALL_TONES } from './tones';
import { useFocus } from './use-focus';

/**
 * `checks` serves two purposes: its last entry decides whether this is the latest result, and it
 * is searched for the check that this one was compared with.
 */
export type CheckResultProps = {
  readonly check: PhysiqueCheckRecord;
  /** Those that could be read, oldest first. */
  readonly checks: readonly PhysiqueCheckRecord[];
};

/** What photos showed, and what the program can do about it. */
export function CheckResult({ check, checks }: CheckResultProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const date = useDate(check.date);
  // Must stay a single call above the list: with a call in each row, a tick might not reach the
  // offer.
  const focus = useFocus(check);
  // The details start folded and are mounted only while open.
  const [isOpen, setIsOpen] = useState(false);
  const { result } = check;
  // “Latest result” goes by identity with the last entry, so `check` has to be the very object
  // from `checks`; a copy would get the dated title. For the details, a baseline check that is no
  // longer in the list gives undefined, which `BeforeAndAfter` accepts.
  return (
    <View style={{ gap: 14 }}>
      <View style={{ gap: 4 }}>
        <SectionTitle
          size={20}
          title={
            check === checks.at(-1)
              ? text('آخر نتيجة', 'Latest result')
              : filled('متابعة {date}', 'Check-in on {date}', { date })
          }
        />
        <Label subtle size={14}>
          {text(
            'دي قراءة تقديرية من الصور، مش قياس. الإضاءة والزاوية بيأثروا عليها.',
            'This is an estimate from photos, not a measurement. Light and angle matter.',
          )}
        </Label>
      </View>
      <Summary check={check} date={date} />
      {result.lagging.length > 0 && (
        <Section>
          <Label weight="semibold" size={17} role="heading">
            {text('محتاجة شغل', 'Needs work')}
          </Label>
          {result.lagging.map((lagging) => (
            <LaggingMuscle key={lagging.muscle} lagging={lagging} focus={focus} />
          ))}
        </Section>
      )}
      <Focus focus={focus} />
      <View style={{ gap: 4 }}>
        <Label weight="semibold">{text('لحد المتابعة الجاية', 'Until the next check-in')}</Label>
        <Label>{result.nextFocus}</Label>
      </View>
      <FoldHead
        title={isOpen ? text('اخفي التفاصيل', 'Hide details') : text('التفاصيل كلها', 'All the details')}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        testID="physique.details"
      />
      {isOpen && (
        <ResultDetails check={check} earlier={checks.find(({ id }) => id === check.baselineCheckId)} />
      )}
    </View>
  );
}

/**
 * Puts the date, the overall change and the summary in one box. The date comes in ready-made
 * because the title above uses the same one.
 */
function Summary({ check: { result }, date }: Pick<CheckResultProps, 'check'> & { readonly date: string }) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  // The comparison is mentioned only with a baseline and a number of days other than 0; with 30
  // the line reads “compared with photos from 30 days earlier”, else it is the date alone. Without
  // an overall change there is no pill.
  const { hasBaseline, baselineDays, overallChange, summary } = result;
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label subtle size={14} style={{ flexShrink: 1 }}>
          {hasBaseline && baselineDays
            ? filled(
                '{date} • مقارنة بصور قبلها بـ{days}',
                '{date} • compared with photos from {days} earlier',
                {
                  date,
                  days: countMessage('days', baselineDays, locale),
                },
              )
            : date}
        </Label>
        {overallChange && (
          <QuietPill title={name(OVERALL_TEXT[overallChange])} tone={OVERALL_TONES[overallChange]} />
        )}
      </Row>
      <Label size={18} weight="semibold">
        {summary}
      </Label>
    </Section>
  );
}

/**
 * Turns a stored instant into a day as the user sees it, since the same instant can fall on
 * different dates in different time zones.
 */
function useDate(instant: string): string {
  const { locale } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  return formatDate(instant, locale, timezone);
}
