/*
 * Runs the kit of the current place: status counts, a tip, the grid of areas, and a searchable
 * list. Availability and areas are derived from the store, and the changes go back through update,
 * after which all parts are drawn from the new state. Search and filter live here and exclude each
 * other, since setting one clears the other. The list is memoised and slow to draw, so its
 * callbacks, its groups and its availability are kept stable, and it gets search and filter as
 * deferred values.
 */
import type { EquipmentArea, EquipmentStatus } from '@velmo/contracts';
import { equipmentAreas } from '@velmo/exercise-catalog';
import { interpolateMessage } from '@velmo/localisation';
import { useCallback, useDeferredValue, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  type AreaSwitch,
  equipmentNow,
  withBusyToggled,
  withKitStatus,
} from '../../domain/person/places/kit-changes';
import { areaCounts, kitGroups, statusCounts } from '../../domain/person/places/kit-view';
import { useAppActions, useAppState } from '../../store/app-context';
import { ExplainLink } from '../../ui/guide/ExplainLink';
import { InlineTip } from '../../ui/guide/InlineTip';
import { Row } from '../../ui/layout/Row';
import { SearchField } from '../../ui/list/SearchField';
import { EquipmentAreaGrid } from '../../ui/places/EquipmentAreaGrid';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { KitList } from './KitList';
import { StatusCounts } from './StatusCounts';

export type KitSectionProps = {
  /** What the place is called. */
  readonly title: string;
  /**
   * Chooses the wording of the tip and nothing else.
   */
  readonly isFirstRun: boolean;
  /**
   * Comes from the screen because this section is mounted anew for each place, which would lose
   * anything the switch remembers.
   */
  readonly switchArea: AreaSwitch;
  /** Only some items are listed now, from this height of the page on. */
  readonly onFilter: (y: number) => void;
};

/** What the place has: its areas, and the kit in them. */
export function KitSection({ title, isFirstRun, switchArea, onFilter }: KitSectionProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const placed = useAppState(({ equipment, sessions, timezone }) => ({ equipment, sessions, timezone }));
  const [search, setSearch] = useState('');
  const [filter, setFilter] = useState<EquipmentStatus>();
  // Memoised on the stored data, so typing in the search field doesn't give the list a new
  // availability object.
  const availability = useMemo(() => equipmentNow(placed, new Date().toISOString()).availability, [placed]);
  // Without the stable list the groups below could be built again on each render, and the memoised
  // list would be drawn with every letter.
  const areas = useStableAreas(equipmentAreas(placed.equipment));
  const groups = useMemo(() => kitGroups(areas), [areas]);

  // The change is worked out from the state that update hands in, not from the one last rendered.
  // So the callback depends on update alone and stays the same function for the rows.
  const onStatus = useCallback(
    (id: string, status: EquipmentStatus) =>
      isSaved(update((state) => withKitStatus(state, id, status, new Date().toISOString()))),
    [update],
  );
  // The updater decides between marking and freeing from the state it gets, so the row has only to
  // name the item.
  const onBusy = useCallback(
    (id: string) => isSaved(update((state) => withBusyToggled(state, id, new Date().toISOString()))),
    [update],
  );
  // Not memoised like the two above, as it goes to the area grid and not to the rows.
  const toggleArea = (area: EquipmentArea) =>
    update((state) => ({ ...state, equipment: switchArea(state.equipment, area) }));
  // Choosing a filter empties the search, because the list puts a search before a filter and would
  // otherwise go on showing the results.
  const changeFilter = useCallback((next: EquipmentStatus | undefined) => {
    setFilter(next);
    setSearch('');
  }, []);
  // A ref and not state, since the heights are needed only at the moment of a tap and measuring
  // them shouldn't cause a render.
  const listTop = useRef({ section: 0, list: 0 });
  // Each height is measured from the parent, so the two are added: a section at 400 with its list
  // at 650 scrolls to 1050. Clearing the filter doesn't scroll.
  const filterFromCounts = (next: EquipmentStatus | undefined) => {
    changeFilter(next);
    // The list lies far below what was tapped.
    if (next) onFilter(listTop.current.section + listTop.current.list);
  };
  // The other half of the rule that only one of the two is set. Emptying the field leaves the
  // filter alone.
  const changeSearch = (next: string) => {
    setSearch(next);
    if (next !== '') setFilter(undefined);
  };
  // Stable, because it goes to the memoised list.
  const showAll = useCallback(() => changeFilter(undefined), [changeFilter]);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        listTop.current.section = nativeEvent.layout.y;
      }}
      style={{ gap: 20 }}
    >
      <StatusCounts counts={statusCounts(availability, areas)} filter={filter} onFilter={filterFromCounts} />
      <FirstTip isFirstRun={isFirstRun} />
      <View style={{ gap: 12 }}>
        <AreasHeading title={title} />
        <EquipmentAreaGrid areas={areas} counts={areaCounts(availability)} onToggle={toggleArea} />
      </View>
      <View
        onLayout={({ nativeEvent }) => {
          listTop.current.list = nativeEvent.layout.y;
        }}
        style={{ gap: 12 }}
      >
        <SearchField
          label={text('دوّر على جهاز', 'Search equipment')}
          placeholder={text('دوّر على جهاز: سميث…', 'Find equipment: Smith…')}
          value={search}
          onChange={changeSearch}
        />
        <KitList
          // Long lists follow a moment later, so that neither a letter nor a tap waits for them.
          search={useDeferredValue(search)}
          filter={useDeferredValue(filter)}
          groups={groups}
          availability={availability}
          onStatus={onStatus}
          onBusy={onBusy}
          onShowAll={showAll}
        />
      </View>
    </View>
  );
}

