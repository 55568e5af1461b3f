import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Notice } from '../../../ui/controls/Notice';
import { Segmented } from '../../../ui/controls/Segmented';
import { NavTitle } from '../../../ui/food/NavTitle';
import { Page } from '../../../ui/page/Page';
import { Groceries } from './Groceries';
import { MyRecipes } from './MyRecipes';
import type { Told } from './told';

/** The user's own dishes, and what to buy for them. */
export function Recipes() {
  const { text } = useDisplay();
  const [part, setPart] = useState<'recipes' | 'groceries'>('recipes');
  const [told, setTold] = useState<Told>();
  return (
    <Page edges={['bottom', 'left', 'right']} gap={14}>
      <NavTitle
        title={text('وصفاتي والمشتريات', 'Recipes & groceries')}
        sub={text('محسوبة من مكوناتك ووزن الطبخة', 'From your ingredients and cooked weight')}
      />
      <Segmented
        options={[
          { id: 'recipes', title: text('وصفاتي', 'My recipes') },
          { id: 'groceries', title: text('المشتريات', 'Groceries') },
        ]}
        value={part}
        onChange={setPart}
      />
      {told && <Notice tone={told.failed ? 'error' : 'success'} text={told.text} />}
      {part === 'recipes' ? (
        <MyRecipes onTell={setTold} />
      ) : (
        <Groceries onRecipes={() => setPart('recipes')} />
      )}
    </Page>
  );
}
