/*
 * Draws the CrossFit settings as a group of rows that show their present value and unfold to the
 * controls for it. The values come from the `athlete` passed in, and each control gives its
 * `change` a function that works on the newest profile. The result returns as new props, so the
 * only state held here is which row is open. Equipment isn't part of the profile, so its row gets
 * `save` instead.
 */
import type { LocalizedText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { CROSSFIT_SKILLS, crossfitSettings, type ResolvedCrossfitSettings } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { SKILL_LABELS } from '../../../domain/training/crossfit/crossfit-kit';
import {
  crossfitDays,
  FEWEST_CROSSFIT_DAYS,
  MOST_CROSSFIT_DAYS,
  setCrossfitDays,
  toggleCrossfitSkill,
  withCrossfitSettings,
} from '../../../domain/training/crossfit/settings-changes';
import { SettingRow } from '../../../ui/choices/SettingRow';
import { Chip } from '../../../ui/controls/Chip';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Segmented } from '../../../ui/controls/Segmented';
import { Stepper } from '../../../ui/controls/Stepper';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Row } from '../../../ui/layout/Row';
import { RowGroup } from '../../../ui/menu/NavRow';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Crossfitter } from '../use-crossfit';
import { BoxKitRow } from './BoxKitRow';

/**
 * The rows that unfold. The switch for a place to run is missing because it is worked directly,
 * without opening.
 */
type RowId = 'days' | 'focus' | 'movement' | 'skills' | 'kit';

/** How CrossFit is planned for the user. */
export function Settings({ athlete }: { readonly athlete: Crossfitter }) {
  const { locale, name, text } = useDisplay();
  const { muted } = useTheme();
  const filled = useFilledText();
  // One value serves all rows, so at most one is open at a time; undefined means that all are
  // closed.
  const [openRow, setOpenRow] = useState<RowId>();
  // `profile` and `settings` are for display. The changes below start from the `newest` profile
  // they are given, because the one of this render may be out of date by the time they are
  // applied.
  const { profile, settings, change } = athlete;
  // `skills` is a set with the defaults already filled in. Toggling a skill therefore passes along
  // the resolved skills of the newest profile, so that the toggle starts from what those settings
  // amount to and not from an empty choice.
  const { focus, movementStyle, runSpace, skills } = settings;
  // The row and its stepper both show the days as `crossfitDays` gives them, not the raw
  // `daysPerWeek` of the profile.
  const days = crossfitDays(profile.daysPerWeek);
  // Gives a row its share of the common `openRow` state; it is spread into each row that unfolds.
  const row = (id: RowId) => ({
    isOpen: id === openRow,
    // With 'days' open, a press on 'focus' stores 'focus', which also closes 'days'. A second
    // press on 'focus' stores undefined and leaves all rows closed.
    onPress: () => setOpenRow(id === openRow ? undefined : id),
  });
  // Used twice: as the title of the row and as the label of the stepper inside it.
  const daysTitle = text('عدد التمارين في الأسبوع', 'Workouts a week');
  return (
    <>
      <SectionTitle size={20} title={text('الإعدادات', 'Settings')} />
      <RowGroup>
        <SettingRow {...row('days')} icon="calendar" title={daysTitle} value={number(days, locale)}>
          <Row>
            <Stepper
              label={daysTitle}
              value={days}
              min={FEWEST_CROSSFIT_DAYS}
              max={MOST_CROSSFIT_DAYS}
              onChange={(next) => change((newest) => setCrossfitDays(newest, next))}
            />
          </Row>
        </SettingRow>
        <SettingRow
          {...row('focus')}
          icon="locate"
          title={text('التركيز', 'Focus')}
          value={name(FOCUS_NAMES[focus])}
        >
          <Segmented
            onCard
            options={FOCUSES.map((id) => ({ id, title: name(FOCUS_NAMES[id]) }))}
            value={focus}
            onChange={(id) => change((newest) => withCrossfitSettings(newest, { focus: id }))}
          />
        </SettingRow>
        <SettingRow
          {...row('movement')}
          icon="body"
          title={text('نوع الحركة', 'Movement')}
          value={name(MOVEMENT_STYLE_NAMES[movementStyle])}
        >
          <Row wrap>
            {MOVEMENT_STYLES.map((id) => (
              <Chip
                key={id}
                title={name(MOVEMENT_STYLE_NAMES[id])}
                selected={id === movementStyle}
                onPress={() => change((newest) => withCrossfitSettings(newest, { movementStyle: id }))}
              />
            ))}
          </Row>
        </SettingRow>
        <ToggleRow
          icon="walk"
          color={muted}
          title={text('عندي مكان أجري فيه', 'I have somewhere to run')}
          subtitle={text(
            'شارع أو تراك أو مشاية. لو مفيش، بنبدّل الجري بتجديف أو عجلة.',
            'Street, track or treadmill. If you have none of these, you row or cycle instead.',
          )}
          value={runSpace}
          onValueChange={(has) => change((newest) => withCrossfitSettings(newest, { runSpace: has }))}
        />
        <SettingRow
          {...row('skills')}
          icon="ribbon"
          title={text('الحركات اللي بتعرف تعملها', 'Movements you can do')}
          value={filled('{n} من {total}', '{n} of {total}', {
            n: skills.size,
            total: CROSSFIT_SKILLS.length,
          })}
        >
          <Label subtle size={13}>
            {text(
              'الحركة اللي ما اخترتهاش بنبدّلها بأسهل منها.',
              "Movements you haven't chosen are swapped for easier ones.",
            )}
          </Label>
          <Row wrap>
            {CROSSFIT_SKILLS.map((skill) => (
              <Chip
                key={skill}
                title={name(SKILL_LABELS[skill])}
                selected={skills.has(skill)}
                onPress={() =>
                  change((newest) => toggleCrossfitSkill(newest, skill, crossfitSettings(newest).skills))
                }
              />
            ))}
          </Row>
        </SettingRow>
        <BoxKitRow {...row('kit')} save={athlete.save} />
      </RowGroup>
    </>
  );
}

/**
 * Keyed by the type of the resolved setting, so a focus without a name here doesn't compile.
 */
const FOCUS_NAMES: Readonly<Record<ResolvedCrossfitSettings['focus'], LocalizedText>> = Object.freeze({
  balanced: { ar: 'متوازن', en: 'Balanced' },
  strength: { ar: 'قوة', en: 'Strength' },
  engine: { ar: 'نَفَس', en: 'Stamina' },
  gymnastics: { ar: 'جمباز', en: 'Gymnastics' },
});
/**
 * The order of the segments on screen. Unlike the names above, this list isn't checked for
 * completeness: a focus that is added there but not here can't be chosen.
 */
const FOCUSES = ['balanced', 'strength', 'engine', 'gymnastics'] as const;

/**
 * As with the focus, the type demands a name for each style. A user has one style at a time, so
 * its name is also the value of the row.
 */
const MOVEMENT_STYLE_NAMES: Readonly<Record<ResolvedCrossfitSettings['movementStyle'], LocalizedText>> =
  Object.freeze({
    standard: { ar: 'عادي', en: 'Standard' },
    low_impact: { ar: 'خفيف على المفاصل', en: 'Easy on the joints' },
    no_running: { ar: 'من غير جري', en: 'No running' },
    no_jumping: { ar: 'من غير نط', en: 'No jumping' },
  });
/**
 * The order of the chips. `as const` keeps the ids as literal types, which lets them index the
 * names and be stored as a setting without a cast. A new style has to be added by hand here too.
 */
const MOVEMENT_STYLES = ['standard', 'low_impact', 'no_running', 'no_jumping'] as const;
