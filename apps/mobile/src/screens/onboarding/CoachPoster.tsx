import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME, type MascotMood } from '../../domain/basics/mascot-moods';
import { Poster } from '../../ui/coach/Poster';
import { Pill } from '../../ui/controls/Pill';
import { useKivoOn } from '../../ui/guide/persona';
import { Row } from '../../ui/layout/Row';
import { Mascot } from '../../ui/mascot/Mascot';
import { useIsTight } from '../../ui/text/use-is-tight';
import { SlideIn } from './SlideIn';

export type CoachPosterProps = {
  readonly mood: MascotMood;
  /** The first page gives him all the room that there is. */
  readonly tall?: boolean | undefined;
  readonly corner?: ReactNode;
  /** What he says. */
  readonly children: ReactNode;
};

/** The coach, larger than life: setup begins and ends with him. */
export function CoachPoster({ mood, tall = false, corner, children }: CoachPosterProps) {
  const { largeMode, text } = useDisplay();
  const { height } = useWindowDimensions();
  const isKivoOn = useKivoOn();
  const isTight = useIsTight();
  const size = !isKivoOn ? EMPTY : tall ? openingSize(height, largeMode) : isTight ? SMALLEST : ENDING;
  return (
    <>
      <StatusBar style="dark" />
      <Poster
        hasMark={!isKivoOn || (tall && size !== SMALLEST)}
        height={size.height}
        figureTop={size.top}
        corner={corner}
        figure={
          isKivoOn && (
            <SlideIn y={24} ms={300}>
              <Mascot mood={mood} size={size.figure} interactive={false} />
            </SlideIn>
          )
        }
      >
        <Row>
          <Pill title={text(MASCOT_NAME.ar, MASCOT_NAME.en)} />
        </Row>
        {children}
      </Poster>
    </>
  );
}

/** He gives way, never the question: it must be in sight without scrolling. So does he at the end, for what he says. */
const openingSize = (height: number, largeMode: boolean) =>
  height < 790 ? SMALLEST : height < 890 || largeMode ? SMALL : TALL;

/** The wall's height, and the coach's width and distance from its top. */
const TALL = { height: 334, figure: 344, top: 62 };
const SMALL = { height: 218, figure: 236, top: 62 };
const SMALLEST = { height: 150, figure: 190, top: 24 };
const ENDING = { height: 238, figure: 236, top: 40 };
const EMPTY = { height: 132, figure: 0, top: 0 };
