import { MascotAvatar } from '../../ui/mascot/MascotAvatar';
import { PictureStack } from '../../ui/media/PictureStack';
import { TodayWhySheet } from '../../ui/plan/TodayWhySheet';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { WorkoutFace } from './hero/WorkoutFace';
import { KivoGreeting } from './KivoGreeting';
import { Today } from './Today';

/**
 * What Home draws first. A module runs when it is first asked for: these are while the saved data is being read, so that
 * Home comes right after it.
 */
export const firstParts = () => [
  Today,
  KivoGreeting,
  WorkoutFace,
  TabHeader,
  MascotAvatar,
  PictureStack,
  TodayWhySheet,
];
