import { ActivityIndicator, StyleSheet } from 'react-native';

/** The spinner of a list that loads. On a disc, since it may turn above a text. */
export function TurningDisc() {
  return <ActivityIndicator style={styles.disc} />;
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    // An iPhone draws it inside the list, whose rows come later.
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
