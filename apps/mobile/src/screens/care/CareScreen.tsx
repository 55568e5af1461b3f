import { type CareArea, careAreaSchema, painRegionSchema } from '@velmo/contracts';
import { AREA_OF_REGION, activeCareMode, isTrainingStopped } from '@velmo/training-engine';
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import type { CareSetupStep } from '../../domain/training/care/care-setup';
import { useAppActions, useAppState } from '../../store/app-context';
import { track } from '../../ui/telemetry';
import { AreaDetail } from './area/AreaDetail';
import { CareOptions } from './CareOptions';
import { CareHome } from './home/CareHome';
import { CareSetup } from './setup/CareSetup';

/** Gentle training for who is in pain: its set-up, what it has for today, or one of its areas. */
export function CareScreen() {
  const { area, only, hurts = '' } = useLocalSearchParams<{ area?: string; only?: string; hurts?: string }>();
  const { current } = useAppActions();
  const profile = useAppState((state) => state.profile);
  const care = activeCareMode(profile);
  const [requestedStep, setRequestedStep] = useState<CareSetupStep | 'rescreen'>();
  useOpenedEvent(care !== null);

  const endSetup = () => setRequestedStep(undefined);
  if (!care || requestedStep) {
    return (
      <CareSetup
        existing={profile.careMode}
        startAt={requestedStep && requestedStep !== 'rescreen' ? requestedStep : 'signs'}
        isRescreen={requestedStep === 'rescreen'}
        hurting={areasNamed(hurts)}
        isAlone={only === '1' && !care}
        onDone={endSetup}
        onCancel={care ? endSetup : undefined}
      />
    );
  }
  // After a warning sign nothing goes on before the questions about such signs.
  const edit = () => setRequestedStep(isTrainingStopped(current()) ? 'signs' : 'areas');
  const options = <CareOptions onEdit={edit} />;
  const shownArea = care.areas.find((each): each is CareArea => each === area);
  if (shownArea) return <AreaDetail area={shownArea} care={care} action={options} />;
  return <CareHome care={care} action={options} onRescreen={() => setRequestedStep('rescreen')} />;
}

/** What hurts comes by its region, and what heals by its area. */
function areasNamed(hurts: string): CareArea[] {
  const named = hurts.split(',');
  const ofRegions = painRegionSchema.options.flatMap((region) =>
    named.includes(region) ? AREA_OF_REGION[region] : [],
  );
  return careAreaSchema.options.filter((area) => ofRegions.includes(area) || named.includes(area));
}

/** Tells once that the screen was opened, with what it showed then. */
function useOpenedEvent(isOn: boolean): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what it shows later isn't told
  useEffect(() => {
    track('care_mode_opened', { enabled: isOn });
  }, []);
}
