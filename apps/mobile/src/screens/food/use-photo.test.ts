// @vitest-environment jsdom

import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import type { PhotoSize } from '../../device/photos';
import { testPhotos } from '../../device/photos.testing';
import { usePhoto } from './use-photo';

const SIZE: PhotoSize = { longestSide: 100, quality: 1, compress: 1 };
/**
 * Sets what the next take answers with; the uri tells the photos apart in `removed`.
 */
const next = (uri: string) => {
  testPhotos.answer = { status: 'taken', photo: { uri, base64: 'x' } };
};
beforeEach(() => {
  // The fake belongs to the module, so removals from an earlier test would be counted here.
  testPhotos.removed = [];
});

it('leaves no photo behind: neither a replaced one, nor that of a closed screen, nor one that comes too late', async () => {
  const onAnswer = vi.fn();
  const { result, unmount } = renderHook(() => usePhoto('test', SIZE, onAnswer));
  for (const uri of ['first', 'second']) {
    next(uri);
    await act(() => result.current.take('camera'));
  }
  expect(result.current.photo?.uri).toBe('second');
  expect(testPhotos.removed).toEqual(['first']);

  next('late');
  // Not awaited yet, so that the screen closes while the photo is still on its way.
  const taking = result.current.take('camera');
  unmount();
  await taking;
  expect(testPhotos.removed).toEqual(['first', 'second', 'late']);
  // Three takes but two answers: the late photo is discarded without a call.
  expect(onAnswer).toHaveBeenCalledTimes(2);
});
