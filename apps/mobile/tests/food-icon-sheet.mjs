import { createElement as e } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { FoodIcon } from '../src/ui/food-icons/FoodIcon';
import { FOOD_ICON_IDS } from '../src/ui/food-icons/food-icons';
import { velmoThemes } from '../src/ui/theme/palettes';

/** A page with the icons named, or all, large and as in a list, on both badges. */
export function foodIconSheet(ids) {
  const style = { display: 'flex', flexWrap: 'wrap', gap: 8, font: '12px sans-serif', background: '#999' };
  return renderToStaticMarkup(e('body', { style }, (ids.length > 0 ? ids : FOOD_ICON_IDS).map(specimen)));
}

function specimen(id) {
  return e('figure', { key: id, style: { margin: 0, width: 298 } }, [
    e('div', { key: 'badges', style: { display: 'flex' } }, [
      badge(id, 'light', 123),
      badge(id, 'dark', 123),
      e('div', { key: 'small' }, [badge(id, 'light', 41), badge(id, 'dark', 41)]),
    ]),
    e('figcaption', { key: 'name' }, id),
  ]);
}

/** The icon takes 78% of its badge, as in the app. */
function badge(id, theme, points) {
  const circle = {
    display: 'grid',
    placeItems: 'center',
    width: points,
    height: points,
    borderRadius: points,
  };
  const style = { ...circle, background: velmoThemes[theme].foodBadge };
  return e('div', { key: theme, style }, e(FoodIcon, { id, size: Math.round(0.78 * points) }));
}