/** The same list for as long as it holds the same areas. */
function useStableAreas(areas: readonly EquipmentArea[]): readonly EquipmentArea[] {
  const [held, setHeld] = useState(areas);
  // Compared by content and order, so a new array with the same areas in the same order gives back
  // the one already held.
  if (held.join() === areas.join()) return held;
  // Setting state while rendering makes React run this component again at once. That ends after
  // one more pass, since the held list then equals the new one.
  setHeld(areas);
  return areas;
}

/**
 * Both wordings have the same id, so to InlineTip they are one tip. On the first run it asks to
 * untick what is missing; later it explains items the user isn't sure about.
 */
function FirstTip({ isFirstRun }: { readonly isFirstRun: boolean }) {
  const { text } = useDisplay();
  if (isFirstRun) {
    return (
      <InlineTip
        id="equipment.first"
        body={text(
          'حطّينا علامة على الأجهزة المعتادة. شيل العلامة من على اللي مش موجود.',
          "We ticked the usual equipment. Just untick what isn't there.",
        )}
      />
    );
  }
  return (
    <InlineTip
      id="equipment.first"
      title={text('مش متأكد من جهاز؟ سيبه زي ما هو.', 'Not sure about a machine? Leave it as it is.')}
      body={text(
        'الجهاز مش هيدخل تمارينك غير لما تختار «موجود».',
        'A machine stays out of your workouts until you mark it “Available”.',
      )}
    />
  );
}

/**
 * The place's name goes into the question as a parameter, so each language can put it where its
 * grammar needs it.
 */
function AreasHeading({ title }: { readonly title: string }) {
  const { locale, text } = useDisplay();
  return (
    <View>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <Label bold size={20} role="heading" style={{ flexShrink: 1 }}>
          {interpolateMessage(text('إيه اللي في {title}؟', "What's at {title}?"), { title }, locale)}
        </Label>
        <ExplainLink
          label={text('ليه؟', 'Why?')}
          title={text('الأقسام والأجهزة', 'Areas and equipment')}
          okLabel={text('تمام', 'OK')}
          lines={[
            text(
              'بنختار تمارين لأجهزتك بس. لو قفلت قسم هنا، هنعتبر أجهزته مش موجودة وهتختفي من القايمة.',
              'We only pick exercises for equipment you have. If you turn an area off, we count its equipment as missing and hide it from the list.',
            ),
            text(
              'لما تشغّل قسم، علّم على الموجود. في البيسين والكروس فت والباور ليفتنج والسترونج مان هتلاقي الأساسيات متعلّم عليها.',
              "When you turn an area on, tick what's there. For the pool, CrossFit, powerlifting and strongman, the basic equipment is ticked for you.",
            ),
            text(
              'تمارين السباحة مش بتظهر غير لو اخترت البيسين هنا.',
              'To see swimming exercises, choose the pool here.',
            ),
            text(
              'الجهاز اللي عليه «مش متأكد» مش هيدخل تمارينك غير لما تختار «موجود».',
              'Equipment marked “Not sure” stays out of your workouts until you mark it “Available”.',
            ),
            text(
              '«مشغول دلوقتي» (دوس مطوّل على الجهاز أو دوس على الساعة اللي جنبه) بيشيل الجهاز من التمرين ده بس، وبيرجّعه لما التمرين يخلص أو بعد ٨ ساعات بالكتير.',
              "To mark an item as “Busy now”, press and hold it, or tap its clock. It's left out of this workout only. The mark goes away after the workout, or after 8 hours at the latest.",
            ),
          ]}
        />
      </Row>
      <Label subtle size={15}>
        {text(
          'شغّل الأقسام اللي في المكان ده بس. أجهزة القسم المقفول مش هتدخل تمارينك.',
          "Turn on only the areas this place has. Equipment in an area that's off stays out of your workouts.",
        )}
      </Label>
    </View>
  );
}
