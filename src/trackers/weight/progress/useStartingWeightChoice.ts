import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  getStartingWeightFromStorage,
  setStartingWeightToStorage,
} from '@/trackers/weight/deviceFlags';

const readChoice = () => getStartingWeightFromStorage() === true;

/**
 * Whether weight lost counts from the profile's starting weight instead of the first entry, and how to choose. Read
 * whenever the screen comes into view: the settings open above the others that ask.
 */
export function useStartingWeightChoice(): [boolean, (isOn: boolean) => void] {
  const [isOn, setIsOn] = useState(readChoice);
  useFocusEffect(useCallback(() => setIsOn(readChoice()), []));

  const choose = (isChosen: boolean) => {
    setIsOn(isChosen);
    setStartingWeightToStorage(isChosen);
  };
  return [isOn, choose];
}
