/*
 * Lets users say which positions, limbs and movements their training must leave out, in a section
 * that folds. The card takes the limits and the functions that change them from useAdaptiveLimits,
 * sums the limits up under the title, and hands them down with the change function. Each switch or
 * side picker reports its key and new value at once through that function, so there is no draft
 * and no save button. The only state held here is whether the section is open.
 */
import type { AdaptiveLimits } from '@velmo/contracts';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { limitsInWords } from '../../domain/training/care/adaptive-limits';
import { FoldHead } from '../choices/FoldHead';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { ToggleRow } from '../controls/ToggleRow';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import { Label } from '../text/Label';
import { SidePicker } from './SidePicker';
import { useAdaptiveLimits } from './use-adaptive-limits';

/** What training has to leave out for who sits in a wheelchair, or can't use a limb. */
export function AdaptiveLimitsCard({ startsOpen = false }: { readonly startsOpen?: boolean | undefined }) {
  const { text } = useDisplay();
  const shown = useLocaleText();
  const { limits, change, clear } = useAdaptiveLimits();
  // startsOpen counts for the first render only. A later change of the prop neither opens nor
  // folds the section.
  const [isOpen, setIsOpen] = useState(startsOpen);
  // When there is nothing to put into words, the subtitle falls back to the invitation and the
  // button that clears the limits is left out.
  const inWords = limitsInWords(limits).map(shown).join(' · ');
  return (
    <Section style={{ paddingVertical: 12 }}>
      <FoldHead
        leading={<Icon name="accessibility" size={24} />}
        title={text(
          'بتتمرن على كرسي متحرك، أو عندك دراع أو رجل مش بتقدر تستخدمها كويس؟',
          "Do you train in a wheelchair, or with an arm or leg you can't fully use?",
        )}
        subtitle={
          inWords ||
          text(
            'قولّنا إيه اللي مش مناسب، وهنشيله من تمارينك.',
            "Tell us what doesn't work for you and we'll leave out moves that don't fit.",
          )
        }
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <>
          <Limits limits={limits} onChange={change} />
          {inWords !== '' && <Button variant="ghost" title={text('شيل الكل', 'Clear all')} onPress={clear} />}
        </>
      )}
    </Section>
  );
}

type LimitsProps = {
  readonly limits: AdaptiveLimits;
  /**
   * Taken from the hook, so the keys and the values allowed for them are declared in one place.
   */
  readonly onChange: ReturnType<typeof useAdaptiveLimits>['change'];
};

function Limits({ limits, onChange }: LimitsProps) {
  const { text } = useDisplay();
  // Makes the value and the handler of one switch, to be spread into its row. The comparison with
  // true turns a limit that was never set into false, so the switch gets a real boolean either
  // way. Switching off reports false, not undefined.
  const switchFor = (
    key: 'seatedOnly' | 'canTransfer' | 'noLegWork' | 'noFloor' | 'noImpact' | 'osteoporosis',
  ) => ({
    value: limits[key] === true,
    onValueChange: (isOn: boolean) => onChange(key, isOn),
  });
  // The switches for canTransfer and noLegWork are follow-up questions, shown only while
  // seatedOnly is on. Switching seatedOnly off hides them and reports that one key; no change is
  // sent from here for the other two. The arm and the leg use the same change function, but with
  // the picked side in place of a boolean.
  return (
    <>
      <ToggleRow
        icon="accessibility"
        title={text('بتمرن على كرسي (متحرك أو عادي)', 'I train sitting down (wheelchair or chair)')}
        subtitle={text(
          'من غير وقوف ولا تمارين أرض ولا نوم على بنش.',
          'No standing, no floor exercises and no lying on a bench.',
        )}
        {...switchFor('seatedOnly')}
      />
      {limits.seatedOnly && (
        <>
          <ToggleRow
            title={text('بقدر أنقل نفسي لكرسي الجهاز', 'I can move onto a machine seat')}
            subtitle={text(
              'زي جهاز الصدر أو السحب العالي أو فرد الرجلين.',
              'Examples: chest press, pulldown, leg extension.',
            )}
            {...switchFor('canTransfer')}
          />
          <ToggleRow
            title={text('مش هينفع أمرّن رجليّا', "I can't train my legs")}
            subtitle={text('مثلاً بعد إصابة في النخاع الشوكي.', 'For example after a spinal cord injury.')}
            {...switchFor('noLegWork')}
          />
        </>
      )}
      <Question title={text('فيه دراع مش بتقدر تستخدمه؟', "An arm you can't use?")}>
        <SidePicker value={limits.arm} onPick={(side) => onChange('arm', side)} />
      </Question>
      <Question title={text('رجل من رجليك مش بتشيل وزنك؟', "A leg that can't take your weight?")}>
        <SidePicker value={limits.leg} onPick={(side) => onChange('leg', side)} />
      </Question>
      <ToggleRow
        title={text('مش بقدر أنزل على الأرض وأقوم', "I can't get down to the floor and back up")}
        subtitle={text(
          'تمارين العناية هتبقى على السرير بدل الأرض.',
          "In Care mode, you'll do the floor exercises on your bed instead.",
        )}
        {...switchFor('noFloor')}
      />
      <ToggleRow title={text('من غير نط ولا جري', 'No jumping or running')} {...switchFor('noImpact')} />
      <ToggleRow
        title={text('عندي هشاشة عظام', 'I have osteoporosis')}
        subtitle={text(
          'من غير ما توطّي أوي لقدام، ولا تلفّ ضهرك، ولا ترفع وزن وانت موطّي.',
          'No deep forward bending, no twisting, and no lifting while bent over.',
        )}
        {...switchFor('osteoporosis')}
      />
      <Label subtle size={12}>
        {text(
          'تمارينك وجلسات العناية وتمرين الكرسي هيمشوا على اللي اخترته هنا. هنشيل اللي مش مناسب، وتمارين الناحية الواحدة هتبقى للناحية اللي تقدر تستخدمها بس. ده مش تقييم طبي؛ أخصائي علاج طبيعي أو وظيفي يقدر يساعدك تختار.',
          "Your workouts, care sessions and the chair workout follow what you set here: they leave out what doesn't fit, and one-sided exercises train only the side you can use. This isn't a medical assessment; a physiotherapist or occupational therapist can help you choose.",
        )}
      </Label>
    </>
  );
}

/**
 * Groups a question with its picker. The title is also the group's accessible name, so a screen
 * reader can tell which question the choices belong to, as the arm and the leg use the same
 * picker.
 */
function Question({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <View role="group" aria-label={title} style={{ gap: 8 }}>
      <Label weight="medium">{title}</Label>
      {children}
    </View>
  );
}
