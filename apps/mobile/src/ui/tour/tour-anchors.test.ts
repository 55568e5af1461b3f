/*
 * Checks the registry of tour places by itself, without drawing anything: entries under one id
 * stack up and fall away again, and listeners hear of a change.
 */
import { expect, it, vi } from 'vitest';
import { type InlineTourStop, TourAnchors } from './tour-anchors';

/**
 * A new object each time: `register` takes an entry back by identity, so the two must differ.
 */
const place = () => ({ ref: { current: null } });

it('points at the latest of those that hold a place', () => {
  const anchors = new TourAnchors();
  const [first, second] = [place(), place()];
  const leaveFirst = anchors.register('home', first);
  const leaveSecond = anchors.register('home', second);
  expect(anchors.get('home')).toBe(second);
  leaveSecond();
  expect(anchors.get('home')).toBe(first);
  leaveFirst();
  expect(anchors.has('home')).toBe(false);
});

it('tells of each change once, also to who leaves while it is told', () => {
  const anchors = new TourAnchors();
  const last = vi.fn();
  const leave = anchors.subscribe(() => leave());
  anchors.subscribe(last);
  const stop = { anchorId: 'home' } as InlineTourStop;
  anchors.setInline(stop);
  // The same object again returns early, so the version stays at 1.
  anchors.setInline(stop);
  expect(last).toHaveBeenCalledTimes(1);
  expect(anchors.snapshot()).toBe(1);
});
