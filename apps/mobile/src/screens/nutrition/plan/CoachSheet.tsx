import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { ChoiceChips } from '../ChoiceChips';
import { usePlanRequest } from './use-plan-request';

export type CoachSheetProps = {
  readonly visible: boolean;
  /** A request to start with. */
  readonly initialPrompt?: string | undefined;
  readonly onClose: () => void;
  /** Changes were saved: it is time for a new week. */
  readonly onApplied: () => void;
};

type QuickRequest = {
  readonly id: string;
  readonly ar: string;
  readonly en: string;
  readonly icon: IconName;
};

/** Each id is a phrase that the phone understands. */
const QUICK_REQUESTS: readonly QuickRequest[] = [
  { id: 'cheaper', ar: 'أرخص', en: 'Cheaper', icon: 'cash-outline' },
  { id: 'more protein', ar: 'بروتين أكتر', en: 'More protein', icon: 'barbell-outline' },
  { id: 'quick meals', ar: 'طبخ أقل', en: 'Less cooking', icon: 'time-outline' },
  { id: 'no cooking', ar: 'مش بطبخ خالص', en: "I don't cook", icon: 'restaurant-outline' },
  { id: 'eat with my family', ar: 'باكل أكل البيت', en: 'Family food', icon: 'restaurant-outline' },
  { id: 'vegetarian', ar: 'نباتي', en: 'Vegetarian', icon: 'leaf-outline' },
  { id: 'more variety', ar: 'تنويع أكتر', en: 'More variety', icon: 'repeat-outline' },
  { id: "don't like fish", ar: 'مش بحب السمك', en: 'No fish', icon: 'fish-outline' },
  { id: 'ramadan', ar: 'رمضان', en: 'Ramadan', icon: 'moon-outline' },
];

/** Changes the plan from a request in the user's own words, once they have seen what it comes to. */
export function CoachSheet({ visible, initialPrompt = '', onClose, onApplied }: CoachSheetProps) {
  const { text } = useDisplay();
  const accent = accentInk(useTheme());
  const [prompt, setPrompt] = useState(initialPrompt);
  const request = usePlanRequest(initialPrompt);
  const apply = async () => {
    if (!(await request.apply())) return;
    setPrompt('');
    onApplied();
  };
  return (
    <Sheet
      visible={visible}
      title={text('عدّل خطتك', 'Adjust your plan')}
      footer={
        // In sight at once, however small the phone.
        request.needsProfessional ? (
          <StopEstimates request={request} prompt={prompt} onStopped={onClose} />
        ) : (
          request.lines && <Proposal lines={request.lines} onApply={apply} onCancel={request.drop} />
        )
      }
      onClose={onClose}
    >
      <ChoiceChips
        choices={QUICK_REQUESTS.map(({ id, ar, en, icon }) => ({ id, title: text(ar, en), icon }))}
        isChosen={() => false}
        onPress={request.understand}
      />
      <Field
        inColumn
        multiline
        aria-label={text('عدّل خطتك', 'Adjust your plan')}
        placeholder={text(
          'قول اللي عايزه بكلامك: «عندي حساسية من البيض وعايز أصرف ١٠٠ جنيه في اليوم»',
          "Say it your way: “I'm allergic to eggs and want to spend 100 a day”",
        )}
        maxLength={1000}
        value={prompt}
        onChangeText={setPrompt}
      />
      <Button
        secondary={request.lines !== undefined || request.needsProfessional}
        icon="sparkles"
        title={text('اقرا طلبي', 'Read what I wrote')}
        disabled={prompt.trim() === ''}
        busy={request.busy}
        testID="plan.coach.understand"
        onPress={() => request.ask(prompt)}
      />
      <Label subtle center size={13}>
        {text(
          'موبايلك بيفهم الطلبات العادية. اللي مش واضح بيروح لكيفو الذكي.',
          'Your phone understands everyday requests. Unclear ones go to Smart Kivo.',
        )}
      </Label>
      {request.notice !== '' && (
        <Label color={accent} role="alert">
          {request.notice}
        </Label>
      )}
    </Sheet>
  );
}

type ProposalProps = {
  readonly lines: readonly string[];
  readonly onApply: () => void;
  readonly onCancel: () => void;
};

function Proposal({ lines, onApply, onCancel }: ProposalProps) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 10 }}>
      <Label weight="semibold">{text('هنغيّر:', "We'll change:")}</Label>
      {lines.map((line) => (
        <Row key={line} style={{ alignItems: 'flex-start', gap: 8 }}>
          <Icon name="checkmark" size={18} />
          <Label style={{ flex: 1 }}>{line}</Label>
        </Row>
      ))}
      <Button
        title={text('موافق، اعمل الخطة من جديد', 'OK, rebuild my plan')}
        testID="plan.coach.apply"
        onPress={onApply}
      />
      <Button variant="ghost" compact title={text('إلغاء', 'Cancel')} onPress={onCancel} />
    </View>
  );
}

type StopEstimatesProps = {
  readonly request: ReturnType<typeof usePlanRequest>;
  readonly prompt: string;
  readonly onStopped: () => void;
};

/** Who tells of a pregnancy or an illness gets no other deficit, but an end to the calculated one. */
function StopEstimates({ request, prompt, onStopped }: StopEstimatesProps) {
  const { text } = useDisplay();
  return (
    <View role="alert" style={{ gap: 10 }}>
      <Label>
        {text(
          'في الحالة دي، الدكتور أو أخصائي التغذية هو اللي يحدد سعراتك، مش التطبيق. نوقّف حساب السعرات التلقائي ونشيل خطة الأكل اللي عملناها؟',
          'In your case, a doctor or dietitian should set your calories, not the app. Stop the automatic estimate and remove the meal plan we made?',
        )}
      </Label>
      <Button
        title={text('أيوه، وقّفه', 'Yes, stop it')}
        testID="plan.coach.stop-estimates"
        onPress={async () => {
          if (await request.stopEstimates()) onStopped();
        }}
      />
      <Button
        variant="ghost"
        compact
        title={text('الكلام مش عني', "It's not about me")}
        onPress={() => request.goOn(prompt)}
      />
    </View>
  );
}
