import { TIER_NAMES, WOD_FORMAT_NAMES } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { exerciseTitle } from '../../domain/basics/exercise-names';
import { setCrossfitToday } from '../../domain/training/crossfit/settings-changes';
import { type BenchmarkBoardRow, benchmarkBoard, TIERS } from '../../domain/training/crossfit/wod-results';
import { crossfitBenchmarksToday } from '../../domain/training/plans/todays-plan';
import { useAppState } from '../../store/app-context';
import { usePlanBundles } from '../../store/use-plan-bundles';
import { Chip } from '../../ui/controls/Chip';
import { ExpandLink } from '../../ui/controls/ExpandLink';
import { Pill } from '../../ui/controls/Pill';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import type { Crossfitter } from './use-crossfit';
import { useScoreText } from './use-score-text';

const SHORT = 3;

type ListedBenchmark = BenchmarkBoardRow & {
  readonly isAdvanced: boolean;
  readonly isChosen: boolean;
  readonly fits: boolean;
};

/** The known workouts by which athletes measure themselves, those that fit today first. */
export function Benchmarks({ athlete }: { readonly athlete: Crossfitter }) {
  const { text } = useDisplay();
  const [showsAll, setShowsAll] = useState(false);
  const rows = useListedBenchmarks(athlete);
  const shown = showsAll ? rows : rows.slice(0, SHORT);
  return (
    <>
      <SectionTitle size={20} title={text('البنشمارك', 'Benchmarks')} />
      <Section>
        <Label subtle size={14}>
          {text(
            'تمارين معروفة تعيدها كل شهرين تلاتة وتشوف تقدّمك. المقارنة على نفس المستوى بس.',
            'Classic WODs you repeat every 2–3 months to measure progress. We compare results only at the same level.',
          )}
        </Label>
        {shown.map((row) => (
          <BenchmarkRow key={row.benchmark.id} {...row} athlete={athlete} />
        ))}
        {shown.some(({ fits }) => !fits) && (
          <Label subtle size={13}>
            {text(
              'التمارين اللي لونها باهت مش مناسبة النهارده لأدواتك أو مستواك أو وقتك. و«متقدم» للي بيتمرن بأوزان Rx الكاملة بس.',
              "The workouts in grey don't suit your equipment, your level or your time today. “Advanced” is only for people who train at Rx, with the full weights.",
            )}
          </Label>
        )}
        <ExpandLink
          isOpen={showsAll}
          title={showsAll ? text('اعرض أقل', 'Show less') : text('كل تمارين البنشمارك', 'All benchmarks')}
          onToggle={setShowsAll}
        />
      </Section>
    </>
  );
}

function useListedBenchmarks({ profile, settings, now }: Crossfitter): readonly ListedBenchmark[] {
  const bundles = usePlanBundles();
  const state = useAppState((whole) => whole);
  const { scores, level, today } = settings;
  const board = useMemo(() => benchmarkBoard(scores), [scores]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new plans bring other benchmarks
  const fitting = useMemo(() => crossfitBenchmarksToday(state, now), [state, now, bundles]);
  const mayTakeAdvanced = profile.experience === 'advanced' && level === 'rx';
  const listed = board.map((row) => {
    const isAdvanced = row.benchmark.advancedOnly === true && !mayTakeAdvanced;
    const isChosen = today?.benchmarkId === row.benchmark.id;
    return { ...row, isAdvanced, isChosen, fits: !isAdvanced && (isChosen || fitting.has(row.benchmark.id)) };
  });
  return [...listed.filter(({ fits }) => fits), ...listed.filter(({ fits }) => !fits)];
}

function BenchmarkRow({
  benchmark,
  best,
  isAdvanced,
  isChosen,
  fits,
  athlete,
}: ListedBenchmark & { readonly athlete: Crossfitter }) {
  const { name, text } = useDisplay();
  const { line } = useTheme();
  const resultOf = useScoreText();
  const { id, format, movements } = benchmark;
  const tier = TIERS.find((one) => best[one]);
  const score = tier && best[tier];
  const result = score
    ? `${name(TIER_NAMES[score.tier])}: ${resultOf(score)}`
    : text('لسه ما اتسجّلش', 'Not logged yet');
  const resultLine = `${result} • ${name(WOD_FORMAT_NAMES[format])}`;
  const choose = () =>
    athlete.change(
      (profile, now) => setCrossfitToday(profile, isChosen ? null : { benchmarkId: id }, now),
      isChosen
        ? undefined
        : {
            text: {
              ar: filledIn('تمرينك الجاي {name}، على مستواك.', benchmark.name.ar),
              en: filledIn('Your next workout is {name}, at your level.', benchmark.name.en),
            },
          },
    );
  return (
    <View
      style={{ gap: 6, paddingTop: 12, borderTopWidth: 1, borderTopColor: line, opacity: fits ? 1 : 0.5 }}
    >
      <Row wrap>
        <Label bold>{name(benchmark.name)}</Label>
        {isAdvanced && <Pill tone="muted" title={text('متقدم', 'Advanced')} />}
      </Row>
      <Label size={14}>{resultLine}</Label>
      <Label subtle size={13} numberOfLines={2}>
        {movements.map(({ exerciseId }) => exerciseTitle(exerciseId, name)).join(text('، ', ', '))}
      </Label>
      {fits && (
        <Row>
          <Chip
            icon="calendar"
            title={
              isChosen ? text('هعمله النهارده ✓', 'Doing it today ✓') : text('اعمله النهارده', 'Do it today')
            }
            selected={isChosen}
            onPress={choose}
          />
        </Row>
      )}
    </View>
  );
}

const filledIn = (sentence: string, name: string) => sentence.replace('{name}', name);
