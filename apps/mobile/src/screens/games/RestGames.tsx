/*
 * Puts together the games screen: a bar for the running workout or a plain header, and below it
 * the open game or the library. One `play` object holds the state of play, and the timing hooks,
 * the bar and the game all work on it. Leaving through either header pauses the game.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { useAppActions, useAppState } from '../../store/app-context';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { ScreenNav } from '../../ui/exercise/ScreenNav';
import { goBack } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { useTheme } from '../../ui/theme/use-theme';
import { GamesBar } from './GamesBar';
import { Library } from './Library';
import { LongRestTip } from './LongRestTip';
import { OpenGame } from './OpenGame';
import { useGamesScroll } from './use-games-scroll';
import { useLongRest } from './use-long-rest';
import { usePlay } from './use-play';
import { usePlayTime, useRestEnd } from './use-play-time';

/** Small games for the rest between two sets, with the rest always in sight. */
export function RestGames() {
  const { text } = useDisplay();
  const { bg } = useTheme();
  const { bottom, top } = useSafeAreaInsets();
  // Called once here and handed on. A second call further down could give the parts separate
  // states.
  const play = usePlay();
  usePlayTime(play);
  useRestEnd(play);
  const { active, open, pause, phase } = play;
  const isLong = useLongRest(active);
  const scroller = useGamesScroll(open);
  // OpenGame is keyed by the game, so switching to another one mounts it afresh. The library is
  // quiet only when a workout is active but no rest is under way.
  return (
    <View style={{ flex: 1, direction: 'ltr', backgroundColor: bg }}>
      {active ? (
        <GamesBar session={active} phase={phase} isLong={isLong} onLeave={pause} />
      ) : (
        <View style={{ paddingTop: top }}>
          <ScreenNav
            title={text('ألعاب الراحة', 'Rest games')}
            onBack={() => {
              // Pausing comes before leaving, so the round is stopped while this screen is still
              // there.
              pause();
              goBack('/');
            }}
          />
        </View>
      )}
      <ScrollView
        ref={scroller}
        contentContainerStyle={{
          flexGrow: 1,
          gap: 8,
          width: '100%',
          maxWidth: 760,
          alignSelf: 'center',
          paddingHorizontal: 20,
          paddingTop: 4,
          paddingBottom: bottom + 8,
        }}
      >
        {active && <AutoPause />}
        {open ? (
          <OpenGame key={open} id={open} play={play} />
        ) : (
          <Library isQuiet={active !== undefined && phase === 'none'} onOpen={play.openGame} />
        )}
        {/* Below the board, which stays under the thumb so. */}
        {isLong && <LongRestTip />}
      </ScrollView>
    </View>
  );
}

function AutoPause() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // A setting that was never saved counts as on; only an explicit false turns it off. The toggle
  // then writes a real boolean and keeps the rest of the state.
  const isOn = useAppState((state) => state.restGamesAutoPause !== false);
  return (
    <ToggleRow
      quiet
      small
      title={text('اللعبة بتقف لوحدها لما الراحة تخلص', 'Pause the game automatically when your rest ends')}
      value={isOn}
      onValueChange={(restGamesAutoPause) => isSaved(update((state) => ({ ...state, restGamesAutoPause })))}
    />
  );
}
