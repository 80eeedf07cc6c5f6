import { act } from '@testing-library/react';

/** For tests: a browser hides the page while the member is in another app. */
function turnPage(state: DocumentVisibilityState) {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
}

export const leaveApp = () => turnPage('hidden');
export const returnToApp = () => turnPage('visible');
