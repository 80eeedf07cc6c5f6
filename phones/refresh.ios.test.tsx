import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ActivityIndicator, RefreshControl as IPhoneControl, ScrollView } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';

let setIsLoading: (isLoading: boolean) => void;

function List() {
  const [isLoading, set] = useState(false);
  setIsLoading = set;
  const control = <RefreshControl refreshing={isLoading} onRefresh={() => set(true)} />;
  return <ScrollView refreshControl={control} />;
}

const pullControl = () => screen.UNSAFE_getByType(IPhoneControl);

const shown = () => ({
  pushesList: pullControl().props.refreshing,
  turnsOverList: screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0,
});

// An iPhone pushes the list down for the spinner of its own refresh control. Without a pull, the list would jump.
test('only a load that was pulled for moves the list', () => {
  render(<List />);
  const loads = [
    { begin: () => setIsLoading(true), pushesList: false },
    { begin: () => pullControl().props.onRefresh?.(), pushesList: true },
    { begin: () => setIsLoading(true), pushesList: false },
  ];
  for (const { begin, pushesList } of loads) {
    act(begin);
    expect(shown()).toEqual({ pushesList, turnsOverList: !pushesList });
    act(() => setIsLoading(false));
    expect(shown()).toEqual({ pushesList: false, turnsOverList: false });
  }
});
