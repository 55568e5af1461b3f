import type { MuscleId } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { eventsOfUser, type MuscleReadiness, projectTraining } from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import { READINESS_WORDS } from '../../domain/progress/readiness/readiness-bands';
import { muscleAdaptation, wholeSets } from '../../domain/progress/strength/muscle-work';
import { useAppState } from '../../store/app-context';
import { Divider } from '../../ui/controls/Divider';
import { formatDate } from '../../ui/dates';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { useLastKnown } from '../../ui/page/use-last-known';
import { Label } from '../../ui/text/Label';
import { reasonLines } from '../../ui/text/reason-lines';
import { useFilledText } from '../../ui/text/use-filled-text';
import { BandSwatch } from './BandSwatch';
import { DegreeChoice } from './DegreeChoice';
import { SORENESS_LEVELS, SORENESS_WORDS, type SorenessLevel } from './soreness';

type MuscleDetailsProps = {
  readonly readiness: MuscleReadiness;
  readonly soreness: SorenessLevel | undefined;
  readonly now: string;
  readonly onSoreness: (muscle: MuscleId, level: SorenessLevel) => void;
};

export type MuscleSheetProps = Omit<MuscleDetailsProps, 'readiness'> & {
  /** Absent while no muscle is asked about. */
  readonly readiness: MuscleReadiness | undefined;
  readonly onClose: () => void;
};

/** Why a muscle has its colour, and how sore it is. */
export function MuscleSheet({ readiness, onClose, ...details }: MuscleSheetProps) {
  const { name } = useDisplay();
  const shown = useLastKnown(readiness);
  const muscle = MUSCLES.find(({ id }) => id === shown?.muscleId);
  return (
    <Sheet visible={readiness !== undefined} title={muscle ? name(muscle.name) : ''} onClose={onClose}>
      {shown && <MuscleDetails {...details} readiness={shown} />}
    </Sheet>
  );
}

function MuscleDetails({ readiness, soreness, now, onSoreness }: MuscleDetailsProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { muscleId, band, score } = readiness;
  const figures = useFigures(muscleId, now);
  const question = text('العضلة متكسّرة قد إيه؟', 'How sore is it?');
  const facts: readonly string[] = [
    figures.work,
    soreness === undefined
      ? text('مفيش تكسير متسجّل للعضلة دي', 'No soreness logged for this muscle')
      : filled('إجابتك النهارده: {level}', 'Your answer today: {level}', {
          level: name(SORENESS_WORDS[soreness]),
        }),
    ...(band === 'preferLighter'
      ? [
          text(
            'خفّف على العضلة دي النهارده، وراعي أي ألم أو تكسير سجّلته.',
            'Go lighter on this muscle today, and take extra care if you logged any pain or soreness.',
          ),
        ]
      : []),
  ].map((fact) => `• ${fact}`);
  return (
    <>
      <Row style={{ flexWrap: 'wrap', gap: 10 }}>
        <BandSwatch band={band} />
        <Label bold size={18}>
          {name(READINESS_WORDS[band])}
        </Label>
        <Label subtle>
          {score === null ? '—' : filled('{score} من ١٠٠', '{score} of 100', { score: Math.round(score) })}
        </Label>
      </Row>
      <View style={{ gap: 4 }}>
        {facts.map((fact) => (
          <Label key={fact} size={15}>
            {fact}
          </Label>
        ))}
      </View>
      <Label bold role="heading">
        {question}
      </Label>
      <DegreeChoice
        label={question}
        degrees={SORENESS_LEVELS.map((level) => ({ value: level, title: name(SORENESS_WORDS[level]) }))}
        chosen={soreness}
        onChoose={(level) => onSoreness(muscleId, level)}
      />
      <Label subtle size={13}>
        {text(
          'الرقم من ٠ لـ١٠٠ للتخطيط بس، مش قياس لاستشفائك. الرمادي يعني مفيش بيانات. والألم والتكسير الجامد أهم من الرقم.',
          "The number from 0 to 100 is for planning only; it doesn't measure your recovery. Grey means no data. Pain and severe soreness matter more than the number.",
        )}
      </Label>
      <Divider />
      <Label bold role="heading">
        {text('التفاصيل', 'Details')}
      </Label>
      <Label size={15}>{figures.load}</Label>
      {figures.phase && <Label size={15}>{figures.phase}</Label>}
      <Label subtle size={13}>
        {text(
          'الوزن × العدّات تقدير من سجلك. مش بيقيس نمو العضل، ونفس الوزن ممكن يبقى أصعب على جهاز تاني.',
          "Weight × reps is an estimate from your log. It doesn't measure muscle growth, and the same weight can be harder on another machine.",
        )}
      </Label>
    </>
  );
}

/** What the log tells of a muscle, in sentences. */
function useFigures(muscle: MuscleId, now: string) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { id, sets, sessions, profile, timezone, unit } = useAppState((state) => ({
    unit: state.unit,
    id: state.id,
    sets: state.sets,
    sessions: state.sessions,
    profile: state.profile,
    timezone: state.timezone,
  }));
  const { muscles, adaptations } = useMemo(
    () => ({
      muscles: projectTraining(eventsOfUser(sets, id), undefined, undefined, now).muscles,
      adaptations: muscleAdaptation({ id, sets, sessions, profile }, now),
    }),
    [id, sets, sessions, profile, now],
  );
  const { total, reps, externalLoadKgReps, lastWorkedAtUtc } = muscles[muscle];
  const { phase, weeklyTarget } = adaptations[muscle];
  const done = wholeSets(total);
  const lastDay = lastWorkedAtUtc && { date: formatDate(lastWorkedAtUtc, locale, timezone) };
  const reason = reasonLines([{ code: `ADAPTATION_${phase.toUpperCase()}` }], text).join(' ');
  return {
    work: !lastDay
      ? text('مفيش تمرين متسجّل للعضلة دي من فترة', 'Nothing logged for this muscle lately')
      : done === 0
        ? filled('آخر تمرين {date}', 'Last trained {date}', lastDay)
        : filled('{sets} في ٧ أيام • آخر تمرين {date}', '{sets} in 7 days • last trained {date}', {
            ...lastDay,
            sets: countMessage('sets', done, locale),
          }),
    load: filled(
      'العدّات المحسوبة: {reps} • الوزن × العدّات: {load} {unit}',
      'Reps that count: {reps} • weight × reps: {load} {unit}',
      {
        reps: number(Math.round(reps), locale),
        load: number(Math.round(fromKg(externalLoadKgReps, unit)), locale),
        unit: unitWord(unit, text),
      },
    ),
    phase:
      phase !== 'baseline' &&
      filled('{reason} • هدف مجموعات الأسبوع: {sets}', '{reason} • target: {sets} sets a week', {
        reason,
        sets: number(Math.round(weeklyTarget), locale),
      }),
  };
}
