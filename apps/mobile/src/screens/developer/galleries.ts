import type { ComponentType } from 'react';
import { ControlsGallery } from '../../ui/controls/gallery';
import { MenuGallery } from '../../ui/menu/gallery';
import { PageGallery } from '../../ui/page/gallery';
import { TextGallery } from '../../ui/text/gallery';
import { ThemeGallery } from '../../ui/theme/gallery';

/** What the developers' gallery shows, one entry for each folder of the kit. */
export const galleries: Readonly<Record<string, ComponentType>> = {
  controls: ControlsGallery,
  menu: MenuGallery,
  page: PageGallery,
  text: TextGallery,
  theme: ThemeGallery,
};
