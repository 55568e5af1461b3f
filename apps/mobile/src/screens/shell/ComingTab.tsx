import { useDisplay } from '../../display/display-context';
import { EmptyState } from '../../ui/controls/EmptyState';
import { Page } from '../../ui/page/Page';
import { TABS, type TabName } from './tabs';

/** A tab whose own screen isn't there yet. */
export function ComingTab({ name }: { readonly name: TabName }) {
  const { text } = useDisplay();
  const { title, glyph } = TABS[name];
  return (
    <Page title={text(title.ar, title.en)} edges={['top']}>
      <EmptyState icon={glyph} title={text('لسه مفيش حاجة هنا', 'Nothing here yet')} />
    </Page>
  );
}
