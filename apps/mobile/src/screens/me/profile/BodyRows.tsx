/*
 * Builds two groups of links, one about the user's body and one about the people who help. The
 * rows are plain data given to the link group, with an address for each. Two things from the store
 * show in them: the latest bodyweight, in the user's unit, and a note about the account. The note
 * goes to the trainer and to the friend who checks in, and the other rows do without it.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { bodyweightIn, bodyweightLabel } from '../../../domain/person/body/body-units';
import { latestBodyweightKg } from '../../../domain/person/body/bodyweight';
import { useAppState } from '../../../store/app-context';
import { useAccountNote } from '../../../ui/plan/use-account-note';
import { LinkGroup } from './LinkGroup';

/** The user's body, and who looks after it with them. */
export function BodyRows() {
  const { locale, text } = useDisplay();
  const accountNote = useAccountNote();
  // Joins the subtitle and the note with a dot between them. An empty or absent note is filtered
  // out first, so no dot is left hanging at the end.
  const noted = (subtitle: string) => [subtitle, accountNote].filter(Boolean).join(' • ');
  const unit = useAppState((state) => state.unit);
  // Kept in kilograms whatever the unit is, and converted just for showing.
  const kg = useAppState(latestBodyweightKg);
  // Undefined leaves the row without a value when nothing was logged. The check is for null, so it
  // does not depend on the weight being a truthy number. The digits follow the locale, and the
  // label follows the chosen unit.
  const weight =
    kg === null ? undefined : `${number(bodyweightIn(kg, unit), locale, 1)} ${bodyweightLabel(unit, text)}`;
  return (
    <>
      <LinkGroup
        title={text('جسمي', 'My body')}
        rows={[
          {
            icon: 'id-card',
            title: text('بياناتي', 'My details'),
            subtitle: text(
              'الاسم والسن والطول وأوزان البداية',
              'Name, age, height and starting weights for your lifts',
            ),
            href: '/my-details',
          },
          {
            icon: 'scale',
            title: text('الوزن', 'Bodyweight'),
            subtitle: text('سجّله وشوف بيتغيّر إزاي', 'Log it and see how it changes'),
            value: weight,
            href: '/weight',
          },
          {
            icon: 'body',
            title: text('صور ومقاسات', 'Photos & measurements'),
            subtitle: text('على موبايلك بس', 'Private, on your phone'),
            href: '/body-progress',
          },
        ]}
      />
      <LinkGroup
        title={text('ناس بتساعدني', 'People helping me')}
        rows={[
          {
            icon: 'person',
            title: text('مدربك الشخصي', 'Your trainer'),
            subtitle: noted(
              text(
                'مدرب حقيقي، مش كابتن كيفو • ضيفه بكود',
                'A real trainer, not Coach Kivo • add them with a code',
              ),
            ),
            href: '/coach-access',
          },
          {
            icon: 'nutrition',
            title: text('أخصائي تغذية', 'Dietitian'),
            subtitle: text('جهّز ملخص أكلك وابعته بنفسك', 'Prepare a food summary and share it yourself'),
            href: '/nutrition-dietitian',
          },
          {
            icon: 'heart',
            title: text('حد بيطمن عليك', 'Someone who checks on you'),
            subtitle: noted(
              text(
                'صاحب بيجيله تنبيه لو غبت كام يوم',
                "A friend who gets an alert if you aren't active for a few days",
              ),
            ),
            href: '/friends?tab=more',
          },
        ]}
      />
    </>
  );
}
