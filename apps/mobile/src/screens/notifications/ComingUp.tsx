import { MS_PER_DAY, plainOrder } from '@velmo/contracts';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { deriveTrainingNotices } from '../../domain/coach/notices/training-notices';
import type { AppState } from '../../state/app-state';
import type { TrainingNotice } from '../../state/records/notices';
import { useAppActions, useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { formatDate, formatWeekdayClock } from '../../ui/dates';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { Label } from '../../ui/text/Label';
import { useTimeOf } from '../../ui/use-time-of';

const SHORT = 3;
const LONG = 6;
/** Later on the name of a day could be that of a nearer one. */
const UNIQUE_WEEKDAYS_MS = 6 * MS_PER_DAY;

const whole = (state: AppState) => state;

/** The next first. A workout that has just ended is no reminder. */
const coming = (state: AppState, now: string): TrainingNotice[] =>
  deriveTrainingNotices(state, now)
    .filter(({ id }) => !id.startsWith('completed:'))
    .sort((one, other) => plainOrder(one.atUtc, other.atUtc));

export type ComingUpProps = {
  /** What "Show more" has shown, until a setting changes. */
  readonly longPreview: readonly TrainingNotice[] | undefined;
  readonly onLongPreview: (notices: readonly TrainingNotice[]) => void;
};

/** The next notices, with their reasons. */
export function ComingUp({ longPreview, onLongPreview }: ComingUpProps) {
  const { locale, name, text } = useDisplay();
  const { current } = useAppActions();
  const state = useAppState(whole);
  const now = useTimeOf(state);
  const next = useMemo(() => coming(state, now).slice(0, SHORT), [state, now]);
  const notices = longPreview ?? next;
  return (
    <>
      <GroupHeading title={text('إيه الجاي، وليه؟', 'Coming up, and why')} />
      <Section>
        {notices.length === 0 && (
          <Label subtle>{text('مفيش تنبيهات جاية دلوقتي.', 'Nothing scheduled right now.')}</Label>
        )}
        {notices.map(({ id, atUtc, title, reason }) => {
          const isFar = Date.parse(atUtc) - Date.parse(now) > UNIQUE_WEEKDAYS_MS;
          const line = [
            formatWeekdayClock(atUtc, locale, state.timezone),
            ...(isFar ? [formatDate(atUtc, locale, state.timezone)] : []),
            name(title),
          ].join(' • ');
          return (
            <View key={`${id} ${atUtc}`} style={{ gap: 2 }}>
              <Label weight="medium">{line}</Label>
              {reason && (
                <Label subtle size={13}>
                  {name(reason)}
                </Label>
              )}
            </View>
          );
        })}
        {!longPreview && (
          <TextLink
            atStart
            role="button"
            size={14}
            title={text('ورّيني أكتر', 'Show more')}
            onPress={() => onLongPreview(coming(current(), new Date().toISOString()).slice(0, LONG))}
          />
        )}
      </Section>
    </>
  );
}
