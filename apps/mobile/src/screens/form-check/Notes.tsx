/*
 * Lays out one finished review from top to bottom: summary, notes, what the camera missed, how
 * many notes were withheld, the safety text, and a button to film again. The observations are
 * sorted first, and the leading one gets its own heading and a coloured border. Text that came
 * with the result is shown literally, while the fixed phrases around it follow the display
 * language. The parts keep no state, so a new result simply redraws them.
 */
import type { FormCheckResult, FormObservation } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { sortObservations } from '../../domain/workout/form-check/review';
import { CONFIDENCE_TEXT, CUE_TEXT, SEVERITY_TEXT } from '../../domain/workout/form-check/texts';
import { Button } from '../../ui/controls/Button';
import { Pill } from '../../ui/controls/Pill';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

export type NotesProps = { readonly result: FormCheckResult; readonly onFilmAgain: () => void };

/** What came of the review, the most important first. Its sentences are the server's own. */
export function Notes({ result, onFilmAgain }: NotesProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { notVisible, observations, withheld } = result;
  // With no observations, first is undefined and others is empty, so the focus heading and all
  // cards drop out without a separate check. Sorting decides which one is singled out: a "check"
  // on depth goes ahead of a "tip" on tempo, even if the tip came first in the result.
  const [first, ...others] = sortObservations(observations);
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle size={20} title={text('الملاحظات', 'Notes')} />
      <Summary result={result} />
      {first && (
        <>
          <Label weight="semibold">{text('أهم حاجة تركّز عليها', 'The one thing to focus on')}</Label>
          <Observation isFirst observation={first} />
        </>
      )}
      {others.map((observation) => (
        <Observation key={`${observation.cueKey} ${observation.text}`} observation={observation} />
      ))}
      {notVisible.length > 0 && (
        <Section>
          <Label weight="semibold">{text('اللي الكاميرا مش شايفاه', "What the camera couldn't see")}</Label>
          {notVisible.map((line) => (
            <Label literal key={line}>
              {line}
            </Label>
          ))}
        </Section>
      )}
      {withheld > 0 && (
        <Label subtle size={14}>
          {filled(
            'شلنا ملاحظات شبه النصيحة الطبية: {n}.',
            'Notes we removed because they read like medical advice: {n}.',
            { n: withheld },
          )}
        </Label>
      )}
      <Section>
        <WithIcon icon="medkit">
          <Label literal>{result.safety}</Label>
          <Label subtle size={14}>
            {text(
              'مش نصيحة طبية. الصور الثابتة مش بتبيّن السرعة ولا إحساسك في المفصل.',
              "Not medical advice. Pictures can't show your speed or how a joint feels.",
            )}
          </Label>
        </WithIcon>
      </Section>
      <Button secondary icon="refresh" title={text('صوّر تاني', 'Film again')} onPress={onFilmAgain} />
    </View>
  );
}

/**
 * The two warnings are independent, so both can stand under the summary at once. The status role
 * with a polite live region lets a screen reader announce the outcome without cutting off what it
 * is saying.
 */
function Summary({ result: { canAssess, exerciseMatches, summary } }: Pick<NotesProps, 'result'>) {
  const { text } = useDisplay();
  return (
    <Section role="status" aria-live="polite">
      <Label literal>{summary}</Label>
      {!exerciseMatches && (
        <WithIcon icon="help-circle">
          <Label>
            {text(
              'الصور شكلها لحركة تانية، فالملاحظات ممكن ما تكونش مظبوطة.',
              'The pictures seem to show a different exercise, so these notes may be wrong.',
            )}
          </Label>
        </WithIcon>
      )}
      {!canAssess && (
        <Label>
          {text(
            'مقدرناش نشوف الحركة كويس، فمفيش ملاحظات. صوّر تاني بالنصايح اللي فوق.',
            "We couldn't see the movement well enough, so there are no notes. Film again using the tips above.",
          )}
        </Label>
      )}
    </Section>
  );
}

/**
 * Leaving isFirst out means an ordinary card, so only the leading observation has to pass it.
 */
type ObservationProps = { readonly observation: FormObservation; readonly isFirst?: boolean };

function Observation({ observation, isFirst = false }: ObservationProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { accent } = useTheme();
  const { confidence, cueKey, frames, severity } = observation;
  // Three keys of the observation are looked up directly in text tables. A key without an entry
  // would give undefined and throw when its ar or en is read, so a new key needs its text before
  // results can carry it.
  const label = CUE_TEXT[cueKey];
  const weight = SEVERITY_TEXT[severity];
  const certainty = CONFIDENCE_TEXT[confidence];
  // Each frame number is formatted for the locale before joining, because the template takes one
  // ready string. Frames 2 and 4 give "2, 4" in English, and other locales get the Arabic comma.
  // An empty list gives an empty string, and the line that would use it is left out below.
  const numbers = frames.map((frame) => number(frame, locale)).join(locale === 'en' ? ', ' : '، ');
  return (
    <Section style={isFirst && { borderWidth: 2, borderColor: accent }}>
      <Row wrap>
        <Label bold style={{ flexShrink: 1 }}>
          {text(label.ar, label.en)}
        </Label>
        <Pill tone={TONES[severity]} title={text(weight.ar, weight.en)} />
        <Pill
          tone="muted"
          icon={confidence === 'low' ? 'help-circle' : 'eye'}
          title={text(certainty.ar, certainty.en)}
        />
      </Row>
      <Label literal>{observation.text}</Label>
      {frames.length > 0 && (
        <Label subtle size={14}>
          {filled('باينة في الصور: {numbers}', 'Seen in pictures: {numbers}', { numbers })}
        </Label>
      )}
    </Section>
  );
}

/**
 * The literal types kept by "as const" let the compiler check every tone against what the pill
 * accepts. The table may stand below its user because it is read only during rendering, once the
 * module has loaded.
 */
const TONES = { check: 'accent', tip: 'primary', info: 'success' } as const;

/**
 * The icon is aligned to the top so that it stays beside the first line when the text runs long,
 * and the flexible column makes that text wrap within the row.
 */
function WithIcon({ icon, children }: { readonly icon: IconName; readonly children: React.ReactNode }) {
  const { muted } = useTheme();
  return (
    <Row style={{ alignItems: 'flex-start', gap: 8 }}>
      <Icon name={icon} size={20} color={muted} />
      <View style={{ flex: 1, gap: 6 }}>{children}</View>
    </Row>
  );
}
