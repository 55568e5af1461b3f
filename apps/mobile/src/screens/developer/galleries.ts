import type { ComponentType } from 'react';
import { BodyMapGallery } from '../../ui/body-map/gallery';
import { ChartsGallery } from '../../ui/charts/gallery';
import { ChoicesGallery } from '../../ui/choices/gallery';
import { ClockGallery } from '../../ui/clock/gallery';
import { CoachGallery } from '../../ui/coach/gallery';
import { ControlsGallery } from '../../ui/controls/gallery';
import { SettingsGallery } from '../../ui/controls/settings-gallery';
import { ExerciseGallery } from '../../ui/exercise/gallery';
import { FoodIconsGallery } from '../../ui/food-icons/gallery';
import { GuideGallery } from '../../ui/guide/gallery';
import { TourGallery } from '../../ui/guided-tour/gallery';
import { LanguageGallery } from '../../ui/language/gallery';
import { ListGallery } from '../../ui/list/gallery';
import { MascotGallery } from '../../ui/mascot/gallery';
import { MediaGallery } from '../../ui/media/gallery';
import { MenuGallery } from '../../ui/menu/gallery';
import { DocksGallery } from '../../ui/page/dock-gallery';
import { PageGallery } from '../../ui/page/gallery';
import { PlacesGallery } from '../../ui/places/gallery';
import { ProgressGallery } from '../../ui/progress/gallery';
import { StartingLiftsGallery } from '../../ui/starting-lifts/gallery';
import { StepsGallery } from '../../ui/steps/gallery';
import { StrengthGallery } from '../../ui/strength/gallery';
import { TextGallery } from '../../ui/text/gallery';
import { ThemeGallery } from '../../ui/theme/gallery';
import { UsernameGallery } from '../../ui/username/gallery';
import { WorkoutGallery } from '../../ui/workout/gallery';
import { KeypadGallery } from '../../ui/workout/keypad-gallery';
import { BodyGallery } from '../body/gallery';
import { WodGallery } from '../crossfit/wod/gallery';
import { FoodGallery } from '../food/gallery';
import { HomeGallery } from '../home/gallery';
import { CalendarGallery } from '../progress/history/gallery';
import { RecapGallery } from '../recap/gallery';
import { SessionHistoryGallery } from '../session-history/gallery';
import { HeaderGallery } from '../shell/header-gallery';
import { CareGallery } from './care-gallery';
import { PlanGallery } from './plan-gallery';
import { StoreGallery } from './StoreGallery';

/** What the developers' gallery shows, one entry for each folder of the kit. */
export const galleries: Readonly<Record<string, ComponentType>> = {
  body: BodyGallery,
  'body-map': BodyMapGallery,
  care: CareGallery,
  calendar: CalendarGallery,
  charts: ChartsGallery,
  choices: ChoicesGallery,
  clock: ClockGallery,
  coach: CoachGallery,
  controls: ControlsGallery,
  docks: DocksGallery,
  exercise: ExerciseGallery,
  food: FoodGallery,
  'food-icons': FoodIconsGallery,
  guide: GuideGallery,
  header: HeaderGallery,
  history: SessionHistoryGallery,
  home: HomeGallery,
  keypad: KeypadGallery,
  language: LanguageGallery,
  list: ListGallery,
  mascot: MascotGallery,
  media: MediaGallery,
  menu: MenuGallery,
  page: PageGallery,
  places: PlacesGallery,
  plan: PlanGallery,
  progress: ProgressGallery,
  recap: RecapGallery,
  settings: SettingsGallery,
  'starting-lifts': StartingLiftsGallery,
  steps: StepsGallery,
  store: StoreGallery,
  strength: StrengthGallery,
  text: TextGallery,
  theme: ThemeGallery,
  tour: TourGallery,
  username: UsernameGallery,
  wod: WodGallery,
  workout: WorkoutGallery,
};
