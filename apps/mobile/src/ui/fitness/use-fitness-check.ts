import { profileAge } from '@velmo/training-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import { ageFromBody } from '../../domain/person/body/age';
import { typedWeightKg } from '../../domain/person/body/measures';
import { assessFitness } from '../../domain/progress/fitness/assess-fitness';
import {
  emptyFitnessEntry,
  FITNESS_TESTS,
  type FitnessEntry,
  fitnessTestInput,
  hasImpossibleNumber,
  withFitnessCheck,
} from '../../domain/progress/fitness/fitness-entry';
import type { AppState } from '../../state/app-state';
import type { FitnessResult, FitnessTest } from '../../state/records/fitness-assessment';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../plan/is-saved';
import { track } from '../telemetry';

export type FitnessCheckProps = {
  /** Where it runs, for the usage stats: "settings". */
  readonly source: string;
  /** The result has been saved. */
  readonly onApplied?: (() => void) | undefined;
  /** Another test has come up in the place of the last one. */
  readonly onTest?: (() => void) | undefined;
  /** What was entered before the check was left. */
  readonly entered?: FitnessEntry | undefined;
  readonly onEntry?: ((entry: FitnessEntry) => void) | undefined;
};

export type FitnessCheckState = ReturnType<typeof useFitnessCheck>;

/** What is entered in a fitness check, what it says, and how it is kept. */
export function useFitnessCheck({ source, onApplied, onTest, entered, onEntry }: FitnessCheckProps) {
  const { current, update } = useAppActions();
  const { unit, experience, age } = useAppState(factsOf);
  const [opened] = useState(() => entered ?? emptyFitnessEntry(current()));
  const [entry, setEntry] = useState(opened);
  const tell = useEffectEvent(() => {
    if (entry !== opened) onEntry?.(entry);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each entry is told once
  useEffect(() => tell(), [entry]);
  const [test, setTest] = useState<FitnessTest>('pushups');
  const show = (next: FitnessTest) => {
    setTest(next);
    onTest?.();
  };
  const [isTimeUp, setTimeUp] = useState(false);
  const [computed, setComputed] = useState<{ readonly key: string; readonly result: FitnessResult }>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [usesLevel, setUsesLevel] = useState(true);
  const [saved, setSaved] = useState(false);

  const resultKey = (of: FitnessEntry) => `${JSON.stringify(fitnessTestInput(of, age))}${experience}`;
  // Whatever changes the answer hides it until it is asked for again.
  const result = computed?.key === resultKey(entry) ? computed.result : undefined;

  const compute = (of: FitnessEntry) => {
    const next = assessFitness(fitnessTestInput(of, age), experience);
    setComputed({ key: resultKey(of), result: next });
    setUsesLevel(next.suggestedExperience !== experience);
    setSaved(false);
    setSheetOpen(true);
  };
  const goOn = (of: FitnessEntry) => {
    const next = FITNESS_TESTS[FITNESS_TESTS.indexOf(test) + 1];
    if (next) show(next);
    else compute(of);
  };
  const skip = () => {
    const without = { ...entry, [test]: '' };
    setEntry(without);
    goOn(without);
  };

  const save = async () => {
    if (!result) return;
    const changesLevel = usesLevel && result.suggestedExperience !== experience;
    const assessment = { ...fitnessTestInput(entry, age), atUtc: new Date().toISOString(), result };
    track('fitness_check_saved', {
      source,
      tests: result.testsDone,
      overall: result.overall ?? 'none',
      multiplier: result.startingLoadMultiplier,
      level_changed: changesLevel,
      care: result.suggestCare,
    });
    const options = {
      bodyweightKg: typedWeightKg(entry.bodyweight, unit) ?? undefined,
      bodyweightId: uuid(),
      useSuggestedExperience: usesLevel,
    };
    if (!(await isSaved(update((state) => withFitnessCheck(state, assessment, options))))) return;
    setSaved(true);
    setSheetOpen(false);
    onApplied?.();
  };

  return {
    entry,
    change: (changes: Partial<FitnessEntry>) => setEntry((held) => ({ ...held, ...changes })),
    test,
    show,
    /** The seconds for standing up have run out once. */
    isTimeUp,
    setTimeUp,
    isLast: test === FITNESS_TESTS.at(-1),
    age,
    unit,
    experience,
    isImpossible: hasImpossibleNumber(entry, unit),
    next: () => goOn(entry),
    skip,
    result,
    isSheetOpen: isSheetOpen && result !== undefined,
    closeSheet: () => setSheetOpen(false),
    usesLevel,
    setUsesLevel,
    save,
    saved,
  };
}

function factsOf(state: AppState) {
  const { nutritionBody, profile, unit } = state;
  const now = new Date().toISOString();
  return {
    unit,
    experience: profile.experience,
    age: profileAge(profile, now) ?? ageFromBody(nutritionBody, state, now),
  };
}
