/*
 * Holds the two ways to give the AI a meal: a photo with an optional note, or a description in
 * words. Both components keep no state of their own; they read and write the scan they are given,
 * and start the work through its analyze or describe. Each holds its estimate button back until
 * the scan is ready. DescribeInput also offers two ways on without the AI, which carry along the
 * log target and the words typed so far.
 */
import { Image } from 'expo-image';
import { type Href, router } from 'expo-router';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Pressable } from '../../../ui/controls/Pressable';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { ScanPartProps } from './ConsentCard';

export function PhotoInput({ scan }: Pick<ScanPartProps, 'scan'>) {
  const { text } = useDisplay();
  // These values decide what shows. Without a photo there is the empty plate, and the camera is
  // the main button. With one, the camera steps back to secondary and the estimate button takes
  // the lead, until an estimate exists. If the scan isn't ready, that button is disabled and a
  // line beneath says that consent is needed first.
  const { photo, estimate, busy, isReady, choose, analyze, note, setNote } = scan;
  return (
    <>
      {photo ? (
        <Image
          source={photo.uri}
          contentFit="cover"
          accessibilityLabel={text('صورة الأكل', 'Meal photo')}
          style={{ width: '100%', height: 260, borderRadius: 20 }}
        />
      ) : (
        <EmptyPlate onPress={() => choose('camera')} />
      )}
      <Row style={{ gap: 8 }}>
        <Button
          icon="camera"
          secondary={photo !== undefined}
          title={text('الكاميرا', 'Camera')}
          disabled={busy}
          onPress={() => choose('camera')}
          style={HALF}
        />
        <Button
          secondary
          icon="images"
          title={text('المعرض', 'Gallery')}
          disabled={busy}
          onPress={() => choose('library')}
          style={HALF}
        />
      </Row>
      <Field
        inColumn
        aria-label={text('ملاحظة', 'Note')}
        placeholder={text('ملاحظة (اختياري)، مثلاً «نص طبق»', 'Optional note, e.g. “half a plate”')}
        maxLength={200}
        value={note}
        onChangeText={setNote}
      />
      {photo && !estimate && (
        <Button
          icon="sparkles"
          title={text('احسب السعرات', 'Estimate calories')}
          busy={busy}
          disabled={!isReady}
          onPress={analyze}
        />
      )}
      {photo && !estimate && !isReady && (
        <Label center subtle size={13}>
          {text('وافق الأول على الإرسال للـAI، فوق.', 'First agree above to send the photo to the AI.')}
        </Label>
      )}
    </>
  );
}

function EmptyPlate({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const { line } = useTheme();
  // One text is both the visible line and the button's spoken name, so the two can't drift apart.
  const title = text('صوّر الطبق من فوق وفي نور كويس', 'Take the photo from above, in good light');
  return (
    <Pressable
      role="button"
      aria-label={title}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        gap: 10,
        minHeight: 220,
        padding: 20,
        borderWidth: 1.5,
        borderStyle: 'dashed',
        borderColor: line,
        borderRadius: 20,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <FoodBadge icon="plate" size={72} />
      <Label center weight="semibold">
        {title}
      </Label>
      <Label center subtle size={14}>
        {text(
          'حط معلقة أو رغيف جنب الطبق عشان نقدّر الحجم أحسن',
          'Put a spoon or a flatbread beside the plate, so that we can judge the size better',
        )}
      </Label>
    </Pressable>
  );
}

export function DescribeInput({ scan, target: { onward } }: ScanPartProps) {
  const { text } = useDisplay();
  const { description, setDescription, busy, isReady, describe } = scan;
  // The trimmed text decides whether there is anything to estimate and goes to the quick log. The
  // AI and the food search get the description as it was typed.
  const typed = description.trim();
  // An empty string spreads to nothing, so the text parameter is left out altogether when nothing
  // was typed: three spaces give only the onward parameters, while " tea " adds text "tea". This
  // route is opened with replace, so going back from there doesn't lead to this screen.
  const withoutAi = { pathname: '/quick-log', params: { ...onward, ...(typed && { text: typed }) } };
  // Also used as the field's spoken name, because a placeholder is gone from view once there is
  // text.
  const placeholder = text(
    'مثلاً: ٢ سندوتش طعمية بالسلطة وكوباية شاي بسكر',
    'e.g. 2 falafel sandwiches with salad and a sweet tea',
  );
  return (
    <>
      <Field
        multiline
        aria-label={placeholder}
        placeholder={placeholder}
        maxLength={500}
        value={description}
        onChangeText={setDescription}
        style={{ minHeight: 80 }}
      />
      <Button
        icon="sparkles"
        title={text('احسبها', 'Estimate')}
        testID="photo.describe"
        busy={busy}
        disabled={typed === '' || !isReady}
        onPress={() => describe(description)}
      />
      <Row style={{ flexWrap: 'wrap', gap: 4 }}>
        <Button
          compact
          variant="ghost"
          icon="chatbubble-ellipses"
          title={text('اوصف أكلك من غير AI', 'Describe your food without AI')}
          onPress={() => router.replace(withoutAi as Href)}
        />
        <Button
          compact
          variant="ghost"
          icon="search"
          title={text('دوّر بالاسم', 'Search instead')}
          onPress={() => openPath('/food-add', { ...onward, query: description })}
        />
      </Row>
    </>
  );
}

/**
 * Gives the camera and gallery buttons equal shares of their row. It stands below its users, which
 * works because they read it only when rendering, after the module has loaded.
 */
const HALF = { flex: 1 };
