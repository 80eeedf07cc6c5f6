import { screen } from '@testing-library/react';
import { pretendApp } from '@/app/session/pretendApp';
import { drawScreens } from '@/ui/navigation/drawScreens';
import { TodayTabs } from './TodayTabs';

// Without a width only the first tab is drawn.
jest.mock('@/ui/theme/screenMetrics', () => ({
  ...jest.requireActual('@/ui/theme/screenMetrics'),
  screenWidth: 390,
}));
jest.mock('./MainContent', () => ({ MainContent: () => <p>The tiles</p> }));
jest.mock('@/home/journeyProfile/JourneyProfile', () => ({
  JourneyProfile() {
    throw new Error('Cannot draw.');
  },
}));

test('a fault on My Journey leaves Today and the tabs standing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  drawScreens({ Tabs: TodayTabs }, pretendApp().store);

  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(screen.getByText('The tiles')).toBeTruthy();
  expect(screen.getByText('Today')).toBeTruthy();
});
