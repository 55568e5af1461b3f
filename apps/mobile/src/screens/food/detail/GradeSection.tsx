import { type FoodRecord, healthierAlternatives, type LetteredFood } from '@velmo/nutrition';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { allowedFoods } from '../../../domain/nutrition/foods/allowed-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { foodName } from '../../../ui/food/food-name';
import { GRADE_COLORS } from '../../../ui/food/grade-letter';
import { WhySheet } from '../../../ui/guide/WhySheet';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLater } from '../../../ui/use-later';
import type { LogTarget } from '../use-log-target';

export type GradeSectionProps = {
  readonly food: FoodRecord;
  readonly grade: LetteredFood;
  readonly onward: LogTarget['onward'];
};

/** How healthy the food is, why, and what would be healthier in its place. */
export function GradeSection({ food, grade, onward }: GradeSectionProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { grade: letter, label, reasons } = grade;
  const [isAsking, setIsAsking] = useState(false);
  const swaps = useSwaps(food, letter);
  const why = filled('ليه {letter}؟', 'Why {letter}?', { letter });
  return (
    <Section>
      <Row style={{ gap: 14 }}>
        <LetterDisc letter={letter} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label size={17} weight="semibold">
            {name(label)}
          </Label>
          <Label subtle size={13}>
            {text(
              'تقييمنا لـ١٠٠ جم من الأكلة دي، مش لأكلك كله',
              'Our grade for 100 g of this food, not for everything you eat',
            )}
          </Label>
        </View>
      </Row>
      <Scale letter={letter} />
      <Row style={{ flexWrap: 'wrap', gap: 6 }}>
        {reasons.map((reason) => (
          <QuietPill
            key={reason.code}
            tone={reason.effect === '+' ? 'success' : 'muted'}
            icon={reason.effect === '+' ? 'add-circle-outline' : 'remove-circle-outline'}
            title={name(reason)}
          />
        ))}
      </Row>
      <Row>
        <TextLink
          icon="help-circle"
          title={why}
          role="button"
          testID="food-detail.why-grade"
          onPress={() => setIsAsking(true)}
        />
        <WhySheet
          id="foodGrade"
          testID="food-detail.why-grade-sheet"
          visible={isAsking}
          onClose={() => setIsAsking(false)}
          title={why}
          numbers={reasons.map((reason) => ({
            label: name(reason),
            value: reason.effect === '+' ? '+' : '−',
          }))}
          tip={
            grade.confidence === 'low'
              ? text(
                  'بعض القيم ناقصة، فالتقييم تقريبي.',
                  'Some values are missing, so this grade is approximate.',
                )
              : undefined
          }
          extra={
            <Label subtle size={13}>
              {text(
                'ده تقييمنا احنا لكل ١٠٠ جم بقواعد ثابتة، مش مقياس صحي رسمي. وعدد المرات اللي بنقترحه للأكلة دي فكرة عامة، مش قاعدة للكل. حجم الحصة وباقي أكلك بيفرقوا.',
                'This is our own grade per 100 g, by fixed rules, not an official health rating. Our advice on how often to eat this food is a hint, not a rule for everybody. Your portion and the rest of your food count too.',
              )}
            </Label>
          }
        />
      </Row>
      {swaps.length > 0 && (
        <>
          <Label weight="semibold">
            {text('بدايل أحسن لصحتك في نفس الوجبة', 'Healthier swaps for the same meal')}
          </Label>
          <Row wrap>
            {swaps.map((swap) => (
              <Chip
                key={swap.food.id}
                title={`${swap.grade.grade} · ${foodName(swap.food, locale)}`}
                onPress={() => openPath('/food-detail', { id: swap.food.id, ...onward })}
              />
            ))}
          </Row>
        </>
      )}
    </Section>
  );
}

/** Looked for once the page stands: it means grading much of the food database. */
function useSwaps(food: FoodRecord, letter: string) {
  const allowed = useAppState((state) => allowedFoods(state, new Date().toISOString()));
  const country = useAppState((state) => nutritionPrefs(state, new Date().toISOString()).country);
  const isLater = useLater();
  const swaps = useMemo(() => {
    if (!isLater) return undefined;
    const isVegetarian = food.dietaryTags.includes('vegetarian');
    const exclude = ({ dietaryTags }: FoodRecord) => isVegetarian && !dietaryTags.includes('vegetarian');
    return healthierAlternatives(food, allowed, { exclude, country });
  }, [isLater, food, allowed, country]);
  const count = swaps?.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another food with the same grade is another view
  useEffect(() => {
    if (count !== undefined) track('food_grade_viewed', { grade: letter, alternatives: count });
  }, [food.id, letter, count]);
  return swaps ?? [];
}

function LetterDisc({ letter }: { readonly letter: LetteredFood['grade'] }) {
  const filled = useFilledText();
  return (
    <View
      accessible
      role="img"
      aria-label={filled('تقييم {letter} من A لـE', 'Grade {letter} on a scale from A to E', { letter })}
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 52,
        height: 52,
        borderRadius: 26,
        backgroundColor: GRADE_COLORS[letter],
      }}
    >
      <Label literal bold size={24} color={LETTER_INK}>
        {letter}
      </Label>
    </View>
  );
}

function Scale({ letter }: { readonly letter: LetteredFood['grade'] }) {
  const { ink } = useTheme();
  return (
    <View aria-hidden style={{ flexDirection: 'row', gap: 6 }}>
      {(Object.keys(GRADE_COLORS) as LetteredFood['grade'][]).map((each) => (
        <View
          key={each}
          style={{
            flex: 1,
            alignItems: 'center',
            justifyContent: 'center',
            height: 32,
            borderWidth: 2,
            borderColor: each === letter ? ink : 'transparent',
            borderRadius: 10,
            backgroundColor: GRADE_COLORS[each],
            opacity: each === letter ? 1 : 0.35,
          }}
        >
          <Label literal bold size={14} color={LETTER_INK}>
            {each}
          </Label>
        </View>
      ))}
    </View>
  );
}

/** In both themes. */
const LETTER_INK = '#0B1020';
