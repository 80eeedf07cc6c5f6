import { ActivityIndicator, StyleSheet } from 'react-native';

/** The spinner of a list that loads. It has a background, because it may lie over text. */
export function TurningDisc() {
  return <ActivityIndicator style={styles.disc} />;
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    // On iOS it renders inside the list, before the rows, which would cover it.
    zIndex: 1,
    top: 8,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
