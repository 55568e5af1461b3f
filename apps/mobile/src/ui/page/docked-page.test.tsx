// @vitest-environment jsdom
import { cleanup, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { renderWith } from '../testing';
import { DockedPage } from './DockedPage';
import * as keyboard from './keyboard-inset';

vi.spyOn(keyboard, 'useAndroidKeyboardInset').mockReturnValue(280);

it('stands its dock on the keyboard, and makes room for the keyboard only once', () => {
  const room = (dockFloats: boolean) => {
    const { container } = renderWith(
      { locale: 'en' },
      <DockedPage dockFloats={dockFloats} dock={<Text>Continue</Text>}>
        <Text>Name</Text>
      </DockedPage>,
    );
    const paddings = [...container.querySelectorAll('div')].map(
      (view) => getComputedStyle(view).paddingBottom,
    );
    const column = screen.getByText('Name').parentElement as HTMLElement;
    const shown = { page: paddings.includes('280px'), column: getComputedStyle(column).paddingBottom };
    cleanup();
    return shown;
  };
  expect(room(false)).toEqual({ page: true, column: '48px' });
  expect(room(true)).toEqual({ page: false, column: '328px' });
});
