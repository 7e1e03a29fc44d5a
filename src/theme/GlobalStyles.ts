import { StyleSheet } from 'react-native';

import { Colors } from './Colors';

const dot = (size: number, backgroundColor: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

export const GlobalStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.white },
  containerRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  lumonetPoint: dot(6, Colors.springGreen),
  stepCurrentPoint: dot(16, Colors.springGreen),
  stepNoCurrentPoint: dot(16, Colors.grayAlto),
  alignContent: { justifyContent: 'center', alignItems: 'center' },
  separator: { height: 1, width: '100%', backgroundColor: Colors.silver },
  card: {
    backgroundColor: Colors.white,
    borderRadius: 8,
    elevation: 4,
    shadowColor: Colors.mineShaft,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 4,
  },
  padding: { padding: 10 },
  document: { width: '100%', height: '100%', overflow: 'hidden', alignItems: 'center' },
  selfie: { flex: 1, width: 6400, height: 7200 },
  headerDetails: {
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.warmGray,
    marginTop: 30,
    paddingBottom: 20,
    marginBottom: 20,
  },
  center: { justifyContent: 'center', alignItems: 'center' },
});
