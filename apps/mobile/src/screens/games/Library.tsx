/*
 * Shows the games to choose from: the one to pick up again on top, then the thumb games as tiles
 * in pairs, then the puzzles as a menu. Saves come from the store and decide what a tile draws and
 * says; where there is none, a cached preview fills the board. A press anywhere ends in onOpen
 * with the game's id, and starting or restoring the game is left to the parent.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { gameToPickUp } from '../../domain/workout/games/game-saves';
import { isSwipeId, newGame } from '../../domain/workout/games/play';
import { GAME_IDS, type GameId, type GameSave } from '../../state/records/game-save';
import { useAppState } from '../../store/app-context';
import { Pressable } from '../../ui/controls/Pressable';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { Icon } from '../../ui/icon/Icon';
import { IconDisc } from '../../ui/icon/IconDisc';
import { Row } from '../../ui/layout/Row';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { ArcadeArt } from './art/ArcadeArt';
import { GameTable } from './GameTable';
import { GAME_INFO, THUMB_GAMES } from './game-info';

/**
 * Whatever isn't a thumb game, in the order of GAME_IDS. A new id that is missing from THUMB_GAMES
 * therefore turns up in the puzzle menu by itself.
 */
const PUZZLES = GAME_IDS.filter((id) => !THUMB_GAMES.some((game) => game === id));

/** What stands on a tile before the game was ever played; it is the same each time. */
const previews = new Map<GameId, GameSave>();
/**
 * The fixed 0.4 takes the place of a random number, so the board comes out the same. The map
 * outlives the screen: each game's preview is made on first need and the same object is given from
 * then on.
 */
const previewOf = (id: GameId): GameSave => {
  const known = previews.get(id) ?? newGame(id, () => 0.4);
  previews.set(id, known);
  return known;
};

export type LibraryProps = {
  readonly onOpen: (id: GameId) => void;
  /** The next set waits: nothing here may outshine it. */
  readonly isQuiet: boolean;
};

/** All games, and the one that was left half-way. */
export function Library({ onOpen, isQuiet }: LibraryProps) {
  const { locale, name, text } = useDisplay();
  const saves = useAppState((state) => state.gameSaves);
  // Undefined when there is nothing to pick up, and the card on top is left out.
  const latest = useMemo(() => gameToPickUp(saves), [saves]);
  const count = number(THUMB_GAMES.length, locale);
  // Each even place starts a row with its neighbour: five games give places 0 and 1, 2 and 3, then
  // 4 alone. The missing neighbour of the last is filtered out, and that single tile takes the
  // whole row, as tiles share the width by flex.
  const pairs = THUMB_GAMES.flatMap((id, place) =>
    place % 2 === 0 ? [[id, THUMB_GAMES[place + 1]].filter((one) => one !== undefined)] : [],
  );
  return (
    <>
      {latest && (
        <PickUp id={latest} save={saves?.[latest] ?? previewOf(latest)} isQuiet={isQuiet} onOpen={onOpen} />
      )}
      <SectionTitle
        title={text(`بصباع واحد • المغامرات: ${count}`, `Play with one thumb • ${count} adventures`)}
      />
      <Label subtle size={14}>
        {text(
          'اسحب والعب. من غير نت، ومن غير استعجال. تقدّمك بيتحفظ من راحة للتانية.',
          'Swipe and play, offline and at your own pace. We save your game from one rest to the next.',
        )}
      </Label>
      <View style={{ gap: 14, paddingVertical: 6 }}>
        {pairs.map((pair) => (
          <Row key={pair[0]} style={{ alignItems: 'flex-start', gap: 14 }}>
            {pair.map((id) => (
              <Tile key={id} id={id} save={saves?.[id]} onOpen={onOpen} />
            ))}
          </Row>
        ))}
      </View>
      <SectionTitle title={text('ألغاز باللمس', 'Tapping puzzles')} />
      <MenuCard>
        {PUZZLES.map((id) => (
          <MenuRow
            key={id}
            icon={GAME_INFO[id].icon}
            title={name(GAME_INFO[id].title)}
            subtitle={name(GAME_INFO[id].hint)}
            onPress={() => onOpen(id)}
          />
        ))}
      </MenuCard>
    </>
  );
}

type TileProps = Pick<LibraryProps, 'onOpen'> & { readonly id: GameId; readonly save: GameSave | undefined };

/**
 * A save changes three things: the board drawn, the words below it, and their colour. Without one,
 * the preview is shown and the line stays subtle.
 */
function Tile({ id, save, onOpen }: TileProps) {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  const { title, hint } = GAME_INFO[id];
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${name(title)}. ${name(hint)}`)}
      onPress={() => onOpen(id)}
      style={({ pressed }) => ({ flex: 1, gap: 6, opacity: pressed ? 0.8 : 1 })}
    >
      <GameTable style={{ aspectRatio: 1, padding: 8 }}>
        <ArcadeArt id={id} save={save ?? previewOf(id)} />
      </GameTable>
      <View>
        <Label weight="semibold">{name(title)}</Label>
        <Label subtle={!save} size={13} color={save && primary}>
          {save ? text('كمّل اللعب', 'Continue playing') : text('اسحب والعب', 'Swipe to play')}
        </Label>
      </View>
    </Pressable>
  );
}

type PickUpProps = LibraryProps & { readonly id: GameId; readonly save: GameSave };

/**
 * The save is required here, so the caller puts in a preview if the store has none under this id.
 */
function PickUp({ id, save, isQuiet, onOpen }: PickUpProps) {
  const { locale, name, text } = useDisplay();
  // When the next set waits, the play disc takes surface2 and ink in place of the primary pair, so
  // it doesn't compete with the way to the set.
  const { ink, onPrimary, primary, surface2 } = useTheme();
  // The icon is for games that are neither merge nor swipe games; those two kinds show their saved
  // board in small.
  const { title, icon } = GAME_INFO[id];
  const heading = text('كمّل من مكانك', 'Carry on where you left off');
  // Score of the saved game, with its digits in the person's language.
  const score = `${text('النقاط', 'Score')} ${number(save.score, locale)} • ${text('محفوظة', 'Saved')}`;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${heading}: ${name(title)}`)}
      onPress={() => onOpen(id)}
      style={({ pressed }) => pressed && { opacity: 0.8 }}
    >
      <Section style={{ padding: 12 }}>
        <Row>
          {id === 'merge' || isSwipeId(id) ? (
            <GameTable style={{ width: 72, height: 72, padding: 5, borderRadius: 14 }}>
              <ArcadeArt id={id} save={save} />
            </GameTable>
          ) : (
            <Icon name={icon} size={40} color={ink} />
          )}
          <View style={{ flex: 1 }}>
            <Label subtle size={13}>
              {heading}
            </Label>
            <Label bold size={19}>
              {name(title)}
            </Label>
            <Label subtle size={13}>
              {score}
            </Label>
          </View>
          <IconDisc
            name="play"
            size={48}
            iconSize={22}
            color={isQuiet ? ink : onPrimary}
            tone={isQuiet ? surface2 : primary}
          />
        </Row>
      </Section>
    </Pressable>
  );
}
