import { isCareFirst } from '@velmo/training-engine';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isPlanNeeded, PLAN_NEEDED_CODE, planFailure } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { usePlanBundles } from '../../store/use-plan-bundles';
import { IconButton } from '../../ui/controls/IconButton';
import { InlineAction } from '../../ui/controls/InlineAction';
import { Notice } from '../../ui/controls/Notice';
import { HeaderRow } from '../../ui/layout/HeaderRow';
import { WeekMediaDownload } from '../../ui/media/WeekMediaDownload';
import { goBack, linkTo } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { PlanNeeded } from '../../ui/plan/PlanNeeded';
import { PlanPause } from '../../ui/plan/PlanPause';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useLongWait } from '../../ui/use-long-wait';
import { Adjustments } from './adjust/Adjustments';
import { choicesFromLink } from './choices';
import { PlanList } from './list/PlanList';
import { NothingFits } from './NothingFits';
import { PlanSummary } from './PlanSummary';
import { RestDay } from './RestDay';
import { StartDock } from './StartDock';
import { type Builder, type BuilderLink, useBuilder } from './use-builder';

type Link = BuilderLink & { readonly focus?: string; readonly adjust?: string };

/** Today's workout before it starts, to be changed for this once. */
export function Generate() {
  const params = useLocalSearchParams() as Link;
  const [link] = useState(params);
  const { name } = useDisplay();
  const builder = useBuilder(link);
  const { lastErrorCode } = usePlanBundles();
  const { plan, decision, another } = builder;
  // There is no workout to adjust before that.
  const needsAccount =
    useAccountId() === null &&
    decision.kind === 'needsClarification' &&
    decision.questionCode === PLAN_NEEDED_CODE;
  // Gentle sessions are what care mode makes of them, whatever is chosen for lifting.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  const adjustments = !needsAccount && !isInCare && (
    <Adjustments key="adjustments" builder={builder} picksMuscles={link.focus === 'selected'} />
  );
  // Most come to see the exercises.
  const adjustsFirst = !plan || link.adjust === '1' || link.focus === 'selected';
  return (
    <DockedPage gap={20} header={<Header another={another} />} dock={plan && <StartDock plan={plan} />}>
      {another.hasFailed && (
        <Label subtle size={14} role="status" aria-live="polite">
          {name(planFailure(lastErrorCode))}
        </Label>
      )}
      {plan && decision.kind === 'workout' && <PlanSummary plan={plan} reasons={decision.reasons} />}
      {adjustsFirst && adjustments}
      {isInCare && isParticular(link) && <CareInstead />}
      <Body key="body" builder={builder} startsFolded={link.adjust === '1'} />
      {!adjustsFirst && adjustments}
    </DockedPage>
  );
}

/** Whoever comes from here wants other training than what is planned. */
const isParticular = ({ preset, style, muscles, focus }: Link): boolean =>
  [preset, style, muscles, focus].some((wish) => wish !== undefined);

/** They would look for it in vain in a care session. */
function CareInstead() {
  const { text } = useDisplay();
  return (
    <Notice
      text={text(
        'وضع العناية شغّال بدل تمرينك العادي. تحب الاتنين؟ عدّل وضع العناية واختار «مع تمريني العادي».',
        'Care mode is replacing your usual training. Want both? Edit Care mode and choose “Alongside my training”.',
      )}
    >
      <InlineAction title={text('وضع العناية', 'Care mode')} onPress={linkTo('/care')} />
    </Notice>
  );
}

function Header({ another }: Pick<Builder, 'another'>) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const isSlow = useLongWait(another.isOnItsWay);
  return (
    <HeaderRow
      start={
        <IconButton filled name="close" label={text('اقفل', 'Close')} onPress={() => goBack('/training')} />
      }
      title={text('تمرين النهارده', "Today's workout")}
      end={
        isSlow ? (
          <ActivityIndicator color={muted} />
        ) : (
          <IconButton
            filled
            name="shuffle"
            label={text('جهّز تمرين تاني', 'Make another workout')}
            onPress={another.ask}
          />
        )
      }
    />
  );
}

function Body({ builder, startsFolded }: { readonly builder: Builder; readonly startsFolded: boolean }) {
  const { text } = useDisplay();
  const { plan, choose, decision, request, edit, undoEdits } = builder;
  // The very same list until the plan changes.
  const [media, setMedia] = useState(() => (plan ? [plan] : []));
  if (plan && media[0] !== plan) setMedia([plan]);
  if (plan) {
    return (
      <View style={{ gap: 20 }}>
        {undoEdits && (
          <Notice
            text={text(
              'انت عدّلت التمرين ده، وهيفضل كده النهارده.',
              'You changed this workout. It stays that way today.',
            )}
          >
            <InlineAction
              icon="arrow-undo"
              title={text('ارجع لتمرين الخطة', 'Back to the planned workout')}
              onPress={undoEdits}
            />
          </Notice>
        )}
        <PlanList plan={plan} onEdit={edit} startsFolded={startsFolded} />
        <WeekMediaDownload plans={media} />
      </View>
    );
  }
  if (isPlanNeeded(decision)) {
    const onRegular = () => choose(choicesFromLink({}));
    return <PlanNeeded {...request} decision={decision} onRegular={onRegular} />;
  }
  if (decision.kind === 'rest') return <RestDay builder={builder} decision={decision} />;
  if (decision.kind === 'safetyStop') return <PlanPause decision={decision} />;
  return <NothingFits />;
}
