/*
 * Puts together the sharing part of the recap: the choices, a live preview of the card, and the
 * buttons that send it as an image or as text. The options and the format live here and flow both
 * into the chips and into the card, so a change is seen at once. The sharing itself comes from
 * outside through share, together with the ref that is attached to the card.
 */
import { type RefObject, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  defaultShareOptions,
  type ShareFormat,
  sharePropsFromResult,
} from '../../domain/workout/result/share-card';
import type { WorkoutResult } from '../../domain/workout/result/workout-result';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { ShareCardOptionsRow } from './ShareCardOptionsRow';
import type { RecapSummary, ShareRecap } from './use-share-recap';
import { WorkoutShareCard } from './WorkoutShareCard';

export type ShareRecapSectionProps = {
  readonly summary: RecapSummary;
  readonly result: WorkoutResult;
  /**
   * Made by the caller and attached to the card below, so code outside this section can reach the
   * view that is drawn here.
   */
  readonly cardRef: RefObject<View | null>;
  readonly share: ShareRecap;
};

/** The picture as friends will get it, with the choice of what it tells. */
export function ShareRecapSection({ summary, result, cardRef, share }: ShareRecapSectionProps) {
  const { locale, text, name } = useDisplay();
  const { current } = useAppActions();
  // A name that isn't reserved yet counts as none: the card gets undefined and the chip for it
  // isn't offered.
  const username = useAppState(({ identity }) =>
    identity?.usernameStatus === 'reserved' ? identity.usernameDraft : undefined,
  );
  // Read from the store once, on the first render. Later changes in the store don't touch the
  // choice, and what is chosen here isn't written back by this component.
  const [options, setOptions] = useState(() => defaultShareOptions(current()));
  const [format, setFormat] = useState<ShareFormat>('story');
  // Name is among the dependencies because the facts are built with it and would otherwise keep
  // names from an earlier language.
  const facts = useMemo(() => sharePropsFromResult(result, name), [result, name]);
  // The facts are spread after the summary and win where both have the same key. While share is
  // busy, the image button shows it and the text button is disabled, so a second share can't be
  // started from here.
  return (
    <View style={{ gap: 12 }}>
      <Label bold size={19} role="heading">
        {text('شارك تمرينك', 'Share your workout')}
      </Label>
      <ShareCardOptionsRow
        value={options}
        onChange={setOptions}
        format={format}
        onFormat={setFormat}
        hasRecord={result.records.length > 0}
        hasUsername={username !== undefined}
      />
      <WorkoutShareCard
        {...summary}
        {...facts}
        ref={cardRef}
        locale={locale}
        username={username}
        format={format}
        options={options}
      />
      <Row wrap style={{ alignItems: 'stretch' }}>
        <Button
          secondary
          icon="image"
          title={text('شارك الصورة', 'Share image')}
          busy={share.isBusy}
          style={{ flexGrow: 1, paddingHorizontal: 14 }}
          onPress={share.shareImage}
        />
        <Button
          secondary
          icon="chatbox-ellipses"
          title={text('شاركه كنص', 'Share as text')}
          disabled={share.isBusy}
          style={{ flexGrow: 1, paddingHorizontal: 14 }}
          onPress={share.shareText}
        />
      </Row>
      {share.line && (
        <Label center size={14} role="alert" aria-live="polite">
          {share.line}
        </Label>
      )}
    </View>
  );
}
