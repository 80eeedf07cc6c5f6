import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  getStartingWeightFromStorage,
  setStartingWeightToStorage,
} from '@/trackers/weight/deviceFlags';

/** As last read or chosen: the weight log and its settings open with what My Journey has found. */
let lastChoice = false;

/**
 * Whether weight lost counts from the profile's starting weight instead of the first entry, and how to choose. Read
 * whenever the screen comes into view: the settings open above the others that ask.
 */
export function useStartingWeightChoice(): [boolean, (isOn: boolean) => void] {
  const [isOn, setIsOn] = useState(lastChoice);

  const show = useCallback((isChosen: boolean) => {
    lastChoice = isChosen;
    setIsOn(isChosen);
  }, []);

  useFocusEffect(
    useCallback(() => {
      getStartingWeightFromStorage().then((stored) => show(stored === true));
    }, [show]),
  );

  const choose = (isChosen: boolean) => {
    show(isChosen);
    setStartingWeightToStorage(isChosen);
  };
  return [isOn, choose];
}
