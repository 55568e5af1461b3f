import type { CareMode } from '@velmo/contracts';
import { type CareAreaGroup, careScreeningResult, isTrainingStopped } from '@velmo/training-engine';
import { useState } from 'react';
import {
  type CareChoices,
  type CareSetupStep,
  firstCareChoices,
  forbidsTraining,
  lastingSigns,
  withCareSetup,
} from '../../../domain/training/care/care-setup';
import { useAppActions } from '../../../store/app-context';
import { fetchPlanBundle } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { goBack, openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { useStartCare } from '../use-start-care';
import { useKeptSign } from './use-kept-sign';

/** The marked signs, by their ids in the order of marking. */
type Signs = {
  readonly general: readonly string[];
  readonly ofAreas: readonly string[];
  /** What a doctor has cleared, marked or not. */
  readonly cleared: readonly string[];
};

/** How much of the list of areas is shown. */
type AreaList = {
  readonly filter: CareAreaGroup['id'] | 'all';
  readonly expanded: readonly CareAreaGroup['id'][];
};

export type CareSetupState = ReturnType<typeof useCareSetup>;

/** What is answered and chosen while the set-up is open. */
export function useCareSetup(existing: CareMode | undefined, startAt: CareSetupStep, onDone: () => void) {
  const { current, update } = useAppActions();
  const isSignedIn = useAccountId() !== null;
  const startCare = useStartCare();
  const [step, setStep] = useState(startAt);
  // What is marked from now on is answered below the signs.
  const [wasStopped] = useState(() => isTrainingStopped(current()));
  const [isAgreed, setIsAgreed] = useState(existing !== undefined);
  const [choices, setChoices] = useState(() => firstCareChoices(current().profile, new Date().toISOString()));
  const [signs, setSigns] = useState<Signs>({
    general: [],
    ofAreas: [],
    cleared: existing?.clearedSigns ?? [],
  });
  const [askedGeneralSigns, setAskedGeneralSigns] = useState(false);
  const [areaList, setAreaList] = useState<AreaList>({ filter: 'all', expanded: [] });
  const isCleared = (id: string) => signs.cleared.includes(id);
  const marked = [...signs.general, ...signs.ofAreas.filter((id) => !isCleared(id))];
  const result = careScreeningResult(marked);
  useKeptSign(forbidsTraining(result));

  const goTo = (next: CareSetupStep) => {
    if (step === 'signs') setAskedGeneralSigns(true);
    if (step === 'areas' && next === 'plan') {
      setSigns({ ...signs, ofAreas: lastingSigns(signs.ofAreas, choices.areas, current()) });
    }
    setStep(next);
  };
  const store = (enabled: boolean) => {
    const now = new Date().toISOString();
    const cleared = signs.ofAreas.filter(isCleared);
    return isSaved(
      update((state) => withCareSetup(state, { choices, askedGeneralSigns, marked, cleared, enabled, now })),
    );
  };
  /** A first session may follow at once. */
  const save = async (starts: boolean) => {
    const { areas, plan, sessionMinutes, sessionsPerWeek } = choices;
    track('care_mode_saved', {
      areas: areas.length,
      plan,
      minutes: sessionMinutes,
      sessions_per_week: sessionsPerWeek,
    });
    if (!(await store(true))) return;
    onDone();
    if (!starts) return;
    if (isSignedIn) await startCare();
    else openPath('/account', { new: 1 });
  };
  /** The signs are answered, and that was all: training goes on as it was. */
  const leaveOff = async () => {
    if (!(await store(false))) return;
    fetchPlanBundle(current());
    goBack('/training');
  };
  return {
    wasStopped,
    step,
    goTo,
    isAgreed,
    setIsAgreed,
    choices,
    choose: (change: Partial<CareChoices>) => setChoices((before) => ({ ...before, ...change })),
    signs,
    mark: (change: Partial<Signs>) => setSigns((before) => ({ ...before, ...change })),
    marked,
    /** What the marked signs come to, those of the areas among them. */
    result,
    areaList,
    setAreaList,
    save,
    leaveOff,
  };
}
