import type { ScrollView, View } from 'react-native';

type Place = { readonly top: number; readonly height: number };

/** The types of the library leave this out. */
type WithContent = ScrollView & { readonly getInnerViewRef: () => View | null };

const CARD_MARGIN = 8;
const NEXT_MARGIN = 24;
const ROW_MARGIN = 12;
const JUST_SHOWN_MS = 2000;

/** Brings cards and rows of the workout into sight. Distances are in layout pixels. */
export class WorkoutScroll {
  scroller: ScrollView | null = null;
  offset = 0;
  private height = 0;
  /** Where the exercises begin, below messages and ways back. */
  cardsTop = 0;
  /** What lies over the end of the page. */
  covered = 0;
  /** What lies over its top. */
  private coveredTop = 0;
  /** The card that was just brought to the top. */
  private shownCard = { exerciseId: '', atMs: 0 };
  /** The rest leaves no room for the next set, but for what exercise it is. */
  private isRowToCome = false;
  /** The next set's row is to come into sight as soon as it is there. */
  private isNextWanted = false;
  nextExerciseId: string | undefined = undefined;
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

  readonly showTop = (): void => this.scrollTo(0);

  readonly showCard = async (exerciseId: string): Promise<void> => {
    this.shownCard = { exerciseId, atMs: Date.now() };
    const place = await this.placeOf(this.cards.get(exerciseId) ?? null);
    if (place) this.scrollTo(this.headAt(place));
  };

  /** A notice comes right after what it tells of, and doesn't hide that. */
  readonly coverTop = (height: number): void => {
    const { exerciseId, atMs } = this.shownCard;
    const isNew = height > this.coveredTop;
    this.coveredTop = height;
    if (isNew && Date.now() - atMs < JUST_SHOWN_MS) this.showCard(exerciseId);
  };

  /** Whoever comes back from elsewhere finds the next set near the top, under its exercise's name. */
  readonly wantNext = (): void => {
    this.isNextWanted = true;
    this.showWantedNext();
  };

  readonly forgetNext = (): void => {
    this.isNextWanted = false;
  };

  readonly showWantedNext = async (): Promise<void> => {
    if (!this.isNextWanted) return;
    const { row, card } = await this.nextPlaces();
    if (!row || !this.isNextWanted) return;
    this.isNextWanted = false;
    this.scrollTo(card && this.fits(card, row) ? this.headAt(card) : row.top - NEXT_MARGIN, false);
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
  readonly showNext = async (isOtherExercise = false): Promise<void> => {
    const { row, card } = await this.nextPlaces();
    this.isRowToCome = isOtherExercise && row !== undefined && card !== undefined && !this.fits(card, row);
    if (this.isRowToCome && card) return this.scrollTo(this.headAt(card));
    const isBelowHead = row && card && row.top < this.offset;
    const isPast = row && row.top + row.height + ROW_MARGIN > this.offset + this.height - this.covered;
    if (!row || (!isBelowHead && !isPast)) return;
    if (isBelowHead && this.fits(card, row)) this.scrollTo(this.headAt(card));
    else await this.showRow(this.nextRow);
  };

  /** After a rest: a set whose exercise's name lies above the page would be taken for one of the card below. */
  readonly showName = async (): Promise<void> => {
    const { row, card } = await this.nextPlaces();
    if (this.isRowToCome) {
      this.isRowToCome = false;
      return this.showRow(this.nextRow);
    }
    const isInSight = row && row.top + row.height > this.offset && row.top < this.offset + this.height;
    if (isInSight && card && card.top < this.offset && this.fits(card, row)) {
      this.scrollTo(this.headAt(card));
    }
  };

  private async nextPlaces(): Promise<{ row: Place | undefined; card: Place | undefined }> {
    const { nextExerciseId } = this;
    const row = await this.placeOf(this.nextRow);
    const card = await this.placeOf((nextExerciseId && this.cards.get(nextExerciseId)) || null);
    return { row, card };
  }

  /** How far to scroll for a card's head to be the first thing in sight. */
  private headAt({ top }: Place): number {
    return top - CARD_MARGIN - this.coveredTop;
  }

  /** Whether there is room for a card from its head to one of its rows. */
  private fits(card: Place, row: Place): boolean {
    return row.top + row.height + ROW_MARGIN - this.headAt(card) <= this.height - this.covered;
  }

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
