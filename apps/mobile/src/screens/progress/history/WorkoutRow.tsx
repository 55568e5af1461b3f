import { countMessage, number, spokenLabel } from '@velmo/localisation';
import { memo } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { SessionSummary } from '../../../domain/progress/history/session-summaries';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { formatDayOnly } from '../../../ui/dates';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useWeight } from '../../../ui/use-weight';

export type WorkoutRowProps = { readonly summary: SessionSummary; readonly day: string };

const MOST_PICTURES = 5;

/** A finished workout in a few figures, which leads to all of its sets. */
export const WorkoutRow = memo(function WorkoutRow({ summary, day }: WorkoutRowProps) {
  const { largeMode, locale, name, text } = useDisplay();
  const { muted } = useTheme();
  const filled = useFilledText();
  const weight = useWeight();
  const { session, minutes, volume, sets, mainExercises: exercises } = summary;
  const title = name(session.plan.title);
  const date = formatDayOnly(day, locale);
  const facts: readonly (readonly [IconName, string])[] = [
    [
      'time-outline',
      minutes === null ? '—' : filled('{n} د', '{n} min', { n: number(Math.round(minutes), locale) }),
    ],
    ...(volume > 0 ? [['barbell-outline', weight(volume, 0)] as const] : []),
    ['layers-outline', countMessage('sets', sets, locale)],
  ];
  const more = exercises.length - MOST_PICTURES;
  const moreText = `+${number(more, locale)}`;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${title}${text('، ', ', ')}${date}`)}
      onPress={() => openPath('/session-history', { id: session.id })}
      style={({ pressed }) => pressed && { opacity: 0.8 }}
    >
      <Section style={{ gap: 10, padding: 14 }}>
        <Label subtle size={13}>
          {date}
        </Label>
        <Row style={{ gap: 8 }}>
          <Label weight="semibold" numberOfLines={largeMode ? undefined : 2} style={{ flex: 1 }}>
            {title}
          </Label>
          <Icon mirror name="chevron-forward" size={18} color={muted} />
        </Row>
        <Row style={{ flexWrap: 'wrap', gap: 14 }}>
          {facts.map(([icon, fact]) => (
            <Row key={icon} style={{ gap: 4 }}>
              <Icon name={icon} size={15} color={muted} />
              <Label subtle size={13}>
                {fact}
              </Label>
            </Row>
          ))}
        </Row>
        {exercises.length > 0 && (
          <Row style={{ gap: 6 }}>
            {exercises.slice(0, MOST_PICTURES).map((id) => (
              <ExerciseMedia key={id} dimmed variant="thumb" size={MEDIA_THUMB.strip} exerciseId={id} />
            ))}
            {more > 0 && (
              <Label subtle size={14}>
                {moreText}
              </Label>
            )}
          </Row>
        )}
      </Section>
    </Pressable>
  );
});
