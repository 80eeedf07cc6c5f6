/** A scroll view that hangs out of its parent, as the open list of a dropdown does. */
export { ScrollView as OverhangingList } from 'react-native';
