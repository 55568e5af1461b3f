import type { ComponentType } from 'react';
import { BodyMapGallery } from '../../ui/body-map/gallery';
import { ChartsGallery } from '../../ui/charts/gallery';
import { ControlsGallery } from '../../ui/controls/gallery';
import { SettingsGallery } from '../../ui/controls/settings-gallery';
import { ListGallery } from '../../ui/list/gallery';
import { MenuGallery } from '../../ui/menu/gallery';
import { PageGallery } from '../../ui/page/gallery';
import { TextGallery } from '../../ui/text/gallery';
import { ThemeGallery } from '../../ui/theme/gallery';
import { StoreGallery } from './StoreGallery';

/** What the developers' gallery shows, one entry for each folder of the kit. */
export const galleries: Readonly<Record<string, ComponentType>> = {
  'body-map': BodyMapGallery,
  charts: ChartsGallery,
  controls: ControlsGallery,
  list: ListGallery,
  menu: MenuGallery,
  page: PageGallery,
  settings: SettingsGallery,
  store: StoreGallery,
  text: TextGallery,
  theme: ThemeGallery,
};
