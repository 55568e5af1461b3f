import { CARE_PROGRAMS, careAdvice, careMode } from '@velmo/training-engine';
import { useState } from 'react';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { AdviceBox } from '../../ui/care/AdviceBox';
import { Section } from '../../ui/controls/Section';
import { useLocaleText } from '../../ui/guide/use-locale-text';
import { Label } from '../../ui/text/Label';

/** The areas that are ready for their next stage: many start their sessions without ever opening the care page. */
export function NextStages() {
  const shown = useLocaleText();
  const { current } = useAppActions();
  const care = useAppState(careMode);
  // One that was moved on stays, and says what comes next.
  const [areas] = useState(() => readyAreas(current(), new Date().toISOString()));
  if (!care) return null;
  return areas.map((area) => (
    <Section key={area}>
      <Label bold>{shown(CARE_PROGRAMS[area].title)}</Label>
      <AdviceBox area={area} care={care} />
    </Section>
  ));
}

const readyAreas = (state: AppState, now: string) =>
  careMode(state)?.areas.filter((area) => careAdvice(state, area, now)?.action === 'advance') ?? [];
