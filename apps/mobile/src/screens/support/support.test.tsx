// @vitest-environment jsdom
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { closeApp, openInApp, router } from '../testing';
import { Support } from './Support';

afterEach(closeApp);

it('answers one question at a time, and leads to where it is done', async () => {
  await openInApp(<Support />);
  const question = (name: string) => screen.getByRole('button', { name });
  fireEvent.click(question('Change units'));
  fireEvent.click(question('Export my data'));
  expect(question('Change units').ariaExpanded).toBe('false');
  fireEvent.click(question('Open the page'));
  expect(router.push).toHaveBeenCalledWith('/settings?section=privacy');
  fireEvent.click(question('Export my data'));
  expect(screen.queryByRole('button', { name: 'Open the page' })).toBeNull();
  // This build has no web site.
  screen.getByText(/^The contact link isn't working right now/);
});
