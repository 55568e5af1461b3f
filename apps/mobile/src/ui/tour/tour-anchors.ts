import { type RefObject, useSyncExternalStore } from 'react';
import type { View } from 'react-native';
import type { MascotMood } from '../../domain/basics/mascot-moods';

/** A place on a screen that the tour can point at. */
export type TourAnchorEntry = {
  readonly ref: RefObject<View | null>;
  /** Spoken name of the control. */
  readonly label?: string;
  /** Brings the place into sight. */
  readonly reveal?: () => void;
};

/** A stop that the anchor draws beside itself, where large text leaves no room for a bubble. */
export type InlineTourStop = {
  readonly anchorId: string;
  readonly step: number;
  readonly total: number;
  readonly body: string;
  readonly mood: MascotMood;
  readonly nextLabel: string;
  readonly onNext: () => void;
  readonly onSkip: () => void;
};

/** Where the tour can point at the moment: screens enter their places while they are in focus. */
export class TourAnchors {
  readonly #anchors = new Map<string, readonly TourAnchorEntry[]>();
  readonly #listeners = new Set<() => void>();
  #version = 0;
  #inline: InlineTourStop | null = null;

  get inline(): InlineTourStop | null {
    return this.#inline;
  }

  /** Returns what takes the place back. */
  register(anchorId: string, entry: TourAnchorEntry): () => void {
    this.#anchors.set(anchorId, [...(this.#anchors.get(anchorId) ?? []), entry]);
    this.bump();
    return () => {
      const others = (this.#anchors.get(anchorId) ?? []).filter((each) => each !== entry);
      if (others.length > 0) this.#anchors.set(anchorId, others);
      else this.#anchors.delete(anchorId);
      this.bump();
    };
  }

  /** The latest of those that hold the place, as while the focus moves from screen to screen. */
  get(anchorId: string): TourAnchorEntry | undefined {
    return this.#anchors.get(anchorId)?.at(-1);
  }

  has(anchorId: string): boolean {
    return this.#anchors.has(anchorId);
  }

  ids(): string[] {
    return [...this.#anchors.keys()];
  }

  setInline(stop: InlineTourStop | null): void {
    if (stop === this.#inline) return;
    this.#inline = stop;
    this.bump();
  }

  /** Tells that places may lie elsewhere now. */
  bump(): void {
    this.#version += 1;
    for (const listener of [...this.#listeners]) listener();
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };

  readonly snapshot = (): number => this.#version;
}

export const tourAnchors = new TourAnchors();

/** Draws anew whenever places come, go or move. */
export const useTourAnchorsVersion = (): number =>
  useSyncExternalStore(tourAnchors.subscribe, tourAnchors.snapshot, tourAnchors.snapshot);

/** The stop that the place draws beside itself. Only that place is drawn anew for it. */
export const useInlineTourStop = (anchorId: string): InlineTourStop | null => {
  const read = () => (tourAnchors.inline?.anchorId === anchorId ? tourAnchors.inline : null);
  return useSyncExternalStore(tourAnchors.subscribe, read, read);
};
