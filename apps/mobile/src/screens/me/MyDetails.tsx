/*
 * Lays out the setup answers as fields that take no values from this page, apart from the username
 * and the title of the sex choice. The page itself writes nothing and has no save button. It reads
 * the store for two things: a reserved username, and the latest bodyweight for the row that leads
 * to the weight page.
 */
import { useDisplay } from '../../display/display-context';
import { latestBodyweightKg } from '../../domain/person/body/bodyweight';
import { useAppState } from '../../store/app-context';
import { useWeightFigures } from '../../ui/body/use-body-figures';
import { ListRow } from '../../ui/controls/ListRow';
import { Section } from '../../ui/controls/Section';
import { linkTo } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { AgeField } from '../../ui/person/AgeField';
import { SexChoice } from '../../ui/person/SexChoice';
import { Label } from '../../ui/text/Label';
import { ReservedUsername } from '../../ui/username/ReservedUsername';
import { FirstNameField } from './FirstNameField';
import { HeightField } from './HeightField';
import { PregnancyField } from './PregnancyField';
import { TrainingStart } from './TrainingStart';

/** What the user told during setup, to be changed at any time. Everything is saved by itself. */
export function MyDetails() {
  const { text } = useDisplay();
  // A name that is still a draft gives undefined, so the row is left out and nobody is asked for a
  // username here.
  const username = useAppState(({ identity }) =>
    identity?.usernameStatus === 'reserved' ? identity.usernameDraft : undefined,
  );
  return (
    <Page edges={['bottom', 'left', 'right']} gap={16}>
      <Label subtle>{text('غيّر أي إجابة وقت ما تحب.', 'Change any setup answer at any time.')}</Label>
      <Section style={{ gap: 16 }}>
        <FirstNameField />
        {username !== undefined && <ReservedUsername username={username} />}
      </Section>
      <Section style={{ gap: 16 }}>
        <AgeField />
        <SexChoice
          title={text(
            'النوع (للسعرات ومقارنة القوة واللياقة بس)',
            'Sex (used only to estimate calories and compare strength and fitness)',
          )}
        />
        <HeightField />
        <WeightRow />
        <PregnancyField />
      </Section>
      <TrainingStart />
    </Page>
  );
}

/**
 * The weight is shown here but changed on its own page, so this is a link where its neighbours are
 * fields.
 */
function WeightRow() {
  const { text } = useDisplay();
  const { withUnit } = useWeightFigures();
  // Null means that no weight was logged, and the subtitle then asks for one.
  const kg = useAppState(latestBodyweightKg);
  return (
    <ListRow
      title={text('الوزن', 'Weight')}
      subtitle={kg === null ? text('لسه مفيش، سجّل وزنك', 'No weight yet: log it') : withUnit(kg)}
      chevron
      onPress={linkTo('/weight')}
    />
  );
}
