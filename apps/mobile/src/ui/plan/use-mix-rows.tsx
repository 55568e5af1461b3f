/*
 * Turns the current mix into the rows of the list, each with its texts, a short value and the body
 * that it opens. For cardio, functional training, mobility and stretching the value gives the
 * minutes within a workout, or the weekly count when those are 0. The bodies get the same `k`, so
 * a change made in one of them leads to new rows. Only elements are created here; whoever draws
 * the rows decides which body is shown.
 */
import { number } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { CARDIO_PACES, cardioDaysText, ownSessionsText } from '../../domain/training/mix/mix-texts';
import { useTheme } from '../theme/use-theme';
import { CardioBody } from './CardioBody';
import { FunctionalBody } from './FunctionalBody';
import type { MixRowProps } from './MixRow';
import { MobilityBody } from './MobilityBody';
import { StretchBody } from './StretchBody';
import type { MixControls } from './use-mix-controls';
import { WarmupBody } from './WarmupBody';
import { WarmupSetsBody } from './WarmupSetsBody';

type MixRowContent = Pick<MixRowProps, 'icon' | 'color' | 'title' | 'subtitle' | 'value'> & {
  /**
   * Serves as the React key, marks the open row and ends its test id, so it must be unique and
   * stay the same while the title changes.
   */
  readonly id: string;
  readonly body: ReactNode;
};

/** The extras in the order of a workout, each as the user has set it. */
export function useMixRows(k: MixControls): readonly MixRowContent[] {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  const { mix, min, times } = k;
  /** What has only sessions of its own isn't "none". */
  const often = (minutes: number, perWeek: number) => (minutes === 0 ? times(perWeek) : min(minutes));
  // Its last word never stands on a line alone.
  const onItsOwn = (perWeek: number) => name(ownSessionsText(perWeek)).replace(': ', ':\u00a0');
  // The array calls useWarmupSets as it is built, so it can't move into a memo or behind an early
  // return. Cardio shows how a row adapts: with 0 minutes after lifting and 1 day a week it reads
  // "Cardio, 1/week"; with 10 minutes it reads "Cardio after training, 10 min", and the days are
  // left to the subtitle.
  return [
    {
      id: 'warmup',
      icon: 'flame',
      color: '#FF7A1A',
      title: text('تسخين قبل التمرين', 'Warm-up before training'),
      subtitle: text(
        'حركات خفيفة للعضلات والمفاصل اللي هتشتغل',
        "Light exercises for the muscles and joints you'll use",
      ),
      value: min(mix.warmupMinutes),
      body: <WarmupBody isTitled k={k} />,
    },
    {
      id: 'warmupSets',
      icon: 'barbell',
      color: primary,
      title: text('مجموعات الإحماء', 'Warm-up sets'),
      subtitle: text(
        'مجموعات خفيفة قبل أول تمرين تقيل لكل عضلة • محسوبة من وقت التمرين',
        'Light sets before the first heavy lift for each muscle · counted in the duration',
      ),
      value: useWarmupSets(k),
      body: <WarmupSetsBody k={k} />,
    },
    {
      id: 'cardio',
      icon: 'bicycle',
      color: '#34D399',
      title:
        k.finisher === 0 && mix.cardioDaysPerWeek > 0
          ? text('كارديو', 'Cardio')
          : text('كارديو بعد التمرين', 'Cardio after training'),
      subtitle: pieces(name(CARDIO_PACES[mix.cardioStyle]), name(cardioDaysText(mix.cardioDaysPerWeek))),
      value: often(k.finisher, mix.cardioDaysPerWeek),
      body: <CardioBody k={k} />,
    },
    {
      id: 'functional',
      icon: 'flash',
      color: '#FBBF24',
      title: text('تمارين فانكشنال', 'Functional training'),
      subtitle: pieces(
        text(
          `جوه التمرين: ${min(mix.functionalBlockMinutes)}`,
          `In the workout: ${min(mix.functionalBlockMinutes)}`,
        ),
        onItsOwn(mix.functionalSessionsPerWeek),
      ),
      value: often(mix.functionalBlockMinutes, mix.functionalSessionsPerWeek),
      body: <FunctionalBody k={k} />,
    },
    {
      id: 'mobility',
      icon: 'body',
      color: '#60A5FA',
      title: text('مرونة وتوازن', 'Mobility & balance'),
      subtitle: pieces(
        text(
          `في آخر التمرين: ${min(mix.mobilityBlockMinutes)}`,
          `End of workout: ${min(mix.mobilityBlockMinutes)}`,
        ),
        onItsOwn(mix.mobilitySessionsPerWeek),
      ),
      value: often(mix.mobilityBlockMinutes, mix.mobilitySessionsPerWeek),
      body: <MobilityBody k={k} />,
    },
    {
      id: 'stretch',
      icon: 'leaf',
      color: '#A78BFA',
      title: text('تهدئة وإطالة', 'Cool-down stretch'),
      subtitle: pieces(
        text('للعضلات اللي مرّنتها في التمرين', 'For the muscles you just trained'),
        onItsOwn(mix.stretchSessionsPerWeek),
      ),
      value: often(mix.cooldownMinutes, mix.stretchSessionsPerWeek),
      body: <StretchBody isTitled k={k} />,
    },
  ];
}

/**
 * Empty texts aren't skipped: one would leave a separator with nothing beside it.
 */
const pieces = (...texts: readonly string[]): string => texts.join(' · ');

/**
 * Tests in the same order as the explanation in WarmupSetsBody, so that the closed row and its
 * open body agree. A fixed number, which the body's control can't show, appears here as a plain
 * figure: 2 sets give "2" in English.
 */
function useWarmupSets({ warmupSetsOff, formula }: MixControls): string {
  const { text, locale } = useDisplay();
  if (warmupSetsOff) return text('مقفول', 'Off');
  return formula.smartWarmupSets ? text('تلقائي', 'Auto') : number(formula.warmupSets, locale);
}
