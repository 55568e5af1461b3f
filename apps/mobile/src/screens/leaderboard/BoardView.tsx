/*
 * Draws the public leaderboard for someone who takes part: scope chips, their own rank, a choice
 * of exercise and the list of the best. What is looked at and what came back both live in the
 * board object. The chips and the exercise choice call its look with the part that changes, and
 * the new view and result come back through props. The loading rows show only while there is no
 * result, so one that is already there stays visible during a later load.
 */
import type { LeaderboardProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, countryName, number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { LeaderboardResult } from '../../domain/cloud/community/leaderboard';
import { Chip } from '../../ui/controls/Chip';
import { HeroCard } from '../../ui/controls/HeroCard';
import { Pill } from '../../ui/controls/Pill';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Loading } from '../../ui/list/Loading';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { ExerciseChoice } from './ExerciseChoice';
import { Participation } from './Participation';
import { RankRow } from './RankRow';
import type { BoardScope, Leaderboard } from './use-leaderboard';

const GOLD = '#FFC233';

type BoardViewProps = { readonly board: Leaderboard; readonly profile: LeaderboardProfile };

/** The public board, for whoever takes part in it. */
export function BoardView({ board, profile }: BoardViewProps) {
  const { text } = useDisplay();
  const { loading, look, result, view } = board;
  // Both chips share this helper. Which one is selected follows from the view, so no chip keeps a
  // state of its own.
  const scopeChip = (scope: BoardScope, icon: 'globe' | 'flag', title: string) => (
    <Chip icon={icon} title={title} selected={view.scope === scope} onPress={() => look({ scope })} />
  );
  return (
    <>
      <Row style={{ gap: 8 }}>
        {scopeChip('global', 'globe', text('العالم', 'World'))}
        {scopeChip('country', 'flag', text('بلدك', 'Your country'))}
      </Row>
      <OwnRank board={board} profile={profile} />
      <ExerciseChoice exerciseId={view.exerciseId} onChange={(exerciseId) => look({ exerciseId })} />
      {loading && !result && <Loading rows={4} hasPictures />}
      {result && <Best result={result} />}
      <Participation board={board} />
    </>
  );
}

/**
 * Has three states. Without a result there is a dash and no explanation, since the rank isn't
 * known yet. With a result that has no entry for this person, the dash comes with a line on how to
 * get a rank. With an entry, the rank and its score in days are shown.
 */
function OwnRank({ board: { result, view }, profile }: BoardViewProps) {
  const { locale, name, text } = useDisplay();
  // No exercise id means that the board isn't narrowed to one exercise, and the name at the foot
  // of the card is left out. The same happens when the catalogue doesn't know the id.
  const exercise = view.exerciseId === undefined ? undefined : exerciseById(view.exerciseId);
  // The country is that of the person's own leaderboard profile, so the pill names the place the
  // second chip stands for.
  const place = view.scope === 'country' ? countryName(profile.country, text) : text('العالم', 'World');
  const me = result?.me;
  return (
    <HeroCard>
      <Row style={{ justifyContent: 'space-between' }}>
        <Pill title={place} />
        <Icon name="trophy" size={26} color={GOLD} />
      </Row>
      <Label weight="medium">{text('ترتيبك', 'Your rank')}</Label>
      <Label bold size={46}>
        {me ? `#${number(me.rank, locale)}` : '—'}
      </Label>
      {me && <Label weight="semibold">{countMessage('days', me.score, locale)}</Label>}
      {result && !me && (
        <Label>
          {text(
            'لسه مالكش ترتيب. هيظهر لما تمارين آخر ٣٠ يوم تتزامن.',
            "No rank yet. You'll get one when your finished workouts from the last 30 days are synced.",
          )}
        </Label>
      )}
      {exercise && <Label size={14}>{name(exercise.name)}</Label>}
    </HeroCard>
  );
}

/**
 * Lists the rows in the order they come in; nothing is sorted or cut here. An empty board still
 * shows its heading and head count, with a line saying that nobody is on it. Pseudonym and country
 * are taken out of each row because RankRow gets them as name and detail, the country as a
 * readable name; the other fields are passed on as they are.
 */
function Best({ result: { population, rows } }: { readonly result: LeaderboardResult }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={19} title={text('أعلى ١٠٠', 'Top 100')} />
      <Label subtle size={14}>
        {filled('المشاركين: {population}', 'People on this board: {population}', {
          population,
        })}
      </Label>
      {rows.length === 0 && (
        <Label>{text('لسه مفيش حد في الترتيب ده.', 'Nobody is on this board yet.')}</Label>
      )}
      <View>
        {rows.map(({ pseudonym, country, ...row }, place) => (
          <RankRow
            // biome-ignore lint/suspicious/noArrayIndexKey: two people may have the same name, and a row is its place
            key={place}
            {...row}
            name={pseudonym}
            detail={countryName(country, text)}
          />
        ))}
      </View>
      <Label subtle size={13}>
        {text(
          'أعلى ١٠٠ مشارك. اللي نقطهم زي بعض بياخدوا نفس الترتيب.',
          'Top 100 participants. Equal scores share a rank.',
        )}
      </Label>
    </View>
  );
}
