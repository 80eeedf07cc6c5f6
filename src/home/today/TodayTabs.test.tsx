/*
 * Checks that a crash in one home tab stays inside that tab, both with the navigator and in builds
 * for automation. The Today content is replaced by a plain text, and the journey screen by one
 * that throws.
 */
import { fireEvent, screen } from '@testing-library/react';
import { fakeApp } from '@/app/session/fakeApp';
import { fakeBuildSettings } from '@/core/configuration/fakeBuildSettings';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { TodayTabs } from './TodayTabs';

// In jsdom, the window's width is 0.
jest.mock('@/ui/theme/screenMetrics', () => ({
  ...jest.requireActual('@/ui/theme/screenMetrics'),
  screenWidth: 390,
}));
jest.mock('./MainContent', () => ({ MainContent: () => <p>The tiles</p> }));
// Throws on every render, so the text 'Something went wrong' also shows that this tab was drawn.
jest.mock('@/home/journeyProfile/JourneyProfile', () => ({
  JourneyProfile() {
    throw new Error('Cannot draw.');
  },
}));

// React logs errors that a boundary catches, which would clutter the output here.
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

test('a fault on My Journey leaves Today and the tabs standing', async () => {
  renderScreens({ Tabs: TodayTabs }, fakeApp().store);

  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(screen.getByText('The tiles')).toBeTruthy();
  expect(screen.getByText('Today')).toBeTruthy();
});

test('a build for automation draws only the chosen tab', () => {
  fakeBuildSettings({ QA_AUTOMATION_BUILD: 'TRUE' });
  renderScreens({ Tabs: TodayTabs }, fakeApp().store);
  expect(screen.getByText('The tiles')).toBeTruthy();
  expect(screen.queryByText('Something went wrong')).toBeNull();

  // Selects index 1, so the tiles unmount and the throwing screen is drawn for the first time.
  fireEvent.click(screen.getByText('My journey'));
  expect(screen.queryByText('The tiles')).toBeNull();
  expect(screen.getByText('Something went wrong')).toBeTruthy();
});
