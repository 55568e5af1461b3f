import { useDisplay } from '../../display/display-context';
import { SCREENS } from '../../domain/navigation/screens';
import { EmptyState } from '../../ui/controls/EmptyState';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { openPath } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { TABS, type TabName } from './tabs';

/** A tab whose own screen isn't there yet. */
export function ComingTab({ name }: { readonly name: TabName }) {
  const { text } = useDisplay();
  const { title, glyph } = TABS[name];
  return (
    <Page title={text(title.ar, title.en)} edges={['top']}>
      <EmptyState icon={glyph} title={text('لسه مفيش حاجة هنا', 'Nothing here yet')} />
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

const OWN_PAGES = [
  ['account', 'person'],
  ['settings', 'settings'],
] as const;
