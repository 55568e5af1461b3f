import type { CareArea, CareMode } from '@velmo/contracts';
import { type CareAreaGroup, careScreeningResult, isTrainingStopped } from '@velmo/training-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type CareSetupStep,
  firstCareAnswers,
  forbidsTraining,
  lastingSigns,
  withCareSetup,
  withCareSetupLeft,
} from '../../../domain/training/care/care-setup';
import { areasHurting } from '../../../domain/training/care/told-pain';
import type { CareAnswers, CareChoices, CareSigns } from '../../../state/records/care-setup-draft';
import { useAppActions, useAppState } from '../../../store/app-context';
import { fetchPlanBundle } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { goBack, openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { useStartCare } from '../use-start-care';
import { useKeptSign } from './use-kept-sign';

/** How much of the list of areas is shown. */
type AreaList = {
  readonly filter: CareAreaGroup['id'] | 'all';
  readonly expanded: readonly CareAreaGroup['id'][];
};

type CareSetupOptions = {
  readonly existing: CareMode | undefined;
  readonly startAt: CareSetupStep;
  readonly isRescreen: boolean;
  /** Told where the set-up was opened from. */
  readonly hurting?: CareArea[] | undefined;
  readonly onDone: () => void;
};

export type CareSetupState = ReturnType<typeof useCareSetup>;

/** What is answered and chosen while the set-up is open. */
export function useCareSetup({ existing, startAt, isRescreen, hurting = [], onDone }: CareSetupOptions) {
  const { current, update } = useAppActions();
  const isSignedOut = useAccountId() === null;
  const hasOwner = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const startCare = useStartCare();
  // What is marked from now on is answered below the signs.
  const [wasStopped] = useState(() => isTrainingStopped(current()));
  const [first] = useState(() => firstCareAnswers(current(), startAt, new Date().toISOString(), hurting));
  const [answers, setAnswers] = useState(first);
  const { step, isAgreed, choices, signs } = answers;
  /** Care alone takes none: the phone has sessions of its own for it. */
  const needsAccount = isSignedOut && (hasOwner || choices.plan !== 'careFirst');
  const [askedGeneralSigns, setAskedGeneralSigns] = useState(first.step !== startAt);
  const [areaList, setAreaList] = useState<AreaList>({ filter: 'all', expanded: [] });
  const isCleared = (id: string) => signs.cleared.includes(id);
  const marked = [...signs.general, ...signs.ofAreas.filter((id) => !isCleared(id))];
  const result = careScreeningResult(marked);
  useKeptSign(forbidsTraining(result));

  const keep = useEffectEvent(() => {
    if (existing?.enabled || answers === first) return;
    const answeredAtUtc = new Date().toISOString();
    isSaved(update((state) => withCareSetupLeft(state, { ...answers, answeredAtUtc })));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is stored
  useEffect(() => keep(), [answers]);

  const change = (changes: Partial<CareAnswers>) => setAnswers((before) => ({ ...before, ...changes }));
  const goTo = (next: CareSetupStep) => {
    if (step === 'signs') setAskedGeneralSigns(true);
    if (next !== 'plan') return change({ step: next });
    const ofAreas = lastingSigns(signs.ofAreas, choices.areas, current());
    const denied = signs.denied?.filter((each) => each !== 'ofAreas');
    change({ step: next, signs: { ...signs, ofAreas, ...(denied && { denied }) } });
  };
  /** Whoever has said what hurts finds it chosen, and can still go back to it. */
  const [isTold] = useState(
    () => !existing && [...hurting, ...areasHurting(current().profile, new Date().toISOString())].length > 0,
  );
  const skipsAreas = isRescreen || (isTold && choices.areas.length > 0);
  const leaveSigns = () => goTo(skipsAreas ? 'plan' : 'areas');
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
    if (needsAccount) openPath('/account', { new: 1 });
    else await startCare();
  };
  /** The signs are answered, and that was all: training goes on as it was. */
  const leaveOff = async () => {
    if (!(await store(false))) return;
    fetchPlanBundle(current());
    goBack('/training');
  };
  return {
    wasStopped,
    isRescreen,
    step,
    goTo,
    skipsAreas,
    needsAccount,
    leaveSigns,
    isAgreed,
    setIsAgreed: (agreed: boolean) => change({ isAgreed: agreed }),
    choices,
    choose: (chosen: Partial<CareChoices>) =>
      setAnswers((before) => ({ ...before, choices: { ...before.choices, ...chosen } })),
    signs,
    mark: (marks: Partial<CareSigns>) =>
      setAnswers((before) => ({ ...before, signs: { ...before.signs, ...marks } })),
    marked,
    /** What the marked signs come to, those of the areas among them. */
    result,
    areaList,
    setAreaList,
    save,
    leaveOff,
  };
}
