import { fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, Platform, StyleSheet, Text } from 'react-native';

jest.unmock('react-native-webview');

const url = 'https://help.example';

/** Fires an event of the native web view. */
function tell(eventName: string) {
  const event = { nativeEvent: { url }, persist() {}, isDefaultPrevented: () => false };
  fireEvent(screen.UNSAFE_getByProps({ messagingEnabled: false }), eventName, event);
}

function expectCover(text: string) {
  expect(screen.getByText(text).parent?.parent).toHaveStyle(StyleSheet.absoluteFill);
}

beforeEach(async () => {
  NativeModules.RNCWebViewModule = {};
  const { WebPage } = await import('@/platform/webPage/WebPage');
  render(
    <WebPage
      url={url}
      scripts={[]}
      loading={<Text>Loading</Text>}
      renderFailure={(retry) => <Text onPress={retry}>Try again</Text>}
    />,
  );
});

test('until a web page has loaded something covers all of it, also a way to try again', () => {
  expectCover('Loading');
  tell('loadingError');
  expectCover('Try again');
  fireEvent.press(screen.getByText('Try again'));
  expectCover('Loading');
});

test('a web page that the phone has ended opens again, but not for ever', () => {
  const end = () =>
    tell(Platform.OS === 'ios' ? 'contentProcessDidTerminate' : 'renderProcessGone');
  tell('loadingStart');
  tell('loadingFinish');
  expect(screen.queryByText('Loading')).toBeNull();
  end();
  expectCover('Loading');

  end();
  end();
  expectCover('Try again');
  fireEvent.press(screen.getByText('Try again'));
  expectCover('Loading');
});
