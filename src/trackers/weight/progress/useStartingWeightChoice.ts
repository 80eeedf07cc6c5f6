import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  getStartingWeightFromStorage,
  setStartingWeightToStorage,
} from '@/trackers/weight/deviceFlags';

const readChoice = () => getStartingWeightFromStorage() === true;

/**
 * Returns whether weight lost counts from the profile's starting weight instead of the first entry, and a function to
 * change that. Reads the choice again on each focus: the settings open on top of the other screens that use it.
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
