import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import type { CoachTalk } from './use-coach-talk';

/** Tells what becomes of a consent that was just given or withdrawn. */
export function ConsentStatus({
  consent: { controller, snapshot, failed, reload },
}: Pick<CoachTalk, 'consent'>) {
  const { text } = useDisplay();
  const theme = useTheme();
  const { pending, desired, error } = snapshot;
  if (!pending && !error && !failed) return null;
  return (
    <Section>
      {pending && (
        <Label role="alert">
          {desired
            ? text('بنسجّل موافقتك…', 'Saving consent…')
            : text(
                'خلاص، الموبايل ده مش بيبعت حاجة لكيفو الذكي. بنبلّغ السيرفر…',
                'This phone no longer sends anything to Smart Kivo. Telling our server…',
              )}
        </Label>
      )}
      {error && (
        <>
          <Label role="alert" color={theme.error}>
            {error === 'withdrawal'
              ? text(
                  'خلاص، الموبايل ده بطّل يبعت أي حاجة لكيفو الذكي، بس لسه ما بلّغناش السيرفر. جرّب تاني لما النت يرجع.',
                  "This phone no longer sends anything to Smart Kivo, but our server doesn't know that yet. Try again when you're online.",
                )
              : text(
                  'الموافقة ما اتسجّلتش. مفيش حاجة بتتبعت لكيفو الذكي.',
                  "Couldn't save your consent. Nothing is sent to Smart Kivo.",
                )}
          </Label>
          <TextLink
            role="button"
            title={text('جرّب تاني', 'Try again')}
            onPress={() => controller?.retry().catch(() => undefined)}
          />
        </>
      )}
      {!error && failed && (
        <TextLink
          role="button"
          title={text('مقدرناش نعرف حالة موافقتك · جرّب تاني', "Couldn't check your consent · try again")}
          onPress={reload}
        />
      )}
    </Section>
  );
}
