import type { ScrollView, View } from 'react-native';

type Place = { readonly top: number; readonly height: number };

/** The types of the library leave this out. */
type WithContent = ScrollView & { readonly getInnerViewRef: () => View | null };

const CARD_MARGIN = 8;
const NEXT_MARGIN = 24;
const ROW_MARGIN = 12;

/** Brings cards and rows of the workout into sight. Distances are in layout pixels. */
export class WorkoutScroll {
  scroller: ScrollView | null = null;
  offset = 0;
  private height = 0;
  /** Where the exercises begin, below messages and ways back. */
  cardsTop = 0;
  /** What lies over the end of the page. */
  covered = 0;
  /** The next set's row is to come into sight as soon as it is there. */
  private isNextWanted = false;
  /** The user wants no motion. */
  isStill = false;
  private readonly cards = new Map<string, View>();
  private nextRow: View | null = null;
  /** The number pad writes into it. */
  private typedRow: View | null = null;

  readonly registerCard = (exerciseId: string, view: View | null): void => {
    if (view) this.cards.set(exerciseId, view);
    else this.cards.delete(exerciseId);
  };

  readonly registerNextRow = (view: View | null): void => {
    this.nextRow = view;
  };

  readonly showCard = async (exerciseId: string): Promise<void> => {
    const place = await this.placeOf(this.cards.get(exerciseId) ?? null);
    if (place) this.scrollTo(place.top - CARD_MARGIN);
  };

  /** Whoever comes back from elsewhere finds the next set near the top. */
  readonly wantNext = (): void => {
    this.isNextWanted = true;
    this.showWantedNext();
  };

  readonly forgetNext = (): void => {
    this.isNextWanted = false;
  };

  readonly showWantedNext = async (): Promise<void> => {
    if (!this.isNextWanted) return;
    const place = await this.placeOf(this.nextRow);
    if (!place || !this.isNextWanted) return;
    this.isNextWanted = false;
    this.scrollTo(place.top - NEXT_MARGIN, false);
  };

  readonly showTypedRow = (row: View | null): Promise<void> => {
    this.typedRow = row;
    return this.showRow(row);
  };

  /** The number pad takes its room from the page, or gives it back. */
  readonly resize = (height: number): void => {
    this.height = height;
    this.showRow(this.typedRow);
  };

  /** Moves the page just far enough to show a whole row. */
  readonly showRow = async (row: View | null): Promise<void> => {
    const place = await this.placeOf(row);
    if (!place) return;
    const visibleEnd = this.offset + this.height - this.covered;
    const end = place.top + place.height + ROW_MARGIN;
    const start = place.top - ROW_MARGIN;
    // A row that is higher than the room for it begins at the top.
    if (end > visibleEnd) this.scrollTo(Math.min(start, end - this.height + this.covered));
    else if (start < this.offset) this.scrollTo(start);
  };

  /** After a set: its follower is in sight, with the head of its card where there is room for both. */
  readonly showNext = async (exerciseId: string | undefined): Promise<void> => {
    const row = await this.placeOf(this.nextRow);
    const card = await this.placeOf((exerciseId && this.cards.get(exerciseId)) || null);
    const room = this.height - this.covered;
    const isBelowHead = row && card && row.top < this.offset;
    const isPast = row && row.top + row.height + ROW_MARGIN > this.offset + room;
    if (!row || (!isBelowHead && !isPast)) return;
    const fitsWithCard = card && row.top + row.height + ROW_MARGIN - (card.top - CARD_MARGIN) <= room;
    if (fitsWithCard && isBelowHead) this.scrollTo(card.top - CARD_MARGIN);
    else await this.showRow(this.nextRow);
  };

  private scrollTo(y: number, animated = true): void {
    this.scroller?.scrollTo({ y: Math.max(0, y), animated: animated && !this.isStill });
  }

  private placeOf(view: View | null): Promise<Place | undefined> {
    const content = (this.scroller as WithContent | null)?.getInnerViewRef() ?? null;
    if (!view || !content) return Promise.resolve(undefined);
    return new Promise((resolve) =>
      view.measureLayout(
        content,
        (_left, top, _width, height) => resolve({ top, height }),
        () => resolve(undefined),
      ),
    );
  }
}
