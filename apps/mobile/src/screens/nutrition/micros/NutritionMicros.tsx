/*
 * Builds the screen that compares a week of logged food, or the meal plan, with reference amounts.
 * The mode chosen at the top goes into useAssessed, whose result decides which notices appear and
 * feeds the list of nutrients. Nutrients orders and filters the rows through microRows and opens
 * NutrientSheet for the one that is tapped. One telemetry event is sent when the screen mounts,
 * with the count of flagged rows and of usable days at that moment; later mode changes send none.
 */
import { countMessage } from '@velmo/localisation';
import type { MicronutrientAssessment } from '@velmo/nutrition';
import { Fragment, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { Segmented } from '../../../ui/controls/Segmented';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { linkTo, openPath } from '../../../ui/open-path';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Page } from '../../../ui/page/Page';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { MicroRow } from './MicroRow';
import { isFlagged, microRows } from './micro-rows';
import { NutrientSheet } from './NutrientSheet';
import { ProteinQuality } from './ProteinQuality';
import { type MicrosMode, useAssessed } from './use-assessed';

/**
 * The sentences in TooFewDays spell out this number in both languages, so a change here needs a
 * change there. With 2 usable days the card shows, with 3 it goes.
 */
const ENOUGH_DAYS = 3;

/** The vitamins and minerals of a week's food, against what the user needs. */
export function NutritionMicros() {
  const { text } = useDisplay();
  const [mode, setMode] = useState<MicrosMode>('logged');
  // Decides only whether plan mode offers the button for building a plan; useAssessed reads the
  // plan by itself.
  const hasPlan = useAppState(({ nutritionPlan }) => nutritionPlan !== undefined);
  const { rows, usableDays, needsBody, missing, hasProtein } = useAssessed(mode);
  const isLogged = mode === 'logged';
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, of what the screen opens with
  useEffect(() => track('micros_opened', { flagged: rows.filter(isFlagged).length, days: usableDays }), []);
  // A missing age or sex takes precedence over too few days, so the two notices never show
  // together. The protein card and the report on missing data describe logged meals, so both are
  // held back in plan mode.
  return (
    <Page edges={['left', 'right', 'bottom']} gap={18}>
      <NavTitle
        title={text('فيتامينات ومعادن', 'Vitamins & minerals')}
        sub={text('آخر ٧ أيام • أكلك والمكملات', 'Last 7 days · food and supplements')}
      />
      <View style={{ gap: 10 }}>
        <Segmented
          value={mode}
          testID="micros.mode"
          options={[
            { id: 'logged', title: text('أكلي المسجّل', 'My logged food') },
            { id: 'plan', title: text('لو مشيت على الخطة', 'If I follow my plan') },
          ]}
          onChange={setMode}
        />
        <Label subtle size={13}>
          {text(
            'دي مقارنة بالكميات المرجعية حسب سنك ونوعك، مش تحليل دم.',
            'A comparison with the reference amounts for your age and sex, not a blood test.',
          )}
        </Label>
      </View>
      {needsBody && (
        <EmptyState
          mood="idle"
          icon="person"
          testID="micros.setup"
          body={text(
            'ضيف سنك ونوعك عشان نختار الكميات المرجعية المناسبة ليك.',
            'Add your age and sex so we can pick the right reference amounts.',
          )}
          primary={text('ضيف السن والنوع', 'Add age and sex')}
          onPrimary={() => openPath('/nutrition-setup', { step: 'body' })}
        />
      )}
      {isLogged && !needsBody && usableDays < ENOUGH_DAYS && <TooFewDays days={usableDays} />}
      {!isLogged && !hasPlan && (
        <Button
          title={text('اعمل خطة أكل', 'Build a meal plan')}
          onPress={() => openPath('/nutrition-plan')}
        />
      )}
      {isLogged && hasProtein && <ProteinQuality />}
      <Nutrients assessed={rows} missing={isLogged ? missing : undefined} />
      <Onward />
      <Label subtle center size={13}>
        {text(
          'ده تقدير مش تحليل دم. لو عندك أعراض أو مرض، اعمل تحليل. واسأل دكتور قبل ما تاخد مكملات بجرعات عالية.',
          'This is an estimate, not a blood test. If you have symptoms or an illness, get tested. Ask a doctor before you take high-dose supplements.',
        )}
      </Label>
    </Page>
  );
}

