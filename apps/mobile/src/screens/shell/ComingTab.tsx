/*
 * Draws a placeholder page for a tab, with its title and icon looked up by name in TABS. The empty
 * state sits inside that tab's tour anchor, so the tour finds its target here as well. The profile
 * tab also gets menu rows for the pages that can be opened already.
 */
import { useDisplay } from '../../display/display-context';
import { TOUR_ANCHORS } from '../../domain/guide/tour-stops';
import { SCREENS } from '../../domain/navigation/screens';
import { EmptyState } from '../../ui/controls/EmptyState';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { openPath } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { TourAnchor } from '../../ui/tour/TourAnchor';
import { TABS, type TabName } from './tabs';

/** A tab whose own screen isn't there yet. */
export function ComingTab({ name }: { readonly name: TabName }) {
  const { text } = useDisplay();
  const { title, glyph } = TABS[name];
  return (
    <Page
      edges={['top']}
      header={<TabHeader title={name === 'index' ? undefined : text(title.ar, title.en)} />}
    >
      <TourAnchor testID={ANCHORS[name]}>
        <EmptyState icon={glyph} title={text('لسه مفيش حاجة هنا', 'Nothing here yet')} />
      </TourAnchor>
      {name === 'profile' && <OwnPages />}
    </Page>
  );
}

/** What is about the user and stands already. */
function OwnPages() {
  const { text } = useDisplay();
  return (
    <MenuCard>
      {OWN_PAGES.map(([path, icon]) => {
        const { ar, en } = SCREENS[path].title;
        return <MenuRow key={path} icon={icon} title={text(ar, en)} onPress={() => openPath(`/${path}`)} />;
      })}
    </MenuCard>
  );
}

/**
 * The Record type makes a tab without an anchor a compile error. Standing below the component is
 * fine, since it is read only when a tab is drawn, after the module has run.
 */
const ANCHORS: Readonly<Record<TabName, string>> = {
  index: TOUR_ANCHORS.homeToday,
  training: TOUR_ANCHORS.trainContext,
  food: TOUR_ANCHORS.foodLog,
  progress: TOUR_ANCHORS.progressStreak,
  profile: TOUR_ANCHORS.youIdentity,
};

/**
 * The literal types from “as const” let each path index SCREENS. A path is also the row's key, so
 * it may be listed once only.
 */
const OWN_PAGES = [
  ['account', 'person'],
  ['settings', 'settings'],
] as const;
