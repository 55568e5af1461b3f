import { localDay, number, textSettings } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import { localHour } from '../../domain/basics/clock/local-hour';
import { sparedDay } from '../../domain/training/plans/spared-day';
import { planForState } from '../../domain/training/plans/todays-plan';
import { planTimeText } from '../../domain/training/session-plan/plan-texts';
import { trainingToday } from '../../domain/training/week/today';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Button } from '../../ui/controls/Button';
import { HeroCard } from '../../ui/controls/HeroCard';
import { Pill } from '../../ui/controls/Pill';
import { Row } from '../../ui/layout/Row';
import { MascotAvatar } from '../../ui/mascot/MascotAvatar';
import { PictureStack } from '../../ui/media/PictureStack';
import { Page } from '../../ui/page/Page';
import { usePlan } from '../../ui/plan/use-plan';
import { AskKivo } from '../../ui/tab-header/AskKivo';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { TourAnchor } from '../../ui/tour/TourAnchor';
import { HomeScreen } from './HomeScreen';
import { HeroTitle } from './hero/HeroParts';
import { TodayHero } from './hero/TodayHero';
import { WorkoutFace } from './hero/WorkoutFace';
import { KivoGreeting } from './KivoGreeting';
import { Today } from './Today';

/**
 * Makes what Home's first draw needs and the user's data doesn't change, while that data is still being read. A module
 * is built when something of it is asked for, and the phone is slow to say how days and numbers are written.
 */
export function prepareHome(): readonly unknown[] {
  const now = new Date().toISOString();
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  const written = [localDay(now, timeZone), localHour(now, timeZone), number(0, textSettings().locale)];
  const rules = [countedText, trainingToday, planForState, sparedDay, planTimeText, usePlan];
  const frame = [HomeScreen, Page, TabHeader, AskKivo, MascotAvatar, Row];
  const card = [HeroCard, HeroTitle, Pill, Button, PictureStack, TourAnchor];
  return [...written, ...rules, ...frame, Today, KivoGreeting, LitMascot, TodayHero, WorkoutFace, ...card];
}
