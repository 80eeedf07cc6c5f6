/** Android's own scroll view gets no drags outside its parent's bounds; this one does. */
export { ScrollView as OverhangingList } from 'react-native-gesture-handler';
