/*
 * Switches one page between the user's recipes and their groceries. The recipes stay mounted while
 * hidden, whereas the groceries are mounted only when chosen and start afresh each time. The
 * page's scroller is held here, so the recipes can send it back to the top, and the groceries can
 * switch the page over to the recipes.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Segmented } from '../../../ui/controls/Segmented';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Groceries } from './Groceries';
import { MyRecipes } from './MyRecipes';

/**
 * Used twice, because the recipes sit in a wrapper of their own and the page's gap doesn't reach
 * inside it.
 */
const GAP = 14;

/** The user's own dishes, and what to buy for them. */
export function Recipes() {
  const { text } = useDisplay();
  const scroller = useRef<ScrollView>(null);
  const [part, setPart] = useState<'recipes' | 'groceries'>('recipes');
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={GAP}>
      <NavTitle
        title={text('وصفاتي والمشتريات', 'Recipes & groceries')}
        sub={text('محسوبة من مكوناتك ووزن الطبخة', 'Calculated from your ingredients and the cooked weight')}
      />
      <Segmented
        options={[
          { id: 'recipes', title: text('وصفاتي', 'My recipes') },
          { id: 'groceries', title: text('المشتريات', 'Groceries') },
        ]}
        value={part}
        onChange={setPart}
      />
      {/* Hidden, not gone: a recipe that is half typed waits until the user has looked at the groceries. */}
      <View style={part === 'recipes' ? { gap: GAP } : { display: 'none' }}>
        <MyRecipes onTop={() => scroller.current?.scrollTo({ y: 0, animated: false })} />
      </View>
      {part === 'groceries' && <Groceries onRecipes={() => setPart('recipes')} />}
    </DockedPage>
  );
}