function TooFewDays({ days }: { readonly days: number }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Zero has a sentence of its own, which explains what makes a day count. Otherwise countMessage
  // supplies number and noun together, as in "only 1 day".
  return (
    <Section tone="raised">
      <Label>
        {days === 0
          ? text(
              'عشان نقارن، محتاجين ٣ أيام على الأقل كل أكلها متسجّل. اليوم اللي سعراته أقل بكتير من هدفك مش بيتحسب، والنهارده بيتحسب لما يخلص.',
              "To compare, we need at least 3 days with all your food logged. A day far below your calorie target doesn't count, and today counts once it's over.",
            )
          : filled(
              'الأيام اللي أكلها متسجّل كفاية: {days}. محتاجين ٣ على الأقل عشان نقارن، وحتى ساعتها مش هنقدر نقول أكلك المعتاد فيه كفاية من كل عنصر ولا لأ.',
              "Your food log is complete enough on only {days}. We need at least 3 to compare, and even then we can't tell whether you usually get enough of each nutrient.",
              { days: countMessage('days', days, locale) },
            )}
      </Label>
    </Section>
  );
}

type NutrientsProps = {
  readonly assessed: readonly MicronutrientAssessment[];
  /**
   * Undefined in plan mode, which keeps the note on unknown foods out of the sheet.
   */
  readonly missing: ReturnType<typeof useAssessed>['missing'] | undefined;
};

function Nutrients({ assessed, missing }: NutrientsProps) {
  const { text } = useDisplay();
  const [showsAll, setShowsAll] = useState(false);
  // Holds the whole assessment that was tapped, not its key; undefined means the sheet is closed.
  const [selected, setSelected] = useState<MicronutrientAssessment>();
  // Comes after the hooks, since React needs them in the same order on each render. The component
  // stays mounted while it draws nothing, so showsAll survives an empty list.
  if (assessed.length === 0) return null;
  // The sheet sits beside the list and not in each row, so one instance serves them all. Dividers
  // go before each row but the first, which leaves none at either end: 12 rows get 11.
  return (
    <View style={{ gap: 8 }}>
      <Section>
        {microRows(assessed, showsAll).map((row, place) => (
          <Fragment key={row.nutrient}>
            {place > 0 && <Divider />}
            <MicroRow row={row} onPress={() => setSelected(row)} />
          </Fragment>
        ))}
      </Section>
      <Button
        compact
        variant="ghost"
        testID="micros.all"
        title={
          showsAll
            ? text('الأساسية بس', 'Key nutrients only')
            : text('كل الفيتامينات والمعادن', 'All vitamins & minerals')
        }
        onPress={() => setShowsAll(!showsAll)}
      />
      <NutrientSheet row={selected} missing={missing} onClose={() => setSelected(undefined)} />
    </View>
  );
}

function Onward() {
  const { text } = useDisplay();
  // linkTo runs during render and hands back the press handler, unlike openPath, which is wrapped
  // in an arrow function so that it runs on the press.
  return (
    <View style={{ gap: 10 }}>
      <Button
        secondary
        icon="bulb-outline"
        title={text('ملخص الأسبوع ونصايح', 'Weekly summary and tips')}
        onPress={linkTo('/nutrition-insights')}
      />
      <Button
        secondary
        icon="medkit-outline"
        title={text('مكملاتي', 'My supplements')}
        onPress={linkTo('/supplements')}
      />
    </View>
  );
}
