import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import type { ExerciseGroup, PlanBlock, SessionPlan } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { formatSuggestedLoad } from '../../../domain/basics/units/load-units';
import { loadKindOf } from '../../../domain/training/exercises/how-to-log';
import { LOAD_WORDS } from '../../../domain/training/exercises/load-words';
import { blockSummary, blockTitle } from '../../../domain/training/session-plan/block-summary';
import { planHasParts } from '../../../domain/training/session-plan/part-headers';
import { partPlace } from '../../../domain/training/session-plan/part-place';
import {
  isOptionalBlock,
  isSkippablePart,
  withoutExtraPart,
} from '../../../domain/training/session-plan/plan-parts';
import {
  extraPartMinutes,
  wodFormatText,
  wodMovementText,
} from '../../../domain/training/session-plan/plan-texts';
import { useAppState } from '../../../store/app-context';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { PlanPartHeader } from '../../../ui/plan/PlanPartHeader';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { LoadSourceTag } from '../../../ui/workout/LoadSourceTag';
import { PlanRow } from './PlanRow';

export type BlockEntryProps = {
  readonly plan: SessionPlan;
  readonly index: number;
  /** The exercise with what its sets will ask for. */
  readonly asked: PlanBlock;
  readonly groups: readonly ExerciseGroup[];
  readonly onEdit: (plan: SessionPlan) => void;
  readonly onMenu: () => void;
};

/** An exercise in its part of the plan and in its round. */
export function BlockEntry({ plan, index, asked, groups, onEdit, onMenu }: BlockEntryProps) {
  const { locale, name, text } = useDisplay();
  const block = plan.blocks[index];
  const subtitle = useSubtitle(plan, asked);
  if (!block) return null;
  const { exerciseId, loadSuggestion } = block;
  const group = groups.find(({ exerciseIds }) => exerciseIds.includes(exerciseId));
  const isWod = wodMovementText(plan, block, text, locale) !== null;
  const before = plan.blocks[index - 1];
  return (
    <View style={{ gap: 8 }}>
      {planHasParts(plan.blocks) && <PartHeader plan={plan} index={index} onEdit={onEdit} />}
      {group?.exerciseIds[0] === exerciseId && <GroupMark group={group} />}
      <InGroup
        isMember={group !== undefined}
        goesOn={group?.exerciseIds.includes(before?.exerciseId ?? '') === true}
      >
        <PlanRow
          exerciseId={exerciseId}
          title={isWod ? exerciseTitle(exerciseId, name) : blockTitle(block, name, locale)}
          subtitle={subtitle}
          tag={<LoadSourceTag suggestion={loadSuggestion} />}
          onMenu={onMenu}
        />
      </InGroup>
    </View>
  );
}

/** What a set asks for, with what its load means. */
function useSubtitle(plan: SessionPlan, block: PlanBlock): string {
  const { locale, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const equipment = useAppState((state) => state.equipment);
  const { exerciseId, suggestedLoadKg } = block;
  const exercise = exerciseById(exerciseId);
  const movement = wodMovementText(plan, block, text, locale);
  if (movement !== null) {
    if (suggestedLoadKg === null || !exercise) return movement;
    const load = formatSuggestedLoad(suggestedLoadKg, unit, exercise.loadSemantics, text, (value) =>
      number(value, locale),
    );
    return `${movement} • ${load}`;
  }
  const summary = blockSummary(block, text, locale, unit);
  const kind = exercise ? loadKindOf(exercise, equipment) : 'unknown';
  const { suffix } = LOAD_WORDS[kind];
  if (!suffix || !suggestedLoadKg || kind === 'plateLoadedPerSide') return summary;
  return summary.replace(' • ', ` ${text(suffix.ar, suffix.en)} • `);
}

function PartHeader({ plan, index, onEdit }: Pick<BlockEntryProps, 'plan' | 'index' | 'onEdit'>) {
  const { locale, text } = useDisplay();
  const block = plan.blocks[index];
  if (!block) return null;
  const { role } = block;
  const place = partPlace(plan, index);
  const isOptional = !place.care && isSkippablePart(plan, block);
  return (
    <PlanPartHeader
      {...place}
      detail={place.wod ? wodFormatText(plan, text, locale) : undefined}
      optional={isOptional}
      minutes={!place.care && role && isOptionalBlock(block) ? extraPartMinutes(plan, role) : undefined}
      onSkip={isOptional && role ? () => onEdit(withoutExtraPart(plan, role)) : undefined}
    />
  );
}

function GroupMark({ group: { kind, exerciseIds } }: { readonly group: ExerciseGroup }) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  const color = accentInk(theme);
  return (
    <Row style={{ gap: 8, paddingTop: 4 }}>
      <Icon name="repeat" size={16} color={color} />
      <Label bold size={13} color={color} style={{ flex: 1 }}>
        {kind === 'superset'
          ? text(
              'سوبرسِت: تمرينين ورا بعض، والراحة بعدهم',
              'Superset: two exercises one after the other, then rest',
            )
          : filled(
              'دايرة: {exercises} ورا بعض، والراحة بعد الجولة',
              'Circuit: {exercises} in a row, rest after the round',
              { exercises: countMessage('exercises', exerciseIds.length, locale) },
            )}
      </Label>
    </Row>
  );
}

type InGroupProps = {
  readonly isMember: boolean;
  /** The row before belongs to it too. */
  readonly goesOn: boolean;
  readonly children: React.ReactNode;
};

/** The bar beside the exercises of a round runs on between them. */
function InGroup({ isMember, goesOn, children }: InGroupProps) {
  const { rtl } = useDisplay();
  const color = accentInk(useTheme());
  if (!isMember) return children;
  const side = rtl ? 'right' : 'left';
  return (
    <View style={rtl ? { paddingRight: 12 } : { paddingLeft: 12 }}>
      <View
        style={{
          position: 'absolute',
          [side]: 0,
          top: goesOn ? -8 : 0,
          bottom: 0,
          width: 3,
          borderRadius: 2,
          backgroundColor: color,
        }}
      />
      {children}
    </View>
  );
}
