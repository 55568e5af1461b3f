/*
 * Puts the equipment screen together: the places to choose from, the user's own weights, the kit
 * of the current place and its bar weights. It reads the id of the current place from the store
 * and finds its name among the gyms. It also owns what has to outlive a change of place, the
 * scroll view and the area switch, and lends both to the kit section, which starts afresh for each
 * place because its key is the place's id.
 */
import { useLocalSearchParams } from 'expo-router';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { createAreaSwitch } from '../../domain/person/places/kit-changes';
import { useAppState } from '../../store/app-context';
import { DockedPage } from '../../ui/page/DockedPage';
import { OwnWeights } from '../../ui/places/OwnWeights';
import { useGyms } from '../../ui/places/use-gyms';
import { usePlaceName } from '../../ui/places/use-place-name';
import { useReducedMotion } from '../../ui/use-reduced-motion';
import { BarWeights } from './BarWeights';
import { KitSection } from './KitSection';
import { Places } from './Places';

/** Where the user trains, and what each place has. Workouts are made from it. */
export function Equipment() {
  const { from } = useLocalSearchParams();
  const scroller = useRef<ScrollView>(null);
  const reducedMotion = useReducedMotion();
  const shownName = usePlaceName();
  const gyms = useGyms();
  // It remembers all places for as long as the screen is open.
  const [switchArea] = useState(createAreaSwitch);
  const currentId = useAppState((state) => state.equipment.id);
  const current = gyms.find(({ id }) => id === currentId);
  // Empty when no gym has the current id, so the sections below get a string in either case.
  const title = current ? shownName(current) : '';
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={24}>
      <Places gyms={gyms} currentId={currentId} title={title} />
      <OwnWeights />
      <KitSection
        key={currentId}
        title={title}
        isFirstRun={from === 'onboarding'}
        switchArea={switchArea}
        onFilter={(y) => scroller.current?.scrollTo({ y, animated: !reducedMotion })}
      />
      <BarWeights />
    </DockedPage>
  );
}
