// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { dependencies } from '../../../package.json';
import { closeApp, openInApp } from '../testing';
import { Credits } from './Credits';
import { LICENSE_TEXTS } from './license-texts';
import software from './software.json';

afterEach(closeApp);

it('shows one licence at a time, whole', async () => {
  await openInApp(<Credits />);
  const row = (name: string) => screen.getByRole('button', { name });
  fireEvent.click(row('ODbL-1.0'));
  await screen.findByText(/sought to be enforced/);
  fireEvent.click(row('Copyright notices'));
  await screen.findByText(/^react-native\s+MIT · Copyright/);
  expect(row('ODbL-1.0').ariaExpanded).toBe('false');
  expect(screen.queryByText(/sought to be enforced/)).toBeNull();
  fireEvent.click(row('Copyright notices'));
  await waitFor(() => expect(screen.queryByText(/^react-native\s+MIT/)).toBeNull());
});

it('names every package that the app is made of, and has its licence', () => {
  const own = Object.keys(dependencies).filter((name) => !name.startsWith('@velmo/'));
  // Run scripts/list-software.mjs when one is missing.
  expect(own.filter((name) => !Object.hasOwn(software, name))).toEqual([]);
  const labels = new Set(LICENSE_TEXTS.map(({ label }) => label));
  const used = Object.values(software).flatMap((notice) => notice.split(' · ')[0]?.split(' AND ') ?? []);
  expect([...new Set(used)].filter((license) => !labels.has(license))).toEqual([]);
});
