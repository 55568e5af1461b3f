// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { fileNames, removeDocuments } from '../../../device/files.testing';
import { testPhotos } from '../../../device/photos.testing';
import { PHOTO_FOLDER } from '../../../domain/progress/physique/progress-photos';
import type { ProgressPhoto } from '../../../state/records/physique';
import { sampleId } from '../../../state/samples';
import { button, closeApp, openInApp, press, route } from '../../testing';
import { BodyProgress } from './BodyProgress';

afterEach(async () => {
  testPhotos.picked = { status: 'cancelled' };
  await closeApp();
  removeDocuments();
});

const photo = (number: number, daysAgo: number, view: ProgressPhoto['view'] = 'front'): ProgressPhoto => ({
  id: sampleId(6, number),
  date: new Date(Date.now() - daysAgo * 86_400_000).toISOString(),
  uri: `file:///phone/${PHOTO_FOLDER}/${sampleId(6, number)}.jpg`,
  view,
});

it('adds a photo of the pose in front, says when one wasn’t saved, and deletes it when that is said twice', async () => {
  route.params = { pose: 'side' };
  const { current } = await openInApp(<BodyProgress />);
  testPhotos.picked = { status: 'taken', photo: { uri: 'data:gone' } };
  press('Take the first photo');
  await screen.findByText("The photo wasn't saved");
  testPhotos.picked = { status: 'taken', photo: { uri: 'data:image/jpeg;base64,AAAA' } };
  press('Take the first photo');
  await waitFor(() => expect(current().progressPhotos).toMatchObject([{ view: 'side' }]));
  expect(await fileNames(PHOTO_FOLDER)).toHaveLength(1);
  await waitFor(() => expect(screen.queryByText("The photo wasn't saved")).toBeNull());
  press(/^Delete photo, /);
  press('Delete');
  await waitFor(() => expect(current().progressPhotos).toEqual([]));
  await waitFor(async () => expect(await fileNames(PHOTO_FOLDER)).toEqual([]));
});

it('opens no gallery once the phone holds 48 photos of any pose', async () => {
  testPhotos.picked = { status: 'taken', photo: { uri: 'data:image/jpeg;base64,AAAA' } };
  const full = Array.from({ length: 48 }, (_, number) => photo(number, 48 - number, 'back'));
  const { current } = await openInApp(<BodyProgress />, { progressPhotos: full });
  press('Add front photo');
  await screen.findByText(
    'Delete an older photo first. You can keep up to 48 progress photos on this phone.',
  );
  expect(current().progressPhotos).toHaveLength(48);
});

it('shows and deletes the oldest photos too', async () => {
  const photos = Array.from({ length: 8 }, (_, number) => photo(number, 8 - number));
  const { current } = await openInApp(<BodyProgress />, { progressPhotos: photos });
  press('Show older photos');
  fireEvent.click(screen.getAllByRole('button', { name: /^Delete photo, / }).at(-1) as HTMLElement);
  press('Delete');
  await waitFor(() =>
    expect(current().progressPhotos?.map(({ id }) => id)).toEqual(photos.slice(1).map(({ id }) => id)),
  );
});

it('compares the first photo with the latest, and any others, until one is deleted', async () => {
  const photos = [photo(1, 1), photo(2, 41.2), photo(3, 20)];
  await openInApp(<BodyProgress />, { progressPhotos: photos });
  press('Compare two dates');
  screen.getByText(/^The photos are 40 days apart\./);
  const [before] = screen.getAllByRole('radiogroup');
  fireEvent.click(before?.querySelectorAll('[role=radio]')[1] as Element);
  screen.getByText(/^The photos are 19 days apart\./);
  // The newest comes first.
  fireEvent.click(screen.getAllByRole('button', { name: /^Delete photo, / })[0] as HTMLElement);
  press('Delete');
  await waitFor(() => expect(screen.queryByText(/days apart/)).toBeNull());
  button('Hide comparison');
  fireEvent.click(screen.getByRole('tab', { name: 'Back' }));
  expect(screen.queryByRole('button', { name: 'Hide comparison' })).toBeNull();
});

it('measures in the user’s unit, and tells the change since the first time', async () => {
  route.params = { add: '1' };
  const { current } = await openInApp(<BodyProgress />, { unit: 'lb' });
  for (const [typed, cm] of [
    ['32', 81.3],
    ['31.4', 79.8],
  ] as const) {
    if (cm < 80) press('Measure');
    fireEvent.change(screen.getByRole('textbox', { name: 'Waist (in)' }), { target: { value: '1.9' } });
    expect(button('Save measurement').ariaDisabled).toBe('true');
    fireEvent.change(screen.getByRole('textbox', { name: 'Waist (in)' }), { target: { value: typed } });
    press('Save measurement');
    await waitFor(() => expect(current().bodyMeasurements?.at(-1)).toMatchObject({ site: 'waist', cm }));
  }
  await screen.findByText(/^.−0\.6. since the first entry$/);
  press('Waist 31.4 in');
  fireEvent.click(screen.getAllByRole('button', { name: /^Delete / })[0] as HTMLElement);
  await screen.findByText('First entry');
  expect(current().bodyMeasurements).toMatchObject([{ cm: 81.3 }]);
});

it('tells of a part of the body in the order of time, also what another phone was late to tell', async () => {
  const waist = (day: number, cm: number) => ({
    id: sampleId(5, day),
    date: `2026-01-${day}T08:00:00.000Z`,
    site: 'waist' as const,
    cm,
  });
  await openInApp(<BodyProgress />, { bodyMeasurements: [waist(20, 80), waist(10, 84)] });
  press('Waist 31.5 in');
  const entries = screen.getAllByRole('button', { name: /^Delete / });
  expect(entries.map(({ ariaLabel }) => ariaLabel)).toEqual(['Delete 31.5 in', 'Delete 33.1 in']);
});
